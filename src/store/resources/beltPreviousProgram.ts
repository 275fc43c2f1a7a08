import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import type { Belt } from './winsSummary';

export const ACTIONS = actionTypes('BELT_PREVIOUS_PROGRAM', ['GET', 'INVALIDATE_ITEM']);

export const get = api.get<Belt[]>((id) => main`/students/${id}/belts-summary/?${{ timeline: 'previous' }}`, ACTIONS);

export const invalidateItem = (id: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { id } });
