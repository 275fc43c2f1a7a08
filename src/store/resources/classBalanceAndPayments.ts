import { getUnixTime } from 'date-fns/getUnixTime';
import type { Id } from '../../constants/records';
import { clock } from '../../device/clock';
import { type Accepted, flag, id, list, moment, must, number, record, text, textOrNumber } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('STUDENT_COURSES', ['GET_ALL']);

const event = record({
  /** "payment"; anything else is a class. */
  instance_of: text,
  /** Events are ordered by it, greatest first. */
  events_key: textOrNumber,
  class_start_ts: moment,
  class_end_ts: moment,
  /** "A" for a class that was missed. */
  status: text,
  is_deductable: flag,
  id,
  paid_on: moment,
  amount: number,
  currency_symbol: text,
  no_of_classes: number,
});
export type ClassBalanceEvent = Accepted<typeof event>;

const course = record({
  course_name: must(text),
  classes_left: number,
  validity_till_date: moment,
  enrolled_on_ts: moment,
  events: list(event),
});
export type CourseBalanceInfo = Accepted<typeof course>;

/** Without an end it is all up to now, each time that it is read. */
export const getAll = api.getAll(
  ({ studentId, from_ts, to_ts = getUnixTime(clock.now()) }: { studentId: Id; from_ts: number; to_ts?: number }) =>
    main`/students/${studentId}/student-courses-info-v2/?${{ from_ts, to_ts }}`,
  ACTIONS,
  list(course),
);
