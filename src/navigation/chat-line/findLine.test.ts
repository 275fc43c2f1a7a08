/*
 * Drives findLine with a faked service and fake timers, second by second, while a real store holds
 * the state of the line. A test marks the line as lost through the store, lets time pass, and
 * reads the same store to see whether an answer has marked it as back.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createStore } from '../../store/createStore';
import { errors } from '../../store/requests/errors';
import { networkDisconnected } from '../../store/slices/chat/actions';
import { findLine } from './findLine';

let store: ReturnType<typeof createStore>;
let hasNetwork: boolean;
let end: () => void;
let asked: number;
beforeEach(() => {
  asked = 0;
  // The fake timers have to be there before findLine starts its interval, and until `end` has
  // cleared it.
  vi.useFakeTimers();
  store = createStore();
  hasNetwork = true;
  const time = async () => {
    asked += 1;
    if (!hasNetwork) throw new Error('no network');
    return { timetoken: '1' };
  };
  end = findLine({ time } as never, store);
});
afterEach(() => {
  end();
  vi.useRealTimers();
});

const lose = () => store.dispatch({ type: errors[0] });
const isBack = () => Object.values(store.getState().connection).every(Boolean);
/**
 * The async form also lets the answers to `time` settle between two ticks.
 */
const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

test.each([
  ['an answer was lost', [lose]],
  ['the chat’s line broke', [() => store.dispatch(networkDisconnected())]],
  ['one answer after the other was lost', [lose, lose, lose]],
])('after %s the line is found within seconds, and after a break as soon as it is over', async (_, losses) => {
  for (const lost of losses) {
    lost();
    await pass(5);
    expect(isBack()).toBe(true);
  }
  hasNetwork = false;
  lose();
  // After three losses the pause is 7 seconds. The first question that fails sets it to 0, so from
  // then on one goes out each second.
  await pass(100);
  expect(isBack()).toBe(false);
  hasNetwork = true;
  await pass(1);
  expect(isBack()).toBe(true);
});

test.each([
  ['the app’s own service is silent', lose, 20],
  ['nobody may listen to the chats', () => store.dispatch(networkDisconnected()), 70],
])('while only %s, what failed is asked for more and more seldom', async (_, fail, most) => {
  let tries = 0;
  for (let second = 0; second < 600; second++) {
    if (isBack()) {
      tries++;
      fail();
    }
    await pass(1);
  }
  // A silent service gets pauses of 1, 3, 7, 15, 31 and then 60 seconds, which makes 16 tries; for
  // the chats a pause ends after 10.
  expect(tries).toBeGreaterThan(5);
  expect(tries).toBeLessThan(most);
  expect(asked).toBeLessThan(100);
});
