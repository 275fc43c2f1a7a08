/*
 * Shows how many of a number of intervals are done, as a bar that fills from the left. The two
 * counts become a share between 0 and 1, which sets both the percentage told to screen readers and
 * the width that the fill moves to. The percentage changes at once, while the fill takes
 * `duration` to get there.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { ColorName } from '../../theme/clrs';
import { useTheme } from '../../theme/useTheme';

type Props = {
  /** How many of the intervals are done. */
  value: number;
  intervals: number;
  /**
   * A number, not a percentage, because the width of the fill is reckoned from it.
   */
  width?: number;
  height?: number;
  duration?: number;
  barColor?: ColorName;
  /**
   * For the track only: the fill lies beside it in the tree, not inside, and stays opaque.
   */
  barOpacity?: number;
  progressColor?: ColorName;
};

export function IntervalLineProgress(props: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { DEVICE_WIDTH, GUTTER } = LAYOUT;
  const thin = GUTTER / 4;
  const { value, intervals, width = DEVICE_WIDTH, height = thin, duration = 300 } = props;
  const { barColor = 'WHITE', barOpacity = 0.3, progressColor = 'WHITE' } = props;
  // 3 of 4 gives 0.75, and 5 of 4 stays at 1, so the fill can't outgrow the track. With no
  // intervals the share is 0 instead of the result of a division by zero.
  const share = intervals > 0 ? Math.min(Math.max(value / intervals, 0), 1) : 0;
  // The starting value counts at the first render only, so a bar appears already filled; later
  // changes go through the effect.
  const filled = useSharedValue(share * width);
  useEffect(() => {
    filled.set(withTiming(share * width, { duration, easing: Easing.inOut(Easing.quad) }));
  }, [share, width, duration, filled]);
  const filling = useAnimatedStyle(() => ({ width: filled.get() }));
  return (
    <View accessible role="progressbar" aria-valuemin={0} aria-valuemax={100} aria-valuenow={Math.round(share * 100)}>
      <View style={{ width, height, backgroundColor: CLRS[barColor], opacity: barOpacity }} />
      <Animated.View style={[styles.fill, { height, backgroundColor: CLRS[progressColor] }, filling]} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { position: 'absolute', top: 0, left: 0 } });
