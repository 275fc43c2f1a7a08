import type { Id } from '../../constants/records';
import { type Accepted, id, list, must, number, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('THREADS', ['GET_ALL']);

const thread = record({
  id: must(id),
  name: text,
  description: list(text),
  time_alloted: number,
  layout_type_value: must(text),
});
export type Thread = Accepted<typeof thread>;

export const getAll = api.getAll(
  ({ packId }: { packId: Id }) => main`/pts/threads/?${{ pack_id: packId }}`,
  ACTIONS,
  list(thread),
);
