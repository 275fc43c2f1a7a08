/*
 * Draws nothing and is mounted for its effects alone: it reads two resources for one child, and
 * marks both as outdated when the app becomes active again.
 */
import { useEffect } from 'react';
import type { Id } from '../../../constants/records';
import { appState } from '../../../device/appState';
import { useRequestCounter } from '../../../hooks/useRequestCounter';
import { useResource, useResourceList } from '../../../hooks/useResource';
import { useAppDispatch } from '../../../store/hooks';
import { outdate } from '../../../store/requests/outdate';

/** Keeps the child's feed and streak fresh for all home tabs. Key it by the child. */
export function DataListener({ studentId }: { studentId: Id }) {
  const dispatch = useAppDispatch();
  useResource('streakSummary', studentId, { reads: 'due' });
  const { resource, load } = useResourceList('feeds', { studentId }, { reads: 'due' });

  // What subscribe returns becomes the effect's cleanup, run when the component goes.
  useEffect(
    () =>
      appState.subscribe((state) => {
        if (state === 'active') dispatch(outdate('change', ['feeds', 'streakSummary']));
      }),
    [dispatch],
  );

  // Only the feed's outcome is passed on to the counter, with the feed's own load as the action.
  const { isProcessed, __CODE__: code } = resource;
  useRequestCounter({ isProcessed, code, action: load });
  return null;
}
