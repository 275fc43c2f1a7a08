import { type ComponentRef, useRef, useState } from 'react';
import type { GestureResponderEvent, View } from 'react-native';

const COLUMNS = 3;
export const KEYS = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '⌫', '0', 'OK'];
const LONGEST = 5;

type Typing = {
  typed: string;
  isSent: boolean;
  /** The key that each finger came down on, by the finger's number. */
  fingers: Record<number, string>;
};
const NOTHING: Typing = { typed: '', isSent: false, fingers: {} };

export type NumberKeys = ReturnType<typeof useKeys>;

/**
 * Number keys that take each finger as it comes down. Phones let one view at a time answer to fingers, and Android sends
 * a second thumb's touches to where the first one is. But they bubble: who hears of all finds the key below each.
 */
export function useKeys(onAnswer: (typed: string) => void) {
  const grid = useRef<ComponentRef<typeof View>>(null);
  // Several fingers may come down before anything is drawn anew.
  const latest = useRef(NOTHING);
  const [{ typed, fingers }, setDrawn] = useState(NOTHING);
  const change = (part: Partial<Typing>) => {
    latest.current = { ...latest.current, ...part };
    setDrawn(latest.current);
  };

  function press(key: string) {
    const { typed, isSent } = latest.current;
    if (isSent) return;
    if (key !== 'OK') return change({ typed: key === '⌫' ? typed.slice(0, -1) : (typed + key).slice(0, LONGEST) });
    if (!typed) return;
    change({ isSent: true });
    onAnswer(typed);
  }
  function keyAt(x: number, y: number) {
    const box = grid.current?.getBoundingClientRect();
    if (!box) return undefined;
    const column = Math.floor((COLUMNS * (x - box.x)) / box.width);
    const row = Math.floor(((KEYS.length / COLUMNS) * (y - box.y)) / box.height);
    return column >= 0 && column < COLUMNS ? KEYS[COLUMNS * row + column] : undefined;
  }
  function start({ nativeEvent }: GestureResponderEvent) {
    for (const { identifier, pageX, pageY } of nativeEvent.changedTouches) {
      const key = keyAt(pageX, pageY);
      // iPhones tell each view of all fingers that came at one moment.
      if (!key || latest.current.fingers[Number(identifier)]) continue;
      change({ fingers: { ...latest.current.fingers, [identifier]: key } });
      press(key);
    }
  }
  function end(event: GestureResponderEvent) {
    for (const { identifier } of event.nativeEvent.changedTouches) {
      const fingers = { ...latest.current.fingers };
      if (!fingers[Number(identifier)]) continue;
      delete fingers[Number(identifier)];
      change({ fingers });
      // A browser would click there as well.
      event.preventDefault();
    }
  }
  return {
    grid,
    typed,
    /** Those with a finger on them. */
    down: Object.values(fingers),
    /** For the view that all fingers are on. */
    touches: { onTouchStart: start, onTouchEnd: end, onTouchCancel: end },
    /** For a screen reader, a mouse or a keyboard: a finger has been heard of when it came down. */
    press: (key: string, { nativeEvent }: GestureResponderEvent) => {
      if (!('touches' in nativeEvent)) press(key);
    },
    clear: () => change({ typed: '', isSent: false }),
  };
}
