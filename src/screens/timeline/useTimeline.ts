import { getUnixTime } from 'date-fns/getUnixTime';
import { startOfDay } from 'date-fns/startOfDay';
import { useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { clock } from '../../device/clock';
import { useNow } from '../../hooks/useNow';
import { useResourceList } from '../../hooks/useResource';
import { useAppSelector } from '../../store/hooks';
import { store as records, useRRRGetAll } from '../../store/requests';
import { getAll } from '../../store/resources/timeline';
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
  const [asked, setAsked] = useState(() => [shown.get(studentId) ?? newest]);
  const [history] = useState(makeHistory);

  const queryOf = ({ fromTs, toTs, timezone }: Asked) => ({ studentId, from_ts: fromTs, to_ts: toTs, timezone });
  const first = useResourceList('timeline', queryOf(newest), { reads: 'once' });
  const { dispatchGetAll } = useRRRGetAll('timeline');
  const resources = useAppSelector(
    ({ timeline }) => asked.map((window) => records.getAll(timeline, queryOf(window))),
    shallowEqual,
  );
  const [latest = newest] = asked;
  const isElsewhere = latest.timezone !== timezone;
  // Read anew, they are what the older weeks follow: those are read again, too, when somebody gets there.
  if (first.isProcessing && asked.length > 1) setAsked([latest]);
  // A phone may wake before its network: what was known stays until there is an answer.
  const { isProcessed, isProcessingFailed, __CODE__: code } = first.resource;
  const isAnswered = isProcessed || (isProcessingFailed && code !== -1);
  if ((latest.fromTs !== newest.fromTs || isElsewhere) && (isAnswered || !resources[0]?.data)) setAsked([newest]);
  useEffect(() => {
    shown.set(studentId, latest);
  }, [studentId, latest]);

  // The service tells when a class is in the zone that it was asked for: today's would be missed by it.
  const yesterday = getUnixTime(today) - 1;
  const loaded: TimelinePage[] = [];
  for (const [place, window] of asked.entries()) {
    const data = resources[place]?.data;
    if (!data) break;
    loaded.push({ window: isElsewhere ? { ...window, toTs: Math.min(window.toTs, yesterday) } : window, data });
  }
  const { days, known } = history(loaded, new Date(today));
  const next = { ...latest, ...getWindow(new Date(latest.toTs * 1000), loaded.length) };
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
          setAsked([...asked.slice(0, loaded.length), next]);
          dispatchGetAll(getAll, queryOf(next));
        }
      : undefined,
    /** Back to the last days. While a page is on its way nothing changes: no week may get lost. */
    refresh: () => {
      if (!isLoading) first.load();
    },
  };
}
