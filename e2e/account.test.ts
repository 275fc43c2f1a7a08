import { skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

test.beforeEach(async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
});

test('a child gets a date, a school and a photo, and keeps them over a restart', async ({ open, page, requests }) => {
  await open({ as: 'par-1', child: 'st-102' });
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: /^Ben Rao/ }).click();

  await page.getByRole('button', { name: 'Date of Birth' }).click();
  await page.getByLabel('Date', { exact: true }).fill('2019-03-05');
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'School & board' }).click();
  await page.getByLabel('School name').fill('Waldorf School');
  await page.getByRole('radio', { name: 'Other' }).click();
  await page.getByLabel('Board name').fill('Steiner');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('button', { name: 'School & board, Waldorf School, Steiner' })).toBeVisible();

  await page.getByLabel('Child Name').fill('ASHA rao ');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('You cannot set duplicate Name')).toBeVisible();
  await page.getByLabel('Child Name').fill('Benjamin Rao');

  await page.getByRole('button', { name: /photo$/i }).click();
  await page.evaluate(() => window.device?.pick('cancel'));
  await page.getByRole('button', { name: 'Take Photo' }).click();
  await page.evaluate(() => window.device?.pick('photo'));
  await page.getByRole('button', { name: 'Choose Photo' }).click();
  await expect(page.getByRole('button', { name: 'Choose Photo' })).toHaveCount(0);

  await page.getByRole('button', { name: 'Save' }).dblclick();
  await expect(page.getByText('Profile changes saved successfully!')).toBeVisible();
  const changes = (await requests('/api/v1.3/students/st-102/')).filter(({ method }) => method === 'PATCH');
  expect(changes.map(({ body }) => body.attributes ?? body.profile_pic.type)).toEqual([
    expect.stringMatching(/^image\//),
    {
      name: 'Benjamin Rao',
      grade: 2,
      school_name: 'Waldorf School',
      board: 'Steiner',
      date_of_birth: '2019-03-05',
    },
  ]);

  await page.goto('/');
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: /^Benjamin Rao/ }).click();
  await expect(page.getByRole('button', { name: 'Date of Birth, 05/03/2019' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Change photo' })).toBeVisible();
});
