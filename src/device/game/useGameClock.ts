import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { cancelAnimation, Easing, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { appState } from '../appState';
import { clock } from '../clock';

/** Runs down while the app is seen: a phone call costs no child the task. */
export function useGameClock(seconds: number, onEnd: () => void) {
  const [isSeen, setSeen] = useState(() => appState.current() === 'active');
  useEffect(() => appState.subscribe((state) => setSeen(state === 'active')), []);
  const since = useRef(0);
  const before = useRef(0);
  const left = useSharedValue(1);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!isSeen) return;
    since.current = clock.steady();
    const duration = 1000 * seconds - before.current;
    const timer = setTimeout(() => end(), duration);
    left.set(withTiming(0, { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never }));
    return () => {
      clearTimeout(timer);
      cancelAnimation(left);
      before.current += clock.steady() - since.current;
    };
  }, [isSeen, seconds, left]);
  return {
    /** From 1 to 0. */
    left,
    /** Milliseconds so far. */
    played: () => before.current + clock.steady() - since.current,
  };
}
