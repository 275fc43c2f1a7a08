/*
 * Checks that a stranger finds something to press, and that a signed-in start shows the child it
 * names.
 */
import { expect, test } from './test.ts';

test('a stranger opens the app and can do something', async ({ open, page }) => {
  await open();
  await expect(page.getByRole('button').first()).toBeVisible();
});

test('a test starts signed in, at the child it names', async ({ open, page }) => {
  await open({ as: 'par-1', child: 'st-102' });
  await expect(page.getByText('Ben').first()).toBeVisible();
});
