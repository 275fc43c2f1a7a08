import type { Page } from '@playwright/test';
import { button, skipSplash } from './calls.ts';
import { openTeacher } from './teacher.ts';
import { expect, test } from './test.ts';

const MAYA = { as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///chat?teacherId=t-7' } as const;
const CHAT = 't-7_par-1';

const field = (page: Page) => page.getByLabel('Message Priya...');

async function write(page: Page, text: string) {
  await field(page).fill(text);
  await button(page, 'Send').click();
}

test('parent and teacher talk, lose each other, and find all of it again', async ({ open, page }) => {
  await open(MAYA);
  await skipSplash(page);
  await expect(page.getByText("(Asha Rao 's math teacher)")).toBeVisible();
  await write(page, ' Is 3/4 more than 0.7? ');
  const mine = page.getByText('Is 3/4 more than 0.7?');
  await expect(mine).toBeVisible();
  await expect(page.getByAltText('sent')).toBeVisible();
  await expect(field(page)).toHaveValue('');

  const teacher = await openTeacher(page, CHAT);
  await expect(page.getByAltText('read')).toBeVisible();
  await teacher.write('Yes, by 0.05.');
  await expect(page.getByText('Yes, by 0.05.')).toBeVisible();

  await page.context().setOffline(true);
  await teacher.write('Ask her to draw it.');
  await write(page, 'She has drawn it.');
  await expect(page.getByText('Connecting...')).toBeVisible();
  await page.clock.fastForward(180_000);
  await page.context().setOffline(false);
  await expect(page.getByText('Ask her to draw it.')).toBeVisible();
  await expect
    .poll(teacher.texts)
    .toEqual([' Is 3/4 more than 0.7? ', 'Yes, by 0.05.', 'Ask her to draw it.', 'She has drawn it.']);
  await expect(field(page)).toHaveValue('');
  await teacher.close();
});

test('a long chat goes back page by page, as far as it is scrolled', async ({ open, page, control }) => {
  const texts = ['Question {n}'];
  await control('chat', { channel: CHAT, count: 230, texts, since: '2027-01-01T09:00:00Z' });
  await open(MAYA);
  await skipSplash(page);
  await expect(page.getByText('Question 230')).toBeVisible();
  const first = page.getByText('Question 1', { exact: true });
  await page.getByText('Question 230').hover();
  await expect(async () => {
    await page.mouse.wheel(0, -5000);
    await expect(first).toBeInViewport({ timeout: 200 });
  }).toPass();
});
