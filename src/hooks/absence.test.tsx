/*
 * Checks when records in sight are read again: after time in the background, at midnight, in
 * another time zone, and once the network is back. A real store runs under `watchAbsence`, while
 * the tests drive the clock, `fetch` and the app's state. `look` mounts two records and forgets
 * their first requests, so `addresses` lists only later ones.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, cleanup, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { events } from '../device/browser/events';
import { clock } from '../device/clock';
import { watchAbsence } from '../store/absence';
import { type AppStore, createStore } from '../store/createStore';
import { useResource, useResourceList } from './useResource';

let store: AppStore;
let hasNetwork: boolean;
const asked = vi.fn();

/**
 * As much of a navigation object as is given here: the screen is always focused, and no listener
 * is ever called.
 */
const seen = { isFocused: () => true, addListener: () => () => {} };
const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <NavigationContext.Provider value={seen as never}>{children}</NavigationContext.Provider>
  </Provider>
);

/** Two records of a child, in sight. */
async function look() {
  const { result } = renderHook(
    () => {
      useResourceList('feeds', { studentId: 'st-1' }, { reads: 'due' });
      return useResource('students', 'st-1', { reads: 'due' });
    },
    { wrapper },
  );
  // Lets the first reads finish, else they would count as later ones.
  await act(async () => {});
  asked.mockClear();
  return result;
}
/**
 * Sorted, as the order of the requests doesn't matter.
 */
const addresses = () => asked.mock.calls.map(([address]) => address).sort();
const emit = (state: 'background' | 'active') => act(async () => events.appState.emit(state));
const at = (day: number, hour: number, minute: number) => vi.setSystemTime(new Date(2027, 0, day, hour, minute));

beforeEach(() => {
  // Timeouts stay real; only the date and intervals are faked. Each test starts twenty minutes
  // before midnight.
  vi.useFakeTimers({ toFake: ['Date', 'setInterval'], now: new Date(2027, 0, 12, 23, 40) });
  hasNetwork = true;
  vi.stubGlobal('fetch', async (url: string) => {
    // The last piece but one: an address that ends in "/st-1/" is noted as "st-1". Noted before
    // the throw, so failed requests count too.
    asked(url.split('/').at(-2));
    if (!hasNetwork) throw new Error('no network');
    return new Response(url.includes('feed') ? '[]' : `{"id": "st-1", "name": "Asha"}`);
  });
  store = createStore();
  watchAbsence(store);
  return () => {
    cleanup();
    vi.restoreAllMocks();
    vi.useRealTimers();
  };
});

// From 23:40, nine minutes away read nothing and eleven read both records. In the flight no time
// passes: the zone alone makes them old.
test.each([
  ['a moment', () => at(12, 23, 49), []],
  ['a long time', () => at(12, 23, 51), ['feed', 'st-1']],
  ['midnight', () => at(13, 0, 1), ['feed', 'st-1']],
  ['a flight', () => vi.spyOn(clock, 'zone').mockReturnValue('Asia/Tokyo'), ['feed', 'st-1']],
])('who comes back after %s finds nothing old, and each record is read once', async (_, pass, read) => {
  await look();
  await emit('background');
  pass();
  await emit('active');
  expect(addresses()).toEqual(read);
});

test('who lies awake over midnight has a new day, though nobody touches the app', async () => {
  await look();
  const minute = () => act(() => vi.advanceTimersByTimeAsync(60_000));
  await minute();
  expect(addresses()).toEqual([]);
  // Setting the date fires no interval; the minute after it does.
  at(13, 0, 0);
  await minute();
  expect(addresses()).toEqual(['feed', 'st-1']);
  // A further minute on the same new day must add no request.
  await minute();
  expect(addresses()).toEqual(['feed', 'st-1']);
});

test('before the phone has its network again, what is known stays in sight; then it is read, once', async () => {
  const result = await look();
  await emit('background');
  at(13, 8, 0);
  hasNetwork = false;
  await emit('active');
  expect(addresses()).toEqual(['feed', 'st-1']);
  // The failed reads have left the earlier data in place.
  expect(result.current).toMatchObject({ isProcessed: true, data: { name: 'Asha' } });

  hasNetwork = true;
  asked.mockClear();
  // The app stays active here, so this action alone brings the second reading.
  await act(async () => store.dispatch({ type: 'NETWORK_CONNECTED' }));
  expect(addresses()).toEqual(['feed', 'st-1']);
  expect(result.current.error).toBeUndefined();
});
