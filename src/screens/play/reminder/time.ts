import { addDays } from 'date-fns/addDays';

export type ClockTime = { hours: number; minutes: number; dayPortion: 'AM' | 'PM' };

export const getTime = (date: Date): ClockTime => ({
  hours: date.getHours() % 12 || 12,
  minutes: date.getMinutes(),
  dayPortion: date.getHours() < 12 ? 'AM' : 'PM',
});

/** "9:05", without AM or PM. */
export const digitsOf = ({ hours, minutes }: ClockTime) => `${hours}:${String(minutes).padStart(2, '0')}`;

/** Tomorrow at this time by the clock, also when the clocks change that night, or when the time was chosen yesterday. */
export function getNextDayTime(time: Date, now: Date): string {
  const next = addDays(now, 1);
  next.setHours(time.getHours(), time.getMinutes(), time.getSeconds(), time.getMilliseconds());
  return next.toISOString();
}
