/*
 * Wins a stone in a task, then sends its card by the share sheet or WhatsApp, with faults and with
 * the sheet closed in between. What went out and what failed is read from the recorded calls,
 * which pile up over a test, so later checks count on earlier entries. After each ending
 * "Preparing..." must be gone and the card still be there.
 */
import type { Page } from '@playwright/test';
import { argsOf, button, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const GAME = { as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///numdojo', game: 'buttons' } as const;

type Content = { file: string; type: string; text?: string };
/**
 * Lists the sheet's calls before WhatsApp's, whatever their order in time. A call counts even when
 * the device then reports an error.
 */
const shared = async (page: Page) => [
  ...(await argsOf<[Content]>(page, 'share.open')).map(
    ([{ text }]) => `sheet: ${text ? 'picture and text' : 'picture'}`,
  ),
  ...(await argsOf(page, 'share.whatsApp')).map(() => 'WhatsApp: picture'),
];
const failures = async (page: Page) =>
  (await argsOf<[string, { Message: string }]>(page, 'engagement.event'))
    .filter(([name]) => name === 'Debug Log')
    .map(([, { Message }]) => Message)
    .filter((message) => message.startsWith('Stone'));
const preparing = (page: Page) => page.getByText('Preparing...');

/** Plays a task that brings a stone. */
async function winStone(page: Page) {
  await skipSplash(page);
  await page.getByRole('button', { name: 'Addition: Carry over', exact: true }).click();
  await button(page, 'Play now').click();
  await button(page, 'GAME_FINISHED').first().click();
  // The game must have heard closeEvent before it is left, or GAME_OVER could overtake the result
  // that brings the stone.
  await expect(page.getByTestId('heard')).toContainText('closeEvent');
  await button(page, 'GAME_OVER').click();
  await expect(page.getByText('New Viveduva Found!')).toBeVisible();
}

for (const [os, way, sent] of [
  ['android', 'Share', 'sheet: picture and text'],
  ['android', 'Share on WhatsApp', 'WhatsApp: picture'],
  ['ios', 'Share', 'sheet: picture'],
] as const)
  test(`a won stone goes out on ${os} by "${way}"`, async ({ open, page }) => {
    await open({ ...GAME, os });
    await winStone(page);
    await page.getByRole('button', { name: way, exact: true }).click();
    await expect(preparing(page)).toBeVisible();
    await expect.poll(() => shared(page)).toEqual([sent]);
    await expect(preparing(page)).toHaveCount(0);
    await expect(page.getByText('New Viveduva Found!')).toBeVisible();
    expect(await failures(page)).toEqual([]);
  });

test('a stone that can’t be shared leaves its card as it was', async ({ open, page }) => {
  await open(GAME);
  await winStone(page);
  const share = page.getByRole('button', { name: 'Share', exact: true });
  // The capture fails before the sheet is called, the share only after. So two failed tries leave
  // two reports but just one entry in shared.
  for (const [fault, reported] of [
    [() => window.device?.capture('error'), 'Stone card not captured'],
    [() => window.device?.share('error'), 'Stone not shared by the share sheet'],
  ] as const) {
    await page.evaluate(fault);
    await share.click();
    // Earlier reports stay in the list, so only the last one tells of this try.
    await expect.poll(async () => (await failures(page)).at(-1)).toBe(reported);
    await expect(preparing(page)).toHaveCount(0);
  }
  expect(await shared(page)).toHaveLength(1);

  // Holds the picture back until "Preparing..." has been seen; aborted at once, it could fail
  // before the check looks.
  const seen = Promise.withResolvers<void>();
  await page.route('**/pic/stone-*', async (route) => {
    await seen.promise;
    await route.abort();
  });
  await share.click();
  await expect(preparing(page)).toBeVisible();
  seen.resolve();
  await expect(preparing(page)).toHaveCount(0);
  // Still the two reports from the loop: a picture that doesn't load adds none.
  expect(await failures(page)).toHaveLength(2);
  expect(await shared(page)).toHaveLength(1);
  await expect(page.getByText('New Viveduva Found!')).toBeVisible();
});

test('who closes the sheet shares nothing', async ({ open, page }) => {
  await open(GAME);
  await winStone(page);
  await page.getByRole('button', { name: 'Share', exact: true }).click();
  await expect(preparing(page)).toBeVisible();
  await page.evaluate(() => window.device?.back());
  // Gives a late share three seconds to turn up; without them the empty list below would prove
  // little.
  await page.clock.runFor(3000);
  await expect(preparing(page)).toHaveCount(0);
  await expect(page.getByText('New Viveduva Found!')).toBeVisible();
  expect(await shared(page)).toEqual([]);
});
