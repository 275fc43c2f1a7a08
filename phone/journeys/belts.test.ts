/*
 * Opens the app from a link to a new belt, leaves it for ten seconds, and then shares the
 * certificate it shows, until the share call has been recorded.
 */
import { expect, test } from '../test.ts';

test('a new belt, and its certificate for the family', async ({ open }) => {
  const link = 'pendra:///achievement?ts=1798820100&type=belt';
  const phone = await open({ as: 'par-1', child: 'st-101', buildType: 'PRODUCTION', link });
  await phone.see('Close');
  phone.background();
  await phone.pass(10_000);
  phone.foreground();
  await phone.see('This is to certify that Asha Rao is upgraded to Green Belt in Maths Grade 5.');
  await phone.see('Share certificate');
  await phone.pass(1500);
  await phone.press('Share');
  // Read anew at each poll, since the call may come some time after the press; until then it gives
  // undefined.
  const shared = () => phone.calls.find(({ call }) => call === 'RNShare.open')?.args;
  await expect.poll(shared).toBeDefined();
  if (phone.os === 'android') expect(shared()).toMatchObject([{ url: 'file:///cache/picture.png' }]);
  await phone.press('Close');
  await phone.gone('Share certificate');
});
