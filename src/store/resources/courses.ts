import type { EnrolledCourse, Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import { hasId } from '../requests/shapes';

export const ACTIONS = {
  ...actionTypes('COURSES', ['GET_ALL', 'PATCH']),
  PATCH_FAILURE: 'COURSES_PATCH_ALL_FAILURE',
} as const;

/** `student_id` is the child's enrolment id. */
export type ChangedCourse = Pick<EnrolledCourse, 'id' | 'course_activation_status'> & { student_id: Id };

export const getAll = api.getAll<EnrolledCourse[], { studentId: Id }>(
  ({ studentId }) => main`/students/${studentId}/courses`,
  ACTIONS,
);
export const patch = api.patch<ChangedCourse, { courseId: Id }>(
  (studentId, { courseId }) => main`/students/${studentId}/course/${courseId}`,
  ACTIONS,
  { accepts: hasId },
);
