/*
 * Checks that an ending shortens with progress, until near the loop's end it takes a whole run
 * again.
 */
import { expect, test } from 'vitest';
import { getEndingDuration } from './run';

test.each([
  [0, 1710],
  [0.3, 1197],
  [0.55, 1710],
])('an ending from %d takes %d ms', (progress, time) => {
  expect(getEndingDuration(progress)).toBeCloseTo(time);
});
