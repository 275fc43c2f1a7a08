/*
 * Shows the free days as a grid of buttons, or a message when there are none. The days come ready
 * from getFreeDays, and a press hands the whole day back to the parent, which keeps the choice and
 * moves on to the times.
 */
import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import { BottomSheetHeader } from '../../components/bottom-sheet/BottomSheetHeader';
import { SheetScroll } from '../../components/bottom-sheet/SheetScroll';
import { Text } from '../../components/Text';
import { useTheme } from '../../theme/useTheme';
import type { FreeDay } from './freeDays';
import { SlotButton } from './SlotButton';

type Props = { days: FreeDay[]; selected: Date | null; onSelect: (day: FreeDay) => void };

export function Days({ days, selected, onSelect }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  // Days are compared by getTime because getFreeDays makes new Date objects on each call, and
  // `===` on those would fail even for the same day. With `selected` null the comparison gives
  // undefined, so no day is marked. The same number is the key, so two days must not share a date.
  return (
    <>
      <BottomSheetHeader title={days.length > 0 ? 'Select a day' : 'All slots booked!'} />
      {days.length === 0 && (
        <Text renderAs="body1" style={{ paddingHorizontal: GUTTER }}>
          There is no free time at the moment. Please try again later.
        </Text>
      )}
      <SheetScroll bounces={false} showsVerticalScrollIndicator={false}>
        <View style={[styles.grid, { paddingHorizontal: 1.5 * GUTTER, paddingBottom: GUTTER, gap: 1.25 * GUTTER }]}>
          {days.map((day) => (
            <SlotButton
              key={day.date.getTime()}
              label="Day Slot"
              selected={day.date.getTime() === selected?.getTime()}
              onSelect={() => onSelect(day)}
              renderChildren={(active) => (
                <>
                  <Text renderAs={active ? 'cta2' : 'body2'} color={active ? 'WHITE' : 'BLACK'}>
                    {format(day.date, 'EEE')}
                  </Text>
                  <Text renderAs="body3" color={active ? 'WHITE' : 'BLACK_75'}>
                    {format(day.date, 'd MMM')}
                  </Text>
                </>
              )}
            />
          ))}
        </View>
      </SheetScroll>
    </>
  );
}

/**
 * Three buttons fit in a row only with the padding and gap used above, which SlotButton counts
 * into its width.
 */
const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
