/*
 * Checks the arithmetic of the count with given elapsed times, so no timer runs and nothing is
 * rendered.
 */
import { expect, test } from 'vitest';
import { getColor, getMaximumOccupiableText, getNumberAt, getPeriod } from './count';

test.each([
  [0, 50, 1200, 24, { 23: 0, 24: 1, 1199: 49, 1200: 50, 9000: 50 }],
  [0, 120, 1200, 1000 / 60, { 17: 1, 1199: 119, 1200: 120 }],
  [0, 5000, 1000, 1000 / 60, { 17: 85, 1000: 5000 }],
  [10, 0, 1000, 100, { 99: 10, 100: 9, 999: 1, 1000: 0 }],
  [0, 2.5, 1000, 400, { 400: 1, 800: 2, 1000: 2.5 }],
  [7, 7, 1000, 1000, { 500: 7, 1000: 7 }],
  [0, 10, 0, 1000 / 60, { 0: 10 }],
])('counts from %f to %f in %i ms', (initialValue, finalValue, duration, period, shown) => {
  const count = { initialValue, finalValue, duration };
  expect(getPeriod(count)).toBe(period);
  for (const [elapsed, number] of Object.entries(shown)) expect(getNumberAt(Number(elapsed), count)).toBe(number);
});

test('keeps room for the longer number', () => {
  expect([getMaximumOccupiableText(10, 5), getMaximumOccupiableText(0, -2.5)]).toEqual(['00', '0000']);
});

test('the colour changes after each bound', () => {
  const coins = { domain: [0, 20, 30], range: ['WHITE', 'BLUE_4', 'GREEN_4'] } as const;
  // Bounds are inclusive: 20 is still blue, and 31 lies past the last bound, so the fallback is
  // taken.
  expect([0, 20, 21, 31].map((number) => getColor(number, coins, 'RED'))).toEqual([
    'WHITE',
    'BLUE_4',
    'GREEN_4',
    'RED',
  ]);
});
