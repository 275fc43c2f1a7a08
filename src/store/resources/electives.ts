import type { Id } from '../../constants/records';
import { actionTypes } from '../requests/actionTypes';
import { api, trel } from '../requests/api';

export const ACTIONS = actionTypes('ELECTIVES', ['GET', 'PATCH', 'INVALIDATE_ITEM']);

export type Elective = {
  tov_program: {
    id: Id;
    name: string;
    description: string;
    detailed_description: string;
    image_url: string;
    rating: number;
    duration: number;
    users_enrolled: number;
    grades: number[];
    video_url: string;
    outcomes: { title: string; text: string }[];
    topics_covered: string[];
    sample_questions: string[];
    user_testimonials: {
      student_image_url: string;
      feedback: string;
      student_name: string;
      student_details: string;
    }[];
  };
  course: { course_hashtag: string; course_name: string };
  user_program: { state: string; is_assigned: boolean; is_completed: boolean; is_recommended: boolean };
  chapter: { sheets_progress: { total: number; completed: number } };
  permissions: { can_assign: { access: boolean; code: string; reason: string } };
};

export type Electives = {
  permissions: { is_course_curriculum_enabled: boolean };
  meta_data: { faqs: { question: string; answers: string[] }[] };
  active_programs: Elective[];
  completed_programs: Elective[];
  /** Spelled so by the service. */
  archieved_programs: Elective[];
  unassigned_programs: Elective[];
};

const STREAM = { course_stream: 'MATH', course_type: 'ELECTIVES' };

export const get = api.get<Electives>(
  (enrolmentId) => trel`/students/${enrolmentId}/curriculum-map/?${STREAM}`,
  ACTIONS,
);
export const patch = api.patch<object, { action: string; action_data: object; programId: Id }>(
  (enrolmentId, { programId }) => trel`/students/${enrolmentId}/programs/${programId}`,
  ACTIONS,
);

export const invalidateItem = (id: Id) => ({ type: ACTIONS.INVALIDATE_ITEM, payload: { id } });
