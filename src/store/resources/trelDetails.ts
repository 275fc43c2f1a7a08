import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import type { CoursePage } from './trelDetails.types';

export const ACTIONS = actionTypes('TREL_DETAILS', ['GET']);

export const get = api.get<CoursePage, { page: 'home' | 'math' | 'coding'; version?: string }>(
  (studentId, query) => main`/students/${studentId}/details?${query}`,
  ACTIONS,
);
