// @vitest-environment node
import { expect, test } from 'vitest';
import { getCardPlace, getContainerOffset } from '../overview/fan';
import { getProntoText } from '../overview/prontoText';
import { getSheetCompletionStatus, getSheetSummaryOptions, getSkillShares, inRows } from './summary';

/**
 * One set of counts runs through all the types below. 7 and 1 show the padding to two digits, 1
 * also the singular, and a perfectHits of 0 shows that a known 0 is printed as such.
 */
const counts = { attemptedWidgets: 7, correctWidgets: 1, perfectHits: 0, accuracy: 79.5, completionTime: '00:01:35' };
const ANSWERED = '07 questions attempted';

// Each row holds a type and then its tiles in order, value before label. LEVEL2 and undefined both
// end in the default branch.
test.each([
  ['DIAGNOSTIC', '07 questions solved', '79.5% accuracy'],
  ['PRACTICE', '07 questions solved', '0 perfect hits'],
  ['ASSESSMENT', ANSWERED, '01 correct answer'],
  ['SUBJECTIVE', ANSWERED, '--% accuracy'],
  ['CHAPTER_ASSESSMENT', ANSWERED, '79.5% accuracy', '00:01:35 completion time'],
  ['LEVEL2', ANSWERED, '79.5% accuracy'],
  [undefined, ANSWERED, '79.5% accuracy'],
])('%s: %s, %s', (nodeType, ...tiles) => {
  const options = getSheetSummaryOptions({ nodeType, ...counts });
  expect(options.map(({ value, label }) => `${value} ${label}`)).toEqual(tiles.filter(Boolean));
});

test('what the service does not tell is no 0', () => {
  const options = getSheetSummaryOptions({ nodeType: 'CHAPTER_ASSESSMENT' });
  expect(options.map(({ value }) => value)).toEqual(['--', '--%', '--']);
});

// Only 1 takes the singular. 0 stays a single digit, while 1 gets a leading zero and 10 needs
// none.
test.each([
  [0, '0', 'questions solved'],
  [1, '01', 'question solved'],
  [10, '10', 'questions solved'],
])('%i answers are "%s" %s', (attemptedWidgets, value, label) => {
  expect(getSheetSummaryOptions({ nodeType: 'RECAP', attemptedWidgets })[0]).toEqual({ id: 'option-1', value, label });
});

const DONE = 'You have completed the sheet';
test.each([
  ['LEARNING', DONE, DONE],
  ['REVISION', 'You have cleared the test', 'You did not clear the test'],
  ['SUBJECTIVE', 'Your teacher will check your answers soon', 'Your teacher will check your answers soon'],
  ['PUZZLE', DONE, 'You did not meet the target accuracy (80%)'],
])('%s, passed: %s; missed: %s', (nodeType, passed, missed) => {
  // Both outcomes are asked for at once, which shows where passing makes no difference. The target
  // of 80 turns up in the text of the default branch alone.
  expect([true, false].map((isPassed) => getSheetCompletionStatus(nodeType, isPassed, 80))).toEqual([passed, missed]);
});

// 1 of 3 is 33.3 and becomes 33, with 67 as the rest. 1 of 8 is 12.5 and becomes 13; the rest is
// 87 and not 88, so the pair still makes 100.
test.each([
  [[3, 1, 0], 75, 25],
  [[1, 1, 1], 33, 67],
  [[1, 7, 0], 13, 87],
  [[0, 0, 0], 0, 0],
  [[], 0, 0],
])('%j: %i of a hundred, and %i', (tagResult, share, rest) =>
  expect(getSkillShares(tagResult)).toEqual({ share, rest }),
);

// Five rings with four at most become 3 and 2, not 4 and 1. A limit of 0 counts as 1.
test.each([
  [1, 4, [1]],
  [4, 4, [4]],
  [5, 4, [3, 2]],
  [6, 4, [3, 3]],
  [9, 4, [3, 3, 3]],
  [2, 0, [1, 1]],
])('%i rings, %i in a row at most: %j', (rings, most, rows) => {
  // Each item is its own index, so the flattened rows also reveal one that is lost, doubled or out
  // of order.
  const all = Array.from({ length: rings }, (_, place) => place);
  const found = inRows(all, most);
  expect([found.map((row) => row.length), found.flat()]).toEqual([rows, all]);
});

test('the fan lies in the middle, whatever its number', () => {
  // For one, two and three cards, each 100 wide, this finds the outermost edges of the fan. A card
  // reaches 50 times its scale to either side of its translateX; the container's offset is then
  // added to both ends.
  const edges = [1, 2, 3].map((cards) => {
    const sides = Array.from({ length: cards }, (_, place) => {
      const [{ translateX = 0 } = {}, { scale = 1 } = {}] = getCardPlace(place, 100) as {
        translateX?: number;
        scale?: number;
      }[];
      return [translateX - 50 * scale, translateX + 50 * scale];
    });
    const offset = getContainerOffset(cards, 100);
    return [Math.min(...sides.flat()) + offset, Math.max(...sides.flat()) + offset];
  });
  // Edges that lie evenly around the middle cancel out, say -80 and 80. A sum below 5 either way
  // is accepted.
  for (const [left = 0, right = 0] of edges) expect(Math.abs(left + right)).toBeLessThan(5);
});

/**
 * Months count from 0, so this is noon on 12 January in local time.
 */
const NOW = new Date(2027, 0, 12, 12);
/**
 * Dates are due in seconds, while getTime gives milliseconds.
 */
const due = (day: number) => new Date(2027, 0, day, 23, 30).getTime() / 1000;
// A moment equal to NOW already counts as missed. Without a due date the offer stays open and no
// date is shown.
test.each([
  [due(13), true, 'Win a Pronto', '(Submit by 13th January)'],
  [due(11), false, 'You missed the Pronto!', '(last Date 11th January)'],
  [NOW.getTime() / 1000, false, 'You missed the Pronto!', '(last Date 12th January)'],
  [undefined, true, 'Win a Pronto', undefined],
])('due at %s', (dueDate, isOpen, text, date) => {
  expect(getProntoText(dueDate, NOW)).toEqual({ isOpen, text, ...(date && { date }) });
});
