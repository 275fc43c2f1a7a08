/*
 * A text on a coloured box fades in while it shrinks to its size, and then a tilted band of light
 * crosses it over and over. Two shared values carry this: `shown` drives the entrance, `sweep` the
 * band. The band waits until the entrance is over and runs only while `useIsSeen` reports true.
 * Its path depends on the width that layout measures.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useIsSeen } from '../hooks/useIsSeen';
import type { ColorName } from '../theme/clrs';
import type { TextTypeName } from '../theme/textTypes';
import { useTheme } from '../theme/useTheme';
import { FlexView } from './FlexView';
import { Text } from './Text';

type Props = {
  text: string;
  renderAs: TextTypeName;
  /** Before it shows, in milliseconds. */
  delay?: number;
  background?: ColorName;
  tagBorderRadius?: number;
  /** Of the light band, in degrees. */
  tiltedAngle?: number;
};

const APPEAR = { duration: 300 };
const SWEEP = { duration: 1800, easing: Easing.linear };

/** A small label that settles into its place and is swept by a light again and again. */
export function ShimmerTag(props: Props) {
  const { text, renderAs, delay = 0, background = 'GREY_4', tagBorderRadius, tiltedAngle = -30 } = props;
  const { GUTTER } = useTheme().LAYOUT;
  const [width, setWidth] = useState(0);
  const shown = useSharedValue(0);
  const sweep = useSharedValue(0);

  const isSeen = useIsSeen();

  useEffect(() => {
    shown.set(0);
    shown.set(withDelay(delay, withTiming(1, APPEAR)));
  }, [delay, shown]);
  // A repeat of -1 has no end, so the cleanup must cancel it. Cancelling leaves the value where it
  // stands, hence the reset to 0 before each run. With a delay of 200 the first sweep starts at
  // 500 ms.
  useEffect(() => {
    if (!isSeen) return;
    sweep.set(0);
    sweep.set(withDelay(delay + APPEAR.duration, withRepeat(withTiming(1, SWEEP), -1)));
    return () => cancelAnimation(sweep);
  }, [isSeen, delay, sweep]);

  const appearing = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ scale: 1.5 - 0.5 * shown.get() }],
  }));
  // The crossing takes the first 0.3 of a sweep, 540 of 1800 ms. For the rest the band moves on
  // beyond the right edge, where the box cuts it off, and this gives the pause between two lights.
  const sweeping = useAnimatedStyle(() => ({
    transform: [
      { translateX: interpolate(sweep.get(), [0, 0.3, 1], [-0.75 * GUTTER, width, 1.5 * width]) },
      { rotate: `${tiltedAngle}deg` },
    ],
  }));
  const band = { top: -0.3125 * GUTTER, width: 0.75 * GUTTER, height: 1.75 * GUTTER };
  return (
    <Animated.View style={appearing} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <FlexView background={background} gutterX={0.375} borderRadius={tagBorderRadius} style={styles.box}>
        <Text renderAs={renderAs}>{text}</Text>
        <Animated.View style={[styles.band, band, sweeping]} />
      </FlexView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  band: { position: 'absolute', left: 0, backgroundColor: 'rgba(255, 255, 255, 0.3)', pointerEvents: 'none' },
});
