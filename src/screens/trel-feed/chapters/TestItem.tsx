/*
 * Draws one test of a chapter. An unattempted test is a single faded picture whose description
 * carries the number; an attempted one is a gradient circle with the percentage, and a tag with
 * the test's number pulled up over its lower edge.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { RemoteImage } from '../../../components/RemoteImage';
import { TEST_UNATTEMPTED_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';

/**
 * With attempted true and no accuracy the circle reads 0. Fractions are cut, not rounded, so 89.9
 * reads 89.
 */
type Props = { index: number; attempted: boolean; accuracy?: number };

/** A chapter's test: its result, or a faint picture as long as there is none. */
export function TestItem({ index, attempted, accuracy }: Props) {
  const { COLORS, CLRS } = useTheme();
  if (!attempted) return <RemoteImage {...TEST_UNATTEMPTED_IMG} opacity={0.4} alt={`Test ${index}, not attempted`} />;
  // By the style: the gradient's own component measures itself, which a long feed feels.
  const backgroundImage = `linear-gradient(to bottom right, ${CLRS.ORANGE_3}, ${CLRS.ORANGE_5})`;
  // The circle's diameter is nine tenths of the picture's height: 50 would give 45, with a radius
  // of 22.5.
  const size = 0.9 * TEST_UNATTEMPTED_IMG.height;
  return (
    <View style={styles.centred}>
      <View
        style={[styles.centred, styles.row, { width: size, height: size, borderRadius: size / 2, backgroundImage }]}
      >
        <Text size="small" weight="bold" color={COLORS.WHITE}>
          {Math.trunc(accuracy ?? 0)}
        </Text>
        <Text size="small" color={COLORS.WHITE}>
          %
        </Text>
      </View>
      <View style={[styles.tag, { backgroundColor: COLORS.SKY_DARK }]}>
        <Text size="small" weight="bold" color={COLORS.WHITE}>{` TEST ${index}`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row' },
  tag: { marginTop: -4, paddingHorizontal: 4, borderRadius: 4 },
});
