/*
 * Shows the month's name between two arrows that ask for the previous or the next month. It keeps
 * no state: canGo decides from the month and the limits which arrows work, and a press hands -1 or
 * 1 to addMonth, whose owner then passes a new month back in.
 */
import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import { Spoken } from '../../device/Spoken';
import { useHitSlop } from '../../hooks/useHitSlop';
import { SYSTEM_ICON_LEFT_IMG, SYSTEM_ICON_RIGHT_IMG } from '../../img';
import { useTheme } from '../../theme/useTheme';
import { Pressable } from '../Pressable';
import { RemoteImage } from '../RemoteImage';
import { Text } from '../Text';
import { canGo } from './month';

export type MonthHeaderProps = {
  month: Date;
  addMonth?: (months: number) => void;
  /**
   * A limit given as text closes days but doesn't stop the arrows, since canGo heeds Date objects
   * alone.
   */
  minDate?: Date | string;
  maxDate?: Date | string;
  firstDay?: number;
};

export function CalendarMonthHeader({ month, addMonth, minDate, maxDate }: MonthHeaderProps) {
  const { GUTTER } = useTheme().LAYOUT;
  const name = format(month, 'MMM, yyyy');
  // Whole calendar months count, not days: with January 2026 shown and a minDate of 31 January
  // 2026 the difference is 0, so back is false, while a minDate of 31 December 2025 gives 1 and
  // leaves it true.
  const { back, forward } = canGo(month, { minDate, maxDate });
  return (
    <View style={[styles.row, { height: 2.5 * GUTTER, marginHorizontal: -0.25 * GUTTER }]}>
      <Arrow to="Left" enabled={back} onPress={() => addMonth?.(-1)} />
      <Spoken says={name} style={{ width: 6.25 * GUTTER }}>
        <Text renderAs="eyebrow1" color="REAL_BLACK" align="center">
          {name}
        </Text>
      </Spoken>
      <Arrow to="Right" enabled={forward} onPress={() => addMonth?.(1)} />
    </View>
  );
}

/**
 * The keys are also the values that Arrow accepts for `to`, so another direction needs an entry
 * here first.
 */
const ARROWS = {
  Left: { picture: SYSTEM_ICON_LEFT_IMG, name: 'Previous month' },
  Right: { picture: SYSTEM_ICON_RIGHT_IMG, name: 'Next month' },
};

/**
 * With its padding an arrow is 2 gutters wide: 1.5 for the picture and 0.25 on either side. The
 * picture says nothing to a screen reader, so the spoken name comes from ARROWS.
 */
function Arrow({ to, enabled, onPress }: { to: keyof typeof ARROWS; enabled: boolean; onPress: () => void }) {
  const { GUTTER } = useTheme().LAYOUT;
  const hitSlop = useHitSlop({ top: GUTTER / 2, bottom: GUTTER / 2, left: GUTTER / 4, right: GUTTER / 4 });
  const { picture, name } = ARROWS[to];
  return (
    <Pressable
      label={`Calendar ${to} Arrow`}
      aria-label={name}
      disabled={!enabled}
      feedback
      feedbackOpacity={0.3}
      hitSlop={hitSlop}
      style={[styles.arrow, { paddingHorizontal: 0.25 * GUTTER }]}
      onPress={onPress}
    >
      <RemoteImage {...picture} width={1.5 * GUTTER} height={1.5 * GUTTER} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  arrow: { justifyContent: 'center' },
});
