/*
 * Serves the moving of classes: what can be moved, the move itself, the moves made so far and the
 * terms. Reads and moves share the record that classesOf finds under the child's enrolment id, so
 * a move shows in the next answer. The calendar range is in seconds, while the clock's now is in
 * milliseconds.
 */
import { Refusal } from '../core/answers.ts';
import { refusePast } from '../core/clock.ts';
import { type Call, main } from '../core/endpoint.ts';
import { newId } from '../core/memory.ts';
import { type Reschedules, terms } from '../families/reschedules.ts';

/**
 * These arrays are shared by the children without a record, so nothing may write to them. move
 * keeps to that: with no courses listed, it refuses before it reaches its pushes.
 */
const NONE: Omit<Reschedules, 'calendar_range'> = { student_courses: [], slots: [], reschedules: [], history: [] };

const classesOf = ({ data, child, now }: Call<unknown>): Reschedules =>
  data.reschedules[child.intel_enrollment_id] ?? {
    ...NONE,
    calendar_range: { min_ts: Math.floor(now / 1000), max_ts: Math.floor(now / 1000) },
  };

type Wish = { student_course_id: string; date: number };

/** Each class is moved once, and costs its course a unit. */
function move(call: Call<{ data?: Wish[]; reason?: string }>) {
  const { child, body, memory } = call;
  const { student_courses, calendar_range, reschedules, history } = classesOf(call);
  const wishes = body.data ?? [];
  if (!child.is_student_reschedule_enabled) throw new Refusal(403, 'Ask your teacher to move the class');
  if (!wishes.length || !body.reason) throw new Refusal(400, 'Choose a class, and tell why');
  // All wishes are checked before the first one is carried out, so a refusal half way leaves
  // units, reschedules and history as they were.
  for (const { student_course_id, date } of wishes) {
    refusePast(call, date);
    const isMoved = reschedules.some(
      (one) => one.student_course_id === student_course_id && one.class_start_date_time === date,
    );
    const course = student_courses.find(({ id }) => id === student_course_id);
    // Counts the course's wishes in this request, since units are taken only later. With 1 unit
    // left and two wishes, wanted is 2 and the whole request is refused.
    const wanted = wishes.filter((one) => one.student_course_id === student_course_id).length;
    if (isMoved || date < calendar_range.min_ts || !course || course.reschedule_info.available_units < wanted)
      throw new Refusal(400, 'This class can’t be moved any more.');
  }
  for (const { student_course_id, date } of wishes) {
    const course = student_courses.find(({ id }) => id === student_course_id);
    if (course) course.reschedule_info.available_units -= 1;
    reschedules.push({ student_course_id, class_start_date_time: date });
    const teacher = child.enrolled_courses?.find(({ id }) => id === student_course_id)?.teacher;
    history.unshift({
      id: newId(memory, 'r'),
      date,
      class_start_time: date,
      class_duration: 45,
      teacher_info: { name: [teacher?.first_name, teacher?.last_name].filter(Boolean).join(' ') },
      student_course_info: { course: { stream: course?.course.type.toUpperCase() ?? '' } },
    });
  }
}

export const reschedules = main({
  'GET /students/{enr}/reschedule-slots/': (call) => {
    const { history, ...slots } = classesOf(call);
    return slots;
  },
  'POST /students/{enr}/student-reschedules/': move,
  'GET /students/{enr}/student-reschedules': (call) => classesOf(call).history,
  'GET /students/{enr}/student-reschedule-config': () => terms,
});
