/*
 * Draws one character of a code over a grey bar; an empty `value` leaves the bar alone.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../../../theme/useTheme';
import { Text } from '../../Text';

type Props = { value: string; digitWidth: number; digitHeight: number };

export function Digit({ value, digitWidth, digitHeight }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // The text is positioned absolutely and adds no height, so the padding makes its room. With a
  // GUTTER of 16 and a `digitHeight` of 40 that is 44, plus 2 for the bar, filled or empty.
  return (
    <View style={{ width: digitWidth, paddingTop: digitHeight + GUTTER / 4 }}>
      <Text renderAs="h2" align="center" style={styles.digit}>
        {value}
      </Text>
      <View style={[styles.bar, { height: GUTTER / 8, backgroundColor: CLRS.GREY_3 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  digit: { position: 'absolute', top: 0, left: 0, right: 0 },
  bar: { borderRadius: 1 },
});
