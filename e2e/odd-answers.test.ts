/*
 * Gives every GET the same odd but well-formed JSON, then checks that the app can still be steered
 * and recovers. The order is the same throughout: turn the answers odd, open a screen, see Retry,
 * mend the answers, press Retry. Mending has to come before the press, or Retry would only fetch
 * the odd answer again.
 */
import { skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const TABS = ['Play', 'Learn', 'Wins', 'Progress', 'Account'];

for (const odd of ['{}', '[]', 'null', '"busy"', '[null]']) {
  test(`whatever is asked, the answer is ${odd}: tabs and ways back stand, and "Retry" helps`, async ({
    open,
    page,
    control,
  }) => {
    const retry = page.getByRole('button', { name: 'Retry' });
    const answerOddly = () => control('answers', { method: 'GET', path: '*', text: odd });
    const answerSoundly = () => control('answers', undefined, 'DELETE');

    await answerOddly();
    await open({ as: 'par-1', child: 'st-101' });
    await skipSplash(page);
    // Learn comes once more at the end, because the cards opened further down lie on that tab.
    for (const name of [...TABS, 'Learn']) {
      await page.getByRole('tab', { name }).click();
      await expect(page.getByRole('tab', { name, selected: true })).toBeVisible();
    }
    await expect(retry).toBeVisible();
    await answerSoundly();
    await retry.click();

    for (const card of [/^Fractions/, /Parts of a whole/]) {
      await expect(page.getByRole('button', { name: card })).toBeVisible();
      await answerOddly();
      await page.getByRole('button', { name: card }).click();
      await expect(retry).toBeVisible();
      await expect(page.getByRole('button', { name: 'Back' }).last()).toBeVisible();
      await answerSoundly();
      await retry.click();
    }
    await expect(page.getByText('Halves and quarters')).toBeVisible();
  });
}
