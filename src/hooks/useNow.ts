import { useEffect, useState } from 'react';
import { clock } from '../device/clock';

/** The time, for what is drawn; renewed every so many milliseconds. */
export function useNow(every: number): Date {
  const [now, setNow] = useState(clock.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(clock.now()), every);
    return () => clearInterval(timer);
  }, [every]);
  return now;
}
