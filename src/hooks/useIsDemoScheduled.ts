import { useEffect, useState } from 'react';
import type { StudentProduct } from '../constants/records';
import { clock } from '../device/clock';
import { getProductVals } from '../utils/demoProducts';

/** Whether the free maths class lies ahead; this changes in the moment in which it begins. */
export function useIsDemoScheduled(products: readonly StudentProduct[] | undefined): boolean {
  const [now, setNow] = useState(clock.now);
  const found = getProductVals(products, now);
  const isScheduled = found?.isMathDemoScheduled === true;
  const begins = isScheduled ? (found.math.last_demoed_on ?? 0) * 1000 : null;
  useEffect(() => {
    if (begins === null) return;
    const timer = setTimeout(() => setNow(clock.now()), Math.max(0, begins - clock.now().getTime()) + 1);
    return () => clearTimeout(timer);
  }, [begins]);
  return isScheduled;
}
