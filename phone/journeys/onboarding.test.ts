/*
 * Swipes left through the first two pages and expects the third.
 */
import { test } from '../test.ts';

test('the first pages turn by a swipe', async ({ open }) => {
  const phone = await open();
  await phone.drag('Learn as you play!', -200, 0, 100);
  await phone.drag('Train your Brain!', -200, 0, 100);
  await phone.see('Book a free online class!');
});
