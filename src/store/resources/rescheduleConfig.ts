import { type Accepted, list, must, number, record } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('RESCHEDULE_CONFIG', ['GET']);

const terms = record({
  packs: list(record({ duration: must(number), reschedules: must(number) })),
  reschedule_month_multiplier: number,
  can_reschedule_before_x_hours: number,
});
export type RescheduleConfig = Accepted<typeof terms>;

export const getTnC = api.get(
  (enrolmentId) => main`/students/${enrolmentId}/student-reschedule-config`,
  ACTIONS,
  terms,
);
