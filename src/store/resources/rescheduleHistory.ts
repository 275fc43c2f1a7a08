import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('RESCHEDULE_HISTORY', ['GET_ALL']);

export type PastReschedule = {
  id: Id;
  date: number;
  class_start_time: number;
  /** In minutes. */
  class_duration: number;
  teacher_info: { name: string };
  student_course_info: { course: { stream: string } };
};

export const getAll = api.getAll<PastReschedule[], { intelEnrollmentId: Id; student_service_id: Id }>(
  ({ intelEnrollmentId, ...query }) => main`/students/${intelEnrollmentId}/student-reschedules?${query}`,
  ACTIONS,
);
