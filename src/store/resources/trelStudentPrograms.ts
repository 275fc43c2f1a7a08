import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';

export const ACTIONS = actionTypes('TREL_STUDENT_PROGRAMS', ['GET_ALL', 'PATCH']);

export type StudentProgram = {
  id: Id;
  code: string;
  program_type: string | null;
  is_active: boolean;
  is_current: boolean;
};

export const getAll = api.getAll<StudentProgram[], { intelEnrollmentId: Id }>(
  ({ intelEnrollmentId }) => trel`/students/${intelEnrollmentId}/enrolledprograms/`,
  ACTIONS,
);
export const patch = api.patch<object, { action: string; program_id: Id }>(
  (enrolmentId) => trel`/students/${enrolmentId}/`,
  ACTIONS,
);
