/*
 * Draws the small print of a timeline entry: a line of stats parted by bars, and a line of reward
 * icons joined by plus signs. The caller hands over the lists and the accuracy; a stat's type
 * decides whether its number takes the colour of that accuracy. Both lines wrap when they run out
 * of width.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { type FontWeightName, Text } from '../../../components/older/Text';
import type { SheetStat, TimelineReward } from '../../../routes/params';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';
import { TimelineIcon } from '../icons/IconComponents';

/**
 * The limits belong to the lower colour: 81 is GRASS, 80 still SUN, 51 SUN and 50 HEART.
 */
export function accuracyColor(accuracy: number) {
  if (accuracy > 80) return COLORS.GRASS;
  return accuracy > 50 ? COLORS.SUN : COLORS.HEART;
}

function Stat({ stat, accuracy, isFirst }: { stat: SheetStat; accuracy: number; isFirst: boolean }) {
  const { stats_type, text, number, color, textWeight = 'light' } = stat;
  // A plain text is drawn only in first place, and always in the light colour, whatever `color`
  // the stat brings.
  if (stats_type === 'TEXT')
    return isFirst ? (
      <Text size="small" color={COLORS.TEXT_LIGHT}>
        {text}
      </Text>
    ) : null;
  // A type that isn't known here draws nothing instead of failing.
  if (stats_type !== 'NUMBER_TEXT' && stats_type !== 'COLOR_NUMBER') return null;
  // `||` lets an empty colour fall back to black as well. The number has a colour of its own, so
  // `color` reaches only the text after it.
  return (
    <Text color={color || COLORS.BLACK} weight={textWeight as FontWeightName}>
      <Text weight="bold" color={stats_type === 'COLOR_NUMBER' ? accuracyColor(accuracy) : COLORS.BLACK}>
        {number}
      </Text>
      {text}
    </Text>
  );
}

/**
 * The bar follows each place but the last: three stats get two bars. It is hidden from screen
 * readers.
 */
export const Stats = ({ stats, accuracy }: { stats: readonly SheetStat[]; accuracy: number }) => (
  <View style={styles.row}>
    {stats.map((stat, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they never move.
      <Fragment key={place}>
        <Stat stat={stat} accuracy={accuracy} isFirst={place === 0} />
        {place < stats.length - 1 && (
          <Text weight="bold" color={COLORS.TEXT_LIGHT} aria-hidden>
            |
          </Text>
        )}
      </Fragment>
    ))}
  </View>
);

const Plus = () => (
  <Text size="small" weight="bold" color={COLORS.TEXT_LIGHT}>
    +
  </Text>
);

/**
 * A reward with coins spends its plus on the coin icon. One without coins puts it before the next
 * reward, and the last gets none: two rewards without coins read icon, plus, icon.
 */
export function Rewards({ rewards }: { rewards: readonly TimelineReward[] }) {
  const { GUTTER } = useTheme().LAYOUT;
  // Leaves before the row is made, so an empty list takes up no margin either.
  if (rewards.length === 0) return null;
  return (
    <View style={[styles.row, { marginTop: GUTTER / 4 }]}>
      {rewards.map(({ rewardIcon, containsCoins, coinIcon }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never move.
        <Fragment key={place}>
          <TimelineIcon icon={rewardIcon} />
          {containsCoins && <Plus />}
          {containsCoins && <TimelineIcon icon={coinIcon} />}
          {!containsCoins && place < rewards.length - 1 && <Plus />}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 2 },
});
