import { COURSE_ACTIVATION_STATUS } from '../../constants/curriculum';
import type { StudentRecord } from '../../constants/records';
import { LEARN_SCREEN, PLAY_SCREEN } from '../../routes';

type Child = Pick<StudentRecord, 'enrolled_in_intel' | 'enrolled_courses' | 'enrolled_courses_awaiting_preferences'>;

/** Where a child starts. A parent who still owes a course its weekly times finds them on the learn tab. */
export function firstTab(student: Child) {
  const awaited =
    student.enrolled_courses_awaiting_preferences &&
    student.enrolled_courses?.some(
      (course) => course.course_activation_status === COURSE_ACTIVATION_STATUS.awaitingParent,
    );
  return student.enrolled_in_intel && !awaited ? PLAY_SCREEN : LEARN_SCREEN;
}
