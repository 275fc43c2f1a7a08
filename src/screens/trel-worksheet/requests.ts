/*
 * Builds the payloads with which a worksheet is fetched for review, resumed and submitted, and
 * picks out the questions whose made-up content has to be sent along. Nothing is sent from here:
 * each payload names a store action, with the id and the query or body for it. What the player
 * page reports about an attempt is renamed here to the server's fields.
 */
import type { RequestPayload } from '../../components/requests/payload';
import type { Id } from '../../constants/records';
import { platform } from '../../device/platform';
import { patch as patchNode } from '../../store/resources/trelNodes';
import { patch as patchAttempt } from '../../store/resources/trelWorksheetAttempts';
import { get as getReview } from '../../store/resources/trelWorksheets';
import type { QuestionRecord, SheetAttemptData } from './player/protocol';

export const getFontSize = () => (platform.os() === 'ios' ? 'normal' : 'large');

/**
 * Shared, so that review and resume ask for the same look, one in its query and the other in its
 * body.
 */
const look = () => ({ fontsize: getFontSize(), include_player_config: true });

export const reviewPayload = (id: Id) => ({ action: getReview, id, query: look() });

export const resumePayload = (id: Id, studentEnrollmentId: Id): RequestPayload<typeof patchNode> => ({
  action: patchNode,
  id,
  body: { action: 'resume', ...look() },
  meta: { studentEnrollmentId },
});

type Submit = { attemptId: Id; isTimed: boolean; totalQuestions?: number; attemptData: SheetAttemptData };

/**
 * The counts of attempted and correct answers are those the page reported, while the total comes
 * from the caller and may be undefined.
 */
export const submitPayload = (sheet: Submit): RequestPayload<typeof patchAttempt> => ({
  action: patchAttempt,
  id: sheet.attemptId,
  body: {
    action: 'submit',
    attempt_data: { response_data: sheet.attemptData.questionsMap },
    attempt_stats: {
      total_questions: sheet.totalQuestions,
      attempted_questions: sheet.attemptData.attemptedQuestions,
      correct_answers: sheet.attemptData.correctAnswers,
      is_timed: sheet.isTimed,
    },
  },
});

/** What the server can't know of questions that are made up as they are shown; nothing without any. */
export function getDynamicContentQuestions(questions: readonly QuestionRecord[] = []) {
  // Questions without metadata drop out here too. The rest are filed by `response_id`, so if two
  // share one, the later replaces the earlier.
  const dynamic = questions.filter(({ metadata }) => metadata?.dynamic_content);
  if (!dynamic.length) return undefined;
  return Object.fromEntries(
    dynamic.map(({ response_id, metadata, stimulus, options, validation, template }) => [
      response_id,
      { metadata, stimulus, options, validation, template },
    ]),
  );
}
