/*
 * Runs the motion of the belt on shared values and keeps the stage in React state. `swap` fades
 * the belt out, and two nested callbacks then bring it back upright at full size before the stage
 * becomes `revealed`. An effect waits one more `PAUSE` and moves on to `sharing`.
 */
import { useEffect, useState } from 'react';
import {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/**
 * Marked as a worklet because the fade's callback calls it on the UI thread, besides the calls
 * from React's side.
 */
const to = (value: number, duration: number) => {
  'worklet';
  return withTiming(value, { duration, easing: Easing.linear });
};

/** There and back: faster each time. */
const HALF_SWINGS = Array.from({ length: 12 }, (_, i) => 200 - 10 * i);
const FASTEST = 80;
/**
 * A swing runs between 0 and 0.8, which are -10 and 10 degrees; 1 is kept for hanging straight.
 */
const swingsFor = (half: number) => [to(0.8, half), to(0, half)];

const SHRINKING = 6000;
const FADE = 100;
const SETTLE = 700;
const PAUSE = 1000;

/**
 * The order counts: `isAt` compares positions, so at `revealed` it also holds for `swapped`, but
 * not yet for `sharing`.
 */
const STAGES = ['start', 'swapped', 'revealed', 'sharing'] as const;

/** The old belt swings and shrinks until `swap`; the new one takes its place, and what belongs to it follows. */
export function useUpgrade() {
  const [stage, setStage] = useState<(typeof STAGES)[number]>('start');
  const swing = useSharedValue(0);
  const shrink = useSharedValue(0);
  const fade = useSharedValue(0);

  useEffect(() => {
    const faster = HALF_SWINGS.flatMap(swingsFor);
    swing.set(withSequence(...faster, withRepeat(withSequence(...swingsFor(FASTEST)), -1)));
    shrink.set(to(1, SHRINKING));
  }, [swing, shrink]);

  const reveal = () => setStage('revealed');
  const swap = () => {
    setStage('swapped');
    fade.set(
      withTiming(1, { duration: FADE, easing: Easing.linear }, (faded) => {
        'worklet';
        // An animation that was cut short reports false, and then nothing further may follow.
        if (!faded) return;
        swing.set(to(1, FADE));
        fade.set(to(0, SETTLE));
        shrink.set(
          withTiming(0, { duration: SETTLE, easing: Easing.linear }, (settled) => {
            'worklet';
            // This callback runs on the UI thread, while React state has to be set on the
            // JavaScript thread.
            if (settled) scheduleOnRN(reveal);
          }),
        );
      }),
    );
  };

  useEffect(() => {
    if (stage !== 'revealed') return;
    const timer = setTimeout(setStage, PAUSE, 'sharing');
    return () => clearTimeout(timer);
  }, [stage]);

  const moving = useAnimatedStyle(() => ({
    opacity: interpolate(fade.get(), [0, 0.8, 1], [1, 0.25, 0]),
    transform: [
      { rotate: `${interpolate(swing.get(), [0, 0.8, 1], [-10, 10, 0])}deg` },
      { scale: interpolate(shrink.get(), [0, 1], [1, 0.6]) },
    ],
  }));
  const isAt = (name: typeof stage) => STAGES.indexOf(stage) >= STAGES.indexOf(name);
  return { isAt, swap, moving };
}
