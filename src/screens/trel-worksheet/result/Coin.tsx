/*
 * Draws a number of coins on a pill with a gradient, the coin's picture at its left end. The size
 * is picked by name and measured in gutters, so the pill scales with the theme.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { RemoteImage } from '../../../components/RemoteImage';
import { COIN_GOLD_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';

/**
 * Width and height are multiples of the gutter; `text` is a size of the Text component.
 */
const SIZES = {
  large: { width: 4, height: 1.75, text: 'medium' },
  small: { width: 2.6, height: 1.18, text: 'small' },
} as const;

export function Coin({ coins = 0, renderAs }: { coins?: number; renderAs: keyof typeof SIZES }) {
  const { LAYOUT, COLORS } = useTheme();
  const { width, height, text } = SIZES[renderAs];
  // With a gutter of 20 the large pill is 35 high. Half of that as radius makes the ends round,
  // and the picture fills the left one. The width of 80 is only a minimum, so a long number can
  // stretch the pill.
  const side = height * LAYOUT.GUTTER;
  return (
    <LinearGradient
      colors={[COLORS.PIZAZZ, COLORS.ENERGY_YELLOW]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.pill, { minWidth: width * LAYOUT.GUTTER, height: side, borderRadius: side / 2 }]}
    >
      <RemoteImage {...COIN_GOLD_IMG} width={side} height={side} alt="" />
      <View style={styles.count}>
        <Text
          size={text}
          weight="bold"
          align="center"
          numberOfLines={1}
          color={COLORS.WHITE}
          shadow={{ color: COLORS.SADDLE_BROWN, offsetX: 1, offsetY: 0, radius: 0.5 }}
        >
          {coins}
        </Text>
      </View>
    </LinearGradient>
  );
}

/**
 * The count takes the room beside the picture and is centred in that, not in the whole pill.
 */
const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center' },
  count: { flexGrow: 1, paddingRight: 6 },
});
