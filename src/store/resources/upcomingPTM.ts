/*
 * Reads a student's upcoming parent-teacher meeting and the past ones, and offers an action to
 * invalidate what was read.
 */
import type { Id } from '../../constants/records';
import { type Accepted, anything, id, list, moment, must, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

/**
 * The invalidating type is written out by hand and put beside the generated ones, so
 * `invalidateItem` must take it from here.
 */
export const ACTIONS = { ...actionTypes('UPCOMING_PTM', ['GET']), INVALIDATE_ITEM: 'INVALIDATE_UPCOMING_PTM' } as const;

const meeting = record({
  id: must(id),
  scheduled_on: moment,
  /** RESCHEDULE_REQUESTED, or scheduled. */
  ptm_state: text,
  /** Go back as they came. */
  teacher_classroom_id: must(anything),
  student_classroom_id: must(anything),
  report: record({ teacher_data: record({ first_name: text, last_name: text }) }),
});
export type Meeting = Accepted<typeof meeting>;

/**
 * A past meeting is reduced to its id and the moment of its update, and needs both.
 */
const meetings = record({
  upcoming_ptm: meeting,
  past_ptms: list(record({ id: must(id), updated_on_ts: must(moment) })),
});
export type UpcomingPTM = Accepted<typeof meetings>;

export const get = api.get((enrolmentId) => main`/ptm/student/${enrolmentId}/`, ACTIONS, meetings);

export const invalidateItem = (id: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { id } });
