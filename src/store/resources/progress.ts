/*
 * Reads a student's practice progress: the totals and bests, and the past sessions with their
 * tasks.
 */
import type { Id } from '../../constants/records';
import { type Accepted, flag, id, list, moment, must, number, record } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import { pastTask } from './records/practice';

export const ACTIONS = actionTypes('PROGRESS', ['GET', 'INVALIDATE_ITEM']);

/**
 * The id is the one field marked `must`; a session may come without a score, a time or tasks, and
 * code that shows it has to cope.
 */
const pastSession = record({
  id: must(id),
  score_human: number,
  session_score_max_human: number,
  submitted_on_ts: moment,
  is_best_score: flag,
  total_questions: number,
  total_questions_attempted: number,
  total_correct_answers: number,
  /** Seconds an answer took. */
  alpha: number,
  tasks: list(pastTask),
});

export type PastSession = Accepted<typeof pastSession>;

const practiceProgress = record({
  /** None at all: the progress tab is locked. */
  total_sessions: number,
  best_score_human: number,
  longest_streak: number,
  session_score_max_human: number,
  /** Newest first; none before the first one. */
  previous_sessions: list(pastSession),
});
export type PracticeProgress = Accepted<typeof practiceProgress>;

/**
 * Takes the student's id by itself and has no query, so the past sessions come in the same answer
 * as the totals.
 */
export const get = api.get((studentId) => main`/students/${studentId}/progress/`, ACTIONS, practiceProgress);

/**
 * Invalidates one item by id. Submitting a task marks progress stale as well, through the `tasks`
 * row of `OUTDATES`.
 */
export const invalidateItem = (id: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { id } });
