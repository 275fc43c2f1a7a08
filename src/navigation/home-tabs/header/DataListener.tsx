import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { Id } from '../../../constants/records';
import { appState } from '../../../device/appState';
import { useRequestCounter } from '../../../hooks/useRequestCounter';
import { useRRRGet, useRRRGetAll } from '../../../store/requests/hooks';
import type { ResourceRecord } from '../../../store/requests/records';
import { getAll as getFeed } from '../../../store/resources/feeds';
import { get as getStreak } from '../../../store/resources/streakSummary';

/** Never asked for, or out of date while somebody looks at the tabs. What failed is left to others. */
const isDue = ({ isProcessing, isProcessed, isProcessingFailed, isStale }: ResourceRecord, isFocused: boolean) =>
  !isProcessing && (isStale ? isFocused : !isProcessed && !isProcessingFailed);

/** Keeps the child's feed and streak fresh for all home tabs. Key it by the child. */
export function DataListener({ studentId }: { studentId: Id }) {
  const isFocused = useIsFocused();
  const streak = useRRRGet('streakSummary', studentId);
  const feed = useRRRGetAll('feeds', { studentId });
  const loadStreak = useEffectEvent(() => streak.dispatchGet(getStreak, studentId));
  const loadFeed = useEffectEvent(() => feed.dispatchGetAll(getFeed, { studentId }));

  const isStreakDue = isDue(streak.resource, isFocused);
  useEffect(() => {
    if (isStreakDue) loadStreak();
  }, [isStreakDue]);

  const isFeedDue = isDue(feed.resource, isFocused);
  useEffect(() => {
    if (isFeedDue) loadFeed();
  }, [isFeedDue]);

  useEffect(
    () =>
      appState.subscribe((state) => {
        if (state !== 'active') return;
        loadFeed();
        loadStreak();
      }),
    [],
  );

  const { isProcessed, __CODE__: code } = feed.resource;
  useRequestCounter({ isProcessed, code, action: () => feed.dispatchGetAll(getFeed, { studentId }) });
  return null;
}
