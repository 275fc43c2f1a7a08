/*
 * Draws one day as a pressable cell with its number and its course bars. Two sources decide the
 * look: the state worked out from today and the limits, and the caller's marking. They are merged
 * into three flags first, and colours, border and bars follow from those, so a rule about
 * precedence belongs in the flags or the lines just after them.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ColorName } from '../../theme/clrs';
import { useTheme } from '../../theme/useTheme';
import { Pressable } from '../Pressable';
import { Text } from '../Text';
import { CalendarMarking } from './CalendarMarking';
import { type CalendarDate, type DayState, nameOf } from './month';

export type DayMarking = {
  selected?: boolean;
  disabled?: boolean;
  /** One bar, in `dotColor`. */
  marked?: boolean;
  /**
   * Has an effect only together with `marked` and without `dots`; BLACK is used when it is left
   * out.
   */
  dotColor?: ColorName;
  /** A bar for each, in place of the single one. A screen reader says its key. */
  dots?: readonly { key: string; color: ColorName }[];
};

type Props = {
  date: CalendarDate;
  state: DayState;
  marking?: DayMarking;
  onPress: (date: CalendarDate) => void;
};

/**
 * The memo compares props by identity, so a mark changed in place goes unnoticed, while an equal
 * mark in a new object draws the day again.
 */
export const Day = memo(function Day({ date, state, marking = {}, onPress }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Either source can close a day, and neither can open it again: `disabled: false` in a mark
  // doesn't lift a limit.
  const isDisabled = state === 'disabled' || marking.disabled === true;
  // stateOf never answers 'selected', so in this calendar a selection comes from the mark.
  const isSelected = state === 'selected' || marking.selected === true;
  const isToday = state === 'today';

  // The text puts disabled first and the background puts selected first, so a day that is both has
  // a GREY_3 number on BLACK.
  const color = isDisabled ? 'GREY_3' : isSelected ? 'WHITE' : isToday ? 'BLACK_75' : 'BLACK';
  const background = isSelected ? 'BLACK' : isToday ? 'ORANGE_1' : 'TRANSPARENT';
  // An empty `dots` still replaces the single bar: `marked: true` with `dots: []` draws none.
  const bars = marking.dots ?? (marking.marked ? [{ key: 'bar', color: marking.dotColor ?? 'BLACK' }] : []);
  // Absolute children are placed from inside the border, so the bars' bottom below subtracts this
  // width; otherwise they would stand one pixel higher in a day with a border.
  const borderWidth = isSelected || isDisabled || isToday ? 0 : 1;
  const cell = {
    width: 2 * GUTTER,
    height: 2 * GUTTER,
    borderRadius: GUTTER / 4,
    backgroundColor: CLRS[background],
    borderColor: CLRS.GREY_3,
    borderWidth,
  };
  // The spoken name adds the key of each dot, as in "Wednesday, 13 January 2027, math, coding". A
  // single `marked` bar is not spoken.
  return (
    <Pressable
      label="Calendar Day"
      aria-label={[nameOf(date), ...(marking.dots ?? []).map(({ key }) => key)].join(', ')}
      aria-selected={isSelected}
      alignSelf="center"
      disabled={isDisabled}
      feedback={!isDisabled}
      hitSlop={6}
      onPress={() => onPress(date)}
    >
      <View style={[styles.cell, cell]}>
        <Text renderAs="body2" color={color} align="center">
          {date.day}
        </Text>
        <View style={[styles.bars, { bottom: 0.125 * GUTTER - borderWidth, gap: 0.125 * GUTTER }]}>
          {bars.map((bar) => (
            <CalendarMarking key={bar.key} color={bar.color} />
          ))}
        </View>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  cell: { justifyContent: 'center' },
  bars: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', justifyContent: 'center' },
});
