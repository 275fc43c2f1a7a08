import type { Id } from '../../constants/records';
import { type Accepted, anything, id, list, moment, must, number, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('RESCHEDULE', ['GET', 'POST']);

const classSlot = record({
  id: must(id),
  /** RECURRING or SINGLE. */
  type_name: must(text),
  calendar_start_date_time: must(moment),
  end_date: moment,
  student_course_id: id,
  /** Both go back as they came. */
  student_id: must(anything),
  teacher_slot_id: must(anything),
});
export type RescheduleSlot = Accepted<typeof classSlot>;

const studentCourse = record({
  id: must(id),
  course: must(record({ type: must(text), name: text })),
  reschedule_info: record({ available_units: number }),
});
export type StudentCourse = Accepted<typeof studentCourse>;

const slots = record({
  calendar_range: must(record({ min_ts: must(moment), max_ts: must(moment) })),
  student_courses: list(studentCourse),
  slots: list(classSlot),
  reschedules: list(record({ student_course_id: must(id), class_start_date_time: must(moment) })),
});
export type RescheduleSlotsData = Accepted<typeof slots>;

type RescheduledClass = {
  student_id: unknown;
  student_course_id: Id;
  student_slot_id: Id;
  teacher_slot_id: unknown;
  slot_type: string;
  date: number;
  type: string;
  source: string;
};
export type RescheduleRequest = { student_service_id: Id; data: RescheduledClass[]; reason: string };

export const get = api.get(
  (enrolmentId, query: { student_service_id: Id }) => main`/students/${enrolmentId}/reschedule-slots/?${query}`,
  ACTIONS,
  slots,
);
export const post = api.post(
  (_body: RescheduleRequest, { intelEnrollmentId }: { intelEnrollmentId: Id }) =>
    main`/students/${intelEnrollmentId}/student-reschedules/`,
  ACTIONS,
  anything,
);
