/*
 * Builds the timetable data for moving classes, with all times counted from the given Today. Each
 * enrolment has its courses, the slots in which they take place and a history of moved classes.
 * Slots name their course by student_course_id, so the ids here have to match those in
 * student_courses, and they are also the ids of the children's enrolled courses. The lists are new
 * on each call, but both enrolments share one calendar_range.
 */
import type { Today } from './today.ts';

type Slot = {
  id: string;
  type_name: 'RECURRING' | 'SINGLE';
  calendar_start_date_time: number;
  end_date: number | null;
  student_course_id: string;
  student_id: string;
  teacher_slot_id: string;
};
type Course = {
  id: string;
  course: { type: 'math' | 'coding'; name: string };
  reschedule_info: { available_units: number };
};
export type Reschedules = {
  calendar_range: { min_ts: number; max_ts: number };
  student_courses: Course[];
  slots: Slot[];
  reschedules: { student_course_id: string; class_start_date_time: number }[];
  history: {
    id: string;
    date: number;
    class_start_time: number;
    class_duration: number;
    teacher_info: { name: string };
    student_course_info: { course: { stream: string } };
  }[];
};

const course = (id: string, type: 'math' | 'coding', name: string, available_units: number): Course => ({
  id,
  course: { type, name },
  reschedule_info: { available_units },
});

/** The classes of the next weeks that can be moved, by enrolment, and those that have been. */
export const reschedules = ({ at }: Today): Record<string, Reschedules> => {
  // The range ends just before at(29), so that moment itself is outside; the latest single class,
  // on day 27, is inside.
  const calendar_range = { min_ts: at(1, '10:00'), max_ts: at(29) - 1 };
  // Ties the slot makers to one enrolment, so that each call needs only number, course and start.
  // The number must be unique within an enrolment: 'enr-101' and 1 give 'sl-1011'.
  const slotsOf = (student_id: string) => {
    // end_date alone decides the type: with one the slot is recurring, with null it is single.
    // weekly and single below differ only in this.
    const slot = (number: number, student_course_id: string, start: number, end_date: number | null): Slot => ({
      id: `sl-${student_id.replace('enr-', '')}${number}`,
      type_name: end_date ? 'RECURRING' : 'SINGLE',
      calendar_start_date_time: start,
      end_date,
      student_course_id,
      student_id,
      teacher_slot_id: `ts-${number}`,
    });
    return {
      weekly: (number: number, id: string, start: number) => slot(number, id, start, at(169, '19:00')),
      single: (number: number, id: string, start: number) => slot(number, id, start, null),
    };
  };
  const asha = slotsOf('enr-101');
  const rita = slotsOf('enr-501');
  return {
    'enr-101': {
      calendar_range,
      student_courses: [course('c-1', 'math', 'Maths Grade 5', 1), course('c-2', 'coding', 'Game Maker', 2)],
      slots: [
        asha.weekly(1, 'c-1', at(6, '16:00')),
        asha.single(2, 'c-2', at(13, '18:00')),
        asha.single(3, 'c-2', at(27, '18:00')),
      ],
      reschedules: [],
      history: [
        {
          id: 'r-1',
          date: at(-7, '17:30'),
          class_start_time: at(-7, '17:30'),
          class_duration: 45,
          teacher_info: { name: 'Priya Nair' },
          student_course_info: { course: { stream: 'MATH' } },
        },
      ],
    },
    'enr-501': {
      calendar_range,
      student_courses: [
        course('c-51', 'math', 'Maths Grade 6', 1),
        course('c-52', 'math', 'Olympiad', 1),
        course('c-53', 'coding', 'Web Maker', 2),
      ],
      slots: [
        rita.weekly(1, 'c-51', at(2, '16:00')),
        rita.weekly(2, 'c-52', at(3, '17:00')),
        rita.weekly(3, 'c-53', at(3, '18:30')),
      ],
      reschedules: [],
      history: [],
    },
  };
};

/** What parents are told about moving classes. */
export const terms = {
  packs: [
    { duration: 3, reschedules: 1 },
    { duration: 12, reschedules: 6 },
  ],
  reschedule_month_multiplier: 1,
  can_reschedule_before_x_hours: 24,
};
