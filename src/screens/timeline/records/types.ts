import type {
  Achievement,
  IconRef,
  TimelineSheetGroup,
  TimelineSheetHeader,
  TimelineSheetParams,
} from '../../../routes/params';

export type TimelineClassEntry = { title: string; subTitle?: string; mainIcon?: IconRef; noActivity?: boolean };

/** What a class, a day's homework, a puzzle or a day's practice came to. */
export type TimelineCard = {
  title: string;
  subTitle: string;
  type: 'iconic' | 'normal' | 'puzzle';
  icons: IconRef[];
  mainIcon?: IconRef;
  classData: TimelineSheetHeader;
  onClickData: { [group: string]: TimelineSheetGroup };
  streak?: number;
  sessionAccuracy?: number;
};

export type TimelineAchievement = {
  title: string;
  subTitle: string;
  mainIcon?: IconRef;
  filter: string;
  data: Achievement;
};

/** A card with the achievements it brought. */
export type TimelineEntry = {
  id: string;
  /** CW, HW or NUM_DOJO. */
  kind?: string;
  logData: TimelineCard;
  achievementData: TimelineAchievement[];
};

export type TimelineDay = {
  /** "12-03-2025" */
  date: string;
  dateLabel: string;
  isToday: boolean;
  classData: TimelineClassEntry[];
  /** Classwork, then homework, then practice. */
  entries: TimelineEntry[];
  /** The month's report that came that day. */
  report?: { id: string; month: string; year: string };
};

/** What a card's sheet is opened with. */
export function sheetParams({
  type,
  onClickData,
  classData,
  sessionAccuracy,
  streak,
}: TimelineCard): TimelineSheetParams {
  const params = { data: onClickData, headerData: classData };
  if (type === 'puzzle') return { ...params, type };
  return type === 'normal' ? { ...params, type: 'numDojo', sessionAccuracy, streak } : params;
}
