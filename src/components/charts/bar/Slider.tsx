/*
 * Draws the stroke that marks the selected bar and follows a shared value owned by the chart.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

/** `y` is the middle of the stroke, `height` its thickness. */
type Props = { x: SharedValue<number>; y: number; width: number; height: number; color: string };

export function Slider({ x, y, width, height, color }: Props) {
  // Since the view starts at left 0, x is the left edge of the bar. Reading it in the animated
  // style moves the stroke without a React render.
  const gliding = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }));
  return (
    <Animated.View
      testID="slider"
      style={[styles.slider, { top: y - height / 2, width, height, backgroundColor: color }, gliding]}
    />
  );
}

const styles = StyleSheet.create({ slider: { position: 'absolute', left: 0 } });
