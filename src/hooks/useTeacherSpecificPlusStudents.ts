/*
 * Picks students for one teacher through `getTeacherSpecificPlusStudents`; `'use memo'` has the
 * React Compiler memoize it.
 */
import type { Id, StudentRecord } from '../constants/records';
import { getTeacherSpecificPlusStudents } from '../utils/students';

export function useTeacherSpecificPlusStudents(students: StudentRecord[], teacherId: Id) {
  'use memo';
  return getTeacherSpecificPlusStudents(students, teacherId);
}
