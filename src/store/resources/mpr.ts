import type { Id } from '../../constants/records';
import { type Accepted, list, moment, record, text, textOrNumber } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';

export const ACTIONS = actionTypes('MPR', ['GET_ALL']);

/** A month with a report: "FEB", "2025", and its first and last second. Either may be missing. */
const reportMonth = record({ month: text, year: textOrNumber, range: list(moment) });
export type ReportMonth = Accepted<typeof reportMonth>;

export const getAll = api.getAll(
  ({ intelEnrollmentId, ...query }: { intelEnrollmentId: Id; timezone: string }) =>
    trel`/mpr-months/${intelEnrollmentId}/?${query}`,
  ACTIONS,
  list(reportMonth),
);
