import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  type SharedValue,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';

/** Within the worklet below, the compiler would take it out: the UI thread then can't call it, and the app ends. */
const to = (end: number, duration: number) => {
  'worklet';
  return withTiming(end, { duration, easing: Easing.linear });
};

/** From where it is to 1, then from 0 to 1 again and again. */
export const goRound = (progress: SharedValue<number>, duration: number) =>
  scheduleOnUI(() => {
    'worklet';
    const rounds = withRepeat(withSequence(to(0, 0), to(1, duration)), -1);
    progress.set(withSequence(to(1, (1 - progress.get()) * duration), rounds));
  });

/** Goes round as long as it may, and on from where it stopped. */
export function useRounds(duration: number, plays: boolean) {
  const progress = useSharedValue(0);
  useEffect(() => {
    if (!plays) return;
    goRound(progress, duration);
    return () => cancelAnimation(progress);
  }, [plays, duration, progress]);
  return progress;
}
