import { addWeeks } from 'date-fns/addWeeks';
import type { RescheduleOccurrence } from '../../routes/params';
import type { RescheduleSlot, RescheduleSlotsData, StudentCourse } from '../../store/resources/rescheduleSlots';
import { getISODate, isPast } from '../../utils/dates';
import { capitalize } from '../../utils/words';

/** The courses that a child can have both of. */
export const OPTION_IDS = ['math', 'coding'] as const;
export type OptionId = (typeof OPTION_IDS)[number];

export const getPerSlotInfo = (slots?: RescheduleSlot[], courses?: StudentCourse[]) =>
  slots?.map((slot) => ({ ...slot, studentCourseInfo: courses?.find(({ id }) => id === slot.student_course_id) }));

/**
 * The starts of a weekly class; everything in Unix seconds. Each is counted from the first one in whole weeks of the
 * calendar here, so that a class keeps its hour when the clocks change.
 */
export function getRecurringDates(min_ts: number, max_ts: number, start: number, end: number): number[] {
  if (end <= start && start < min_ts) return [];
  const weeksLater = (weeks: number) => addWeeks(start * 1000, weeks).getTime() / 1000;
  // What began before the range goes on a week later, even if that is still too early.
  let week = start < min_ts ? 1 : 0;
  const dates = [weeksLater(week)];
  for (let date = weeksLater(++week); date < max_ts && date <= end; date = weeksLater(++week)) dates.push(date);
  return dates;
}

/** The classes that can still be moved, slot by slot. */
export function getRescheduleReducedData(
  range?: RescheduleSlotsData['calendar_range'],
  slots?: RescheduleSlot[],
  courses?: StudentCourse[],
  reschedules: NonNullable<RescheduleSlotsData['reschedules']> = [],
): RescheduleOccurrence[] {
  if (!range) return [];
  const { min_ts, max_ts } = range;
  const startsOf = ({ type_name, calendar_start_date_time: start, end_date = start }: RescheduleSlot) => {
    if (type_name === 'RECURRING') return getRecurringDates(min_ts, max_ts, start, end_date);
    return type_name === 'SINGLE' && start >= min_ts ? [start] : [];
  };
  const isRequested = ({ student_course_id, reschedule_timestamp }: RescheduleOccurrence) =>
    reschedules.some(
      (one) => one.student_course_id === student_course_id && one.class_start_date_time === reschedule_timestamp,
    );
  return (getPerSlotInfo(slots, courses) ?? [])
    .flatMap((slot) =>
      startsOf(slot).map(
        (start): RescheduleOccurrence => ({
          student_id: slot.student_id,
          teacher_slot_id: slot.teacher_slot_id,
          student_slot_id: slot.id,
          student_course_id: slot.studentCourseInfo?.id,
          slot_type: slot.type_name === 'RECURRING' ? 'REC' : 'SNG',
          reschedule_timestamp: start,
          type: 'STUDENT_RESCHEDULE',
          source: 'APP',
          courseType: slot.studentCourseInfo?.course.type,
          courseLabel: slot.studentCourseInfo?.course.name,
          reschedulesAvailable: slot.studentCourseInfo?.reschedule_info?.available_units,
          date: getISODate(start * 1000),
        }),
      ),
    )
    .filter((occurrence) => !isRequested(occurrence));
}

/** Without those that have begun meanwhile; as long as there are none, the very same list. */
export function keepAhead(classes: RescheduleOccurrence[], now: Date) {
  const hasBegun = (one: RescheduleOccurrence) => isPast(one.reschedule_timestamp, now);
  return classes.some(hasBegun) ? classes.filter((one) => !hasBegun(one)) : classes;
}

export type CourseUnitsSummary = {
  id: StudentCourse['id'];
  courseLabel: string;
  courseType: string;
  availableUnits?: number;
};

/** How many classes of each course may still be moved. Two maths courses are told apart by their names. */
export function getCourseSummaries(courses?: StudentCourse[]): CourseUnitsSummary[] | undefined {
  const mathCourses = courses?.filter(({ course }) => course.type === 'math') ?? [];
  return courses?.map(({ id, course, reschedule_info }) => ({
    id,
    courseLabel: (course.type === 'math' && mathCourses.length > 1 && course.name) || capitalize(course.type),
    courseType: course.type,
    availableUnits: reschedule_info?.available_units,
  }));
}

/** Whether there is something to choose between. */
export const hasBothTypes = (summaries: CourseUnitsSummary[] = []) =>
  OPTION_IDS.every((type) => summaries.some(({ courseType }) => courseType === type));
