import { useState } from 'react';
import { PRODUCT_TYPES } from '../../constants/products';
import type { Id } from '../../constants/records';
import { useDataPipe } from '../../hooks/useDataPipe';
import { useNow } from '../../hooks/useNow';
import { useResourceList } from '../../hooks/useResource';
import { useZone } from '../../hooks/useZone';
import { whyNotBookable } from '../../modals/demo-child-selection/childState';
import type { DemoFormParams } from '../../routes/params';
import { useAppSelector, useAppStore } from '../../store/hooks';
import { stillKnown } from '../../store/slices/family';
import { checkedSlot, getDerivedFormData, NO_SLOT, type SelectedSlot } from '../../utils/demoProducts';
import { findActiveStudent } from '../../utils/students';

const MINUTE = 60_000;
const PRODUCTS = [PRODUCT_TYPES.MATH, PRODUCT_TYPES.CODING];

/** For which child a class can be booked and when, and what of it is chosen. */
export function useOffer({ studentId: given, rescheduleProduct, assessmentId }: DemoFormParams, activeId: Id) {
  const { getState } = useAppStore();
  const [{ userId = '', parent }] = useState(() => getState().auth);
  const [firstChild] = useState(given ?? activeId);
  const child = useDataPipe<Id>({ value: firstChild, cleanup: true });
  const slot = useDataPipe<SelectedSlot>({ value: NO_SLOT, cleanup: true });
  const studentId = child.value ?? firstChild;

  // For a family whose way led through the assessment the bar has asked already.
  const reads = assessmentId === undefined ? 'once' : 'due';
  const timezone = useZone();
  const students = useResourceList('students', { parent_id: parent?.id ?? userId, with_products: true }, { reads });
  const slots = useResourceList('slots', { userId, studentId, product: PRODUCTS, timezone }, { reads });

  const now = useNow(MINUTE);
  const known = useAppSelector(({ auth: { students } }) => students);
  const family = students.data ? stillKnown(known, students.data) : [];
  const record = findActiveStudent(family, studentId);
  const derived = record && slots.data ? getDerivedFormData(record, slots.data, now, rescheduleProduct) : undefined;
  const options = derived?.isStudentSelected ? derived.availableProducts : [];
  // The times are those of maths, whatever the service lists first.
  const product = (options.find(({ id }) => id === PRODUCT_TYPES.MATH) ?? options[0])?.id;
  return {
    studentId,
    studentPipeId: child.uuid,
    derived,
    product,
    /** Nothing while a class can be booked for the child. */
    whyNot: record && derived && !derived.isStudentSelected ? whyNotBookable(record, family, now) : [],
    /** A child who has had its maths class gets one of coding. */
    course: product === PRODUCT_TYPES.CODING ? 'coding' : 'math',
    slot: checkedSlot(slot.value ?? NO_SLOT, derived?.mathSlots, now),
    /** The time that was chosen is over. */
    refuseTime: () => slot.value && slot.update({ ...slot.value, isTimeValid: false }),
    selectedSlotPipeId: slot.uuid,
    /** The class of this child is moved: there is no other to choose. */
    isLocked: !!rescheduleProduct,
    timezone,
    resources: [students.resource, slots.resource],
    load: () => {
      slots.load();
      students.load();
    },
  };
}
export type Offer = ReturnType<typeof useOffer>;
