import type { Id, StudentRecord } from '../../constants/records';
import { succeeded } from '../../store/requests/records';
import {
  invalidateItem,
  look,
  type patch,
  ACTIONS as studentActions,
  WITH_PRODUCTS,
} from '../../store/resources/students';
import { getProductVals } from '../../utils/demoProducts';
import { sameId } from '../../utils/sameId';
import type { DemoBookingBody } from './bookingBody';

const isBooked = ({ products }: StudentRecord, { demo_timestamp, device_availability }: DemoBookingBody) => {
  const math = getProductVals(products, new Date(0))?.math;
  return math?.last_demoed_on === demo_timestamp && (math.device_availability === true) === device_availability;
};

/** Books unless the class stands there already: the answer to an earlier try may have been lost. */
export const unlessBooked =
  (book: typeof patch, parentId: Id): typeof patch =>
  (requestId, id, body, meta, onOutcome) =>
  async (dispatch, getState, context) => {
    const family = await look({ parent_id: parentId, with_products: true })(dispatch, getState, context);
    if (!family) return undefined;
    if (!family.data) {
      onOutcome?.({ ...family, data: undefined });
      return undefined;
    }
    const child = family.data.find((one) => sameId(one.id, id));
    if (!child || !isBooked(child, body as DemoBookingBody))
      return book(requestId, id, body, meta, onOutcome)(dispatch, getState, context);

    const payload = { value: child, code: 200 };
    const record = succeeded<StudentRecord>(undefined, payload);
    onOutcome?.(record);
    dispatch({ type: studentActions.PATCH_SUCCESS, payload });
    return record;
  };

/** Has the child's record read again after each try: who left the form meanwhile finds the class on the learn tab. */
export const readAfterwards =
  (book: typeof patch): typeof patch =>
  (...sent) =>
  async (dispatch, ...rest) => {
    const record = await book(...sent)(dispatch, ...rest);
    if (record) dispatch(invalidateItem(sent[1], WITH_PRODUCTS));
    return record;
  };
