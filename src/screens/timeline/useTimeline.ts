import { getUnixTime } from 'date-fns/getUnixTime';
import { startOfDay } from 'date-fns/startOfDay';
import { useEffect, useState } from 'react';
import { clock } from '../../device/clock';
import { useNow } from '../../hooks/useNow';
import { useResourcePages } from '../../hooks/useResourcePages';
import { getWindow, type TimelineWindow } from './records/dates';
import { makeHistory, type TimelinePage } from './records/days';

type Asked = TimelineWindow & { timezone: string };

/** The last days as they were shown, by enrolment: after a flight the tabs begin anew, maybe before there is a network. */
const shown = new Map<string | number, Asked>();

/**
 * The last days, and a week more whenever `loadMore` is called, back to the oldest log. After midnight it starts anew:
 * weeks are counted from today.
 */
export function useTimeline(studentId: string | number) {
  const today = startOfDay(useNow(60_000)).getTime();
  const [timezone] = useState(clock.zone);
  const newest: Asked = { ...getWindow(new Date(today), 0), timezone };
  const paramsOf = ({ fromTs, toTs, timezone }: Asked) => ({ studentId, from_ts: fromTs, to_ts: toTs, timezone });
  const { first, windows, pages, read } = useResourcePages('timeline', newest, paramsOf, shown.get(studentId));
  const [history] = useState(makeHistory);

  const [latest = newest] = windows;
  useEffect(() => {
    shown.set(studentId, latest);
  }, [studentId, latest]);

  // The service tells when a class is in the zone that it was asked for: today's would be missed by it.
  const isElsewhere = latest.timezone !== timezone;
  const yesterday = getUnixTime(today) - 1;
  const loaded: TimelinePage[] = [];
  for (const [place, window] of windows.entries()) {
    const data = pages[place]?.data;
    if (!data) break;
    loaded.push({ window: isElsewhere ? { ...window, toTs: Math.min(window.toTs, yesterday) } : window, data });
  }
  const { days, known } = history(loaded, new Date(today));
  const next = { ...latest, ...getWindow(new Date(latest.toTs * 1000), loaded.length) };
  const oldest = Number(known?.oldest_log_ts) || 0;
  const hasMore = oldest > 0 && oldest <= next.toTs;
  const isLoading = first.isProcessing || pages.some(({ isProcessing }) => isProcessing);

  return {
    today,
    days,
    known,
    resources: pages,
    isLoading,
    /** The next week, or once more one that failed; nothing when there are no older ones. */
    loadMore: hasMore ? () => read(next, loaded.length) : undefined,
    /** Back to the last days. While a page is on its way nothing changes: no week may get lost. */
    refresh: () => {
      if (!isLoading) first.load();
    },
  };
}
