import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';

export const ACTIONS = actionTypes('TREL_CURRICULUM', ['GET', 'INVALIDATE_ITEM']);

export type CurriculumChapter = {
  chapter_id: Id;
  title: string;
  /** MASTERED, FINISHED, LEARNT, STARTED, UNLOCKED or LOCKED. */
  state: string;
  /** Who locked or unlocked it; counts only while the map has `chapter_locking_enabled`. */
  lock_state?: string | null;
  /** Set when the chapter is complete. */
  completed_on: number | string | null;
  goals: { id: Id; state: string }[];
  /** `accuracy` is null for a test that was not attempted. */
  assessments: { id: Id; accuracy: number | null }[];
};

export type Curriculum = { board: string; chapter_locking_enabled: boolean; chapters: CurriculumChapter[] };

export const get = api.get<Curriculum>(
  (enrolmentId) => trel`/students/${enrolmentId}/curriculum-map/?${{ is_mobile_coding_enabled: true }}`,
  ACTIONS,
);

export const invalidateItem = (id: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { id } });
