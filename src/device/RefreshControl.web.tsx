/*
 * Touch listeners on the scroll view's own element turn a downward drag at its top into a shift of
 * that element, and a release far enough down into a call of `onRefresh`. The pull lives in two
 * variables of the effect, `from` and `pulled`, so moving a finger renders nothing.
 */
import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RefreshControlProps } from './RefreshControl.types';

/** Of the content, in points; it follows the finger at half its speed. */
const FAR_ENOUGH = 48;
const FURTHEST = 96;

/** The browser's scroll views can't be pulled, so this one moves them by touch. */
export function RefreshControl({ onRefresh, children }: RefreshControlProps) {
  const box = useRef<ComponentRef<typeof View>>(null);
  // The listeners are attached once; through this they still call the newest `onRefresh`.
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const scroller = (box.current as unknown as HTMLElement).firstElementChild as HTMLElement;
    let from: Touch | undefined;
    let pulled = 0;

    const show = () => {
      scroller.style.transition = pulled ? '' : 'transform 200ms';
      scroller.style.transform = pulled ? `translateY(${pulled}px)` : '';
    };
    const begin = ({ touches }: TouchEvent) => {
      // A second finger clears `from`, so further moves are ignored until a touch ends and resets
      // the pull.
      from = touches.length === 1 && scroller.scrollTop <= 0 ? touches[0] : undefined;
    };
    const move = (event: TouchEvent) => {
      const [touch] = event.touches;
      if (!from || !touch) return;
      const down = touch.clientY - from.clientY;
      // The first move decides: whatever isn't a pull is left to the browser.
      if (!pulled && down <= Math.abs(touch.clientX - from.clientX)) {
        from = undefined;
        return;
      }
      event.preventDefault();
      // At least 1, as 0 would count as no pull yet and bring the first-move test back. A finger
      // 120 down gives 60, and from 192 on it stays at 96.
      pulled = Math.min(Math.max(down / 2, 1), FURTHEST);
      show();
    };
    const end = ({ type }: TouchEvent) => {
      const far = type === 'touchend' && pulled >= FAR_ENOUGH;
      from = undefined;
      pulled = 0;
      show();
      if (far) refresh();
    };

    const done = new AbortController();
    const { signal } = done;
    scroller.addEventListener('touchstart', begin, { passive: true, signal });
    // In a passive listener `preventDefault` would do nothing, and the browser would scroll along.
    scroller.addEventListener('touchmove', move, { passive: false, signal });
    scroller.addEventListener('touchend', end, { signal });
    scroller.addEventListener('touchcancel', end, { signal });
    return () => done.abort();
  }, []);

  return (
    <View ref={box} style={styles.box}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' } });
