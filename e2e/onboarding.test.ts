import type { Page } from '@playwright/test';
import { argsOf } from './calls.ts';
import { expect, test } from './test.ts';

/** One finger from one point to another, in so many milliseconds. */
async function swipe(page: Page, from: number, to: number, time: number) {
  const touch = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: 300 }] });
  await send('touchStart', from);
  for (let step = 1; step <= 6; step++) {
    await page.waitForTimeout(time / 6);
    await send('touchMove', from + ((to - from) * step) / 6);
  }
  await send('touchEnd');
}

test('pages turn by a fling; back leaves the app once the login screen is there', async ({ open, page }) => {
  await open();
  const [first, second] = [page.getByText('Learn as you play!'), page.getByText('Train your Brain!')];
  await expect(first).toBeInViewport();

  await swipe(page, 330, 40, 3000);
  await expect(first).toBeInViewport();

  await swipe(page, 330, 60, 60);
  await expect(second).toBeInViewport();
  await expect(first).not.toBeInViewport();

  await page.getByRole('button', { name: 'Lets go!' }).click();
  await expect(page.getByRole('button', { name: 'Lets go!' })).toHaveCount(0);
  await page.evaluate(() => window.device?.back());
  expect(await argsOf(page, 'backKey.exit')).toHaveLength(1);
});
