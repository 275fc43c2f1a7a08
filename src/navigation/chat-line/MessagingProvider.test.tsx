/*
 * Checks that the messaging client handed down belongs to whoever is signed in, and that replaced
 * clients are destroyed. A fake `pubnub` class lists the ids of running clients, while `Reader`
 * records what each render was given. The tests sign parents in and out through the store and
 * compare both records.
 */
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { useMessagingClient } from '../../hooks/useMessagingClient';
import { createStore } from '../../store/createStore';
import { useAppSelector } from '../../store/hooks';
import { REFREST_TOKEN_ACTION } from '../../store/requests/errors';
import { MessagingProvider } from './MessagingProvider';

/**
 * Vitest lifts `vi.mock` above the imports, so what its factory uses has to be hoisted as well.
 */
const clients = vi.hoisted(() => ({ running: [] as string[] }));
vi.mock('pubnub', () => ({
  default: class {
    static NoneRetryPolicy() {}
    userId: string;
    transport = { makeSendable() {} };
    constructor({ userId }: { userId: string }) {
      this.userId = userId;
      clients.running.push(userId);
    }
    destroy() {
      clients.running = clients.running.filter((id) => id !== this.userId);
    }
  },
}));

const SIGNED_OUT = { type: 'LOGOUT_POST_SUCCESS', payload: {} };
/**
 * The id may be a number or a string. Clients carry strings, so 7 is expected as '7'.
 */
const signedIn = (id: string | number) => ({
  type: REFREST_TOKEN_ACTION,
  payload: { value: { id, user_data: {}, students: [] } },
});

const given = vi.fn();
/** Who was signed in, and whose client was handed down. */
let pairs: [string, string][] = [];
function Reader() {
  const client = useMessagingClient();
  const parent = useAppSelector(({ auth }) => (auth.loggedIn ? String(auth.userId) : 'user-id'));
  given(client);
  // While there is no client, the parent is paired with itself: a gap counts as a match, and only
  // another's client as a mismatch.
  pairs.push([parent, client?.userId ?? parent]);
  return null;
}
const current = () => given.mock.lastCall?.[0];

let dispatch: ReturnType<typeof createStore>['dispatch'];
beforeEach(() => {
  clients.running = [];
  pairs = [];
  const store = createStore();
  dispatch = store.dispatch;
  render(
    <Provider store={store}>
      <MessagingProvider>
        <Reader />
      </MessagingProvider>
    </Provider>,
  );
});
/**
 * Waits, as a client does not arrive in the same step as the sign-in.
 */
const hears = (userId: unknown) => vi.waitFor(() => expect(current()).toMatchObject({ userId }));

test('each parent has a client of their own, and so has nobody', async () => {
  await hears('user-id');
  act(() => dispatch(signedIn(7)));
  await hears('7');
  act(() => dispatch(signedIn('par-2')));
  await hears('par-2');
  expect(clients.running).toEqual(['par-2']);
  act(() => dispatch(SIGNED_OUT));
  // Checked without waiting: right after signing out nothing is handed down and nothing runs,
  // before the client for nobody arrives.
  expect([current(), clients.running]).toEqual([null, []]);
  await hears('user-id');
  // Looks at each render, not just the last, so a single one with the previous parent's client
  // fails the test.
  expect(pairs.filter(([parent, client]) => parent !== client)).toEqual([]);
});

test('who signs out before the client is there leaves none behind', async () => {
  act(() => dispatch(signedIn('par-1')));
  act(() => dispatch(SIGNED_OUT));
  await hears('user-id');
  // By now 'par-1' must either not have been made or have been destroyed again.
  expect(clients.running).toEqual(['user-id']);
});
