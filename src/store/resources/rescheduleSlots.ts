import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('RESCHEDULE', ['GET', 'POST']);

export type ClassSlot = {
  id: Id;
  /** RECURRING or SINGLE. */
  type_name: string;
  calendar_start_date_time: number;
  end_date: number | null;
  student_course_id: Id;
  student_id: Id;
  teacher_slot_id: Id;
};
export type RescheduleSlots = {
  calendar_range: { min_ts: number; max_ts: number };
  student_courses: {
    id: Id;
    course: { type: string; name: string };
    reschedule_info: { available_units: number };
  }[];
  slots: ClassSlot[];
  reschedules: { student_course_id: Id; class_start_date_time: number }[];
};

export type RescheduledClass = {
  student_id: Id;
  student_course_id: Id;
  student_slot_id: Id;
  teacher_slot_id: Id;
  slot_type: string;
  date: number;
  type: string;
  source: string;
};

export const get = api.get<RescheduleSlots, { student_service_id: Id }>(
  (enrolmentId, query) => main`/students/${enrolmentId}/reschedule-slots/?${query}`,
  ACTIONS,
);
export const post = api.post<
  object,
  { student_service_id: Id; data: RescheduledClass[]; reason: string },
  { intelEnrollmentId: Id }
>((_, { intelEnrollmentId }) => main`/students/${intelEnrollmentId}/student-reschedules/`, ACTIONS);
