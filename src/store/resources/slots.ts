import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('SLOTS', ['GET_ALL']);

export type DemoSlot = {
  time: number;
  /** Free. */
  status: boolean;
  product: string;
  type: string;
};
/** `date` is the midnight that begins the day. */
export type DemoDay = { date: number; time_slots: DemoSlot[] };

export const getAll = api.getAll<DemoDay[], { userId: Id; studentId: Id; product: string[]; timezone: string }>(
  ({ userId, studentId, ...query }) => main`/parents/${userId}/students/${studentId}/demo-slots/?${query}`,
  ACTIONS,
);
