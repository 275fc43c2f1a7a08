import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('BELT_PROGRAM_SUMMARY', ['GET_ALL', 'INVALIDATE_ITEM']);

/** One step of the belt ladder, from white to black. */
export type BeltStep = {
  type: string;
  /** Counted from the start of the program. */
  goals_to_master: number;
  achieved_on_ts: number | null;
};

export const getAll = api.getAll<BeltStep[], { studentId: Id; program_id: Id }>(
  ({ studentId, ...query }) => main`/students/${studentId}/belts-summary/?${query}`,
  ACTIONS,
);

export const invalidateItem = (id: Id, program_id: Id) => ({
  type: ACTIONS.INVALIDATE_ITEM,
  payload: { id, query: { program_id } },
});
