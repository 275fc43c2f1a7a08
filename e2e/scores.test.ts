/*
 * Plays the summaries of practice sessions, from the Progress tab, from links, from the play tab
 * and straight after a game. Sessions are read from the service's state, or finished on the spot:
 * `TASKS` counts two of the day's three tasks as done, and `finishSession` plays the third and
 * ends on the summary. The numbers on the page are then compared between the different ways in,
 * and `back` or the Back button shows where each of them leads out.
 */
import type { Page } from '@playwright/test';
import { button, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const back = (page: Page) => page.evaluate(() => window.device?.back());
const progressTab = (page: Page) => page.getByRole('tab', { name: /^Progress/ });
/**
 * A name given as a string matches any part of a label, and with several matches the last in the
 * document is taken.
 */
const bar = (page: Page, name: string) => page.getByRole('button', { name }).last();

test('a parent reads how the last sessions went', async ({ open, page }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await skipSplash(page);
  await progressTab(page).click();
  await page.getByRole('tab', { name: 'ND Progress' }).click();
  await expect(page.getByText('90/100', { exact: true })).toBeVisible();
  await expect(page.getByText('4 Days', { exact: true })).toBeVisible();

  await bar(page, "Y'day: 84").click();
  await expect(page.getByText('25/30')).toBeVisible();
  // Not the difference to 30, which would be 5: the number to review is a figure of its own.
  await expect(button(page, 'Review 3 incorrects')).toBeVisible();
  await expect(page.getByText('6.4 sec')).toBeVisible();

  await bar(page, '5 Jan: 90').click();
  await expect(page.getByText('29/30')).toBeVisible();
  await expect(button(page, 'Review 1 incorrect')).toBeVisible();
  // Two bars were opened, yet one step back is enough, so changing the session adds no screen.
  await back(page);
  await expect(page.getByText('90/100', { exact: true })).toBeVisible();
});

test('each session looks the same from its bar, by a link and from the play tab', async ({ open, page, control }) => {
  // Returns the text below the heading, without the bars above it, for comparing one way in with
  // another. It must wait for the tasks, or two texts could differ only in how much had loaded.
  // The single heading also proves that no second summary lies beneath.
  const shown = async (right: string) => {
    await expect(page.getByText('PERFORMANCE', { exact: true })).toHaveCount(1);
    await expect(page.getByText(`${right}/30`)).toBeVisible();
    // The tasks, below, come a moment later, and all at once.
    await expect(page.getByText('/10 correct').last()).toBeVisible();
    return (await page.locator('body').innerText()).split('PERFORMANCE')[1];
  };
  const leave = async () => {
    await back(page);
    await expect(page.getByText('PERFORMANCE', { exact: true })).toHaveCount(0);
  };
  const feed = { method: 'GET', path: '/api/v1.3/students/st-101/feed/' };
  const played = (id: string) => ({ card_type: 'PS_SESSION_DETAIL', data: { id, session_score: 1 } });
  // The feed is a single card, so there is only one View Summary to click. It is set before the
  // app opens and replaced in each turn.
  await control('answers', { ...feed, body: [played('ses-11')] });
  await open({ as: 'par-1', child: 'st-101', links: 'on' });
  await skipSplash(page);
  // Session, its bar, and its right answers. The bar's score is no share of these: `ses-08` has 30
  // of 30 and a score of 73.
  for (const [id, name, right] of [
    ['ses-11', "Y'day: 84", '25'],
    ['ses-10', '10 Jan: 40', '11'],
    ['ses-09', '7 Jan: 0', '0'],
    ['ses-08', '6 Jan: 73', '30'],
    ['ses-07', '5 Jan: 90', '29'],
  ] as const) {
    await control('answers', { ...feed, body: [played(id)] });
    // Returning to the foreground lets the app take up the new feed, so that the card belongs to
    // this turn's session.
    await page.evaluate(() => window.device?.background());
    await page.evaluate(() => window.device?.foreground());
    await page.evaluate((link) => window.device?.openLink(link), `pendra:///nd-summary?sessionId=${id}`);
    const byLink = await shown(right);
    await leave();
    await button(page, 'View Summary').click();
    expect(await shown(right)).toBe(byLink);
    // Another bar goes first, as clicking the one already open would prove nothing. Its result
    // must not contain the text looked for next: `0/30` would also be found in `30/30`, but here
    // the other bar shows 25/30.
    await bar(page, name === "Y'day: 84" ? '5 Jan: 90' : "Y'day: 84").click();
    await expect(page.getByText(`${right}/30`)).toHaveCount(0);
    await bar(page, name).click();
    expect(await shown(right)).toBe(byLink);
    await leave();
  }
});

test('a link opens its session; a failure can be repeated', async ({ open, page, control }) => {
  // Without `times` this failure lasts for every student until the answers are deleted below.
  await control('answers', { method: 'GET', path: '/api/v1.3/students/*/progress/', status: 500 });
  // The app is opened for `st-102`, but the link names `st-101`, whose session is to be shown.
  await open({ as: 'par-1', child: 'st-102', links: 'on', link: 'pendra:///nd-summary?apid=st-101&sessionId=ses-10' });
  await skipSplash(page);
  await expect(button(page, 'Retry')).toBeVisible();
  // The `undefined` stands in the place of the body, so that the method can be given as third
  // argument.
  await control('answers', undefined, 'DELETE');
  await button(page, 'Retry').click();
  await expect(page.getByText('11/30')).toBeVisible();
  await bar(page, "Y'day: 84").click();
  await expect(page.getByText('25/30')).toBeVisible();
  await page.evaluate(() => window.device?.openLink('pendra:///nd-summary?sessionId=ses-08'));
  await expect(page.getByText('30/30')).toBeVisible();
  // Two links and a bar were opened by now, and a single Back still leads to the tabs.
  await button(page, 'Back').click();
  await expect(progressTab(page)).toBeVisible();
});

/**
 * The time is 10:33:20 UTC on 12 January 2027, the service's day and before its noon.
 */
const played = (score_human: number) => ({ submitted_on_ts: 1_799_750_000, score_human, total_correct_answers: 8 });
const TASKS = { 0: played(70), 1: played(80) };

/** Plays the last task of the day, and leaves it for the summary. */
async function finishSession(page: Page) {
  // Needs a page opened with `game: 'buttons'`, which gives the game's events as buttons, and a
  // day whose earlier tasks are done.
  await button(page, 'Time: Half past').click();
  await page.clock.runFor(1500);
  await button(page, 'Play now').last().click();
  await button(page, 'GAME_FINISHED').first().click();
  // The game must have been told to close before it reports its end.
  await expect(page.getByTestId('heard')).toContainText('closeEvent');
  await button(page, 'GAME_OVER').click();
  await button(page, 'Continue').click();
  await page.clock.runFor(2500);
  await button(page, 'View summary').click();
}

test('before the first session all is locked, and open as soon as it is played', async ({ open, page, control }) => {
  // Without a date of birth nothing can be played; it is filled in below, together with the two
  // finished tasks.
  await control('state', { students: { 'st-102': { date_of_birth: null } } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-102', links: 'on', link: 'pendra:///nd-summary', game: 'buttons' });
  await skipSplash(page);
  // A summary of nothing still has its way back.
  await button(page, 'Back').click();
  await progressTab(page).click();
  await expect(page.getByText('0/100')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Timeline' })).toHaveCount(0);
  await expect(button(page, 'Play now')).toBeDisabled();
  await expect(button(page, /^—/)).toHaveCount(0);

  await control('state', { students: { 'st-102': { date_of_birth: '2018-09-21' } } }, 'PATCH');
  await control('state', { practice: { 'st-102': { session: { tasks: TASKS } } } }, 'PATCH');
  // The state changed behind the app's back, and returning to the foreground is what makes it look
  // again.
  await page.evaluate(() => window.device?.background());
  await page.evaluate(() => window.device?.foreground());
  await button(page, 'Play now').click();
  await finishSession(page);
  await expect(page.getByText('PERFORMANCE', { exact: true })).toBeVisible();
  await button(page, 'Back').click();
  // A rating is asked for on the way.
  await expect(button(page, 'I’ll do it later')).toBeVisible();
  await back(page);
  // The same score is shown with one decimal here and as a whole number on the bar.
  await expect(page.getByText('80.3/100')).toBeVisible();
  await expect(bar(page, 'Today: 80')).toBeVisible();
  await expect(button(page, 'Play now')).toHaveCount(0);
});

test('a session just played stands first, its mistakes can be reviewed, and a rating is asked for', async ({
  open,
  page,
  control,
}) => {
  await control('state', { practice: { 'st-101': { session: { tasks: TASKS } } } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///numdojo', game: 'buttons' });
  await skipSplash(page);
  await finishSession(page);

  await expect(button(page, 'Today: 80')).toBeVisible();
  // The mean of three tasks: 80.33333333333333
  await expect(page.getByText('80.3', { exact: true })).toBeVisible();
  // The two tasks in `TASKS` bring 8 right answers each, so the one just played adds 9. For a mean
  // of 80.33 its score must be 91: 70 + 80 + 91 = 241, divided by 3.
  await expect(page.getByText('25/30')).toBeVisible();
  await button(page, 'Review 5 incorrects').click();
  // The backslash is part of the text looked for, as the message holds JSON within a JSON string.
  await expect(page.getByTestId('heard')).toContainText('totalAnswersToReview\\":5');
  await button(page, 'GAME_FINISHED').first().click();
  await expect(page.getByText('25/30')).toBeVisible();
  await expect(page.getByTestId('heard')).toHaveCount(0);

  await back(page);
  await expect(page.getByText('You made our day!')).toBeVisible();
  // A tap beside it doesn't close it.
  await page.mouse.click(195, 60);
  // Gives the prompt time to close, had the tap done so; the next click needs it still open.
  await page.clock.runFor(1000);
  await button(page, 'I’ll do it later').click();
  // Putting the rating off is thanked for as well.
  await expect(page.getByText('Thanks for your feedback!')).toBeVisible();
});

test('a review tells what was said, and what is right', async ({ open, page }) => {
  await open({ as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///nd-summary?sessionId=ses-11' });
  await skipSplash(page);
  await button(page, 'Review 3 incorrects').click();
  for (const place of ['1/3', '2/3', '3/3']) {
    await expect(page.getByText(place)).toBeVisible();
    await expect(page.getByText(/^You said \d+\. It is \d+\.$/)).toBeVisible();
    // A double click must advance by one place only: if it skipped one, the next turn would not
    // find its number. On the last, the second click must leave the summary open.
    await button(page, place === '3/3' ? 'Done' : 'Next').dblclick();
  }
  await expect(page.getByText('25/30')).toBeVisible();
});
