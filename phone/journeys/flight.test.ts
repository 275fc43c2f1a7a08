import { test } from '../test.ts';

test('a class at 5 PM stands at its hour in the next time zone, whether the app was away or in sight', async ({
  open,
  control,
}) => {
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
  await phone.pass(60_000);
  await phone.see('Thu, 2:00 am');
});
