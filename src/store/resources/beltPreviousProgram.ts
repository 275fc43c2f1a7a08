/*
 * Reads a student's belts summary for the previous timeline as a list, and makes the action that
 * invalidates one item, named by its id.
 */
import type { Id } from '../../constants/records';
import { list } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import { beltSummary } from './records/rewards';

export const ACTIONS = actionTypes('BELT_PREVIOUS_PROGRAM', ['GET', 'INVALIDATE_ITEM']);

export const get = api.get(
  (studentId) => main`/students/${studentId}/belts-summary/?${{ timeline: 'previous' }}`,
  ACTIONS,
  list(beltSummary),
);

export const invalidateItem = (id: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { id } });
