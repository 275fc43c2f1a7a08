/*
 * Connects the calendar and the type ticks to the choice. Marks for all days are computed apart
 * from the choice and kept; each render then lays the chosen days over them. Taps and ticks go
 * through the functions in selection, and their results are written back with the setters from the
 * props.
 */
import type { CalendarDate } from '../../components/calendar/month';
import { useNow } from '../../hooks/useNow';
import { useSameHandler } from '../../hooks/useSameHandler';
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

/** A hook, so that a tap on a day makes no other day's mark anew. */
function useDayMarks({ selectedCourses, rescheduleData, isCourseSelection, calendarRange }: Props, today: string) {
  'use memo';
  const shown = getShownOccurrences({ selectedCourses, rescheduleData, isCourseSelection });
  return getDayMarks(shown, isCourseSelection, today, getISODate(calendarRange.max_ts * 1000));
}

/** What the calendar shows of the choice, and what taps and ticks make of it. */
export function useSlotSelector(props: Props) {
  const { selectedSlots, setSelectedSlots, setSelectedCourses } = props;
  const dispatch = useAppDispatch();
  const now = useNow(MINUTE);
  // The day goes in as a string, so the minute's tick changes nothing for the marks until the date
  // itself changes.
  const marks = useDayMarks(props, getISODate(now));

  const handleOnDayPress = ({ dateString }: CalendarDate) => {
    const { selectedSlots: next, message } = tapDay(props, dateString);
    setSelectedSlots(next);
    // A message does not always mean a refusal: a day may be taken in part, or taken with a hint
    // about a class of the other type.
    if (message) dispatch(show({ type: 'error', message }));
  };
  const handleCourseSelection = useSameHandler((list: OptionId[]) => {
    setSelectedCourses(list);
    // The props still carry the old ticks at this point, which does no harm: tickCourses gets the
    // new list directly and reads only the classes and the choice from the props.
    setSelectedSlots(tickCourses(list, props));
  });
  return { markedDatesWithSelection: markChosen(marks, selectedSlots), handleOnDayPress, handleCourseSelection };
}
