/*
 * These cases cover what the play tab is built on: how a streak summary becomes day cells and a
 * label with a status, which feed item leads and when the list offers the reminder, and how a
 * chosen clock time becomes a moment tomorrow. The streak cases share two small builders with
 * fixed dates, so each case spells out just what sets it apart.
 */
import { expect, test } from 'vitest';
import { getSessionData, statusOf } from '../../components/streak/sessionData';
import type { FeedItem } from '../../store/resources/feeds';
import type { StreakSummary } from '../../store/resources/streakSummary';
import { getNextDayTime, getTime } from './reminder/time';
import { listCardsOf, mainCardOf } from './tab/playCards';

const TODAY = '2021-12-08';
const YESTERDAY = '2021-12-07';
type Day = NonNullable<StreakSummary['date_wise_sessions']>[number];
/**
 * `own` is spread last, so a case can replace any of the defaults, which describe a child whose
 * streak of 3 has ended.
 */
const summary = (days: Day[], own: Partial<StreakSummary> = {}): StreakSummary => ({
  current_date: TODAY,
  first_session_date: '2021-08-20',
  current_streak: 0,
  most_recent_streak: 3,
  date_wise_sessions: days,
  ...own,
});
/**
 * Without `coins` the `rewards` key is left out altogether, so `today(2)` is a day with two tasks
 * done and no rewards.
 */
const today = (completed_tasks?: number, coins?: number): Day => ({
  date: TODAY,
  played: false,
  total_tasks: 5,
  completed_tasks,
  ...(coins !== undefined && { rewards: { coins } }),
});

// Only the first cell is compared, and only in the fields named. 8 December 2021 was a Wednesday,
// hence 'W' for today and 'T' for yesterday.
test.each<[string, StreakSummary, object]>([
  ['yesterday was missed', summary([{ date: YESTERDAY, played: false }]), { day: 'T', kind: 'missed' }],
  [
    'a running streak misses nothing',
    summary([{ date: YESTERDAY, played: false }], { current_streak: 1 }),
    { kind: 'empty', fillStreakBar: true },
  ],
  [
    'before the first session nothing is missed',
    summary([{ date: YESTERDAY, played: false }], { first_session_date: TODAY }),
    { kind: 'empty', fillStreakBar: false },
  ],
  ['today fills a ring', summary([today(2, 12)]), { day: 'W', kind: 'ring', coins: 12, completedTasks: 2 }],
  [
    'a full day is a coin',
    summary([{ ...today(5, 40), played: true }]),
    { kind: 'coins', coins: 40, isCurrentDay: true },
  ],
  [
    'some coins without the whole session',
    summary([{ date: YESTERDAY, played: false, rewards: { coins: 8 }, completed_tasks: 2 }]),
    { kind: 'empty', coins: 8 },
  ],
])('%s', (_, given, cell) => expect(getSessionData(given)[0]).toMatchObject(cell));

// With nothing done today, the running streak makes the difference: 2 gives "Start Game", 0 gives
// no label.
test.each([
  [summary([today(2)]), true, 'Resume Game', 'resumeStreak'],
  [summary([today(0)], { current_streak: 2 }), true, 'Start Game', 'activeStreak'],
  [summary([today(0)]), false, null, 'lostStreak'],
  [summary([today(5)], { most_recent_streak: 0 }), true, null, 'startStreak'],
])('the streak says what to do, case %#', (given, hasSession, label, status) =>
  expect(statusOf(given, hasSession)).toMatchObject({ label, status }),
);

const SESSION: FeedItem = { card_type: 'PS_SESSION', data: { id: 1, tasks: [] } };
const DETAIL: FeedItem = { card_type: 'PS_SESSION_DETAIL', data: { id: 1, session_score: 81 } };

test('the main card goes by kind; a reminder is offered in one place', () => {
  expect(mainCardOf([DETAIL, SESSION])).toBe(SESSION);
  const offers = (feed: FeedItem[], isFirstCompletion: boolean, reminder?: string) =>
    listCardsOf({ feed, isFirstCompletion, reminder }).offersReminder;
  // Each later case changes one condition of the first, and each change alone withdraws the offer.
  expect([
    offers([DETAIL], false),
    offers([DETAIL], true),
    offers([DETAIL], false, 'set'),
    offers([SESSION], false),
  ]).toEqual([true, false, false, false]);
});

test('tomorrow at the same time by the clock', () => {
  // Months count from 0, so this is 27 March. Where the clocks go forward that night, adding 24
  // hours would end at 00:30 on the 29th.
  const eve = new Date(2027, 2, 27, 23, 30);
  const next = new Date(2027, 2, 28, 23, 30);
  expect(new Date(getNextDayTime(eve, new Date(2027, 2, 27, 12)))).toEqual(next);
  // The screen was opened late yesterday.
  expect(new Date(getNextDayTime(new Date(2027, 2, 26, 23, 30), new Date(2027, 2, 27, 0, 10)))).toEqual(next);
  // Midnight and noon both leave 0 after `% 12` and must read 12.
  expect(getTime(new Date(2027, 2, 27, 0, 5))).toEqual({ hours: 12, minutes: 5, dayPortion: 'AM' });
  expect(getTime(new Date(2027, 2, 27, 12, 30))).toEqual({ hours: 12, minutes: 30, dayPortion: 'PM' });
});
