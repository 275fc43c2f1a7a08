import { format } from 'date-fns/format';
import { subMonths } from 'date-fns/subMonths';
import { MPR_BASE_URL } from '../../constants/config';
import type { Id } from '../../constants/records';

type Month = { month: string; year: string };

/** A link may leave out either: that one is of the month before this one. */
export function getReportMonth(given: Partial<Month> | undefined, now: Date): Month {
  const last = subMonths(now, 1);
  return { month: given?.month ?? format(last, 'MMM').toUpperCase(), year: given?.year ?? format(last, 'yyyy') };
}

export const getReportAddress = (enrolmentId: Id, { month, year }: Month, timezone: string) =>
  `${MPR_BASE_URL}/${encodeURIComponent(enrolmentId)}?${new URLSearchParams({ month, timezone, year })}`;

/** The page's only word: the parent has closed it. */
export function saysClosed(message: string): boolean {
  try {
    return JSON.parse(message)?.type === 'MPR_CLOSED';
  } catch {
    return false;
  }
}
