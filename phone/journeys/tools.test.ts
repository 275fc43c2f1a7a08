/*
 * Goes from the account tab to one step of a plan, into its game, and out again through the
 * question that confirms leaving.
 */
import { test } from '../test.ts';

test('a game started from the plan library', async ({ open }) => {
  const phone = await open({ as: 'par-1', child: 'st-101' });
  await phone.press('Account');
  await phone.bring('PTS Plan Testing');
  await phone.press('PTS Plan Testing');
  await phone.press('Subtraction');
  await phone.press('Subtraction as sc_bd');
  await phone.press('Step 2');
  await phone.see('1/12');
  await phone.press('Leave the game');
  await phone.press('Leave');
  await phone.see('Time allotted');
});
