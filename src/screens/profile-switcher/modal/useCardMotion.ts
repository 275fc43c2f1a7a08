import { useEffect, useEffectEvent } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { backKey } from '../../../device/backKey';

const IN = { duration: 300, easing: Easing.out(Easing.exp) };
const OUT = { duration: 300, easing: Easing.in(Easing.exp) };

type Options = {
  width: number;
  height: number;
  /** Takes the card's route away, once nothing of it is to be seen. */
  leave: () => void;
};

/** The card grows out of the header's switcher, and shrinks back into it. */
export function useCardMotion({ width, height, leave }: Options) {
  const size = useSharedValue(0.25);

  const open = useEffectEvent(() => size.set(withTiming(1, IN)));
  useEffect(() => open(), []);

  /** A later call takes the place of an earlier one: only its follow-up happens. */
  const close = (after?: () => void) => {
    const left = () => {
      leave();
      after?.();
    };
    size.set(
      withTiming(0, OUT, (finished) => {
        'worklet';
        if (finished) scheduleOnRN(left);
      }),
    );
  };

  const back = useEffectEvent(() => close());
  useEffect(
    () =>
      backKey.subscribe(() => {
        back();
        return true;
      }),
    [],
  );

  const shadeStyle = useAnimatedStyle(() => ({ opacity: size.get() }));
  const cardStyle = useAnimatedStyle(() => {
    const missing = 1 - size.get();
    return {
      transform: [
        { scale: size.get() },
        { translateX: (-missing * width) / 2 },
        { translateY: (-missing * height) / 2 },
      ],
    };
  });
  return { shadeStyle, cardStyle, close };
}
