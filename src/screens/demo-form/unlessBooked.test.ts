/*
 * Checks against a test service that pressing "Submit" again books no second class. `form`
 * prepares a press, the service is set to lose or refuse the answer, and `getBooked` then puts the
 * class on the child's record. The second press has to succeed, and the number of requests sent
 * tells how it did.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { startStore } from '../../store/testStore';
import type { DemoBookingBody } from './bookingBody';

/**
 * These are types only; the modules themselves are loaded in `beforeAll`, once the store has been
 * started.
 */
let world: Awaited<ReturnType<typeof startStore>>;
let students: typeof import('../../store/resources/students');
let unlessBooked: typeof import('./unlessBooked').unlessBooked;

beforeAll(async () => {
  world = await startStore();
  students = await import('../../store/resources/students');
  ({ unlessBooked } = await import('./unlessBooked'));
});
afterAll(() => world.service.stop());
beforeEach(() => world.reset());

const BEN = '/api/v1.3/students/st-102/';
const BOOK = { method: 'PATCH', path: BEN, times: 1 };
const TOMORROW = Date.parse('2027-01-13T16:00Z') / 1000;

/** What a press on "Submit" sends; tells whether the class is booked then. */
async function form(product: string) {
  // Store and booking are made once per form, so pressing twice is a retry within the same
  // session.
  const { store, signIn } = world.newStore();
  await signIn('par-1');
  const chosen = { action: 'demo_slot_booked', demo_timestamp: TOMORROW, device_availability: true, product };
  const book = unlessBooked(students.patchUnread, 'par-1', 'st-102', chosen as DemoBookingBody);
  return async () => (await store.dispatch(book('r-1', 'st-102', chosen)))?.isProcessed;
}
const sent = async () => (await world.asked()).filter(({ what }) => what === `PATCH ${BEN}`).length;
/**
 * Place 0 is the maths product, place 1 coding.
 */
const getBooked = (place: 0 | 1) => {
  const products = { [place]: { last_demoed_on: TOMORROW, device_availability: true } };
  return world.control('PATCH', 'state', { students: { 'st-102': { products } } });
};

test.each([
  ['maths', 'a broken line', 'MTH_ONLINE_WT_TCHR', { drop: 'after' }],
  ['coding', 'a broken line', 'CODING', { drop: 'after' }],
  ['coding', 'a gateway that waits no longer', 'CODING', { status: 504 }],
])('a class of %s is booked once, in spite of %s', async (_, _why, product, answer) => {
  const press = await form(product);
  await world.set({ ...BOOK, ...answer });
  expect(await press()).toBe(false);
  await getBooked(product === 'CODING' ? 1 : 0);
  // Two presses but one request: the second found the class on the record and sent nothing.
  expect([await press(), await sent()]).toEqual([true, 1]);
});

// Here both presses reach the service and are refused. The second still counts as done, because by
// then the class on the child's record has that very time.
test('a time that is taken is refused, unless it is the family’s own class that has it', async () => {
  const taken = { ...BOOK, status: 400, body: { message: 'Slot taken' }, times: 2 };
  const press = await form('CODING');
  await world.set(taken);
  expect(await press()).toBe(false);
  await getBooked(1);
  expect([await press(), await sent()]).toEqual([true, 2]);
});
