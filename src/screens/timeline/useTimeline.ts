import { startOfDay } from 'date-fns/startOfDay';
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { clock } from '../../device/clock';
import { useNow } from '../../hooks/useNow';
import { useResourceList } from '../../hooks/useResource';
import { useAppSelector } from '../../store/hooks';
import { store as records, useRRRGetAll } from '../../store/requests';
import { getAll } from '../../store/resources/timeline';
import { getWindow, type TimelineWindow } from './records/dates';
import { makeHistory, type TimelinePage } from './records/days';

/**
 * The last days, and a week more whenever `loadMore` is called, back to the oldest log. After midnight it starts anew:
 * weeks are counted from today.
 */
export function useTimeline(studentId: string | number) {
  const today = startOfDay(useNow(60_000)).getTime();
  const [asked, setAsked] = useState({ day: today, pages: 1 });
  const [timezone] = useState(clock.zone);
  const [history] = useState(makeHistory);

  const queryOf = ({ fromTs, toTs }: TimelineWindow) => ({ studentId, from_ts: fromTs, to_ts: toTs, timezone });
  const windows = Array.from({ length: asked.pages }, (_, place) => getWindow(new Date(asked.day), place));
  const first = useResourceList('timeline', queryOf(getWindow(new Date(today), 0)), { reads: 'once' });
  // Read anew, they are what the older weeks follow: those are read again, too, when somebody gets there.
  if (first.isProcessing && asked.pages > 1) setAsked({ ...asked, pages: 1 });
  // A phone may wake before its network: what was known yesterday stays until there is an answer.
  const { isProcessed, isProcessingFailed, __CODE__: code } = first.resource;
  const isAnswered = isProcessed || (isProcessingFailed && code !== -1);
  if (asked.day !== today && isAnswered) setAsked({ day: today, pages: 1 });
  const { dispatchGetAll } = useRRRGetAll('timeline');
  const resources = useAppSelector(
    ({ timeline }) => windows.map((window) => records.getAll(timeline, queryOf(window))),
    shallowEqual,
  );

  const loaded: TimelinePage[] = [];
  for (const [place, window] of windows.entries()) {
    const data = resources[place]?.data;
    if (!data) break;
    loaded.push({ window, data });
  }
  const { days, known } = history(loaded, new Date(today));
  const next = getWindow(new Date(asked.day), loaded.length);
  const oldest = Number(known?.oldest_log_ts) || 0;
  const hasMore = oldest > 0 && oldest <= next.toTs;
  const isLoading = first.isProcessing || resources.some(({ isProcessing }) => isProcessing);

  return {
    today,
    days,
    known,
    resources,
    isLoading,
    /** The next week, or once more one that failed; nothing when there are no older ones. */
    loadMore: hasMore
      ? () => {
          setAsked({ ...asked, pages: loaded.length + 1 });
          dispatchGetAll(getAll, queryOf(next));
        }
      : undefined,
    /** Back to the last days. While a page is on its way nothing changes: no week may get lost. */
    refresh: () => {
      if (!isLoading) first.load();
    },
  };
}
