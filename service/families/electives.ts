import { HERE } from '../core/origins.ts';

type Course = { course_hashtag: string; course_name: string };
const LIFE: Course = { course_hashtag: 'MathInLife', course_name: 'Math In Life' };
const PUZZLES: Course = { course_hashtag: 'PuzzleTime', course_name: 'Puzzle Time' };
const MAKERS: Course = { course_hashtag: 'YoungMakers', course_name: 'Young Makers' };

type Told = {
  picture: string;
  about: string;
  topics: string[];
  question: string;
  grades: number[];
  hours: number;
  enrolled: number;
};

const elective = (
  id: string,
  name: string,
  course: Course,
  told: Told,
  own: { is_recommended?: boolean; done?: number } = {},
) => ({
  tov_program: {
    id,
    name,
    description: told.about,
    detailed_description: `${told.about} Each week brings a new riddle, a short film and a sheet to try it out, and at the end there is something to show at home.`,
    image_url: `${HERE}/pic/elective-${told.picture}.png`,
    rating: 4.8,
    duration: told.hours,
    users_enrolled: told.enrolled,
    grades: told.grades,
    video_url: `${HERE}/video.html`,
    outcomes: [
      { title: 'Logic', text: 'Thinks in steps' },
      { title: 'Courage', text: 'Tries again after a mistake' },
    ],
    topics_covered: told.topics,
    sample_questions: [told.question],
    user_testimonials: [
      {
        student_image_url: '',
        feedback: 'I showed it to my whole class.',
        student_name: 'Leo',
        student_details: 'Grade 4, Leeds',
      },
      {
        student_image_url: '',
        feedback: 'Too short! I want more.',
        student_name: 'Ana',
        student_details: 'Grade 5, York',
      },
    ],
  },
  course,
  user_program: {
    state: own.done ? 'STARTED' : '',
    is_assigned: own.done !== undefined,
    is_completed: false,
    is_recommended: own.is_recommended ?? false,
  },
  chapter: { sheets_progress: { total: 8, completed: own.done ?? 0 } },
  permissions: { can_assign: { access: true, code: '', reason: '' } },
});
export type Elective = ReturnType<typeof elective>;

export const electives = () => ({
  permissions: { is_course_curriculum_enabled: true },
  meta_data: {
    faqs: [
      { question: 'Are electives free?', answers: ['Yes.', 'They come with every plan.'] },
      { question: 'How many can we take?', answers: ['Three at the same time.'] },
      { question: 'Does a teacher help?', answers: ['Your own teacher sees every sheet, and helps in class.'] },
    ],
  },
  active_programs: [
    elective(
      'el-1',
      'Pocket money',
      LIFE,
      {
        picture: 'money-bag',
        about: 'Saving, spending and sharing: a month with your own budget.',
        topics: ['Budgets', 'Discounts', 'Saving'],
        question: 'A ball costs 12. How many weeks do you save 1.50?',
        grades: [4, 5, 6],
        hours: 10,
        enrolled: 2300,
      },
      { done: 3 },
    ),
  ],
  completed_programs: [] as Elective[],
  archieved_programs: [] as Elective[],
  unassigned_programs: [
    elective('el-2', 'Cooking by numbers', LIFE, {
      picture: 'pizza',
      about: 'Recipes for two, for five, for a whole class.',
      topics: ['Ratios', 'Weights', 'Time'],
      question: 'Pancakes for 4 need 3 eggs. How many for 12?',
      grades: [3, 4, 5],
      hours: 8,
      enrolled: 870,
    }),
    elective(
      'el-3',
      'Secret codes',
      PUZZLES,
      {
        picture: 'key',
        about: 'Write messages that only your friends can read.',
        topics: ['Ciphers', 'Keys'],
        question: 'What comes after A?',
        grades: [3, 4, 5],
        hours: 12,
        enrolled: 1200,
      },
      { is_recommended: true },
    ),
    elective('el-4', 'Magic squares', PUZZLES, {
      picture: 'crystal-ball',
      about: 'Rows, columns, diagonals: always the same sum.',
      topics: ['Sums', 'Patterns'],
      question: 'Which number belongs in the middle of a square of 1 to 9?',
      grades: [4, 5, 6, 7],
      hours: 6,
      enrolled: 640,
    }),
    elective(
      'el-5',
      'Paper bridges',
      MAKERS,
      {
        picture: 'castle',
        about: 'How much can one sheet of paper carry?',
        topics: ['Shapes', 'Forces', 'Measuring'],
        question: 'Which is stronger: a tube or a strip?',
        grades: [5, 6],
        hours: 9,
        enrolled: 410,
      },
      { is_recommended: true },
    ),
  ],
});
export type Electives = ReturnType<typeof electives>;
