import type { EnrolledCourse, Id, StudentRecord } from '../../constants/records';
import { sameId } from '../sameId';
import { titleCase } from '../words';

type Teacher = NonNullable<EnrolledCourse['teacher']>;

/** A teacher whom the family can write to. */
export type ChatTeacher = Teacher & {
  /** The children whom the teacher teaches. */
  studentNames: string[];
  /** What in: "math", "coding". */
  streams: string[];
};

const add = (list: string[], text?: string) => (!text || list.includes(text) ? list : [...list, text]);

/** All of this takes the enrolled children only. */
export function getTeachers(students: readonly StudentRecord[]): ChatTeacher[] {
  const teachers = new Map<string, ChatTeacher>();
  for (const { name, enrolled_courses } of students)
    for (const { teacher, course_type } of enrolled_courses ?? []) {
      if (!teacher?.chat_enabled) continue;
      const { studentNames, streams } = teachers.get(String(teacher.id)) ?? { studentNames: [], streams: [] };
      teachers.set(String(teacher.id), {
        ...teacher,
        studentNames: add(studentNames, name),
        streams: add(streams, course_type?.toLowerCase()),
      });
    }
  return [...teachers.values()];
}

export const getTeacher = (students: readonly StudentRecord[], teacherId: Id) =>
  getTeachers(students).find(({ id }) => sameId(id, teacherId));

/** Without a teacher to write to there is no chat anywhere in the app. */
export const isChatEnabledForUser = (students: readonly StudentRecord[]) => getTeachers(students).length > 0;

/** "(Asha Rao 's math teacher)" */
export const roleOf = (studentNames: string, streams: string) =>
  `(${[titleCase(studentNames), "'s", streams.toLowerCase(), 'teacher'].filter(Boolean).join(' ')})`;
