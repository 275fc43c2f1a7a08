/*
 * Holds the texts and prices for three pages, `home`, `math` and `coding`. The stories, questions
 * and prices are built once when the module loads, so the helpers `picture` and `plan` and the
 * list `EXTRAS` must stand above the constants that use them. `learnPages` then puts the pages
 * together: the two course pages take over the four lists of `home` and add a curriculum and
 * prices. Those lists are shared and not copied, so changing one in place would show on all three
 * pages.
 */
import { HERE } from '../core/origins.ts';

// What parents read before they decide: the learn tab of a child without classes, and a page for each course.

const picture = (name: string) => `${HERE}/pic/${name}.png`;

/**
 * `grade` is a number and can be 0, as for Nico, so a check for a missing grade must not treat 0
 * as absent.
 */
const parentStories = [
  {
    name: 'Meera Nair',
    relation: 'mother',
    student_name: 'Tara Nair',
    grade: 4,
    testimonial: 'She used to cry over fractions. Last week she cut the birthday cake and told us who gets how much.',
    photo: picture('parent-meera'),
  },
  {
    name: 'Daniel Whitcombe',
    relation: 'father',
    student_name: 'Oscar Whitcombe',
    grade: 2,
    testimonial: 'I can hear him laugh through the door. It’s a maths class.',
    photo: picture('parent-daniel'),
  },
  {
    name: 'Grace Ofori',
    relation: 'mother',
    student_name: 'Ama Ofori',
    grade: 7,
    testimonial:
      'We had tried two tutors. This teacher noticed in the first hour that Ama had never really understood division, and went back to it.',
    photo: picture('parent-grace'),
  },
  {
    name: 'Luis Cabrera',
    relation: 'father',
    student_name: 'Nico Cabrera',
    grade: 0,
    testimonial: 'He counts the stairs, the peas and the cars. In the evening we are tired, he isn’t.',
    photo: picture('parent-luis'),
  },
];

/**
 * Here `name` is the child, while in the parents' stories it is the parent and the child stands in
 * `student_name`. Code that shows both lists can't treat the field alike.
 */
const studentStories = [
  {
    name: 'Leo',
    grade: 6,
    headline: 'Won the town’s maths contest',
    story: 'Leo wanted to stop in his second month, as every question had another behind it. Now he writes his own.',
    photo: picture('leo'),
  },
  {
    name: 'Zoya',
    grade: 3,
    headline: 'Explains times tables to her brother',
    story: 'Her teacher never told her an answer. “So I had to find a way that I can remember,” says Zoya.',
    photo: picture('zoya'),
  },
  {
    name: 'Kofi',
    grade: 9,
    headline: 'From a fail to the top ten of his year',
    story: 'It began with one gap in grade 5. They closed it, and the next one, and the next.',
    photo: picture('kofi'),
  },
];

/**
 * `experience` can be 1, as for Arjun, so a text built around the number has to manage the
 * singular too.
 */
const teacherStories = [
  {
    name: 'Nina Paul',
    photo: picture('teacher-nina'),
    experience: 9,
    no_of_students: 214,
    qualification: 'MSc Mathematics',
    teaching_style: 'I ask, and then I count to ten before I say anything. The best ideas come at eight.',
  },
  {
    name: 'Arjun Sethi',
    photo: picture('teacher-arjun'),
    experience: 1,
    no_of_students: 12,
    qualification: 'BEd, primary school',
    teaching_style: 'A mistake is a good start. We look at it together until it tells us something.',
  },
  {
    name: 'Helen Marsh',
    photo: picture('teacher-helen'),
    experience: 16,
    no_of_students: 388,
    qualification: 'BSc Physics, teacher training',
    teaching_style: 'If I can’t draw it, I haven’t understood it. So we draw a lot.',
  },
  {
    name: 'Samuel Osei',
    photo: picture('teacher-samuel'),
    experience: 5,
    no_of_students: 97,
    qualification: 'MA Education',
    teaching_style: 'Football, baking, dinosaurs: I start with what the child talks about anyway.',
  },
];

/**
 * Questions are plain text, but answers are HTML with paragraphs, lists, bold words and links.
 * Shown as plain text they would reveal their tags, and a bare < or & in a new answer has to be
 * escaped.
 */
const faq = [
  {
    question: 'How long is a class?',
    answer: '<p>A class takes <b>60 minutes</b>. For the youngest we put a short break in the middle.</p>',
  },
  {
    question: 'What do we need for it?',
    answer:
      '<p>Not much:</p><ul><li>a laptop or a tablet with a <b>camera</b></li><li>a quiet corner</li><li>paper and a pencil</li></ul>',
  },
  {
    question: 'Do I have to sit beside my child?',
    answer:
      '<p>No. In the first class it helps to be near by for the microphone. After that, most children want to be alone with their teacher.</p>',
  },
  {
    question: 'Can we change the teacher?',
    answer:
      '<p>Yes, at any time and without a reason. Write to us in the app, and the next class is with another one.</p>',
  },
  {
    question: 'What if we miss a class?',
    answer:
      '<p>Move it in the app up to two hours before it begins. <b>It isn’t lost.</b> If something comes up later than that, tell your teacher in the chat.</p>',
  },
  {
    question: 'Does it fit what they do at school?',
    answer:
      '<p>We begin where your child is, and keep an eye on what the school is doing. <a href="https://www.tovalen.example/curriculum">The whole curriculum</a> is on our site.</p>',
  },
  {
    question: 'Is the free class really free?',
    answer:
      '<p>Yes. You leave no card number, and nothing starts by itself afterwards. You get a short report, also if you don’t go on.</p>',
  },
  {
    question: 'Whom can I ask?',
    answer:
      '<p>Us. Write to <a href="mailto:hello@tovalen.example">hello@tovalen.example</a> or call <a href="tel:+442079460123">020 7946 0123</a>; somebody picks up until nine in the evening.</p>',
  },
];

/**
 * The order matters, as a plan includes the first so many entries. A new one near the top would
 * push `modules_application` out of the plan with 8, and `dedicated_relationship_manager` out of
 * the plan with 10. Add at the end, and raise the count of a plan that should include it.
 */
const EXTRAS = [
  'complete_homework_help',
  'teacher_selection',
  'learning_identification',
  'learning_development',
  'learning_evolution',
  'competitive_preparation',
  'games_logical_reasoning',
  'modules_application',
  'parent_tutor_meetings',
  'dedicated_relationship_manager',
];

/**
 * Counts four weeks to a month, so 12 months with 2 classes a week give 12 * 2 * 4 = 96 classes.
 * Each extra becomes a key of its own: with `extras` at 1, `complete_homework_help` is true and
 * the other nine are false, not missing. These keys are spread in last, so an extra named like a
 * field above it would overwrite that field.
 */
const plan = (name: string, months: number, perWeek: number, ratio: string, extras: number) => ({
  name,
  no_of_months: months,
  class_frequency_per_week: perWeek,
  student_teacher_ratio: ratio,
  no_of_classes: months * perWeek * 4,
  ...Object.fromEntries(EXTRAS.map((extra, index) => [extra, index < extras])),
});

/**
 * Both groups have the same `class_duration`, so it can't serve as a key to tell them apart. The
 * three plans come to 8, 96 and 144 classes.
 */
const pricing = [
  { class_duration: 60, plans: [plan('Starter', 1, 2, '1:4', 1), plan('School year', 12, 2, '1:1', 8)] },
  { class_duration: 60, plans: [plan('School year plus', 12, 3, '1:1', 10)] },
];

/**
 * A page by itself, and also spread into the two course pages, so a list added here appears on all
 * three unless a course page sets the same key after the spread.
 */
const home = { parent_stories: parentStories, student_stories: studentStories, teacher_stories: teacherStories, faq };
/**
 * Stands beside each course page's own `curriculum`, which has two shapes: plain strings for
 * `math`, and courses with chapters for `coding`. There the class ranges follow each other without
 * a gap and end at `no_of_classes`, such as 1-8, 9-16 and 17-24 for 24 classes.
 */
const detailed_curriculum = 'https://www.tovalen.example/curriculum';

/** By the query's `page`. */
export const learnPages = () => ({
  home,
  math: {
    ...home,
    detailed_curriculum,
    pricing,
    curriculum: [
      'Numbers up to a million',
      'Adding and taking away',
      'Times tables that stick',
      'Sharing fairly',
      'Fractions',
      'Shapes and symmetry',
      'Time and money',
      'Measuring the world',
      'Charts',
    ],
  },
  coding: {
    ...home,
    detailed_curriculum,
    pricing,
    curriculum: [
      {
        course_name: 'First blocks',
        illustration_url: picture('course-blocks'),
        no_of_classes: 24,
        chapters: [
          { chapter_name: 'A story that moves', class_range: '1-8' },
          { chapter_name: 'Loops: again, again, again', class_range: '9-16' },
          { chapter_name: 'My first game', class_range: '17-24' },
        ],
        certification: 'Game maker',
      },
      {
        course_name: 'Games with rules',
        illustration_url: picture('course-rules'),
        no_of_classes: 48,
        chapters: [
          { chapter_name: 'Points, lives and levels', class_range: '1-20' },
          { chapter_name: 'Opponents that think', class_range: '21-48' },
        ],
        certification: 'Game designer',
      },
      {
        course_name: 'Apps for the phone',
        illustration_url: picture('course-apps'),
        no_of_classes: 48,
        chapters: [
          { chapter_name: 'Buttons and pages', class_range: '1-16' },
          { chapter_name: 'An app that remembers', class_range: '17-36' },
          { chapter_name: 'An app for somebody else', class_range: '37-48' },
        ],
        certification: 'App developer',
      },
      {
        course_name: 'Python',
        illustration_url: picture('course-python'),
        no_of_classes: 96,
        chapters: [
          { chapter_name: 'From blocks to words', class_range: '1-24' },
          { chapter_name: 'Data and charts', class_range: '25-60' },
          { chapter_name: 'A project of one’s own', class_range: '61-96' },
        ],
        certification: '',
      },
    ],
    pointers: [
      'Cut a big problem into <b>small steps</b>',
      'Find a <b>mistake</b> without losing heart',
      'Build <b>games and apps</b> that others want to try',
      'Read <a href="https://www.tovalen.example/learn/real-code/">real code</a>, and change it',
    ],
    projects: ['space', 'snake', 'quiz', 'maze', 'piano', 'weather'].map((name) => picture(`project-${name}`)),
  },
});
