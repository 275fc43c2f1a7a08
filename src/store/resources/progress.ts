import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import type { PracticeTask } from './feeds.types';

export const ACTIONS = actionTypes('PROGRESS', ['GET', 'INVALIDATE_ITEM']);

export type PastTask = Pick<
  PracticeTask,
  'topic_name' | 'pack_name' | 'total_questions' | 'total_correct_answers' | 'accuracy'
> & { rewards?: PracticeTask['rewards'] };

export type PastSession = {
  id: Id;
  score_human: number;
  session_score_max_human: number;
  submitted_on_ts: number;
  is_best_score: boolean;
  total_questions: number;
  total_questions_attempted: number;
  total_correct_answers: number;
  /** Seconds an answer took. */
  alpha: number;
  tasks: PastTask[];
};

export type PracticeProgress = {
  /** None at all: the progress tab is locked. */
  total_sessions?: number;
  best_score_human: number;
  longest_streak: number;
  session_score_max_human: number;
  /** Newest first. */
  previous_sessions: PastSession[];
};

export const get = api.get<PracticeProgress>((studentId) => main`/students/${studentId}/progress/`, ACTIONS);

export const invalidateItem = (id: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { id } });
