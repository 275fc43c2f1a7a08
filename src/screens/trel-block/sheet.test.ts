/*
 * Pins down the rules that turn a sheet's data into labels, colours, badges and tags, mostly at
 * the limits where one answer changes to the next.
 */
import { expect, test } from 'vitest';
import { getAccuracyBackgroundColor, getButtonLabel, getNonProntoReward, getPills, wholeAccuracy } from './sheet';

test.each([
  [true, true, 'Reattempt'],
  [false, true, 'Start'],
  [false, false, 'Resume'],
])('redo %s, start %s: %s', (redo, start, label) => expect(getButtonLabel(redo, start)).toBe(label));

// 90.9 is cut to 90 before the colour is chosen and so misses the top one, which starts at 91. 50
// and 30 show that a limit belongs to the colour below it.
test.each([
  [90.9, 90, '#B7D373'],
  [91, 91, '#8DB381'],
  [75.5, 75, '#F7D762'],
  [50, 50, '#F7AF62'],
  [30, 30, '#F76E66'],
  [0, 0, '#F76E66'],
])('an accuracy of %s shows %i', (accuracy, whole, color) => {
  expect(wholeAccuracy(accuracy)).toBe(whole);
  expect(getAccuracyBackgroundColor(whole)).toBe(color);
});

const badges = (...list: string[]) => list.map((badge) => ({ badge }));

// The pin comes last in the list and is passed over, so the later of the other two is found.
test('shows the last badge, never the pin', () => {
  expect(getNonProntoReward(badges('TETRA', 'HEXO', 'PUNCTUALITY_PIN'))).toBe('HEXO');
  expect(getNonProntoReward(badges('PUNCTUALITY_PIN'))).toBeUndefined();
  expect(getNonProntoReward(undefined)).toBeUndefined();
});

test('one rule decides the tags', () => {
  // Optional wins though the other two rules would match as well.
  expect(getPills({ is_optional: true, is_subjective: true, attempt_location: 'ANY' })).toEqual(['OPTIONAL']);
  expect(getPills({ attempt_location: 'ANY' })).toEqual(['INCLASS', 'ATHOME']);
  expect(getPills({ attempt_location: 'ON_THE_MOON' })).toEqual([]);
});
