import type { Id, ParentRecord, StudentRecord, UserData } from '../../constants/records';
import { sameId } from '../../utils/sameId';
import type { ChangedCourse } from '../resources/courses';

type Students = StudentRecord[];

/** An only child is active by itself; otherwise the one chosen before, while it is still there. */
export function activeChildId(students: Students, current?: Id | null): Id | undefined {
  if (!current) return students.length === 1 ? students[0]?.id : undefined;
  return students.some(({ id }) => sameId(id, current)) ? current : undefined;
}

/** Whose children they are, where their records don't say. The chat with a teacher goes by it. */
export const ownChildren = (students: Students, parent: ParentRecord | undefined): Students =>
  parent && students.some((child) => child.parent?.id === undefined)
    ? students.map((child) => ({ ...child, parent: { ...child.parent, id: child.parent?.id ?? parent.id } }))
    : students;

/** A list that came empty is a fault of the answer: nobody's children vanish by it. */
export const stillKnown = (students: Students, answer?: Students): Students => (answer?.length ? answer : students);

export const replaceChild = (students: Students, answer: StudentRecord): Students =>
  students.some(({ id }) => sameId(id, answer.id))
    ? students.map((child) => (sameId(child.id, answer.id) ? { ...child, ...answer } : child))
    : students;

/** A list read in the meantime may have brought the new child already. */
export const addChild = (students: Students, answer: StudentRecord): Students => [
  answer,
  ...students.filter(({ id }) => !sameId(id, answer.id)),
];

export const setCourseStatus = (students: Students, answer: ChangedCourse): Students =>
  students.map((child) => {
    if (!child.enrolled_courses || !sameId(child.intel_enrollment_id, answer.student_id)) return child;
    const enrolled_courses = child.enrolled_courses.map((course) =>
      sameId(course.id, answer.id) ? { ...course, course_activation_status: answer.course_activation_status } : course,
    );
    return { ...child, enrolled_courses };
  });

type Names = { firstName?: string; lastName?: string };

/** A short answer erases nothing that it doesn't name. */
export function mergeParent(
  parent: ParentRecord,
  answer: Partial<ParentRecord & UserData>,
  { firstName, lastName }: Names,
): ParentRecord {
  const { first_name, last_name, name = parent.name } = answer;
  const isNamed = first_name !== undefined || last_name !== undefined;
  const full = [first_name || firstName, last_name ?? lastName].filter(Boolean).join(' ').trim();
  return { ...parent, ...answer, id: parent.id, name: isNamed ? full : name };
}

/** An answer may have no record of the account holder, or an empty one, as before there is a first child. */
export function holderOf(held: ParentRecord | undefined, answer: Partial<ParentRecord> = {}): ParentRecord | undefined {
  const { id = held?.id } = answer;
  if (id === undefined) return held;
  return { ...(sameId(id, held?.id) && held), ...answer, id };
}
