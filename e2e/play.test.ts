/*
 * Tries the Play tab and what hangs on it: the streak, the reminder for a finished day, and the
 * phone check before later games. The tests put the state they need into the service or the
 * device, make single answers fail or hang where that matters, and then look at the screen and at
 * the requests that came in. Opening the app a second time shows what was kept.
 */
import { button, expectMessage, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const ASHA = { as: 'par-1', child: 'st-101' } as const;
const PARENT = '/api/v1.3/parents/par-1/';

test('the first screen says what to do; the pill hides the streak here and opens it elsewhere', async ({
  open,
  page,
}) => {
  await open(ASHA);
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Play' }).click();
  await expect(page.getByText('10 mins | 3 workouts')).toBeVisible();
  await expect(page.getByText('2 days streak!')).toBeVisible();
  await button(page, /^Streak/).click();
  await expect(page.getByText('2 days streak!')).toHaveCount(0);
  // The wheel turns whatever lies under the pointer, so that is moved over the page first.
  await page.mouse.move(195, 420);
  await page.mouse.wheel(0, 5000);
  await expect(button(page, 'Practice your tables')).toBeInViewport({ ratio: 1 });

  await page.getByRole('tab', { name: 'Wins' }).click();
  await button(page, /^Streak/).click();
  await expect(page.getByText('2 days streak!')).toBeVisible();
  await page.evaluate(() => window.device?.back());
  await expect(page.getByText('2 days streak!')).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Wins' })).toHaveAttribute('aria-selected', 'true');

  await page.clock.runFor(400);
  await button(page, /^Streak/).click();
  await button(page, 'Start Game').click();
  await expect(page.getByRole('button', { name: 'Addition: Carry over', exact: true })).toBeVisible();
});

// Both times fall on 28 March 2027, the day after the clock set below. Where summer time adds an
// hour to UTC that night, 00:05 is still before the change and equals UTC, while 23:30 is after it
// and means 22:30 UTC. With the offset of the eve, the later one would come out as 23:30 UTC, an
// hour too late.
for (const [time, instant] of [
  ['23:30', '2027-03-28T22:30:00.000Z'],
  ['00:05', '2027-03-28T00:05:00.000Z'],
] as const)
  test(`on the eve of summer time a reminder for ${time} is set once, and not offered again`, async ({
    open,
    page,
    control,
    requests,
  }) => {
    const eve = '2027-03-27T12:00:00Z';
    // Service and page have a clock each, and both must stand on the same day.
    await control('clock', { now: eve });
    await page.clock.setSystemTime(eve);
    const done = { submitted_on_ts: 1, score_human: 80 };
    // With all three tasks handed in, the tab shows the score and offers the reminder.
    await control(
      'state',
      { practice: { 'st-101': { session: { tasks: [0, 1, 2].map((n) => ({ id: `task-${n}`, ...done })) } } } },
      'PATCH',
    );
    const openTab = async () => {
      await open(ASHA);
      await skipSplash(page);
      await page.getByRole('tab', { name: 'Play' }).click();
      await expect(page.getByText('SCORE: 80')).toBeVisible();
    };
    await openTab();
    await button(page, 'Set Reminder').click();
    await button(page, /[AP]M$/i).click();
    await page.getByLabel('Time', { exact: true }).fill(time);
    await button(page, 'OK').click();

    await control('answers', { method: 'PATCH', path: PARENT, status: 500, times: 1 });
    await button(page, 'Set Reminder').click();
    await expectMessage(page, 'Something went wrong');
    // However fast it is pressed, the button may send once: the failed try and this one make the
    // two requests expected below.
    await button(page, 'Set Reminder').dblclick();
    await expect(page.getByText(/Reminder successfully/)).toBeVisible();
    const sent = await requests(PARENT);
    expect(sent.map(({ status, body }) => [status, body.numdojo_reminder])).toEqual([
      [500, instant],
      [200, instant],
    ]);
    await button(page, 'Close').last().click();
    await expect(page.getByText('SCORE: 80')).toBeVisible();
    await expect(button(page, 'Set Reminder')).toHaveCount(0);
    await openTab();
    // A count of zero would also hold on a screen that is still empty, so a button of the finished
    // screen is awaited first.
    await expect(button(page, 'Practice your tables')).toBeVisible();
    await expect(button(page, 'Set Reminder')).toHaveCount(0);
  });

test('a reminder that is confirmed late disturbs nobody who has gone on', async ({ open, page, control }) => {
  const tasks = [0, 1, 2].map((n) => ({ id: `task-${n}`, submitted_on_ts: 1, score_human: 80 }));
  await control('state', { practice: { 'st-101': { session: { tasks } } } }, 'PATCH');
  await open(ASHA);
  await skipSplash(page);
  await button(page, 'Set Reminder').click();
  await control('answers', { method: 'PATCH', path: PARENT, delay: 'hold' });
  await button(page, 'Set Reminder').last().click();
  await button(page, 'Back').click();
  await expect(button(page, 'Set Reminder')).toBeVisible();
  // Deleting the answers lets the held one through. The offer goes, but the tab stays usable: the
  // next press opens the tables.
  await control('answers', undefined, 'DELETE');
  await expect(button(page, 'Set Reminder')).toHaveCount(0);
  await button(page, 'Practice your tables').click();
  await expect(button(page, 'Table of 1, level 4')).toBeVisible();
});

test('later games want a verified phone: verify, come back, play', async ({ open, page, control }) => {
  await control('state', { parents: { 'par-1': { is_phone_verified: false } } }, 'PATCH');
  await open(ASHA);
  await skipSplash(page);
  const played = { 'st-101': { numDojoCompletedCount: 1, tableGameCompletedCount: 1 } };
  // The stored state is read when the app starts, so it is written during a first opening and
  // takes effect in the second.
  await page.evaluate(
    (gamesCompletionRegistry) => window.device?.storedState({ version: 73, app: { gamesCompletionRegistry } }),
    played,
  );
  await open(ASHA);
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Wins' }).click();
  const asks = page.getByRole('heading', { name: 'to continue playing' });
  const back = () => page.evaluate(() => window.device?.back());
  await button(page, /^Streak/).click();
  await button(page, 'Start Game').click();
  await expect(asks).toBeVisible();
  await back();
  await page.getByRole('tab', { name: 'Play' }).click();
  await button(page, 'Practice your tables').click();
  await expect(asks).toBeVisible();
  await back();
  await button(page, 'Play now').click();
  await button(page, 'Verify').click();
  await page.getByLabel('Code', { exact: true }).fill('1234');
  await expect(page.getByText('Your profile has been successfully completed.')).toBeVisible();
  await button(page, 'Play now').click();
  await expect(button(page, 'Addition: Carry over')).toBeVisible();
});

test.describe('while the streak slides out', () => {
  test.use({ contextOptions: {} });

  test('one closing, and what was pressed last', async ({ open, page }) => {
    await open(ASHA);
    await skipSplash(page);
    await page.getByRole('tab', { name: 'Wins' }).click();
    const start = button(page, 'Start Game');
    const pill = { x: 350, y: 30 };
    const tint = { x: 200, y: 800 };
    const openStreak = async () => {
      await button(page, /^Streak/)
        .first()
        .click();
      // A trial click waits until the button lies still and can be pressed, but does not press it,
      // so the place measured next is that of the opened streak.
      await start.click({ trial: true });
      await page.waitForTimeout(0);
      const { x = 0, y = 0, width = 0, height = 0 } = (await start.boundingBox()) ?? {};
      return { x: x + width / 2, y: y + height / 2 };
    };
    const tap = ({ x, y }: { x: number; y: number }) => page.touchscreen.tap(x, y);
    const isOnWins = async () => {
      await expect(start).toHaveCount(0);
      await expect(page.getByRole('tab', { name: 'Wins' })).toHaveAttribute('aria-selected', 'true');
      await page.clock.runFor(500);
    };
    const game = await openStreak();
    // Both taps go out without waiting for each other, so the second falls into the slide. The
    // tint comes last here, and no game starts; at the end the order is turned round, and the game
    // does start.
    await Promise.all([tap(game), tap(tint)]);
    await isOnWins();
    await openStreak();
    await Promise.all([tap(pill), tap(pill)]);
    await isOnWins();
    await openStreak();
    // One of the two may close the streak; the other must not go on to leave the Wins tab.
    await page.evaluate(() => [window.device?.back(), window.device?.back()]);
    await isOnWins();
    await openStreak();
    await Promise.all([tap(tint), tap(game)]);
    await expect(button(page, 'Addition: Carry over')).toBeVisible();
  });
});
