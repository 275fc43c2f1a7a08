/*
 * Turns the pages that the timeline service answered with into the days to draw, newest first.
 * Each page is merged with what the pages before it brought, and a day then looks up its lessons
 * and logs by its "dd-MM-yyyy" key. Lessons become short lines; logs are grouped, and a group
 * becomes a card with its achievements. What cannot be read drops out by itself and leaves the
 * rest of the day standing. State is kept in the function that makeHistory returns, so a caller
 * has to hold on to that one function for days to be reused.
 */
import type { TimelineData, TimelineLog } from '../../../store/resources/records/timeline';
import { getIcon, isPuzzle } from '../icons/iconMap';
import { achievementToFineDataArr } from './achievements';
import { getCard } from './card';
import { dayKey, dayLabel, getAllDates, type TimelineWindow } from './dates';
import type { TimelineClassEntry, TimelineDay, TimelineEntry } from './types';

type Known = Partial<TimelineData>;

/** What both know; of what both have, the newer holds whole. */
export function getCombinedData(older: Known = {}, newer: Known = {}): Known {
  // The merge goes one level deep: a day in both user_logs comes from the newer alone, even when
  // its list there is empty. A falsy oldest_log_ts gives way to the older one, while student has
  // no such fallback.
  return {
    group_data: { ...older.group_data, ...newer.group_data },
    programs_data: { ...older.programs_data, ...newer.programs_data },
    teachers_data: { ...older.teachers_data, ...newer.teachers_data },
    teacher_classrooms_data: { ...older.teacher_classrooms_data, ...newer.teacher_classrooms_data },
    student_classrooms_data: { ...older.student_classrooms_data, ...newer.student_classrooms_data },
    user_logs: { ...older.user_logs, ...newer.user_logs },
    oldest_log_ts: newer.oldest_log_ts || older.oldest_log_ts,
    student: newer.student,
  };
}

const noActivity = (): TimelineClassEntry => ({
  title: 'No activity for the day!',
  mainIcon: getIcon('noActivity'),
  noActivity: true,
});

type Lesson = NonNullable<TimelineData['student_classrooms_data']>[string][number];

/** The line of a class; none in a state that this app doesn't know, nor for one that was attended. */
function stuClassDataToFineUIData({ group_id, card_data }: Lesson, known: Known): TimelineClassEntry[] {
  const { card_text = '', time_text = '', card_state } = card_data;
  const room = known.teacher_classrooms_data?.[String(group_id)];
  // The name takes two lookups, from the group to its room and from the room's teacher_id to the
  // teacher. A gap in either ends in '', and the line then does without a name.
  const teacher = known.teachers_data?.[String(room?.teacher_id)]?.name ?? '';
  switch (card_state) {
    case 'SCHEDULED':
    case 'ONGOING':
      return [
        {
          title: time_text,
          subTitle: teacher ? `Class with ${teacher}` : 'Class',
          mainIcon: getIcon('classScheduled'),
        },
      ];
    case 'MISSED':
    case 'TEACHER_ABSENT':
    case 'RESCHEDULED':
      // Here the title is card_text, so the time moves to the second line. The filter drops empty
      // parts: without a teacher it reads "5 PM", with no comma left over.
      return [
        {
          title: card_text,
          subTitle: [time_text, teacher && `with ${teacher}`].filter(Boolean).join(', '),
          mainIcon: getIcon('classMissed'),
        },
      ];
    default:
      return [];
  }
}

const isReport = ({ card_type }: TimelineLog) => card_type === 'MONTHLY_PROGRESS_REPORT';

/** Each puzzle has a card of its own. */
const groupKey = ({ group_id, card_data: { node_type, learnosity_activity_ref } }: TimelineLog) =>
  isPuzzle(node_type) ? `${group_id}_${node_type}_${learnosity_activity_ref}` : String(group_id);

/**
 * Both the order of the cards and the list of kinds that are let through.
 */
const KINDS = ['CW', 'HW', 'NUM_DOJO'];

function entriesOf(logs: readonly TimelineLog[], known: Known, day: Date): TimelineEntry[] {
  // An object on purpose: of the groups, numbers come first, in rising order.
  const groups: { [key: string]: TimelineLog[] } = {};
  for (const log of logs) {
    const key = groupKey(log);
    groups[key] ??= [];
    groups[key].push(log);
  }
  // A group that getCard makes nothing of is left out together with its achievements.
  const entries = Object.entries(groups).flatMap(([id, group]) => {
    const logData = getCard(group, known, day);
    if (!logData) return [];
    const achievementData = group.flatMap((log) =>
      (log.achievement_ids ?? []).flatMap((achieved) =>
        achievementToFineDataArr(String(achieved), log, known, dayKey(day)),
      ),
    );
    return { id, logData, achievementData, kind: group.at(-1)?.group_type };
  });
  // Within a kind the order of the groups stays. Keys 12 (HW), 12a and 7 (both CW) come out of the
  // object as 7, 12, 12a, and leave here as 7, 12a, 12.
  return KINDS.flatMap((kind) => entries.filter((entry) => entry.kind === kind));
}

function getDay(date: Date, known: Known, today: string): TimelineDay {
  const key = dayKey(date);
  const lessons = known.student_classrooms_data?.[key];
  const logs = known.user_logs?.[key] ?? [];
  const report = logs.find(isReport)?.card_data;
  const entries = entriesOf(
    logs.filter((log) => !isReport(log)),
    known,
    date,
  );
  const lines = (lessons ?? []).flatMap((lesson) => stuClassDataToFineUIData(lesson, known));
  const wasAttended = lessons?.some(({ card_data }) => card_data.card_state === 'ATTENDED');
  // An attended class draws no line, so a day with nothing else gets the notice. A day whose one
  // class is in an unknown state gets neither line nor notice, as something was planned. The logs
  // counted here include the report, so a report alone also keeps the notice away.
  const isQuiet = logs.length === 0 && lines.length === 0 && (!lessons || wasAttended);
  return {
    date: key,
    dateLabel: key === today ? 'TODAY' : dayLabel(date),
    isToday: key === today,
    classData: isQuiet ? [noActivity()] : lines,
    entries,
    ...(report?.month && {
      report: {
        id: `MONTHLY_PROGRESS_REPORT_${report.month}_${report.year}`,
        month: report.month,
        year: String(report.year ?? ''),
      },
    }),
  };
}

/** The days of a window, newest first. */
export const TimelineDataToFineData = (known: Known, window: TimelineWindow, now: Date): TimelineDay[] =>
  getAllDates(window)
    .reverse()
    .map((date) => getDay(date, known, dayKey(now)));

export type TimelinePage = { window: TimelineWindow; data: TimelineData };
/**
 * What is remembered of a page: known is the merged data up to and including it, today the day its
 * labels were made for.
 */
type Built = TimelinePage & { known: Known; days: TimelineDay[]; today: string };

/**
 * The days of all pages so far. Those of a page that was there before stay the same objects, so that nothing is drawn
 * again when another week arrives.
 */
export function makeHistory() {
  let built: Built[] = [];
  return (pages: readonly TimelinePage[], now: Date) => {
    const next: Built[] = [];
    const today = dayKey(now);
    for (const [place, page] of pages.entries()) {
      const before = built[place];
      // Data is compared by identity, so an equal copy is built anew. The check on today has the
      // days rebuilt after midnight, when "TODAY" belongs to another date.
      if (before?.data === page.data && before.window.fromTs === page.window.fromTs && before.today === today) {
        next.push(before);
        continue;
      }
      // The page counts as the newer side, and what it lacks, such as a teacher's name, is filled
      // from the page before.
      const known = getCombinedData(next.at(-1)?.known, page.data);
      next.push({ ...page, known, today, days: TimelineDataToFineData(known, page.window, now) });
    }
    built = next;
    return { days: next.flatMap(({ days }) => days), known: next.at(-1)?.known };
  };
}
