/*
 * Picks the card for the active student's booked class: one with the teacher, or one that waits
 * for a teacher. A missing student or no active product gives nothing.
 */
import { useActiveStudent } from '../../hooks/useActiveStudent';
import { useNow } from '../../hooks/useNow';
import { useResource } from '../../hooks/useResource';
import { WITH_PRODUCTS } from '../../store/resources/students';
import { getActiveProduct } from '../../utils/demoProducts';
import { TeacherAssigned } from './TeacherAssigned';
import { TeacherPending } from './TeacherPending';

/** The free class that is booked. The learn tab asks for the record; it is only read here. */
export function DemoScheduled() {
  const { id } = useActiveStudent();
  const { data: student } = useResource('students', id, { query: WITH_PRODUCTS, reads: 'never' });
  const booked = getActiveProduct(student?.products, useNow(30_000));
  if (!booked) return null;
  // The class time is the key of either card, so a changed time mounts it afresh and local state
  // doesn't carry over.
  const { last_demoed_on: time, teacher_profile: profile } = booked.activeProduct;
  return profile?.teacher ? (
    <TeacherAssigned key={time} activeProductData={booked} username={student?.username} />
  ) : (
    <TeacherPending key={time} activeProductData={booked} />
  );
}
