import type { Id } from '../constants/records';
import { useAppSelector } from '../store/hooks';
import { getTeacher } from '../utils/chat/teachers';
import { useEnrolledStudents } from './useEnrolledStudents';

/** The names of the children whom the teacher teaches. */
export function useTeacherStudentNames(teacherId: Id): string[] {
  const students = useEnrolledStudents(useAppSelector((state) => state.auth.students));
  return getTeacher(students, teacherId)?.studentNames ?? [];
}
