import type { Id } from '../../constants/records';
import {
  type Accepted,
  flag,
  id,
  list,
  must,
  nullOr,
  number,
  places,
  record,
  text,
  textOrNumber,
} from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';

export const ACTIONS = actionTypes('TREL_CURRICULUM', ['GET', 'INVALIDATE_ITEM']);

const curriculumChapter = record({
  chapter_id: id,
  title: text,
  /** MASTERED, FINISHED, LEARNT, STARTED, UNLOCKED or LOCKED. */
  state: text,
  /** Who locked or unlocked it; counts only while the map has `chapter_locking_enabled`. */
  lock_state: text,
  /** Set when the chapter is complete. */
  completed_on: textOrNumber,
  goals: list(record({ state: text })),
  /** Numbered by their places. Without an `accuracy` one was not attempted: the service says null then. */
  assessments: places(record({ accuracy: nullOr(number, 0) })),
});
export type CurriculumChapter = Accepted<typeof curriculumChapter>;

const curriculumMap = record({
  board: text,
  chapter_locking_enabled: flag,
  /** Numbered by their places. */
  chapters: must(places(curriculumChapter)),
});
export type CurriculumMap = Accepted<typeof curriculumMap>;

export const get = api.get(
  (enrolmentId) => trel`/students/${enrolmentId}/curriculum-map/?${{ is_mobile_coding_enabled: true }}`,
  ACTIONS,
  curriculumMap,
);

export const invalidateItem = (id: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { id } });
