import type { StudentRecord } from '../constants/records';
import { getEnrolledStudents } from '../utils/students';

/** The children who take live classes. */
export function useEnrolledStudents(students: StudentRecord[]) {
  'use memo';
  return getEnrolledStudents(students);
}
