/*
 * Draws the two badges that carry a number: a pill with a coin and its count, and a tag with an
 * accuracy. Their sizes and colours follow from the values given, and neither keeps any state.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { SVGImage } from '../../../components/SVGImage';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';
import { GoldCoin, SilverCoin, Tag } from './drawings';

type CoinProps = { coins: number; coinType?: string };

/** A coin with a count. */
export function Coin({ coins, coinType = 'gold' }: CoinProps) {
  // The coin's width sets all the rest. With a GUTTER of 16 it is 20, the pill is 20 by 50, and
  // the count gets the remaining 30.
  const width = 1.25 * useTheme().LAYOUT.GUTTER;
  const isSilver = coinType === 'silver';
  const pill = { height: width, width: 2.5 * width, borderRadius: width / 2 };
  // Three digits need the smaller type: 99 is still normal, 100 is small.
  const size = coins < 100 ? 'normal' : 'small';
  return (
    <View style={[styles.row, pill, { backgroundColor: isSilver ? COLORS.COIN_GREY : COLORS.PIZAZZ }]}>
      <SVGImage SVGComponent={isSilver ? SilverCoin : GoldCoin} width={width} />
      <View style={[styles.count, { width: 1.5 * width }]}>
        <Text size={size} weight="bold" color={COLORS.DARK_BROWN} style={styles.shade} aria-hidden>
          {coins}
        </Text>
        <Text size={size} weight="bold" color={COLORS.WHITE}>
          {coins}
        </Text>
      </View>
    </View>
  );
}

/**
 * Both limits are exclusive: 71 is GRASS, 70 is SUN_DARK, 51 too, and 50 is HEART. A text that
 * can't be read as a number reaches this as 0 and so gets HEART.
 */
function percentColor(percent: number) {
  if (percent > 70) return COLORS.GRASS;
  return percent > 50 ? COLORS.SUN_DARK : COLORS.HEART;
}

/** How well a sheet went, as "85%". */
export const TickTag = ({ percent, color = COLORS.SKY_DARK }: { percent: string; color?: string }) => (
  <View style={styles.row}>
    <SVGImage SVGComponent={Tag} width={26} fill={color} />
    <View style={[styles.label, { backgroundColor: COLORS.WHITE }]}>
      <Text size="small" weight="bold" color={percentColor(Number.parseFloat(percent) || 0)}>
        {percent}
      </Text>
    </View>
  </View>
);

/**
 * The shade is a dark copy of the count, placed absolutely behind the white one and shifted by 1,
 * which gives the digits an edge. The label's negative margin tucks it under the side of the tag.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  count: { alignItems: 'center', justifyContent: 'center' },
  shade: { position: 'absolute', transform: [{ translateX: 1 }] },
  label: { marginLeft: -5, top: 3, borderRadius: 10, paddingHorizontal: 5 },
});
