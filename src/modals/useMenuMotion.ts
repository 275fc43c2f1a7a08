/*
 * Runs a menu's opening and closing animation and ties the closing to its route. A tap and the
 * back key both end in leave, which shrinks the menu, closes the route and then runs the callback.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { backKey } from '../device/backKey';
import { useCloseRoute } from '../hooks/openRoute';

const IN = { duration: 300, easing: Easing.out(Easing.exp) };
const OUT = { duration: 300, easing: Easing.in(Easing.exp) };

/** How a small menu comes, and goes: it is gone before what was chosen opens. `shown` runs from 0.25 to 1, and to 0. */
export function useMenuMotion() {
  const close = useCloseRoute();
  const shown = useSharedValue(0.25);
  const [isLeaving, setLeaving] = useState(false);
  useEffect(() => shown.set(withTiming(1, IN)), [shown]);

  const leave = (after?: () => void) => {
    // A second call while leaving is dropped along with its callback.
    if (isLeaving) return;
    setLeaving(true);
    const end = () => {
      close();
      after?.();
    };
    shown.set(
      withTiming(0, OUT, () => {
        'worklet';
        // The animation's callback runs on the UI thread, while `end` belongs to the JS thread.
        scheduleOnRN(end);
      }),
    );
  };
  const back = useEffectEvent(() => {
    leave();
    return true;
  });
  useEffect(() => backKey.subscribe(() => back()), []);
  return { shown, leave };
}
