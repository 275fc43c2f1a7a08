/*
 * Checks how history entries are worded and grouped. The first test switches the time zone of the
 * process for each case; the second looks at the order of the tabs and the filter behind them.
 */
import { afterEach, expect, test } from 'vitest';
import type { RescheduleHistoryEntry } from '../../store/resources/rescheduleHistory';
import { formatClassDay } from '../../utils/dates';
import { describe, getClassesOf, getPrograms } from './streams';

const zone = process.env.TZ;
afterEach(() => {
  process.env.TZ = zone;
});

/**
 * In seconds, as the service gives it. 17:30 UTC is 23:00 in Kolkata, still the 5th, but 06:30 on
 * the 6th in Auckland, so the day has to shift along with the time.
 */
const START = Date.parse('2027-01-05T17:30Z') / 1000;
const entry = (id: string, stream: string): RescheduleHistoryEntry => ({
  id,
  date: START,
  class_start_time: START,
  class_duration: 45,
  teacher_info: { name: 'Priya Nair' },
  student_course_info: { course: { stream } },
});

test.each([
  ['Europe/London', '05 Jan / Tue', '05:30 PM - 06:15 PM / Math with Priya Nair'],
  ['Asia/Kolkata', '05 Jan / Tue', '11:00 PM - 11:45 PM / Math with Priya Nair'],
  ['Pacific/Auckland', '06 Jan / Wed', '06:30 AM - 07:15 AM / Math with Priya Nair'],
])('in %s a class is read in local time', (timeZone, day, text) => {
  process.env.TZ = timeZone;
  expect([formatClassDay(START * 1000), describe(entry('r-1', 'MATH'))]).toEqual([day, text]);
});

test('streams follow their first classes', () => {
  // CODING comes twice but makes one tab, placed first because its first class is.
  const history = [entry('1', 'CODING'), entry('2', 'MATH'), entry('3', 'CODING')];
  expect(getPrograms(history)).toEqual([
    { id: 'CODING', label: 'Coding' },
    { id: 'MATH', label: 'Math' },
  ]);
  expect(getClassesOf(history, 'CODING').map(({ id }) => id)).toEqual(['1', '3']);
});
