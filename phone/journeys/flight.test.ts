/*
 * Checks that hours on the screen follow the phone into another time zone. The phone changes its
 * zone while the app is away or in sight, and the same moment must then stand at its new local
 * hour. A table gives the way to each screen and its text before and after, and one shared test
 * runs through it.
 */
import type { Phone } from '../phone.ts';
import { test } from '../test.ts';
import { ALL_VIEWS } from './allViews.ts';

test('a class at 5 PM stands at its hour in the next time zone, whether the app was away or in sight', async ({
  open,
  control,
}) => {
  // In seconds, hence the division. 17:00 UTC is 22:30 in Kolkata and 2:00 on the next day in
  // Tokyo, as expected below.
  const at = Date.parse('2027-01-13T17:00Z') / 1000;
  const math = { product: 'MTH_ONLINE_WT_TCHR', device_availability: true, rsvp_status: true, last_demoed_on: at };
  await control('state', { students: { 'st-102': { products: [math, { product: 'CODING' }] } } }, 'PATCH');
  const phone = await open({ as: 'par-1', child: 'st-102' });
  await phone.see('Wed, 5:00 pm');

  phone.background();
  phone.fly('Asia/Kolkata');
  phone.foreground();
  await phone.see('Wed, 10:30 pm');

  phone.fly('Asia/Tokyo');
  // The app stays in sight this time, so no return tells it of the new zone; it gets a minute to
  // notice.
  await phone.pass(60_000);
  await phone.see('Thu, 2:00 am');
});

const ASHA = { as: 'par-1', child: 'st-101' };
type Way = [
  what: string,
  who: { as: string; child: string },
  (phone: Phone) => Promise<void>,
  here: string,
  there: string,
];
const ways: Way[] = [
  [
    'a message',
    { as: 'par-4', child: '40001' },
    async (phone) => {
      await phone.press('Chat with teacher');
      await phone.press("(Ida Berg and Max Berg 's math teacher)");
    },
    '6:54 PM',
    '7:54 AM',
  ],
  [
    'a class that can be moved',
    ASHA,
    async (phone) => {
      await phone.press('Account');
      await phone.press('Reschedule class');
    },
    'Monday, 18 January 2027, math',
    'Tuesday, 19 January 2027, math',
  ],
  [
    'the time of a reminder',
    ASHA,
    async (phone) => {
      await phone.see('Play now');
      // The way to this screen is looked up by name; an unknown name would call show() with no
      // arguments.
      await phone.show(...(ALL_VIEWS.find(({ name }) => name === 'NUM_DOJO_REMINDER_SCREEN')?.way ?? []));
    },
    'Select Time, 12:00 PM',
    'Select Time, 1:00 AM',
  ],
];
// Auckland is 13 hours ahead in January: 6:54 PM turns into 7:54 AM, noon into 1:00 AM, and
// Monday's class falls on Tuesday.
for (const [what, who, go, here, there] of ways)
  test(`an open screen shows ${what} at its hour in the next time zone`, async ({ open }) => {
    const phone = await open(who);
    await go(phone);
    await phone.see(here);
    phone.background();
    phone.fly('Pacific/Auckland');
    phone.foreground();
    await phone.see(there);
  });

test('past classes stand at their hour in the next time zone', async ({ open }) => {
  const phone = await open(ASHA);
  await phone.press('Account');
  await phone.press('Class balance & payments');
  await phone.press('Dec 2026');
  await phone.see('25 Dec / 5:30–6:30 PM');
  phone.background();
  phone.fly('Asia/Kolkata');
  phone.foreground();
  await phone.gone('25 Dec / 5:30–6:30 PM');
  // The month has to be opened again after the flight. With 5½ hours added, 5:30 to 6:30 PM
  // becomes 11:00 PM to midnight, and only the end carries its AM or PM.
  await phone.press('Dec 2026');
  await phone.see('25 Dec / 11:00–12:00 AM');
});
