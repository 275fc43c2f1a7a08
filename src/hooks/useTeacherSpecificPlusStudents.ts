import type { Id, StudentRecord } from '../constants/records';
import { getTeacherSpecificPlusStudents } from '../utils/students';

export const useTeacherSpecificPlusStudents = (students: StudentRecord[], teacherId: Id) =>
  getTeacherSpecificPlusStudents(students, teacherId);
