import { endOfMonth } from 'date-fns/endOfMonth';
import { format } from 'date-fns/format';
import { getUnixTime } from 'date-fns/getUnixTime';
import { startOfMonth } from 'date-fns/startOfMonth';
import type { Id } from '../../../constants/records';
import type { ReportMonth } from '../../../store/resources/mpr';
import type { UpcomingPTM } from '../../../store/resources/upcomingPTM';
import type { ColorName } from '../../../theme/clrs';

export type MonthlyReportRow = ReportMonth & { ptmId?: Id };

const monthKey = (date: Date) => format(date, 'MMM yyyy').toUpperCase();

/** A month with a meeting shows the meeting's report. One in this month makes a row of its own, on top. */
export function getRows(months: readonly ReportMonth[], meetings: UpcomingPTM['past_ptms'], now: Date) {
  // Of two meetings in a month the later in the list counts.
  const held = new Map(meetings?.map(({ id, updated_on_ts }) => [monthKey(new Date(updated_on_ts * 1000)), id]));
  const rows = months.map((row): MonthlyReportRow => ({ ...row, ptmId: held.get(`${row.month} ${row.year}`) }));
  const current = monthKey(now);
  if (!held.has(current)) return rows;
  const [month = '', year = ''] = current.split(' ');
  const range = [getUnixTime(startOfMonth(now)), getUnixTime(endOfMonth(now))];
  const own: MonthlyReportRow = { month, year, range, ptmId: held.get(current) };
  return [own, ...rows.filter((row) => `${row.month} ${row.year}` !== current)];
}

export const keyExtractor = ({ month, year }: MonthlyReportRow) => `${month}-${year}`;

/** When the month began, on this phone. */
export const startOf = ({ range: [start] }: MonthlyReportRow, now: Date) =>
  start === undefined ? now : new Date(start * 1000);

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
