import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { Id } from '../../constants/records';
import { useRRRGet } from '../../store/requests';
import { get } from '../../store/resources/trelChapters';

/** The chapter, read anew whenever the screen is seen again: a worksheet above it may have changed it. */
export function useChapter({ chapterId, studentEnrollmentId }: { chapterId: Id; studentEnrollmentId: Id }) {
  const { resource, data, dispatchGet } = useRRRGet('trelChapters', chapterId, { studentEnrollmentId });
  // Another one for another chapter, which an open screen can be given.
  const load = useCallback(
    () => dispatchGet(get, chapterId, { studentEnrollmentId }),
    [dispatchGet, chapterId, studentEnrollmentId],
  );
  useFocusEffect(load);
  return { resource, sheets: data?.sheets, load };
}
