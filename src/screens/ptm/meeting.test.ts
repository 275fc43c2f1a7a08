/*
 * Checks that one start in Unix seconds gives a label in the phone's own zone and a calendar event
 * in UTC.
 */
import { afterEach, expect, test } from 'vitest';
import { getCalendarEvent, getSlotLabel } from './meeting';

const zone = process.env.TZ;
afterEach(() => {
  process.env.TZ = zone;
});

// 18:15 UTC is 23:45 in Kolkata, so the end falls at 12:15 AM of the next day, though the label
// names only the first.
test.each([
  ['Europe/London', 'Mar 05, 2024 at 6:15-6:45PM'],
  ['Asia/Kolkata', 'Mar 05, 2024 at 11:45-12:15AM'],
  ['America/New_York', 'Mar 05, 2024 at 1:15-1:45PM'],
])('in %s the meeting is read as %s, and is the same moment in the calendar', (timeZone, label) => {
  process.env.TZ = timeZone;
  const meeting = { scheduled_on: Date.parse('2024-03-05T18:15:00Z') / 1000 };
  expect(getSlotLabel(meeting)).toBe(label);
  expect(getCalendarEvent(meeting)).toEqual({
    title: 'Tovalen PTM',
    startDate: '2024-03-05T18:15:00.000Z',
    endDate: '2024-03-05T18:45:00.000Z',
  });
});
