/*
 * Checks how kept practice answers reach the service: by whom, how often, and what stays waiting
 * after a failure. One `world` serves the whole run and is reset before each test, while every
 * test takes a new store from it. A test signs a family in, keeps answers under its name, scripts
 * how the service behaves through `world.set` or `world.control`, then dispatches and compares the
 * requests in `world.asked()` with what the store still holds.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { recorded } from '../../device/browser/calls';
import { errors } from '../requests/errors';
import { networkConnected } from '../slices/chat/actions';
import { setActiveProfile } from '../slices/profile';
import { startStore } from '../testStore';

let world: Awaited<ReturnType<typeof startStore>>;
let bringing: typeof import('./bringAnswers');
let slice: typeof import('./answers');
let feeds: typeof import('../resources/feeds');
let watchAnswers: typeof import('./watchAnswers').watchAnswers;

// The modules under test are loaded only once `startStore` has resolved; above they appear as
// types alone.
beforeAll(async () => {
  world = await startStore();
  bringing = await import('./bringAnswers');
  slice = await import('./answers');
  feeds = await import('../resources/feeds');
  ({ watchAnswers } = await import('./watchAnswers'));
});
afterAll(() => world.service.stop());
beforeEach(async () => {
  await world.reset();
  // Only these two are faked, so a test can skip a waiting time while promises run on as usual.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => void vi.useRealTimers());

const TASK = '/api/v1.3/student-tasks/task-1/';
/**
 * The last planet of three: 3 - 2 - 1 leaves 0 remaining, so success also completes the session.
 * With `taskIndex` 1 one planet would remain and the session count would stay as it is.
 */
const ANSWERS = { studentId: 'st-101', taskId: 'task-1', responses: [], taskIndex: 2, totalTasks: 3 };

/** Asha has played her last planet, and Kabir is active now. */
async function played() {
  const { store, signIn } = world.newStore();
  await signIn('par-1');
  store.dispatch(slice.keepPracticeAnswers(ANSWERS));
  store.dispatch(setActiveProfile('st-102'));
  return { store, signIn, waiting: () => slice.waitingPracticeAnswers(store.getState()).length };
}

test('answers go out in their own child’s name, once and before the feed is read, and end the session', async () => {
  const { store, waiting } = await played();
  // Both calls select the same answers, since neither has settled them yet; they must share one
  // request.
  await Promise.all([
    store.dispatch(bringing.bringWaiting()),
    store.dispatch(bringing.bringWaiting('st-101')),
    store.dispatch(feeds.getAll({ studentId: 'st-101' })),
  ]);
  // st-102 is active, yet the header must name the player's enrolment: `bringAnswers` puts
  // `studentId` in place of the active profile for its request.
  const asked = (await world.asked()).map(({ what, headers }) => [what, headers['current-student-id']]);
  expect(asked).toEqual([
    [`GET ${TASK}`, 'enr-101'],
    [`PATCH ${TASK}`, 'enr-101'],
    ['GET /api/v1.3/students/st-101/feed/', undefined],
  ]);
  expect(waiting()).toBe(0);
  const brought = ['task-1', 'task-2'].map((id) => bringing.triedAnswers(store.getState(), id)?.isProcessed);
  expect(brought).toEqual([true, undefined]);
  expect(store.getState().app.gamesCompletionRegistry).toEqual({ 'st-101': { numDojoCompletedCount: 1 } });
  const events = recorded().flatMap(({ call, args }) => (call === 'engagement.event' ? [args] : []));
  const asha = { activeProfileId: 'st-101' };
  expect(events.filter(([name]) => /^NUM_DOJO/.test(String(name)))).toEqual([
    ['NUM_DOJO_TASK_COMPLETED', expect.objectContaining({ ...asha, tasksCompleted: 3, tasksRemaining: 0 })],
    ['NUM_DOJO_SESSION_COMPLETED', expect.objectContaining(asha)],
  ]);
});

test('where they hang, the feed goes on without them', async () => {
  const { store } = await played();
  const letGo = await world.set({ method: 'GET', path: TASK, delay: 'hold' });
  const bringingAll = store.dispatch(bringing.bringWaiting());
  const reading = store.dispatch(feeds.getAll({ studentId: 'st-101' }));
  await vi.advanceTimersByTimeAsync(3000);
  expect(await reading).toMatchObject({ isProcessed: true });
  // Released and awaited here, so that the held request doesn't run on into the next test.
  await letGo();
  await bringingAll;
});

test('another family on the phone sends nothing of it', async () => {
  const { store, signIn } = await played();
  // The answers stay in the store under par-1; `waitingPracticeAnswers` leaves them out because
  // their `parentId` differs from the signed-in user.
  await signIn('par-2');
  await store.dispatch(bringing.bringWaiting());
  expect(await world.asked()).toEqual([]);
});

test('answers whose receipt got lost are not sent again, however little the service tells', async () => {
  const { store, signIn } = world.newStore();
  await signIn('par-1', true);
  store.dispatch(slice.keepPracticeAnswers(ANSWERS));
  await world.set({ method: 'PATCH', path: TASK, drop: 'after', times: 1 });
  // The first round loses its receipt; by the end of the second, the look at the task has settled
  // the answers without another PATCH.
  for (let time = 0; time < 2; time++) await store.dispatch(bringing.bringWaiting());
  const sent = (await world.asked()).filter(({ method }) => method === 'PATCH');
  expect([sent.length, slice.waitingPracticeAnswers(store.getState()).length]).toEqual([1, 0]);
});

test('what another phone has done while the game lasted is not paid twice', async () => {
  const { store, signIn } = world.newStore();
  await signIn('par-1');
  store.dispatch(slice.keepPracticeAnswers(ANSWERS));
  // A `submitted_on_ts` other than zero marks the task as done, so its record, score 80 included,
  // becomes the result of the try.
  const tasks = { 0: { submitted_on_ts: 1, score_human: 80 } };
  await world.control('PATCH', 'state', { practice: { 'st-101': { session: { tasks } } } });
  await store.dispatch(bringing.bringAnswers(ANSWERS));
  expect((await world.asked()).map(({ what }) => what)).not.toContain(`PATCH ${TASK}`);
  expect(bringing.triedAnswers(store.getState(), 'task-1')?.data).toMatchObject({ score_human: 80 });
});

// A 400 is final, so the answers are dropped uncounted. A 429 is exempt from that and keeps them,
// as do a 503 and a lost line.
test.each([
  [{ status: 400 }, 0],
  [{ status: 429 }, 1],
  [{ status: 503 }, 1],
  [{ drop: 'before' }, 1],
])('an answer of %j leaves %i waiting', async (answer, left) => {
  const { store, waiting } = await played();
  await world.set({ method: 'PATCH', path: TASK, ...answer });
  await store.dispatch(bringing.bringWaiting());
  expect(waiting()).toBe(left);
  expect(store.getState().app.gamesCompletionRegistry).toEqual({});
});

test('breaks before they had to wait don’t keep them from going out; while they alone get no answer, that ends', async () => {
  const { store, signIn } = world.newStore();
  await signIn('par-1');
  watchAnswers(store);
  const breakLine = (times: number) => {
    for (let time = 0; time < times; time++)
      for (const action of [{ type: errors[0] }, networkConnected()]) store.dispatch(action);
  };
  const tries = async () => (await world.asked()).filter(({ what }) => what === `GET ${TASK}`).length;
  breakLine(10);
  store.dispatch(slice.keepPracticeAnswers(ANSWERS));
  await world.set({ method: '*', path: TASK, drop: 'before' });
  for (let time = 0; time < 10; time++) {
    breakLine(1);
    // Each try has to end before the next break, or that break would meet one still running.
    await vi.waitFor(() => expect(JSON.stringify(store.getState().tasks)).not.toContain('"isProcessing":true'));
  }
  // Ten breaks follow the keeping, but the tries stop at five; the ten earlier breaks use up none
  // of them. The GET is counted because it comes first and fails, so no PATCH follows.
  expect(await tries()).toBe(5);
});
