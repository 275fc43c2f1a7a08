/*
 * Checks how dates are written, read and counted, with the process's time zone switched through
 * `TZ` where the result depends on it. Where a function counts from the present, the tests hand in
 * a fixed `now`, so the day on which they run doesn't matter.
 */
import { TZDate } from '@date-fns/tz';
import { afterAll, describe, expect, test } from 'vitest';
import {
  diffFromCurrentDay,
  formatBirthdayString,
  formatDate,
  formatDateTime,
  formatDateToStringDate,
  formatTime,
  getISODate,
  getTimerFromSeconds,
} from './dates';

const before = process.env.TZ;
afterAll(() => {
  process.env.TZ = before;
});

// Each with a moment from the week in which its clocks change.
describe.each([
  ['Asia/Kolkata', '2026-03-29T01:30:00Z', "29th Mar'26, 7:00 AM"],
  ['America/New_York', '2026-03-08T07:30:00Z', "8th Mar'26, 3:30 AM"],
  ['Pacific/Auckland', '2026-04-04T14:30:00Z', "5th Apr'26, 2:30 AM"],
])('in %s', (zone, moment, written) => {
  // Sets the zone inside the running test: the `describe` bodies all run before the first test, so
  // setting it there would leave the last zone for every case.
  const here = <T>(work: () => T) => {
    process.env.TZ = zone;
    return work();
  };

  test('a moment is written in local time, from whatever form it comes in', () => {
    for (const value of [moment, new Date(moment), Date.parse(moment)])
      expect(here(() => formatDateTime(value))).toBe(written);
    expect(here(() => `${formatDate(moment)}, ${formatTime(moment)}`)).toBe(written);
  });

  // `new Date('2015-03-05')` would be midnight in UTC, still 4 March in New York; `parseISO` takes
  // local midnight.
  test('a day without a time stays that day', () => {
    here(() => {
      expect([getISODate('2015-03-05'), formatDate('2015-03-05')]).toEqual(['2015-03-05', "5th Mar'15"]);
      expect(formatDateToStringDate(new Date(2015, 2, 5, 23, 59))).toBe('2015-03-05');
      const eve = new Date(2026, 2, 4, 23, 59);
      expect(formatBirthdayString('2015-03-05', eve)).toEqual({ date: '5th March', yearsOld: '10 years old' });
      expect(formatBirthdayString('2015-03-05', new Date(2026, 2, 5)).yearsOld).toBe('11 years old');
    });
  });
});

// 01:30 UTC is 3:30 AM in Madrid, but 9:30 PM of the 28th in New York.
test('a date that knows its zone is written in that zone', () => {
  process.env.TZ = 'America/New_York';
  expect(formatDateTime(new TZDate('2026-03-29T01:30:00Z', 'Europe/Madrid'))).toBe("29th Mar'26, 3:30 AM");
});

// The first two stop at the null check; the others become invalid dates.
test.each([undefined, null, '', 'soon', Number.NaN])('%s is written as nothing', (value) => {
  expect(formatDate(value)).toBe('');
});

test.each([
  ['2026-08-01', '1st'],
  ['2026-08-02', '2nd'],
  ['2026-08-03', '3rd'],
  ['2026-08-11', '11th'],
  ['2026-08-12', '12th'],
  ['2026-08-13', '13th'],
  ['2026-08-21', '21st'],
])('%s is the %s', (day, ordinal) => expect(formatDate(day)).toBe(`${ordinal} Aug'26`));

// Fractions are cut off, and hours run on past a day: 90,000 seconds are 25 hours.
test.each([
  [0, '00:00:00'],
  [90, '00:01:30'],
  [3725, '01:02:05'],
  [59.9, '00:00:59'],
  [90_000, '25:00:00'],
  [undefined, '00:00:00'],
])('%s seconds are %s', (seconds, text) => expect(getTimerFromSeconds(seconds)).toBe(text));

/**
 * An hour ahead comes to -1 days after rounding down, which still counts as today.
 */
const HOUR = 3600;
test.each([
  [-HOUR, 'today'],
  [5 * HOUR, 'today'],
  [24 * HOUR, '1d ago'],
  [6.9 * 24 * HOUR, '6d ago'],
  [7 * 24 * HOUR, '1w ago'],
  [13 * 24 * HOUR, '1w ago'],
  [14 * 24 * HOUR, '2w ago'],
])('%s seconds ago is %s', (seconds, text) => {
  const now = new Date('2026-12-22T12:00:00Z');
  expect(diffFromCurrentDay(now.getTime() / 1000 - seconds, now)).toBe(text);
});
