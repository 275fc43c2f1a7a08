/*
 * Draws a small outlined circle with a letter in it that opens the bottom sheet about electives;
 * the caller's `color` paints both the border and the letter.
 */
import { StyleSheet } from 'react-native';
import { Pressable } from '../../../../components/Pressable';
import { SVGImage } from '../../../../components/SVGImage';
import { useOpenRoute } from '../../../../hooks/openRoute';
import { ELECTIVES_KNOW_MORE_BOTTOM_SHEET } from '../../../../routes';
import { useTheme } from '../../../../theme/useTheme';
import { Letter } from '../drawings';

/** Explains what electives are. */
export function InfoButton({ color }: { color: string }) {
  // The circle is 1 GUTTER across and `hitSlop` asks for 0.75 more on each side, so a finger has
  // 2.5 GUTTER to hit. The radius must stay half the width for the box to be round.
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  return (
    <Pressable
      label="Electives Know More Icon"
      aria-label="What are electives?"
      alignSelf="center"
      hitSlop={0.75 * GUTTER}
      style={[styles.circle, { width: GUTTER, height: GUTTER, borderRadius: GUTTER / 2, borderColor: color }]}
      onPress={() => open(ELECTIVES_KNOW_MORE_BOTTOM_SHEET)}
    >
      <SVGImage SVGComponent={Letter} height={0.55 * GUTTER} stroke={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ circle: { borderWidth: 2, alignItems: 'center', justifyContent: 'center' } });
