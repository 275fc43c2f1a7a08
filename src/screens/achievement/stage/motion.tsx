import { type PropsWithChildren, useEffect } from 'react';
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { faded } from '../../../components/faded';
import { useSameHandler } from '../../../hooks/useSameHandler';

export const STEP = 500;

const to = (value: SharedValue<number>, duration: number) =>
  value.set(withTiming(1, { duration, easing: Easing.linear }));

/** Runs from 0 to 1 once it is `started`. `onEnd` hears of the end alone: who leaves before is followed by nothing. */
export function useRun(started: boolean, onEnd?: () => void) {
  const progress = useSharedValue(0);
  const ended = useSameHandler(() => onEnd?.());
  useEffect(() => {
    if (!started) return;
    progress.set(
      withTiming(1, { duration: STEP, easing: Easing.linear }, (finished) => {
        'worklet';
        if (finished) scheduleOnRN(ended);
      }),
    );
  }, [started, progress, ended]);
  return progress;
}

type Props = PropsWithChildren<{ started?: boolean /** How far up. */; by: number; fade?: number; onEnd?: () => void }>;

/** Has its place from the beginning, and rises into sight. */
export function Rising({ started = true, by, fade = 300, onEnd, children }: Props) {
  const progress = useRun(started, onEnd);
  const opacity = useSharedValue(0);
  useEffect(() => {
    if (started) to(opacity, fade);
  }, [started, fade, opacity]);
  const rising = useAnimatedStyle(() => ({
    ...faded(opacity.get()),
    transform: [{ translateY: -by * progress.get() }],
  }));
  return <Animated.View style={[{ maxWidth: '100%' }, rising]}>{children}</Animated.View>;
}

/** Grows a little too large, and settles. */
export function Popping({ onEnd, children }: PropsWithChildren<{ onEnd: () => void }>) {
  const progress = useRun(true, onEnd);
  const popping = useAnimatedStyle(() => ({
    ...faded(Math.min(1, 2 * progress.get())),
    transform: [{ scale: interpolate(progress.get(), [0, 0.9, 1], [0, 1.3, 1]) }],
  }));
  return <Animated.View style={popping}>{children}</Animated.View>;
}
