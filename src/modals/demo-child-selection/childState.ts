import { format } from 'date-fns/format';
import type { StudentRecord } from '../../constants/records';
import { getActiveProduct, getFreezedProductInfo, getProductVals } from '../../utils/demoProducts';

/** Whether a free class can be booked for a child, or the words why not; null for a child who isn't listed. */
export function childState(child: StudentRecord, now: Date): 'bookable' | string[] | null {
  const { products, demo_product_grade_qualifier: qualifier } = child;
  const found = getProductVals(products, now);
  if (!found || !products) return null;
  const { math, isMathDemoScheduled, isMathDemoCompleted } = found;
  if (math.enrolled) return ['Enrolled in classes'];
  if (qualifier?.MATH !== true) return ['Free class unavailable for this grade'];
  if (math.can_schedule) return 'bookable';
  const booked = isMathDemoScheduled && getActiveProduct(products, now);
  if (booked) {
    const { daysRemaining: days, label, slot } = booked;
    const when = days === 0 ? 'Today is' : days === 1 ? '1 day to' : `${days} days to`;
    return [`${when} your ${label} class`, format(slot, 'EEE, d MMM / h:mm aaa')];
  }
  if (math.device_availability !== true) return 'bookable';
  if (!isMathDemoCompleted) return null;
  const { freezedProductLabel, freezedProductTime } = getFreezedProductInfo([products[0], products[1]] as never, now);
  return [`${freezedProductLabel} class taken on ${format(freezedProductTime, 'd MMM')}`];
}
