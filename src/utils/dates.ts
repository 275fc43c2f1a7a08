import { differenceInYears } from 'date-fns/differenceInYears';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { toDate } from 'date-fns/toDate';
import { clock } from '../device/clock';

/** A date, its milliseconds, or its text: "2015-03-05" is that day wherever the phone is. */
export type DateLike = Date | number | string;

export const asDate = (value: DateLike): Date => (typeof value === 'string' ? parseISO(value) : toDate(value));

/** Dates come from the service, too: one that can't be read is drawn as nothing. */
const write = (pattern: string) => (value?: DateLike | null) => {
  const date = value == null ? null : asDate(value);
  return date && isValid(date) ? format(date, pattern) : '';
};

/** 2022-08-01 */
export const getISODate = write('yyyy-MM-dd');
export const formatDateToStringDate = getISODate;
/** 01/08/2022 */
export const formatDateInDigits = write('dd/MM/yyyy');
/** 01 Aug 2022 */
export const formatBirthDate = write('dd MMM yyyy');
/** 1st Aug'22 */
export const formatDate = write("do MMM''yy");
/** 1st Aug'22, 5:30 PM */
export const formatDateTime = write("do MMM''yy, h:mm a");
/** 5:30 PM */
export const formatTime = write('h:mm a');
/** 05:30 PM */
export const formatClassTime = write('hh:mm a');
/** 05 Jan / Tue */
export const formatClassDay = write('dd MMM / EEE');

const formatDayAndMonth = write('do MMMM');

/** Drawing code hands `now` in, here and below. */
export const formatBirthdayString = (birthday: DateLike, now = clock.now()) => ({
  date: formatDayAndMonth(birthday),
  yearsOld: `${differenceInYears(now, asDate(birthday)) || 0} years old`,
});

/** 3725 as 01:02:05 */
export function getTimerFromSeconds(duration?: number | null): string {
  const seconds = Math.max(0, Math.floor(duration || 0));
  const parts = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}

/** Whatever is offered, chosen or sent to be booked is looked at by this rule, with the time of that moment. */
export const isPast = (unixSeconds: number, now: Date) => unixSeconds * 1000 < now.getTime();

/** In seconds. */
export const DAY = 24 * 60 * 60;

/** How long ago a time in Unix seconds was: "2w ago", "3d ago", "today". */
export function diffFromCurrentDay(unixSeconds: number, now = clock.now()): string {
  const days = Math.floor((now.getTime() / 1000 - unixSeconds) / DAY);
  const weeks = Math.floor(days / 7);
  if (weeks > 0) return `${weeks}w ago`;
  return days > 0 ? `${days}d ago` : 'today';
}
