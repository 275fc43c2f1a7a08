import type { Id } from '../../constants/records';
import { type Accepted, id, list, moment, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, trel, trelV22 } from '../requests/api';
import { timelineData } from './records/timeline';

export const ACTIONS = {
  ...actionTypes('TIMELINE', ['GET_ALL', 'INVALIDATE_LIST']),
  ...actionTypes('DISCIPLINE', ['GET']),
};

const dueSheet = record({
  /** PENDING, URGENT or OVERDUE; a sheet in another state is listed, and not counted. */
  punctuality_state: text,
  chapter_id: id,
  chapter_name: text,
  title: text,
  due_date: moment,
  block: record({ program_id: id }),
});
export type PendingSheet = Accepted<typeof dueSheet>;

type Days = { studentId: Id; from_ts: number; to_ts: number; timezone?: string };

/** Classes and activity of some days; `studentId` is the enrolment id. */
export const getAll = api.getAll(
  ({ studentId, ...query }: Days) => trelV22`/user-timeline/${studentId}/?${query}`,
  ACTIONS,
  timelineData,
);
/** Worksheets that are due. */
export const get = api.get(
  (enrolmentId) => trel`/students/${enrolmentId}/disciplines/`,
  ACTIONS,
  list(record({ sheets: list(dueSheet) })),
);

export const invalidateList = () => ({ type: ACTIONS.INVALIDATE_LIST });
