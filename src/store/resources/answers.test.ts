/*
 * Checks what the creators make of the service's answers: full ones, the thinnest ones, odd ones
 * and ones that are no data at all. Two families are signed in once, each in its own store, and
 * all tests ask through them. Some tests let the real service answer, some put a text in place of
 * the next `fetch`, and some change one address of the service for a while. As service and stores
 * are shared and not reset in between, each such change is taken back before its test ends.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { find } from '../../../service/core/server.ts';
import { endpoints } from '../../../service/endpoints/index.ts';
import { THINNEST } from '../../../service/thinnest.ts';
import type { ResourceRecord } from '../requests/records';
import { startStore } from '../testStore';
import { table } from './addresses.fixture';

const reads = table.filter(([, , sent]) => sent.startsWith('GET '));

let world: Awaited<ReturnType<typeof startStore>>;
type Ask = (name: string, given: unknown[]) => Promise<ResourceRecord>;
let ask: Ask;
/** By a family that the service tells no more than it must. */
let askThinly: Ask;

beforeAll(async () => {
  world = await startStore();
  // Loaded only after `startStore` has resolved; a static import at the top would run before it.
  const { resources } = await import('.');
  const signedIn = async (thin: boolean): Promise<Ask> => {
    const { store, signIn } = world.newStore();
    await signIn('par-1', thin);
    // The returned function holds on to its store, so everything asked through it speaks in the
    // one session.
    return (name, given) => {
      // The cast names one existing pair to please the type checker; at run time any name from the
      // table is split here, such as `mpr.getAll`.
      const [key, creator] = name.split('.') as ['students', 'get'];
      return store.dispatch(resources[key][creator](...(given as ['']))) as Promise<ResourceRecord>;
    };
  };
  ask = await signedIn(false);
  askThinly = await signedIn(true);
});
afterAll(() => world.service.stop());

/**
 * Drops fields that are null, so that a null and an absent field count as equal. Places in lists
 * are kept, as JSON writes `undefined` there as null: `{ a: null, b: [null, 1] }` becomes `{ b:
 * [null, 1] }`.
 */
const withoutNulls = (value: unknown) => JSON.parse(JSON.stringify(value, (_, one) => one ?? undefined));

async function hear(asking: Ask, name: string, given: unknown[]) {
  // The spy lets the real `text` run and keeps what it returned. A body can be read only once, so
  // this is how the test gets the same text that the creator got.
  const heard = vi.spyOn(Response.prototype, 'text');
  const { data } = await asking(name, given);
  const answer = JSON.parse((await heard.mock.results[0]?.value) ?? '');
  heard.mockRestore();
  expect(data, 'an accepted answer').toBeDefined();
  return [withoutNulls(data), withoutNulls(answer)];
}

test.each(reads)('%s takes all that the service sends', async (name, given) => {
  const [data, answer] = await hear(ask, name, given);
  // `data` may hold more than was sent, such as filled in defaults, but nothing that was sent may
  // be missing or changed.
  expect(data).toMatchObject(answer);
});

test.each(reads)('%s takes the least that the service may send', async (name, given, sent) => {
  // Takes the path out of the expected request: `GET /api/v1.3/students/st-101/?` is split at the
  // blank and the question mark, and its second piece is `/api/v1.3/students/st-101/`.
  const row = find(endpoints, 'GET', sent.split(/[ ?]/)[1] ?? '')?.endpoint.row ?? '';
  // Fails with the name of the place to add to when an endpoint has no thinnest answer; without
  // this the test would pass on a full one.
  expect(Object.keys(THINNEST), 'service/thinnest.ts').toContain(row);
  const [data, answer] = await hear(askThinly, name, given);
  expect(data).toMatchObject(answer);
});

async function answeredWith(text: string, name: string, given: unknown[]) {
  // Only the next call is answered with `text`, with status 200; further ones reach the service
  // again.
  const answer = vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(text));
  const record = await ask(name, given);
  answer.mockRestore();
  return record;
}

const write = (body: object = {}) => ['w-1', '1', body, {}];

// Without `shown`, the answer itself has to come through. With it, the row tells what is mended:
// of `['odd', { avg: 2 }, null, { avg: 4 }]` the unusable entries become `{}` and aren't removed,
// so that the last one stays at index 3.
test.each<[what: string, name: string, given: unknown[], answer: object, shown?: object]>([
  ['a key of any form', 'questionSignedKey.get', ['1'], { signed_request: 'abc' }],
  ['questions of any form', 'tasks.patch', write(), { layout_type: 'sc_mcq', questions: 'abc', time_alloted: '60' }],
  ['a review of any form', 'sessionReviews.get', ['1'], { tasks: { 1: 'abc' } }],
  ['a stored task', 'tasks.patch', write(), { submitted_on_ts: 'now', star_rating: 2, score_human: 8 }],
  [
    'won stones',
    'progress.get',
    ['1'],
    { previous_sessions: [{ id: 1, tasks: [{ rewards: { badge: true, badge_meta: { badge_image_url: 'a' } } }] }] },
  ],
  ['won stones', 'stoneCategoryExpansion.getAll', [{ studentId: 1 }], [{ name: 'Two', awarded_at: { at: 1 } }]],
  [
    'the places of the tables',
    'games.post',
    ['w-1', {}, { studentId: 1 }],
    { table_stats: ['odd', { avg: 2 }, null, { avg: 4 }] },
    { table_stats: [{}, { avg: 2 }, {}, { avg: 4 }] },
  ],
  ['a month without its range', 'mpr.getAll', [{ intelEnrollmentId: 1 }], [{ month: 'DEC', year: 2026 }]],
  [
    'a month with an impossible date',
    'mpr.getAll',
    [{ intelEnrollmentId: 1 }],
    [{ month: 'DEC', year: '2026', range: [1e15] }],
    [{ month: 'DEC', year: '2026', range: [] }],
  ],
  [
    'ids that go back as they came',
    'upcomingPTM.get',
    ['1'],
    { upcoming_ptm: { id: 1, scheduled_on: 5, teacher_classroom_id: null, student_classroom_id: { a: 1 } } },
  ],
  [
    'a class that can be moved',
    'rescheduleSlots.get',
    ['1', {}],
    {
      calendar_range: { min_ts: 1, max_ts: 2 },
      slots: [{ id: 1, type_name: 'SINGLE', calendar_start_date_time: 1, student_id: 2, teacher_slot_id: null }],
    },
  ],
  [
    'a class of no kind',
    'classBalanceAndPayments.getAll',
    [{ studentId: 1 }],
    [{ course_name: 'a', events: [{ id: 1 }] }],
  ],
  ['a sheet in no state', 'timeline.get', ['1'], [{ sheets: [{ title: 'Thirds' }] }]],
  ['whether to ask', 'appRating.getAll', [{}], { prompt_for_in_app_rating: 1, prompt_for_app_rating: 'yes' }],
  [
    'numbers for words',
    'trelChapters.get',
    ['1', { studentEnrollmentId: 1 }],
    { sheets: [{ block: { id: 1, tab_code: 'MASTERY', section_code: 3 } }] },
  ],
  [
    'why a sheet is locked',
    'trelNodes.patch',
    ['w-1', '1', {}, { studentEnrollmentId: 1 }],
    {
      permissions: { can_do: { access: false, reason: 'Later' } },
      subscriptions: { coins_badges: [{ reward: {}, condition: { value: 80 } }] },
    },
  ],
  [
    'null, and what is absent, as different words',
    'trelStudentPrograms.getAll',
    [{ intelEnrollmentId: 1 }],
    [{ id: 1, program_type: null }, { id: 2 }],
    [
      { id: 1, program_type: undefined },
      { id: 2, program_type: '' },
    ],
  ],
  [
    'tests never tried, and tried without a figure',
    'trelCurriculum.get',
    ['1'],
    { chapters: [{ chapter_id: 1, assessments: [{ accuracy: null }, {}, null] }] },
    { chapters: [{ chapter_id: 1, assessments: [{ accuracy: undefined }, { accuracy: 0 }, {}] }] },
  ],
])('%s: %s takes them', async (_, name, given, answer, shown = answer) => {
  const { data } = await answeredWith(JSON.stringify(answer), name, given);
  expect(data).toMatchObject(shown);
});

/**
 * For these the status decides, not the body. `students.patchUnread` is among them and
 * `students.patch` is not, though both go to the same address.
 */
const STORED = [
  'students.patchTrelStudent',
  'students.patchUnread',
  'students.patchParentStudent',
  'courses.patch',
  'feedbacks.post',
  'appRating.post',
  'ticket.patchMultipart',
  'parents.patch',
  'rescheduleCancelPTM.patch',
  'rescheduleSlots.post',
];

test.each(STORED)('%s is stored whatever the service says to it, but not when a page comes instead', async (name) => {
  const given = table.find(([creator]) => creator === name)?.[1] ?? [];
  const outcomes: unknown[] = [];
  // One after the other, as each text is meant for the one call that follows it. The blank before
  // the last `<html>` makes sure that a page is known even when it doesn't start with its first
  // tag.
  for (const said of ['{}', '', 'OK', 'null', '<!doctype html>', ' <html>'])
    outcomes.push((await answeredWith(said, name, given)).isProcessed);
  expect(outcomes).toEqual([true, true, true, true, false, false]);
});

test('a changed profile is only stored when its record comes back', async () => {
  // `{}` is readable but has no record in it, and `OK` isn't even JSON: both must fail.
  for (const said of ['{}', 'OK'])
    expect(await answeredWith(said, 'students.patch', write())).toMatchObject({ isProcessingFailed: true });
});

/**
 * The order counts, as each row of `SOUND` gives the outcomes at the same places. The first row
 * there is a list that takes `[]` and drops the null out of `[null]`; the third is a record that
 * takes `{}` and nothing else.
 */
const ODD = [{}, [], null, 'busy', [null]];
/** A list may be empty, a record may do without all its fields; everything else has to be asked for again. */
const SOUND = [
  ['failed', [], 'failed', 'failed', []],
  ['failed', [], 'failed', 'failed', 'failed'],
  [{}, 'failed', 'failed', 'failed', 'failed'],
  ['failed', 'failed', 'failed', 'failed', 'failed'],
];

test.each(reads)('%s is a sound record or a failed one, whatever comes', async (name, given) => {
  const outcomes: unknown[] = [];
  for (const odd of ODD) {
    const { isLoaded, data } = await answeredWith(JSON.stringify(odd), name, given);
    outcomes.push(isLoaded ? data : 'failed');
  }
  // All five outcomes must fit a single row, so a creator that took both `{}` and `[]` would fail.
  expect(SOUND).toContainEqual(outcomes);
});

test('rewards of a kind that the service leaves out are none; without any kind they are unknown', async () => {
  const belts = [{ program_id: 31, last_achieved: 'Green' }];
  const path = '/api/v1.3/students/*/reward-summary/';
  // `elements` is null and must not spoil the rest; `set` gives back the function that undoes it.
  const restore = await world.set({ method: 'GET', path, body: { stones: [], belts, elements: null } });
  expect(await ask('winsSummary.get', ['st-101'])).toMatchObject({ data: { stones: [], belts } });
  await restore();
  const restoreAll = await world.set({ method: 'GET', path, body: {} });
  // Another child, so that this answer isn't mixed up with the record that was just loaded.
  expect(await ask('winsSummary.get', ['st-102'])).toMatchObject({ isProcessingFailed: true });
  await restoreAll();
});

test('while the practice is being prepared, a feed without a list is an empty one', async () => {
  const restore = await world.set({ method: 'GET', path: '/api/v1.3/students/*/feed/', status: 206, body: {} });
  // The 206 stays on the record, which is what tells this empty list from a feed that has nothing
  // in it.
  expect(await ask('feeds.getAll', [{ studentId: 'st-101' }])).toMatchObject({ data: [], __CODE__: 206 });
  await restore();
});

// The list is null here, not absent or empty, and the record still has to count as loaded.
test.each([
  ['streakSummary.get', 'st-102', 'streak-summary', { current_date: '2027-01-12', date_wise_sessions: null }],
  ['progress.get', 'st-102', 'progress', { total_sessions: 0, previous_sessions: null }],
])('%s: a child who has never played has no list yet', async (name, child, path, body) => {
  const restore = await world.set({ method: 'GET', path: `/api/v1.3/students/${child}/${path}/`, body });
  expect(await ask(name, [child])).toMatchObject({ isLoaded: true });
  await restore();
});
