import { useEffect } from 'react';
import type { Id } from '../../../constants/records';
import { appState } from '../../../device/appState';
import { useRequestCounter } from '../../../hooks/useRequestCounter';
import { useResource, useResourceList } from '../../../hooks/useResource';

/** Keeps the child's feed and streak fresh for all home tabs. Key it by the child. */
export function DataListener({ studentId }: { studentId: Id }) {
  const { load: loadStreak } = useResource('streakSummary', studentId, { reads: 'due' });
  const { resource, load: loadFeed } = useResourceList('feeds', { studentId }, { reads: 'due' });

  useEffect(
    () =>
      appState.subscribe((state) => {
        if (state !== 'active') return;
        loadFeed();
        loadStreak();
      }),
    [loadFeed, loadStreak],
  );

  const { isProcessed, __CODE__: code } = resource;
  useRequestCounter({ isProcessed, code, action: loadFeed });
  return null;
}
