/*
 * Exercises the email card against a real store and a stubbed fetch, so the request code, the
 * reducers and the card run together. Each test opens the card with route params and a queue of
 * answers, types an address, presses Save and then looks at the calls, the store and the screen.
 * The mocks for sent bodies and for closing are shared by all tests and are reset before each one.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { InsetsProvider } from '../../device/insets';
import { createStore } from '../../store/createStore';
import { REFREST_TOKEN_ACTION } from '../../store/requests/errors';
import { EditEmail } from './EditEmail';

const parent = { id: 'par-1', email: 'maya@example.com', is_email_verified: true };
const student = { id: 'st-101', name: 'Asha' };
const sent = vi.fn();
const closeModal = vi.fn();
const save = () => screen.getByRole('button', { name: 'Save' });
const field = () => screen.getByLabelText<HTMLInputElement>('Enter Email');
const type = (email: string) => fireEvent.change(field(), { target: { value: email } });

/** Opens the card; the service gives these answers, one after the other. */
function open(params: { showVerificationMsg: boolean } | undefined, ...answers: [status: number, body: object][]) {
  // Only addresses under /api/ are recorded and use up an answer; any other call gets an empty
  // response, so it cannot shift the queue.
  vi.stubGlobal('fetch', async (url: string, { body }: RequestInit) => {
    // On a slow machine analytics may speak up meanwhile.
    if (!url.includes('/api/')) return new Response();
    sent(new URL(url, 'http://localhost').pathname, JSON.parse(String(body)));
    // Once the queue is empty a further request gets a 500, so an unexpected extra save shows up
    // as a failure and not as a success.
    const [status, answer] = answers.shift() ?? [500, {}];
    return new Response(JSON.stringify(answer), { status });
  });
  const store = createStore();
  const session = { id: 'par-1', access_token: 'at', user_data: { email: parent.email }, parent, students: [student] };
  // The session is put in through the same action type the store handles for a token refresh,
  // which fills the email and user id the card reads.
  store.dispatch({ type: REFREST_TOKEN_ACTION, payload: { value: session } });
  const props = { route: { params }, student, closeModal } as unknown as Parameters<typeof EditEmail>[0];
  render(
    <Provider store={store}>
      <InsetsProvider>
        <EditEmail {...props} />
      </InsetsProvider>
    </Provider>,
  );
  return store;
}

/**
 * Waits in real time inside act, so state changes caused by answers and timers in that span are
 * applied before the test goes on.
 */
const pass = (time: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, time)));

async function press(button: HTMLElement) {
  fireEvent.click(button);
  // The answer is drawn now, before a rocket comes.
  await pass(50);
  // What comes sooner on the same button is the second half of a double tap.
  await pass(300);
}

beforeEach(() => {
  sent.mockReset();
  closeModal.mockReset();
  // Vitest runs a function returned from beforeEach after the test, so the rendered card is taken
  // down each time.
  return cleanup;
});

test('only a new address can be saved', () => {
  open(undefined);
  const isOpen = (email: string) => {
    type(email);
    return save().getAttribute('aria-disabled') !== 'true';
  };
  // In turn: the stored address, an empty field, a domain without a dot, and a valid new address.
  // Only the last opens Save.
  const typed = ['maya@example.com', '', 'maya@example', 'maya@new.example.com'];
  expect(typed.map(isOpen)).toEqual([false, false, false, true]);
});

test('an address outlives a failure; the parent is told how to verify it', async () => {
  const email = 'maya@new.example.com';
  // The first save meets the 400 and the second the 200, so the same typed address is sent twice
  // without being typed again.
  const store = open(undefined, [400, { message: 'Taken' }], [200, { ...parent, email, is_email_verified: false }]);
  type(email);
  await press(save());
  expect(store.getState().snack).toMatchObject({ type: 'error', message: 'Taken' });
  expect(field().value).toBe(email);
  await press(save());
  expect(sent.mock.calls[1]).toEqual([
    expect.stringContaining('/parents/par-1/'),
    { action: 'update_attributes', attributes: { email } },
  ]);
  expect(store.getState().auth).toMatchObject({ email, parent: { is_email_verified: false } });
  expect(screen.getByText(/Click on the verification link sent to/).textContent).toContain(email);
  // With no params the notice is shown by default, and the card stays until the notice's own
  // button is pressed.
  expect(closeModal).not.toHaveBeenCalled();
  await press(screen.getByRole('button', { name: 'Sure!' }));
  expect(closeModal).toHaveBeenCalledOnce();
});

test('an opener that speaks of the verification itself has the card closed', async () => {
  open({ showVerificationMsg: false }, [200, { ...parent, email: 'm@new.example.com' }]);
  type('m@new.example.com');
  await press(save());
  expect(closeModal).toHaveBeenCalledOnce();
  expect(screen.queryByText(/Please Verify/)).toBeNull();
});
