/*
 * Checks sizes and completion together: a fraction doesn't complete the next star, a surplus stops
 * at the total, a single star gets the smallest size, and a total of zero gives an empty list.
 */
import { expect, test } from 'vitest';
import { getStars } from './getStars';

test.each([
  [2, 3, [60, 80, 100], [true, true, false]],
  [2.5, 3, [60, 80, 100], [true, true, false]],
  [9, 2, [60, 100], [true, true]],
  [1, 1, [60], [true]],
  [1, 0, [], []],
])('%f of %f stars', (completed, total, sizes, golden) => {
  const stars = getStars({ completed, total, maxHeight: 100, minHeightScale: 0.6 });
  expect(stars.map(({ size }) => Math.round(size))).toEqual(sizes);
  expect(stars.map(({ isCompleted }) => isCompleted)).toEqual(golden);
});
