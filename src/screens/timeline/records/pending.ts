/*
 * Sums up the sheets that are still to be done and words how near they are to being due. The
 * answer is first flattened and counted; the flat list can then be grouped into what the day sheet
 * takes. Due dates pass through in seconds, and getDueStat words them against the time it is
 * given.
 */
import type { SheetStat, TimelineSheetGroup, TimelineSheetHeader } from '../../../routes/params';
import type { PendingSheet } from '../../../store/resources/timeline';
import { COLORS } from '../../../theme/colors';
import { counted } from '../../../utils/words';
import { getIcon } from '../icons/iconMap';

type Answer = readonly { sheets?: PendingSheet[] }[];

const DAY = 24 * 60 * 60 * 1000;

/** What is urgent counts as overdue. */
export function getDisciplineData(data: Answer) {
  const sheets = data.flatMap((entry) => entry.sheets ?? []);
  const count = (...states: string[]) =>
    sheets.filter((sheet) => states.includes(sheet.punctuality_state ?? '')).length;
  return { sheets, pending: count('PENDING'), overdue: count('OVERDUE', 'URGENT') };
}

export function getDueStat(dueDate: number, now: Date): SheetStat {
  // Part days are cut off: 36 hours left give "Due in 1 day", 6 hours "Due in 0 days". A sheet due
  // at this very moment is not overdue yet.
  const left = dueDate * 1000 - now.getTime();
  const stat = { stats_type: 'NUMBER_TEXT', textWeight: 'regular' };
  return left < 0
    ? { ...stat, text: 'Overdue!', color: COLORS.HEART }
    : { ...stat, text: `Due in ${counted(Math.trunc(left / DAY), 'day')}`, color: COLORS.BLACK };
}

/** All of them by chapter, whatever their state, for the day sheet. */
export function getGroupedDisciplineData(sheets: readonly PendingSheet[]) {
  const data: { [chapter: string]: TimelineSheetGroup } = {};
  for (const { chapter_id, chapter_name = '', title = '', due_date } of sheets) {
    // Without an id the chapter's name keeps its sheets together.
    const key = String(chapter_id ?? chapter_name);
    data[key] ??= { chapterTitle: chapter_name, sheets: [] };
    data[key].sheets.push({
      sheetName: title,
      nodeLabel: '',
      rewards: [],
      icon: getIcon('IN_PROGRESS'),
      subTitles: [],
      dueDate: due_date,
    });
  }
  const headerData: TimelineSheetHeader = { title: 'Pending Sheets', dateTimeLabel: '', mainIcon: getIcon('Pending') };
  return { data, headerData };
}
