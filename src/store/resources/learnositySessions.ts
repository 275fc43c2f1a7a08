import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';

export const ACTIONS = actionTypes('LEARNOSITY_SESSION', ['PATCH']);

export const patch = api.patch<object, { user_id: Id; meta: { dynamicItems: object } }>(
  (attemptId) => trel`/curriculum/learnosity-sessions/${attemptId}/`,
  ACTIONS,
);
