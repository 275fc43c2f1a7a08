/*
 * Reads a student's details from the main service, with the page and an optional version in the
 * query. The answer goes through `trelDetails`, which hands each story, plan and course to a
 * record shape of its own. One shape serves the home, maths and coding pages, so a caller has to
 * expect that parts of it are absent. `must` marks what an entry cannot do without.
 */
import { type Accepted, flag, list, must, number, record, type Shape, text, UNFIT } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('TREL_DETAILS', ['GET']);

/**
 * A parent's story hangs on its testimonial and may lack a name; the two shapes below need the
 * name instead.
 */
const parentStory = record({
  name: text,
  relation: text,
  student_name: text,
  grade: number,
  testimonial: must(text),
  photo: text,
});
const studentStory = record({
  name: must(text),
  grade: number,
  headline: text,
  story: text,
  photo: text,
});
const teacherStory = record({
  name: must(text),
  photo: text,
  experience: number,
  no_of_students: number,
  qualification: text,
  teaching_style: text,
});

const plan = record({
  name: text,
  no_of_months: number,
  class_frequency_per_week: number,
  student_teacher_ratio: text,
  no_of_classes: number,
  complete_homework_help: flag,
  teacher_selection: flag,
  learning_identification: flag,
  learning_development: flag,
  learning_evolution: flag,
  competitive_preparation: flag,
  games_logical_reasoning: flag,
  modules_application: flag,
  parent_tutor_meetings: flag,
  dedicated_relationship_manager: flag,
});

const codingCourse = record({
  course_name: must(text),
  illustration_url: text,
  no_of_classes: number,
  chapters: list(record({ chapter_name: must(text), class_range: text })),
  certification: text,
});
export type CodingCourse = Accepted<typeof codingCourse>;

/** Chapters of the maths page, courses of the coding page. */
const chapterOrCourse: Shape<string | CodingCourse> = (value) => {
  // Text is tried first: "Fractions" is kept as it is, while { course_name: "Loops" } is unfit as
  // text and is then read as a course. For a value that is neither, the verdict of `codingCourse`
  // stands.
  const chapter = text(value);
  return chapter === UNFIT ? codingCourse(value) : chapter;
};

/** The learn tab of a child who is not enrolled, and the two course pages. */
const trelDetails = record({
  parent_stories: list(parentStory),
  student_stories: list(studentStory),
  teacher_stories: list(teacherStory),
  /** `answer` is HTML. */
  faq: list(record({ question: must(text), answer: must(text) })),
  detailed_curriculum: text,
  curriculum: list(chapterOrCourse),
  /** For two classes a week, then for three. */
  pricing: list(record({ class_duration: number, plans: must(list(plan)) })),
  /** Coding page only; HTML. */
  pointers: list(text),
  projects: list(text),
});
export type TrelDetails = Accepted<typeof trelDetails>;

/**
 * Without `as const` the page would widen to string, which the query of `get` does not take.
 */
export const HOME_PAGE = { page: 'home' } as const;
export const get = api.get(
  (studentId, query: { page: 'home' | 'math' | 'coding'; version?: string }) =>
    main`/students/${studentId}/details?${query}`,
  ACTIONS,
  trelDetails,
);
