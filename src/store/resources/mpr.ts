import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';

export const ACTIONS = actionTypes('MPR', ['GET_ALL']);

/** A month with a report: "FEB", "2025", and its first and last second. */
export type ReportMonth = { month: string; year: string; range: [number, number] };

export const getAll = api.getAll<ReportMonth[], { intelEnrollmentId: Id; timezone: string }>(
  ({ intelEnrollmentId, ...query }) => trel`/mpr-months/${intelEnrollmentId}/?${query}`,
  ACTIONS,
);
