import { useEffect, useState } from 'react';
import type { StudentProduct } from '../constants/records';
import { clock } from '../device/clock';
import { CLASS_LENGTH, getProductVals } from '../utils/demoProducts';

/** Whether a free maths class is booked; this changes in the moment in which it is over. */
export function useIsDemoScheduled(products: readonly StudentProduct[] | undefined): boolean {
  const [now, setNow] = useState(clock.now);
  const found = getProductVals(products, now);
  const isScheduled = found?.isMathDemoScheduled === true;
  const end = isScheduled ? ((found.math.last_demoed_on ?? 0) + CLASS_LENGTH) * 1000 : null;
  useEffect(() => {
    if (end === null) return;
    const timer = setTimeout(() => setNow(clock.now()), Math.max(0, end - clock.now().getTime()) + 1);
    return () => clearTimeout(timer);
  }, [end]);
  return isScheduled;
}
