import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('RESCHEDULE_CONFIG', ['GET']);

export type RescheduleTerms = {
  packs?: { duration: number; reschedules: number }[];
  reschedule_month_multiplier?: number;
  can_reschedule_before_x_hours?: number;
};

export const getTnC = api.get<RescheduleTerms>(
  (enrolmentId) => main`/students/${enrolmentId}/student-reschedule-config`,
  ACTIONS,
);
