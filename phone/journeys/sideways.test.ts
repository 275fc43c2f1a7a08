/*
 * Opens the account page upright and then sideways, and compares the `RCTText` lines of both view
 * trees, which have to be equal in number, order and content.
 */
import { expect, test } from '../test.ts';

test('an iPhone that is held sideways when the app starts shows each text where an upright one does', async ({
  open,
  os,
}) => {
  // Android never lets the app lie at its start.
  test.skip(os === 'android');
  const home = async (sideways: boolean) => {
    const phone = await open({ as: 'par-1', child: 'st-101', sideways });
    await phone.press('Account');
    await phone.see('Maya Rao');
    await phone.pass(3000);
    return phone.tree().match(/RCTText .*/g);
  };
  const upright = await home(false);
  expect(await home(true)).toEqual(upright);
});
