import type { Id } from '../../constants/records';
import { type Accepted, id, list, must, number, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('STEPS', ['GET_ALL']);

const step = record({
  id: must(id),
  name: text,
  grade_from: number,
  grade_to: number,
  tags: list(record({ type: must(text), name: must(text) })),
});
export type Step = Accepted<typeof step>;

export const getAll = api.getAll(
  ({ threadId }: { threadId: Id }) => main`/pts/steps/?${{ thread_id: threadId }}`,
  ACTIONS,
  list(step),
);
