import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { backKey } from '../../device/backKey';
import type { Navigation } from '../../hooks/openRoute';
import { useSameHandler } from '../../hooks/useSameHandler';
import { leaveRoute } from '../leaveRoute';

const IN = { duration: 300, easing: Easing.out(Easing.exp) };
const OUT = { duration: 300, easing: Easing.in(Easing.exp) };
const DRAGGED_OUT = { duration: 200, easing: Easing.linear };
const BACK_UP = { duration: 150, easing: Easing.out(Easing.exp) };

/** Faster than this, in points a second, a downward fling closes. */
const FLING = 500;

type Options = { maxHeight: number; navigation: Navigation; routeKey: string };

/** How a sheet comes, goes and follows the finger. */
export function useBottomSheetHook({ maxHeight, navigation, routeKey }: Options) {
  const shade = useSharedValue(0);
  /** 0 is out of sight, just below the screen. */
  const offset = useSharedValue(0);
  /** Its place while open. A finger may catch the sheet on its way there. */
  const rest = useSharedValue(0);
  const dragStart = useSharedValue(0);
  const closing = useSharedValue(false);

  const rise = (height: number) => {
    'worklet';
    if (closing.get()) return;
    rest.set(-height);
    shade.set(withTiming(1, IN));
    offset.set(withTiming(-height, IN));
  };
  const handleOnLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    if (height > 0) scheduleOnUI(rise, Math.min(height, maxHeight));
  };

  /** Who sends a sheet away wants nothing more of it, though it may just have finished what it was doing. */
  const isDismissed = useRef(false);
  const dismiss = () => {
    isDismissed.current = true;
  };

  /** With a callback the sheet doesn't go back by itself: what follows is the callback's to say. */
  const closeBottomSheet = (after?: () => void) => {
    if (!after) dismiss();
    else if (isDismissed.current) return;
    const left = () => leaveRoute(navigation, routeKey, after);
    closing.set(true);
    shade.set(withTiming(0, OUT));
    offset.set(
      withTiming(0, OUT, (finished) => {
        'worklet';
        if (finished) scheduleOnRN(left);
      }),
    );
  };

  /** Where the content has a step to go back to, the sheet stays. */
  const stepBack = useRef<() => void>(undefined);
  const hasStep = useSharedValue(false);
  const setStepBack = useSameHandler((step?: () => void) => {
    stepBack.current = step;
    hasStep.set(step !== undefined);
  });
  const sendAway = () => (stepBack.current ? stepBack.current() : closeBottomSheet());

  const draggedOut = () => leaveRoute(navigation, routeKey);

  const gestureHandler = {
    onActivate: () => {
      'worklet';
      dragStart.set(offset.get());
    },
    onUpdate: ({ translationY }: { translationY: number }) => {
      'worklet';
      if (!closing.get()) offset.set(dragStart.get() + Math.max(0, translationY));
    },
    onDeactivate: ({ translationY, velocityY }: { translationY: number; velocityY: number }) => {
      'worklet';
      if (closing.get()) return;
      if (Math.abs(translationY) > Math.abs(dragStart.get()) / 2 || velocityY > FLING) {
        if (hasStep.get()) {
          offset.set(withTiming(rest.get(), BACK_UP));
          scheduleOnRN(sendAway);
          return;
        }
        closing.set(true);
        scheduleOnRN(dismiss);
        shade.set(withTiming(0, DRAGGED_OUT));
        offset.set(
          withTiming(0, DRAGGED_OUT, (finished) => {
            'worklet';
            if (finished) scheduleOnRN(draggedOut);
          }),
        );
      } else offset.set(withTiming(rest.get(), BACK_UP));
    },
  };

  const back = useEffectEvent(() => {
    // The key is for what lies on top, also when that leaves it to the navigator.
    if (!navigation.isFocused()) return false;
    sendAway();
    return true;
  });
  useEffect(() => backKey.subscribe(() => back()), []);

  const overlayStyle = useAnimatedStyle(() => ({ opacity: shade.get() }));
  const contentStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return { overlayStyle, contentStyle, gestureHandler, handleOnLayout, closeBottomSheet, sendAway, setStepBack };
}
