import type { CalendarDate } from '../../components/calendar/month';
import { useNow } from '../../hooks/useNow';
import { useAppDispatch } from '../../store/hooks';
import { show } from '../../store/slices/snack';
import { getISODate } from '../../utils/dates';
import type { OptionId } from './occurrences';
import { type Choice, getDayMarks, getShownOccurrences, markChosen, tapDay, tickCourses } from './selection';
import type { RescheduleClassInfo } from './useRescheduleClassInfo';

const MINUTE = 60_000;

type Props = Choice &
  Pick<RescheduleClassInfo, 'setSelectedSlots' | 'setSelectedCourses'> & {
    calendarRange: NonNullable<RescheduleClassInfo['calendarRange']>;
  };

function useDayMarks({ selectedCourses, rescheduleData, isCourseSelection, calendarRange }: Props) {
  const today = getISODate(useNow(MINUTE));
  const shown = getShownOccurrences({ selectedCourses, rescheduleData, isCourseSelection });
  return getDayMarks(shown, isCourseSelection, today, getISODate(calendarRange.max_ts * 1000));
}

/** What the calendar shows of the choice, and what taps and ticks make of it. */
export function useSlotSelector(props: Props) {
  const { selectedSlots, setSelectedSlots, setSelectedCourses } = props;
  const dispatch = useAppDispatch();
  const marks = useDayMarks(props);

  const handleOnDayPress = ({ dateString }: CalendarDate) => {
    const { selectedSlots: next, message } = tapDay(props, dateString);
    setSelectedSlots(next);
    if (message) dispatch(show({ type: 'error', message }));
  };
  const handleCourseSelection = (list: OptionId[]) => {
    setSelectedCourses(list);
    setSelectedSlots(tickCourses(list, props));
  };
  return { markedDatesWithSelection: markChosen(marks, selectedSlots), handleOnDayPress, handleCourseSelection };
}
