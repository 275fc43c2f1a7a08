import type { ReactElement } from 'react';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import type { useBottomSheetHook } from './hook';

type Props = {
  drag: ReturnType<typeof useBottomSheetHook>['gestureHandler'];
  enabled: boolean;
  /** One view, which takes the finger. */
  children: ReactElement;
};

/** What moves the sheet when it is dragged. */
export function DragArea({ drag, enabled, children }: Props) {
  const { onActivate, onUpdate, onDeactivate } = drag;
  const pan = usePanGesture({ onActivate, onUpdate, onDeactivate, enabled, activeOffsetY: [-10, 10] });
  return <GestureDetector gesture={pan}>{children}</GestureDetector>;
}
