import { type PropsWithChildren, useEffect, useRef, useState } from 'react';

type Props = PropsWithChildren<{
  delay?: number;
  /** True once the work that is waited for is done. */
  completed?: boolean;
  onEarlyComplete?: () => void;
}>;

/** Shows its children after a while, or never when the work is done before. */
export function DelayedRenderer({ delay = 300, completed = false, onEarlyComplete, children }: Props) {
  const [shown, setShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    timer.current = setTimeout(() => {
      timer.current = undefined;
      setShown(true);
    }, delay);
    return () => clearTimeout(timer.current);
  }, [delay]);

  useEffect(() => {
    if (!completed || timer.current === undefined) return;
    clearTimeout(timer.current);
    timer.current = undefined;
    onEarlyComplete?.();
  }, [completed, onEarlyComplete]);

  return shown && children;
}
