/*
 * Draws a bar that slides out of its box to the left over a pale track. The box measures itself on
 * layout, and the animated style turns the shared value into a shift by that width.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { COLORS } from '../../../theme/colors';

type Props = {
  animatedValue: SharedValue<number>;
  /** The values at which the bar is full and empty. */
  inputRange: readonly [full: number, empty: number];
};

/** Empties from right to left as its value runs through the range. */
export function HorizontalProgressBar({ animatedValue, inputRange }: Props) {
  const [width, setWidth] = useState(0);
  // With a range of [0, 10], a width of 200 and a value of 5 the bar moves by -100, so its right
  // half is empty.
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(animatedValue.get(), inputRange, [0, -width]) }],
  }));
  return (
    <View style={styles.box} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={[styles.line, styles.track]} />
      {width > 0 && <Animated.View style={[styles.line, styles.bar, sliding]} />}
    </View>
  );
}

/**
 * The box cuts off what has slid out, and the track gives it its height, as the bar is positioned
 * absolutely.
 */
const styles = StyleSheet.create({
  box: { overflow: 'hidden', borderRadius: 2 },
  line: { height: 4, backgroundColor: COLORS.PIZAZZ },
  track: { opacity: 0.3 },
  bar: { position: 'absolute', top: 0, left: 0, width: '100%' },
});
