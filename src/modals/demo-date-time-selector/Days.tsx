import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import { BottomSheetHeader } from '../../components/bottom-sheet/BottomSheetHeader';
import { SheetScroll } from '../../components/bottom-sheet/SheetScroll';
import { Text } from '../../components/Text';
import { useTheme } from '../../theme/useTheme';
import type { FreeDay } from './freeDays';
import { SlotButton } from './SlotButton';

type Props = { days: FreeDay[]; selected: Date | null; onSelect: (day: FreeDay, index: number) => void };

export function Days({ days, selected, onSelect }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <>
      <BottomSheetHeader title="Select a day" />
      <SheetScroll bounces={false} showsVerticalScrollIndicator={false}>
        <View style={[styles.grid, { paddingHorizontal: 1.5 * GUTTER, paddingBottom: GUTTER, gap: 1.25 * GUTTER }]}>
          {days.map((day, index) => (
            <SlotButton
              key={day.date.getTime()}
              label="Day Slot"
              selected={day.date.getTime() === selected?.getTime()}
              onSelect={() => onSelect(day, index)}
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

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
