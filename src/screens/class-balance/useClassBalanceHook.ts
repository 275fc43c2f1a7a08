import { useState } from 'react';
import { useInsets } from '../../device/insets';
import { useNow } from '../../hooks/useNow';
import { useSameHandler } from '../../hooks/useSameHandler';
import { useTheme } from '../../theme/useTheme';
import { foldEvents, monthsBetween } from './months';
import type { useClassBalanceDataHook } from './useClassBalanceDataHook';
import { FIRST_CLASSES } from './windows';

type Data = Omit<ReturnType<typeof useClassBalanceDataHook>, 'resource'>;

/** What is shown of one course, and which of its months are open. */
export function useClassBalanceHook({ enrolledCourses, classData, isProcessing, fetchData, ...since }: Data) {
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

  const onEndReached = useSameHandler(() => {
    if (!isProcessing && since.askedFrom > enrolled) fetchData(true, enrolled);
  });
  const tabsHeight = enrolledCourses.length === 2 ? 2.5 * GUTTER : 0;
  return {
    now,
    balance: course?.classes_left,
    validity: course?.validity_till_date,
    months: monthsBetween(seconds, Math.max(since.shownFrom, enrolled)),
    openedMonths,
    classLogsMap,
    attendanceAndFeeInfo,
    selectedCourse,
    setSelectedCourse,
    flatListHeight: DEVICE_HEIGHT - top - APP_BAR_HEIGHT - GUTTER - tabsHeight,
    onEndReached,
  };
}
