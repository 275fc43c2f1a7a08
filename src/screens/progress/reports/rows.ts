import { format } from 'date-fns/format';
import { startOfMonth } from 'date-fns/startOfMonth';
import type { Id } from '../../../constants/records';
import type { ReportMonth } from '../../../store/resources/mpr';
import type { UpcomingPTM } from '../../../store/resources/upcomingPTM';
import type { ColorName } from '../../../theme/clrs';

export type MonthlyReportRow = { month: string; year: string | number; start: Date; ptmId?: Id };

const monthKey = (date: Date) => format(date, 'MMM yyyy').toUpperCase();
const dateOf = (seconds: number) => new Date(seconds * 1000);

const MONTHS = ['JAN', 'FEB', 'MAR', 'APR', 'MAY', 'JUN', 'JUL', 'AUG', 'SEP', 'OCT', 'NOV', 'DEC'];

/** A month is known by its name or by when it began: the one tells the other. */
function rowOf({ month, year, range: [begin] = [] }: ReportMonth, now: Date): MonthlyReportRow[] {
  const start = begin === undefined ? undefined : dateOf(begin);
  if (month && year !== undefined) {
    const place = MONTHS.indexOf(month.slice(0, 3).toUpperCase());
    return [{ month, year, start: start ?? (place < 0 ? now : new Date(Number(year), place)) }];
  }
  return start ? [{ month: format(start, 'MMM').toUpperCase(), year: format(start, 'yyyy'), start }] : [];
}

/** A month with a meeting shows the meeting's report. One in this month makes a row of its own, on top. */
export function getRows(months: readonly ReportMonth[], meetings: UpcomingPTM['past_ptms'], now: Date) {
  // Of two meetings in a month the later in the list counts.
  const held = new Map(meetings?.map(({ id, updated_on_ts }) => [monthKey(dateOf(updated_on_ts)), id]));
  const rows = months
    .flatMap((month) => rowOf(month, now))
    .map((row): MonthlyReportRow => ({ ...row, ptmId: held.get(`${row.month} ${row.year}`) }));
  const current = monthKey(now);
  if (!held.has(current)) return rows;
  const [month = '', year = ''] = current.split(' ');
  const own: MonthlyReportRow = { month, year, start: startOfMonth(now), ptmId: held.get(current) };
  return [own, ...rows.filter((row) => `${row.month} ${row.year}` !== current)];
}

export const keyExtractor = ({ month, year }: MonthlyReportRow) => `${month}-${year}`;

const HUES = [
  'YELLOW',
  'PURPLE',
  'GREEN',
  'BLUE',
  'YELLOW',
  'ORANGE',
  'GREEN',
  'ORANGE',
  'PURPLE',
  'BLUE',
  'YELLOW',
  'ORANGE',
] as const;

export function getMonthColors(start: Date): { background: ColorName; stroke: ColorName } {
  const hue = HUES[start.getMonth()] ?? 'YELLOW';
  return { background: `${hue}_1`, stroke: `${hue}_4` };
}
