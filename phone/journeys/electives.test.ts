/*
 * Opens an elective, assigns it to the child, and finds it counted as assigned in the list of all
 * electives.
 */
import { expect, test } from '../test.ts';

test('an elective is looked into, and assigned', async ({ open, requests }) => {
  const phone = await open({ as: 'par-1', child: 'st-101' });
  await phone.press('Learn');
  await phone.press('Secret codes');
  // Players refuse a page that doesn't say whose it is.
  await expect
    .poll(async () => (await requests('/video.html')).map(({ headers }) => headers.referer))
    .toEqual(['https://com.mirelund.zivezoduvu']);
  // This press only brings up the question; the same word pressed again below confirms it.
  await phone.press('Assign');
  await phone.see('Can we go ahead and assign');
  await phone.press('Assign');
  await phone.see('This one is under way already.');
  await phone.back();
  await phone.press('All electives');
  await phone.see('1 ASSIGNED. 0 COMPLETED.');
});
