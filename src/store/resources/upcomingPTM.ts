import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = { ...actionTypes('UPCOMING_PTM', ['GET']), INVALIDATE_ITEM: 'INVALIDATE_UPCOMING_PTM' } as const;

export type UpcomingPTM = {
  id: Id;
  scheduled_on: number;
  /** RESCHEDULE_REQUESTED, or scheduled. */
  ptm_state: string;
  teacher_classroom_id: Id;
  student_classroom_id: Id;
  report: { teacher_data: { first_name: string; last_name: string } };
};

export const get = api.get<{ upcoming_ptm: UpcomingPTM | null; past_ptms: { id: Id; updated_on_ts: number }[] }>(
  (enrolmentId) => main`/ptm/student/${enrolmentId}/`,
  ACTIONS,
);

export const invalidateItem = (id: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { id } });
