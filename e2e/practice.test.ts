/*
 * Plays the daily practice from the sky of planets through a game to its results, while the
 * service fails, the line drops, midnight passes or another phone is quicker. A test opens the app
 * by link, presses a planet and Play now, ends the game by its buttons or by answering, and then
 * looks at the screen or at the bodies sent to the task. The page's clock is moved by hand, so
 * waits are exact; the service has its own. An answer that was made to hang is let go by deleting
 * the answers.
 */
import type { Page } from '@playwright/test';
import { argsOf, button, screensSeen, skipSplash } from './calls.ts';
import { expect, NOON, test } from './test.ts';

const TASK = '/api/v1.3/student-tasks/task-1/';
const SESSION = { as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///numdojo' } as const;
const planet = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
type Control = (path: string, body?: unknown, method?: string) => Promise<unknown>;
type Body = { action: string; attempt_data?: { responses: unknown } };

async function openSky(page: Page) {
  await skipSplash(page);
  await expect(planet(page, 'Addition: Carry over')).toBeVisible();
  await page.clock.runFor(500);
}

/**
 * Goes from the splash into the first game. The 1500 ms let the planet's sheet come up fully,
 * since a press during its fading in starts nothing.
 */
async function playFirst(page: Page) {
  await openSky(page);
  await planet(page, 'Addition: Carry over').click();
  await page.clock.runFor(1500);
  await button(page, 'Play now').click();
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

  // Only handing in fails, and only twice, so the third GAME_FINISHED gets through.
  await control('answers', { method: 'PATCH', path: TASK, action: 'submit', status: 500, times: 2 });
  for (const time of [1, 2]) {
    await button(page, 'GAME_FINISHED').first().click();
    await expect(page.getByTestId('heard')).toContainText('errorEvent');
    // The word errorEvent may still stand there from the first round, so the number of failed
    // requests tells when this round is over.
    await expect.poll(async () => (await requests(TASK)).filter(({ status }) => status === 500).length).toBe(time);
  }
  await button(page, 'payload that is not JSON').click();
  await button(page, 'GAME_FINISHED').first().click();
  await expect(page.getByTestId('heard')).toContainText('closeEvent');
  await button(page, 'GAME_OVER').click();
  await expect(page.getByText('73', { exact: true })).toBeVisible();
  const sent = (await requests(TASK)).map(({ body }) => body as Body).filter(({ action }) => action === 'submit');
  // Written out as text, the two failed bodies and the stored one are the same, so no answer was
  // lost or added between the tries.
  expect(new Set(sent.map((body) => JSON.stringify(body))).size).toBe(1);
  expect(sent).toHaveLength(3);

  await button(page, 'Continue').click();
  await page.clock.runFor(1800);
  await expect(page.getByText('Name an angle')).toBeVisible();
});

test('ten questions are played, and what they were worth is told as soon as there is a line', async ({
  open,
  page,
  control,
  requests,
}) => {
  await open(SESSION);
  await playFirst(page);
  for (let question = 1; question <= 10; question++) {
    await expect(page.getByText(`${question}/10`)).toBeVisible();
    // The line is cut with the last question on screen, so the game is played to its end but
    // cannot be handed in.
    if (question === 10) await control('answers', { method: '*', path: '*', drop: 'before' });
    const [sum = ''] = await page.getByRole('heading').filter({ hasText: '+' }).allTextContents();
    // A heading of 7 + 5 gives 7 and 5, as Number ignores the blanks, and the button named exactly
    // 12 is pressed. Question 3 takes the first number on offer, which must be a wrong one for the
    // 90 below.
    const [a = 0, b = 0] = sum.split('+').map(Number);
    await button(page, question === 3 ? /^\d+$/ : new RegExp(`^${a + b}$`))
      .first()
      .click();
    await page.clock.runFor(2000);
  }
  await expect(page.getByText('Your answers are still here.')).toBeVisible();
  await button(page, 'DISMISS').click();
  await button(page, 'Leave the game').click();
  await expect(page.getByText('Your answers go out by themselves later.')).toBeVisible();
  await button(page, 'Keep playing').click();
  // Nothing is pressed once the line is back: the kept answers have to go out by themselves and
  // bring the result.
  await control('answers', undefined, 'DELETE');
  await expect(page.getByText('90', { exact: true })).toBeVisible();
  const sent = (await requests(TASK))
    .map(({ body }) => body as Body | undefined)
    .find((body) => body?.action === 'submit');
  expect(sent?.attempt_data?.responses).toHaveLength(10);
  const events = await argsOf<[string, object]>(page, 'engagement.event');
  // The lists must be of equal length here, so the event was told exactly once, with one of three
  // tasks done.
  expect(events.filter(([name]) => name === 'NUM_DOJO_TASK_COMPLETED')).toMatchObject([
    [expect.anything(), { tasksCompleted: 1, tasksRemaining: 2 }],
  ]);
});

test('who plays past midnight finds the new day’s planets by going back', async ({ open, page, control }) => {
  await open({ ...SESSION, game: 'buttons' });
  await playFirst(page);
  await expect(button(page, 'GAME_FINISHED').first()).toBeVisible();
  // NOON and thirteen hours lie past midnight. Service and page are both moved there, or they
  // would disagree about the day.
  const now = NOON.getTime() + 13 * 3_600_000;
  await control('clock', { now });
  await page.clock.setSystemTime(now);
  await button(page, 'GAME_FINISHED').first().click();
  // No failure was arranged: the service itself turns the old day's answers away once its clock
  // has moved on.
  await expect(page.getByTestId('heard')).toContainText('errorEvent');
  await button(page, 'GAME_OVER').click();
  await button(page, 'Close').click();
  await page.clock.runFor(1000);
  await button(page, 'Back').click();
  await button(page, 'Play now').click();
  await planet(page, 'Addition: Carry over').click();
  await page.clock.runFor(1500);
  await button(page, 'Play now').click();
  await expect(button(page, 'GAME_FINISHED').first()).toBeVisible();
});

test('who touches nothing until the time is up hands in nothing, and has another go', async ({
  open,
  page,
  requests,
}) => {
  await open(SESSION);
  await playFirst(page);
  await expect(page.getByText('1/10')).toBeVisible();
  await page.clock.fastForward(121_000);
  await button(page, 'Try again').click();
  await expect(page.getByText('1/10')).toBeVisible();
  // Both goes share one start, and no submit is among the requests.
  expect((await requests(TASK)).map(({ body }) => (body as Body).action)).toEqual(['start']);
});

test('what hangs of an earlier start, or of the other child, keeps nobody from the sky', async ({
  open,
  page,
  control,
}) => {
  await open(SESSION);
  await openSky(page);
  // No request runs out of time.
  await page.clock.pauseAt(NOON.getTime() + 600_000);
  await control('answers', { method: 'PATCH', path: TASK, delay: 'hold' });
  await planet(page, 'Addition: Carry over').click();
  await page.clock.runFor(1500);
  await button(page, 'Close').click();
  await page.clock.runFor(1000);
  await button(page, 'Back').click();
  await button(page, 'Play now').click();
  await expect(planet(page, 'Addition: Carry over')).toBeVisible();
});

test('a planet that was done on another phone is left out', async ({ open, page, control }) => {
  const { practice } = (await control('state')) as { practice: Record<string, { session: { tasks: object[] } }> };
  const [first, second, third] = practice['st-101']?.session.tasks ?? [];
  // With the middle task done elsewhere, Continue must pass over Name an angle and stop at Read a
  // clock.
  const tasks = [first, { ...second, submitted_on_ts: 1, score_human: 80 }, third];
  await control('state', { practice: { 'st-101': { session: { tasks } } } }, 'PATCH');
  await open({ ...SESSION, game: 'buttons' });
  await toResults(page);
  await button(page, 'Continue').click();
  await page.clock.runFor(2000);
  await expect(page.getByText('Read a clock')).toBeVisible();

  // And the last one, while this phone lies in a pocket. It wakes before its network.
  await page.clock.resume();
  // times is 1, so one reading is lost and a later one must bring the news.
  await control('answers', { method: 'GET', path: '/api/v1.3/student-tasks/*/', drop: 'before', times: 1 });
  await control('state', { practice: { 'st-101': { session: { tasks: { 2: { submitted_on_ts: 1 } } } } } }, 'PATCH');
  await page.evaluate(() => window.device?.background());
  await page.evaluate(() => window.device?.foreground());
  await expect(button(page, 'View summary')).toBeVisible();
});

/** Another phone does these planets while this one lies in a pocket. */
async function doElsewhere(page: Page, control: Control, ...planets: number[]) {
  // Places count from 0, while the labels on the sky count from 1: a 1 here becomes Planet 2,
  // done. fromEntries turns the numbers into keys, so that only these tasks are changed.
  const tasks = Object.fromEntries(planets.map((index) => [index, { submitted_on_ts: 1, score_human: 80 }]));
  await control('state', { practice: { 'st-101': { session: { tasks } } } }, 'PATCH');
  await page.evaluate(() => window.device?.background());
  await page.evaluate(() => window.device?.foreground());
}

test('what another phone does during a game is not offered again', async ({ open, page, control }) => {
  await open({ ...SESSION, game: 'buttons' });
  await playFirst(page);
  await expect(button(page, 'GAME_FINISHED').first()).toBeVisible();
  await doElsewhere(page, control, 1);
  await button(page, 'GAME_FINISHED').first().click();
  await expect(page.getByTestId('heard')).toContainText('closeEvent');
  await button(page, 'GAME_OVER').click();
  // The news has to be in before Continue, or the way would lead to planet 2. Attached is enough,
  // because the results may lie over the sky.
  await expect(page.getByLabel('Planet 2, done')).toBeAttached();
  await button(page, 'Continue').click();
  await page.clock.runFor(2000);
  await expect(page.getByText('Read a clock')).toBeVisible();
});

test('the last planets done on another phone during the results: the way leads to the station', async ({
  open,
  page,
  control,
}) => {
  await open({ ...SESSION, game: 'buttons' });
  await toResults(page);
  // The child is quicker than the line.
  await control('answers', { method: 'GET', path: '/api/v1.3/student-tasks/*/', delay: 'hold' });
  await doElsewhere(page, control, 1, 2);
  // At this moment the app still takes planets 2 and 3 for open and sets out for the next one.
  // When the held answers arrive, it must turn to the station.
  await button(page, 'Continue').click();
  await page.clock.runFor(1000);
  await control('answers', undefined, 'DELETE');
  await expect(page.getByLabel('Planet 3, done')).toBeAttached();
  await page.clock.runFor(2500);
  await button(page, 'View summary').click();
  await expect(page.getByText('Num Dojo summary')).toBeVisible();
});

test('a planet done on another phone during its game is not played again by who leaves that', async ({
  open,
  page,
  control,
}) => {
  await open({ ...SESSION, game: 'buttons' });
  await playFirst(page);
  await expect(button(page, 'GAME_OVER')).toBeVisible();
  await doElsewhere(page, control, 0);
  // GAME_OVER without GAME_FINISHED leaves the game with nothing handed in. Its planet counts as
  // done all the same, through the other phone, so the second one is next.
  await button(page, 'GAME_OVER').click();
  await expect(page.getByLabel('Planet 1, done')).toBeAttached();
  await page.clock.runFor(2000);
  await expect(page.getByText('Name an angle')).toBeVisible();
});

test('answers go out though no planet can be read; those of a game in a pocket wait to be paid once', async ({
  open,
  page,
  control,
  requests,
}) => {
  const planets = { method: 'GET', path: '/api/v1.3/student-tasks/*/' };
  const submitted = async (path: string) =>
    (await requests(path)).filter(({ body }) => (body as Body | undefined)?.action === 'submit').length;
  await open({ ...SESSION, game: 'buttons' });
  await control('answers', { ...planets, status: 500 });
  await toResults(page);
  expect(await submitted(TASK)).toBe(1);
  await page.clock.runFor(500);
  await button(page, 'Continue').press('Enter');
  await page.clock.runFor(4000);
  await page.clock.resume();

  // The phone has woken, and the game begins before the planets are known.
  await control('answers', { ...planets, delay: 'hold' });
  await doElsewhere(page, control, 1);
  await button(page, 'Play now').click();
  await expect(button(page, 'GAME_FINISHED').first()).toBeVisible();
  // While the game runs, the app learns that its planet was done elsewhere. The game may end in
  // the normal way, but its answers must not be sent.
  await control('answers', undefined, 'DELETE');
  await button(page, 'GAME_FINISHED').first().click();
  await expect(page.getByTestId('heard')).toContainText('closeEvent');
  // The first 1/ in the path is that of task-1, as v1.3 has none, so this gives the path of
  // task-2.
  expect(await submitted(TASK.replace('1/', '2/'))).toBe(0);
});

test('who leaves a game comes back to its planet, and nothing was sent', async ({ open, page, requests }) => {
  await open(SESSION);
  await playFirst(page);
  // The game's clock stands still while a phone call lasts.
  await expect(page.getByText('1/10')).toBeVisible();
  await page.evaluate(() => window.device?.background());
  // 130 seconds are more than an untouched game lasts, as the jump of 121 above ends one. If they
  // counted, there would be no game left to leave.
  await page.clock.runFor(130_000);
  await page.evaluate(() => window.device?.foreground());
  await page.clock.runFor(1000);
  await button(page, 'Leave the game').click();
  await button(page, 'Leave').last().click();
  await expect(button(page, 'Play now')).toBeEnabled();
  await button(page, 'Close').click();
  await expect(button(page, 'Play now')).toHaveCount(0);
  expect((await requests(TASK)).map(({ body }) => (body as Body).action)).toEqual(['start']);
});

test('answers stored after the child has gone on count all the same', async ({ open, page, control, requests }) => {
  await open({ ...SESSION, game: 'buttons' });
  await openSky(page);
  // Plays a planet whose sheet is open and goes away while its submit hangs. The start is not
  // held, because only the submit is named.
  const leaveWhileStoring = async (task: string) => {
    await page.clock.runFor(1500);
    await button(page, 'Play now').click();
    await control('answers', { method: 'PATCH', path: task, action: 'submit', delay: 'hold' });
    await button(page, 'GAME_FINISHED').first().click();
    await button(page, 'GAME_OVER').click();
    await button(page, 'Close').click();
    await expect(button(page, 'Play now')).toHaveCount(0);
  };
  await planet(page, 'Addition: Carry over').click();
  await leaveWhileStoring(TASK);
  await control('answers', undefined, 'DELETE');
  await expect(page.getByText('73', { exact: true })).toBeVisible();
  await page.clock.runFor(3400);
  // After 3400 ms the won stone lies over the results, and the back key takes it away so that
  // Continue can be pressed.
  await page.evaluate(() => window.device?.back());
  await button(page, 'Continue').click();
  await page.clock.runFor(1800);

  await leaveWhileStoring(TASK.replace('1/', '2/'));
  await page.clock.runFor(1000);
  await button(page, 'Back').click();
  await expect(page.getByText('1/3 workouts pending')).toBeVisible();
  const feeds = () => requests('/api/v1.3/students/st-101/feed/');
  // Counted while the second submit still hangs. Storing it must make the app fetch the feed once
  // more, which may take a moment, hence the poll.
  const before = (await feeds()).length;
  await control('answers', undefined, 'DELETE');
  await expect.poll(async () => (await feeds()).length).toBe(before + 1);
  const told = (await argsOf<[string]>(page, 'engagement.event')).map(([name]) => name);
  const played = ['NUM_DOJO_TASK_STARTED', 'NUM_DOJO_TASK_COMPLETED'];
  // Two pairs in this order show that each game was told once as started and once as completed,
  // though the child had left both before they were stored.
  expect(told.filter((name) => /^NUM_/.test(name))).toEqual([...played, ...played]);
});

test('who comes back before the answers are stored finds that planet done', async ({ open, page, control }) => {
  await open({ ...SESSION, game: 'buttons' });
  await openSky(page);
  await planet(page, 'Addition: Carry over').click();
  await page.clock.runFor(1500);
  await button(page, 'Play now').last().click();
  await control('answers', { method: 'PATCH', path: TASK, action: 'submit', delay: 'hold' });
  await button(page, 'GAME_FINISHED').first().click();
  await button(page, 'GAME_OVER').click();
  await button(page, 'Close').click();
  await page.clock.runFor(1000);
  await button(page, 'Back').click();
  await button(page, 'Play now').click();
  // With the submit still hanging, the sky waits; drawn at once it could offer the planet that was
  // just played.
  await expect(page.getByLabel('Loading')).toBeVisible();
  await control('answers', undefined, 'DELETE');
  await expect(planet(page, 'Shapes: Angles')).toBeVisible();
});

/** Ends a game by its buttons, with the clock standing still. */
async function toResults(page: Page) {
  await playFirst(page);
  await button(page, 'GAME_FINISHED').first().click();
  await expect(page.getByTestId('heard')).toContainText('closeEvent');
  // The clock jumps to ten minutes after NOON and stops there, so from now on only runFor moves
  // the results along. pauseAt cannot go back, so the time used before must stay below that.
  await page.clock.pauseAt(NOON.getTime() + 600_000);
  await button(page, 'GAME_OVER').click();
}

test('stars, numbers and sounds keep their time; who goes on sooner sees no stone', async ({
  open,
  page,
  requests,
}) => {
  await open({ ...SESSION, game: 'buttons' });
  await toResults(page);
  const pops = async () =>
    (await argsOf<[string]>(page, 'sounds.play')).filter(([name]) => name.includes('popup')).length;
  // The first number is added to the time already passed, the second is the total of pops so far:
  // none at 1040 ms, one at 1060, three at 1560 and still three at 2300.
  for (const [passed, popped] of [
    [1040, 0],
    [20, 1],
    [500, 3],
    [740, 3],
  ] as const) {
    await page.clock.runFor(passed);
    expect(await pops()).toBe(popped);
  }
  await expect(page.getByText('73', { exact: true })).toBeVisible();
  await expect(page.getByText('18', { exact: true }).last()).toHaveCSS('color', 'rgb(61, 215, 113)');
  await expect(page.getByText('Bonus +3')).toBeVisible();

  await button(page, 'Loved it!').click();
  await expect(page.getByText('Thanks for your feedback!')).toBeVisible();
  await expect(button(page, 'Not really!')).toHaveCount(0);
  // At once: a click would come when the stone does.
  await button(page, 'Continue').press('Enter');
  // 2300 ms have passed already, so these 2000 reach well beyond the three seconds after which the
  // stone would show.
  await page.clock.runFor(2000);
  await expect(page.getByText('Name an angle')).toBeVisible();
  expect(await screensSeen(page)).not.toContain('numdojo task rewards modal');
  expect((await requests('/api/v1.3/feedbacks/')).map(({ body }) => body)).toMatchObject([
    { feedback: { rated: 'good' }, user_id: 'st-101', target_id: 'step-31' },
  ]);
});

test('a won stone is shown after three seconds, and shared where WhatsApp is', async ({ open, page }) => {
  await open({ ...SESSION, game: 'buttons' });
  await toResults(page);
  await page.clock.runFor(3400);
  await expect(page.getByText('New Viveduva Found!')).toBeVisible();
  await expect(page.getByLabel('2 of 5')).toBeVisible();
  await expect(page.getByText('Primes')).toBeVisible();
  await button(page, 'Share on WhatsApp').click();
  await expect.poll(() => screensSeen(page)).toContain('share file');
});

test('a stone of an unknown kind, without a picture, on a phone without WhatsApp', async ({ open, page, control }) => {
  const badge_meta = { badge_image_url: null, category_name: 'Torus' };
  // merge changes these fields in an answer that is otherwise the service's own, so the stone is
  // won but has no picture and a strange kind.
  await control('answers', { method: 'PATCH', path: TASK, action: 'submit', merge: { rewards: { badge_meta } } });
  await open({ ...SESSION, game: 'buttons' });
  await page.evaluate(() => window.device?.whatsApp(false));
  await toResults(page);
  await page.clock.runFor(3400);
  await expect(page.getByText('New Viveduva Found!')).toBeVisible();
  await expect(button(page, 'Share')).toHaveCount(1);
  await expect(page.getByText('POWER')).toHaveCount(0);
});

/**
 * Each feed holds a single card without an open session, so the link finds no sky to open. The
 * last column is the button which that card puts on the play tab.
 */
const WITHOUT_SESSION = [
  ['without a birthday', [{ card_type: 'PS_DOB_UPDATE' }], 'Add Date of Birth'],
  ['done for today', [{ card_type: 'PS_SESSION_DETAIL', data: { id: 'ses-12', session_score: 81 } }], 'View Summary'],
] as const;

for (const [when, body, offered] of WITHOUT_SESSION)
  test(`a link to the practice of a child ${when} leads to the play tab, from the closed and the running app`, async ({
    open,
    page,
    control,
  }) => {
    await control('answers', { method: 'GET', path: '/api/v1.3/students/st-101/feed/', body });
    await open(SESSION);
    await skipSplash(page);
    // The trial click presses nothing, but it passes only if the button is not covered by
    // anything.
    await button(page, offered).click({ trial: true });
    await page.getByRole('tab', { name: 'Wins' }).click();
    await page.evaluate(() => window.device?.openLink('pendra:///numdojo'));
    await button(page, offered).click({ trial: true });
    await expect(page.getByRole('tab', { name: 'Play' })).toHaveAttribute('aria-selected', 'true');
  });

test('while the pictures of the sky hang, the arrow leads back', async ({ open, page }) => {
  await open({ ...SESSION, os: 'ios' });
  // The handler neither answers nor aborts, so the pictures hang for good and Loading stays.
  await page.route(/\/pic\//, () => {});
  await skipSplash(page);
  await expect(page.getByLabel('Loading')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByText('Today’s\nNum Dojo')).toBeVisible();
});

test.describe('while a task’s sheet fades in', () => {
  test.use({ contextOptions: {} });

  test('an impatient finger starts nothing unseen', async ({ open, page }) => {
    await open({ ...SESSION, game: 'buttons' });
    await openSky(page);
    await page.clock.pauseAt(NOON.getTime() + 600_000);
    await planet(page, 'Addition: Carry over').click();
    const play = button(page, 'Play now');
    await expect(play).toBeAttached();
    const { x = 0, y = 0, width = 0, height = 0 } = (await play.boundingBox()) ?? {};
    for (let tap = 0; tap < 2; tap++) {
      await page.clock.runFor(350);
      // Tapping by coordinates skips the wait that a locator would make, so the finger really
      // lands at 350 and 700 ms, while the sheet is fading in.
      await page.touchscreen.tap(x + width / 2, y + height / 2);
    }
    await page.clock.runFor(2000);
    await expect(button(page, 'GAME_FINISHED')).toHaveCount(0);
    // The same button works once the sheet is in, which shows that the early taps failed by their
    // timing and not by their place.
    await play.tap();
    await page.clock.runFor(500);
    await expect(button(page, 'GAME_FINISHED').first()).toBeVisible();
  });
});

test.describe('with motion', () => {
  test.use({ contextOptions: {} });

  test('the sky rests beneath a game and a card, and goes on from there', async ({ open, page }) => {
    await open(SESSION);
    await openSky(page);
    await page.clock.runFor(6000);
    /** How many views have changed within a second, of those that nobody can press. */
    const changes = async () => {
      // The counter is put on window, so that it can be read after the clock has been moved from
      // outside. Each call brings a fresh one, and the observers of earlier calls go on writing to
      // their own.
      await page.evaluate(() => {
        const seen = { changes: 0 };
        new MutationObserver((all) => {
          for (const { target } of all) if ((target as Element).closest('[inert]')) seen.changes += 1;
        }).observe(document.body, { attributes: true, subtree: true });
        Object.assign(window, { seen });
      });
      await page.clock.runFor(1000);
      return page.evaluate(() => (window as unknown as { seen: { changes: number } }).seen.changes);
    };

    await button(page, 'About the practice').click();
    await page.clock.runFor(1000);
    expect(await changes()).toBe(0);
    await page.evaluate(() => window.device?.back());
    await expect(button(page, 'About the practice')).toBeVisible();

    await planet(page, 'Addition: Carry over').click();
    await page.clock.runFor(2000);
    // Under a planet's sheet alone the sky still moves. This also shows that the counter works,
    // without which the zeros would mean nothing.
    expect(await changes()).toBeGreaterThan(0);
    await button(page, 'Play now').click();
    await expect(page.getByText('1/10')).toBeVisible();
    await page.clock.runFor(1000);
    expect(await changes()).toBe(0);
  });
});
