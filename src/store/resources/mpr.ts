import type { Id } from '../../constants/records';
import { type Accepted, list, must, number, record, text, textOrNumber } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';

export const ACTIONS = actionTypes('MPR', ['GET_ALL']);

/** A month with a report: "FEB", "2025", and its first and last second. */
const reportMonth = record({ month: must(text), year: must(textOrNumber), range: must(list(number)) });
export type ReportMonth = Accepted<typeof reportMonth>;

export const getAll = api.getAll(
  ({ intelEnrollmentId, ...query }: { intelEnrollmentId: Id; timezone: string }) =>
    trel`/mpr-months/${intelEnrollmentId}/?${query}`,
  ACTIONS,
  list(reportMonth),
);
