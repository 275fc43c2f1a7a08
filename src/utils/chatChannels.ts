import type { StudentRecord } from '../constants/records';

/** The chat lines of the children's teachers, one for each course; a teacher of two courses stands twice. */
export const getChannelList = (students: readonly StudentRecord[]): string[] =>
  students.flatMap(({ enrolled_courses, parent }) =>
    (enrolled_courses ?? []).flatMap(({ teacher }) => (teacher?.chat_enabled ? [`${teacher.id}_${parent?.id}`] : [])),
  );
