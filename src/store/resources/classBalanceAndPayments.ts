import type { Id } from '../../constants/records';
import { type Accepted, flag, id, list, must, number, record, text, textOrNumber } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('STUDENT_COURSES', ['GET_ALL']);

const event = record({
  /** "payment"; anything else is a class. */
  instance_of: must(text),
  /** Events are ordered by it, greatest first. */
  events_key: must(textOrNumber),
  class_start_ts: number,
  class_end_ts: number,
  /** "A" for a class that was missed. */
  status: text,
  is_deductable: flag,
  id,
  paid_on: number,
  amount: number,
  currency_symbol: text,
  no_of_classes: number,
});
export type ClassBalanceEvent = Accepted<typeof event>;

const course = record({
  course_name: must(text),
  classes_left: number,
  validity_till_date: number,
  enrolled_on_ts: number,
  events: must(list(event)),
});
export type CourseBalanceInfo = Accepted<typeof course>;

export const getAll = api.getAll(
  ({ studentId, ...query }: { studentId: Id; from_ts: number; to_ts: number }) =>
    main`/students/${studentId}/student-courses-info-v2/?${query}`,
  ACTIONS,
  list(course),
);
