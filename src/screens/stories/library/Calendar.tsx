/*
 * Shows a calendar that starts today, with a different kind of mark on the coming days and a month
 * header of its own. A pressed day is reported in a snack message through the store.
 */
import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import type { ComponentProps } from 'react';
import { Calendar, CalendarMonthHeader, Col, Row, Text } from '../../../components';
import { useNow } from '../../../hooks/useNow';
import { useAppDispatch } from '../../../store/hooks';
import { show } from '../../../store/slices/snack';

const MINUTE = 60_000;

export function CalendarStories() {
  const dispatch = useAppDispatch();
  const now = useNow(MINUTE);
  // Counts from today across the end of a month: on 30 January, 2 gives 1 February. The result
  // serves as a key of the marked dates.
  const day = (fromToday: number) => format(addDays(now, fromToday), 'yyyy-MM-dd');
  const both = {
    dots: [
      { key: 'math', color: 'BLUE_4' },
      { key: 'coding', color: 'YELLOW_4' },
    ],
  } as const;
  // The place in the list is the distance from today: two dots today and tomorrow, then a coloured
  // mark, a plain one and a disabled day.
  const marks = [both, both, { marked: true, dotColor: 'BLUE_4' }, { marked: true }, { disabled: true }] as const;
  return (
    <Calendar
      minDate={now}
      maxDate={addMonths(addDays(now, 4), 3)}
      markingType="dot"
      markedDates={Object.fromEntries(marks.map((mark, fromToday) => [day(fromToday), mark]))}
      customMonthHeader={MonthHeader}
      onDayPress={({ dateString }) => dispatch(show({ message: `onDayPress: ${dateString}` }))}
    />
  );
}

/**
 * Declared at module level, it stays the same component from one render to the next.
 */
const MonthHeader = (props: ComponentProps<typeof CalendarMonthHeader>) => (
  <Row alignItems="center">
    <Col>
      <CalendarMonthHeader {...props} />
    </Col>
    <Col autoRight>
      <Text renderAs="body2">Text</Text>
    </Col>
  </Row>
);
