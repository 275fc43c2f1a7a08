import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('SESSION_REVIEWS', ['GET']);

/** Handed to the game as it comes. */
export type SessionReview = { tasks: object[]; total_answers_to_review: number };

export const get = api.get<SessionReview>((sessionId) => main`/student-sessions/${sessionId}/review/`, ACTIONS);
