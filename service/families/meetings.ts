/*
 * Builds the meetings of one enrolment and the report that goes with each. A report has two
 * halves: the whole config of statements and advice, and the teacher's choices, kept as area keys,
 * positions in the option lists and free text. The order of those lists is therefore part of the
 * data, and moving an option changes what existing reports say. Both reports are made once, when
 * the module loads, while meetings works out its times anew from the Today it is given.
 */
import type { Today } from './today.ts';

const STRENGTH = 'Strength 💪';
const GROWTH = 'Growth 🚀';

/**
 * The order of the two options counts, because a report stores a choice as its position: 0 is the
 * strong statement, 1 the growing one. In latest, confidence: 1 stands for 'Often has the right
 * answer, and says it only when asked twice.'
 */
const area = (area_key: string, area_label: string, icon: string, strong: string, growing: string) => ({
  area_key,
  area_label,
  icon,
  options: [
    { report_statement: strong, report_tag: STRENGTH },
    { report_statement: growing, report_tag: GROWTH },
  ],
});

const advice = (option_info: string, option_label: string) => ({ option_info, option_label });

/** All that a teacher can choose from. */
const config = {
  late_if_minutes: 5,
  ptm_report_sections: {
    teacher_observation: {
      subsections: {
        strengths: {
          areas: [
            area(
              'problem_solving',
              'Problem solving',
              'Problem',
              'Finds more than one way to an answer, and can say which one is shorter.',
              'Starts well, and still waits for a first hint when a question is long.',
            ),
            area(
              'speed',
              'Speed',
              'Time',
              'Works quickly without losing track of the question.',
              'Takes the time that new topics need. Speed will follow.',
            ),
            area(
              'confidence',
              'Confidence',
              'Confidence',
              'Explains her ideas to me without being asked.',
              'Often has the right answer, and says it only when asked twice.',
            ),
            area(
              'concepts',
              'Understanding',
              'Pi',
              'Draws a picture for a new idea before using a rule.',
              'Knows the rules, and is learning to say why they work.',
            ),
          ],
        },
        focus_area: {
          report_tag: 'Focus Area 🎯',
          areas: [
            {
              area_key: 'focus',
              area_label: 'Focus',
              icon: 'Focus',
              report_statement: 'Stay with one task until it is done, and check the last step before going on.',
            },
            {
              area_key: 'homework',
              area_label: 'Regular homework',
              icon: 'Book',
              report_statement: 'Open each sheet on the day it is given, while the class is still fresh.',
            },
          ],
        },
        teacher_remarks: { report_tag: "Teacher's remarks" },
      },
    },
    learning_strategy: {
      strategies: {
        daily: {
          category_label: 'Every day',
          options: [
            advice(
              'Practise daily',
              'Ten minutes are enough. A short practice every day does more than an hour on Sunday.',
            ),
            advice('Keep a fixed time', 'Before dinner works for most families.'),
          ],
        },
        classes: {
          category_label: 'In class',
          options: [
            advice('Keep pencil and paper ready', 'Some questions are solved by drawing them.'),
            advice('Ask at once', 'A question that waits until the end is often forgotten.'),
          ],
        },
        tests: {
          category_label: 'Before a test',
          options: [advice('Go through old mistakes', 'They show best what is worth another look.')],
        },
      },
    },
    parent_support: {
      options: [
        {
          icon: 'Book',
          option_label: 'Homework',
          option_info: '<sheets_not_completed> of <sheets_assigned> sheets are still open.',
          report_statement: 'Please look at the open ones together. One sheet an evening is plenty.',
        },
        {
          icon: 'LiveSession',
          option_label: 'Classes',
          option_info:
            '<classes_completed> classes in <weeks_completed> weeks; <no_of_late_classes> of them began more than <late_if_minutes> minutes late.',
          report_statement: 'Please help her to be at the desk five minutes before the class.',
        },
        {
          icon: 'Help',
          option_label: 'Encouragement',
          option_info: 'Children tell more when they are asked how, not what.',
          report_statement: 'Ask her to explain one question of the day to you.',
        },
      ],
    },
  },
};

/**
 * What differs from report to report. The keys have to be those of config: area keys for strengths
 * and focus_area, category names such as daily for strategies.
 */
type Sections = {
  /**
   * Position in the options of each area. An area without a choice is either null, like speed in
   * latest, or left out, like concepts in earlier, so readers have to cope with both.
   */
  strengths: Record<string, number | null>;
  focus_area: string;
  teacher_remarks: string;
  strategies: Record<string, number[]>;
  parent_support: number[];
};

const report = (key_need: string, open: number, late: number, sections: Sections) => {
  // The three fields named here go under teacher_observation, and whatever is left, now strategies
  // and parent_support, ends up beside it. A field added to Sections lands there too unless it is
  // named here.
  const { strengths, focus_area, teacher_remarks, ...others } = sections;
  // The homework and attendance numbers carry the names that config has in angle brackets. Late
  // classes differ: late becomes a list of that many empty objects, so only its length tells
  // anything.
  return {
    ptm_config: { config },
    report: {
      report_sections: { teacher_observation: { strengths, focus_area, teacher_remarks }, ...others },
      student_data: {
        first_name: 'Asha',
        grade: '5',
        attendance_data: { classes_completed: 8, weeks_completed: 4 },
        homework_data: { sheets_assigned: 12, sheets_not_completed: open },
        late_class_data: Array.from({ length: late }, () => ({})),
        key_need: { key_need },
      },
    },
  };
};

const latest = report('More confidence with fractions, before the school test in spring.', 2, 1, {
  strengths: { problem_solving: 0, speed: null, confidence: 1, concepts: 0 },
  focus_area: 'focus',
  teacher_remarks:
    'A good month. Asha has understood why halves and quarters belong together, and now checks her answers by drawing them. Next we turn to decimals.',
  strategies: { daily: [0, 1], classes: [], tests: [0] },
  parent_support: [0, 1],
});

/**
 * Positions need not ascend: parent_support: [2, 0] names Encouragement before Homework.
 */
const earlier = report('To enjoy maths again after a hard term at school.', 5, 0, {
  strengths: { problem_solving: 1, speed: 1, confidence: 1 },
  focus_area: 'homework',
  teacher_remarks: 'We have taken the first steps slowly, and it pays: she laughs in class now.',
  strategies: { daily: [0], classes: [0, 1] },
  parent_support: [2, 0],
});

type Meeting = {
  id: number;
  scheduled_on: number;
  ptm_state: string;
  teacher_classroom_id: number;
  student_classroom_id: number;
  reschedule_reason?: string;
  report: { teacher_data: { first_name: string; last_name: string } };
};

export type Meetings = {
  upcoming: Meeting | null;
  past: { id: number; updated_on_ts: number }[];
  /** By the meeting's id. */
  reports: Record<string, typeof latest>;
};

/** Of parents with the teacher, by enrolment. */
export const meetings = ({ at, date }: Today): Record<string, Meetings> => {
  // Going back by the day of the month reaches the last day of the month before, and six days more
  // stay inside that month. On the 15th this is -21, which on 15 March of a common year means 22
  // February.
  const lastMonth = -Number(date(0, 'd')) - 6;
  // Each meeting listed here has a report under its id. 501 and 488 share one object, so a change
  // made through one shows in the other and lasts into later calls.
  return {
    'enr-101': {
      upcoming: {
        id: 501,
        scheduled_on: at(2, '18:30'),
        ptm_state: 'SCHEDULED',
        teacher_classroom_id: 71,
        student_classroom_id: 72,
        report: { teacher_data: { first_name: 'Priya', last_name: 'Nair' } },
      },
      past: [
        { id: 488, updated_on_ts: at(lastMonth, '19:00') },
        { id: 431, updated_on_ts: at(lastMonth - 92, '19:00') },
      ],
      reports: { 501: latest, 488: latest, 431: earlier },
    },
  };
};
