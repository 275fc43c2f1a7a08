import { test } from '../test.ts';

test('a chapter, and back', async ({ open }) => {
  const phone = await open({ as: 'par-1', child: 'st-101' });
  await phone.press('Learn');
  await phone.press('01. Numbers to a million');
  await phone.see('Chapter test');
  await phone.back();
  await phone.see('Chapters');
});
