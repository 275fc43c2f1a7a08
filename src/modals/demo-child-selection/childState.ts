import { format } from 'date-fns/format';
import type { StudentRecord } from '../../constants/records';
import { getActiveProduct, getAvailableProducts, getProductSlot, getProductVals } from '../../utils/demoProducts';
import { getShortName } from '../../utils/students';

/** Whether a free class can be booked for a child, or the words why not; null for a child who isn't listed. */
export function childState(child: StudentRecord, now: Date): 'bookable' | string[] | null {
  const { products, demo_product_grade_qualifier: qualifier } = child;
  if (getAvailableProducts(child, now).length > 0) return 'bookable';
  const found = getProductVals(products, now);
  if (!found) return null;
  if (found.math.enrolled) return ['Enrolled in classes'];
  if (qualifier?.MATH !== true) return ['Free class unavailable for this grade'];
  const booked = getActiveProduct(products, now);
  if (booked) {
    const { daysRemaining: days, label, slot } = booked;
    const when = days === 0 ? 'Today is' : days === 1 ? '1 day to' : `${days} days to`;
    return [`${when} your ${label} class`, format(slot, 'EEE, d MMM / h:mm aaa')];
  }
  return found.isMathDemoCompleted ? [`Math class taken on ${format(getProductSlot(found.math), 'd MMM')}`] : null;
}

/** What the form says in place of "Submit" while its child can't be booked for: why, and whether another one can. */
export function whyNotBookable(child: StudentRecord, family: readonly StudentRecord[], now: Date): string[] {
  if (childState(child, now) === 'bookable') return [];
  const reasonOf = (one: StudentRecord) =>
    `${getShortName(one.name) || 'Unknown'}: ${[childState(one, now) ?? 'No free class is left to book'].flat().join(', ')}`;
  return family.some((one) => childState(one, now) === 'bookable')
    ? [reasonOf(child), 'Please choose another child.']
    : family.map(reasonOf);
}
