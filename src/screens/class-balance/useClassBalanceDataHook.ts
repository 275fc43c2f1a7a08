import { getUnixTime } from 'date-fns/getUnixTime';
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { Id } from '../../constants/records';
import { clock } from '../../device/clock';
import { useResourceList } from '../../hooks/useResource';
import { useAppSelector } from '../../store/hooks';
import { store as records, useRRRGetAll } from '../../store/requests';
import { getAll } from '../../store/resources/classBalanceAndPayments';
import { type BalanceWindow, mergeCourses, windowUpTo } from './windows';

const KEY = 'classBalanceAndPayments';

/** A child's classes and payments: half a year, and half a year more with each `fetchData(true)`. */
export function useClassBalanceDataHook({ studentId }: { studentId: Id }) {
  const [windows, setWindows] = useState<BalanceWindow[]>(() => {
    const { from_ts } = windowUpTo(getUnixTime(clock.now()));
    return [{ from_ts }];
  });
  const [newest, oldest] = [windows[0], windows.at(-1)] as [BalanceWindow, BalanceWindow];
  const queryOf = (window: BalanceWindow) => ({ studentId, ...window });
  const { isProcessing } = useResourceList(KEY, queryOf(newest), { reads: 'once' });
  // Read anew after an absence, it is what the older ones follow when somebody gets there.
  if (isProcessing && windows.length > 1) setWindows([newest]);
  const { dispatchGetAll } = useRRRGetAll(KEY);
  const resource = useAppSelector((state) => records.getAll(state[KEY], queryOf(oldest)));
  const answers = useAppSelector(
    (state) => windows.map((window) => records.getAll(state[KEY], queryOf(window)).data ?? []),
    shallowEqual,
  );

  const classData = mergeCourses(answers);
  const enrolledCourses = [...classData.keys()].map((id) => ({ id, label: id.charAt(0).toUpperCase() + id.slice(1) }));

  /** Asks for the window before, or once more for the last one that was asked for. */
  const fetchData = (isMore = false, floor?: number) => {
    // Where the last one began: a younger course may have cut it short.
    const end = isMore ? oldest.from_ts : oldest.to_ts;
    const next = end ? windowUpTo(end, floor) : newest;
    setWindows([...(isMore ? windows : windows.slice(0, -1)), next]);
    dispatchGetAll(getAll, queryOf(next));
  };

  return {
    classData,
    enrolledCourses,
    resource,
    isProcessing: resource.isProcessing,
    /** Since when everything is asked for. */
    askedFrom: oldest.from_ts,
    /** Since when there is something to show: a window without an answer, or without events, adds no months. */
    shownFrom: windows.findLast((_, place) => answers[place]?.length)?.from_ts ?? newest.from_ts,
    fetchData,
  };
}
