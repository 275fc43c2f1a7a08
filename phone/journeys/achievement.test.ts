/*
 * Goes from the progress view to a mastered goal, shares its celebration, and checks that closing
 * it leads back to the same card.
 */
import { test } from '../test.ts';

test('a mastered goal is celebrated, and shared', async ({ open }) => {
  const phone = await open({ as: 'par-1', child: 'st-101' });
  await phone.press('Progress');
  await phone.press('Activate Now');
  await phone.press('GOAL MASTERED!');
  await phone.see('New goal mastered!');
  await phone.see('38');
  await phone.see('Share this happiness');
  await phone.press('Share');
  await phone.press('Close');
  await phone.see('GOAL MASTERED!');
});
