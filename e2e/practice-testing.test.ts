/*
 * Starts practice games by hand, from a form with tag and layout and from a sheet of plan steps,
 * and checks that a production build shows no such buttons. Tags and layouts come from the
 * service's own plan, so the test plays what the plan holds. Each round fills the form, plays one
 * question and returns to the same form.
 */
import type { Page } from '@playwright/test';
import { packs, threadsOf } from '../service/families/practicePlan.ts';
import { button, skipSplash, toAccount } from './calls.ts';
import { expect, test } from './test.ts';

const ASHA = { as: 'par-1', child: 'st-101' } as const;
const QUESTIONS = '/api/v1.3/curriculum/questions/';
/**
 * A pack named Addition with the layout sc_bd would give the tag addition:sc_bd_1, and the service
 * is expected to be asked for ADDITION:SC_BD_1.
 */
const THREADS = packs().flatMap(({ id, name }) =>
  threadsOf(id).map(({ layout_type_value: layout }) => ({ layout, tag: `${name.toLowerCase()}:${layout}_1` })),
);

/** Right or wrong, it is an answer. */
async function answer(page: Page) {
  const [several, key] = [page.getByRole('checkbox'), button(page, 'OK')];
  // count() does not wait, so the game has to be there before its kind is told by its keys: an OK
  // key, checkboxes, or else plain buttons with digits.
  await expect(button(page, 'Leave the game')).toBeVisible();
  if (await key.count()) {
    await page.getByRole('button', { name: '1', exact: true }).click();
    await key.click();
  } else if (await several.count()) {
    await several.first().click();
    await button(page, 'Check').click();
  } else await page.getByRole('button').filter({ hasText: /\d/ }).first().click();
}

test('every layout is started by hand and played to its end', async ({ open, page, control, requests }) => {
  // The plan may use a layout in several packs; counting them as a set shows that 17 different
  // ones are played.
  expect(new Set(THREADS.map(({ layout }) => layout)).size).toBe(17);
  await open(ASHA);
  await skipSplash(page);
  await toAccount(page);
  await button(page, 'PTS Testing').click();
  const [tagField, layoutField] = [page.getByLabel('Tag (FACTMUL'), page.getByLabel('sc_bd')];
  await expect(button(page, 'Launch Game')).toBeDisabled();
  // Of twelve questions the last one.
  await page.getByLabel('Start From').fill('12');
  for (const { tag, layout } of THREADS) {
    await tagField.fill(tag);
    await layoutField.fill(layout);
    await button(page, 'Launch Game').click();
    await expect(page.getByText('1/1', { exact: true })).toBeVisible();
    await answer(page);
    await page.clock.runFor(2000);
    await expect(button(page, 'Leave the game')).toHaveCount(0);
  }
  const asked = await requests(QUESTIONS);
  expect(asked.map(({ query }) => query.tags)).toEqual(THREADS.map(({ tag }) => tag.toUpperCase()));

  await layoutField.fill('sc_none');
  await button(page, 'Launch Game').click();
  await expect(page.getByText('Layout type does not exist')).toBeVisible();
  // An unknown layout is refused before anything is fetched: the number of requests has not grown.
  expect(await requests(QUESTIONS)).toHaveLength(asked.length);
  await expect(tagField).toBeVisible();

  await control('answers', { method: 'GET', path: QUESTIONS, status: 500 });
  await tagField.fill('none:none');
  await layoutField.fill('sc_bd');
  // At once it would count as half of a double tap.
  await page.clock.fastForward(300);
  await button(page, 'Launch Game').click();
  await expect(button(page, 'Retry')).toBeVisible();
  await button(page, 'Back').last().click();
  await expect(button(page, 'Retry')).toHaveCount(0);
  await expect(tagField).toBeVisible();
});

test('the steps sheet waits below the game that it started', async ({ open, page }) => {
  await open(ASHA);
  await skipSplash(page);
  await toAccount(page);
  await button(page, 'PTS Plan Testing').click();
  await button(page, 'Addition').click();
  await button(page, 'Addition as clozetext').click();
  const time = page.getByLabel('Time allotted');
  await expect(time).toHaveValue('120');
  // Only the number counts: 45s gives a timer of 45 seconds, and the field still holds 45 after
  // the game.
  await time.fill('45s');
  await button(page, 'Step 1 From grade 0 to 2').click();
  await expect(page.getByRole('timer', { name: '45 seconds' })).toBeVisible();
  await expect(page.getByText('1/12')).toBeVisible();
  await button(page, 'Leave the game').click();
  await page.getByRole('button', { name: 'Leave', exact: true }).click();
  await expect(button(page, 'Leave the game')).toHaveCount(0);
  await expect(time).toHaveValue('45');
});

test('a production build knows nothing of it', async ({ open, page }) => {
  await open({ ...ASHA, build: 'production' });
  await skipSplash(page);
  await toAccount(page);
  // Helpdesk shows that the account screen is drawn; before that, the lack of a PTS button would
  // prove nothing.
  await expect(button(page, 'Helpdesk')).toBeVisible();
  await expect(button(page, 'PTS')).toHaveCount(0);
});
