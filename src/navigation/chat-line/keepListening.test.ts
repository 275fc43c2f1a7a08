/*
 * Checks how keepListening chooses between going on from the last place and beginning anew. The
 * client is a bare object, but its requests pass through the real watchRequests, which notes the
 * place and the time that the choice rests on.
 */
import type PubNub from 'pubnub';
import { afterEach, expect, test, vi } from 'vitest';
import { createStore } from '../../store/createStore';
import { networkConnected, networkDisconnected } from '../../store/slices/chat/actions';
import { keepListening } from './keepListening';
import { watchRequests } from './requests';

const MINUTE = 60_000;
const PLACE = { timetoken: '17', region: 1 };

afterEach(() => void vi.useRealTimers());

test.each([
  ['a short break', [2], true],
  ['a break of which the service remembers only the end', [16], false],
  ['a long one in which each new try got lost', [8, 8], false],
  ['one in which somebody set the clock back', [-60], false],
])('after %s the app listens from where it stopped only if it can', (_, minutes, isRemembered) => {
  vi.useFakeTimers();
  const ask = () =>
    transport.makeSendable({ path: '/v2/subscribe/', timeout: 310, queryParameters: { tt: '17', tr: 1 } });
  // The requests stay without an answer, as on a line that swallows them.
  const transport = { makeSendable: (_: object) => [new Promise(() => {}), { abort() {} }] };
  const reconnect = vi.fn();
  const client = { transport, reconnect, disconnect() {}, addListener() {}, removeListener() {} } as unknown as PubNub;
  const store = createStore();
  const beginAnew = vi.fn();
  watchRequests(client);
  // This forgets what was heard before, so the first question has to come after it.
  const stop = keepListening(client, store, beginAnew);
  ask();
  for (const some of minutes) {
    reconnect.mockClear();
    // Only the clock moves, no timer runs. With [8, 8] the second question names the same place
    // and keeps the first one's time: 16 minutes, more than the 15 allowed.
    vi.setSystemTime(Date.now() + some * MINUTE);
    store.dispatch(networkDisconnected());
    store.dispatch(networkConnected());
    ask();
  }
  expect(reconnect.mock.calls).toEqual(isRemembered ? [[PLACE]] : []);
  expect(beginAnew).toHaveBeenCalledTimes(isRemembered ? 0 : 1);
  stop();
});
