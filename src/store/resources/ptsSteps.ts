import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('STEPS', ['GET_ALL']);

export type Step = {
  id: Id;
  name: string;
  grade_from: number;
  grade_to: number;
  tags: { type: string; name: string }[];
};

export const getAll = api.getAll<Step[], { threadId: Id }>(
  ({ threadId }) => main`/pts/steps/?${{ thread_id: threadId }}`,
  ACTIONS,
);
