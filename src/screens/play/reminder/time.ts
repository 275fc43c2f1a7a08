import { addDays } from 'date-fns/addDays';

export type ClockTime = { hours: number; minutes: number; dayPortion: 'AM' | 'PM' };

export const getTime = (date: Date): ClockTime => ({
  hours: date.getHours() % 12 || 12,
  minutes: date.getMinutes(),
  dayPortion: date.getHours() < 12 ? 'AM' : 'PM',
});

/** "9:05", without AM or PM. */
export const digitsOf = ({ hours, minutes }: ClockTime) => `${hours}:${String(minutes).padStart(2, '0')}`;

/** The same time by the clock, also when the clocks change that night. */
export const getNextDayTime = (date: Date): string => addDays(date, 1).toISOString();
