/*
 * Serves a child's curriculum from its learning record, which is looked up by enrolment id. The
 * map shows the chapters of the current program, with their sheets condensed into goals and
 * assessments, or else the electives. The two PATCH actions change that same record in place, so
 * the next map shows the new state. What the electives page offers and what can be assigned both
 * come from one function, so the two agree.
 */
import { Refusal } from '../core/answers.ts';
import { byAction, type Call, trel } from '../core/endpoint.ts';
import type { Chapter, Learning } from '../families/learning.ts';
import type { Sheet } from '../families/sheets.ts';

/**
 * One shared object for every child without a record. Both PATCH actions refuse before they write
 * to it: it has no electives to assign and no program to make current.
 */
const EMPTY: Learning = {
  board: '',
  chapter_locking_enabled: false,
  programs: [],
};
export const learningOf = ({ data, child }: Call<unknown>) => data.learning[child.intel_enrollment_id] ?? EMPTY;

export const isDone = ({ permissions }: Sheet) => permissions.can_do.code === 'COMPLETED';
const isBegun = ({ started_on }: Sheet) => started_on !== null;

/**
 * Groups the required sheets of goal blocks by block, in the order in which the blocks first
 * appear. A block whose sheets are optional or remedial without exception yields no goal. Block
 * "b-12" with one sheet completed and another open becomes goal "g-12", STARTED; it is MASTERED
 * once both are completed.
 */
const goalsOf = (sheets: Sheet[]) => {
  const blocks = Map.groupBy(
    sheets.filter(
      ({ block, is_optional, node_type }) => block.block_type === 'GOAL' && !is_optional && node_type !== 'REMEDIAL',
    ),
    ({ block }) => block.id,
  );
  return [...blocks].map(([id, own]) => ({
    id: id.replace('b-', 'g-'),
    state: own.every(isDone) ? 'MASTERED' : own.some(isBegun) ? 'STARTED' : 'UNLOCKED',
  }));
};

const summary = ({ sheets, ...chapter }: Chapter) => ({
  ...chapter,
  goals: goalsOf(sheets),
  assessments: sheets
    .filter(({ block }) => block.block_type === 'TESTS')
    .map(({ id, accuracy }) => ({ id: id.replace('sn-', 'a-'), accuracy })),
});

const curriculumMap = (call: Call) => {
  const { board, chapter_locking_enabled, programs, electives } = learningOf(call);
  if (call.query.course_type === 'ELECTIVES') return offered(electives);
  // Without a current program the chapters are an empty list, not an error.
  const current = programs.find((one) => one.is_current);
  return { board, chapter_locking_enabled, chapters: (current?.chapters ?? []).map(summary) };
};

const MOST = 3;
const NO_MORE = { access: false, code: 'MAX_ACTIVE', reason: `There are already ${MOST} electives` };

/** Whoever has three electives can't take another. */
const offered = (electives: Learning['electives'] | undefined) => {
  if (!electives)
    return {
      permissions: { is_course_curriculum_enabled: false },
      meta_data: { faqs: [] },
      active_programs: [],
      completed_programs: [],
      archieved_programs: [],
      unassigned_programs: [],
    };
  // With two active electives the record itself is returned; with three, copies that can't be
  // assigned. The stored entries keep their own permissions.
  if (electives.active_programs.length < MOST) return electives;
  const closed = electives.unassigned_programs.map((one) => ({ ...one, permissions: { can_assign: NO_MORE } }));
  return { ...electives, unassigned_programs: closed };
};

const assign = (call: Call) => {
  const electives = learningOf(call).electives;
  // Looked up in what is offered, so that the limit of three holds here too. Past the access check
  // the entry is the stored object and not a copy, which the comparison by identity below relies
  // on.
  const chosen = offered(electives).unassigned_programs.find((one) => one.tov_program.id === call.params.program);
  if (!electives || !chosen) throw new Refusal(404, 'No such elective');
  if (!chosen.permissions.can_assign.access) throw new Refusal(400, chosen.permissions.can_assign.reason);
  electives.unassigned_programs = electives.unassigned_programs.filter((one) => one !== chosen);
  electives.active_programs.push({
    ...chosen,
    user_program: { ...chosen.user_program, is_assigned: true },
    permissions: { can_assign: { access: false, code: 'ASSIGNED', reason: 'This one is under way already.' } },
  });
};

const setCurrent = (call: Call<{ program_id: string }>) => {
  const { programs } = learningOf(call);
  // Checked before the loop, so that an unknown or inactive program leaves the current one as it
  // was.
  if (!programs.some((one) => one.is_active && one.id === call.body.program_id))
    throw new Refusal(404, 'No such program');
  for (const one of programs) one.is_current = one.id === call.body.program_id;
};

export const curriculum = trel({
  'GET /students/{enr}/curriculum-map/': curriculumMap,
  'GET /students/{enr}/enrolledprograms/': (call) =>
    learningOf(call).programs.map(({ chapters, ...program }) => program),
  'PATCH /students/{enr}/': byAction({ set_current_program: setCurrent }),
  'PATCH /students/{enr}/programs/{program}': byAction({ assign }),
  'GET /students/{enr}/chapters/{chapter}/': (call) => {
    // Searches all programs, not just the current one.
    const chapters = learningOf(call).programs.flatMap((one) => one.chapters);
    const chapter = chapters.find((one) => one.chapter_id === call.params.chapter);
    if (!chapter) throw new Refusal(404, 'No such chapter');
    return { sheets: chapter.sheets };
  },
});
