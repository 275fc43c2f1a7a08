import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { startStore } from '../../store/testStore';
import type { DemoBookingBody } from './bookingBody';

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

/** Presses "Submit" as often as there are answers; tells how the last one went, and how often a class was asked for. */
async function press(product: string, ...answers: object[]) {
  const { store, signIn } = world.newStore();
  await signIn('par-1');
  const chosen = { action: 'demo_slot_booked', demo_timestamp: TOMORROW, device_availability: true, product };
  const book = unlessBooked(students.patchUnread, 'par-1', 'st-102', chosen as DemoBookingBody);
  let isBooked: boolean | undefined;
  for (const answer of answers) {
    await world.set({ ...BOOK, ...answer });
    isBooked = (await store.dispatch(book('r-1', 'st-102', chosen)))?.isProcessed;
  }
  return [isBooked, (await world.asked()).filter(({ what }) => what === `PATCH ${BEN}`).length];
}

test.each(['MTH_ONLINE_WT_TCHR', 'CODING'])('after a lost answer a class of %s is booked once', async (product) =>
  expect(await press(product, { drop: 'after' }, {})).toEqual([true, 1]),
);

test('a time that is taken is refused, unless it is the family’s own class that has it', async () => {
  const taken = { status: 400, body: { message: 'Slot taken' } };
  expect(await press('CODING', taken)).toEqual([false, 1]);
  const products = { 1: { last_demoed_on: TOMORROW, device_availability: true } };
  await world.control('PATCH', 'state', { students: { 'st-102': { products } } });
  expect(await press('CODING', taken)).toEqual([true, 2]);
});
