/*
 * Drives a list screen and a web view through slow, failing and repeated loads, and checks what
 * the user sees at each stage. A rule for one path is put into the service with
 * `control('answers', …)` before the press or visit that should meet it. Deleting the rules lets a
 * held answer go, and the sign of waiting must last until then.
 */
import type { Page } from '@playwright/test';
import { pull } from './calls.ts';
import { expect, test } from './test.ts';

test.use({ contextOptions: {} });

const CHILD = { method: 'GET', path: '/api/v1.3/students/st-101/' };
/**
 * The svg tells the rocket from the plain progress bar, which bears the name Loading too: during a
 * pull the bar must be seen while this locator finds nothing.
 */
const rocket = (page: Page) => page.locator('[aria-label=Loading]:has(svg)');

test('a list waits behind a rocket, is tried again after a failure, and can be pulled to refresh', async ({
  page,
  control,
  requests,
}) => {
  const hold = () => control('answers', { ...CHILD, delay: 'hold' });
  const letGo = () => control('answers', undefined, 'DELETE');
  await page.goto('/?as=par-1&gallery=FlatListScreen');
  const row = page.getByText('Asha Rao 1', { exact: true });

  await hold();
  await page.getByRole('button', { name: 'Load' }).tap();
  await expect(rocket(page)).toBeVisible();
  await letGo();
  await expect(rocket(page)).toBeHidden();
  await expect(row).toBeInViewport();

  await hold();
  const { x, y } = (await row.boundingBox()) ?? { x: 0, y: 0 };
  await pull(page, x, y);
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  await expect(row).toBeVisible();
  await expect(rocket(page)).toBeHidden();
  await letGo();
  await expect(page.getByRole('progressbar')).toBeHidden();
  // One request for the first load and one for the pull: a held answer is late, but not asked for
  // again.
  expect(await requests(CHILD.path)).toHaveLength(2);

  await control('answers', { ...CHILD, status: 500, times: 1 });
  await page.getByRole('button', { name: 'Load' }).tap();
  await expect(page.getByText('something wrong.')).toBeVisible();
  await expect(row).toBeHidden();
  // Held once more, so that the busy state of the Retry button lasts long enough to be seen.
  await hold();
  const retry = page.getByRole('button', { name: 'Retry' });
  await retry.tap();
  await expect(retry).toHaveAttribute('aria-busy', 'true');
  await letGo();
  await expect(row).toBeVisible();
});

for (const [os, fails, how] of [
  ['android', "can't be reached", { drop: 'before' }],
  ['ios', "can't be reached", { drop: 'before' }],
  ['android', 'answers with an error', { status: 500, text: 'Internal Server Error' }],
] as const)
  test(`a web page that ${fails} says so on ${os}, and loads when tried again`, async ({ page, control }) => {
    // The first visit uses this rule up, so the Retry below gets the page itself.
    await control('answers', { method: 'GET', path: '/referral', times: 1, ...how });
    await page.goto(`/?as=par-1&gallery=WebViewScreen&os=${os}`);
    // On iOS the rocket flies off first.
    if (os === 'ios') await expect(rocket(page)).toBeVisible();
    // Faded in: nobody presses sooner, and the service takes a quicker second request for the browser's own.
    await expect(page.getByRole('heading', { name: 'Error' }).locator('../..')).toHaveCSS('opacity', '1');
    await page.getByRole('button', { name: 'Retry' }).tap();
    await expect(rocket(page)).toBeVisible();
    await expect(rocket(page)).toBeHidden();
    await expect(page.frameLocator('iframe').getByRole('button', { name: 'Invite' })).toBeVisible();
  });
