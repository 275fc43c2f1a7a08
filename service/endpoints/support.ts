/*
 * Takes what parents send to the staff: photos of homework, tickets and new weekly hours. Each
 * handler checks its input before it writes to the data, so a refused request changes nothing
 * there. A repeated homework question gets the first answer again, while each ticket is stored
 * anew.
 */
import { Refusal } from '../core/answers.ts';
import { refusePast } from '../core/clock.ts';
import { byAction, type Call, main } from '../core/endpoint.ts';
import { keepUpload } from '../core/memory.ts';
import { childrenOf } from '../core/records.ts';

const about = (category: string, sub_category: string) => ({ category, sub_category });
const CATEGORIES = [
  about('Classes', 'Teacher was late'),
  about('App', 'Login'),
  about('Payments', 'Charged twice'),
  about('Classes', 'Change time'),
  about('Homework', 'A sheet does not open'),
  about('App', 'The app closes by itself'),
  about('Classes', 'Sound or picture'),
  about('Payments', 'Renew or change the plan'),
];

type Question = {
  homework_id: string;
  teacher_id: string;
  channel_id: string;
  problem_description?: string;
  student_id: string;
  files?: File | File[];
};

/** Keeps the photos, and tells where they are. */
function askAboutHomework({ memory, data, parent, body }: Call<Question>) {
  const { homework_id, teacher_id, channel_id, student_id } = body;
  // student_id in this request is the enrolment id, not child.id, and is compared as text. Only
  // the asking parent's children are searched.
  const child = childrenOf(data, parent.id).find((one) => String(one.intel_enrollment_id) === student_id);
  if (!child) throw new Refusal(403, 'Not allowed');
  // files may be missing, one file or a list; all three become a flat list, and what isn't a File
  // is dropped.
  const photos = [body.files ?? []].flat().filter((one) => one instanceof File);
  // The channel joins teacher and parent: teacher t-7 and parent 12 need t-7_12. A repeat needs
  // its photos as well, since this check comes before the search for a held question.
  if (!homework_id || channel_id !== `${teacher_id}_${parent.id}` || !photos.length)
    throw new Refusal(400, 'The question is not complete');
  // A question keeps its id: whoever has missed the answer asks again.
  const held = data.homework.find((one) => one.homework_id === homework_id);
  if (held) return { homework_id, problem_image_urls: held.problem_image_urls };
  const problem_image_urls = photos.map((photo) => keepUpload(memory, photo));
  // files is taken out so that the record holds where the photos are instead of the File objects.
  const { files, ...question } = body;
  data.homework.push({ ...question, problem_image_urls });
  return { homework_id, problem_image_urls };
}

type WeeklyHours = { action_data: { slot_preferences: { start_date: number } } };

/** What parents ask of the people behind the classes. */
export const support = main({
  'POST /student-homework-requests/': askAboutHomework,
  'GET /students/{st}/ticket-categories/': () => CATEGORIES,
  'PATCH /students/{st}/ticket/': ({ data, child, body }: Call<{ category: string; sub_category: string }>) => {
    if (!body.category || !body.sub_category) throw new Refusal(400, 'Choose what it is about');
    data.tickets.push({ student_id: child.id, category: body.category, sub_category: body.sub_category });
  },
  'PATCH /students/{st}/course/{course}': byAction({
    update_slot_preferences: (call: Call<WeeklyHours>) => {
      const { child, params, body } = call;
      refusePast(call, body.action_data.slot_preferences.start_date);
      const courses = child.enrolled_courses ?? [];
      const course = courses.find((one) => String(one.id) === params.course);
      if (!course) throw new Refusal(404, 'No such course');
      // course is the object in the child's own list, so the new status stays with the child. It
      // must be set before the flag below is worked out, which looks at the status of the courses.
      course.course_activation_status = 'awaiting_teacher_activation';
      // Until the teacher has activated the last one.
      child.enrolled_courses_awaiting_preferences = courses.some((one) =>
        one.course_activation_status?.startsWith('awaiting_'),
      );
      const { id, course_activation_status } = course;
      return { id, student_id: child.intel_enrollment_id, course_activation_status };
    },
  }),
});
