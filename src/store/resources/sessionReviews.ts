import { anything, must, record, something } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('SESSION_REVIEWS', ['GET']);

/** Handed to the game as it comes. */
const sessionReview = record({ tasks: must(something), total_answers_to_review: anything });

export const get = api.get((sessionId) => main`/student-sessions/${sessionId}/review/`, ACTIONS, sessionReview);
