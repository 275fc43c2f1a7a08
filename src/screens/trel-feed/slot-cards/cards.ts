import { COURSE_ACTIVATION_STATUS } from '../../../constants/curriculum';
import type { EnrolledCourse, Id } from '../../../constants/records';

export type SlotCard = {
  /** The key of its heading. */
  cardDetail: string;
  id: Id;
  isAllSet: boolean;
  /** Whether the rocket still has to fly. */
  animate: boolean;
  /** Those that wait for the parent. */
  courses?: EnrolledCourse[];
};

const HEADINGS: Partial<Record<string, string>> = {
  mathLaunch: "Launch\n%s's weekly\nmath classes",
  codingLaunch: "Launch\n%s's weekly\ncoding classes",
  bothLaunch: "Launch\n%s's weekly math\n& coding classes",
  mathSet: 'Math Classes\nare all set!',
  codingSet: 'Coding Classes\nare all set!',
  bothSet: 'All Set!',
};

/** A name may hold "$&", which a plain replacement would read as a command. */
export const getHeading = (cardDetail: string, firstName: string) =>
  (HEADINGS[cardDetail] ?? (cardDetail.endsWith('Set') ? 'All Set!' : "Launch\n%s's weekly\nclasses")).replace(
    '%s',
    () => firstName,
  );

/** One card for the courses that wait for the parent, one for those that wait for a teacher. */
export function getCards(enrolledCourses: EnrolledCourse[], allSetCourseId?: Id): SlotCard[] {
  const waiting = (status: string) => enrolledCourses.filter((course) => course.course_activation_status === status);
  const nameOf = (courses: EnrolledCourse[], end: string) =>
    `${courses.length > 1 ? 'both' : courses[0]?.course_type}${end}`;
  const forParent = waiting(COURSE_ACTIVATION_STATUS.awaitingParent);
  const forTeacher = waiting(COURSE_ACTIVATION_STATUS.awaitingTeacher);

  const cards: SlotCard[] = [];
  if (forParent[0])
    cards.push({
      cardDetail: nameOf(forParent, 'Launch'),
      id: forParent[0].id,
      isAllSet: false,
      animate: false,
      courses: forParent,
    });
  if (forTeacher[0])
    cards.push({
      cardDetail: nameOf(forTeacher, 'Set'),
      id: forTeacher[0].id,
      isAllSet: true,
      animate: Boolean(allSetCourseId) && forTeacher.some(({ id }) => id === allSetCourseId),
    });
  return cards;
}

/** The card of the course that was just set comes last. */
export const inOrder = (cards: SlotCard[], allSetCourseId?: Id) => [
  ...cards.filter(({ id }) => id !== allSetCourseId),
  ...cards.filter(({ id }) => id === allSetCourseId),
];
