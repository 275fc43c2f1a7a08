import type { Id } from '../../constants/records';
import { type Accepted, id, list, must, number, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = { ...actionTypes('UPCOMING_PTM', ['GET']), INVALIDATE_ITEM: 'INVALIDATE_UPCOMING_PTM' } as const;

const meeting = record({
  id: must(id),
  scheduled_on: must(number),
  /** RESCHEDULE_REQUESTED, or scheduled. */
  ptm_state: text,
  teacher_classroom_id: must(id),
  student_classroom_id: must(id),
  report: record({ teacher_data: record({ first_name: text, last_name: text }) }),
});
export type Meeting = Accepted<typeof meeting>;

const meetings = record({
  upcoming_ptm: meeting,
  past_ptms: list(record({ id: must(id), updated_on_ts: must(number) })),
});
export type UpcomingPTM = Accepted<typeof meetings>;

export const get = api.get((enrolmentId) => main`/ptm/student/${enrolmentId}/`, ACTIONS, meetings);

export const invalidateItem = (id: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { id } });
