import type { Id, StudentRecord } from '../../constants/records';
import type { Ask } from '../../store/requests/request';
import { isRefusal } from '../../store/requests/send';
import { unlessThere } from '../../store/requests/unlessThere';
import { around } from '../../store/requests/writes';
import { invalidateItem, look, type patchUnread, WITH_PRODUCTS } from '../../store/resources/students';
import { sameId } from '../../utils/sameId';
import type { DemoBookingBody } from './bookingBody';

const isBooked = ({ products }: StudentRecord, { product, demo_timestamp, device_availability }: DemoBookingBody) => {
  const booked = products?.find((one) => one.product === product);
  return booked?.last_demoed_on === demo_timestamp && (booked.device_availability === true) === device_availability;
};

/**
 * Books unless the class stands there already: the answer to an earlier try may have been lost. Phones send again by
 * themselves, too: who is refused a time that is the family's own has booked it.
 */
export function unlessBooked(book: typeof patchUnread, parentId: Id, childId: Id, body: DemoBookingBody) {
  const family = look({ parent_id: parentId, with_products: true });
  const find = (children: StudentRecord[] = []) =>
    children.find((child) => sameId(child.id, childId) && isBooked(child, body));

  const bookOrFind = around(book, (request) => (dispatch, getState, context, ask = (post) => post()) => {
    const findAfterwards: Ask = async (post) => {
      const answer = await post();
      if (answer === 'refused' || !isRefusal(answer.code)) return answer;
      const value = find((await family(dispatch, getState, context))?.data);
      return value ? { value, code: 200 } : answer;
    };
    return request(dispatch, getState, context, (post) => ask(() => findAfterwards(post)));
  });
  return unlessThere(bookOrFind, family, find);
}

/** Has the child's record read again after each try: who left the form meanwhile finds the class on the learn tab. */
export const readAfterwards = (book: typeof patchUnread, childId: Id) =>
  around(book, (request) => async (dispatch, ...store) => {
    const record = await request(dispatch, ...store);
    if (record) dispatch(invalidateItem(childId, WITH_PRODUCTS));
    return record;
  });
