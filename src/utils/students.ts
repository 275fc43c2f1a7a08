import type { Id } from '../constants/records';
import { sameId } from './sameId';

type Course = { enrollment_type?: string | null; teacher?: { id?: Id | null } | null };

export const findActiveStudent = <T extends { id: Id }>(
  students: readonly T[],
  activeProfileId?: Id | null,
): T | null => students.find(({ id }) => activeProfileId !== '' && sameId(id, activeProfileId)) ?? null;

/** The children who take live classes. */
export const getEnrolledStudents = <T extends { enrolled_in_intel?: boolean | null; intel_enrollment_id?: Id | null }>(
  students: readonly T[],
): T[] => students.filter((student) => student.enrolled_in_intel && Boolean(student.intel_enrollment_id));

/** The children who have a paid course with the teacher. */
export const getTeacherSpecificPlusStudents = <T extends { enrolled_courses?: readonly Course[] | null }>(
  students: readonly T[],
  teacherId: Id,
): T[] =>
  students.filter(({ enrolled_courses }) =>
    enrolled_courses?.some((course) => course.enrollment_type === 'PLUS' && sameId(course.teacher?.id, teacherId)),
  );

/** The first name, as far as one can tell. Some names begin with a blank. */
export const getShortName = (name?: string | null): string => name?.trim().split(' ')[0] ?? '';
