import { TZDate } from '@date-fns/tz/date';
import { expect, test } from 'vitest';
import { getCalendarEvent, getSlotLabel } from './meeting';

const at = (...time: [number, number, number, number, number]) => ({
  scheduled_on: new Date(...time).getTime() / 1000,
});

test.each([
  [at(2024, 2, 5, 18, 30), 'Mar 05, 2024 at 6:30-7:00PM'],
  [at(2024, 2, 5, 23, 45), 'Mar 05, 2024 at 11:45-12:15AM'],
])('%j reads %s', (meeting, label) => expect(getSlotLabel(meeting)).toBe(label));

test('the calendar entry is half an hour, and the same moment everywhere', () => {
  const scheduled_on = new TZDate(2024, 2, 5, 18, 30, 'Asia/Kolkata').getTime() / 1000;
  expect(getCalendarEvent({ scheduled_on })).toEqual({
    title: 'Tovalen PTM',
    startDate: '2024-03-05T13:00:00.000Z',
    endDate: '2024-03-05T13:30:00.000Z',
  });
});
