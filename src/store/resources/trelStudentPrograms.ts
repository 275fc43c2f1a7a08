import type { Id } from '../../constants/records';
import { type Accepted, anything, flag, id, list, must, nullOr, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';

export const ACTIONS = actionTypes('TREL_STUDENT_PROGRAMS', ['GET_ALL', 'PATCH']);

const program = record({
  id: must(id),
  code: text,
  /** Holds "MATH" or "CODING". Null stands for another program, and any other text for one that isn't offered. */
  program_type: nullOr(text, ''),
  is_active: flag,
  is_current: flag,
});
export type TrelProgram = Accepted<typeof program>;

export const getAll = api.getAll(
  ({ intelEnrollmentId }: { intelEnrollmentId: Id }) => trel`/students/${intelEnrollmentId}/enrolledprograms/`,
  ACTIONS,
  list(program),
);
export const patch = api.patch(
  (enrolmentId, _body: { action: string; program_id: Id }) => trel`/students/${enrolmentId}/`,
  ACTIONS,
  anything,
);
