/*
 * Checks, request by request, what repeated presses of a form send once the answer to the first
 * was lost. One service is started for all tests and set to break or refuse particular calls.
 * `add` dispatches the write, and `asked` lists what the service has received, in order. Each test
 * gets a store that is signed in anew, as the marks of lost answers live in its session.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { startStore } from '../testStore';

/**
 * Only types are imported here: the modules themselves load in `beforeAll`, once `startStore` is
 * done.
 */
let world: Awaited<ReturnType<typeof startStore>>;
let students: typeof import('../resources/students');
let unlessThere: typeof import('./unlessThere').unlessThere;
let store: ReturnType<typeof world.newStore>['store'];

const FAMILY = '/api/v1.3/students/';
const LOOK = `GET ${FAMILY}`;
const POST = `POST ${FAMILY}`;

beforeAll(async () => {
  world = await startStore();
  students = await import('../resources/students');
  ({ unlessThere } = await import('./unlessThere'));
});
afterAll(() => world.service.stop());

beforeEach(async () => {
  await world.reset();
  const { store: fresh, signIn } = world.newStore();
  store = fresh;
  await signIn('par-3');
});

// The family is read anew after a lost answer. What is still on its way would speak in the next test's session.
afterEach(() => vi.waitFor(() => expect(store.getState().auth.isUnsure).toBeFalsy()));

/** Adds Cleo, as a form does at each press. */
const add = (looksAlways = false) => {
  const look = students.look({ parent_id: 'par-3' });
  // The wrapper is made anew at each press. What was lost is still known, as `session.lost` keeps
  // it under `send.type`.
  const action = unlessThere(students.post, look, (all) => all.find(({ name }) => name === 'Cleo'), looksAlways);
  return store.dispatch(action('w-1', { name: 'Cleo', grade: '3', parent_id: 'par-3' }));
};
/** What the family's new state is read with beside that doesn't count. */
const asked = async () => (await world.asked()).filter(({ query }) => !query.with_products).map(({ what }) => what);

// After `drop: 'after'` Cleo exists, so the look answers the second try; in the other two cases it
// finds nobody and the POST goes out again.
test.each([
  ['arrived before the line broke', { drop: 'after' }, [POST, LOOK]],
  ['never arrived', { drop: 'before' }, [POST, LOOK, POST]],
  ['a gateway has given up', { status: 504 }, [POST, LOOK, POST]],
])('the try after one that %s looks first', async (_, answer, sent) => {
  await world.set({ method: 'POST', path: FAMILY, ...answer, times: 1 });
  expect(await add()).toMatchObject({ isProcessingFailed: true });
  expect(await add()).toMatchObject({ isProcessed: true, data: { name: 'Cleo' } });
  expect(await asked()).toEqual(sent);
  expect(store.getState().auth.students.filter(({ name }) => name === 'Cleo')).toHaveLength(1);
});

test('a look that fails sends nothing, and the next try looks again', async () => {
  await world.set({ method: 'POST', path: FAMILY, drop: 'after', times: 1 });
  await add();
  // 429 is the one refusal after which `lookFirst` doesn't go on to send.
  await world.set({ method: 'GET', path: FAMILY, status: 429, times: 1 });
  expect(await add()).toMatchObject({ isProcessingFailed: true, __CODE__: 429 });
  // The failed look left the mark in `session.lost`, so this try looks too, and finds Cleo.
  expect(await add()).toMatchObject({ isProcessed: true });
  expect(await asked()).toEqual([POST, LOOK, LOOK]);
});

test.each([
  ['a look that is refused costs nothing', undefined, true],
  ['a session that has ended is found out by the request itself', 'both', false],
])('%s', async (_, expire, loggedIn) => {
  await world.set({ method: 'GET', path: FAMILY, status: 401 });
  if (expire) await world.control('POST', 'session', { expire });
  // Nothing was lost in this session, so only `looksAlways` brings about the look.
  const record = await add(true);
  // A request that finds the session over resolves to no record at all, hence `undefined` and not
  // `false`.
  expect(record?.isProcessed).toBe(loggedIn || undefined);
  expect((await asked()).at(-1)).toBe(loggedIn ? POST : 'POST /api/v1.3/access-token/');
  expect(store.getState().auth.loggedIn).toBe(loggedIn);
});
