/*
 * Shows the days to choose from, with ticks for the courses beside the month. The calendar takes
 * its header as a component, so the ticks reach `MonthHeader` through a context instead of props.
 * The choice itself isn't kept here: marks and ticked courses come in, and presses go out through
 * the callbacks.
 */
import { createContext, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Calendar } from '../../../components/calendar/Calendar';
import { CalendarMonthHeader, type MonthHeaderProps } from '../../../components/calendar/CalendarMonthHeader';
import type { DayMarking } from '../../../components/calendar/Day';
import type { CalendarDate } from '../../../components/calendar/month';
import { CheckboxInput } from '../../../components/inputs/CheckboxInput';
import { useNow } from '../../../hooks/useNow';
import { useTheme } from '../../../theme/useTheme';
import type { OptionId } from '../occurrences';

const MINUTE = 60_000;

/**
 * The ids have to be those of `OptionId`, as `onCourseSelection` gets them back.
 */
const OPTIONS = [
  { id: 'math', label: 'Math', boxColor: 'BLUE_4', checkColor: 'WHITE' },
  { id: 'coding', label: 'Coding', boxColor: 'YELLOW_4', checkColor: 'WHITE' },
] as const;

type Ticks = {
  /** Nothing where there is nothing to choose between. */
  selectedCourses?: readonly OptionId[];
  onCourseSelection: (ids: OptionId[]) => void;
};

/** The calendar draws its header itself. */
const HeaderTicks = createContext<Ticks>({ onCourseSelection: () => {} });

type Props = Ticks & {
  markedDates: Readonly<Record<string, DayMarking>>;
  /** In Unix seconds. */
  lastDay: number;
  onDayPress: (date: CalendarDate) => void;
};

/**
 * `lastDay` is multiplied by 1000 because `Date` counts in milliseconds.
 */
export function RescheduleCalendar({ markedDates, lastDay, onDayPress, selectedCourses, onCourseSelection }: Props) {
  // Taken anew as time goes on, so the first day that can be chosen may move on while the screen
  // stays open.
  const today = useNow(MINUTE);
  const { GREY_2 } = useTheme().CLRS;
  return (
    <HeaderTicks value={{ selectedCourses, onCourseSelection }}>
      <Calendar
        minDate={today}
        maxDate={new Date(lastDay * 1000)}
        markingType="dot"
        markedDates={markedDates}
        onDayPress={onDayPress}
        customMonthHeader={MonthHeader}
      />
      <View style={{ height: 1, backgroundColor: GREY_2 }} />
    </HeaderTicks>
  );
}

/**
 * Declared out here so that it is the same component on each render; one made inside
 * `RescheduleCalendar` would be mounted anew every time.
 */
function MonthHeader(props: MonthHeaderProps) {
  const { selectedCourses, onCourseSelection } = use(HeaderTicks);
  // Only undefined hides the ticks. An empty list still shows them, or nobody could tick a course
  // again after clearing both.
  return (
    <View style={styles.header}>
      <CalendarMonthHeader {...props} />
      {selectedCourses && (
        <CheckboxInput
          options={OPTIONS}
          value={selectedCourses}
          onChange={onCourseSelection}
          numColumns={2}
          uniform={false}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // On the narrowest phones the ticks stand below the month.
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
});
