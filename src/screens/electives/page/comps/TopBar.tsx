/*
 * Lays a back button and the info button at the two ends of a bar that floats at the top of the
 * page, below the device's inset. `BackButton` can also be used by itself, in any colour.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../../../../components/Pressable';
import { SVGImage } from '../../../../components/SVGImage';
import { useInsets } from '../../../../device/insets';
import { useCloseRoute } from '../../../../hooks/openRoute';
import { useTheme } from '../../../../theme/useTheme';
import { BackArrow } from '../drawings';
import { InfoButton } from './InfoButton';

/**
 * The arrow is 1.5 GUTTER wide, so with `hitSlop` the touch area is 3 GUTTER wide.
 */
export function BackButton({ color }: { color: string }) {
  const { GUTTER } = useTheme().LAYOUT;
  const close = useCloseRoute();
  return (
    <Pressable label="Back Arrow" aria-label="Back" alignSelf="center" hitSlop={0.75 * GUTTER} onPress={close}>
      <SVGImage SVGComponent={BackArrow} width={1.5 * GUTTER} stroke={color} />
    </Pressable>
  );
}

/** Lies over the coloured band. */
export function TopBar() {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { top } = useInsets();
  return (
    <View style={[styles.bar, { top, height: 3.5 * GUTTER, paddingHorizontal: GUTTER }]}>
      <BackButton color={CLRS.WHITE} />
      <InfoButton color={CLRS.WHITE} />
    </View>
  );
}

/**
 * Being absolute, the bar takes no room in the layout, so what lies beneath has to leave space for
 * it.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
