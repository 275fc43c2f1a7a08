import { isSameDay } from 'date-fns/isSameDay';
import { useEffect, useState } from 'react';
import type { Id } from '../../../constants/records';
import { appState } from '../../../device/appState';
import { clock } from '../../../device/clock';
import { useRequestCounter } from '../../../hooks/useRequestCounter';
import { useResource, useResourceList } from '../../../hooks/useResource';
import { useAppDispatch } from '../../../store/hooks';
import { invalidateList } from '../../../store/resources/feeds';
import { invalidateItem } from '../../../store/resources/streakSummary';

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

/** In the listener's place while no tab shows them: nothing is asked for, but each day has a practice of its own. */
export function DayListener({ studentId }: { studentId: Id }) {
  const dispatch = useAppDispatch();
  const [day] = useState(clock.now);
  useEffect(
    () =>
      appState.subscribe((state) => {
        if (state !== 'active' || isSameDay(day, clock.now())) return;
        dispatch(invalidateList());
        dispatch(invalidateItem(studentId));
      }),
    [day, studentId, dispatch],
  );
  return null;
}
