import type { Page } from '@playwright/test';
import { button, pull, screensSeen, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const ASHA = { as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///timeline' } as const;
const DAYS = '/api/v2.2/user-timeline/enr-101/';
const back = (page: Page) => page.evaluate(() => window.device?.back());
const visited = { timeline_visited: { 'enr-101': true } };

test('a parent activates the timeline, and reads what a day brought', async ({ open, page, control, requests }) => {
  const activate = { method: 'PATCH', path: '/api/v1/students/enr-101/' };
  await control('answers', { ...activate, status: 400, body: { message: 'Not yet' }, times: 1 });
  await open(ASHA);
  await skipSplash(page);
  await button(page, 'Activate Now').click();
  await expect(page.getByText('Not yet')).toBeVisible();
  await button(page, 'Activate Now').dblclick();
  await expect(button(page, 'Activate Now')).toHaveCount(0);
  expect((await requests(activate.path)).filter(({ status }) => status === 200)).toHaveLength(1);

  await button(page, /^18\. Fractions, 19\. Decimals/).click();
  await expect(page.getByText('17/20')).toBeVisible();
  await button(page, 'Maths with Priya Nair, close').click();
  await expect(page.getByText('17/20')).toHaveCount(0);

  await button(page, /^Bridge crossing/).click();
  const puzzle = page.frameLocator('iframe[title="Bridge crossing"]');
  await expect(puzzle.getByText('The two quickest')).toBeVisible();
  await back(page);
  await button(page, /Pending Sheets/).click();
  await expect(page.getByText('Overdue!')).toBeVisible();
  await back(page);

  await button(page, /^GOAL MASTERED/)
    .first()
    .click();
  await expect.poll(() => screensSeen(page)).toContain('achievement');
});

test('older weeks come as the list is scrolled, and each once', async ({ open, page, control, requests }) => {
  await control('state', visited, 'PATCH');
  await open(ASHA);
  await skipSplash(page);
  await expect(page.getByText('TODAY', { exact: true })).toBeVisible();
  const seen = new Set<string>();
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    for (const day of await page.getByRole('heading', { name: /^\d+ [A-Z]{3}, / }).allTextContents()) seen.add(day);
    expect([...seen]).toContain('10 DEC, THU');
  }).toPass({ intervals: [50] });
  const asked = (await requests(DAYS)).map(({ query }) => [Number(query.from_ts), Number(query.to_ts)]);
  for (const [place, [, end]] of asked.entries()) if (place > 0) expect(end).toBe((asked[place - 1]?.[0] ?? 0) - 1);
  // Eleven January back to the tenth of December.
  expect(seen.size).toBeGreaterThanOrEqual(33);
});

test('a failed load can be repeated; a pull while one is on its way loses nothing', async ({
  open,
  page,
  control,
  requests,
}) => {
  await control('state', visited, 'PATCH');
  await control('answers', { method: 'GET', path: DAYS, status: 500, times: 1 });
  await open(ASHA);
  await skipSplash(page);
  await button(page, 'Retry').click();
  await expect(page.getByText('TODAY', { exact: true })).toBeVisible();
  await expect.poll(async () => (await requests(DAYS)).length).toBeGreaterThan(1);

  await control('answers', { method: 'GET', path: DAYS, delay: 500 });
  await pull(page, 195, 300);
  await pull(page, 195, 300);
  await expect(page.getByText('TODAY', { exact: true })).toBeVisible();
  await expect(button(page, /^18\. Fractions, 19\. Decimals/)).toBeVisible();
});
