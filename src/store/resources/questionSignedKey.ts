import { actionTypes } from '../requests/actionTypes';
import { api, forPlayer, trel } from '../requests/api';

export const ACTIONS = actionTypes('QUESTION_SIGNED_KEY', ['GET']);

/** Takes the child's own id, unlike the other calls to this service. */
export const get = api.get<{ signed_request: object }>(
  (studentId) => trel`/students/${studentId}/question-signed-key/`,
  ACTIONS,
  forPlayer,
);
