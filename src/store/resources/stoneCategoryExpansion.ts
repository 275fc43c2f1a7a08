import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('STONE_CATEGORY_EXPANSION', ['GET_ALL', 'INVALIDATE_ITEM']);

/** Won when `awarded_at` is set. */
export type Stone = { name: string; awarded_at: number | null; reward_url: string; hex: string };

export const getAll = api.getAll<Stone[], { studentId: Id; category_id: Id }>(
  ({ studentId, ...query }) => main`/students/${studentId}/rewards/?${query}`,
  ACTIONS,
);

export const invalidateItem = (id: Id, category_id: Id) => ({
  type: ACTIONS.INVALIDATE_ITEM,
  payload: { id, query: { category_id } },
});
