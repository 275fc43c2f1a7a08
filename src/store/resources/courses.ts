/*
 * Reads the courses a student is enrolled in, and patches one of them by the student's and the
 * course's id.
 */
import type { Id } from '../../constants/records';
import { enrolledCourse } from '../../constants/records';
import { type Accepted, id, list, maybe, must, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

/**
 * The failure text is set by hand. It has to stay below the spread, or a `PATCH_FAILURE` from the
 * helper would replace it.
 */
export const ACTIONS = {
  ...actionTypes('COURSES', ['GET_ALL', 'PATCH']),
  PATCH_FAILURE: 'COURSES_PATCH_ALL_FAILURE',
} as const;

/** `student_id` is the child's enrolment id. */
const changedCourse = record({ id: must(id), student_id: id, course_activation_status: text });
export type ChangedCourse = Accepted<typeof changedCourse>;

export const getAll = api.getAll(
  ({ studentId }: { studentId: Id }) => main`/students/${studentId}/courses`,
  ACTIONS,
  list(enrolledCourse),
);
/**
 * The path takes both ids: the student comes first by itself, the course inside the second
 * argument.
 */
export const patch = api.patch(
  (studentId, { courseId }: { courseId: Id }) => main`/students/${studentId}/course/${courseId}`,
  ACTIONS,
  maybe(changedCourse),
);
