import type { Page } from '@playwright/test';
import { button, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const back = (page: Page) => page.evaluate(() => window.device?.back());
const progressTab = (page: Page) => page.getByRole('tab', { name: /^Progress/ });
const bar = (page: Page, name: string) => page.getByRole('button', { name }).last();

test('a parent reads how the last sessions went', async ({ open, page }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await skipSplash(page);
  await progressTab(page).click();
  await page.getByRole('tab', { name: 'ND Progress' }).click();
  await expect(page.getByText('90/100')).toBeVisible();
  await expect(page.getByText('4 Days', { exact: true })).toBeVisible();

  await bar(page, "Y'day: 84").click();
  await expect(page.getByText('25/30')).toBeVisible();
  await expect(button(page, 'Review 3 incorrects')).toBeVisible();
  await expect(page.getByText('6.4 sec')).toBeVisible();

  await bar(page, '5 Jan: 90').click();
  await expect(page.getByText('29/30')).toBeVisible();
  await expect(button(page, 'Review 1 incorrect')).toBeVisible();
  await back(page);
  await expect(page.getByText('90/100')).toBeVisible();
});

test('a link opens its session; a failure can be repeated', async ({ open, page, control }) => {
  await control('answers', { method: 'GET', path: '/api/v1.3/students/*/progress/', status: 500 });
  await open({ as: 'par-1', child: 'st-102', links: 'on', link: 'pendra:///nd-summary?apid=st-101&sessionId=ses-10' });
  await skipSplash(page);
  await expect(button(page, 'Retry')).toBeVisible();
  await control('answers', undefined, 'DELETE');
  await button(page, 'Retry').click();
  await expect(page.getByText('11/30')).toBeVisible();
  await button(page, 'Back').click();
  await expect(progressTab(page)).toBeVisible();
});

test('before the first session all is locked, and open as soon as it is played', async ({ open, page, control }) => {
  await control('state', { students: { 'st-102': { date_of_birth: null } } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-102' });
  await skipSplash(page);
  await progressTab(page).click();
  await expect(page.getByText('0/100')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Timeline' })).toHaveCount(0);
  await expect(button(page, 'Play now')).toBeDisabled();
  await expect(button(page, /^—/)).toHaveCount(0);

  await control('state', { students: { 'st-102': { date_of_birth: '2018-09-21' } } }, 'PATCH');
  await page.evaluate(() => window.device?.background());
  await page.evaluate(() => window.device?.foreground());
  await expect(button(page, 'Play now')).toBeEnabled();
});
