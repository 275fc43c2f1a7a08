/*
 * Animates a gain in a progress bar through three shared values: the width of the growing part,
 * the opacity of the completed colour, and the opacity of the burst. The completed colour waits
 * for the growth to finish, while the burst runs on a timer of its own. The parts are placed
 * absolutely, so they lie over the parent's track without taking up room.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { PROGRESS_BURST_LOTTIE } from '../../lottie';
import { useTheme } from '../../theme/useTheme';
import type { LottieViewHandle } from '../LottieView';
import { RemoteLottie } from '../RemoteLottie';

type Props = {
  width: number;
  height: number;
  /** Where the gain begins, and how far it reaches, in points. */
  filled: number;
  gain: number;
  /** Colour values. */
  color: string;
  completedColor: string;
  borderRadius: number;
  blastSize: number;
  duration: number;
};

const BURST_AFTER = 400;
const FADE = { duration: 300, easing: Easing.inOut(Easing.quad) };

/** The gain grows out of the fill, bursts where it will end, and colours the whole bar when that is full. */
export function AnimateProgressBar(props: Props) {
  const { width, height, filled, gain, color, completedColor, borderRadius, blastSize, duration } = props;
  const { GUTTER } = useTheme().LAYOUT;
  const burst = useRef<LottieViewHandle>(null);
  const reachesEnd = filled + gain >= width;
  // Held to the bar: 150 filled and a gain of 60 in a width of 200 end at 200, not 210, and count
  // as full.
  const end = Math.min(filled + gain, width);
  // Starts at the fill's edge, so the gain seems to come out of it. When the end changes later,
  // the growth goes on from the width it has reached.
  const grown = useSharedValue(filled);
  const completed = useSharedValue(0);
  const bursting = useSharedValue(0);

  useEffect(() => {
    const growth = { duration, easing: Easing.inOut(Easing.exp) };
    grown.set(
      withTiming(end, growth, (finished) => {
        'worklet';
        // `finished` is false when a newer growth takes over, so the bar is coloured only after a
        // growth that ran to its end.
        if (finished && reachesEnd) completed.set(withTiming(1, FADE));
      }),
    );
  }, [end, reachesEnd, duration, grown, completed]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another gain bursts anew.
  useEffect(() => {
    // A change of fill or gain within the wait clears this timer, so only the latest one bursts.
    const timer = setTimeout(() => {
      // Without a mounted animation there is nothing to play, and the burst stays transparent.
      if (!burst.current) return;
      bursting.set(withTiming(1, FADE));
      burst.current.play();
    }, BURST_AFTER);
    return () => clearTimeout(timer);
  }, [filled, gain, bursting]);

  const growing = useAnimatedStyle(() => ({ width: grown.get() }));
  const completing = useAnimatedStyle(() => ({ opacity: completed.get() }));
  const blasting = useAnimatedStyle(() => ({ opacity: bursting.get() }));
  // Three quarters of the burst lie before the gain's end: a size of 80 at an end of 200 begins at
  // 140. It is centred vertically when the size is four gutters, the default that `ProgressBar`
  // passes.
  const place = { width: blastSize, height: blastSize, left: end - 0.75 * blastSize, top: height / 2 - 2 * GUTTER };
  return (
    <>
      <Animated.View style={[styles.part, { height, borderRadius, backgroundColor: color }, growing]} />
      {reachesEnd && (
        <Animated.View
          style={[
            styles.part,
            styles.above,
            { width, height, borderRadius, backgroundColor: completedColor },
            completing,
          ]}
        />
      )}
      <Animated.View style={[styles.part, styles.above, place, blasting]}>
        <RemoteLottie {...PROGRESS_BURST_LOTTIE} ref={burst} loop={false} width={blastSize} />
      </Animated.View>
    </>
  );
}

/**
 * `above` lifts the completed colour and the burst over the fill, which the parent draws after
 * these parts.
 */
const styles = StyleSheet.create({
  part: { position: 'absolute', left: 0, top: 0 },
  above: { zIndex: 1 },
});
