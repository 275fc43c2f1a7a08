import { getUnixTime } from 'date-fns/getUnixTime';
import { useState } from 'react';
import type { Id } from '../../constants/records';
import { clock } from '../../device/clock';
import { useResourcePages } from '../../hooks/useResourcePages';
import { type BalanceWindow, mergeCourses, windowUpTo } from './windows';

/** A child's classes and payments: half a year, and half a year more with each `fetchData(true)`. */
export function useClassBalanceDataHook({ studentId }: { studentId: Id }) {
  const [newest] = useState((): BalanceWindow => ({ from_ts: windowUpTo(getUnixTime(clock.now())).from_ts }));
  const paramsOf = (window: BalanceWindow) => ({ studentId, ...window });
  const { first, windows, pages, read } = useResourcePages('classBalanceAndPayments', newest, paramsOf);
  const oldest = windows.at(-1) ?? newest;
  const resource = pages.at(-1) ?? first.resource;

  const classData = mergeCourses(pages.map(({ data }) => data ?? []));
  const enrolledCourses = [...classData.keys()].map((id) => ({ id, label: id.charAt(0).toUpperCase() + id.slice(1) }));

  /** Asks for the window before, or once more for the last one that was asked for. */
  const fetchData = (isMore = false, floor?: number) => {
    // Where the last one began: a younger course may have cut it short.
    const end = isMore ? oldest.from_ts : oldest.to_ts;
    read(end ? windowUpTo(end, floor) : newest, isMore ? windows.length : windows.length - 1);
  };

  return {
    classData,
    enrolledCourses,
    resource,
    isProcessing: resource.isProcessing,
    /** Since when everything is asked for. */
    askedFrom: oldest.from_ts,
    /** Since when there is something to show: a window without an answer, or without events, adds no months. */
    shownFrom: windows.findLast((_, place) => pages[place]?.data?.length)?.from_ts ?? newest.from_ts,
    fetchData,
  };
}
