import { skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const SIGNUP = '/api/v1.3/signup/';
const STUDENTS = '/api/v1.3/students/';

test('the first child: a grade that is 0, one request, a home that is still there after a restart', async ({
  open,
  page,
  requests,
}) => {
  await open({ as: 'par-2' });
  await skipSplash(page);
  const goOn = page.getByRole('button', { name: 'Continue' });
  await expect(page.getByText('Help us build the best')).toBeVisible();
  await page.getByLabel('Child’s name*').fill('  Anya ');
  await expect(goOn).toBeDisabled();
  await page.getByRole('button', { name: 'Child’s grade*' }).click();
  await page.getByRole('radio', { name: 'Grade K', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Grade K' })).toBeVisible();
  await goOn.dblclick();

  await expect(page.getByRole('button', { name: /Anya/ })).toBeVisible();
  const sent = await requests(SIGNUP);
  expect(sent.map(({ body }) => body)).toEqual([
    { parent: { country_code: '91', phone: '9876543210' }, students: [{ name: 'Anya', grade: '0' }] },
  ]);

  await page.goto('/');
  await skipSplash(page);
  await expect(page.getByRole('button', { name: /Anya/ })).toBeVisible();
});

test('several children: choose, switch, refuse a name that exists, add up to the limit', async ({
  open,
  page,
  requests,
}) => {
  await open({ as: 'par-1' });
  await skipSplash(page);
  await page.getByRole('button', { name: /Ben Rao \/ Grade 2/ }).click();
  await page.getByRole('button', { name: 'Ben, change child' }).click();
  await page.getByRole('button', { name: 'Asha Grade 5' }).click();
  await page.getByRole('button', { name: 'Asha, change child' }).click();
  await page.getByRole('button', { name: 'Add New' }).click();
  const name = page.getByLabel('Child’s name*');
  await name.fill('ben RAO ');
  await page.getByRole('button', { name: 'Child’s grade*' }).click();
  await page.getByRole('radio', { name: 'Grade 3' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('ben RAO already added!')).toBeVisible();

  await name.fill('Cara');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'Cara, change child' }).click();
  await expect(page.getByRole('button', { name: 'Asha Grade 5' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Add New' })).toHaveCount(0);
  const added = (await requests(STUDENTS)).filter(({ method }) => method === 'POST');
  expect(added.map(({ body }) => body)).toEqual([{ name: 'Cara', grade: '3', parent_id: 'par-1' }]);
});
