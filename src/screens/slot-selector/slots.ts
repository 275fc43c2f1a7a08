import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';
import type { EnrolledCourse } from '../../constants/records';
import { isPast } from '../../utils/dates';

/** The days on which a course may begin. */
export const getStartRange = (now: Date) => [addDays(now, 2), addDays(now, 30)] as const;

/** The chosen day, as long as it is offered; then the first that is. */
export function getStartDate(chosen: Date, now: Date) {
  const [earliest] = getStartRange(now);
  return isPast(chosen.getTime() / 1000, startOfDay(earliest)) ? earliest : chosen;
}

export const DAYS = [
  ['Mon', 'Monday'],
  ['Tue', 'Tuesday'],
  ['Wed', 'Wednesday'],
  ['Thu', 'Thursday'],
  ['Fri', 'Friday'],
  ['Sat', 'Saturday'],
  ['Sun', 'Sunday'],
] as const;
export type Day = (typeof DAYS)[number][0];

/** Each begins an hour, but the last one, which only ends one. */
export const TIMES = '9am 10am 11am 12pm 1pm 2pm 3pm 4pm 5pm 6pm 7pm 8pm 9pm'.split(' ');

/** A chosen hour: "Mon-9am". */
export const keyOf = (day: Day, time: string) => `${day}-${time}`;

/** 9am as 9, 12pm as 12, 1pm as 13. */
export function timeTo24Format(label: string) {
  const hour = Number.parseInt(label, 10) % 12;
  return /pm$/i.test(label) ? hour + 12 : hour;
}

/** The hours of each day, in the order in which they were chosen. */
export function getDayTimeMap(selectedDays: readonly string[]) {
  const map = Object.fromEntries(DAYS.map(([day]) => [day, [] as number[]])) as Record<Day, number[]>;
  for (const key of selectedDays) {
    const [day, time = ''] = key.split('-');
    map[day as Day].push(timeTo24Format(time));
  }
  return map;
}

/** Several hours on one day are one day. */
export const countDays = (selectedDays: readonly string[]) =>
  Object.values(getDayTimeMap(selectedDays)).filter((hours) => hours.length > 0).length;

/** A time is the line between two hours: whether one of them is chosen. */
export function isTouched(time: string, selectedDays: readonly string[]) {
  const line = timeTo24Format(time);
  return Object.values(getDayTimeMap(selectedDays)).some((hours) => hours.includes(line) || hours.includes(line - 1));
}

/** "math classes" */
export const classesOf = ({ course_type }: Pick<EnrolledCourse, 'course_type'>) =>
  course_type ? `${course_type} classes` : 'classes';
