import { useEffect, useEffectEvent } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { Navigation } from '../../hooks/openRoute';
import { faded } from '../faded';
import { leaveRoute } from '../leaveRoute';

const IN = { duration: 300, easing: Easing.out(Easing.exp) };
const OUT = { duration: 300, easing: Easing.in(Easing.exp) };

type Options = {
  navigation: Navigation;
  routeKey: string;
  /** How far the card moves while the keyboard is up. */
  shift: number;
};

/** A card fades and grows in, and fades out before its route goes. */
export function useModalMotion({ navigation, routeKey, shift }: Options) {
  const shown = useSharedValue(0);
  const keyboardUp = useSharedValue(0);

  const open = useEffectEvent(() => shown.set(withTiming(1, IN)));
  useEffect(() => open(), []);

  /** With a callback the card doesn't go back by itself: what follows is the callback's to say. */
  const closeModal = (after?: () => void) => {
    const left = () => leaveRoute(navigation, routeKey, after);
    shown.set(
      withTiming(0, OUT, (finished) => {
        'worklet';
        if (finished) scheduleOnRN(left);
      }),
    );
  };

  const followKeyboard = (up: boolean, duration?: number) =>
    keyboardUp.set(withTiming(up ? 1 : 0, { duration: duration || 300 }));

  const shadeStyle = useAnimatedStyle(() => ({ opacity: shown.get() }));
  const cardStyle = useAnimatedStyle(() => ({
    ...faded(shown.get()),
    transform: [{ scale: shown.get() }, { translateY: shift * keyboardUp.get() }],
  }));
  return { shadeStyle, cardStyle, closeModal, followKeyboard };
}
