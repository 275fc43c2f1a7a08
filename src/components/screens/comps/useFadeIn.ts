import { useEffect } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { faded } from '../../faded';

const FADE = { duration: 300, easing: Easing.inOut(Easing.exp) };

/** What isn't animated when it is first drawn is there at once. */
export function useFadeIn(animated = true) {
  const opacity = useSharedValue(animated ? 0 : 1);
  useEffect(() => {
    if (animated) opacity.set(withTiming(1, FADE));
  }, [animated, opacity]);
  return useAnimatedStyle(() => faded(opacity.get()));
}
