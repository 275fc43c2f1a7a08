import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { cancelAnimation, Easing, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { appState } from '../appState';
import { clock } from '../clock';

/** Runs down while the app is seen: a phone call costs no child the task. */
export function useGameClock(seconds: number, onEnd: () => void) {
  const [isSeen, setSeen] = useState(() => appState.current() === 'active');
  useEffect(() => appState.subscribe((state) => setSeen(state === 'active')), []);
  /** Nothing while the app is out of sight: it may go on for a while there. */
  const since = useRef<number>(null);
  const before = useRef(0);
  const left = useSharedValue(1);
  const end = useEffectEvent(onEnd);
  const played = () => before.current + (since.current === null ? 0 : clock.steady() - since.current);
  useEffect(() => {
    if (!isSeen) return;
    const start = clock.steady();
    since.current = start;
    const duration = 1000 * seconds - before.current;
    const timer = setTimeout(() => end(), duration);
    left.set(withTiming(0, { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never }));
    return () => {
      clearTimeout(timer);
      cancelAnimation(left);
      before.current += clock.steady() - start;
      since.current = null;
    };
  }, [isSeen, seconds, left]);
  return {
    /** From 1 to 0. */
    left,
    /** Milliseconds so far. */
    played,
  };
}
