/*
 * Lets somebody choose a day and then a time for the free class. The choice lives in a data pipe;
 * this component adds which pane is wanted and works out the free days anew from the slots and the
 * current time. Picking a day writes it and slides to its times, and picking a time completes the
 * slot and closes the sheet. If the chosen day is no longer among the free ones, the days come
 * back by themselves.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { useDataPipe } from '../../hooks/useDataPipe';
import { useNow } from '../../hooks/useNow';
import type { DEMO_DATE_TIME_BOTTOM_SHEET } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import { getISODate } from '../../utils/dates';
import { checkedSlot, NO_SLOT } from '../../utils/demoProducts';
import { Days } from './Days';
import { type FreeDay, type FreeTime, getFreeDays } from './freeDays';
import { Times } from './Times';

const MINUTE = 60_000;
const SLIDE = { duration: 300, easing: Easing.out(Easing.exp) };

/** First a day, then a time: two panes side by side, which slide. */
function DateTime({ route, closeBottomSheet }: BottomSheetProps<typeof DEMO_DATE_TIME_BOTTOM_SHEET>) {
  const { slotsData, selectedSlotPipeId, isDateSelected } = route.params;
  const { GUTTER, CONTAINER_WIDTH } = useTheme().LAYOUT;
  // NO_SLOT stands in while the pipe has no entry, so the spreads below start from a complete
  // slot.
  const { value = NO_SLOT, update } = useDataPipe({ uuid: selectedSlotPipeId });
  const now = useNow(MINUTE);
  const slot = checkedSlot(value, slotsData, now);
  const days = getFreeDays(slotsData, now);
  const isSame = (one: Date | null, other: Date) => one?.getTime() === other.getTime();
  // Null while no day is chosen, undefined when the chosen one is no longer free. Both lead back
  // to the days.
  const day = slot.date && days.find(({ date }) => isSame(slot.date, date));
  // The route decides the pane just for the first render; after that the presses do.
  const [wantsDates, setWantsDates] = useState(isDateSelected);
  // A day may end while its times are shown.
  const showDates = wantsDates || !day;
  // Starts at the right pane, so the sheet opens without a slide. At a width of 360 the row is 720
  // wide: 0 shows the days and -360 the times.
  const translateX = useSharedValue(showDates ? 0 : -CONTAINER_WIDTH);
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateX: translateX.get() }] }));

  useEffect(() => {
    translateX.set(withTiming(showDates ? 0 : -CONTAINER_WIDTH, SLIDE));
  }, [showDates, translateX, CONTAINER_WIDTH]);
  // The earlier time and type belonged to another day, so both are cleared with the new date. Both
  // marks of validity are set again, which leaves no old complaint beside the fresh choice.
  const handleDateSelect = ({ date }: FreeDay) => {
    update({ ...value, date, day: getISODate(date), time: null, type: null, isDateValid: true, isTimeValid: true });
    setWantsDates(false);
  };
  // The day is already in `value` and stays as it was.
  const handleTimeSelect = ({ time, type }: FreeTime) => {
    update({ ...value, time, type, isTimeValid: true });
    closeBottomSheet();
  };
  const pane = { width: CONTAINER_WIDTH };
  return (
    <View style={[styles.clipped, { height: 27 * GUTTER }]}>
      <Animated.View style={[styles.row, { width: 2 * CONTAINER_WIDTH }, sliding]}>
        <View style={pane}>{showDates && <Days days={days} selected={slot.date} onSelect={handleDateSelect} />}</View>
        <View style={pane}>
          {!showDates && day && (
            <Times day={day} selected={slot.time} onSelect={handleTimeSelect} onBack={() => setWantsDates(true)} />
          )}
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * The clipping hides the pane that is out of view, as the row is twice as wide as the sheet.
 */
const styles = StyleSheet.create({
  clipped: { overflow: 'hidden', flexShrink: 1 },
  row: { flexDirection: 'row', flex: 1 },
});

export const DemoDateTimeSelectionSheet = withBottomSheet(DateTime, { contentScrollable: true });
