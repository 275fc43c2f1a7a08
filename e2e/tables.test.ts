/*
 * Plays the tables game from the Play tab or by a link, either answering real questions or, with
 * game: 'buttons', pressing the game's events by hand. Attempts are followed from the game to the
 * POST on GAMES and on to the next reading of FEED, while control refuses, holds or loses answers.
 * Tests move page.clock on to get past the app's pauses, so a step that expects something timed
 * comes after the clock has run.
 */
import type { Page } from '@playwright/test';
import { argsOf, button, expectMessage, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const ASHA = { as: 'par-1', child: 'st-101' } as const;
const GAMES = '/api/v1.3/students/st-101/games/';
const FEED = '/api/v1.3/students/st-101/feed/';
const tablesCard = (page: Page) => button(page, 'Practice your tables');
const back = (page: Page) => page.evaluate(() => window.device?.back());

async function openTables(page: Page) {
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Play' }).click();
  await tablesCard(page).click();
}

/** Answers all questions, these ones wrongly. */
async function play(page: Page, questions: number, wrong: number[] = []) {
  // Questions count from 1, and so do the numbers in wrong.
  for (let question = 1; question <= questions; question++) {
    // Without this wait the heading of the question before could be read again and answered twice.
    await expect(page.getByText(`${question}/${questions}`)).toBeVisible();
    const sum = await page.getByRole('heading').filter({ hasText: '×' }).first().textContent();
    // "7 × 5" splits into 7 and 5; Number ignores the blanks around them.
    const [table = 0, factor = 0] = (sum ?? '').split('×').map(Number);
    // A wrong answer is the right one plus 1, since Number(true) is 1. For 7 × 5 the keys are 3,
    // 5, OK when right and 3, 6, OK when wrong.
    for (const key of [...String(table * factor + Number(wrong.includes(question))), 'OK'])
      await page.getByRole('button', { name: key, exact: true }).click();
    await page.clock.runFor(2000);
  }
}

test('the table of 7, twice: a refused attempt isn’t lost, and the second summary goes on from the first', async ({
  open,
  page,
  control,
  requests,
}) => {
  await open(ASHA);
  await openTables(page);
  // "Another table" comes up under the second tap.
  await button(page, 'Table of 20, level 1').dblclick();
  await button(page, 'Another table').click();
  await button(page, 'Table of 7, level 2').click();
  await button(page, 'Start').click();
  // Has to be set before play, as the attempt is posted once the last question is answered. It
  // refuses one request, so "Try again" succeeds.
  await control('answers', { method: 'POST', path: GAMES, status: 500, times: 1 });
  await play(page, 10, [2, 5]);
  await expect(page.getByText('That didn’t work')).toBeVisible();
  await button(page, 'Try again').click();
  // Ten questions with the second and the fifth wrong leave 8 right.
  await expect(page.getByText('Table of 7: 8 of 10 right')).toBeVisible();
  await expect(page.getByLabel('Level 2 before, level 3 now')).toBeVisible();
  await expect(page.getByText('7 × 5 = 35')).toBeVisible();

  await button(page, 'Play again').click();
  // Forward is ticked from the start, so this click clears it. With no mode left there is nothing
  // to ask, and Start stays disabled until Reverse is chosen.
  await page.getByRole('checkbox', { name: 'Forward' }).click();
  await expect(button(page, 'Start')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'Reverse' }).click();
  await button(page, 'Start').click();
  // In reverse the table begins at its far end.
  await expect(page.getByText('7 × 10')).toBeVisible();
  await play(page, 10);
  // Level 3 is what the first summary arrived at; starting from level 2 again would mean that its
  // result was forgotten. The new level is left open.
  await expect(page.getByLabel(/^Level 3 before, level \d now$/)).toBeVisible();

  const sent = await requests(GAMES);
  expect(sent.map(({ status }) => status)).toEqual([500, 200, 200]);
  // The retry must carry the very same attempt, not one put together anew.
  expect(sent[0]?.body).toEqual(sent[1]?.body);
  expect(sent[2]?.body).toMatchObject({
    action: 'submit',
    game_type: 'TG',
    attempt_data: { table_of: 7, limit: 10, totalAttempted: 10, incorrects: [], modes: [{ mode: 'R' }] },
  });
  await button(page, 'Play again').click();
  await button(page, 'Start').click();
  // Leaving in the middle of the third game leads past the choice of tables to the card, and is
  // what reports TABLE_GAME_ABORTED below.
  await back(page);
  await expect(button(page, 'Leave the game')).toHaveCount(0);
  await expect(tablesCard(page)).toBeVisible();

  const events = (await argsOf<[string, object]>(page, 'engagement.event')).filter(([name]) => /^TABLE/.test(name));
  const forward = { tableSelected: 7, lengthSelected: 10, forwardModeSelected: true, reverseModeSelected: false };
  const reverse = { ...forward, forwardModeSelected: false, reverseModeSelected: true, dodgeModeSelected: false };
  // Fields not named here may differ, but the number and order of the events are fixed: a game
  // reported twice, or one left out, fails.
  expect(events).toMatchObject([
    ['TABLE_GAME_STARTED', forward],
    ['TABLE_GAME_COMPLETED', forward],
    ['TABLE_GAME_PLAY_AGAIN', {}],
    ['TABLE_GAME_STARTED', reverse],
    ['TABLE_GAME_COMPLETED', reverse],
    ['TABLE_GAME_PLAY_AGAIN', {}],
    ['TABLE_GAME_STARTED', reverse],
    ['TABLE_GAME_ABORTED', { tableSelected: 7 }],
  ]);
});

test('two thumbs type a number, each touch one digit', async ({ open, page }) => {
  await open(ASHA);
  await openTables(page);
  await button(page, 'Table of 12, level 1').tap();
  await button(page, 'Start').tap();
  // The points below are measured once and touched without any waiting, so the keys must have come
  // to rest first.
  await page.clock.runFor(500);
  const pointOf = async (name: string) => {
    const { x = 0, y = 0 } = (await page.getByRole('button', { name, exact: true }).boundingBox()) ?? {};
    // 20 pixels in from the corner lies within the key, not on its edge.
    return { x: x + 20, y: y + 20 };
  };
  const [one, two] = [
    { id: 1, ...(await pointOf('1')) },
    { id: 2, ...(await pointOf('2')) },
  ];
  const fingers = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchEnd', ...touchPoints: object[]) =>
    fingers.send('Input.dispatchTouchEvent', { type, touchPoints: touchPoints as (typeof one)[] });
  await touch('touchStart', one);
  // The second finger lands while the first still rests on its key. Both digits must count, once
  // each and in the order of landing: 12.
  await touch('touchStart', one, two);
  await touch('touchEnd', two);
  await touch('touchEnd');
  await expect(page.getByLabel('Your answer: 12', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Delete' }).tap();
  // Delete leaves 1 of the 12, and the 4 makes 14. Enter on a focused key has to type as a touch
  // does, and only once.
  await page.getByRole('button', { name: '4', exact: true }).press('Enter');
  await expect(page.getByLabel('Your answer: 14', { exact: true })).toBeVisible();
});

test('each way out leads one step back, then the feed is read anew', async ({ open, page, control, requests }) => {
  await open({ ...ASHA, game: 'buttons' });
  await openTables(page);
  const feeds = async () => (await requests(FEED)).length;
  const heard = page.getByTestId('heard');
  const openAgain = () => tablesCard(page).click();
  // Runs the same three exits twice, by the game's own button and by the phone's back key.
  for (const leave of [() => button(page, 'GAME_OVER').click(), () => back(page)]) {
    // In the game: nothing has changed.
    let before = await feeds();
    await leave();
    await expect(heard).toHaveCount(0);
    expect(await feeds()).toBe(before);
    await openAgain();

    // From the summary.
    await button(page, 'GAME_FINISHED').first().click();
    await expect(heard).toContainText('table.summary');
    await leave();
    await expect(heard).toHaveCount(0);
    // One reading more, as the finished attempt may have changed the feed. It starts only after
    // the game has closed, hence the poll.
    await expect.poll(feeds).toBe(before + 1);
    await openAgain();

    // While the attempt is being stored.
    before = await feeds();
    await control('answers', { method: 'POST', path: GAMES, delay: 'hold' });
    await button(page, 'GAME_FINISHED').first().click();
    await leave();
    await expect(heard).toHaveCount(0);
    // The attempt isn't stored yet, so a feed read now would still show the state before it.
    expect(await feeds()).toBe(before);
    // Lets the held POST through; only then is the feed read, though the game is long closed.
    await control('answers', undefined, 'DELETE');
    await expect.poll(feeds).toBe(before + 1);
    await expect(page.getByRole('tab', { name: 'Play' })).toHaveAttribute('aria-selected', 'true');
    await openAgain();
  }
});

test('after an answer that got lost only the same attempt counts as done: a new one is sent, and paid', async ({
  open,
  page,
  control,
  requests,
}) => {
  // Asks the service itself, not the page, what was paid.
  const coins = async () => {
    const { practice } = (await control('state')) as { practice: Record<string, { table_coins: number }> };
    return practice['st-101']?.table_coins;
  };
  await open({ ...ASHA, game: 'buttons' });
  await openTables(page);
  const heard = page.getByTestId('heard');
  const finish = () => button(page, 'GAME_FINISHED').first().click();
  // The service stores this attempt, but the app never hears so and reports an error.
  await control('answers', { method: 'POST', path: GAMES, drop: 'after', times: 1 });
  await finish();
  await expect(heard).toContainText('errorEvent');
  // The play tab doesn't hear of it, nor does the first look.
  await control('answers', { method: 'GET', path: FEED, drop: 'before' });
  await button(page, 'GAME_OVER').click();
  await tablesCard(page).click();
  // A new attempt. While the feed can't be read, the app can't tell what became of the first, so
  // it ends in errorEvent and sends nothing.
  await finish();
  await expect(heard).toContainText('errorEvent');
  await control('answers', undefined, 'DELETE');
  await finish();
  await expect(heard).toContainText('table.summary');
  expect(await coins()).toBe(10);
  // Three presses, two requests: the first, and the third once the feed could be read again.
  expect((await requests(GAMES)).length).toBe(2);
});

test('a link waits for the feed, and leads back when there are no tables', async ({
  open,
  page,
  control,
  requests,
}) => {
  const link = { ...ASHA, links: 'on', link: 'pendra:///tables' } as const;
  const first = button(page, 'Table of 1, level 4');
  // Two empty answers come first, so the tables arrive only with the third reading.
  await control('answers', { method: 'GET', path: FEED, status: 206, body: [], times: 2 });
  await open(link);
  await skipSplash(page);
  await expect(page.getByText('Loading...')).toBeVisible();
  // The first reading is made on opening; each second that passes brings one more, the second and
  // then the third.
  for (const asked of [2, 3]) {
    await page.clock.runFor(1000);
    await expect.poll(async () => (await requests(FEED)).length).toBe(asked);
  }
  await expect(first).toBeVisible();

  // The feed is at hand.
  await button(page, 'Leave the game').click();
  await page.evaluate(() => window.device?.openLink('pendra:///tables?tableStats=x'));
  await expect(page.getByText('Loading...')).toBeVisible();
  await page.clock.runFor(1100);
  await expect(first).toBeVisible();
  // Still three: the second link made do with the feed already read.
  expect(await requests(FEED)).toHaveLength(3);

  // Two ways to have no tables: the feed fails, or it holds only a card of another kind. Neither
  // rule has a limit, so asking again doesn't help, and the link has to give up with a message at
  // the Play tab.
  for (const answer of [{ status: 500 }, { status: 200, body: [{ card_type: 'PS_DOB_UPDATE' }] }]) {
    await control('answers', { method: 'GET', path: FEED, ...answer });
    await open(link);
    await skipSplash(page);
    await expectMessage(page, 'Something went wrong');
    await expect(page.getByText('Loading...')).toHaveCount(0);
    await expect(page.getByRole('tab', { name: 'Play' })).toHaveAttribute('aria-selected', 'true');
  }
});
