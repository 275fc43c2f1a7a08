/*
 * Reads the categories under which a ticket can be filed for a student.
 */
import type { Id } from '../../constants/records';
import { type Accepted, list, must, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('PST_CATEGORIES', ['GET_ALL']);

/**
 * A flat pair, with both halves required: the list isn't grouped, so a category is repeated for
 * each of its sub-categories.
 */
const ticketCategory = record({ category: must(text), sub_category: must(text) });
export type TicketCategory = Accepted<typeof ticketCategory>;

export const getAll = api.getAll(
  ({ studentId }: { studentId: Id }) => main`/students/${studentId}/ticket-categories/`,
  ACTIONS,
  list(ticketCategory),
);
