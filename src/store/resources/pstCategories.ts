import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('PST_CATEGORIES', ['GET_ALL']);

export type TicketCategory = { category: string; sub_category: string };

export const getAll = api.getAll<TicketCategory[], { studentId: Id }>(
  ({ studentId }) => main`/students/${studentId}/ticket-categories/`,
  ACTIONS,
);
