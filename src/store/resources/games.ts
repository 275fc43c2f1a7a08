import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import type { TableStats } from './feeds.types';

export const ACTIONS = actionTypes('GAMES', ['POST']);

export type TablesGameResult = {
  table_of: number;
  limit: number;
  forwardMode: boolean;
  reverseMode: boolean;
  dodgeMode: boolean;
  table_stats: TableStats[];
};

export const post = api.post<
  TablesGameResult,
  { action: string; game_type: string; attempt_data: object },
  { studentId: Id }
>((_, { studentId }) => main`/students/${studentId}/games/`, ACTIONS);
