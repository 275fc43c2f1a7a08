/*
 * Runs a worksheet from opening to result. openSheet finds the sheet, picks or begins an attempt
 * and returns what the player needs; sync_attempt keeps the time spent; submit works out the
 * result once and stores it on the attempt. A result reaches beyond the attempt: it updates the
 * sheet, may unlock the next sheet or chapter, grants rewards and adds an entry to the timeline.
 * Attempts live in data.attempts under ids that end in the sheet's number, which is how they are
 * matched.
 */
import { Refusal } from '../core/answers.ts';
import { byAction, type Call, trel } from '../core/endpoint.ts';
import { childrenOf } from '../core/records.ts';
import type { Chapter, Program } from '../families/learning.ts';
import { countGoal, grant } from '../families/rewards.ts';
import { progressFields, type Sheet } from '../families/sheets.ts';
import { achievementsOf, programId, sheetLog } from '../families/timeline.ts';
import type { Child } from '../families/types.ts';
import { type Answer, type Attempt, answersFor, PRONTO, planOf, questionsOf } from '../families/worksheets.ts';
import { isDone } from './curriculum.ts';
import { rewardsOf } from './rewards.ts';

/**
 * sn-12, att-12 and att2-12 all give 12; an id without a hyphen is returned whole.
 */
const numberOf = (id: string) => id.slice(id.lastIndexOf('-') + 1);

type Found = { sheet: Sheet; chapter: Chapter; program: Program; child: Child };

/** A sheet of one of the parent's children. Its node, its attempts and itself share a number. */
function sheetOf({ data, parent }: Call<unknown>, id = ''): Found {
  // Only the asking parent's children are searched, so the sheet of another family is refused like
  // an unknown one.
  for (const child of childrenOf(data, parent.id))
    for (const program of data.learning[child.intel_enrollment_id]?.programs ?? [])
      for (const chapter of program.chapters) {
        const sheet = chapter.sheets.find((one) => one.id === `sn-${numberOf(id)}`);
        if (sheet) return { sheet, chapter, program, child };
      }
  throw new Refusal(404, 'No such sheet');
}

const isOver = ({ completed_on }: Sheet) => completed_on !== null;
const attemptsAt = ({ data }: Call<unknown>, { id }: Sheet) =>
  Object.entries(data.attempts).filter(([attempt]) => numberOf(attempt) === numberOf(id));
const attemptId = ({ id }: Sheet, nth: number) => `att${nth > 1 ? nth : ''}-${numberOf(id)}`;

/** Goes on with what was left half way, else begins anew. */
function currentAttempt(call: Call<unknown>, sheet: Sheet): [string, Attempt] {
  const own = attemptsAt(call, sheet);
  // Keys such as att2-12 keep the order in which they were added, so the last one is the newest.
  const last = own.at(-1);
  if (last && !last[1].result) return last;
  // Of a sheet that was finished in the data, the first attempt has no record.
  const first = attemptId(sheet, 1);
  // For sheet 12, finished in the data and without attempts, before is 0 + 1, so the new attempt
  // is att2-12. For one never finished or tried it is att-12, and once that has a result, att2-12.
  const before = own.length + Number(isOver(sheet) && !(first in call.data.attempts));
  const id = attemptId(sheet, before + 1);
  const attempt = { begun: call.now, time_spent: 0 };
  call.data.attempts[id] = attempt;
  return [id, attempt];
}

/**
 * The newest attempt that has a result; one still open is passed over. Without any result the
 * first id is given, even if no record bears it.
 */
const lastAttemptId = (call: Call<unknown>, sheet: Sheet) =>
  attemptsAt(call, sheet).findLast(([, { result }]) => result)?.[0] ?? attemptId(sheet, 1);

const openSheet = (call: Call<unknown>, id: string | undefined, isReview: boolean) => {
  const { sheet, chapter } = sheetOf(call, id);
  const { navigationMode, refused, subscriptions, due_date } = planOf(sheet, call.now);
  const questions = questionsOf(sheet, chapter);
  const last = lastAttemptId(call, sheet);
  // Has to be read before currentAttempt below, which can store a new record: afterwards isKnown
  // would be true for a sheet just opened, and wasBegun false.
  const isKnown = attemptsAt(call, sheet).length > 0;
  const { can_do } = sheet.permissions;
  const mayOpen = isReview || (can_do.access && !refused);
  // A sheet that may not be opened still gets an answer, with the last attempt's id and no time,
  // but no attempt is begun for it. A review begins none either.
  const [current, { time_spent }] = isReview || !mayOpen ? [last, { time_spent: 0 }] : currentAttempt(call, sheet);
  const session = isReview ? last : current;

  // Covers a sheet that the data already shows as begun or finished: its session gets answers from
  // answersFor, once, and a session already in played is left alone.
  const wasBegun = isReview ? isOver(sheet) : can_do.code === 'IN_PROGRESS' && !isKnown;
  if (wasBegun && !call.memory.played.has(session))
    call.memory.played.set(session, answersFor(questions, sheet.accuracy));
  if (mayOpen && can_do.code === 'UNLOCKED')
    Object.assign(sheet, progressFields('IN_PROGRESS', Math.floor(call.now / 1000)));

  return {
    id: current,
    last_attempt_id: last,
    signed_request: JSON.stringify({ security: { user_id: call.parent.id }, request: { session, questions } }),
    player_config: {
      navigationMode,
      checkButtonLabel: 'Check',
      retryButtonLabel: 'Try again',
      canAttempt: !isReview,
    },
    is_timed: sheet.is_timed,
    sheet_time: sheet.sheet_time,
    time_spent,
    vm_time_spent: null,
    total_questions_count: questions.length,
    subscriptions,
    rewards: sheet.rewards,
    due_date,
    permissions: { can_do: refused ? { access: false, code: 'LOCKED', reason: refused } : sheet.permissions.can_do },
  };
};

type Sync = { attempt_stats: { time_spent?: number } };
type Submit = {
  attempt_data?: { response_data?: Record<string, Partial<Answer>> };
  attempt_stats: { total_questions: number; attempted_questions: number; correct_answers: number };
};

/**
 * Makes a record for an id it doesn't know, so callers run sheetOf first; otherwise a wrong id
 * would be stored before the refusal.
 */
const attemptOf = ({ data, now, params }: Call<unknown>): Attempt => {
  const id = params.attempt ?? '';
  data.attempts[id] ??= { begun: now, time_spent: 0 };
  return data.attempts[id];
};

/** What comes twice for one attempt gets the first answer again. */
const submit = (call: Call<Submit>) => {
  const found = sheetOf(call, call.params.attempt);
  const attempt = attemptOf(call);
  // resultOf runs only while there is no result, so a repeat grants no second reward and adds no
  // second timeline entry.
  attempt.result ??= resultOf(call, found, attempt);
  return attempt.result;
};

function resultOf(call: Call<Submit>, { sheet, chapter, program, child }: Found, attempt: Attempt) {
  const { total_questions, attempted_questions, correct_answers } = call.body.attempt_stats;
  const now = Math.floor(call.now / 1000);
  const responses = Object.values(call.body.attempt_data?.response_data ?? {});
  // Counts the responses sent, or takes total_questions if there are none. 7 correct of 9 give 700
  // / 9, rounded to 78; with nothing asked, accuracy is 0 and the division is skipped.
  const asked = responses.length || total_questions;
  const accuracy = asked ? Math.round((100 * correct_answers) / asked) : 0;
  const hits = responses.filter(({ right, tries }) => right && tries === 1).length;
  const before = sheet.rewards;
  // Must be read before progressFields overwrites the sheet. A try that doesn't get the sheet done
  // leaves the first success open for a later one.
  const wasDone = isDone(sheet) || before.length > 0;
  const { subscriptions, due_date } = planOf(sheet, call.now);
  Object.assign(sheet, progressFields(accuracy, now));
  const isFirst = isDone(sheet) && !wasDone;

  // The best offer whose condition is met, and the pin for being on time.
  const best = subscriptions?.coins_badges.findLast(({ condition }) => accuracy >= Number.parseFloat(condition.value));
  const onTime = subscriptions && now < due_date ? [PRONTO] : [];
  // best is the last offer that matches, so offers have to stand in rising order: with 60 and 80
  // on offer, an accuracy of 85 wins the one for 80. After the first success won is empty, and the
  // sheet keeps its earlier rewards.
  const won = isFirst ? [...(best ? [best.reward] : []), ...onTime] : [];
  sheet.rewards = isFirst ? won : before;
  const owned = rewardsOf({ data: call.data, child });
  grant(owned, won);

  const next = chapter.sheets[chapter.sheets.indexOf(sheet) + 1];
  if (isDone(sheet) && next?.permissions.can_do.code === 'LOCKED')
    Object.assign(next, progressFields('UNLOCKED', null));
  if (chapter.state === 'UNLOCKED') chapter.state = 'STARTED';

  const completed_entities = isFirst ? completedBy(sheet, chapter, program, now) : [];
  const completed = completed_entities.map((one) => one.card_type);
  const counted = completed.includes('MASTERY') ? countGoal(owned, programId(program), now) : undefined;
  const groups = achievementsOf(sheet, chapter, completed, counted);
  const outcome = { accuracy, right: correct_answers, asked, won, achievement_ids: Object.keys(groups) };
  const log = sheetLog(sheet, chapter, program, outcome);
  const enrolment = child.intel_enrollment_id;
  call.data.timeline[enrolment] = [...(call.data.timeline[enrolment] ?? []), { at: now, log, groups }];

  return {
    total_questions,
    attempted_questions,
    correct_answers,
    perfect_hit: responses.length ? hits : correct_answers,
    vm_perfect_hit: 0,
    accuracy,
    time_spent: Math.round(sheet.is_timed ? attempt.time_spent : (call.now - attempt.begun) / 1000),
    is_first_success: isFirst,
    rewards: sheet.rewards,
    chapter_name: chapter.title,
    block_name: sheet.block.name,
    block_type: sheet.block.block_type,
    chapter_assessment_report: sheet.node_type === 'CHAPTER_ASSESSMENT' ? report(chapter, accuracy) : null,
    completed_entities,
  };
}

/**
 * A goal block can hold several sheets, so the Set lists its name once. 80 is the lowest accuracy
 * that gets the first message.
 */
const report = ({ sheets }: Chapter, accuracy: number) => ({
  accuracy_message:
    accuracy >= 80
      ? '{student_name}, you know {chapter_name} well!'
      : 'Good try, {student_name}! A little more practice, and {chapter_name} is yours.',
  goals: [...new Set(sheets.filter(({ block }) => block.block_type === 'GOAL').map(({ block }) => block.name))].map(
    (description) => ({ description, tag_result: [2, 1, 1] }),
  ),
  skills: [
    { description: 'Speed', tag_result: [3, 1, 0] },
    { description: 'Word problems', tag_result: [2, 2, 0] },
  ],
});

/** What the last sheet of a block or chapter completes. */
function completedBy(sheet: Sheet, chapter: Chapter, { chapters }: Program, now: number) {
  // Sheets left out here neither hold up a block or chapter nor complete one.
  const counts = chapter.sheets.filter((one) => !one.is_optional && one.node_type !== 'REMEDIAL');
  const cards: { card_type: string; text: string }[] = [];
  if (!counts.includes(sheet)) return cards;
  // The last counted sheet of a GOAL block gives both BLOCK and MASTERY; resultOf counts a goal
  // when it sees MASTERY.
  if (counts.filter((one) => one.block.id === sheet.block.id).every(isDone)) {
    cards.push({ card_type: 'BLOCK', text: '' });
    if (sheet.block.block_type === 'GOAL') cards.push({ card_type: 'MASTERY', text: '' });
  }
  // completed_on lets a chapter be completed only once. After the last chapter next is undefined,
  // and nothing is unlocked.
  if (counts.every(isDone) && !chapter.completed_on) {
    Object.assign(chapter, { state: 'MASTERED', completed_on: now });
    const next = chapters[chapters.indexOf(chapter) + 1];
    if (next?.state === 'LOCKED') {
      next.state = 'UNLOCKED';
      Object.assign(next.sheets[0] ?? {}, progressFields('UNLOCKED', null));
    }
    cards.push({
      card_type: 'CHAPTER',
      text: 'Well done, {student_name}! The next chapters are waiting for you.',
    });
  }
  return cards;
}

export const worksheets = trel({
  'PATCH /students/{enr}/nodes/{node}': byAction({ resume: (call) => openSheet(call, call.params.node, false) }),
  'GET /student-nodes/{sheet}/review': (call) => openSheet(call, call.params.sheet, true),
  'PATCH /student-attempts/{attempt}/': byAction({
    sync_attempt: (call: Call<Sync>) => {
      sheetOf(call, call.params.attempt);
      const attempt = attemptOf(call);
      // The larger time wins, so a late message can't turn it back: with 120 held, 90 sent leaves
      // 120.
      attempt.time_spent = Math.max(attempt.time_spent, call.body.attempt_stats.time_spent ?? 0);
    },
    submit,
  }),
  'PATCH /curriculum/learnosity-sessions/{attempt}/': (call) => {
    sheetOf(call, call.params.attempt);
  },
});
