/*
 * Checks the hints and the levels of the tables summary. The first test runs rows of played modes,
 * mode figures and the two range averages through getImprovementMessages, mostly at or near a
 * threshold. The second checks that getSummaryParams picks the right table and fills in for absent
 * figures.
 */
import { expect, test } from 'vitest';
import { getImprovementMessages, getSummaryParams } from './summary';

const MISTAKES = 'Try to avoid making mistakes';
const DELAY = 'Try to answer question faster';
const RANGE = 'Practice this table up to higher numbers';

const modes = (letters: string) => [...letters].map((mode) => ({ mode }));
const stats = (mode: string, mistake: number, delay: number, avg: number) => ({ mode, mistake, delay, avg });
/**
 * Equal averages have no spread, so these rows get no weak-mode hint and test the range rule
 * alone.
 */
const even = [stats('F', 0, 0, 0.5), stats('D', 0, 0, 0.5)];

// In the first row mistakes average (60 + 50) / 2 = 55, over 50, and 0.2 is below half of 0.6.
// Dodge lags too, but its hint would be the third and is cut off.
test.each([
  [
    'mistakes come before the range, and a third hint is left out',
    'FD',
    [stats('F', 60, 20, 0.9), stats('D', 50, 30, 0.3)],
    0.6,
    0.2,
    [MISTAKES, RANGE],
  ],
  ['50 on average is good enough', 'FD', [stats('F', 60, 50, 0.5), stats('D', 40, 50, 0.5)], 0, 0, []],
  ['slow answers', 'F', [stats('F', 0, 51, 0.5)], 0, 0, [DELAY]],
  ['modes that were not played say nothing', 'F', [stats('F', 0, 0, 0.9), stats('D', 100, 100, 0.1)], 0, 0, []],
  ['a played mode without figures counts as a perfect one', 'FR', [stats('F', 100, 101, 0.9)], 0, 0, [DELAY]],
  [
    'the later of two weak modes',
    'FDR',
    [stats('F', 0, 0, 0.1), stats('D', 0, 0, 0.1), stats('R', 0, 0, 0.9)],
    0,
    0,
    ['Do more Dodge practice'],
  ],
  ['nothing is known yet', 'FD', [stats('F', 0, 0, 0), stats('D', 0, 0, 0)], 0, 0, []],
  ['0.3 is too little to go on', 'FD', even, 0.3, 0, []],
  ['half as good is good enough', 'FD', even, 0.6, 0.3, []],
  ['no modes', '', [stats('F', 100, 100, 1)], 0.6, 0.2, [RANGE]],
])('%s', (_, played, mode_stats, avg_1_10, avg_11_20, expected) => {
  expect(getImprovementMessages({ modes: modes(played) }, { mode_stats, avg_1_10, avg_11_20 })).toEqual(expected);
});

test('levels come from the played table, and begin at 1', () => {
  const student = { name: 'Asha' };
  // Table 2 is read at index 1: the earlier average of 0 becomes level 1, and the current one
  // gives 3.
  const attempt = { table_of: 2, limit: 10, totalAttempted: 10, incorrects: [{}], modes: modes('F') };
  const summary = getSummaryParams({
    student,
    attempt,
    prevStats: [{ avg: 5 }, { avg: 0 }],
    currentStats: [{}, { avg: 3 }],
  });
  expect(summary).toMatchObject({ studentName: 'Asha', prevLevel: 1, nextLevel: 3, noOfAttempts: 10, noOfMistakes: 1 });
  // With empty stats there is no entry for the table, so both levels fall back to 1 and no hint is
  // given.
  const unknown = getSummaryParams({ student, attempt: { table_of: 2 }, prevStats: [], currentStats: [] });
  expect(unknown).toMatchObject({ prevLevel: 1, nextLevel: 1, noOfMistakes: 0, noOfMessages: 0, messages: [] });
});
