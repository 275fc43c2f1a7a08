import type { Id, StudentRecord } from '../../constants/records';
import { unlessThere } from '../../store/requests/unlessThere';
import { around } from '../../store/requests/writes';
import { invalidateItem, look, type patchUnread, WITH_PRODUCTS } from '../../store/resources/students';
import { getProductVals } from '../../utils/demoProducts';
import { sameId } from '../../utils/sameId';
import type { DemoBookingBody } from './bookingBody';

const isBooked = ({ products }: StudentRecord, { demo_timestamp, device_availability }: DemoBookingBody) => {
  const math = getProductVals(products, new Date(0))?.math;
  return math?.last_demoed_on === demo_timestamp && (math.device_availability === true) === device_availability;
};

/** Books unless the class stands there already: the answer to an earlier try may have been lost. */
export const unlessBooked = (book: typeof patchUnread, parentId: Id, childId: Id, body: DemoBookingBody) =>
  unlessThere(book, look({ parent_id: parentId, with_products: true }), (family) =>
    family.find((child) => sameId(child.id, childId) && isBooked(child, body)),
  );

/** Has the child's record read again after each try: who left the form meanwhile finds the class on the learn tab. */
export const readAfterwards = (book: typeof patchUnread, childId: Id) =>
  around(book, (request) => async (dispatch, ...store) => {
    const record = await request(dispatch, ...store);
    if (record) dispatch(invalidateItem(childId, WITH_PRODUCTS));
    return record;
  });
