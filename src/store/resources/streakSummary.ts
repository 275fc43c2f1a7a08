import type { Id } from '../../constants/records';
import { type Accepted, day, flag, list, must, number, record } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import { afterAwaited } from '../requests/awaited';

export const ACTIONS = actionTypes('STREAK', ['GET', 'INVALIDATE_ITEM']);

const streakDay = record({
  /** As "2025-03-12". */
  date: must(day),
  played: flag,
  rewards: record({ coins: number }),
  total_tasks: number,
  completed_tasks: number,
});

const streakSummary = record({
  longest_streak: number,
  current_streak: number,
  most_recent_streak: number,
  total_silver_coins: number,
  current_date: day,
  first_session_date: day,
  /** Newest first; none for a child who has never played. */
  date_wise_sessions: list(streakDay),
});
export type StreakSummary = Accepted<typeof streakSummary>;

export const get = afterAwaited(
  api.get((studentId) => main`/students/${studentId}/streak-summary/`, ACTIONS, streakSummary),
);

export const invalidateItem = (studentId: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { studentId } });
