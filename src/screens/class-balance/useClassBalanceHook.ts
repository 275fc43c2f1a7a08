import { useState } from 'react';
import { useLoadMore } from '../../components/screens/useLoadMore';
import { useInsets } from '../../device/insets';
import { useNow } from '../../hooks/useNow';
import { useTheme } from '../../theme/useTheme';
import { foldEvents, monthsBetween } from './months';
import type { useClassBalanceDataHook } from './useClassBalanceDataHook';
import { FIRST_CLASSES } from './windows';

type Data = ReturnType<typeof useClassBalanceDataHook>;

/** What is shown of one course, and which of its months are open. */
export function useClassBalanceHook({ enrolledCourses, classData, resource, fetchData, ...since }: Data) {
  const { DEVICE_HEIGHT, APP_BAR_HEIGHT, GUTTER } = useTheme().LAYOUT;
  const { top } = useInsets();
  const now = useNow(60_000);
  const [chosen, setSelectedCourse] = useState<string>();
  // Each row keeps whether it is open; what is noted here outlives it. A state would draw all rows at each press.
  const [openedMonths] = useState(() => new Set<string>());

  const selectedCourse = chosen ?? enrolledCourses[0]?.id ?? '';
  const course = classData.get(selectedCourse);
  const enrolled = course?.enrolled_on_ts || FIRST_CLASSES;
  const seconds = Math.floor(now.getTime() / 1000);
  const { classLogsMap, attendanceAndFeeInfo } = foldEvents(course?.events ?? []);

  const months = monthsBetween(seconds, Math.max(since.shownFrom, enrolled));
  const ending = useLoadMore({
    // Half a year without anything shows nothing at all, or no other month.
    lastKey: course && `${selectedCourse} ${months.at(-1)}`,
    resource,
    loadMore: since.askedFrom > enrolled ? () => fetchData(!resource.isProcessingFailed, enrolled) : undefined,
  });
  const tabsHeight = enrolledCourses.length === 2 ? 2.5 * GUTTER : 0;
  return {
    now,
    balance: course?.classes_left,
    validity: course?.validity_till_date,
    months,
    openedMonths,
    classLogsMap,
    attendanceAndFeeInfo,
    selectedCourse,
    setSelectedCourse,
    flatListHeight: DEVICE_HEIGHT - top - APP_BAR_HEIGHT - GUTTER - tabsHeight,
    ending,
  };
}
