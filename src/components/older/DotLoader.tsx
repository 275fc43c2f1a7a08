/*
 * Draws three pulsing dots that share one clock. The loader runs a single value from 0 to 1 over
 * and over, and each dot works out its own opacity and scale from it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const DOTS = [0, 1, 2];
const ROUND = 900;

export function DotLoader({ color }: { color: string }) {
  const time = useSharedValue(0);
  useEffect(() => {
    // -1 repeats without end. Each round jumps from 1 back to 0, which isn't seen because the
    // cosine is the same at both.
    time.set(withRepeat(withTiming(1, { duration: ROUND, easing: Easing.linear }), -1));
  }, [time]);
  return (
    <View accessible role="progressbar" aria-label="Loading" style={styles.row}>
      {DOTS.map((place) => (
        <Dot key={place} place={place} color={color} time={time} />
      ))}
    </View>
  );
}

/** A wave runs through the dots: each is at its brightest a third of a round after the one before it. */
function Dot({ place, color, time }: { place: number; color: string; time: SharedValue<number> }) {
  const wave = useAnimatedStyle(() => {
    // Goes from 0 to 1. At time 1/3 the second dot has cos(0) = 1 and height 1, so it is opaque
    // and at full size; the first has cos(120°) = -0.5, height 0.25 and opacity 0.475.
    const height = (1 + Math.cos(2 * Math.PI * (time.get() - place / DOTS.length))) / 2;
    return { opacity: 0.3 + 0.7 * height, transform: [{ scale: 0.7 + 0.3 * height }] };
  });
  return <Animated.View style={[styles.dot, { backgroundColor: color }, wave]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
