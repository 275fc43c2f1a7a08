import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import type { FeedCard } from './feeds.types';

export const ACTIONS = actionTypes('FEEDS', ['GET_ALL', 'PATCH', 'INVALIDATE_LIST']);

export type DemoRequest = { action: string; source: string; appsflyer_id?: string; mob_device_platform?: string };

/** Status 206 while the day's practice is being prepared. */
export const getAll = api.getAll<FeedCard[], { studentId: Id }>(
  ({ studentId }) => main`/students/${studentId}/feed/`,
  ACTIONS,
);
export const patch = api.patch<object, DemoRequest>((studentId) => main`/students/${studentId}/feed/`, ACTIONS);

export const invalidateList = () => ({ type: ACTIONS.INVALIDATE_LIST });
