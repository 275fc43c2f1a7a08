/*
 * Pins down the rules behind the summary: day labels, bar order, the choice of words and colours,
 * the totals of rewards and the search for a session. Most cases sit right at a limit, where a
 * changed comparison would show.
 */
import { expect, test } from 'vitest';
import type { PastSession } from '../../store/resources/progress';
import { dayLabel, getSessionBars } from './chart/sessionBars';
import { getAccuracyColor, getMessage, getPerformanceData, getSession } from './summary';

/**
 * The dates have no zone and are read as local time, like the labels, so the results don't depend
 * on where the tests run. The division gives seconds, as the record has them.
 */
const at = (date: string) => new Date(date).getTime() / 1000;
const NOW = new Date('2027-01-12T09:00:00');

test.each([
  ['2027-01-12T00:01:00', 'Today'],
  ['2027-01-11T23:59:00', "Y'day"],
  ['2027-01-10T23:59:00', '10 Jan'],
  ['2026-12-05T12:00:00', '5 Dec'],
  ['2027-01-13T01:00:00', '13 Jan'],
])('%s is labelled %s', (date, label) => expect(dayLabel(at(date), NOW)).toBe(label));

// The input is newest first and the bars come out reversed. Number 3 becomes the text "3", and
// 72.5 is rounded up to 73.
test('the newest session stands at the right, the best one has the crown', () => {
  const sessions = [
    { id: 3, score_human: 72.5 },
    { id: 's-2', score_human: 90, is_best_score: true },
  ] as PastSession[];
  const bars = getSessionBars(sessions, 24, NOW).map(({ id, value, icon }) => [id, value, !!icon]);
  expect(bars).toEqual([
    ['s-2', 90, true],
    ['3', 73, false],
  ]);
});

// The day of the year picks the text. 1 January is day 1, and 1 % 3 = 1 gives the second text; 3
// January gives 0 and so the first. The lowest group has two texts, so there 2 January gives the
// first.
test.each([
  [90, '2027-01-01T12:00:00', /^Brilliant!/],
  [90, '2027-01-03T12:00:00', /^Wow! You were brilliant/],
  [85, '2027-01-02T12:00:00', /👏/],
  [84.9, '2027-01-03T12:00:00', /^Good work!/],
  [50, '2027-01-02T12:00:00', /buddy/],
  [49.9, '2027-01-02T12:00:00', /^Do not worry!/],
  [0, '2027-01-01T12:00:00', /^We know/],
])('%d of 100 on %s reads %s', (score, date, words) => expect(getMessage(score, 100, at(date))).toMatch(words));

// Both limits belong to the lower colour: exactly 70 is orange and exactly 40 is red.
test.each([
  [70.4, 'GREEN_5'],
  [70, 'ORANGE_4'],
  [40.5, 'ORANGE_4'],
  [40, 'RED'],
])('%d per cent are %s', (accuracy, color) => expect(getAccuracyColor(accuracy)).toBe(color));

// The empty task adds nothing, and the one without a badge adds coins but no stone: 25 + 15 = 40,
// and one stone.
test('what was won is counted over all tasks, whatever they lack', () => {
  const badge_meta = { badge_image_url: 'seven.png', category_name: 'Cuboctahedron', DISABLE_MASK: 'C070FF' };
  const tasks = [{}, { rewards: { coins: 25 } }, { rewards: { coins: 15, badge: 'stone-7', badge_meta } }];
  expect(getPerformanceData({ id: 1, score_human: 72.5, tasks })).toEqual({
    score: 72.5,
    coins: 40,
    stones: 1,
    stoneUrl: 'seven.png',
  });
});

test('a session is found by its id as text; any other id shows the newest', () => {
  const sessions = [{ id: 2 }, { id: 1 }] as PastSession[];
  expect([getSession(sessions, '1')?.id, getSession(sessions, 'x')?.id, getSession(sessions)?.id]).toEqual([1, 2, 2]);
});
