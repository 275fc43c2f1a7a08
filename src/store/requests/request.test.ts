/*
 * Sends single requests to a test service that is told beforehand how to answer, then checks the
 * finished record, the state of the store or what the service was asked. The service is shared by
 * the tests, so it is reset before each one, and a new store then signs in as `par-1`; that login
 * is not among the requests that `world.asked` lists. An answer has to be set before the request
 * it is meant for is dispatched.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { startStore } from '../testStore';
import { errors } from './errors';

type World = Awaited<ReturnType<typeof startStore>>;
let world: World;
let store: ReturnType<World['newStore']>['store'];
let students: typeof import('../resources/students');
let courses: typeof import('../resources/courses');

beforeAll(async () => {
  world = await startStore();
  students = await import('../resources/students');
  courses = await import('../resources/courses');
});
afterAll(() => world.service.stop());

beforeEach(async () => {
  await world.reset();
  const app = world.newStore();
  store = app.store;
  await app.signIn('par-1');
});
afterEach(() => void vi.useRealTimers());

const path = '/api/v1.3/students/st-101/';
const ask = () => store.dispatch(students.get('st-101'));
const connected = () => store.getState().connection.connected;

// An empty body and half a JSON pass `send` as undefined and as the bare text; it is the
// resource's shape that turns them into failures. A message counts only when it is a string, so `{
// a: 1 }` becomes ''.
test.each([
  ['206', { status: 206, body: { id: 1 } }, { isLoaded: true, __CODE__: 206, data: { id: 1 } }],
  ['an empty answer', { text: '' }, { isLoadingFailed: true, error: { message: '' } }],
  [
    'a text for the parent',
    { status: 400, body: { message: 'Taken' } },
    { error: { message: 'Taken' }, __CODE__: 400 },
  ],
  [
    'a message that is no text',
    { status: 500, body: { message: { a: 1 } } },
    { error: { message: '' }, __CODE__: 500 },
  ],
  ['half a JSON', { text: '{"id": ' }, { isLoadingFailed: true, error: { message: '' }, __CODE__: 200 }],
])('the service sends %s', async (_, answer, record) => {
  await world.set({ method: 'GET', path, ...answer });
  expect(await ask()).toMatchObject(record);
  expect(connected()).toBe(true);
});

// The 404 is a failed request too, yet it is an answer: `request` reports a lost connection for
// code -1 alone.
test('without a connection a request fails, and the next answer of any kind brings it back', async () => {
  const connect = await world.set({ method: '*', path: '*', drop: 'before' });
  expect(await ask()).toMatchObject({ isLoadingFailed: true, __CODE__: -1 });
  expect(connected()).toBe(false);
  await connect();
  await world.set({ method: 'GET', path, status: 404 });
  await ask();
  expect(connected()).toBe(true);
});

// The mock keeps the actions from the store and records them in order. `secret` stands in the body
// sent and in the 400's answer, and the strict comparison shows that no payload carries it. The
// 400 ends with its failure action; the dropped request adds `errors[0]`.
test('a failure tells the store its code and its text, and nothing of the request', async () => {
  const failure = (code: number, message = '') => ({ payload: { code, error: { message } } });
  const dispatch = vi.fn();
  const say = () => students.patch('w-1', 'st-101', { secret: 1 })(dispatch, store.getState, { session: {} });
  await world.set({ method: 'PATCH', path, status: 400, body: { message: 'Taken', secret: 1 }, times: 1 });
  await say();
  await world.set({ method: 'PATCH', path, drop: 'before' });
  await say();
  const meta = expect.objectContaining({ in: 'writes', id: 'w-1' });
  expect(dispatch.mock.calls.flat()).toStrictEqual([
    { type: 'STUDENTS_PATCH', meta },
    { type: 'STUDENTS_PATCH_FAILURE', ...failure(400, 'Taken'), meta },
    { type: 'STUDENTS_PATCH', meta },
    { type: 'STUDENTS_PATCH_FAILURE', ...failure(-1), meta },
    { type: errors[0] },
  ]);
});

test.each([
  ['a question', 30_000, () => ask()],
  ['an upload', 120_000, () => store.dispatch(students.patchMultipart('w-1', 'st-101', new FormData()))],
])('%s is given up after %i ms without an answer', async (_, time, send) => {
  await world.set({ method: '*', path, delay: 'hold' });
  // Only these two are faked, and only once the service has its rule. One millisecond before the
  // limit nothing may have ended; at the limit the abort makes `send` answer -1.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const ended = vi.fn();
  const record = send();
  record.then(ended);
  await vi.advanceTimersByTimeAsync(time - 1);
  expect(ended).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(await record).toMatchObject({ isProcessingFailed: true, __CODE__: -1 });
});

// The address names `st-101` all three times, so the header can't come from it: it follows the
// active profile, and is absent for `st-102` and for no profile.
test('each request speaks for the child that is active then', async () => {
  for (const profileId of ['st-101', 'st-102', undefined]) {
    store.dispatch({ type: 'SET_ACTIVE_PROFILE', payload: { profileId } });
    await ask();
  }
  const log = await world.asked();
  expect(log.map(({ headers }) => headers['current-student-id'])).toEqual(['enr-101', undefined, undefined]);
  expect(log[0]?.headers).toMatchObject({
    'app-type': 'PENDRA',
    'user-type': 'student',
    'access-token': 'at-1',
    'cache-control': 'no-store',
  });
});

test.each([
  ['an old answer', { body: { id: 'st-101', name: 'Old' } }],
  ['no answer', { drop: 'after' }],
])('%s to a read that hung changes nothing once the same was read anew', async (_, answer) => {
  const release = await world.set({ method: 'GET', path, delay: 'hold', times: 1, ...answer });
  const late = ask();
  // The first read must have reached the service and used up the `times: 1` rule before the second
  // is sent, or the second could be the one that hangs.
  await vi.waitFor(async () => expect(await world.asked()).toHaveLength(1));
  expect((await ask())?.data?.name).toBe('Asha Rao');
  const before = store.getState();
  await release();
  await late;
  // An overtaken read returns before its failure action and before `errors[0]`, so even a dropped
  // connection leaves the very same state object.
  expect(store.getState()).toBe(before);
});

// These ids yield no address, so the request fails with -1 unsent, and without an address that -1
// does not count as a lost connection.
test.each(['.', '..', '', 'fake-id'])('nothing is asked for the id "%s"', async (id) => {
  expect(await store.dispatch(students.get(id))).toMatchObject({ isLoadingFailed: true });
  expect(await world.asked()).toEqual([]);
  expect(connected()).toBe(true);
});

test('an id is one part of the path, whatever it holds', async () => {
  await store.dispatch(courses.getAll({ studentId: '../parents/7?a=b#c' }));
  expect((await world.asked())[0]?.path).toBe('/api/v1.3/students/..%2Fparents%2F7%3Fa%3Db%23c/courses');
});

test('a picture travels as a file', async () => {
  const form = new FormData();
  form.append('action', 'update_attributes');
  form.append('profile_pic', new Blob(['png'], { type: 'image/png' }), 'profile_pic');
  const record = await store.dispatch(students.patchMultipart('w-1', 'st-101', form));
  expect(record).toMatchObject({ isProcessed: true, data: { id: 'st-101' } });
  expect((await world.asked())[0]?.body).toEqual({
    action: 'update_attributes',
    profile_pic: { name: 'profile_pic', type: 'image/png', size: 3 },
  });
});

test('a strange list of children is a failure, and the family stays', async () => {
  const before = store.getState().auth;
  await world.set({ method: 'GET', path: '/api/v1.3/students/', body: { detail: 'busy' } });
  expect(await store.dispatch(students.getAll({}))).toMatchObject({ isLoadingFailed: true, __CODE__: 200 });
  expect(store.getState().auth).toBe(before);
});
