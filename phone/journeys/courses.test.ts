import { test } from '../test.ts';

test('the learn tab leads to the maths page, a link to the coding page, and both back', async ({ open }) => {
  const phone = await open({ as: 'par-1', child: 'st-102', buildType: 'PRODUCTION' });
  await phone.see('Master Math with Tovalen’s live classes');
  await phone.press('Math');
  await phone.see('Give Ben an early math headstart');
  await phone.bring('3-classes/week');
  await phone.press('3-classes/week');
  await phone.see('School year plus');
  phone.openLink('pendra:///learn/coding-course');
  await phone.see('Give Ben an early\ncoding headstart');
  await phone.bring('First blocks');
  await phone.back();
  await phone.see('School year plus');
  await phone.back();
  await phone.see('Math');
  await phone.bring('FAQs');
});
