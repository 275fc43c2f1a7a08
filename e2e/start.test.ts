import { expect, test } from './test.ts';

test('somebody opens the app and has it in front of them', async ({ open, page }) => {
  await open();
  await expect(page.getByText('Tovalen')).toBeVisible();
});
