import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('STREAK', ['GET', 'INVALIDATE_ITEM']);

export type StreakDay = {
  /** As "2025-03-12". */
  date: string;
  played: boolean;
  rewards?: { coins: number };
  total_tasks?: number;
  completed_tasks?: number;
};

export type StreakSummary = {
  longest_streak: number | null;
  current_streak: number;
  most_recent_streak: number;
  total_silver_coins: number;
  current_date: string;
  first_session_date: string | null;
  /** Newest first. */
  date_wise_sessions: StreakDay[];
};

export const get = api.get<StreakSummary>((studentId) => main`/students/${studentId}/streak-summary/`, ACTIONS);

export const invalidateItem = (studentId: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { studentId } });
