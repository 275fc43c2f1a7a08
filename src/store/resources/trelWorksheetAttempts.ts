import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';
import type { SheetReward } from './trelNode.types';

export const ACTIONS = actionTypes('TREL_WORKSHEET_ATTEMPTS', ['PATCH']);

/** The counts of one goal or skill. */
export type TagResult = { description: string; tag_result: number[] };

/** Comes for a submitted sheet; the other calls' answers are not read. */
export type SheetResult = {
  total_questions: number;
  attempted_questions: number;
  correct_answers: number;
  perfect_hit: number;
  vm_perfect_hit: number;
  accuracy: number;
  time_spent: number;
  is_first_success: boolean;
  rewards: SheetReward[];
  chapter_name: string;
  block_name: string;
  block_type: string;
  /** Null for ordinary sheets. */
  chapter_assessment_report: { accuracy_message: string; goals: TagResult[]; skills: TagResult[] } | null;
  completed_entities: { card_type: string; text: string }[];
};

export type AttemptStats = {
  total_questions?: number;
  attempted_questions?: number;
  correct_answers?: number;
  correct_attempt?: number;
  is_timed?: boolean;
  time_spent?: number;
};

export const patch = api.patch<
  SheetResult,
  { action: 'submit' | 'sync_attempt'; attempt_data?: { response_data: object }; attempt_stats: AttemptStats }
>((attemptId) => trel`/student-attempts/${attemptId}/`, ACTIONS);
