import { endOfMonth } from 'date-fns/endOfMonth';
import { subMonths } from 'date-fns/subMonths';
import type { CourseBalanceInfo } from '../../store/resources/classBalanceAndPayments';

/** A stretch of time that is asked for at once, in Unix seconds; the newest has no end. */
export type BalanceWindow = { from_ts: number; to_ts?: number };

/** 1 April 2021: nobody had classes before. */
export const FIRST_CLASSES = 1617235200;
const MONTHS_AT_ONCE = 6;

/** The last second of the month that lies so many months before, by the phone's calendar. */
export const monthEnd = (seconds: number, monthsBefore: number) =>
  Math.floor(endOfMonth(subMonths(seconds * 1000, monthsBefore)).getTime() / 1000);

export const windowUpTo = (to_ts: number, floor = FIRST_CLASSES) => ({
  from_ts: Math.max(monthEnd(to_ts, MONTHS_AT_ONCE), floor),
  to_ts,
});

type Course = CourseBalanceInfo & Required<Pick<CourseBalanceInfo, 'events'>>;
export type ClassData = ReadonlyMap<string, Course>;

/** The courses by name, newest window first: older ones only add events. */
export function mergeCourses(answers: readonly (readonly CourseBalanceInfo[])[]): ClassData {
  const courses = new Map<string, Course>();
  for (const course of answers.flat()) {
    const { course_name, events = [] } = course;
    const held = courses.get(course_name);
    if (held) held.events.push(...events);
    else courses.set(course_name, { ...course, events: [...events] });
  }
  return courses;
}
