/*
 * Walks the Learn tab as a signed-in parent: down through chapter and block and back up by the
 * same steps, then into the page of an answer, which posts its height as a bare number.
 */
import { test } from '../test.ts';

test('from the feed to a chapter, to a block, and back', async ({ open }) => {
  const phone = await open({ as: 'par-1', child: 'st-101' });
  await phone.press('Learn');
  await phone.bring('Fractions');
  await phone.press('Fractions');
  await phone.press('Parts of a whole');
  await phone.see('Halves and quarters');
  await phone.back();
  await phone.see('Sharing equally');
  await phone.back();
  await phone.see('Fractions');
});

test('the page of an answer may load, and tells its height', async ({ open }) => {
  const phone = await open({ as: 'par-1', child: 'st-102' });
  await phone.press('Learn');
  await phone.bring('What do we need for it?');
  await phone.press('What do we need for it?');
  await phone.post('120');
});
