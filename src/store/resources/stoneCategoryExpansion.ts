import type { Id } from '../../constants/records';
import { type Accepted, anything, list, must, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('STONE_CATEGORY_EXPANSION', ['GET_ALL', 'INVALIDATE_ITEM']);

const stone = record({
  name: must(text),
  /** Won when it is set. */
  awarded_at: anything,
  reward_url: text,
  /** Six hexadecimal digits without "#". */
  hex: text,
});
export type Stone = Accepted<typeof stone>;

export const getAll = api.getAll(
  ({ studentId, ...query }: { studentId: Id; category_id: Id }) => main`/students/${studentId}/rewards/?${query}`,
  ACTIONS,
  list(stone),
);

export const invalidateItem = (id: Id, category_id: Id) => ({
  type: ACTIONS.INVALIDATE_ITEM,
  payload: { id, query: { category_id } },
});
