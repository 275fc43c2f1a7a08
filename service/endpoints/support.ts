import { Refusal } from '../core/answers.ts';
import { byAction, type Call, main } from '../core/endpoint.ts';

const CATEGORIES = [
  { category: 'Classes', sub_category: 'Teacher was late' },
  { category: 'App', sub_category: 'Login' },
  { category: 'Classes', sub_category: 'Change time' },
];

/** What parents ask of the people behind the classes. */
export const support = main({
  'GET /students/{st}/ticket-categories/': () => CATEGORIES,
  'PATCH /students/{st}/ticket/': ({ data, child, body }: Call<{ category: string; sub_category: string }>) => {
    if (!body.category || !body.sub_category) throw new Refusal(400, 'Choose what it is about');
    data.tickets.push({ student_id: child.id, category: body.category, sub_category: body.sub_category });
  },
  'PATCH /students/{st}/course/{course}': byAction({
    update_slot_preferences: ({ child, params }) => {
      const courses = child.enrolled_courses ?? [];
      const course = courses.find((one) => one.id === params.course);
      if (!course) throw new Refusal(404, 'No such course');
      course.course_activation_status = 'awaiting_teacher_activation';
      child.enrolled_courses_awaiting_preferences = courses.some(
        (one) => one.course_activation_status === 'awaiting_parent_preferences',
      );
      const { id, course_activation_status } = course;
      return { id, student_id: child.intel_enrollment_id, course_activation_status };
    },
  }),
});
