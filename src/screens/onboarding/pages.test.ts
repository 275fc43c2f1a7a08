/*
 * Pins down which page a fling leads to and how long the parts of the animation take.
 */
import { expect, test } from 'vitest';
import { pageAfter, pageRun, passage } from './pages';

// Exactly 500 still turns nothing, and the first and last pages hold.
test.each([
  [0, -501, 1],
  [0, -500, 0],
  [0, 900, 0],
  [1, 900, 0],
  [2, -900, 2],
])('a fling on page %i with %i points a second leads to page %i', (page, velocity, next) => {
  expect(pageAfter(page, velocity)).toBe(next);
});

test('plays pages and passages at their own pace, backwards on the way back', () => {
  // 24 frames at 30 a second take 800 ms, 43 at 60 about 717.
  expect([0, 1, 2].map((page) => Math.round(pageRun(page).duration))).toEqual([800, 717, 817]);
  expect(passage(0, 1)).toEqual({ from: 24 / 205, to: 77 / 205, duration: (1000 / 60) * 53 });
  expect(passage(1, 0)).toEqual({ from: 77 / 205, to: 24 / 205, duration: (1000 / 60) * 53 });
});
