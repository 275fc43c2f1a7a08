/*
 * Feeds hand-made actions to the reducers of real resource modules and reads the result back
 * through the selectors, without a store or a request. An action's type says what happened, `meta`
 * names the entry and `payload` carries the answer, so each state here follows from the order of
 * the actions alone.
 */
import { expect, test } from 'vitest';
import { ACTIONS as courses } from '../resources/courses';
import { ACTIONS as streak, invalidateItem as streakIsOld } from '../resources/streakSummary';
import { ACTIONS, invalidateItem, invalidateList } from '../resources/students';
import { errors } from './errors';
import { itemEntry, listEntry, resourceReducer, writeEntryOf } from './reducer';
import { store } from './selectors';

const reduce = resourceReducer(ACTIONS);
type Action = Parameters<typeof reduce>[1];
/**
 * The explicit `undefined` is the state that the first action meets; without it `reduce` would
 * take that action for the state.
 */
const run = (...actions: Action[]) => actions.reduce<ReturnType<typeof reduce> | undefined>(reduce, undefined);
const after = (...actions: Action[]) => run(...actions) as ReturnType<typeof reduce>;
const got = (id: string | number, query?: object, value: unknown = { id }) => ({
  type: ACTIONS.GET_SUCCESS,
  payload: { value, code: 200 },
  meta: itemEntry(id, { ...query }),
});
const listed = (params: object) => ({
  type: ACTIONS.GET_ALL_SUCCESS,
  payload: { value: [], code: 200 },
  meta: listEntry({ ...params }),
});

const PRODUCTS = { with_products: true, with_teacher_info: true };

// The marks stand for 'st-1' without a query, 'st-1' with `PRODUCTS`, and 'st-2'. The second row
// names the query's keys in another order and still has to hit the same entry.
test.each([
  ['the id alone', invalidateItem('st-1'), [true, true, false]],
  ['an id and a query', invalidateItem('st-1', { with_teacher_info: true, with_products: true }), [false, true, false]],
  ['an id nobody asked for', invalidateItem('st-9'), [false, false, false]],
])('%s marks what was read so', (_, action, marks) => {
  const state = after(got('st-1'), got('st-1', PRODUCTS), got('st-2'), listed({}), action);
  const records = [store.get(state, 'st-1'), store.get(state, 'st-1', PRODUCTS), store.get(state, 'st-2')];
  expect(records.map(({ isStale }) => isStale)).toEqual(marks);
  expect(store.getAll(state, {}).isStale).toBe(false);
});

test('all lists are marked together, and a mark made during a request outlives its answer', () => {
  const started = { type: ACTIONS.GET_ALL, meta: listEntry({ parent_id: 1 }) };
  // `invalidateList` comes between start and answer, and the answer leaves its mark: what it
  // brings may have been read before the change.
  const state = after(got('st-1'), listed({}), started, invalidateList(), listed({ parent_id: 1 }));
  expect([{}, { parent_id: '1' }].map((params) => store.getAll(state, params).isStale)).toEqual([true, true]);
  expect(store.get(state, 'st-1').isStale).toBe(false);
  // A second start clears the mark, since that read begins after the change.
  expect(store.getAll(after(started, invalidateList(), started), { parent_id: 1 }).isStale).toBe(false);
});

test('a module may name the id as it likes', () => {
  const reduceStreak = resourceReducer(streak);
  const state = reduceStreak(
    reduceStreak(undefined, { ...got('st-1'), type: streak.GET_SUCCESS }),
    streakIsOld('st-1'),
  );
  expect(store.get(state, 'st-1').isStale).toBe(true);
});

test('an answer keeps the objects that it brings again', () => {
  const old = [{ id: 1, rewards: { coins: 5 }, tags: ['a'] }, { id: 2 }, { id: 3, name: 'Ben' }];
  const data = (state: ReturnType<typeof reduce>) => store.get(state, 'st-1').data as typeof old;
  const first = after(got('st-1', {}, old));
  expect(data(reduce(first, got('st-1', {}, structuredClone(old))))).toBe(old);

  const [a, b, c] = old;
  // `a` moves from place 0 to 1 and `b` from 1 to 3, so comparing by position would lose both.
  const next = data(
    reduce(first, got('st-1', {}, structuredClone([{ id: 9 }, { ...a, tags: ['b'] }, { ...c, name: undefined }, b]))),
  );
  expect(next).toEqual([{ id: 9 }, { ...a, tags: ['b'] }, { id: 3, name: undefined }, b]);
  expect(next[1]?.rewards).toBe(a?.rewards);
  expect(next[3]).toBe(b);

  // Both bodies have two keys, so equal counts don't show that `reward` is gone.
  const won = after(got('st-1', {}, { id: 1, reward: 'gold' }));
  expect(data(reduce(won, got('st-1', {}, { id: 1, belt: undefined })))).toEqual({ id: 1 });
});

test('a failure is recorded by its key, whatever its text, and a write apart from all others', () => {
  const reduceCourses = resourceReducer(courses);
  // This text doesn't contain `PATCH_FAILURE`, so a reducer that searched it for that would miss
  // the outcome.
  const failed = { type: 'COURSES_PATCH_ALL_FAILURE', payload: { code: 400, error: { message: 'Full' } } };
  const state = reduceCourses(undefined, { ...failed, meta: writeEntryOf('w-1') });
  expect(store.patch(state, 'w-1').resolved).toMatchObject({ isPatchingFailed: true, error: { message: 'Full' } });
  expect(store.patch(state, 'w-2').resolved).toBeUndefined();
});

test.each([errors[401], 'LOGOUT_POST_SUCCESS'])('%s empties the slice', (type) => {
  // `toBe` asks for the very same empty slice that an unknown action yields at the start, not
  // merely an equal one.
  expect(after(got('st-1'), listed({}), { type })).toBe(after({ type: '' }));
});
