/*
 * Tells whether the news about attendance is still to be shown: true means not visited yet,
 * whatever the name suggests.
 */
import { useAppSelector } from '../store/hooks';
import { useEnrolledStudents } from './useEnrolledStudents';
import { useNow } from './useNow';

/** The news about attendance were for that summer only. */
const END = Date.UTC(2022, 7, 1);

export function useIsClassesInfoVisited(): boolean {
  const students = useAppSelector((state) => state.auth.students);
  const isVisited = useAppSelector((state) => state.app.isClassesInfoScreenVisited);
  const enrolled = useEnrolledStudents(students);
  const now = useNow(60_000);
  const isShown = enrolled.length > 0 && students.some((child) => child.show_attendance_flag);
  // `Date.UTC` counts months from 0, so `END` is the start of 1 August 2022.
  return now.getTime() < END && !isVisited && isShown;
}
