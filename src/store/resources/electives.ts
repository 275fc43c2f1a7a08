/*
 * Reads a student's electives from the curriculum map and patches one program at a time. Both
 * calls go through `trel` with the enrolment id in the path. The four program lists of the answer
 * share one nested shape, so a change to `elective` reaches all of them.
 */
import type { Id } from '../../constants/records';
import { type Accepted, anything, flag, id, list, must, number, record, text, textOrNumber } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';

export const ACTIONS = actionTypes('ELECTIVES', ['GET', 'PATCH', 'INVALIDATE_ITEM']);

const testimonial = record({
  student_image_url: text,
  feedback: must(text),
  student_name: text,
  student_details: text,
});

/**
 * Of the top-level parts only `tov_program` is marked `must`. Code that reads the course, the
 * progress or the permissions has to allow for gaps.
 */
const elective = record({
  tov_program: must(
    record({
      id: must(id),
      name: text,
      description: text,
      detailed_description: text,
      image_url: text,
      rating: textOrNumber,
      duration: number,
      users_enrolled: number,
      grades: list(number),
      video_url: text,
      outcomes: list(record({ title: must(text), text })),
      topics_covered: list(text),
      sample_questions: list(text),
      user_testimonials: list(testimonial),
    }),
  ),
  course: record({ course_hashtag: text, course_name: text }),
  user_program: record({ state: text, is_assigned: flag, is_completed: flag, is_recommended: flag }),
  chapter: record({ sheets_progress: record({ total: number, completed: number }) }),
  permissions: record({ can_assign: record({ access: flag, code: text, reason: text }) }),
});
export type ElectiveRecord = Accepted<typeof elective>;

const electivesCurriculum = record({
  permissions: record({ is_course_curriculum_enabled: flag }),
  meta_data: record({ faqs: list(record({ question: must(text), answers: must(list(text)) })) }),
  active_programs: list(elective),
  completed_programs: list(elective),
  /** Spelled so by the service. */
  archieved_programs: list(elective),
  unassigned_programs: list(elective),
});
export type ElectivesCurriculum = Accepted<typeof electivesCurriculum>;

/**
 * The same for each student: only the enrolment id in the path tells one read from another.
 */
const STREAM = { course_stream: 'MATH', course_type: 'ELECTIVES' };

export const get = api.get(
  (enrolmentId) => trel`/students/${enrolmentId}/curriculum-map/?${STREAM}`,
  ACTIONS,
  electivesCurriculum,
);
/**
 * Only `programId` of the second argument goes into the path. The answer is taken as `anything`,
 * so the changed state comes from a new read: the `electives` row of `OUTDATES` marks these
 * records stale after the write.
 */
export const patch = api.patch(
  (enrolmentId, { programId }: { action: string; action_data: object; programId: Id }) =>
    trel`/students/${enrolmentId}/programs/${programId}`,
  ACTIONS,
  anything,
);

export const invalidateItem = (id: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { id } });
