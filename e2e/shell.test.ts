/*
 * Checks what surrounds the single screens: the tabs and their header, when feed and streak are
 * fetched, the line shown without a network, the card for an outdated app, and the country list.
 * The tests prepare answers with `control`, act on the page or on the simulated phone, and then
 * judge by what is visible, by the requests the server recorded, or by the calls that `argsOf`
 * returns. Several of them depend on `comeBack`, because returning to the app is what makes it
 * fetch again.
 */
import type { Page } from '@playwright/test';
import { argsOf, screensSeen, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const ASHA = { as: 'par-1', child: 'st-101' };
const FEED = '/api/v1.3/students/st-101/feed/';
const STREAK = '/api/v1.3/students/st-101/streak-summary/';

/** The app leaves the screen and comes back. */
const comeBack = (page: Page) =>
  page.evaluate(() => {
    window.device?.background();
    window.device?.foreground();
  });
/**
 * Matches "Learn" and "Learn, new" but no longer name. The name goes into the pattern as it is, so
 * it must not hold special characters.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(`^${name}(, new)?$`) });
const switcher = (page: Page) => page.getByRole('button', { name: 'Asha, change child' });

test('every tab says whose it is, but the account', async ({ open, page }) => {
  await open(ASHA);
  await skipSplash(page);
  // Play stands at both ends, so that the status bar is also seen to turn from dark back to light.
  for (const [name, hasHeader, statusBar] of [
    ['Play', true, 'light'],
    ['Learn', true, 'dark'],
    ['Wins', true, 'dark'],
    ['Progress', true, 'dark'],
    ['Account', false, 'dark'],
    ['Play', true, 'light'],
  ] as const) {
    await tab(page, name).click();
    await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
    await expect(switcher(page)).toHaveCount(hasHeader ? 1 : 0);
    await expect.poll(async () => (await argsOf(page, 'statusBar')).at(-1)).toEqual([statusBar]);
  }
  await switcher(page).click();
  await expect.poll(async () => (await screensSeen(page)).at(-1)).toBe('profile switcher modal');
});

test('feed and streak are asked for once, and again when the app comes back to a tab that shows them', async ({
  open,
  page,
  requests,
}) => {
  const asked = async () => [(await requests(FEED)).length, (await requests(STREAK)).length];
  await open(ASHA);
  await skipSplash(page);
  await expect.poll(asked).toEqual([1, 1]);
  await tab(page, 'Learn').click();
  await comeBack(page);
  await expect.poll(asked).toEqual([2, 2]);
  await tab(page, 'Account').click();
  // The header has to be gone before the app leaves the screen. Otherwise the return could still
  // find Learn in front and fetch a third time.
  await expect(switcher(page)).toHaveCount(0);
  await comeBack(page);
  await tab(page, 'Learn').click();
  await expect(switcher(page)).toBeVisible();
  // Neither the return to the account tab nor the step to Learn after it has asked for anything,
  // as the data is still of the same day.
  expect(await asked()).toEqual([2, 2]);
  // Left on the account tab overnight: there is a new practice to play.
  await tab(page, 'Account').click();
  // Only the date moves on; `setSystemTime` fires no timers, so what is fetched next comes from
  // the return and the change of tab.
  await page.clock.setSystemTime('2027-01-13T07:00:00Z');
  await comeBack(page);
  await tab(page, 'Play').click();
  await expect.poll(asked).toEqual([3, 3]);
});

test('a feed that is being prepared is asked for four times more', async ({ open, page, control, requests }) => {
  await control('answers', { method: 'GET', path: FEED, status: 206 });
  await open(ASHA);
  await skipSplash(page);
  // One first request and four repeats make five; the 3 s that follow leave room for a sixth,
  // which must not come.
  await expect.poll(async () => (await requests(FEED)).length).toBe(5);
  await page.clock.runFor(3000);
  expect(await requests(FEED)).toHaveLength(5);
});

test('without a network one line says so, until the next answer', async ({ open, page, context }) => {
  const line = page.getByRole('alert');
  const face = page.locator('img[src*="giving_up"]').last();
  // A picture that is not loaded, or failed to load, has a natural width of 0, even if its element
  // is visible.
  const hasFace = () => face.evaluate((picture: HTMLImageElement) => picture.naturalWidth > 0);
  await open(ASHA);
  await skipSplash(page);
  await expect(switcher(page)).toBeVisible();
  // What is packed with the app has to reach a browser first.
  await expect.poll(hasFace).toBe(true);
  await context.setOffline(true);
  await comeBack(page);
  await expect(line).toHaveText('Please check your internet connectionDISMISS');
  // A press that fails for the same reason says nothing new.
  await tab(page, 'Account').click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  // The logout failed, so its dialog is still open, and the alert below is still a single one with
  // the same text.
  await expect(page.getByRole('button', { name: 'OK' })).toBeVisible();
  await expect(line).toHaveText('Please check your internet connectionDISMISS');
  await page.keyboard.press('Escape');
  // It is there without a network.
  await tab(page, 'Learn').click();
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await expect.poll(hasFace).toBe(true);
  await context.setOffline(false);
  await comeBack(page);
  await expect(line).toHaveCount(0);
  // Those that were asked for in between, too.
  const missing = () =>
    page
      .locator('img')
      .evaluateAll((all: HTMLImageElement[]) => all.filter((one) => !one.naturalWidth).map((one) => one.src));
  // The sources of pictures without content are returned, so a failure names them. Polling gives
  // them time to load again.
  await expect.poll(missing).toEqual([]);
});

test('an app that is too old can only be renewed', async ({ open, page, control }) => {
  await control('answers', { method: 'GET', path: '*', status: 420 });
  await open(ASHA);
  await skipSplash(page);
  const renew = page.getByRole('button', { name: 'Download Now' });
  // Every GET is answered with 420, yet the refusals together bring up one card, not one each.
  await expect(renew).toHaveCount(1);
  await page.keyboard.press('Escape');
  await page.mouse.click(10, 10);
  await comeBack(page);
  await renew.click();
  await expect.poll(async () => (await argsOf(page, 'links.open')).length).toBe(1);
  await expect(renew).toHaveCount(1);
  await expect(renew).toBeVisible();
});

test('a country is found by its beginning, above the keyboard too, and picked at the first tap', async ({
  open,
  page,
}) => {
  const code = (name: string) => page.getByRole('button', { name: `Country code, ${name}` });
  const country = (name: string) => page.getByRole('radio', { name });
  await open();
  await page.getByRole('button', { name: 'Lets go!' }).click();
  await code('+44').click();
  await page.getByLabel('Search').fill('IND');
  await expect(country('Indonesia')).toBeVisible();
  await expect(country('United States')).toHaveCount(0);
  await page.getByLabel('Search').fill('');
  await page.evaluate(() => window.device?.keyboard(336));
  // The wheel scrolls what is under the mouse, hence the hover over a row first.
  await country('Australia').hover();
  await page.mouse.wheel(0, 20_000);
  const last = country('Zimbabwe');
  // With a keyboard of 336 px the visible part ends at 508, and the last row has to start above
  // that.
  await expect.poll(async () => (await last.boundingBox())?.y).toBeLessThan(844 - 336);
  // A single click while the keyboard is up: it has to pick the country, not merely put the
  // keyboard away.
  await last.click();
  await expect(code('+263')).toBeVisible();
});

test('a stranger’s app can be too old as well', async ({ open, page, control }) => {
  await control('answers', { method: 'POST', path: '*', status: 420 });
  await open();
  await page.getByRole('button', { name: 'Lets go!' }).click();
  await page.getByLabel('Mobile number').fill('7400123456');
  await page.getByRole('button', { name: 'Continue with mobile number' }).click();
  await expect(page.getByRole('button', { name: 'Download Now' })).toBeVisible();
});
