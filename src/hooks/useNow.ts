import { useEffect, useState } from 'react';
import { appState } from '../device/appState';
import { clock } from '../device/clock';

/** The time, for what is drawn; renewed every so many milliseconds, and when the app comes back. */
export function useNow(every: number): Date {
  const [now, setNow] = useState(clock.now);
  useEffect(() => {
    const renew = () => setNow(clock.now());
    const timer = setInterval(renew, every);
    const unsubscribe = appState.subscribe(renew);
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, [every]);
  return now;
}
