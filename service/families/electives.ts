/*
 * Builds a catalogue of twelve electives and wraps it with permissions and a few questions and
 * answers. Each entry is written as a short `Told`, which `elective` turns into a nested record,
 * filling in what was left out. `electives` makes new program records on each call, so one caller
 * can move or change a program without touching another's list. The course constants and `FREE`
 * are the exception: the records point to the same objects, so these must not be changed in place.
 */
import { HERE } from '../core/origins.ts';

type Course = { course_hashtag: string; course_name: string };
/**
 * Each hashtag is the course name with its spaces taken out. The electives of one course point to
 * the same constant, so a course is renamed in one place.
 */
const LIFE: Course = { course_hashtag: 'MathInLife', course_name: 'Math In Life' };
const DATA: Course = { course_hashtag: 'DataScience', course_name: 'Data Science' };
const RUSSIAN: Course = { course_hashtag: 'RussianMath', course_name: 'Russian Math' };
const OLYMPIAD: Course = { course_hashtag: 'OlympiadMath', course_name: 'Olympiad Math' };

type Testimonial = { student_image_url: string; feedback: string; student_name: string; student_details: string };

/**
 * Leaves the picture address empty, so a testimonial made here brings only the words, a name and
 * details such as 'Grade 5, Bath'.
 */
const says = (feedback: string, student_name: string, student_details: string): Testimonial => ({
  student_image_url: '',
  feedback,
  student_name,
  student_details,
});

/**
 * What has to be written by hand for an elective. Fields with a question mark may be left out;
 * `elective` then puts a default in their place, so the finished records have the same keys.
 */
type Told = {
  picture: string;
  /**
   * Used twice: alone as the short description, and again as the beginning of the detailed one.
   * `more` should therefore carry on from it and not repeat it.
   */
  about: string;
  /**
   * May be empty, as for el-10; the detailed description is then `about` with one space after it.
   */
  more: string;
  topics: string[];
  /**
   * Pairs keep the entries short; `elective` turns ['Logic', 'Thinks in steps'] into an object
   * with `title` and `text`.
   */
  outcomes: [title: string, text: string][];
  questions?: string[];
  testimonials?: Testimonial[];
  grades: number[];
  hours: number;
  enrolled: number;
  /**
   * 4.8 when left out; el-2 sets 4.6 and el-7 sets 4.9. A rating of 0 would be kept, as `??`
   * replaces only null and undefined.
   */
  rating?: number;
  /**
   * Three cases: left out gives 8 sheets with none completed, null stays null as for el-4, and an
   * object is taken as it is, such as 2 of 8 for el-3.
   */
  sheets?: { total: number; completed: number } | null;
  recommended?: boolean;
};

/**
 * One object for all electives: setting `access` through one record's `can_assign` would change it
 * for the others, and for later calls too.
 */
const FREE = { access: true, code: '', reason: '' };

/**
 * Turns one `Told` into a full record. The child's side starts unassigned and not completed,
 * whatever the sheets say: el-3 has two completed sheets and is still unassigned. `sheets` is
 * compared with undefined because `??` would also replace the null of el-4 with the default of 8
 * sheets.
 */
const elective = (id: string, name: string, course: Course, told: Told) => ({
  tov_program: {
    id,
    name,
    description: told.about,
    detailed_description: `${told.about} ${told.more}`,
    image_url: `${HERE}/pic/elective-${told.picture}.png`,
    rating: told.rating ?? 4.8,
    duration: told.hours,
    users_enrolled: told.enrolled,
    grades: told.grades,
    video_url: `${HERE}/video.html`,
    outcomes: told.outcomes.map(([title, text]) => ({ title, text })),
    topics_covered: told.topics,
    sample_questions: told.questions ?? [],
    user_testimonials: told.testimonials ?? [],
  },
  course,
  user_program: { state: '', is_assigned: false, is_completed: false, is_recommended: told.recommended ?? false },
  chapter: { sheets_progress: told.sheets === undefined ? { total: 8, completed: 0 } : told.sheets },
  permissions: { can_assign: FREE },
});
/**
 * Taken from the function, so a field added in `elective` reaches the type by itself. `electives`
 * uses it to say what its empty lists may hold.
 */
export type Elective = ReturnType<typeof elective>;

/**
 * A function and not a constant, so that each call gives new records. The list is grouped by
 * course: el-1 to el-4 are Math In Life, el-5 to el-7 Data Science, el-8 to el-10 Russian Math,
 * and the last two Olympiad Math.
 */
const OFFERED = () => [
  elective('el-1', 'Pocket money', LIFE, {
    picture: 'money-bag',
    about: 'Saving, spending and sharing: a month with your own budget.',
    more: 'You plan what comes in and what goes out, hunt for the best price, and find out why ten per cent off is not always a bargain. In the last week you save up for something you really want, and work out the day on which you can buy it.',
    topics: ['Budgets', 'Discounts', 'Interest', 'Saving'],
    outcomes: [
      ['Planning', 'Makes a budget, and keeps to it'],
      ['Percentages', 'Compares prices without a calculator'],
    ],
    questions: [
      'A ball costs 12. You save 1.50 a week. How many weeks do you need?',
      'Which is cheaper: 20 % off, or three for the price of two?',
    ],
    testimonials: [says('I bought my own skateboard. It took eleven weeks!', 'Maya', 'Grade 5, Bath')],
    grades: [4, 5, 6],
    hours: 10,
    enrolled: 2300,
  }),
  elective('el-2', 'Cooking by numbers', LIFE, {
    picture: 'pizza',
    about: 'Recipes for two, for five, for a whole class.',
    more: 'Halve an egg, double a cake and find out why the big pizza is the better deal.',
    topics: ['Ratios', 'Weights', 'Time'],
    outcomes: [['Proportion', 'Scales any recipe up or down']],
    questions: ['Pancakes for 4 need 3 eggs. How many for 12?'],
    grades: [3, 4, 5],
    hours: 8,
    enrolled: 870,
    rating: 4.6,
  }),
  elective('el-3', 'Secret codes', LIFE, {
    picture: 'key',
    about: 'Write messages that only your friends can read.',
    more: 'For two thousand years people have hidden their messages in numbers, and others have found them out. You learn three famous ciphers, break each of them, and build one of your own. In the end your class tries to read your letter. Will they?',
    topics: ['Ciphers', 'Keys'],
    outcomes: [['Logic', 'Thinks in steps']],
    questions: ['What comes after A?', 'DBU is written for CAT. How do you write DOG?'],
    testimonials: [
      says('My sister still can’t read my diary.', 'Leo', 'Grade 4, Leeds'),
      says('Too short! I want more.', 'Ana', 'Grade 5, York'),
      says('We use my cipher for the whole football team now.', 'Tom', 'Grade 4, Ely'),
      says('The wheel that we built from paper was the best.', 'Zoe', 'Grade 3, Hull'),
      says('Now I know why it is called a key.', 'Max', 'Grade 5, Ware'),
    ],
    grades: [3, 4, 5],
    hours: 12,
    enrolled: 1200,
    sheets: { total: 8, completed: 2 },
    recommended: true,
  }),
  elective('el-4', 'Maths of a sneeze', LIFE, {
    picture: 'microbe',
    about: 'How one cold becomes a hundred, and how soap stops it.',
    more: 'A game of doubling, with dice in place of germs.',
    topics: ['Doubling', 'Curves', 'Chance'],
    outcomes: [['Growth', 'Knows how quickly doubling runs away']],
    grades: [6, 7, 8],
    hours: 6,
    enrolled: 410,
    sheets: null,
  }),
  elective('el-5', 'Charts that tell the truth', DATA, {
    picture: 'bar-chart',
    about: 'Draw what numbers say, and catch the charts that lie.',
    more: 'You count, draw and compare, and look at adverts with new eyes: where does the axis begin, and what was left out?',
    topics: ['Bar charts', 'Line charts', 'Scales'],
    outcomes: [
      ['A sharp eye', 'Sees when a chart misleads'],
      ['Clear drawing', 'Picks the right chart for a question'],
    ],
    questions: ['Two bars: 98 and 100. How can one look twice as high?'],
    testimonials: [says('I found two wrong charts in the newspaper.', 'Ivy', 'Grade 6, Deal')],
    grades: [5, 6, 7],
    hours: 10,
    enrolled: 960,
    recommended: true,
  }),
  elective('el-6', 'Rings that overlap', DATA, {
    picture: 'puzzle-piece',
    about: 'Who likes dogs, who likes cats, and who likes both?',
    more: 'Sorting with Venn diagrams, from your class to the animals of a whole zoo.',
    topics: ['Sets', 'Venn diagrams'],
    outcomes: [['Order', 'Sorts by two questions at once']],
    questions: ['12 like dogs, 9 like cats, 4 like both. How many children are there?'],
    grades: [3, 4],
    hours: 5,
    enrolled: 530,
  }),
  elective('el-7', 'Data detectives', DATA, {
    picture: 'detective',
    about: 'A case, a table full of clues, and one right answer.',
    more: 'Who took the cup? You read tables, look for what doesn’t fit, and learn to say how sure you are.',
    topics: ['Tables', 'Averages', 'Inference'],
    outcomes: [['Inference', 'Draws careful conclusions from numbers']],
    testimonials: [says('I knew it was the caretaker!', 'Finn', 'Grade 7, Rye')],
    grades: [6, 7, 8],
    hours: 12,
    enrolled: 1480,
    rating: 4.9,
  }),
  elective('el-8', 'Odd or even?', RUSSIAN, {
    picture: 'balance-scale',
    about: 'Puzzles that look impossible, until you ask one small question.',
    more: 'Parity is the quickest trick in mathematics: no long sums, just one good idea.',
    topics: ['Parity', 'Proof'],
    outcomes: [['Elegance', 'Looks for the short way first']],
    questions: ['Can you pay 25 with ten coins of 1, 3 and 5?'],
    grades: [5, 6, 7],
    hours: 8,
    enrolled: 720,
  }),
  elective('el-9', 'Pigeons and their holes', RUSSIAN, {
    picture: 'bird',
    about: 'Why two people in London have exactly as many hairs as each other.',
    more: 'One simple rule solves problems that seem to need a computer.',
    topics: ['The pigeonhole principle', 'Counting'],
    outcomes: [['Proof', 'Can say why something must be so']],
    questions: ['Socks in two colours lie in the dark. How many do you take to have a pair?'],
    grades: [6, 7, 8, 9],
    hours: 9,
    enrolled: 350,
  }),
  elective('el-10', 'Knights and liars', RUSSIAN, {
    picture: 'thinking-face',
    about: 'One always lies, one never does. Whom do you ask the way?',
    more: '',
    topics: ['Truths and lies', 'Logic'],
    outcomes: [['Logic', 'Follows a thought to its end']],
    grades: [4, 5, 6],
    hours: 6,
    enrolled: 1110,
  }),
  elective('el-11', 'What comes next?', OLYMPIAD, {
    picture: 'input-numbers',
    about: 'Number series, from easy to fiendish.',
    more: 'Training for the first round of a maths olympiad, ten series a week.',
    topics: ['Number series', 'Differences'],
    outcomes: [['Patterns', 'Finds the rule behind a series']],
    questions: ['2, 6, 12, 20, 30, ...', '1, 1, 2, 3, 5, ...', '1, 11, 21, 1211, ...'],
    grades: [4, 5, 6, 7],
    hours: 14,
    enrolled: 3200,
    recommended: true,
  }),
  elective('el-12', 'Left, right and round the corner', OLYMPIAD, {
    picture: 'world-map',
    about: 'Find your way by directions, turns and folded paper.',
    more: 'Half of every olympiad paper has no numbers in it at all. This is the half that you practise here.',
    topics: ['Direction sense', 'Non-verbal patterns'],
    outcomes: [['Space', 'Turns shapes in the mind']],
    questions: ['You face north, turn right twice and left once. Where do you look?'],
    grades: [6],
    hours: 10,
    enrolled: 640,
  }),
];

/**
 * The twelve programs start in `unassigned_programs`, and the other three lists start empty. The
 * casts give those lists an element type; an empty literal alone doesn't tell TypeScript that an
 * `Elective` may be added later.
 */
export const electives = () => ({
  permissions: { is_course_curriculum_enabled: true },
  meta_data: {
    faqs: [
      { question: 'Are electives free?', answers: ['Yes.', 'They come with every plan of 12 months or more.'] },
      { question: 'How many can we take?', answers: ['Three at the same time.'] },
      { question: 'Does a teacher help?', answers: ['Your own teacher sees every sheet, and helps in class.'] },
    ],
  },
  active_programs: [] as Elective[],
  completed_programs: [] as Elective[],
  archieved_programs: [] as Elective[],
  unassigned_programs: OFFERED(),
});
export type Electives = ReturnType<typeof electives>;
