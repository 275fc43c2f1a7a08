import type { Id } from '../../constants/records';
import { type Accepted, id, list, moment, number, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('RESCHEDULE_HISTORY', ['GET_ALL']);

const pastReschedule = record({
  id,
  date: moment,
  class_start_time: moment,
  /** In minutes. */
  class_duration: number,
  teacher_info: record({ name: text }),
  student_course_info: record({ course: record({ stream: text }) }),
});
export type RescheduleHistoryEntry = Accepted<typeof pastReschedule>;

export const getAll = api.getAll(
  ({ intelEnrollmentId, ...query }: { intelEnrollmentId: Id; student_service_id: Id }) =>
    main`/students/${intelEnrollmentId}/student-reschedules?${query}`,
  ACTIONS,
  list(pastReschedule),
);
