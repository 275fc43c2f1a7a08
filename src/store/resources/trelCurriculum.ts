import type { Id } from '../../constants/records';
import { type Accepted, flag, id, list, must, number, record, text, textOrNumber } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';

export const ACTIONS = actionTypes('TREL_CURRICULUM', ['GET', 'INVALIDATE_ITEM']);

const curriculumChapter = record({
  chapter_id: must(id),
  title: text,
  /** MASTERED, FINISHED, LEARNT, STARTED, UNLOCKED or LOCKED. */
  state: text,
  /** Who locked or unlocked it; counts only while the map has `chapter_locking_enabled`. */
  lock_state: text,
  /** Set when the chapter is complete. */
  completed_on: textOrNumber,
  goals: list(record({ id: must(id), state: text })),
  /** Without an `accuracy` it was not attempted. */
  assessments: list(record({ id: must(id), accuracy: number })),
});
export type CurriculumChapter = Accepted<typeof curriculumChapter>;

const curriculumMap = record({
  board: text,
  chapter_locking_enabled: flag,
  chapters: must(list(curriculumChapter)),
});
export type CurriculumMap = Accepted<typeof curriculumMap>;

export const get = api.get(
  (enrolmentId) => trel`/students/${enrolmentId}/curriculum-map/?${{ is_mobile_coding_enabled: true }}`,
  ACTIONS,
  curriculumMap,
);

export const invalidateItem = (id: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { id } });
