import { useFocusEffect } from '@react-navigation/native';
import type { Id } from '../../constants/records';
import { useSameHandler } from '../../hooks/useSameHandler';
import { useRRRGet } from '../../store/requests';
import { get } from '../../store/resources/trelChapters';

/** The chapter, read anew whenever the screen is seen again: a worksheet above it may have changed it. */
export function useChapter({ chapterId, studentEnrollmentId }: { chapterId: Id; studentEnrollmentId: Id }) {
  const { resource, data, dispatchGet } = useRRRGet('trelChapters', chapterId, { studentEnrollmentId });
  const load = useSameHandler(() => dispatchGet(get, chapterId, { studentEnrollmentId }));
  useFocusEffect(load);
  return { resource, sheets: data?.sheets, load };
}
