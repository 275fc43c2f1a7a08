/*
 * Pins the resting offsets of a carousel with and without padding on its left.
 */
import { expect, test } from 'vitest';
import { getSnapOffsets } from './snapOffsets';

test('a carousel rests where its items begin', () => {
  // The third offset: 2 * 200 + 16 + 16 = 432.
  expect(getSnapOffsets(4, { itemWidth: 200, separatorWidth: 16, leftPadding: 16 })).toEqual([0, 216, 432, 648]);
  expect(getSnapOffsets(3, { itemWidth: 200, separatorWidth: 16, leftPadding: 0 })).toEqual([0, 200, 416]);
});
