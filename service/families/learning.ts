/*
 * Lays out what the children study, as programs that hold chapters that hold sheets. The sheets
 * come from `block`, either through `plain`, which gives a whole chapter one progress, or through
 * `fractions` and `triangles`, where the sheets differ. `maths` and `coding` make the fuller
 * programs of one enrolment, `beginning` the short ones of the other two. Dates are counted from
 * the `Today` that is passed in, so the history moves along with it.
 */
import { electives } from './electives.ts';
import { block, type Progress, type Sheet } from './sheets.ts';
import type { Today } from './today.ts';

export type Chapter = {
  chapter_id: string;
  title: string;
  state: string;
  /**
   * Set for Fractions and Decimals only; the other chapters have no such key.
   */
  lock_state?: string;
  /**
   * Null until the chapter is completed, then a time from `at`, in seconds.
   */
  completed_on: number | null;
  sheets: Sheet[];
};
export type Program = {
  id: string;
  code: string;
  program_type: string | null;
  is_active: boolean;
  /**
   * True for one program in each enrolment here, the maths one.
   */
  is_current: boolean;
  chapters: Chapter[];
};
export type Learning = {
  board: string;
  chapter_locking_enabled: boolean;
  programs: Program[];
  /**
   * Only enr-101 has them; the other two enrolments leave the key out.
   */
  electives?: ReturnType<typeof electives>;
};

/**
 * For the chapter tests; the half-way test sets its own `sheet_time` of 600.
 */
const TIMED = { is_timed: true, sheet_time: 1200 };

/**
 * The third item of an entry is either a number, such as 92, for a sheet that is done, or a word
 * for its state. The block ids b-1 to b-5 stay clear of those from `plain`, which joins chapter
 * and position, as in b-31 for the first goal of chapter 3.
 */
const fractions = (when: number): Sheet[] => [
  ...block('b-5', 'PREREQ', 'Sharing equally', 16, [['DIAGNOSTIC', 'What do you remember?', 92]], when),
  ...block(
    'b-2',
    'GOAL',
    'Fair shares',
    17,
    [
      ['LEARNING', 'Cutting a cake', 96],
      ['PRACTICE', 'Who gets how much?', 84],
    ],
    when,
  ),
  ...block(
    'b-1',
    'GOAL',
    'Parts of a whole',
    11,
    [
      ['LEARNING', 'Halves and quarters', 'UNLOCKED'],
      ['PRACTICE', 'Colour the part', 'IN_PROGRESS', { attempt_location: 'ATHOME' }],
      ['PRACTICE', 'Fractions on a line', 62, { attempt_location: 'INCLASS' }],
      ['REMEDIAL', 'Equal or not?', 'LOCKED'],
      ['LEVEL2', 'Fractions of a number', 'LOCKED', { is_optional: true }],
    ],
    when,
  ),
  ...block(
    'b-3',
    'GOAL',
    'Adding fractions',
    21,
    [
      ['LEARNING', 'The same bottom number', 'LOCKED'],
      ['PRACTICE', 'Sums with pizza', 'LOCKED'],
      ['SUBJECTIVE', 'Explain it to a friend', 'LOCKED', { is_subjective: true, attempt_location: 'ATHOME' }],
    ],
    when,
  ),
  ...block(
    'b-4',
    'TESTS',
    'Tests',
    31,
    [
      ['ASSESSMENT', 'Half-way test', 79.9, { is_timed: true, sheet_time: 600 }],
      ['CHAPTER_ASSESSMENT', 'Chapter test', 'LOCKED', { ...TIMED, attempt_location: 'INCLASS' }],
    ],
    when,
  ),
];

/** All but one sheet is done: it ends its block, the goal and the chapter. */
const triangles = (when: number): Sheet[] => [
  ...block(
    'b-51',
    'GOAL',
    'Angles',
    500,
    [
      ['LEARNING', 'Angles: see how it works', 95],
      ['PRACTICE', 'Angles: try it', 84],
    ],
    when,
  ),
  ...block(
    'b-52',
    'GOAL',
    'Kinds of triangles',
    510,
    [
      ['LEARNING', 'Kinds of triangles: see how it works', 88],
      ['PRACTICE', 'Kinds of triangles: try it', 'UNLOCKED'],
      ['PUZZLE', 'Triangles everywhere', 'UNLOCKED', { is_optional: true }],
    ],
    when,
  ),
  ...block('b-53', 'TESTS', 'Chapter test', 590, [['CHAPTER_ASSESSMENT', 'Chapter test', 91, TIMED]], when),
];

/** A chapter of two goals and a test, all equally far. */
const plain = (n: number, goals: [string, string], progress: Progress, when: number): Sheet[] => [
  ...goals.flatMap((goal, i) =>
    block(
      `b-${n}${i + 1}`,
      'GOAL',
      goal,
      n * 100 + i * 10,
      [
        ['LEARNING', `${goal}: see how it works`, progress],
        ['PRACTICE', `${goal}: try it`, progress],
      ],
      when,
    ),
  ),
  ...block(
    `b-${n}3`,
    'TESTS',
    'Chapter test',
    n * 100 + 90,
    [['CHAPTER_ASSESSMENT', 'Chapter test', progress, TIMED]],
    when,
  ),
];

const maths = ({ at }: Today): Chapter[] => {
  const chapter = (
    n: number,
    title: string,
    state: string,
    goals: [string, string],
    progress: Progress,
    done?: number,
  ) => {
    // With -31 this is five past six in the evening, 31 days back. Without `done`, and also with
    // 0, the chapter counts as not completed.
    const completed_on = done ? at(done, '18:05') : null;
    // The sheets of a completed chapter get its completion time. The others, such as Decimals,
    // fall back to a time one day back, since `plain` needs one in either case.
    return {
      chapter_id: `ch-${n}`,
      title,
      state,
      completed_on,
      sheets: plain(n, goals, progress, completed_on ?? at(-1)),
    };
  };
  // Fractions and Angles and triangles are written out because `chapter` can give only one
  // progress to all its sheets. Decimals adds `lock_state` after the spread, as `chapter` has no
  // parameter for it.
  return [
    chapter(3, 'Numbers to a million', 'MASTERED', ['Place value', 'Rounding'], 95, -74),
    chapter(4, 'Factors and multiples', 'FINISHED', ['Factors', 'Prime numbers'], 83, -31),
    {
      chapter_id: 'ch-1',
      title: 'Fractions',
      state: 'STARTED',
      lock_state: 'SYSTEM_UNLOCKED',
      completed_on: null,
      sheets: fractions(at(-3, '17:40')),
    },
    { ...chapter(2, 'Decimals', 'STARTED', ['Tenths', 'Hundredths'], 'UNLOCKED'), lock_state: 'TEACHER_LOCKED' },
    {
      chapter_id: 'ch-5',
      title: 'Angles and triangles',
      state: 'STARTED',
      completed_on: null,
      sheets: triangles(at(-9, '18:10')),
    },
    chapter(6, 'Length, weight and volume', 'LOCKED', ['Length', 'Weight'], 'LOCKED'),
    chapter(7, 'Tables and graphs', 'LOCKED', ['Tables', 'Bar graphs'], 'LOCKED'),
  ];
};

/**
 * With 21 and 22, `plain` passes numbers from 2100 to 2290 to `block`, well above those of
 * `maths`, which end at 790.
 */
const coding = ({ at }: Today): Chapter[] => [
  {
    chapter_id: 'ch-21',
    title: 'Loops',
    state: 'STARTED',
    completed_on: null,
    sheets: plain(21, ['Again and again', 'Loops in loops'], 'IN_PROGRESS', at(-2)),
  },
  {
    chapter_id: 'ch-22',
    title: 'Events',
    state: 'LOCKED',
    completed_on: null,
    sheets: plain(22, ['When a key is pressed', 'Messages'], 'LOCKED', at(-2)),
  },
];

/** Each has its questions in `worksheets.ts`. */
const GOALS = {
  Fractions: ['Parts of a whole', 'Adding fractions'],
  Decimals: ['Tenths', 'Hundredths'],
  Loops: ['Again and again', 'Loops in loops'],
  Events: ['When a key is pressed', 'Messages'],
  'Times tables': ['Equal groups', 'Tables in daily life'],
  Shapes: ['Angles', 'Kinds of triangles'],
} satisfies Record<string, [string, string]>;

/** A course that has just begun: nobody else's sheets have its numbers. */
const beginning = (
  n: number,
  code: string,
  program_type: 'MATH' | 'CODING',
  [first, second]: [keyof typeof GOALS, keyof typeof GOALS],
  { at }: Today,
): Program => {
  // The goals are looked up by title, so a title without an entry in `GOALS` doesn't compile.
  const chapter = (number: number, title: keyof typeof GOALS, state: string, progress: Progress): Chapter => ({
    chapter_id: `ch-${number}`,
    title,
    state,
    completed_on: null,
    sheets: plain(number, GOALS[title], progress, at(-2)),
  });
  // Uses up `n` and the number after it, so two courses need starts at least two apart: 41 takes
  // 41 and 42, 45 takes 45 and 46, 48 takes 48 and 49.
  const chapters = [chapter(n, first, 'STARTED', 'IN_PROGRESS'), chapter(n + 1, second, 'LOCKED', 'LOCKED')];
  // The cast lets a number stand in a field typed as string. At run time the id is the number 41,
  // and a strict comparison with '41' gives false.
  return { id: n as never, code, program_type, is_active: true, is_current: program_type === 'MATH', chapters };
};

/** What the children who take classes learn, by enrolment. */
export const learning = (today: Today): Record<string, Learning> => ({
  'enr-101': {
    board: 'CBSE',
    chapter_locking_enabled: true,
    programs: [
      { id: 'p-1', code: 'G5-MATH', program_type: 'MATH', is_active: true, is_current: true, chapters: maths(today) },
      {
        id: 'p-2',
        code: 'G5-CODE',
        program_type: 'CODING',
        is_active: true,
        is_current: false,
        chapters: coding(today),
      },
    ],
    electives: electives(),
  },
  90401: {
    board: '',
    chapter_locking_enabled: true,
    programs: [
      beginning(41, 'G5-MATH', 'MATH', ['Fractions', 'Decimals'], today),
      beginning(45, 'G5-CODE', 'CODING', ['Loops', 'Events'], today),
    ],
  },
  90402: {
    board: '',
    chapter_locking_enabled: true,
    programs: [beginning(48, 'G3-MATH', 'MATH', ['Times tables', 'Shapes'], today)],
  },
});
