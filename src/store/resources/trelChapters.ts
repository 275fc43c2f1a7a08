import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';
import type { Permission, SheetReward } from './trelNode.types';

export const ACTIONS = actionTypes('TREL_CHAPTERS', ['GET']);

export type Sheet = {
  /** The child's own node. */
  id: Id;
  worksheet_id: Id;
  node_id: Id;
  node_type: string;
  title: string;
  block: {
    id: Id;
    name: string;
    /** GOAL, TESTS, PREREQ, RECAP or DEFAULT. */
    block_type: string;
    tab_code: string;
    section_code: string;
  };
  is_optional: boolean;
  is_subjective: boolean;
  /** INCLASS, ATHOME or ANY. */
  attempt_location: string;
  is_timed: boolean;
  sheet_time: number | null;
  accuracy: number | null;
  target_accuracy: number | null;
  can_start: boolean;
  can_resume: boolean;
  can_review: boolean;
  can_redo: boolean;
  can_reattempt: boolean;
  started_on: number | string | null;
  completed_on: number | string | null;
  rewards: SheetReward[];
  permissions: { can_do: Permission; can_access_mobile: Pick<Permission, 'access' | 'code'> };
};

export const get = api.get<{ sheets: Sheet[] }, { studentEnrollmentId: Id }>(
  (chapterId, { studentEnrollmentId }) => trel`/students/${studentEnrollmentId}/chapters/${chapterId}/`,
  ACTIONS,
);
