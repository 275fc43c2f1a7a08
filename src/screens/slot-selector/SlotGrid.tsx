/*
 * Draws a week as a grid of checkboxes, with a column for each day and a row for each hour. The
 * selection belongs to the parent: it comes in as a list of keys, and a press reports day, time
 * and the wanted state back. Times label the lines between rows, so the last one closes the grid
 * and has no boxes. Captions turn bold for days and times that the selection touches.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../../components/Pressable';
import { Text } from '../../components/Text';
import { useSameHandler } from '../../hooks/useSameHandler';
import { useTheme } from '../../theme/useTheme';
import { DAYS, type Day, getDayTimeMap, isTouched, keyOf, TIMES } from './slots';

/**
 * The last argument is the state wanted after the press, not a request to toggle.
 */
type Change = (day: Day, time: string, select: boolean) => void;
type Props = { selectedDays: readonly string[]; changeSelectedDays: Change };

/** The hours of a week, a box for each. */
export function SlotGrid({ selectedDays, changeSelectedDays }: Props) {
  const { GAP, GUTTER } = useTheme().LAYOUT;
  // Box is memoized and compares its props, so a new function in each render would draw every box
  // again.
  const change = useSameHandler(changeSelectedDays);
  const hours = getDayTimeMap(selectedDays);
  // Each box looks itself up once per render; a set spares searching the whole list every time.
  const chosen = new Set(selectedDays);
  return (
    <View>
      <View style={[styles.row, { minHeight: 1.25 * GUTTER }]}>
        <View style={styles.cell} />
        {DAYS.map(([day, name]) => (
          <View key={day} accessible aria-label={name} style={styles.cell}>
            <Caption text={day.charAt(0)} isBold={hours[day].length > 0} align="center" />
          </View>
        ))}
      </View>
      {TIMES.map((time, place) => (
        <View key={time} style={[styles.row, { minHeight: 1.5 * GAP }]}>
          {/* It stands on the line between two hours. */}
          <View style={[styles.cell, { top: -GAP / 1.3 }]}>
            <View style={styles.time}>
              <Caption text={time} isBold={isTouched(time, selectedDays)} align="right" />
            </View>
          </View>
          {place < TIMES.length - 1 &&
            DAYS.map(([day]) => (
              <Box
                key={day}
                day={day}
                time={time}
                selected={chosen.has(keyOf(day, time))}
                changeSelectedDays={change}
              />
            ))}
        </View>
      ))}
    </View>
  );
}

const Caption = ({ text, isBold, align }: { text: string; isBold: boolean; align: 'center' | 'right' }) => (
  <Text renderAs={isBold ? 'cta2' : 'body3'} color={isBold ? 'BLACK' : 'BLACK_75'} align={align} numberOfLines={1}>
    {text}
  </Text>
);

type BoxProps = { day: Day; time: string; selected: boolean; changeSelectedDays: Change };

/** A press draws one of them again, not all. */
const Box = memo(function Box({ day, time, selected, changeSelectedDays }: BoxProps) {
  const { LAYOUT, CLRS } = useTheme();
  // The height equals the least height of a row, and the padding of the surrounding cell comes on
  // top, which keeps neighbouring boxes apart.
  const look = {
    height: 1.5 * LAYOUT.GAP,
    borderColor: selected ? CLRS.BLACK : CLRS.GREY_2,
    backgroundColor: selected ? CLRS.BLACK : CLRS.WHITE,
  };
  return (
    <View style={[styles.cell, styles.room]}>
      <Pressable
        role="checkbox"
        aria-checked={selected}
        aria-label={`${DAYS.find(([short]) => short === day)?.[1]}, ${time}`}
        style={[styles.box, look]}
        onPress={() => changeSelectedDays(day, time, !selected)}
      >
        {selected && (
          <Text renderAs="body2" color="WHITE" align="center">
            {day.charAt(0)}
          </Text>
        )}
      </Pressable>
    </View>
  );
});

/**
 * 12.5% is an eighth of the width: one cell for the time and seven for the days. The header starts
 * with an empty cell to keep its letters above their columns.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  cell: { width: '12.5%' },
  // Narrow columns lend it some of the margin.
  time: { marginLeft: -12, paddingRight: 6 },
  room: { padding: 2 },
  box: { borderWidth: 1, borderRadius: 4, justifyContent: 'center' },
});
