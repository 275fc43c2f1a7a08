/*
 * Posts a student's attempt at a game and reads back the tables result, if the answer has one.
 */
import type { Id } from '../../constants/records';
import { type Accepted, flag, maybe, number, record } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import { tableStats } from './records/practice';

export const ACTIONS = actionTypes('GAMES', ['POST']);

const tablesGameResult = record({
  table_of: number,
  limit: number,
  forwardMode: flag,
  reverseMode: flag,
  dodgeMode: flag,
  table_stats: tableStats,
});
export type TablesGameResult = Accepted<typeof tablesGameResult>;

/**
 * The body comes first, and the student, needed for the path, second. After this write `OUTDATES`
 * marks the feeds and the wins summary stale.
 */
export const post = api.post(
  (_body: { action: string; game_type: string; attempt_data: object }, { studentId }: { studentId: Id }) =>
    main`/students/${studentId}/games/`,
  ACTIONS,
  maybe(tablesGameResult),
);
