import { type ReactNode, useDeferredValue } from 'react';

/** For what lies below the first screenful: drawn once that one stands, so that a touched screen comes sooner. */
export function Later({ children }: { children: ReactNode }) {
  const isDue = useDeferredValue(true, false);
  return isDue && children;
}
