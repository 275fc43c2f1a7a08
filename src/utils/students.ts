type Id = string | number;
type Course = { enrollment_type?: string | null; teacher?: { id?: Id | null } | null };

/** The service sends ids as numbers, links bring them as texts. */
const isSame = (one?: Id | null, other?: Id | null) => one != null && other != null && String(one) === String(other);

export const findActiveStudent = <T extends { id: Id }>(
  students: readonly T[],
  activeProfileId?: Id | null,
): T | null => students.find(({ id }) => activeProfileId !== '' && isSame(id, activeProfileId)) ?? null;

/** The children who have a paid course with the teacher. */
export const getTeacherSpecificPlusStudents = <T extends { enrolled_courses?: readonly Course[] | null }>(
  students: readonly T[],
  teacherId: Id,
): T[] =>
  students.filter(({ enrolled_courses }) =>
    enrolled_courses?.some((course) => course.enrollment_type === 'PLUS' && isSame(course.teacher?.id, teacherId)),
  );

/** The first name, as far as one can tell. */
export const getShortName = (name?: string | null): string => name?.split(' ')[0] ?? '';
