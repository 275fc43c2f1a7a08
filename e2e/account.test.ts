import { argsOf, skipSplash } from './calls.ts';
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

test('an address that changes is verified; until then the page says so', async ({ open, page, control }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Edit parent' }).click();
  await expect(page.getByLabel('Mobile number')).not.toBeEditable();
  await page.getByLabel('Email ID').fill('maya@new.example.com');

  await control('answers', { method: 'PATCH', path: '/api/v1.3/parents/*/', status: 500, times: 1 });
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await page.getByRole('button', { name: 'Save' }).click();

  await expect(page.getByText('We mailed you a code')).toBeVisible();
  await page.getByLabel('Code', { exact: true }).fill('4321');
  await expect(page.getByText('Invalid code!')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Verify maya@new.example.com' }).click();
  await page.getByLabel('Code', { exact: true }).fill('1234');
  await expect(page.getByText('Your email ID has been verified!')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Verify maya/ })).toHaveCount(0);
  await expect(page.getByText('maya@new.example.com')).toBeVisible();
});

test('logout: refused, then done once; nothing of the family stays', async ({ open, page, control, requests }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await skipSplash(page);
  await page.evaluate(() => window.device?.pushToken('push-1'));
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await control('answers', {
    method: 'POST',
    path: '/api/v1.3/logout/',
    status: 500,
    body: { message: 'Not now' },
    times: 1,
  });
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Not now')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).dblclick();
  await expect(page.getByRole('button', { name: 'Lets go!' })).toBeVisible();
  expect(await requests('/api/v1.3/logout/')).toHaveLength(2);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('Maya');
});

test('an iPhone files the deletion of the account once, and says so', async ({ open, page, requests }) => {
  await open({ as: 'par-1', child: 'st-101', os: 'ios' });
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Edit parent' }).click();
  await page.getByRole('button', { name: 'Delete account' }).click();
  await expect(page.getByText('You will not be able to attend the classes.')).toBeVisible();
  await page.getByRole('button', { name: 'Yes, delete' }).dblclick();
  await expect(page.getByText('Your account deletion request will be processed')).toBeVisible();
  const tickets = await requests('/api/v1.3/students/st-101/ticket/');
  expect(tickets.map(({ body }) => body)).toEqual([
    { category: 'Account Deletion', sub_category: 'Delete my account', description: 'Delete this account' },
  ]);
});

test('an invitation is shared from the page, and the page closes itself', async ({ open, page }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: /^Refer friends/ }).click();
  const frame = page.frameLocator('iframe[title="Invite friends"]');
  await frame.getByRole('button', { name: 'Invite' }).click();
  await expect.poll(() => argsOf(page, 'share.open')).toHaveLength(1);
  await frame.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('tab', { name: 'Account' })).toBeVisible();
});

test('a number that changed is verified, and locked from then on', async ({ open, page, control, requests }) => {
  await control('state', { parents: { 'par-1': { is_phone_verified: false } } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-101' });
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Account' }).click();
  await expect(page.getByRole('button', { name: 'Verify +44 7400123456' })).toBeVisible();
  await page.getByRole('button', { name: 'Edit parent' }).click();
  await page.getByLabel('Mobile number').fill('7400 123457');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByLabel('Code', { exact: true }).fill('1234');

  await expect(page.getByText('Your phone number has been verified!')).toBeVisible();
  await expect(page.getByText('+44-7400123457')).toBeVisible();
  await page.getByRole('button', { name: 'Edit parent' }).click();
  await expect(page.getByLabel('Mobile number')).not.toBeEditable();
  const asked = (await requests('/api/v1.3/login/')).map(({ body }) => body.action);
  expect(asked).toEqual(['get_verification_otp', 'validate_verification_otp']);
});
