/*
 * Reads one student's belt milestones in one program, from the same path that serves the previous
 * timeline.
 */
import type { Id } from '../../constants/records';
import { type Accepted, list, moment, must, number, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('BELT_PROGRAM_SUMMARY', ['GET_ALL', 'INVALIDATE_ITEM']);

/** One step of the belt ladder, from white to black. */
const beltMilestone = record({
  type: must(text),
  /** Counted from the start of the program. */
  goals_to_master: number,
  achieved_on_ts: moment,
});
export type BeltMilestone = Accepted<typeof beltMilestone>;

/**
 * The student goes into the path and what is left of the params becomes the query: student 7 and
 * program 3 ask for /students/7/belts-summary/ with program_id 3.
 */
export const getAll = api.getAll(
  ({ studentId, ...query }: { studentId: Id; program_id: Id }) => main`/students/${studentId}/belts-summary/?${query}`,
  ACTIONS,
  list(beltMilestone),
);

/**
 * The lists differ by program as well as by student, so the payload carries both; the id alone
 * wouldn't tell which one is meant.
 */
export const invalidateItem = (id: Id, program_id: Id) => ({
  type: ACTIONS.INVALIDATE_ITEM,
  payload: { id, query: { program_id } },
});
