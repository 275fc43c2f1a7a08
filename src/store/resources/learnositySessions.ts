/*
 * Patches the Learnosity session of one attempt: the attempt's id goes into the path, the user and
 * the dynamic items into the body.
 */
import type { Id } from '../../constants/records';
import { anything } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';

export const ACTIONS = actionTypes('LEARNOSITY_SESSION', ['PATCH']);

export const patch = api.patch(
  (attemptId, _body: { user_id: Id; meta: { dynamicItems: object } }) =>
    trel`/curriculum/learnosity-sessions/${attemptId}/`,
  ACTIONS,
  anything,
);
