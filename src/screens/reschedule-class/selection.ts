import { addDays } from 'date-fns/addDays';
import { parseISO } from 'date-fns/parseISO';
import type { DayMarking } from '../../components/calendar/Day';
import type { RescheduleOccurrence } from '../../routes/params';
import type { ColorName } from '../../theme/clrs';
import { formatBirthDate, getISODate } from '../../utils/dates';
import { capitalize } from '../../utils/words';
import type { CourseUnitsSummary, OptionId } from './occurrences';

type Occurrence = RescheduleOccurrence;

/** What the calendar offers, and what is chosen in it. */
export type Choice = {
  availableCoursesAndReschedules?: CourseUnitsSummary[];
  /** The ticked types. */
  selectedCourses: readonly OptionId[];
  /** Every class that can be moved. */
  rescheduleData: Occurrence[];
  isCourseSelection: boolean;
  selectedSlots: Occurrence[];
};

export function getShownOccurrences({
  isCourseSelection,
  selectedCourses,
  rescheduleData,
}: Omit<Choice, 'selectedSlots'>) {
  if (!isCourseSelection || selectedCourses.length > 1) return rescheduleData;
  return rescheduleData.filter(({ courseType }) => selectedCourses.some((type) => type === courseType));
}

const DOT_COLORS: Partial<Record<string, ColorName>> = { math: 'BLUE_4', coding: 'YELLOW_4' };

type Marks = Record<string, DayMarking>;

/** Each day from today to the last one: as it is drawn, and as it is drawn when chosen. */
export function getDayMarks(shown: Occurrence[], isCourseSelection: boolean, today: string, lastDay: string) {
  const free: Marks = {};
  for (const { date, courseType } of shown) {
    const dots = free[date]?.dots ?? [];
    const color = courseType && DOT_COLORS[courseType];
    if (!isCourseSelection || !color) free[date] = { marked: false };
    else if (!dots.some(({ key }) => key === courseType)) free[date] = { dots: [...dots, { key: courseType, color }] };
  }
  for (let day = parseISO(today); getISODate(day) <= lastDay; day = addDays(day, 1))
    free[getISODate(day)] ??= { disabled: true };
  const chosen: Marks = {};
  for (const { date } of shown) chosen[date] ??= { ...free[date], selected: true };
  return { free, chosen };
}

/** A day keeps its mark, the very object, until it is chosen or given back: the calendar draws no other day again. */
export function markChosen({ free, chosen }: ReturnType<typeof getDayMarks>, selectedSlots: Occurrence[]): Marks {
  const marks = { ...free };
  for (const { date } of selectedSlots) marks[date] = chosen[date] ?? { selected: true };
  return marks;
}

const isSame = (a: Occurrence, b: Occurrence) =>
  a.student_slot_id === b.student_slot_id && a.reschedule_timestamp === b.reschedule_timestamp;

const countOf = (courseId: Occurrence['student_course_id'], slots: Occurrence[]) =>
  slots.filter(({ student_course_id }) => student_course_id === courseId).length;

/** Adds the classes that their courses still have units for. */
function takeWithinUnits(taken: Occurrence[], candidates: Occurrence[]) {
  const slots = [...taken];
  for (const candidate of candidates) {
    const { student_course_id: course, reschedulesAvailable = 0 } = candidate;
    const fits = course !== undefined && countOf(course, slots) < reschedulesAvailable;
    if (fits && !slots.some((slot) => isSame(slot, candidate))) slots.push(candidate);
  }
  return slots;
}

/** Whether maths courses are called by their names: one name for all of them would not tell which one is meant. */
const hasSeveralMaths = (courses: CourseUnitsSummary[] = []) =>
  courses.filter(({ courseType }) => courseType === 'math').length > 1;

function getUnitKey({ courseLabel, courseType = '' }: Occurrence, courses?: CourseUnitsSummary[]) {
  return (hasSeveralMaths(courses) && courseLabel) || capitalize(courseType);
}

const NO_UNITS = 'Uh Oh! You don’t have enough units to reschedule classes.';

/** What a tap on a day makes of the choice, and what there is to say about it. A refused tap leaves the same list. */
export function tapDay(choice: Choice, day: string): { selectedSlots: Occurrence[]; message?: string } {
  const { availableCoursesAndReschedules: courses, selectedCourses, rescheduleData, selectedSlots } = choice;
  if (selectedSlots.some(({ date }) => date === day))
    return { selectedSlots: selectedSlots.filter(({ date }) => date !== day) };
  if (courses && !courses.some(({ availableUnits = 0 }) => availableUnits > 0))
    return { selectedSlots, message: NO_UNITS };

  const candidates = getShownOccurrences(choice).filter(({ date }) => date === day);
  const taken = takeWithinUnits(selectedSlots, candidates);
  const refused = candidates.filter((one) => one.student_course_id !== undefined && !taken.includes(one));
  const last = refused.at(-1);
  if (taken.length === selectedSlots.length) {
    if (candidates.length > 1) return { selectedSlots, message: NO_UNITS };
    return {
      selectedSlots,
      message: last && `Oops! You don’t have enough ${getUnitKey(last, courses)} reschedule units.`,
    };
  }
  if (choice.isCourseSelection && selectedCourses.length === 1) {
    const other = selectedCourses[0] === 'math' ? 'coding' : 'math';
    const hasOther = rescheduleData.some(({ date, courseType }) => date === day && courseType === other);
    const message = `You also have ${capitalize(other)} class on ${formatBirthDate(day)}`;
    return { selectedSlots: taken, message: hasOther ? message : undefined };
  }
  return {
    selectedSlots: taken,
    message:
      last &&
      `Uh Oh! Couldn’t reschedule your ${getUnitKey(last, courses)} classes as you don’t have enough reschedule units.`,
  };
}

/** An unticked type takes its classes along; a ticked one adds those of the days that are still chosen. */
export function tickCourses(list: readonly OptionId[], { rescheduleData, selectedSlots }: Choice): Occurrence[] {
  if (list.length < 2) return selectedSlots.filter(({ courseType }) => courseType === list[0]);
  const days = new Set(selectedSlots.map(({ date }) => date));
  return takeWithinUnits(
    selectedSlots,
    rescheduleData.filter(({ date }) => days.has(date)),
  );
}

/** The choice after the classes have been read anew, or one of them has begun. */
export const keepOffered = (selectedSlots: Occurrence[], rescheduleData: Occurrence[]) =>
  takeWithinUnits(
    [],
    selectedSlots.flatMap((slot) => rescheduleData.find((offered) => isSame(slot, offered)) ?? []),
  );

/** The courses below the calendar, each with the number of its chosen classes. */
export const getShownCourses = ({ availableCoursesAndReschedules = [], selectedCourses, selectedSlots }: Choice) =>
  availableCoursesAndReschedules
    .filter(({ courseType }) => selectedCourses.length !== 1 || courseType === selectedCourses[0])
    .map((course) => ({ ...course, selectedReschedules: countOf(course.id, selectedSlots) }));
