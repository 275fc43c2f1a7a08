import { addDays } from 'date-fns/addDays';
import { endOfDay } from 'date-fns/endOfDay';
import { format } from 'date-fns/format';
import { getUnixTime } from 'date-fns/getUnixTime';
import { startOfDay } from 'date-fns/startOfDay';
import { DAY } from '../../../utils/dates';

/** Seconds, from the first of one day to the last of another. */
export type TimelineWindow = { fromTs: number; toTs: number };

const WEEK = 7;

/** "12-03-2025", as the service files a day. */
export const dayKey = (date: Date) => format(date, 'dd-MM-yyyy');

/** The last eight days first, then a week at a time; they never overlap. */
export function getWindow(today: Date, place: number): TimelineWindow {
  const first = addDays(startOfDay(today), -WEEK * (place + 1));
  const last = place === 0 ? today : addDays(first, WEEK - 1);
  return { fromTs: getUnixTime(first), toTs: getUnixTime(endOfDay(last)) };
}

/** All days of a window, oldest first. At its noon a day is the same one in nearly every time zone that one flies to. */
export function getAllDates({ fromTs, toTs }: TimelineWindow): Date[] {
  const days: Date[] = [];
  for (let noon = fromTs + DAY / 2; noon <= toTs; noon += DAY) days.push(startOfDay(noon * 1000));
  return days;
}

/** "12 MAR, WED" */
export const dayLabel = (date: Date) => format(date, 'd MMM, EEE').toUpperCase();
