import type { StudentRecord } from '../constants/records';

/** The children who take live classes. */
export const useEnrolledStudents = (students: StudentRecord[]) =>
  students.filter((student) => student.enrolled_in_intel && Boolean(student.intel_enrollment_id));
