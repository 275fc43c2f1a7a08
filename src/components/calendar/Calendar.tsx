/*
 * Shows one month as rows of seven cells below a header that turns the pages. The shown month is
 * the state kept here; the weeks, the state of each day and its mark are worked out from it, from
 * today and from the props on the way down to Day. A press travels back up to onDayPress with the
 * date. Nothing becomes selected by itself: the caller has to answer a press with new markedDates.
 */
import { addMonths } from 'date-fns/addMonths';
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNow } from '../../hooks/useNow';
import { useSameHandler } from '../../hooks/useSameHandler';
import { useTheme } from '../../theme/useTheme';
import { Separator } from '../Separator';
import { Text } from '../Text';
import { CalendarMonthHeader, type MonthHeaderProps } from './CalendarMonthHeader';
import { Day, type DayMarking } from './Day';
import { type CalendarDate, stateOf, weekDayNames, weeksOf } from './month';

const MINUTE = 60_000;

type Props = {
  /**
   * As text a limit must be "YYYY-MM-DD", because days are compared with it as strings. Both
   * limits are themselves open days.
   */
  minDate?: Date | string;
  maxDate?: Date | string;
  /** By "YYYY-MM-DD". A day is drawn again when its mark is another object. */
  markedDates?: Readonly<Record<string, DayMarking>>;
  onDayPress?: (date: CalendarDate) => void;
  /**
   * Stands in for the standard header and gets the same props, so it must call addMonth itself to
   * turn the page.
   */
  customMonthHeader?: ComponentType<MonthHeaderProps>;
  /** 0 is Sunday. */
  firstDay?: number;
  /** Bars are the only marks there are. */
  markingType?: 'dot';
};

export function Calendar({ customMonthHeader: MonthHeader = CalendarMonthHeader, firstDay = 1, ...props }: Props) {
  const { minDate, maxDate, markedDates, onDayPress } = props;
  const { GUTTER } = useTheme().LAYOUT;
  // The hour is of no account below: stateOf reduces today to its date text, so the mark of today
  // moves with the first value after midnight.
  const today = useNow(MINUTE);
  // Today is just the starting value: a later today doesn't turn the page, and limits don't move
  // the first page either. Any day may stand for the month, which matters because addMonths
  // shortens it where needed: 31 January plus one month is 28 February in 2027.
  const [month, setMonth] = useState(today);
  // Day is memoized and compares its onPress, so a handler that changed with every render would
  // draw all the days again. Without onDayPress a press does nothing.
  const press = useSameHandler((date: CalendarDate) => onDayPress?.(date));
  return (
    <View style={{ paddingHorizontal: 1.75 * GUTTER }}>
      <MonthHeader
        month={month}
        addMonth={(months) => setMonth((shown) => addMonths(shown, months))}
        minDate={minDate}
        maxDate={maxDate}
        firstDay={firstDay}
      />
      <Separator heightX={1} />
      <CalendarWeekHeader firstDay={firstDay} />
      <Weeks
        weeks={weeksOf(month, firstDay)}
        today={today}
        minDate={minDate}
        maxDate={maxDate}
        markedDates={markedDates}
        onDayPress={press}
      />
    </View>
  );
}

type WeeksProps = Pick<Props, 'minDate' | 'maxDate' | 'markedDates'> & {
  weeks: ReturnType<typeof weeksOf>;
  today: Date;
  onDayPress: (date: CalendarDate) => void;
};

/**
 * A null cell becomes an empty view as wide as a day. Without it a row would have fewer than seven
 * children and space-around would push its days out of their columns.
 */
function Weeks({ weeks, today, minDate, maxDate, markedDates, onDayPress }: WeeksProps) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={{ marginVertical: GUTTER / 4 }}>
      {weeks.map((week, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a week is its place in the month.
        <View key={place} style={[styles.week, { paddingVertical: GUTTER / 2 }]}>
          {week.map((date, weekDay) =>
            date ? (
              <Day
                key={date.dateString}
                date={date}
                state={stateOf(date, today, { minDate, maxDate })}
                marking={markedDates?.[date.dateString]}
                onPress={onDayPress}
              />
            ) : (
              // biome-ignore lint/suspicious/noArrayIndexKey: an empty cell is its place in the week.
              <View key={weekDay} style={{ width: 2 * GUTTER }} />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The names use the same row style and the same cell width as the weeks, which puts them above
 * their columns. The full name is the key because short ones repeat: both Tuesday and Thursday are
 * "T".
 */
function CalendarWeekHeader({ firstDay }: { firstDay: number }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={styles.week}>
      {weekDayNames(firstDay).map(([short, full]) => (
        <View
          key={full}
          accessible
          aria-label={full}
          style={[styles.weekDay, { width: 2 * GUTTER, height: 2 * GUTTER }]}
        >
          <Text renderAs="body2" color="GREY_3" align="center">
            {short}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row', justifyContent: 'space-around' },
  weekDay: { justifyContent: 'center' },
});
