export type ParentStory = {
  name: string;
  relation: string;
  student_name: string;
  grade: number;
  testimonial: string;
  photo: string;
};
export type StudentStory = { name: string; grade: number; headline: string; story: string; photo: string };
export type TeacherStory = {
  name: string;
  photo: string;
  experience: number;
  no_of_students: number;
  qualification: string;
  teaching_style: string;
};
/** `answer` is HTML. */
export type Faq = { question: string; answer: string };

export type PricingPlan = {
  name: string;
  no_of_months: number;
  class_frequency_per_week: number;
  student_teacher_ratio: string;
  no_of_classes: number;
  complete_homework_help: boolean;
  teacher_selection: boolean;
  learning_identification: boolean;
  learning_development: boolean;
  learning_evolution: boolean;
  competitive_preparation: boolean;
  games_logical_reasoning: boolean;
  modules_application: boolean;
  parent_tutor_meetings: boolean;
  dedicated_relationship_manager: boolean;
};

export type CodingCourse = {
  course_name: string;
  illustration_url: string;
  no_of_classes: number;
  chapters: { chapter_name: string; class_range: string }[];
  certification: string;
};

/** The learn tab of a child who is not enrolled, and the two course pages. */
export type CoursePage = {
  parent_stories: ParentStory[];
  student_stories: StudentStory[];
  teacher_stories: TeacherStory[];
  faq: Faq[];
  detailed_curriculum?: string | null;
  /** Chapters of the maths page, courses of the coding page. */
  curriculum?: string[] | CodingCourse[];
  /** For two classes a week, then for three. */
  pricing: { class_duration: number; plans: PricingPlan[] }[];
  /** Coding page only; HTML. */
  pointers?: string[];
  projects?: string[];
};
