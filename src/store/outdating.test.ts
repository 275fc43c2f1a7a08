/*
 * Checks that an app which has written, been away or been restarted ends up with the same records
 * as one started afresh. Most tests take one path: start signs in and reads all PLACES, something
 * changes, openAll reads again what is marked as stale, and settled waits for what is under way.
 * Then seen or the family in auth is compared with that of a new store. All tests share one
 * service, which is reset before each of them.
 */
import { isDeepStrictEqual } from 'node:util';
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { find } from '../../service/core/server.ts';
import { endpoints } from '../../service/endpoints/index.ts';
import { events } from '../device/browser/events';
import { idle } from '../device/idle';
import { rehydrated } from './persistence/rehydration';
import { table } from './resources/addresses.fixture';
import type { AuthState } from './slices/auth';
import { networkConnected } from './slices/chat/actions';
import { startStore } from './testStore';

type World = Awaited<ReturnType<typeof startStore>>;
type Store = ReturnType<World['newStore']>['store'];
/**
 * One key stands for all resources: send and sliceOf look them up by names known only at run time,
 * which the types can't follow.
 */
type Key = 'students';

let world: World;
let resources: typeof import('./resources').resources;
let watchAbsence: typeof import('./absence').watchAbsence;
let lookAtFamily: typeof import('./keepingFamily').lookAtFamily;

// The last three modules are loaded only once startStore is done. Their declarations above use
// typeof import, which is a mere type and loads nothing.
beforeAll(async () => {
  world = await startStore();
  ({ resources } = await import('./resources'));
  ({ watchAbsence } = await import('./absence'));
  ({ lookAtFamily } = await import('./keepingFamily'));
});
afterAll(() => world.service.stop());
beforeEach(async () => {
  // Before the service gets its time: both have the same clock here.
  vi.useFakeTimers({ toFake: ['Date'], now: NOW * 1000 });
  // Vitest runs the returned function after the test, also after a failed one, so the real Date is
  // back before the next begins. Only Date is faked: real timers go on, and waiting works as
  // usual.
  await world.reset();
  return () => void vi.useRealTimers();
});

const DAY = 24 * 60 * 60;
/**
 * In seconds, like DAY and the times sent to the service. Date counts in milliseconds, hence the
 * factor of 1000 where the clock is set.
 */
const NOW = Date.parse('2027-01-12T12:00:00Z') / 1000;
/**
 * From noon on 5 January to noon on 13 January, in UTC.
 */
const THIS_WEEK = { studentId: 'enr-101', from_ts: NOW - 7 * DAY, to_ts: NOW + DAY, timezone: 'Europe/London' };

/** All that the app can read, and the service knows. */
const PLACES = table
  .filter(([, , sent]) => sent.startsWith('GET ') && find(endpoints, 'GET', sent.split(/[ ?]/)[1] ?? ''))
  .map(([name, given]) => [name, name === 'timeline.getAll' ? [THIS_WEEK] : given] as const);

/**
 * A name is made of resource and creator: "tasks.patch" calls resources.tasks.patch with what is
 * given. For a write the tests put one more argument in front, such as "w-1"; a read goes out with
 * its arguments as they are in PLACES.
 */
const send = (store: Store, name: string, given: readonly unknown[]) => {
  const [key, creator] = name.split('.') as [Key, 'get'];
  return store.dispatch(resources[key][creator](...(given as ['']))) as Promise<{ isProcessed: boolean }>;
};
const sliceOf = (store: Store, name: string) => store.getState()[name.split('.')[0] as Key];
/**
 * Searches the slice as text, so a mark counts at whatever depth it is. It belongs to the whole
 * slice: two places of one resource are marked together.
 */
const isMarked = (store: Store, name: string) => JSON.stringify(sliceOf(store, name)).includes('"isStale":true');

/** Signs in, and opens everything. */
async function start() {
  // Each call makes a new store on the same service. Called again at the end of a test, it shows
  // what the service knows by then, which is what the first store is measured against.
  const { store, signIn } = world.newStore();
  await signIn('par-1');
  for (const [name, given] of PLACES) await send(store, name, given);
  return store;
}

/** What a family sees everywhere. */
const seen = (store: Store) => {
  const { students, parent, email, phone }: AuthState = store.getState().auth;
  // JSON.stringify hands a value to the replacer before it goes into it, so a whole record can be
  // swapped for its outcome: { isProcessed: true, isStale: true, data } becomes { data }, and a
  // failed one becomes "failed". How a store came by its data thus makes no difference, only what
  // it shows.
  const records = PLACES.map(([name]) => {
    const { items, lists } = sliceOf(store, name);
    const shown = JSON.stringify([items, lists], (_, value) =>
      value?.isProcessingFailed ? 'failed' : value?.isProcessed ? { data: value.data } : value,
    );
    return [name, JSON.parse(shown)];
  });
  return { ...Object.fromEntries(records), family: { students, parent, email, phone } };
};

/** Where two apps differ. */
const differing = (one: Record<string, unknown>, other: Record<string, unknown>) =>
  Object.keys(one).filter((place) => !isDeepStrictEqual(one[place], other[place]));

/** Nothing is on its way any more. The clock stands still: what waits for a result would wait for ever. */
const settled = (store: Store) =>
  vi.waitFor(() => expect(JSON.stringify(store.getState())).not.toContain('"isProcessing":true'));

const MOVED = { student_course_id: 'c-2', date: NOW + 13 * DAY };
const HOURS = { slot_preferences: { start_date: NOW + DAY } };
const change = (attributes: object) => ({ action: 'update_attributes', attributes });
const PHOTO = new File(['a photo'], 'photo.jpg');
const form = (fields: Record<string, string | File>) => {
  const sent = new FormData();
  for (const [name, value] of Object.entries(fields)) sent.append(name, value);
  return sent;
};

/** Who is signed in, what is read anew whenever it is seen, and a form that marks its child by itself. */
const UNCOMPARED = [
  ...['login.post', 'signup.post', 'logout.post', 'otp.post', 'phoneOtpValidate.post', 'emailOtpValidate.patch'],
  ...['appRating.post', 'students.patchParentStudent'],
];

// Fails for a write that is in the table but in neither list, so a new one can't be forgotten. The
// Set is needed because WRITES may name a creator more than once; the table's side is not reduced,
// so it has to name each write once. WRITES may stand further down, as the test runs only after
// the module has loaded.
test('every write has its line in WRITES', () => {
  const writes = table.flatMap(([name, , sent]) => (sent.startsWith('GET ') ? [] : [name]));
  expect([...new Set(WRITES.map(([, name]) => name)), ...UNCOMPARED].sort()).toEqual(writes.sort());
});

/**
 * The arguments come without the leading "w-1". Each write has to succeed on a service just reset,
 * since the test expects isProcessed when it is answered; an id used here must therefore exist
 * there.
 */
const WRITES: [what: string, creator: string, given: unknown[]][] = [
  ['a practice task', 'tasks.patch', ['task-1', { action: 'submit', attempt_data: { responses: [] } }]],
  [
    'a times table',
    'games.post',
    [{ action: 'submit', attempt_data: { table_of: 2, limit: 10, modes: [] } }, { studentId: 'st-101' }],
  ],
  [
    'the last worksheet of a chapter',
    'trelWorksheetAttempts.patch',
    [
      'att-511',
      { action: 'submit', attempt_stats: { total_questions: 4, attempted_questions: 4, correct_answers: 4 } },
    ],
  ],
  ["a worksheet's start", 'trelNodes.patch', ['sn-17', { action: 'resume' }, { studentEnrollmentId: 'enr-101' }]],
  ['the questions of a sheet', 'learnositySessions.patch', ['att-13', {}]],
  ['an elective', 'electives.patch', ['enr-101', { action: 'assign', programId: 'el-3' }]],
  ['another program', 'trelStudentPrograms.patch', ['enr-101', { action: 'set_current_program', program_id: 'p-2' }]],
  [
    "a child's name and birthday",
    'students.patch',
    ['st-101', change({ name: 'Asha R', date_of_birth: '2016-01-01' })],
  ],
  ["a child's photo", 'students.patchMultipart', ['st-101', form({ action: 'update_attributes', profile_pic: PHOTO })]],
  ["the parent's name", 'parents.patch', ['par-1', change({ name: 'Maya Roy' })]],
  [
    '"I’ll be there!"',
    'students.patchUnread',
    [
      'st-101',
      {
        action: 'update_demo_product_fields',
        product: 'MTH_ONLINE_WT_TCHR',
        demo_product_fields_map: { rsvp_status: true },
      },
    ],
  ],
  ['a new child', 'students.post', [{ name: 'Cleo', grade: '3', parent_id: 'par-1' }]],
  ['the timeline, activated', 'students.patchTrelStudent', ['enr-101', { is_app_timeline_visited: true }]],
  [
    'a class that is moved',
    'rescheduleSlots.post',
    [{ data: [MOVED], reason: 'Exams' }, { intelEnrollmentId: 'enr-101' }],
  ],
  [
    'a meeting that is cancelled',
    'rescheduleCancelPTM.patch',
    ['', { action: 'PTM_CANCELLED', teacher_classroom_id: 71, student_classroom_id: 72 }],
  ],
  ['a wish for a free class', 'feeds.patch', ['st-101', { action: 'request_a_demo' }]],
  ['a parent’s opinion', 'feedbacks.post', [{ feedback: {}, feedback_type: 'PTM', user_id: 'st-101' }]],
  ['a question to the support', 'ticket.patchMultipart', ['st-101', form({ category: 'App', sub_category: 'Login' })]],
  [
    'homework',
    'hwRequests.post',
    [form({ homework_id: '1', teacher_id: 't-7', channel_id: 't-7_par-1', student_id: 'enr-101', files: PHOTO })],
  ],
  ['a code by e-mail', 'emailOtpGenerate.post', [{ user_id: 'par-1' }]],
  [
    'weekly hours',
    'courses.patch',
    ['st-101', { action: 'update_slot_preferences', courseId: 'c-1', action_data: HOURS }],
  ],
];

/** Whoever opens a place reads what has been marked. No tab shows the list of the children. */
async function openAll(store: Store, places = PLACES) {
  // The mark is looked up right before each read and not gathered beforehand, since reading one
  // place may already have cleared the slice it shares with the next.
  for (const [name, given] of places) if (isMarked(store, name)) await send(store, name, given);
}
/**
 * For tests in which the family has to arrive by itself: were the list of children opened here,
 * they would pass even if keepingFamily did nothing.
 */
const TABS = PLACES.filter(([name]) => name !== 'students.getAll');

/** What the other parent and the service do meanwhile: a child is enrolled, one is new, one has another teacher. */
async function changeFamily() {
  // The state is fetched before it is changed: st-103 is a copy of st-102 as it was, without the
  // enrolment that st-102 gets in the same call.
  const { students } = await world.control<Record<'students', Record<string, object>>>('GET', 'state');
  const ben = { enrolled_in_intel: true, intel_enrollment_id: 'enr-102' };
  const asha = { enrolled_courses: { 0: { teacher: { id: 't-9' } }, 1: { course_activation_status: 'completed' } } };
  const cleo = { ...students['st-102'], id: 'st-103', name: 'Cleo Rao' };
  await world.control('PATCH', 'state', { students: { 'st-101': asha, 'st-102': ben, 'st-103': cleo } });
}

describe.each(WRITES)('after %s', (_, name, given) => {
  test.each(['answered', 'lost'])('that was %s the app shows what one started afresh shows', async (answer) => {
    const store = await start();
    // The answer is dropped after the service has done its work: the change counts there, while
    // the app sees a failure.
    if (answer === 'lost') await world.set({ method: '*', path: '*', drop: 'after', times: 1 });
    const record = await send(store, name, ['w-1', ...given]);
    expect(record.isProcessed).toBe(answer === 'answered');
    await openAll(store);
    await settled(store);
    // The store to compare with is started last, when the service already has the change.
    expect(differing(seen(store), seen(await start()))).toEqual([]);
  });
});

/** The app is closed and started again. */
function restarted(closed: Store) {
  // Only auth is carried over, so the records start empty. The rehydrated action makes the family
  // due in keepingFamily, and the next lookAtFamily reads it.
  const { store } = world.newStore();
  store.dispatch(rehydrated({ auth: closed.getState().auth }));
  return store;
}

test.each([0, 1])('a family that changed while the app was closed is known after %i lost answers', async (lost) => {
  const closed = await start();
  await changeFamily();
  const store = restarted(closed);
  const isRead = ({ what }: { what: string }) => what === 'GET /api/v1.3/students/';
  const before = (await world.asked()).filter(isRead).length;
  if (lost) await world.set({ method: 'GET', path: '/api/v1.3/students/', drop: 'before', times: lost });
  store.dispatch(lookAtFamily());
  await settled(store);
  if (lost) store.dispatch(networkConnected());
  await settled(store);
  store.dispatch(lookAtFamily());
  // With no lost answer the first look reads the list, and the last one finds nothing due: one
  // request. With one lost, the failure makes the list due again and the returning connection
  // reads it: two requests, as the dropped one counts too. In both cases the last look must add
  // none.
  expect((await world.asked()).filter(isRead).length - before).toBe(1 + lost);
  expect(store.getState().auth.students).toEqual((await start()).getState().auth.students);
});

test.each(['soon', 'after a restart'])('a right code whose answer was lost counts %s', async (when) => {
  // The address starts as unverified, otherwise the last line would hold even if the code had not
  // counted.
  await world.control('PATCH', 'state', { parents: { 'par-1': { is_email_verified: false } } });
  let store = await start();
  await world.set({ method: '*', path: '*', drop: 'after', times: 1 });
  await send(store, 'emailOtpValidate.patch', ['w-1', 'par-1', { user_id: 'par-1', otp: '1234' }]);
  if (when === 'soon') await openAll(store);
  else store = restarted(store);
  store.dispatch(lookAtFamily());
  await settled(store);
  expect(store.getState().auth.parent?.is_email_verified).toBe(true);
});

test('what an answer doesn’t tell of a change is as it was sent', async () => {
  const store = await start();
  // Each PATCH is answered with a bare id, so the values expected below can only come from what
  // was sent.
  await world.set({ method: 'PATCH', path: '*', body: { id: 'st-101' } });
  // Two writes in a row: the second, which sends only an e-mail address, must not undo the name
  // from the first.
  for (const changed of [{ name: 'Maya Roy' }, { email: 'maya@example.org' }])
    await send(store, 'parents.patch', ['w-1', 'par-1', change(changed)]);
  await send(store, 'students.patch', ['w-1', 'st-101', change({ grade: 5, school_name: 'Oak Lane' })]);
  expect(store.getState().auth.parent).toMatchObject({ name: 'Maya Roy', email: 'maya@example.org' });
  // The field is sent as school_name but kept as school, so what was sent is translated on its way
  // into auth.
  expect(store.getState().auth.students[0]).toMatchObject({ id: 'st-101', grade: 5, school: 'Oak Lane' });
});

test('weekly hours are known as stored, though their answer says nothing of them', async () => {
  const { store, signIn } = world.newStore();
  await signIn('par-5', true);
  await send(store, 'courses.patch', [
    'w-1',
    'st-503',
    { action: 'update_slot_preferences', courseId: 'c-55', action_data: HOURS },
  ]);
  // An answer without a value counts as untold in keepingFamily, which then reads the family by
  // itself. The status below comes from that read.
  await settled(store);
  const alma = store.getState().auth.students.find(({ id }) => id === 'st-503');
  expect(alma?.enrolled_courses?.[0]?.course_activation_status).toBe('awaiting_teacher_activation');
});

describe.each([
  ['a new child', 'students.post', [{ name: 'Cleo', grade: '3', parent_id: 'par-1' }]],
  ["a child's name", 'students.patch', ['st-101', change({ name: 'Asha R' })]],
])('%s', (_, name, given) => {
  test.each(['answered', 'lost', 'answered while the list is read again'])(
    'that was %s stays, though a list read before comes in later',
    async (answer) => {
      const store = await start();
      const names = (of: Store) => of.getState().auth.students.map((child) => child.name);
      // The list is fixed as it was before the write and then held back, so it arrives last and
      // knows least.
      const family = { method: 'GET', path: '/api/v1.3/students/', body: store.getState().auth.students };
      const letGo = await world.set({ ...family, delay: 'hold', times: 1 });
      const read = () => send(store, 'students.getAll', [{ parent_id: 'par-1', with_products: true }]);
      const reading = read();
      const method = name === 'students.post' ? 'POST' : 'PATCH';
      if (answer === 'lost') await world.set({ method, path: '*', drop: 'after', times: 1 });
      await send(store, name, ['w-1', ...given]);
      // Here the list is asked for a second time while the first read is on hold, and this second
      // one is to fail. It is not awaited, because it would not come back before the lines below
      // have run.
      if (answer.endsWith('again')) {
        await world.set({ method: 'GET', path: family.path, delay: 'hold', status: 500, times: 1 });
        read();
      }
      await letGo();
      await reading;
      // In the third case a read is still on hold here, and settled can't finish while anything is
      // processing. Reads that follow must also get the real family and not the prepared one.
      await world.control('DELETE', 'answers');
      await settled(store);
      // Sorted, because only who is there counts and not the order.
      expect(names(store).sort()).toEqual(names(await start()).sort());
    },
  );
});

const PHOTO_OF_ASHA = [
  'students.patchMultipart',
  ['st-101', form({ action: 'update_attributes', profile_pic: PHOTO })],
] as const;
const NAME_OF_ASHA = ['students.patch', ['st-101', change({ name: 'Asha R' })]] as const;
const NAME_OF_MAYA = ['parents.patch', ['par-1', change({ name: 'Maya Roy' })]] as const;
const REMINDER = ['parents.patch', ['par-1', { action: 'update_numdojo_reminder', numdojo_reminder: null }]] as const;

test.each([
  ['a photo', 'the name that was saved', PHOTO_OF_ASHA, NAME_OF_ASHA],
  ["a child's name", "the parent's", NAME_OF_ASHA, NAME_OF_MAYA],
  ['a reminder', "the parent's name", REMINDER, NAME_OF_MAYA],
])('%s that is answered late leaves %s meanwhile', async (_, __, [late, given], [quick, change]) => {
  const store = await start();
  const letGo = await world.set({ method: 'PATCH', path: '*', delay: 'hold', times: 1 });
  const waiting = send(store, late, ['w-1', ...given]);
  // The hold is for one PATCH, the first to arrive. If the quick write left before the service had
  // the late one, it could be held in its place, and the two would be answered the other way
  // round.
  await vi.waitFor(async () => expect((await world.asked()).at(-1)?.what).toMatch(/^PATCH/));
  await send(store, quick, ['w-2', ...change]);
  await letGo();
  await waiting;
  await settled(store);
  // The late answer was made before the quick write, so taking all of it over would bring back the
  // old name.
  expect(seen(store).family).toEqual(seen(await start()).family);
});

// A refusal with 409 is a sign that the app's picture was old, so the place that showed it is
// marked. Changing a name depends on no such state and marks nothing.
test.each([
  ['rescheduleCancelPTM.patch', ['', { action: 'PTM_CANCELLED' }], ['upcomingPTM.get']],
  ['rescheduleSlots.post', [{ data: [MOVED] }, { intelEnrollmentId: 'enr-101' }], ['rescheduleSlots.get']],
  ['tasks.patch', ['task-1', { action: 'start' }], ['feeds.getAll']],
  ['students.patch', ['st-101', change({ name: 'Asha R' })], []],
])('%s that is refused tells what has changed without us', async (name, given, marked) => {
  const store = await start();
  await world.set({ method: '*', path: '*', status: 409, times: 1 });
  await send(store, name, ['w-1', ...given]);
  // The marked places come in the order of PLACES, so an expected list with several entries has to
  // follow it.
  expect(PLACES.flatMap(([place]) => (isMarked(store, place) ? [place] : []))).toEqual(marked);
});

// These writes succeed without making old what has been read; a mark here would mean needless
// requests.
test.each([
  ['tasks.patch', ['task-1', { action: 'start' }]],
  ['trelWorksheetAttempts.patch', ['att-13', { action: 'sync_attempt', attempt_stats: { time_spent: 10 } }]],
  ['feeds.patch', ['st-101', { action: 'request_a_demo' }]],
])('%s %j asks for nothing anew', async (name, given) => {
  const store = await start();
  await send(store, name, ['w-1', ...given]);
  expect(PLACES.filter(([place]) => isMarked(store, place))).toEqual([]);
});

test.each([
  ['a night', '2027-01-13T08:00:00Z'],
  ["a month's end", '2027-02-02T08:00:00Z'],
])('after %s the app shows what one started afresh shows', async (_, now) => {
  const store = await start();
  // Watching has to start before the clock moves, as it notes the day and the time at its start.
  // The first case then is 20 hours away: more than the ten minutes that count as long, and
  // another day too.
  watchAbsence(store);
  events.appState.emit('background');
  await world.control('POST', 'clock', { now });
  await changeFamily();
  // The service was given its new time separately, so the app's Date has to be set to the same
  // moment before it comes back.
  vi.setSystemTime(now);
  events.appState.emit('active');
  // The family is read only once the app is idle. Without this wait, settled could be content
  // before that read has begun.
  await idle();
  await settled(store);
  await openAll(store, TABS);
  await settled(store);
  expect(differing(seen(store), seen(await start()))).toEqual([]);
});
