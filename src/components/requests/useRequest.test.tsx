/*
 * Tests `useRequest` through a small form whose button sends a change of one student. The faked
 * fetch leaves its promise open until `end` answers it, so a test can press, unmount or look at
 * the button in between. Success shows in `done`, failure in the store's snack, and `sent` tells
 * how often a request really went out.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { type AppStore, createStore } from '../../store/createStore';
import { patch } from '../../store/resources/students';
import { useRequest } from './useRequest';

let store: AppStore;
/**
 * Resolves the latest request; another fetch replaces it, so a request has to be answered before
 * the next goes out.
 */
let answer: (response: Response) => void;
const sent = vi.fn();
const done = vi.fn();

beforeEach(() => {
  store = createStore();
  sent.mockReset();
  done.mockReset();
  vi.stubGlobal('fetch', (_: string, { body }: RequestInit) => {
    sent(body);
    return new Promise((resolve) => {
      answer = resolve;
    });
  });
  return cleanup;
});

type Options = NonNullable<Parameters<typeof useRequest<typeof patch, string>>[1]>;

function Form({ body = { name: 'Asha' }, ...options }: Options & { body?: object | (() => Promise<object>) }) {
  // Passes on the note alone, which shows which of the two sends was answered.
  const { isBusy, send } = useRequest<typeof patch, string>((_, note) => done(note), options);
  const press = (note: string) => send({ action: patch, id: 'st-1', body }, note);
  // One click sends twice in the same handler, before React can draw the busy state. The second is
  // turned away by the ref in `useSending`, which is set at once.
  return (
    <button type="button" aria-busy={isBusy} onClick={() => [press('first'), press('second')]}>
      Save
    </button>
  );
}
const draw = (options: Parameters<typeof Form>[0] = {}) =>
  render(
    <Provider store={store}>
      <Form {...options} />
    </Provider>,
  );
const button = () => screen.getByRole('button');
/**
 * Waits for the body to be made and the request to go out, so `answer` is set when `end` is
 * called.
 */
const press = () => act(async () => void fireEvent.click(button()));
const end = (status: number, body: object) => act(async () => answer(new Response(JSON.stringify(body), { status })));

test('one request at a time: a failure is told, and what comes next can be sent', async () => {
  draw();
  await press();
  await press();
  expect(button().ariaBusy).toBe('true');
  await end(400, { message: 'Name taken' });
  expect(store.getState().snack).toMatchObject({ type: 'error', message: 'Name taken' });
  await press();
  await end(200, { id: 'st-1' });
  expect(done).toHaveBeenCalledExactlyOnceWith('first');
  // Three presses make six sends. Two get through: the first, which fails, and the first after
  // that failure.
  expect(sent).toHaveBeenCalledTimes(2);
  expect(button().ariaBusy).toBe('false');
});

// The form asks for a rocket but never draws it, so `drawnRef` stays false and the hook reports by
// itself instead of waiting for an ending.
test('a rocket that was forgotten in the drawing keeps nobody waiting', async () => {
  draw({ rocket: { size: 'small' } });
  await press();
  await end(200, { id: 'st-1' });
  expect(done).toHaveBeenCalledOnce();
});

// The rejection is caught in `sendPayload` before an action is dispatched, and reaches the snack
// as a failed record.
test('a body that can not be made is a failure, and nothing is sent', async () => {
  draw({ body: () => Promise.reject(new Error('no such photo')) });
  await press();
  expect(store.getState().snack).toMatchObject({ message: 'Something went wrong' });
  expect(sent).not.toHaveBeenCalled();
});

// The store outlives the form, so it can show a failure that arrives after unmounting. With
// `outlives` the outcome is reported directly; without it the outcome is dropped and no snack
// appears.
test.each([true, false])('who has left hears of the answer: %s', async (outlives) => {
  const { unmount } = draw({ outlives, onFailed: () => 'Not saved' });
  await press();
  unmount();
  await end(500, {});
  expect(store.getState().snack?.message).toBe(outlives ? 'Not saved' : undefined);
});
