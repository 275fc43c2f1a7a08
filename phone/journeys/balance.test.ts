/*
 * Leads a parent from the account page to the class balance, opens a month and a payment there,
 * and checks that both close again.
 */
import { test } from '../test.ts';

test('a month of classes, and what was paid for them', async ({ open }) => {
  const phone = await open({ as: 'par-1', child: 'st-101' });
  await phone.press('Account');
  await phone.press('Class balance & payments');
  await phone.see('13 classes left');
  await phone.press('Dec 2026');
  await phone.see('25 Dec / 5:30–6:30 PM');
  await phone.press('£ 28 for 2 classes');
  await phone.see('2 classes purchased');
  await phone.press('Close');
  await phone.gone('2 classes purchased');
  // A second press on the same month folds its classes away.
  await phone.press('Dec 2026');
  await phone.gone('25 Dec / 5:30–6:30 PM');
});
