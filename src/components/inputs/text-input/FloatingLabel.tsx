/*
 * Lays a field's label over its box and moves it between two places, as a placeholder and on the
 * upper border. Both text styles come from the theme, and one progress value blends position, size
 * and padding between them, so the label can move without a new render. The text is hidden from
 * screen readers, as `TextInput` names its input by the same label.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { ColorName } from '../../../theme/clrs';
import { useTheme } from '../../../theme/useTheme';

type Props = {
  label: string;
  /** 0: in the box, like a placeholder. 1: on its upper border. */
  progress: SharedValue<number>;
  /**
   * The same padding as the input's, so that the resting label begins where the value will.
   */
  paddingLeft: number;
  color: ColorName;
  opacity: number;
};

/**
 * Matches the border of `TextInput`: the input's padding begins inside the border, but the label
 * is placed from the outer edge.
 */
const BORDER = 1;

export function FloatingLabel({ label, progress, paddingLeft, color, opacity }: Props) {
  const { INPUT, TXT, CLRS, LAYOUT } = useTheme();
  const { height, inputTextVariant, labelTextVariant } = INPUT.sizes.regular;
  const resting = TXT[inputTextVariant];
  const floating = TXT[labelTextVariant];
  // Centres one line in the box: a height of 56 and a line height of 24 leave 16 above it.
  const restingTop = (height - resting.lineHeight) / 2;
  // Grows with the progress: none at rest, where it would push the text aside, and a small gap on
  // both sides once the label interrupts the border.
  const padding = LAYOUT.GUTTER / 4;

  // At 1 the label's middle lies at `BORDER`. With a `restingTop` of 16 and a floating line height
  // of 16, `top` goes from 17 to 17 - 24 = -7, and half of 16 below that is 1.
  const place = useAnimatedStyle(() => {
    const p = progress.get();
    return {
      top: BORDER + restingTop - (restingTop + floating.lineHeight / 2) * p,
      fontSize: resting.fontSize - (resting.fontSize - floating.fontSize) * p,
      lineHeight: resting.lineHeight - (resting.lineHeight - floating.lineHeight) * p,
      paddingLeft: padding * p,
      paddingRight: padding * p,
    };
  });
  const own = {
    left: paddingLeft + BORDER,
    color: CLRS[color],
    // Cuts the border where the label lies over it.
    backgroundColor: CLRS.WHITE,
    fontFamily: floating.fontFamily,
    opacity,
  };
  return (
    // Android's texts take a touch whatever they are told; a view lets it through.
    <View style={styles.over}>
      <Animated.Text aria-hidden allowFontScaling={false} numberOfLines={1} style={[styles.label, own, place]}>
        {label}
      </Animated.Text>
    </View>
  );
}

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  label: { position: 'absolute' },
});
