import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('STUDENT_COURSES', ['GET_ALL']);

export type ClassEvent = {
  instance_of: 'class';
  /** Events are ordered by it, greatest first. */
  events_key: number;
  class_start_ts: number;
  class_end_ts: number;
  /** "A" for a class that was missed. */
  status: string;
  is_deductable: boolean;
};
export type PaymentEvent = {
  instance_of: 'payment';
  events_key: number;
  id: Id;
  paid_on: number;
  amount: number;
  currency_symbol: string;
  no_of_classes: number;
};
export type CourseBalance = {
  course_name: string;
  classes_left: number;
  validity_till_date: number | null;
  enrolled_on_ts: number;
  events: (ClassEvent | PaymentEvent)[];
};

export const getAll = api.getAll<CourseBalance[], { studentId: Id; from_ts: number; to_ts: number }>(
  ({ studentId, ...query }) => main`/students/${studentId}/student-courses-info-v2/?${query}`,
  ACTIONS,
);
