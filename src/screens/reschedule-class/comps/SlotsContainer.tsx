/*
 * Joins the calendar to the selection. `useSlotSelector` and `getShownCourses` are given the same
 * `choice`, so the marks on the days and the numbers below them rest on the same data.
 */
import { Separator } from '../../../components/Separator';
import { getShownCourses } from '../selection';
import type { RescheduleClassInfo } from '../useRescheduleClassInfo';
import { useSlotSelector } from '../useSlotSelector';
import { AvailableReschedule } from './AvailableReschedule';
import { RescheduleCalendar } from './RescheduleCalendar';

type Props = { info: RescheduleClassInfo; calendarRange: NonNullable<RescheduleClassInfo['calendarRange']> };

export function SlotsContainer({ info, calendarRange }: Props) {
  const { selectedCourses, isCourseSelection } = info;
  // The later keys win over those of `info`: both get the reduced classes as `rescheduleData`, and
  // a range that is surely there.
  const choice = { ...info, rescheduleData: info.rescheduleReducedData, calendarRange };
  const { markedDatesWithSelection, handleOnDayPress, handleCourseSelection } = useSlotSelector(choice);
  // Where there is only one type of course, the calendar gets no selection and so draws no ticks.
  return (
    <>
      <RescheduleCalendar
        markedDates={markedDatesWithSelection}
        lastDay={calendarRange.max_ts}
        onDayPress={handleOnDayPress}
        selectedCourses={isCourseSelection ? selectedCourses : undefined}
        onCourseSelection={handleCourseSelection}
      />
      <Separator heightX={1.5} />
      {selectedCourses.length > 0 && <AvailableReschedule courses={getShownCourses(choice)} />}
    </>
  );
}
