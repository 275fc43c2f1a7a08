/*
 * Patches a worksheet attempt, either to sync its progress or to submit it. Both actions share one
 * path and one body type, `Attempt`, and differ in its `action`. The answer is described by
 * `submitResult`, which nests the badges earned, the report of a chapter's test and the entities
 * completed.
 */
import { type Accepted, flag, list, maybe, must, number, record, text } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';
import { badgeReward } from './records/worksheet';

export const ACTIONS = actionTypes('TREL_WORKSHEET_ATTEMPTS', ['PATCH']);

/** The counts of one goal or skill. */
const tagResult = record({ description: text, tag_result: list(number) });

const assessmentReport = record({
  accuracy_message: text,
  goals: list(tagResult),
  skills: list(tagResult),
});
export type ChapterAssessmentReport = Accepted<typeof assessmentReport>;

/**
 * The second field is itself called `text` and is checked by the shape of that name, hence the
 * shorthand.
 */
const completedEntity = record({
  /** MASTERY, BLOCK or CHAPTER. */
  card_type: must(text),
  text,
});
export type CompletedEntity = Accepted<typeof completedEntity>;

/** Comes for a submitted sheet; the other calls' answers are not read. */
const submitResult = record({
  total_questions: number,
  attempted_questions: number,
  correct_answers: number,
  perfect_hit: number,
  vm_perfect_hit: number,
  accuracy: number,
  time_spent: number,
  is_first_success: flag,
  rewards: list(badgeReward),
  chapter_name: text,
  block_name: text,
  block_type: text,
  /** Only of a chapter's test. */
  chapter_assessment_report: assessmentReport,
  completed_entities: list(completedEntity),
});
export type SheetSubmitResult = Accepted<typeof submitResult>;

type AttemptStats = {
  total_questions?: number;
  attempted_questions?: number;
  correct_answers?: number;
  correct_attempt?: number;
  is_timed?: boolean;
  time_spent?: number;
};
/**
 * `attempt_stats` has to be there for both actions, though each count in it may be left out;
 * `attempt_data` is optional.
 */
type Attempt = {
  action: 'submit' | 'sync_attempt';
  attempt_data?: { response_data: object };
  attempt_stats: AttemptStats;
};

/**
 * `maybe` wraps the shape because a sync goes through this same call and need not bring a submit
 * result.
 */
export const patch = api.patch(
  (attemptId, _body: Attempt) => trel`/student-attempts/${attemptId}/`,
  ACTIONS,
  maybe(submitResult),
);
