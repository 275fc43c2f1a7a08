/*
 * Turns one star from silver to gold: a chain of Reanimated shared values shrinks the silver
 * picture, hides it and makes the golden one beneath it pop, while a plain timer starts the
 * confetti. The effect puts the values back to their start before it schedules both, so a change
 * of delay, id or completion plays everything afresh. A star that isn't completed draws the silver
 * picture alone.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { GOLDEN_STAR_IMG, SILVER_STAR_IMG } from '../../img';
import { POP_CONFETTI_LOTTIE } from '../../lottie';
import type { LottieViewHandle } from '../LottieView';
import { RemoteImage } from '../RemoteImage';
import { RemoteLottie } from '../RemoteLottie';
import type { Star } from './getStars';

/**
 * Milliseconds from the start of one star to the start of the next: with a delay of 300, the star
 * with id 2 starts at 250 * 2 + 300 = 800.
 */
const BETWEEN_STARS = 250;
const SHRINK = 250;

/**
 * Called from the animation callback on the UI thread, so it has to be a worklet itself.
 */
const to = (scale: number, duration: number) => {
  'worklet';
  return withTiming(scale, { duration, easing: Easing.ease });
};

/** The silver star shrinks and is gone; the golden one, which lay beneath it, pops up in confetti. */
export function AnimateStar({ star: { id, size, isCompleted }, delay }: { star: Star; delay: number }) {
  const confetti = useRef<LottieViewHandle>(null);
  const silverStarScaleValue = useSharedValue(1);
  const silverStarOpacityValue = useSharedValue(1);
  const goldenImageScaleValue = useSharedValue(0.8);
  const confettiOpacity = useSharedValue(1);
  const start = BETWEEN_STARS * id + delay;

  useEffect(() => {
    silverStarScaleValue.set(1);
    silverStarOpacityValue.set(1);
    goldenImageScaleValue.set(0.8);
    confettiOpacity.set(1);
    if (!isCompleted) return;
    const shrink = withTiming(0.8, { duration: SHRINK, easing: Easing.ease }, (finished) => {
      'worklet';
      // False if the animation was cancelled or replaced, as by the reset above; the golden star
      // must not pop then.
      if (!finished) return;
      silverStarOpacityValue.set(0);
      goldenImageScaleValue.set(withSequence(to(1.2, 166), to(0.8, 84), to(1, 84)));
    });
    silverStarScaleValue.set(withDelay(start, shrink));
    // Runs on the JS thread, beside the animation; start + SHRINK is when the silver star
    // vanishes, 1050 ms in the example above.
    const timer = setTimeout(() => confetti.current?.play(), start + SHRINK);
    // Only the timer needs stopping here; the next run resets the shared values itself.
    return () => clearTimeout(timer);
  }, [start, isCompleted, silverStarScaleValue, silverStarOpacityValue, goldenImageScaleValue, confettiOpacity]);

  const silver = useAnimatedStyle(() => ({
    opacity: silverStarOpacityValue.get(),
    transform: [{ scale: silverStarScaleValue.get() }],
  }));
  const golden = useAnimatedStyle(() => ({ transform: [{ scale: goldenImageScaleValue.get() }] }));
  const fading = useAnimatedStyle(() => ({ opacity: confettiOpacity.get() }));
  // Later siblings are drawn on top, hence the order confetti, gold, silver. Only the silver
  // picture is in the flow: it gives the star its size, even once it is transparent.
  return (
    <View>
      {isCompleted && (
        <>
          <Animated.View style={[styles.under, { top: -0.5 * size, left: -0.25 * size }, fading]}>
            <RemoteLottie
              {...POP_CONFETTI_LOTTIE}
              ref={confetti}
              loop={false}
              width={2 * size}
              onFinish={() => confettiOpacity.set(withTiming(0))}
            />
          </Animated.View>
          <Animated.View style={[styles.under, { top: 0, left: 0 }, golden]}>
            <RemoteImage {...GOLDEN_STAR_IMG} width={size} height={size} />
          </Animated.View>
        </>
      )}
      <Animated.View style={silver}>
        <RemoteImage {...SILVER_STAR_IMG} width={size} height={size} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ under: { position: 'absolute', pointerEvents: 'none' } });
