import { must, record, something } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, forPlayer, trel } from '../requests/api';

export const ACTIONS = actionTypes('QUESTION_SIGNED_KEY', ['GET']);

/** Takes the child's own id, unlike the other calls to this service. The key goes to the question player as it comes. */
export const get = api.get(
  (studentId) => trel`/students/${studentId}/question-signed-key/`,
  ACTIONS,
  record({ signed_request: must(something) }),
  forPlayer,
);
