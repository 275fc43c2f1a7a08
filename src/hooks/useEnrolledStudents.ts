import type { StudentRecord } from '../constants/records';

/** The children who take live classes. */
export function useEnrolledStudents(students: StudentRecord[]) {
  'use memo';
  return students.filter((student) => student.enrolled_in_intel && Boolean(student.intel_enrollment_id));
}
