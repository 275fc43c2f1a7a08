/*
 * Opens a new belt from its timeline card and expects the certificate, its sharing and the way
 * back to the timeline. The same journey runs three times: with the animation player loading,
 * hanging and failing, since the certificate must not depend on it.
 */
import type { Page, Route } from '@playwright/test';
import { argsOf, button, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const TIMELINE = { as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///timeline' } as const;
const certificate = (page: Page) => page.getByText('This is to certify that Asha Rao is upgraded to Green Belt');

async function pressCard(page: Page) {
  await skipSplash(page);
  const card = button(page, /^GREEN BELT ACHIEVED!/).first();
  // The wheel acts where the mouse is, so it is put over the list first. The card may lie further
  // down, hence the repeated scrolling.
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(card).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [50] });
  await card.click();
}

const PLAYERS: [string, undefined | ((route: Route) => unknown)][] = [
  ['', undefined],
  [', also when its animations never come', () => {}],
  [', also when its animations can’t be loaded', (route) => route.abort()],
];
for (const [when, answer] of PLAYERS)
  test(`a new belt comes with its certificate${when}`, async ({ open, page, control }) => {
    await control('state', { timeline_visited: { 'enr-101': true } }, 'PATCH');
    // Must be in place before the app opens. A handler that does nothing leaves the request
    // pending for good.
    if (answer) await page.route('**/lottiePlayer-*', answer);
    await open(TIMELINE);
    await pressCard(page);
    await expect(button(page, 'Close')).toBeVisible();
    await page.clock.runFor(6000);
    await expect(certificate(page)).toBeVisible();
    await expect(page.getByText('Share certificate')).toBeVisible();

    await button(page, 'Share').click();
    await expect.poll(() => argsOf<[{ file: string }]>(page, 'share.open')).toHaveLength(1);
    await button(page, 'Close').click();
    await expect(certificate(page)).toHaveCount(0);
    await expect(button(page, /^GREEN BELT ACHIEVED!/).first()).toBeVisible();
  });
