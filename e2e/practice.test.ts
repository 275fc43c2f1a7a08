import type { Page } from '@playwright/test';
import { button, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const TASK = '/api/v1.3/student-tasks/task-1/';
const SESSION = { as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///numdojo' } as const;
const planet = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
type Body = { action: string; attempt_data?: { responses: unknown } };

async function openSky(page: Page) {
  await skipSplash(page);
  await expect(planet(page, 'Addition: Carry over')).toBeVisible();
  await page.clock.runFor(500);
}

test('answers are kept until the service has them; then the next planet opens by itself', async ({
  open,
  page,
  control,
  requests,
}) => {
  await open({ ...SESSION, game: 'buttons' });
  await openSky(page);
  await planet(page, 'Addition: Carry over').click();
  await expect(page.getByText('Carry a ten')).toBeVisible();
  await page.clock.runFor(1500);
  await button(page, 'Play now').click();

  await control('answers', { method: 'PATCH', path: TASK, action: 'submit', status: 500, times: 2 });
  for (const time of [1, 2]) {
    await button(page, 'GAME_FINISHED').first().click();
    await expect(page.getByTestId('heard')).toContainText('errorEvent');
    expect((await requests(TASK)).filter(({ status }) => status === 500)).toHaveLength(time);
  }
  await button(page, 'payload that is not JSON').click();
  await button(page, 'GAME_FINISHED').first().click();
  await expect(page.getByTestId('heard')).toContainText('closeEvent');
  await button(page, 'GAME_OVER').click();
  await expect(page.getByText('Score 73')).toBeVisible();
  const sent = (await requests(TASK)).map(({ body }) => body as Body).filter(({ action }) => action === 'submit');
  expect(new Set(sent.map((body) => JSON.stringify(body))).size).toBe(1);
  expect(sent).toHaveLength(3);

  await button(page, 'Continue').click();
  await page.clock.runFor(1800);
  await expect(page.getByText('Name an angle')).toBeVisible();
});

test('ten questions are played, and what they were worth is told', async ({ open, page, requests }) => {
  await open(SESSION);
  await openSky(page);
  await planet(page, 'Addition: Carry over').click();
  await page.clock.runFor(1500);
  await button(page, 'Play now').click();
  for (let question = 1; question <= 10; question++) {
    await expect(page.getByText(`${question}/10`)).toBeVisible();
    const [sum = ''] = await page.getByRole('heading').filter({ hasText: '+' }).allTextContents();
    const [a = 0, b = 0] = sum.split('+').map(Number);
    await button(page, question === 3 ? /^\d+$/ : new RegExp(`^${a + b}$`))
      .first()
      .click();
    await page.clock.runFor(2000);
  }
  await expect(page.getByText(/^Score \d+$/)).toBeVisible();
  const sent = (await requests(TASK)).map(({ body }) => body as Body).find(({ action }) => action === 'submit');
  expect(sent?.attempt_data?.responses).toHaveLength(10);
});

test('who leaves a game comes back to its planet, and nothing was sent', async ({ open, page, requests }) => {
  await open(SESSION);
  await openSky(page);
  await planet(page, 'Addition: Carry over').click();
  await page.clock.runFor(1500);
  await button(page, 'Play now').click();
  await button(page, 'Leave the game').click();
  await button(page, 'Leave').last().click();
  await expect(button(page, 'Play now')).toBeEnabled();
  await button(page, 'Close').click();
  await expect(button(page, 'Play now')).toHaveCount(0);
  expect((await requests(TASK)).map(({ body }) => (body as Body).action)).toEqual(['start']);
});
