import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, trel, trelV22 } from '../requests/api';
import type { Discipline, TimelinePage } from './timeline.types';

export const ACTIONS = {
  ...actionTypes('TIMELINE', ['GET_ALL', 'INVALIDATE_LIST']),
  ...actionTypes('DISCIPLINE', ['GET']),
};

/** Classes and activity of some days; `studentId` is the enrolment id. */
export const getAll = api.getAll<TimelinePage, { studentId: Id; from_ts: number; to_ts: number; timezone?: string }>(
  ({ studentId, ...query }) => trelV22`/user-timeline/${studentId}/?${query}`,
  ACTIONS,
);
/** Worksheets that are due. */
export const get = api.get<Discipline[]>((enrolmentId) => trel`/students/${enrolmentId}/disciplines/`, ACTIONS);

export const invalidateList = () => ({ type: ACTIONS.INVALIDATE_LIST });
