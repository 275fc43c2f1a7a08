import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('THREADS', ['GET_ALL']);

export type Thread = {
  id: Id;
  name: string;
  description: string[];
  time_alloted: number;
  layout_type_value: string;
};

export const getAll = api.getAll<Thread[], { packId: Id }>(
  ({ packId }) => main`/pts/threads/?${{ pack_id: packId }}`,
  ACTIONS,
);
