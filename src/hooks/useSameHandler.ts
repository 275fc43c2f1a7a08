import { useCallback, useEffect, useRef } from 'react';

/** One handler for as long as the component lives, which does what the newest one does. */
export function useSameHandler<Args extends unknown[], Result = void>(handler: (...args: Args) => Result) {
  const newest = useRef(handler);
  useEffect(() => {
    newest.current = handler;
  });
  return useCallback((...args: Args) => newest.current(...args), []);
}
