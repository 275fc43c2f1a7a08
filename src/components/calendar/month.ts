import { differenceInCalendarMonths } from 'date-fns/differenceInCalendarMonths';
import { format } from 'date-fns/format';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';

/** A day of the calendar. */
export type CalendarDate = { year: number; month: number; day: number; dateString: string };

const WEEK_DAYS = [
  ['S', 'Sun'],
  ['M', 'Mon'],
  ['T', 'Tue'],
  ['W', 'Wed'],
  ['T', 'Thu'],
  ['F', 'Fri'],
  ['S', 'Sat'],
] as const;

/** Short and full names; 0 is Sunday. */
export const weekDayNames = (firstDay = 0) =>
  WEEK_DAYS.map((_, place) => WEEK_DAYS[(place + firstDay) % 7] ?? WEEK_DAYS[0]);

/** The month's days in rows of seven; nothing stands where a neighbouring month begins or ends. */
export function weeksOf(month: Date, firstDay: number): (CalendarDate | null)[][] {
  const [year, index] = [month.getFullYear(), month.getMonth()];
  const before = (new Date(year, index, 1).getDay() - firstDay + 7) % 7;
  const days = Array.from({ length: getDaysInMonth(month) }, (_, place) => {
    const date = new Date(year, index, place + 1);
    return { year, month: index + 1, day: place + 1, dateString: format(date, 'yyyy-MM-dd') };
  });
  const cells = [...Array(before).fill(null), ...days];
  while (cells.length % 7) cells.push(null);
  return Array.from({ length: cells.length / 7 }, (_, week) => cells.slice(7 * week, 7 * week + 7));
}

/** What a screen reader says for a day: "Friday, 1 January 2027". */
export const nameOf = ({ year, month, day }: CalendarDate) =>
  format(new Date(year, month - 1, day), 'EEEE, d MMMM yyyy');

/** Whether the arrows lead anywhere. A limit that is no date object is none. */
export const canGo = (month: Date, { minDate, maxDate }: { minDate?: unknown; maxDate?: unknown }) => ({
  back: !(minDate instanceof Date) || differenceInCalendarMonths(month, minDate) > 0,
  forward: !(maxDate instanceof Date) || differenceInCalendarMonths(maxDate, month) > 0,
});

export type DayState = 'selected' | 'disabled' | 'today' | undefined;

const textOf = (limit?: Date | string) => (limit instanceof Date ? format(limit, 'yyyy-MM-dd') : limit);

type Limits = { minDate?: Date | string; maxDate?: Date | string };

/** Days compare as texts: the hour of a limit doesn't count. */
export function stateOf({ dateString }: CalendarDate, today: Date, { minDate, maxDate }: Limits): DayState {
  const [first, last] = [textOf(minDate), textOf(maxDate)];
  if ((first && dateString < first) || (last && dateString > last)) return 'disabled';
  return dateString === textOf(today) ? 'today' : undefined;
}
