/*
 * Pins down how keys such as "Mon-9am" turn into hours per day, a count of days and touched lines
 * of the grid.
 */
import { expect, test } from 'vitest';
import { countDays, getDayTimeMap, isTouched, TIMES, timeTo24Format } from './slots';

/**
 * The order of the keys matters here: toEqual ignores it, but the comparison of Object.keys does
 * not.
 */
const NONE = { Mon: [], Tue: [], Wed: [], Thu: [], Fri: [], Sat: [], Sun: [] };

test('a day has its hours in the order of the choice, a day without any an empty list', () => {
  expect(getDayTimeMap(['Tue-2pm', 'Mon-12pm', 'Tue-9am'])).toEqual({ ...NONE, Mon: [12], Tue: [14, 9] });
  expect(Object.keys(getDayTimeMap([]))).toEqual(Object.keys(NONE));
  expect(TIMES.map(timeTo24Format)).toEqual([9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21]);
});

test('several hours on one day count as one day', () => {
  expect(countDays(['Mon-9am', 'Mon-10am', 'Tue-9am'])).toBe(2);
  expect(countDays(['Mon-9am', 'Mon-10am', 'Tue-9am', 'Wed-5pm'])).toBe(3);
});

test.each([
  ['Mon-9am', '9am 10am'],
  ['Sun-8pm', '8pm 9pm'],
  ['Tue-12pm', '12pm 1pm'],
])('%s touches the lines %s', (key, lines) => {
  expect(TIMES.filter((time) => isTouched(time, [key])).join(' ')).toBe(lines);
});
