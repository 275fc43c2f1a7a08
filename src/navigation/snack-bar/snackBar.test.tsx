/*
 * Tests the message line and the connection watcher together, against a real store and the
 * rendered page. Actions go in through `say`, `answer` and `noAnswer`, and `shown` reads back the
 * alerts on screen. Most tests wait for the real animations; the one about reading time uses a
 * fake clock.
 */
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { InsetsProvider } from '../../device/insets';
import { createStore } from '../../store/createStore';
import { errors } from '../../store/requests/errors';
import { show, showFailure } from '../../store/slices/snack';
import { ConnectionStatus, SnackBar } from '.';

const OFFLINE = 'Please check your internet connection';

/**
 * Replaced before each test, so no message or connection state carries over; the helpers read the
 * variable when called and so get the current store.
 */
let store = createStore();
beforeEach(() => {
  store = createStore();
  render(
    <Provider store={store}>
      <InsetsProvider>
        <ConnectionStatus />
        <SnackBar />
      </InsetsProvider>
    </Provider>,
  );
});

afterEach(cleanup);

const say = (message: string, more = {}) => act(() => void store.dispatch(show({ message, ...more })));
const answer = (code: number) => act(() => void store.dispatch({ type: 'ANY_SUCCESS', payload: { code } }));
const noAnswer = () => act(() => void store.dispatch({ type: errors[0] }));
/**
 * The text of the button belongs to the alert, which is why the offline line ends in "DISMISS"
 * below.
 */
const shown = () => screen.queryAllByRole('alert').map((line) => line.textContent);

test('of three messages the first slides out, and only the last follows', async () => {
  const seen: string[] = [];
  // Notes what is on screen at each change of the page; two strips at once would appear as "one +
  // three".
  const watch = new MutationObserver(() => seen.push(shown().join(' + ')));
  watch.observe(document.body, { childList: true, subtree: true });
  say('one');
  say('two');
  say('three', { duration: 100 });
  // The first message is still sliding out, although the store already holds the third.
  expect(shown()).toEqual(['one']);
  await waitFor(() => expect(shown()).toEqual(['three']));
  await waitFor(() => expect(shown()).toEqual([]));
  expect([...new Set(seen)]).toEqual(['one', 'three', '']);
  expect(store.getState().snack).toBeNull();
});

test('while offline there is one line, which can be read before the next answer takes it away', () => {
  vi.useFakeTimers();
  answer(200);
  // An answer with no failure before it finds no offline message to take away.
  expect(shown()).toEqual([]);
  noAnswer();
  expect(shown()).toEqual([`${OFFLINE}DISMISS`]);
  noAnswer();
  expect(shown()).toEqual([`${OFFLINE}DISMISS`]);
  // A 503 is still an answer, so the service counts as reached. No time has passed on the fake
  // clock, so the line stays for the full 3000 ms.
  answer(503);
  expect(shown()).toEqual([`${OFFLINE}DISMISS`]);
  act(() => void vi.advanceTimersByTime(3000));
  expect(shown()).toEqual([]);
  noAnswer();
  // 5000 ms is past the reading time, so the next answer removes the line at once.
  act(() => void vi.advanceTimersByTime(5000));
  answer(200);
  expect(shown()).toEqual([]);
  // The tests after this one wait on real timers.
  vi.useRealTimers();
});

test('a refusal that is heard before the store hears of the answer is told, also after a while offline', async () => {
  noAnswer();
  act(() => void store.dispatch(showFailure('Something went wrong', -1)));
  noAnswer();
  act(() => void store.dispatch(showFailure('Too late', 400)));
  // By now the store's message is "Too late" and no longer the offline one, so watchConnection
  // leaves it alone.
  answer(400);
  await waitFor(() => expect(shown()).toEqual(['Too late']));
});

test('what no network explains is told while offline, too', async () => {
  noAnswer();
  say('Asha already added!', { type: 'error' });
  await waitFor(() => expect(shown()).toEqual(['Asha already added!']));
});

test('the offline line can be dismissed', async () => {
  noAnswer();
  fireEvent.click(screen.getByRole('button', { name: 'DISMISS' }));
  await waitFor(() => expect(shown()).toEqual([]));
  // The strip's exit must also clear the store, or the same message would still count as the
  // latest.
  expect(store.getState().snack).toBeNull();
});

test('an answer leaves other messages alone, and they have no "DISMISS"', () => {
  say('Saved');
  answer(200);
  expect(shown()).toEqual(['Saved']);
});

test('a message that is no text is left out, and the next one comes', () => {
  // React throws on an object given as text; Boundary catches that, and the mock keeps the
  // expected error out of the test's output.
  vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  say({ reason: 'odd' } as unknown as string);
  expect(shown()).toEqual([]);
  say('Saved');
  expect(shown()).toEqual(['Saved']);
});
