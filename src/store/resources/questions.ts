import { list, something } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('QUESTIONS', ['GET_ALL']);

/** Handed to the game as they come. */
export const getAll = api.getAll(
  (params: { tags: string; count: number }) => main`/curriculum/questions/?${params}`,
  ACTIONS,
  list(something),
);
