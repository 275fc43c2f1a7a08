/*
 * Makes the records that the bar chart draws, either from sessions or as empty placeholders, and
 * words the day under each bar.
 */
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { format } from 'date-fns/format';
import type { BarRecord } from '../../../components/charts/bar/getBarsData';
import { ICON_CROWN } from '../../../img/local';
import type { PastSession } from '../../../store/resources/progress';

/**
 * The summary cuts its list by this number too, so both must go on sharing it.
 */
export const SESSIONS_SHOWN = 5;
const UNKNOWN_DAY = '—';

/** "Today", "Y'day", "5 Mar"; the phone's days. */
export function dayLabel(unixSeconds: number | undefined, now: Date): string {
  // Only a missing time is unknown: 0 is a time like any other.
  if (unixSeconds === undefined) return UNKNOWN_DAY;
  const date = new Date(unixSeconds * 1000);
  // Counts calendar days, not spans of 24 hours: at 9:00, 23:59 of the evening before is already
  // one day ago. A time on a later day gives a negative number and so gets its date.
  const daysAgo = differenceInCalendarDays(now, date);
  if (daysAgo === 0) return 'Today';
  return daysAgo === 1 ? "Y'day" : format(date, 'd MMM');
}

/** From the left the oldest of the last five comes first; the sessions come newest first. */
export const getSessionBars = (sessions: readonly PastSession[], crownSize: number, now: Date): BarRecord[] =>
  sessions
    .slice(0, SESSIONS_SHOWN)
    .map(({ id, score_human = 0, submitted_on_ts, is_best_score }) => ({
      id: String(id),
      value: Math.round(score_human),
      label: dayLabel(submitted_on_ts, now),
      icon: is_best_score ? { image: ICON_CROWN.image, width: crownSize, height: crownSize } : null,
    }))
    .reverse();

/**
 * As many bars as a full chart has, without ids, since no session stands behind them.
 */
export const getEmptyData = (): BarRecord[] =>
  Array.from({ length: SESSIONS_SHOWN }, () => ({ value: 0, label: UNKNOWN_DAY }));
