/*
 * Checks the timeline's records from raw service data to the days, cards and counts that are
 * drawn. Small builders make logs, lessons and whole answers around one fixed noon, and most tests
 * read the single day that today() returns. Much of it is about odd input: unknown states, missing
 * accuracy, and overlapping pages.
 */
import { expect, test } from 'vitest';
import type { TimelineData } from '../../../store/resources/records/timeline';
import { dayKey, getAllDates, getWindow } from './dates';
import { getCombinedData, makeHistory, TimelineDataToFineData } from './days';
import { getDisciplineData, getDueStat, getGroupedDisciplineData } from './pending';
import { sheetParams } from './types';

/**
 * Without a zone the string is read as local time, so the day keys come out the same wherever the
 * tests run.
 */
const NOW = new Date('2027-01-12T12:00:00');
const DAY = '12-01-2027';
/**
 * The service's unit, seconds, where Date counts milliseconds.
 */
const at = (date: string) => new Date(date).getTime() / 1000;

type Log = { [field: string]: unknown };
/**
 * Fields other than the three named here go into card_data. A chapter also becomes the
 * sub_group_id, which points into group_data below; without one it is blk-3.
 */
const log = ({ group_type = 'CW', group_id = '7', achievement_ids = [], ...card_data }: Log = {}) => ({
  group_type,
  group_id,
  achievement_ids,
  sub_group_id: card_data.chapter ?? 'blk-3',
  card_type: group_type === 'NUM_DOJO' ? 'NUM_DOJO_NODE' : 'WORKSHEET',
  card_data: { accuracy: '80%', node_status: 'COMPLETED', ...card_data },
});
const lesson = (card_state: string) => ({ card_data: { card_state, card_text: 'Gone', time_text: '5 PM' } });

/**
 * Lessons that are not given leave the field out altogether, since a day without a list of lessons
 * is treated differently from one with a list. The cast lets a test pass partial records and
 * values that the types forbid.
 */
const data = (logs?: object[], lessons?: object[]) =>
  ({
    group_data: {
      'blk-3': { chapter_name: 'Fractions', chapter_position: 3 },
      'blk-4': { chapter_name: '', title: ' Decimals ', chapter_position: 4 },
      both: {
        belt_unlocked: true,
        belt_data: { current: { type: 'Green' } },
        card_type: 'CHAPTER',
        chapter_name: 'Angles',
      },
      odd: { belt_unlocked: true, belt_data: { current: { type: 'Rainbow' } } },
    },
    ...(lessons && { student_classrooms_data: { [DAY]: lessons } }),
    user_logs: logs ? { [DAY]: logs } : {},
  }) as unknown as TimelineData;

const today = (logs?: object[], lessons?: object[]) => {
  // Days come newest first, so the first of window 0 is the day of NOW.
  const [day] = TimelineDataToFineData(data(logs, lessons), getWindow(NOW, 0), NOW);
  if (!day) throw new Error('No day');
  return day;
};

test('eight days first, then a week at a time: none twice, none missing', () => {
  // 8 days and then 3 times 7 make 29. Window 0 runs from 5 to 12 January, window 1 from 29
  // December to 4 January, and window 3 starts 28 days before NOW, on 15 December.
  const days = [0, 1, 2, 3].flatMap((place) => getAllDates(getWindow(NOW, place)).reverse().map(dayKey));
  expect(days).toHaveLength(29);
  expect(new Set(days).size).toBe(29);
  expect([days[0], days[7], days[8], days[28]]).toEqual(['12-01-2027', '05-01-2027', '04-01-2027', '15-12-2026']);
});

// The expected list holds the titles of the class lines. It is empty in two cases: when cards
// already show that something happened, and when a class is in a state without a line.
test.each([
  ['nothing at all', undefined, undefined, ['No activity for the day!']],
  ['an attended class alone', undefined, ['ATTENDED', 'ATTENDED'], ['No activity for the day!']],
  ['an attended class with its cards', [log()], ['ATTENDED'], []],
  ['a class in an unknown state', undefined, ['NAPPING'], []],
  ['a missed class', undefined, ['MISSED', 'ATTENDED'], ['Gone']],
])('a day with %s', (_, logs, states, lines) =>
  expect(today(logs, states?.map(lesson)).classData.map(({ title }) => title)).toEqual(lines),
);

test('classwork has a card for each class, with its chapters, and homework follows', () => {
  // The order of the logs is mixed on purpose. Number-like keys come first, giving 7, 12, 12a, and
  // sorting by kind then moves 12, the homework, behind 12a.
  const { entries } = today([
    log({ group_id: '12', group_type: 'HW' }),
    log({ group_id: '12a' }),
    log({ group_id: '7' }),
    log({ group_id: '7' }),
    log({ group_id: '7', chapter: 'blk-4' }),
  ]);
  expect(entries.map(({ logData }) => [logData.title, logData.icons.length])).toEqual([
    ['3. Fractions, 4. Decimals', 3],
    ['3. Fractions', 1],
    ['3. Fractions', 1],
  ]);
  // Group 7 has three logs: two fall under the default chapter and one under blk-4.
  expect(Object.values(entries[0]?.logData.onClickData ?? {}).map(({ sheets }) => sheets.length)).toEqual([2, 1]);
});

const practice = (accuracy: string, node_status = 'COMPLETED') =>
  log({ group_type: 'NUM_DOJO', accuracy, node_status, streak: '1' });
// In the first row (80 + 90) / 2 gives 85, and the unfinished 40 stays out. With nothing finished
// the title still shows the 40, but sessionAccuracy is 0. The streak goes in as text and comes out
// as a number.
test.each([
  [[practice('80%'), practice('90%'), practice('40%', 'IN_PROGRESS')], 'Score: 85/100. Streak: 1 day', 85],
  [[practice('40%', 'IN_PROGRESS')], 'Score: 40/100. Streak: 1 day', 0],
])('the score of a day of practice is the mean of what was finished', (logs, title, sessionAccuracy) => {
  const card = today(logs).entries[0]?.logData;
  expect(card).toMatchObject({ title, sessionAccuracy });
  expect(card && sheetParams(card)).toMatchObject({ type: 'numDojo', sessionAccuracy, streak: 1 });
});

test('a puzzle has a card of its own, for its last attempt', () => {
  const puzzle = { node_type: 'PUZZLE_HARD', learnosity_activity_ref: 'p', worksheet_name: 'Bridge' };
  // Both attempts share the key 7_PUZZLE_HARD_p, so they make one card, and the later log decides
  // its state. The plain log has the key 7, which as a number comes first and leaves the puzzle at
  // place 1.
  const { entries } = today([
    log(),
    log({ ...puzzle, last_attempt_state: 'SKIPPED' }),
    log({ ...puzzle, last_attempt_state: 'COMPLETED' }),
  ]);
  const card = entries[1]?.logData;
  expect(card).toMatchObject({ type: 'puzzle', title: 'Bridge', subTitle: 'Puzzle level: Hard' });
  expect(Object.values(card?.onClickData ?? {})[0]?.sheets).toMatchObject([{ lastAttemptState: 'COMPLETED' }]);
});

test.each([
  ['a sheet', { accuracy: '85%' }, { icon: 'TICK_TAG', props: { val: '85%', programType: 'Maths' } }],
  ['a sheet without accuracy', { accuracy: '' }, { icon: 'TICK', props: { fill: 'SKY_DARK' } }],
  ['a puzzle', { node_type: 'PUZZLE_EASY' }, { icon: 'TICK_TAG', props: { val: '80%', programType: 'Maths' } }],
  [
    'a puzzle without accuracy',
    { node_type: 'PUZZLE_EASY', accuracy: '' },
    { icon: 'TICK', props: { fill: 'PURPLE' } },
  ],
])('%s that is done shows how it went', (_, card, icon) =>
  expect(today([log(card)]).entries[0]?.logData.icons).toEqual([icon]),
);

// One achievement id yields two entries here, because its record has both an unlocked belt and a
// completed chapter.
test('a belt may come with a chapter', () => {
  const found = today([log({ achievement_ids: ['both'] })]).entries[0]?.achievementData;
  expect(found?.map(({ title }) => title)).toEqual(['GREEN BELT ACHIEVED!', 'CHAPTER COMPLETED!']);
});

// The counts belong to the odd log's own card. An unknown status costs the icon, an unknown badge
// one reward of two, and an unknown belt colour nothing at all; an unknown kind of group leaves no
// card, hence undefined.
test.each([
  ['status', log({ node_status: 'DREAMT' }), { icons: 0, rewards: 0, achieved: 0 }],
  ['badge', log({ sheet_rewards: [{ badge: 'NEW' }, { badge: 'EKA' }] }), { icons: 1, rewards: 1, achieved: 0 }],
  ['belt', log({ achievement_ids: ['odd'] }), { icons: 1, rewards: 0, achieved: 1 }],
  ['achievement', log({ achievement_ids: ['gone'] }), { icons: 1, rewards: 0, achieved: 0 }],
  ['group', log({ group_type: 'DREAM' }), undefined],
])('an unknown %s costs only itself', (_, odd, expected) => {
  // Group 1 sorts before the default group 7, so the sound card is at place 0 in every row.
  const { entries } = today([log({ group_id: '1' }), odd]);
  const [sound, entry] = entries;
  expect(sound?.logData.title).toBe('3. Fractions');
  const rewards = Object.values(entry?.logData.onClickData ?? {})[0]?.sheets[0]?.rewards.length;
  const counts = entry && { icons: entry.logData.icons.length, rewards, achieved: entry.achievementData.length };
  expect(counts).toEqual(expected);
});

test('of what two pages know, the newer holds; days that were there stay the same', () => {
  // The newer page has an empty list for the day, and that list wins. Its falsy oldest_log_ts
  // falls back to 5, and student is undefined as the newer page has none.
  const combined = getCombinedData({ ...data([log()]), oldest_log_ts: 5 }, { ...data([]), oldest_log_ts: '' });
  expect([combined.user_logs?.[DAY], combined.oldest_log_ts, combined.student]).toEqual([[], 5, undefined]);

  const history = makeHistory();
  const [first, second] = [0, 1].map((place) => ({ window: getWindow(NOW, place), data: data([log()]) }));
  if (!first || !second) throw new Error('No pages');
  // The same page object goes in twice, which is what lets its days be reused.
  const before = history([first], NOW).days;
  const after = history([first, second], NOW).days;
  expect(after).toHaveLength(15);
  // Compared with === on purpose: equal copies would not do. The 15 days are 8 of the first window
  // and 7 of the second.
  expect(after.slice(0, 8).every((day, place) => day === before[place])).toBe(true);
});

test('urgent sheets count as overdue, and all are listed by chapter', () => {
  const due = (punctuality_state: string, due_date: string, chapter_id = 3) => ({
    punctuality_state,
    chapter_id,
    due_date: at(due_date),
  });
  const answer = [
    { sheets: [due('PENDING', '2027-01-14T00:00:00'), due('URGENT', '2027-01-12T18:00:00', 4)] },
    {},
    { sheets: [due('OVERDUE', '2027-01-12T11:59:00'), due('DONE', '2027-01-13T13:00:00')] },
  ];
  const { sheets, pending, overdue } = getDisciplineData(answer);
  // The DONE sheet is in the list of four but in neither count.
  expect([sheets.length, pending, overdue]).toEqual([4, 1, 2]);
  const texts = Object.values(getGroupedDisciplineData(sheets).data).map((group) =>
    group.sheets.map(({ dueDate = 0 }) => getDueStat(dueDate, NOW).text),
  );
  // From noon on the 12th, chapter 3 has 36 hours left, one minute too many, and 25 hours left;
  // chapter 4 has 6 hours.
  expect(texts).toEqual([['Due in 1 day', 'Overdue!', 'Due in 1 day'], ['Due in 0 days']]);
});
