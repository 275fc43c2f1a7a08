/*
 * Opens the app with a service that answers with as little as it may, and looks for traces of
 * missing values in what a person can read or hear. Most tests come from the table of links, one
 * for each entry; longer journeys play a task, open a sheet and add a first child. Each waits for
 * the screen's own content too, as an empty page would show no traces either.
 */
import type { Page } from '@playwright/test';
import { button, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

/** What a person reads or hears of a field that isn't there. */
const ODD = /undefined|NaN|null|Invalid|\[object/;

/**
 * Takes all text of the body, hidden text included, and the labels and placeholders that
 * textContent leaves out. The line breaks keep neighbouring pieces from running together into a
 * false match.
 */
const words = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('[aria-label], [placeholder]')]
      .flatMap((element) => [element.getAttribute('aria-label'), element.getAttribute('placeholder')])
      .concat(document.body.textContent)
      .filter(Boolean)
      .join('\n'),
  );

const ASHA = { as: 'par-1', child: 'st-101' };
const SCREENS: [link: string, seen: string | RegExp, family?: { as: string; child: string }][] = [
  ['numdojo', 'Planet 1'],
  ['nd-summary', 'PERFORMANCE'],
  ['tables', 'Pick a table'],
  ['learn', 'Pocket money'],
  ['elective?id=el-1', 'What will Asha learn?'],
  ['wins', 'Composites'],
  ['timeline', 'PTM with the teacher'],
  ['nd-progress', 'Best Score'],
  ['monthly-reports', 'Nov 2026'],
  ['ptm-report?ptmId=488', /A good month/],
  ['ptm-details', 'Jan 14, 2027 at 6:30-7:00PM'],
  ['classes-info', 'Classes utilised per month'],
  ['chat?teacherId=t-7', /Asha Rao 's teacher/],
  ['learn', /^Master Math/, { as: 'par-3', child: 'st-301' }],
  ['learn/coding-course', /early/, { as: 'par-3', child: 'st-301' }],
  ['demo-form', 'Parent name', { as: 'par-1', child: 'st-102' }],
];

for (const [path, seen, family = ASHA] of SCREENS) {
  test(`told no more than it must be, ${path} of ${family.child} shows what there is`, async ({ open, page }) => {
    await open({ ...family, thin: '', links: 'on', link: `pendra:///${path}` });
    await skipSplash(page);
    // What is looked for may be a text or a label, and may occur more than once, hence first().
    // The wait matters, as words reads the page a single time and could otherwise see it half
    // loaded.
    await expect(page.getByText(seen).or(page.getByLabel(seen)).first()).toBeVisible();
    expect(await words(page)).not.toMatch(ODD);
    // A thin answer is a valid one, so the screen must not treat it as a failure.
    await expect(button(page, 'Retry')).toHaveCount(0);
  });
}

test('told no more than it must be, a child opens a sheet', async ({ open, page }) => {
  await open({ ...ASHA, thin: '' });
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Learn' }).click();
  // Each press opens the place where the next name is found, so the order counts.
  for (const name of [/^Fractions/, /Parts of a whole/, 'Start']) await button(page, name).first().click();
  await expect(page.getByText('Please click Start Sheet to begin the sheet.')).toBeVisible();
  await expect(button(page, 'Start Sheet')).toBeEnabled();
  expect(await words(page)).not.toMatch(ODD);
});

test('told no more than it must be, a child plays a task to its results', async ({ open, page }) => {
  await open({ ...ASHA, thin: '', game: 'buttons', links: 'on', link: 'pendra:///numdojo' });
  await skipSplash(page);
  await button(page, /^Workout/)
    .first()
    .click();
  await page.clock.runFor(1500);
  await button(page, 'Play now').click();
  await button(page, 'GAME_FINISHED').first().click();
  await expect(page.getByTestId('heard')).toContainText('closeEvent');
  await button(page, 'GAME_OVER').click();
  // Exact, so that a longer text with 73 in it doesn't pass for the score.
  await expect(page.getByText('73', { exact: true })).toBeVisible();
  expect(await words(page)).not.toMatch(ODD);
  // The press is itself the check: it fails if the results can't be left.
  await button(page, 'Continue').click();
});

test('told no more than it must be, a new family adds its first child, and is at home', async ({ open, page }) => {
  await open({ as: 'par-2', thin: '' });
  await skipSplash(page);
  await page.getByLabel('Child’s name*').fill('Anya');
  await button(page, 'Child’s grade*').click();
  await page.getByRole('radio', { name: 'Grade 3', exact: true }).click();
  await button(page, 'Continue').click();
  await page.getByRole('tab', { name: 'Account' }).click();
  // The name was never given, so the account offers to add one instead of showing a gap.
  await expect(page.getByText('Add parent name')).toBeVisible();
});
