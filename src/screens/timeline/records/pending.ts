import type { TimelineSheetGroup, TimelineSheetHeader } from '../../../routes/params';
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

function dueText(dueDate: number | undefined, now: Date) {
  if (dueDate === undefined) return undefined;
  const left = dueDate * 1000 - now.getTime();
  return left < 0 ? 'Overdue!' : `Due in ${counted(Math.trunc(left / DAY), 'day')}`;
}

/** All of them by chapter, whatever their state, for the day sheet. */
export function getGroupedDisciplineData(sheets: readonly PendingSheet[], now: Date) {
  const data: { [chapter: string]: TimelineSheetGroup } = {};
  for (const { chapter_id, chapter_name = '', title = '', due_date } of sheets) {
    const text = dueText(due_date, now);
    const color = text === 'Overdue!' ? COLORS.HEART : COLORS.BLACK;
    const key = String(chapter_id ?? chapter_name);
    data[key] ??= { chapterTitle: chapter_name, sheets: [] };
    data[key].sheets.push({
      sheetName: title,
      nodeLabel: '',
      rewards: [],
      icon: getIcon('IN_PROGRESS'),
      subTitles: text ? [{ stats_type: 'NUMBER_TEXT', text, color, textWeight: 'regular' }] : [],
    });
  }
  const headerData: TimelineSheetHeader = { title: 'Pending Sheets', dateTimeLabel: '', mainIcon: getIcon('Pending') };
  return { data, headerData };
}
