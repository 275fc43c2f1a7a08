/*
 * Makes up a year of a family's lessons, sheets, puzzles and reports, and explains the ids in
 * them. `timeline` writes logs that carry short ids such as "goal-3", and `groupOf` later works
 * out from the id alone what it stands for, so both must agree on the form of the ids and the
 * order of the lists here. For sheets that a child really hands in, `sheetLog` and
 * `achievementsOf` build the same shapes from the child's own chapters. `dueSheets` lists the
 * homework still open. Nothing here keeps state between calls.
 */
import type { Chapter, Learning, Program } from './learning.ts';
import type { countGoal } from './rewards.ts';
import type { Sheet } from './sheets.ts';
import type { Today } from './today.ts';
import { isHomework, planOf } from './worksheets.ts';

/**
 * An entry holds a log or a lesson; `at` is in Unix seconds and sets the order.
 */
type Entry = {
  at: number;
  log?: Log;
  lesson?: Lesson;
  /** What the log's achievements stand for, where `groupOf` can't know. */
  groups?: Record<string, object>;
};
type Log = {
  card_type: string;
  group_type?: string;
  group_id?: string;
  sub_group_id?: string;
  program_id: string;
  achievement_ids?: string[];
  card_data: Record<string, unknown>;
};
/** `state` is missing for a lesson still to come: the clock tells. */
type Lesson = { id: string; start: number; end: number; state?: string; text: string };

/**
 * The place in this list is the number in "blk-" and "chapter-" ids, and one more is the position
 * shown.
 */
const CHAPTERS = [
  'Counting on',
  'Place value',
  'Adding in columns',
  'Taking away',
  'Shapes around us',
  'Times tables',
  'Sharing and grouping',
  'Telling the time',
  'Lengths and weights',
  'Long multiplication',
  'Mirror lines',
  'Remainders',
  'Money and change',
  'Angles',
  'Reading charts',
  'Numbers to a million',
  'Factors and multiples',
  'Fractions',
  'Decimals',
  'Angles and triangles',
];
const SHEETS = ['First steps', 'Step by step', 'Mixed practice', 'A little harder', 'In real life', 'Quick check'];
export const PUZZLES = [
  ['puz-55', 'Bridge crossing'],
  ['puz-12', 'The missing sock'],
  ['puz-31', 'Three hats'],
  ['puz-40', 'A fair race'],
] as const;

const BADGES = ['EKA', 'TETRA', 'DVI', 'HEXO', 'CHATVA', 'OCTO', 'ASHTA', 'DODA', 'ZODASA', 'COSA', 'PUNCTUALITY_PIN'];
/** Those of this year's program, the newest first. */
const BELTS = ['Green', 'Orange', 'Yellow', 'White'];
const LEVELS = ['PUZZLE_EASY', 'PUZZLE_MEDIUM', 'PUZZLE_HARD'];
const ATTEMPTS = ['COMPLETED', 'NO_JUSTIFY', 'SKIPPED'];

/**
 * This is 17. Going back, the chapter changes every 20 days: 53 days ago it was 15, and from 340
 * days on it stays at 0.
 */
const CURRENT = CHAPTERS.indexOf('Fractions');

/**
 * The same program as number 31 in the child's belts.
 */
const MATHS = '31';
const CODING = '40';
const DAYS = 370;
/**
 * Goes round the list, for negative numbers too: with three entries, -1 gives 2. The list must not
 * be empty.
 */
const one = <T>(list: readonly T[], i: number) => list[((i % list.length) + list.length) % list.length] as T;

/** The chapter of that day: some three weeks each, up to the last one today. */
const chapterOf = (ago: number) => Math.max(0, CURRENT - Math.floor(ago / 20));

const stat = (right: number, all: number) => ({
  stats_type: 'COLOR_NUMBER',
  number: `${right}/${all}`,
  text: ' correct',
});
/**
 * Has the same four fields as `chip`, so both can stand in one list of rewards.
 */
const coins = (amount: number) => ({ badge: null, coins: amount, type: 'COINS', task_stone: null });
const chip = (badge: string) => ({ badge, coins: 0, type: 'CHIP', task_stone: null });

function sheet(ago: number, right: number, more: Partial<Log> & { rewards?: unknown[]; name?: string } = {}): Log {
  // `rewards` and `name` belong on the card and are taken out here; what is left replaces fields
  // of the log itself.
  const { rewards = [], name = one(SHEETS, ago), ...own } = more;
  // `right` is out of 20: 17 gives 85% and COMPLETED, 7 gives 35% and FAILED, and 0 means a sheet
  // just begun, without accuracy or stats. `card_data` comes after `own` and is merged, so a
  // caller can replace single fields of the card without losing the others.
  return {
    card_type: 'WORKSHEET',
    group_type: 'CW',
    group_id: `c-${ago}`,
    sub_group_id: `blk-${chapterOf(ago)}`,
    program_id: MATHS,
    achievement_ids: [],
    ...own,
    card_data: {
      accuracy: right ? `${right * 5}%` : '',
      node_status: right > 9 ? 'COMPLETED' : right ? 'FAILED' : 'IN_PROGRESS',
      node_label: `${one(['A', 'B', 'C'], ago)}${(ago % 4) + 1}`,
      node_type: 'PRACTICE',
      worksheet_name: name,
      sheet_stats: right ? [{ stats_type: 'TEXT', text: 'Timed' }, stat(right, 20)] : [],
      sheet_rewards: rewards,
      ...own.card_data,
    },
  };
}

const puzzle = (ago: number): Log => {
  // The puzzle changes every 14 days. Level and attempt are shifted by 2 and 1 so that they don't
  // start at the head of their lists.
  const [ref, name] = one(PUZZLES, Math.floor(ago / 14));
  const card_data = {
    accuracy: '100%',
    node_label: '',
    node_type: one(LEVELS, Math.floor(ago / 14) + 2),
    worksheet_name: name,
    learnosity_activity_ref: ref,
    last_attempt_state: one(ATTEMPTS, Math.floor(ago / 14) + 1),
    sheet_stats: [],
  };
  // 20 right marks the sheet as completed, while the card's own fields replace the accuracy, name
  // and stats.
  return sheet(ago, 20, { card_data, rewards: [coins(20)] });
};

/** What a family's timeline holds, oldest first. */
export function timeline({ at, date }: Today) {
  const entries: Entry[] = [];
  // The id "c-" with the day is also the default group of `sheet`, which ties the sheets of a
  // class to its lesson.
  const lesson = (ago: number, state?: string, text = '') =>
    entries.push({
      at: at(-ago, '17:30'),
      lesson: { id: `c-${ago}`, start: at(-ago, '17:30'), end: at(-ago, '18:30'), state, text },
    });
  const did = (ago: number, time: string, ...logs: Log[]) =>
    entries.push(...logs.map((log) => ({ at: at(-ago, time), log })));
  const homework = { group_type: 'HW' } as const;

  // A pattern of 14 days, from the oldest day down to day 8; the days after that are written out
  // below. `turn` counts the fortnights back from today and varies what comes up.
  for (let ago = DAYS; ago > 7; ago--) {
    const turn = Math.floor(ago / 14);
    switch (ago % 14) {
      case 0:
      case 7:
        lesson(ago, 'ATTENDED');
        did(
          ago,
          '18:20',
          sheet(ago, 17, { rewards: [chip(one(BADGES, turn)), coins(10)] }),
          sheet(ago, 12, { name: 'Together' }),
        );
        break;
      case 2:
        // The goal's number is the fortnight, from which `groupOf` finds the chapter again.
        did(ago, '16:40', sheet(ago, 16, { ...homework, group_id: `hw-${ago}`, achievement_ids: [`goal-${turn}`] }));
        break;
      case 4:
        // Both lists are read with the same `turn`, so state and text have to stand in the same
        // order.
        lesson(
          ago,
          one(['MISSED', 'TEACHER_ABSENT', 'RESCHEDULED'], turn),
          one(['Missed class', 'Teacher absent', 'Class moved'], turn),
        );
        break;
      case 5:
        did(
          ago,
          '17:10',
          sheet(ago, 18, { group_id: `hw-${ago}`, ...homework }),
          sheet(ago, 7, { group_id: `hw-${ago}`, ...homework, name: 'Once more' }),
        );
        break;
      case 9:
        lesson(ago, 'ATTENDED');
        did(
          ago,
          '18:10',
          sheet(ago, 19, {
            program_id: CODING,
            sub_group_id: 'blk-code',
            name: 'Make it move',
            achievement_ids: turn % 2 ? [`project-${turn}`] : [],
          }),
        );
        break;
      // Belts fall on days 11, 39, 67 and 95, as "belt-0" to "belt-3", the newest first.
      // `ladderOf` works out the same days and the same 16:15 by itself, so a change here needs
      // one there. Every third fortnight also ends a chapter: day 53 has turn 3 and gives
      // "chapter-15".
      case 11:
        did(
          ago,
          '16:15',
          sheet(ago, 20, {
            ...homework,
            group_id: `hw-${ago}`,
            name: 'Chapter test',
            achievement_ids: [
              ...(turn % 2 === 0 && turn / 2 < BELTS.length ? [`belt-${turn / 2}`] : []),
              ...(turn % 3 ? [] : [`chapter-${chapterOf(ago)}`]),
            ],
          }),
        );
        break;
      case 12:
        did(ago, '15:45', puzzle(ago));
    }
  }

  // The last week.
  lesson(6, 'TEACHER_ABSENT', 'Teacher absent');
  lesson(1, 'ATTENDED');
  // Stands in for the pattern's day 2, which the loop doesn't reach, so "goal-0" comes from here.
  did(2, '16:30', sheet(2, 10, { ...homework, group_id: 'hw-2', name: 'Quarters', achievement_ids: ['goal-0'] }));
  did(
    1,
    '18:15',
    sheet(1, 17, { name: 'Halves', rewards: [chip('EKA'), coins(10)] }),
    sheet(1, 0, { name: 'Tenths', sub_group_id: `blk-${CURRENT + 1}` }),
    puzzle(1),
  );
  // Today's lesson has no state.
  lesson(0);

  // A report comes in each month's first week.
  for (let ago = DAYS; ago >= 0; ago--) {
    // Looks at each day and keeps the seventh of a month. Ten days earlier lies in the month
    // before, which the report is about; the year is taken from there too, so a report of 7
    // January says DEC and the old year.
    if (date(-ago, 'd') !== '7') continue;
    const card_data = { month: date(-ago - 10, 'MMM').toUpperCase(), year: date(-ago - 10, 'yyyy') };
    entries.push({
      at: at(-ago, '09:00'),
      log: { card_type: 'MONTHLY_PROGRESS_REPORT', program_id: MATHS, card_data },
    });
  }
  // The reports were added after the rest, so the order has to be made here. The sort is stable:
  // logs of the same moment stay as `did` got them.
  return entries.sort((a, b) => a.at - b.at);
}
export type Timeline = Entry[];

type Goals = { completed_goals_count?: number; total_goals_count?: number };

/**
 * The names in braces are plain text at this point; nothing here fills them in.
 */
const goalGroup = (name: string, chapter_name: string, goals: Goals = {}) => ({
  card_type: 'MASTERY',
  block_type: 'GOAL',
  name,
  chapter_name,
  block_description: '{student_name} can now explain {goal_name}.',
  ...goals,
});
/**
 * A first belt has nothing before it and gets null.
 */
const beltGroup = (type: string | undefined, previous: string | null | undefined, goals: Goals) => ({
  belt_unlocked: true,
  belt_data: { current: { type }, previous: previous ? { type: previous } : null },
  ...goals,
  text: '',
});
const chapterDone = (chapter: object, goals: string[]) => ({
  card_type: 'CHAPTER',
  ...chapter,
  chapter_goals: goals.map((name) => ({ name })),
  student_work_url: '',
});

/** What a log's ids stand for. */
export function groupOf(id: string) {
  // The part before the hyphen tells the kind, the part after it is mostly a number.
  const [kind, name = ''] = id.split('-');
  const place = Number(name);
  // For "blk-code" the place is not a number and this holds nothing useful, which is why that id
  // is answered without it.
  const chapter = { chapter_name: one(CHAPTERS, place), chapter_position: place + 1 };
  switch (kind) {
    case 'blk':
      return name === 'code'
        ? { chapter_name: 'Space race', chapter_position: 2, title: '' }
        : { ...chapter, title: '' };
    case 'goal':
      // A fortnight times 14 leads back to the day: "goal-3" is day 42, so chapter 15, with 35 of
      // 40 goals.
      return goalGroup(
        one(['Equal parts', 'Sharing fairly', 'Estimating first', 'Reading a scale'], place),
        one(CHAPTERS, chapterOf(place * 14)),
        { completed_goals_count: Math.max(3, 38 - place), total_goals_count: 40 },
      );
    case 'belt':
      // The numbers are the steps that `goalsFor` gives for 40 goals, for Green, Orange, Yellow
      // and White. The belt before is the next in the list, as the newest comes first.
      return beltGroup(BELTS[place], BELTS[place + 1], {
        completed_goals_count: [10, 8, 4, 1][place],
        total_goals_count: 40,
      });
    case 'chapter':
      return chapterDone(chapter, ['Equal parts', 'Halves']);
    // Projects end up here, as does any kind not named above.
    default:
      return {
        card_type: 'ZEPHRA_APP',
        chapter_name: one(['Space race', 'Catch the star', 'My quiz'], place),
        worksheet_description: '{student_name} built {project_name}',
        student_work_url: place % 4 === 1 ? 'https://code.tovalen.example/projects/star' : '',
      };
  }
}

/**
 * Whatever isn't coding counts as maths.
 */
export const programId = ({ program_type }: Program) => (program_type === 'CODING' ? CODING : MATHS);

/** What a sheet has brought beside its rewards: a goal, a belt, a chapter. */
export function achievementsOf(
  { block }: Sheet,
  { chapter_id, title, sheets }: Chapter,
  completed: string[],
  counted: ReturnType<typeof countGoal>,
): Record<string, object> {
  // Without a counted goal all of these are missing, so no belt is added and the goal has no
  // numbers.
  const { previous, current, ...goals } = counted ?? {};
  // Gives a name for each sheet, so a goal with three sheets comes three times; the set below
  // leaves one of each.
  const names = sheets.filter((one) => one.block.block_type === 'GOAL').map((one) => one.block.name);
  // Spreading false adds nothing, so only what was really reached gets a key. The keys are ids
  // like those in a log, but made from the child's own block, belt and chapter; "belt-Purple" has
  // no number that `groupOf` could look up, so the meaning is given along with the id.
  return {
    ...(completed.includes('MASTERY') && { [`goal-${block.id}`]: goalGroup(block.name, title, goals) }),
    ...(current && current !== previous && { [`belt-${current}`]: beltGroup(current, previous, goals) }),
    ...(completed.includes('CHAPTER') && {
      [`chapter-${chapter_id}`]: chapterDone({ chapter_name: title }, [...new Set(names)]),
    }),
  };
}

/**
 * `sheetLog` takes the figures from here but the status from the sheet itself, so the sheet must
 * already have its new progress when the log is made.
 */
type Outcome = {
  accuracy: number;
  right: number;
  asked: number;
  won: { badge: string; coins: number }[];
  achievement_ids: string[];
};

/** A sheet that was handed in a moment ago. */
export const sheetLog = (
  { title, node_type, permissions }: Sheet,
  { chapter_id }: Chapter,
  program: Program,
  { accuracy, right, asked, won, achievement_ids }: Outcome,
): Log => ({
  card_type: 'WORKSHEET',
  group_type: 'HW',
  group_id: 'hw-0',
  sub_group_id: chapter_id,
  program_id: programId(program),
  achievement_ids,
  card_data: {
    accuracy: `${accuracy}%`,
    node_status: permissions.can_do.code === 'COMPLETED' ? 'COMPLETED' : 'FAILED',
    node_label: '',
    node_type,
    worksheet_name: title,
    sheet_stats: [stat(right, asked)],
    sheet_rewards: won.flatMap((one) => [chip(one.badge), coins(one.coins)]),
  },
});

/** A chapter of the child's own, with the number that it has had on the timeline so far. */
export function chapterGroup({ programs }: Learning, id: string) {
  for (const { chapters } of programs) {
    // An id from another program gives -1 and so no title, and the search goes on with the next
    // program.
    const place = chapters.findIndex((one) => one.chapter_id === id);
    const chapter_name = chapters[place]?.title;
    // Fractions gets position 18 from the timeline's list. A title that isn't in that list gives
    // 0, and the place in the child's own program counts instead.
    if (chapter_name)
      return { chapter_name, chapter_position: CHAPTERS.indexOf(chapter_name) + 1 || place + 1, title: '' };
  }
  return undefined;
}

/** Homework that hasn't been handed in. */
export const dueSheets = ({ programs }: Learning, now: number) =>
  programs.map((program) => ({
    sheets: program.chapters.flatMap(({ chapter_id, title: chapter_name, sheets }) =>
      sheets
        .filter((one) => isHomework(one) && one.completed_on === null)
        .map((one) => {
          const { due_date } = planOf(one, now);
          // `due_date` is in seconds and `now` in milliseconds. At the very moment it is due, a
          // sheet is still PENDING.
          const punctuality_state = due_date * 1000 < now ? 'OVERDUE' : 'PENDING';
          const block = { program_id: programId(program) };
          return { punctuality_state, chapter_id, chapter_name, title: one.title, due_date, block };
        }),
    ),
  }));
