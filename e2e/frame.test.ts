/*
 * Tests the frame around the screens: the splash, the choice of the first screen, the late loading
 * of code, and the way back. Where milliseconds count, the page's clock is stopped and moved on by
 * hand, so a test can look just before and just after a limit. The list from `screensSeen` shows
 * which screens were opened and in what order.
 */
import type { Page } from '@playwright/test';
import { argsOf, button, onSplash, screensSeen, skipSplash, toAccount } from './calls.ts';
import { expect, NOON, test } from './test.ts';

/** The page's clock stands still at noon. It can't be stopped at a moment that has passed. */
async function stopClock(page: Page) {
  await page.clock.install({ time: NOON.getTime() - 60_000 });
  await page.clock.pauseAt(NOON);
}

/** Opens the app while its clock stands still: from the first frame of the splash on, time is the test's. */
async function openSplash(page: Page, start: Record<string, string>) {
  await stopClock(page);
  await page.goto(`/?${new URLSearchParams(start)}`);
  await expect.poll(() => onSplash(page)).toBe(true);
}

test('a stranger sees no splash', async ({ page }) => {
  await stopClock(page);
  await page.goto('/');
  await expect.poll(() => screensSeen(page)).toEqual(['onboarding']);
});

test('a screen whose code does not come at first opens once there is a network', async ({ open, page }) => {
  const code = /static.*\/screens-.*\.js/;
  let refused = 0;
  // Each request for the screens' code is cut off and counted until the route is removed.
  await page.route(code, (route) => {
    refused += 1;
    return route.abort();
  });
  await open();
  await expect.poll(() => refused).toBe(1);
  await page.getByRole('button', { name: 'Lets go!' }).click();
  // The press makes the app ask again. After `unroute` nothing more is pressed, so the app has to
  // repeat the request by itself.
  await expect.poll(() => refused).toBeGreaterThan(1);
  await page.unroute(code);
  await expect(page.getByRole('heading', { name: "Let's Get Started" })).toBeVisible();
});

for (const { who, start, first } of [
  { who: 'whose child takes classes', start: { as: 'par-1', child: 'st-101' }, first: 'play' },
  { who: 'whose only child looks around', start: { as: 'par-3' }, first: 'learn' },
  { who: 'who has to choose a child', start: { as: 'par-1' }, first: 'profile switcher screen' },
  { who: 'without a child', start: { as: 'par-2' }, first: 'create student' },
]) {
  test(`a parent ${who} sees the rocket fly, then the right screen`, async ({ page }) => {
    await openSplash(page, start);
    // The limit lies between 1650 and 1660 milliseconds: no screen may have been seen at the
    // first, and the right one must follow from the second.
    await page.clock.runFor(1650);
    expect(await screensSeen(page)).toEqual([]);
    await page.clock.runFor(10);
    await expect.poll(() => screensSeen(page)).toEqual([first]);
  });
}

test('the splash waits for what led to the installation, but not for ever', async ({ page }) => {
  await openSplash(page, { as: 'par-3', links: 'on', install: 'later' });
  // 1656 for the flight plus 4490 of waiting is 6146, and the splash is still there; 20 more, at
  // 6166, and it has given up.
  await page.clock.runFor(1656 + 4490);
  expect(await onSplash(page)).toBe(true);
  await page.clock.runFor(20);
  await expect.poll(() => onSplash(page)).toBe(false);
});

test('the back key closes what was opened, and leaves the app from its first screen', async ({ open, page }) => {
  await open({ as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///numdojo' });
  await skipSplash(page);
  await expect.poll(() => screensSeen(page)).toEqual(['practice session']);
  await page.keyboard.press('Escape');
  // A screen opened by a link has nothing beneath it at the start, yet the back key leads to the
  // first screen and not out of the app.
  await expect.poll(() => screensSeen(page)).toEqual(['practice session', 'play']);
  expect(await argsOf(page, 'backKey.exit')).toHaveLength(0);
  await page.keyboard.press('Escape');
  await expect.poll(() => argsOf(page, 'backKey.exit')).toHaveLength(1);
});

test('a double tap on the arrow closes one screen', async ({ open, page }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await skipSplash(page);
  await toAccount(page);
  await button(page, /^Asha Rao/).click();
  await button(page, 'Edit child').click();
  const school = button(page, 'School & board');
  await expect(school).toBeVisible();
  // Once it stands still.
  await button(page, 'Back').click({ trial: true });
  // The place is noted now, because the second tap has to hit the same spot even if another arrow
  // is there by then.
  const { x, y } = (await button(page, 'Back').boundingBox()) ?? { x: 0, y: 0 };
  await page.clock.pauseAt(NOON.getTime() + 60_000);
  await page.mouse.click(x + 5, y + 5);
  // After 250 milliseconds the upper screen is gone, and the next tap falls on the arrow of the
  // screen below. That tap must not count.
  await page.clock.runFor(250);
  await expect(school).toHaveCount(0);
  await page.mouse.click(x + 5, y + 5);
  await page.clock.runFor(1000);
  await expect(button(page, 'Edit child')).toBeVisible();
  // Later the same arrow works again: only the quick second tap is ignored.
  await button(page, 'Back').click();
  await page.clock.runFor(1000);
  await expect(button(page, 'Edit child')).toHaveCount(0);
});
