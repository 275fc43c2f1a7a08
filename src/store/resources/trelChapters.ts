import type { Id } from '../../constants/records';
import { type Accepted, flag, id, list, must, number, record, text, textOrNumber } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';
import { badgeReward, permission } from './records/worksheet';

export const ACTIONS = actionTypes('TREL_CHAPTERS', ['GET']);

const chapterBlock = record({
  id: must(id),
  name: text,
  /** GOAL, TESTS, PREREQ, RECAP or DEFAULT. */
  block_type: text,
  tab_code: text,
  section_code: textOrNumber,
});
export type ChapterBlock = Accepted<typeof chapterBlock>;

const chapterSheet = record({
  /** The child's own node. */
  id,
  worksheet_id: id,
  node_id: id,
  node_type: text,
  title: text,
  block: must(chapterBlock),
  is_optional: flag,
  is_subjective: flag,
  /** INCLASS, ATHOME or ANY. */
  attempt_location: text,
  is_timed: flag,
  /** In seconds. */
  sheet_time: number,
  accuracy: number,
  target_accuracy: number,
  can_start: flag,
  can_resume: flag,
  can_review: flag,
  can_redo: flag,
  can_reattempt: flag,
  started_on: textOrNumber,
  completed_on: textOrNumber,
  rewards: list(badgeReward),
  permissions: record({ can_do: permission, can_access_mobile: permission }),
});
export type ChapterSheet = Accepted<typeof chapterSheet>;

export const get = api.get(
  (chapterId, { studentEnrollmentId }: { studentEnrollmentId: Id }) =>
    trel`/students/${studentEnrollmentId}/chapters/${chapterId}/`,
  ACTIONS,
  record({ sheets: must(list(chapterSheet)) }),
);
