import type { Id } from '../../constants/records';
import { type Accepted, flag, list, moment, must, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('SLOTS', ['GET_ALL']);

const demoSlot = record({
  time: must(moment),
  /** Free. */
  status: flag,
  product: must(text),
  type: text,
});

/** `date` is the midnight that begins the day. */
const demoSlotDay = record({ date: must(moment), time_slots: must(list(demoSlot)) });
export type DemoSlotDay = Accepted<typeof demoSlotDay>;

type Params = { userId: Id; studentId: Id; product: string[]; timezone: string };

export const getAll = api.getAll(
  ({ userId, studentId, ...query }: Params) => main`/parents/${userId}/students/${studentId}/demo-slots/?${query}`,
  ACTIONS,
  list(demoSlotDay),
);
