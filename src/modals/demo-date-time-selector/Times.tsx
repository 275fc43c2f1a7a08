/*
 * Shows one day's free times under the headings Morning, Afternoon and Evening. checkTimeSlot
 * sorts each time into a group, and a group without times is dropped together with its heading. A
 * press on a time hands it to the parent with its type, while the header leads back to the days.
 */
import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import { SheetScroll } from '../../components/bottom-sheet/SheetScroll';
import { Pressable } from '../../components/Pressable';
import { RemoteImage } from '../../components/RemoteImage';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { MOON_IMG, SUN_IMG, SUNRISE_IMG, SYSTEM_ICON_BACK_IMG } from '../../img';
import { useTheme } from '../../theme/useTheme';
import { getScaledImageByWidth } from '../../utils/sizes';
import { checkTimeSlot, type FreeDay, type FreeTime } from './freeDays';
import { SlotButton } from './SlotButton';

/**
 * The names must be spelled as checkTimeSlot returns them, or their times would show up nowhere.
 * Their order here is the order on the sheet, and `as const` lets the compiler check the
 * comparison below.
 */
const GROUPS = [
  ['Morning', SUNRISE_IMG],
  ['Afternoon', SUN_IMG],
  ['Evening', MOON_IMG],
] as const;

/**
 * `onBack` carries nothing: it asks for the days, and the chosen time is left to the parent.
 */
type Props = { day: FreeDay; selected: Date | null; onSelect: (time: FreeTime) => void; onBack: () => void };

export function Times({ day, selected, onSelect, onBack }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, BOTTOM_SHEET_DRAG_HANDLER_HEIGHT } = LAYOUT;
  // At 12:00 a time has 720 minutes and is still in the morning, at 12:30 it has 750 and falls in
  // the afternoon; 17:00 is afternoon and 17:30 evening. Within a group the times keep the order
  // they have in the day.
  const groups = GROUPS.map(([name, image]) => ({
    name,
    image,
    times: day.times.filter(({ time }) => checkTimeSlot(time) === name),
  })).filter(({ times }) => times.length > 0);
  // Times too are told apart by getTime, for the mark and for the key, since their Date objects
  // are rebuilt whenever the days are. The hours are padded, so half past five in the afternoon
  // reads "05:30 pm", in the device's time zone just like the grouping.
  return (
    <>
      <Separator height={BOTTOM_SHEET_DRAG_HANDLER_HEIGHT} />
      <Pressable label="Go back to Date" aria-label="Back to the days" onPress={onBack}>
        <View style={[styles.row, { paddingHorizontal: GUTTER, paddingBottom: GUTTER, gap: GUTTER }]}>
          <RemoteImage
            {...SYSTEM_ICON_BACK_IMG}
            {...getScaledImageByWidth(SYSTEM_ICON_BACK_IMG, 1.5 * GUTTER)}
            tintColor={CLRS.BLACK}
            alt=""
          />
          <Text renderAs="h4" role="heading">
            Select a time
          </Text>
        </View>
      </Pressable>
      <SheetScroll
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: 1.5 * GUTTER, paddingTop: GUTTER / 2, gap: 1.5 * GUTTER }}
      >
        {groups.map(({ name, image, times }) => (
          <View key={name} style={{ gap: 0.75 * GUTTER }}>
            <View style={[styles.row, { gap: GUTTER / 2 }]}>
              <RemoteImage {...image} width={GUTTER} height={GUTTER} alt="" />
              <Text renderAs="eyebrow2" color="BLACK_75" role="heading">
                {name.toUpperCase()}
              </Text>
            </View>
            <View style={[styles.grid, { gap: 1.25 * GUTTER }]}>
              {times.map((slot) => (
                <SlotButton
                  key={slot.time.getTime()}
                  label="Time Slot"
                  selected={slot.time.getTime() === selected?.getTime()}
                  onSelect={() => onSelect(slot)}
                  renderChildren={(active) => (
                    <Text renderAs={active ? 'cta2' : 'body2'} color={active ? 'WHITE' : 'BLACK'}>
                      {format(slot.time, 'hh:mm aaa')}
                    </Text>
                  )}
                />
              ))}
            </View>
          </View>
        ))}
      </SheetScroll>
    </>
  );
}

/**
 * The grid wraps after three buttons: 1.5 gutters of padding at each side and gaps of 1.25 are
 * what SlotButton reckons with.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
