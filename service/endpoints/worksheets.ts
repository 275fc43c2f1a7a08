import { Refusal } from '../core/answers.ts';
import { byAction, type Call, trel } from '../core/endpoint.ts';
import { childrenOf } from '../core/records.ts';
import type { Chapter } from '../families/learning.ts';
import { progressFields, type Sheet } from '../families/sheets.ts';
import { isDone } from './curriculum.ts';

const QUESTIONS = 3;

/** A sheet of one of the parent's children. Its node, its attempts and itself share a number. */
function sheetOf({ data, parent }: Call<unknown>, id = ''): { sheet: Sheet; chapter: Chapter } {
  const number = id.slice(id.lastIndexOf('-') + 1);
  for (const child of childrenOf(data, parent.id))
    for (const { chapters } of data.learning[child.intel_enrollment_id]?.programs ?? [])
      for (const chapter of chapters) {
        const sheet = chapter.sheets.find((one) => one.id === `sn-${number}`);
        if (sheet) return { sheet, chapter };
      }
  throw new Refusal(404, 'No such sheet');
}

const openSheet = (call: Call<unknown>, id: string | undefined, isReview: boolean) => {
  const { sheet } = sheetOf(call, id);
  const number = sheet.id.replace('sn-', '');
  return {
    id: `att-${number}`,
    last_attempt_id: `old-${number}`,
    signed_request: JSON.stringify({
      security: { user_id: call.parent.id },
      request: { activity: sheet.worksheet_id },
    }),
    player_config: {
      navigationMode: 'LINEAR',
      checkButtonLabel: 'Check',
      retryButtonLabel: 'Try again',
      canAttempt: !isReview,
    },
    is_timed: sheet.is_timed,
    sheet_time: sheet.sheet_time,
    time_spent: sheet.time_spent,
    vm_time_spent: null,
    total_questions_count: QUESTIONS,
    subscriptions: {
      coins_badges: [
        { reward: { coins: 10, badge: 'TETRA' }, condition: { label: 'accuracy', value: '80%' } },
        { reward: { coins: 15, badge: 'OCTO' }, condition: { label: 'accuracy', value: '90%' } },
      ],
      punctuality: [{ reward: { coins: 5 } }],
    },
    rewards: sheet.rewards,
    due_date: Math.floor(call.now / 1000) + 2 * 86_400,
    permissions: { can_do: sheet.permissions.can_do },
  };
};

type Sync = { attempt_stats: { time_spent?: number } };
type Submit = { attempt_stats: { total_questions: number; attempted_questions: number; correct_answers: number } };

const submit = (call: Call<Submit>) => {
  const { sheet, chapter } = sheetOf(call, call.params.attempt);
  const { total_questions, attempted_questions, correct_answers } = call.body.attempt_stats;
  const accuracy = total_questions ? Math.round((100 * correct_answers) / total_questions) : 0;
  const now = Math.floor(call.now / 1000);
  const wasDone = isDone(sheet);
  Object.assign(sheet, progressFields(accuracy, now));

  const next = chapter.sheets[chapter.sheets.indexOf(sheet) + 1];
  if (isDone(sheet) && next?.permissions.can_do.code === 'LOCKED')
    Object.assign(next, progressFields('UNLOCKED', null));

  return {
    total_questions,
    attempted_questions,
    correct_answers,
    perfect_hit: correct_answers,
    vm_perfect_hit: 0,
    accuracy,
    time_spent: Math.round(sheet.time_spent),
    is_first_success: isDone(sheet) && !wasDone,
    rewards: isDone(sheet) && !wasDone ? [...sheet.rewards, { badge: 'PUNCTUALITY_PIN', coins: 5 }] : [],
    chapter_name: chapter.title,
    block_name: sheet.block.name,
    block_type: sheet.block.block_type,
    chapter_assessment_report: sheet.node_type === 'CHAPTER_ASSESSMENT' ? report(chapter) : null,
    completed_entities: isDone(sheet) && !wasDone ? completedBy(sheet, chapter, now) : [],
  };
};

const report = ({ sheets }: Chapter) => ({
  accuracy_message: '{student_name}, you know {chapter_name} well!',
  goals: [...new Set(sheets.filter(({ block }) => block.block_type === 'GOAL').map(({ block }) => block.name))].map(
    (description) => ({ description, tag_result: [2, 1, 1] }),
  ),
  skills: [
    { description: 'Speed', tag_result: [3, 1, 0] },
    { description: 'Word problems', tag_result: [2, 2, 0] },
  ],
});

/** What the last sheet of a block or chapter completes. */
function completedBy({ block }: Sheet, chapter: Chapter, now: number) {
  const counts = chapter.sheets.filter((one) => !one.is_optional && one.node_type !== 'REMEDIAL');
  const cards = [];
  if (counts.filter((one) => one.block.id === block.id).every(isDone))
    cards.push({ card_type: block.block_type === 'GOAL' ? 'MASTERY' : 'BLOCK', text: '' });
  if (counts.every(isDone) && !chapter.completed_on) {
    Object.assign(chapter, { state: 'MASTERED', completed_on: now });
    cards.push({ card_type: 'CHAPTER', text: `{student_name} has finished "${chapter.title}".` });
  }
  return cards;
}

export const worksheets = trel({
  'PATCH /students/{enr}/nodes/{node}': byAction({ resume: (call) => openSheet(call, call.params.node, false) }),
  'GET /student-nodes/{sheet}/review': (call) => openSheet(call, call.params.sheet, true),
  'PATCH /student-attempts/{attempt}/': byAction({
    sync_attempt: (call: Call<Sync>) => {
      const { sheet } = sheetOf(call, call.params.attempt);
      sheet.time_spent = Math.max(sheet.time_spent, call.body.attempt_stats.time_spent ?? 0);
    },
    submit,
  }),
  'PATCH /curriculum/learnosity-sessions/{attempt}/': (call) => {
    sheetOf(call, call.params.attempt);
  },
});
