import { TZDate } from '@date-fns/tz/date';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';

const LONDON = 'Europe/London';

/** Dates and times counted from the day on which the service starts, so that its data never grows old. */
export const todayAt = (now: number) => {
  const day = (days: number, zone: string) => addDays(new TZDate(now, zone), days);
  return {
    /** Unix seconds of a time of day, so many days from today. */
    at: (days: number, time = '00:00', zone = LONDON) => {
      const [hours = 0, minutes = 0] = time.split(':').map(Number);
      return new TZDate(day(days, zone).setHours(hours, minutes, 0, 0), zone).getTime() / 1000;
    },
    /** The calendar date of that moment. */
    dateOf: (seconds: number) => format(new TZDate(seconds * 1000, LONDON), 'yyyy-MM-dd'),
    /** The calendar date, by default as "2027-01-12". */
    date: (days: number, form = 'yyyy-MM-dd', zone = LONDON) => format(day(days, zone), form),
  };
};
export type Today = ReturnType<typeof todayAt>;
