/*
 * Looks up the active child's curriculum in the store by enrolment id and counts its chapters. It
 * requests nothing itself.
 */
import { useAppSelector } from '../store/hooks';
import { store } from '../store/requests';
import { useGetActiveStudent } from './useGetActiveStudent';

/** How far the active child is in the curriculum, once that is known. */
export function useGetChapterStatsFromCurricullum() {
  const enrolmentId = useGetActiveStudent()?.intel_enrollment_id;
  const curriculum = useAppSelector(({ trelCurriculum }) =>
    enrolmentId ? store.get(trelCurriculum, enrolmentId).data : null,
  );
  if (!curriculum) return null;
  const { board, chapters } = curriculum;
  // Any `completed_on` that is set counts: 4 of 10 chapters give 4 completed and 6 remaining.
  const chaptersCompleted = chapters.filter((chapter) => chapter.completed_on).length;
  return { board, chaptersCompleted, chaptersRemaining: chapters.length - chaptersCompleted };
}
