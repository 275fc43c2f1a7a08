/*
 * Keeps a picture's scale and offset in shared values, which the gestures change and the animated
 * style reads, so moving needs no render. React is told only whether the picture is zoomed, and
 * that in turn enables the pan.
 */
import { usePanGesture, usePinchGesture, useSimultaneousGestures, useTapGesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const MOST = 4;
const BY_DOUBLE_TAP = 2.5;

type Options = { width: number; height: number; isZoomed: boolean; onZoom: (isZoomed: boolean) => void };

/** Two fingers or a double tap bring a picture closer; one finger then moves it, no further than its edges. */
export function useZoom({ width, height, isZoomed, onZoom }: Options) {
  const scale = useSharedValue(1);
  const left = useSharedValue(0);
  const top = useSharedValue(0);
  // Gestures report their change since they began, so each update builds on this and not on the
  // current values.
  const start = useSharedValue({ scale: 1, left: 0, top: 0 });

  const begin = () => {
    'worklet';
    start.set({ scale: scale.get(), left: left.get(), top: top.get() });
  };
  // Half of what overhangs is the furthest shift: at scale 2.5 and width 400, (2.5 - 1) × 400 / 2
  // = 300 either way. At scale 1 it is 0.
  const within = (value: number, size: number) => {
    'worklet';
    const most = ((scale.get() - 1) * size) / 2;
    return Math.min(most, Math.max(-most, value));
  };
  const zoomTo = (wanted: number) => {
    'worklet';
    scale.set(withTiming(wanted));
    if (wanted === 1) {
      left.set(withTiming(0));
      top.set(withTiming(0));
    }
    // Gestures run in worklets, while onZoom sets React state and must be called on the RN side.
    scheduleOnRN(onZoom, wanted > 1);
  };

  const pinch = usePinchGesture({
    onActivate: begin,
    onUpdate: ({ scale: by }) => {
      'worklet';
      // The scale goes first, as within() reads it. Starting from 2, a pinch by 1.5 gives 3 and
      // one by 2.5 stops at 4.
      scale.set(Math.min(MOST, Math.max(1, start.get().scale * by)));
      left.set(within(left.get(), width));
      top.set(within(top.get(), height));
    },
    onDeactivate: () => {
      'worklet';
      // Almost the original size snaps back to it, so paging is not left blocked by a zoom hardly
      // seen.
      if (scale.get() < 1.1) zoomTo(1);
      else scheduleOnRN(onZoom, true);
    },
  });
  // Otherwise the finger turns to the next picture.
  const pan = usePanGesture({
    enabled: isZoomed,
    maxPointers: 1,
    onActivate: begin,
    onUpdate: ({ translationX, translationY }) => {
      'worklet';
      left.set(within(start.get().left + translationX, width));
      top.set(within(start.get().top + translationY, height));
    },
  });
  const tap = useTapGesture({
    numberOfTaps: 2,
    onActivate: () => {
      'worklet';
      zoomTo(scale.get() > 1 ? 1 : BY_DOUBLE_TAP);
    },
  });
  const gesture = useSimultaneousGestures(pinch, pan, tap);
  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: left.get() }, { translateY: top.get() }, { scale: scale.get() }],
  }));
  return { gesture, style };
}
