/*
 * Draws a rocket over its parent, driven by one shared progress value from 0 to 1. While `loading`
 * is true, progress repeats the first 24/41 of the animation; when it turns false, progress runs
 * on from where it is to 1, and `onAnimationComplete` is called. The same value moves the Lottie
 * animation and fades the backdrop, so the two can't drift apart.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { Lottie } from '../../device/Lottie';
import { useSameHandler } from '../../hooks/useSameHandler';
import rocket from '../../lottie/packaged/loader.lottie.json';
import type { ColorName } from '../../theme/clrs';
import { useTheme } from '../../theme/useTheme';
import { Text } from '../Text';
import { FRAMES_CONFIG, getEndingDuration } from './run';

export type RocketLoaderProps = {
  loading: boolean;
  size?: 'regular' | 'small';
  /** Of the backdrop that hides what is being loaded. */
  background?: ColorName;
  message?: string;
  messageColor?: ColorName;
  /** The rocket has flown off, or has to stay because loading began again. */
  onAnimationComplete: () => void;
};

/**
 * The repeated share ends at 24/41, about 0.585, and takes about 1001 ms.
 */
const { endingProgress, duration } = FRAMES_CONFIG.LOADING;
const { linear } = Easing;

/** Covers its parent, as the last child, until what loads is there and the rocket has flown off. */
export function RocketLoader(props: RocketLoaderProps) {
  const { loading, size = 'regular', background = 'WHITE', message, messageColor, onAnimationComplete } = props;
  const { CLRS, LAYOUT } = useTheme();
  const small = size === 'small';
  const width = (small ? 8 : 16) * LAYOUT.GUTTER;

  // The effect below depends on this handler: one that changed with each drawing would start the
  // animation afresh each time.
  const complete = useSameHandler(onAnimationComplete);
  const progress = useSharedValue(0);
  useEffect(() => {
    if (loading) {
      // The repeat goes back to the value it started from, so it has to start at 0; begun
      // elsewhere, it would loop over a shorter stretch.
      progress.set(0);
      progress.set(withRepeat(withTiming(endingProgress, { duration, easing: linear }), -1));
      return;
    }
    // Progress lives on the UI thread, so the ending is worked out there, from the value the
    // rocket has at that moment.
    scheduleOnUI(() => {
      'worklet';
      // From 0.3 the rest takes 0.7 of 1710, or 1197 ms. From 0.55, past nine tenths of the loop
      // (about 0.527), it takes the full 1710.
      const time = getEndingDuration(progress.get());
      // The callback ignores whether the ending finished. Loading again sets progress anew and
      // breaks the ending off, and `complete` is called then too.
      progress.set(withTiming(1, { duration: time, easing: linear }, () => scheduleOnRN(complete)));
    });
  }, [loading, progress, complete]);

  // The backdrop is solid up to 0.85, half gone at 0.925 and clear at 1. The loop stays below 0.6,
  // so what is being loaded never shows through it.
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0.85, 1], [1, 0], Extrapolation.CLAMP),
  }));
  // During the ending the message turns transparent but keeps its room, so the centred rocket
  // doesn't jump.
  return (
    <View accessible role="progressbar" aria-label="Loading" style={styles.cover}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: CLRS[background] }, fade]} />
      <Lottie source={rocket} progress={progress} style={{ width, height: width }} />
      {message && (
        <Text renderAs={small ? 'h6' : 'h4'} align="center" color={messageColor} opacity={loading ? 1 : 0}>
          {message}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
