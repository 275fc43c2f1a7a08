/*
 * Turns the welcome pages with touch events made inside the browser and checks which page is in
 * view, then checks the back key and a small screen. The swipe sets the time of each event itself,
 * so its speed follows from distance and number of steps, not from how busy the machine is.
 */
import type { Page } from '@playwright/test';
import { argsOf } from './calls.ts';
import { expect, test } from './test.ts';

/** One finger from one point to another, in steps of 10 ms. The page is told how late it is: a busy browser lags. */
const swipe = (page: Page, from: number, to: number, steps: number) =>
  page.evaluate(
    async ([from, to, steps]) => {
      // The element under the starting point gets the whole swipe, wherever the finger goes
      // afterwards.
      const under = document.elementFromPoint(from, 300);
      const touch = { pointerId: 1, pointerType: 'touch', isPrimary: true, bubbles: true, buttons: 1, clientY: 300 };
      let time = performance.now();
      const tell = (type: string, clientX: number) => {
        const event = new PointerEvent(type, { ...touch, clientX });
        // An event's timeStamp is read-only, so a property of its own is laid over it before it is
        // sent.
        under?.dispatchEvent(Object.defineProperty(event, 'timeStamp', { value: time }));
      };
      tell('pointerdown', from);
      for (let step = 1; step <= steps; step += 1) {
        await new Promise((done) => setTimeout(done, 10));
        time += 10;
        tell('pointermove', from + ((to - from) * step) / steps);
      }
      tell('pointerup', to);
    },
    [from, to, steps] as const,
  );

test('pages turn by a fling; back leaves the app once the login screen is there', async ({ open, page }) => {
  await open();
  const [first, second] = [page.getByText('Learn as you play!'), page.getByText('Train your Brain!')];
  await expect(first).toBeInViewport();

  // 290 px in 100 steps take 1000 ms, or 0.29 px per ms, which is no fling. The next swipe makes
  // 270 px in 60 ms, or 4.5 px per ms, and turns the page.
  await swipe(page, 330, 40, 100);
  await expect(first).toBeInViewport();
  await swipe(page, 330, 60, 6);
  await expect(second).toBeInViewport();
  await expect(first).not.toBeInViewport();
  await swipe(page, 60, 330, 6);
  await expect(first).toBeInViewport();

  await page.getByRole('button', { name: 'Lets go!' }).click();
  await expect(page.getByRole('button', { name: 'Lets go!' })).toHaveCount(0);
  await page.evaluate(() => window.device?.back());
  expect(await argsOf(page, 'backKey.exit')).toHaveLength(1);
});

test.describe('on the smallest phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('the way on is in sight, also below a notch', async ({ open, page }) => {
    await open();
    await page.evaluate(() => window.device?.insets({ top: 47, bottom: 34 }));
    await expect(page.getByRole('button', { name: 'Lets go!' })).toBeInViewport({ ratio: 1 });
  });
});
