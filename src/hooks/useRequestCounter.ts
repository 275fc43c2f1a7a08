import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

type Options = {
  isProcessed?: boolean;
  /** The answer's status. */
  code?: number;
  /** Asks again. */
  action: () => void;
  delay?: number;
  retryCount?: number;
};

const STILL_PREPARING = 206;

/** Asks again, a few times, while the service answers that the content is still being prepared. */
export function useRequestCounter({ isProcessed = false, code, action, delay = 1000, retryCount = 4 }: Options) {
  const isFocused = useIsFocused();
  const count = useRef(0);
  const askAgain = useEffectEvent(action);
  useEffect(() => {
    if (!isFocused || !isProcessed) return;
    if (code !== STILL_PREPARING || count.current >= retryCount) {
      count.current = 0;
      return;
    }
    const timer = setTimeout(() => {
      count.current += 1;
      askAgain();
    }, delay);
    return () => clearTimeout(timer);
  }, [isFocused, isProcessed, code, delay, retryCount]);
}
