/*
 * Plays worksheets from start to result in a sheet page that runs in an iframe, and checks the app
 * around it. Most tests merge a request of their own into the answer that opens the sheet, which
 * sets its questions and how its page behaves. The app talks to that page by named messages, which
 * the page reports to the service, so their order can be read back with `heardBy`. Progress and
 * the finished sheet go to the service as actions on the attempt, found with `attempts`. The
 * phone's turning and its back key are followed through `window.device`.
 */
import type { Page } from '@playwright/test';
import { TARGET } from '../service/families/sheets.ts';
import { argsOf, button, expectMessage, openLearnTab } from './calls.ts';
import { expect, NOON, test } from './test.ts';

/**
 * Answers the opening of a sheet, whether it is started, resumed or done again; the merges below
 * therefore shape all three.
 */
const RESUME = { method: 'PATCH', path: '/api/v2/students/*/nodes/*' };
/**
 * The attempt's path also takes `sync_attempt`, so the action is needed to meet the handing in
 * alone.
 */
const SUBMIT = { method: 'PATCH', path: '/api/v2/student-attempts/*/', action: 'submit' };

const HEARD = '/trel-learnosity-player/heard';

/** What the sheet asks, and how its page behaves. */
const signed = (request: object) => ({ signed_request: JSON.stringify({ security: {}, request }) });
/**
 * Two tries: a first wrong answer offers another go, a second one ends the question.
 */
const SUM = {
  text: '1/2 + 1/4',
  options: ['3/4', '2/6'],
  right: '3/4',
  tries: 2,
  hints: ['Take quarters', 'Count them'],
};
/**
 * One try, so a wrong answer leads straight on. It is the dynamic one of the two, which shows in
 * the session data that is sent.
 */
const COUNT = { text: 'Half of 18', right: '9', tries: 1, dynamic: true };

const sheet = (page: Page) => page.frameLocator('iframe[title="Worksheet"]');
const choose = (page: Page, answer: string) => sheet(page).getByRole('button', { name: answer }).click();

async function openBlock(page: Page, chapter = /^Fractions/, block = /Parts of a whole/) {
  await openLearnTab(page);
  await button(page, chapter).click();
  await button(page, block).click();
}

/** Which way the phone is held, whether its clock and signs are seen, and how often a page was opened in it. */
const isUpright = async (page: Page) => {
  // Without a device the calls are undefined and the answer is false. A phone that has never
  // touched its status bar counts as showing it, but the portrait lock has to be the latest call
  // about orientation.
  const calls = (await page.evaluate(() => window.device?.calls()))?.filter(({ call }) =>
    /orient|statusBar/.test(call),
  );
  const last = (name: string) => calls?.findLast(({ call }) => call.startsWith(name));
  return last('orientation')?.call === 'orientation.lockPortrait' && last('statusBar')?.args[0] !== 'hidden';
};

type Asked = (
  path?: string,
) => Promise<{ path: string; body: { action?: string; name?: string; attempt_stats?: { time_spent?: number } } }[]>;
/**
 * In the order of arrival, so that a message sent twice or too early shows up in the list.
 */
const heardBy = async (requests: Asked) => (await requests(HEARD)).map(({ body }) => body.name);
const attempts = async (requests: Asked, action: string) =>
  (await requests()).filter(({ path, body }) => /student-attempts/.test(path) && body.action === action);

test('from the start to the result, each press once', async ({ open, page, control, requests }) => {
  await control('answers', {
    ...RESUME,
    merge: signed({
      session: '../mine',
      questions: [SUM, COUNT],
      delay: { SHOW_HINTS: 300 },
      // Nobody has handed anything in.
      post: ['no JSON', '{"name":"SHEET_SUBMITTED","data":{"attemptData":{"questionsMap":{}}}}'],
    }),
  });
  await open({ as: 'par-1', child: 'st-101' });
  await openLearnTab(page);
  /** What was earned, done and is due. */
  const seeTabs = async (times: number) => {
    // Three lists hang on what a child has done, and each pass should ask for each of them once: 3
    // requests after the first pass, 6 after the second.
    const asked = async () =>
      (await requests()).filter(({ path }) => /reward-summary|user-timeline|disciplines/.test(path));
    for (const name of ['Wins', /^Progress/]) await page.getByRole('tab', { name }).click();
    await expect.poll(async () => (await asked()).length).toBe(3 * times);
    await page.getByRole('tab', { name: 'Learn' }).click();
  };
  await seeTabs(1);
  await button(page, /^Fractions/).click();
  await button(page, /Parts of a whole/).click();
  // The second press of a double click must not open the sheet again. The single INIT in the list
  // of messages below proves it, as the single SUBMIT_SHEET does for the last double click.
  await button(page, 'Start, Halves and quarters').dblclick();
  await button(page, 'Start Sheet').click();
  expect(await isUpright(page)).toBe(false);

  await expect(button(page, 'Check')).toBeDisabled();
  await choose(page, '2/6');
  await button(page, 'Check').click();
  await button(page, 'Hint').click();
  // Sent straight to the button, without waiting for it to be ready: the page takes 300 ms to
  // answer the first press, and this one falls into that gap. SHOW_HINTS must still be heard only
  // once.
  await button(page, 'Hint').dispatchEvent('click');
  await expect(sheet(page).getByText('Take quarters')).toBeVisible();
  await button(page, 'Try again').click();
  await choose(page, '3/4');
  await button(page, 'Check').dblclick();
  await button(page, 'Next').click();
  // 8 is wrong, the right answer being 9. As this question has a single try, Summary follows
  // instead of Try again.
  await sheet(page).getByLabel('Your answer').fill('8');
  await button(page, 'Check').click();
  await button(page, 'Summary').click();
  await button(page, 'Submit Sheet').dblclick();

  await expect(page.getByText('You have completed the sheet')).toBeVisible();
  // Two answers to the first question with a hint and a new try between them, then one to the
  // second: three SUBMIT_QUESTION in all. The doubled presses on Start, Hint, Check and Submit
  // Sheet add nothing.
  expect(await heardBy(requests)).toEqual([
    'INIT',
    'SUBMIT_QUESTION',
    'SHOW_HINTS',
    'ENABLE_QUESTION',
    'SUBMIT_QUESTION',
    'CHANGE_QUESTION',
    'SUBMIT_QUESTION',
    'SUBMIT_SHEET',
  ]);
  // Once when the page is there, and once when all of it is.
  const sessions = await requests('/api/v2/curriculum/learnosity-sessions/att-11/');
  expect(sessions.map(({ body }) => Object.keys(body.meta.dynamicItems))).toEqual([['resp-2'], ['resp-2']]);
  const synced = await attempts(requests, 'sync_attempt');
  // One entry for each finished question, not for each answer: the first was right at the second
  // try and has 2, the second was never right and has 0.
  expect(synced.map(({ body }) => body)).toEqual([
    { action: 'sync_attempt', attempt_stats: { correct_attempt: 2, is_timed: false } },
    { action: 'sync_attempt', attempt_stats: { correct_attempt: 0, is_timed: false } },
  ]);
  const handedIn = await attempts(requests, 'submit');
  expect(handedIn).toHaveLength(1);
  // A question solved at the second try still counts as correct, so 1 of 2.
  expect(handedIn[0]?.body).toMatchObject({ attempt_stats: { attempted_questions: 2, correct_answers: 1 } });
  // The part before the dot is compared, so the kind of sound file does not matter.
  expect((await argsOf(page, 'sounds.play')).flat().map((name) => String(name).split('.')[0])).toEqual([
    'incorrect_attempt',
    'correct_attempt',
    'incorrect_attempt',
  ]);

  await button(page, 'Continue').click();
  await expect(button(page, 'Reattempt, Halves and quarters')).toBeVisible();
  // Polled, because the phone turns back only after the sheet has gone.
  await expect.poll(() => isUpright(page)).toBe(true);
  await button(page, 'Back').last().click();
  // A trial click waits until the block could be pressed but does not press it, so the screen
  // beneath has settled before the next Back.
  await button(page, /Parts of a whole/).click({ trial: true });
  await button(page, 'Back').last().click();
  // The tabs were loaded before the sheet, so a second set of requests shows that finishing it
  // made the old lists stale.
  await seeTabs(2);
});

test('left half way, resumed, handed in, reviewed, done anew, and reviewed again', async ({
  open,
  page,
  control,
  requests,
}) => {
  // Only the first opening gets the two hours; resuming and doing the sheet anew use the service's
  // own values.
  await control('answers', { ...RESUME, merge: { is_timed: true, sheet_time: 7200 }, times: 1 });
  const inAnyOrder = { player_config: { navigationMode: 'OPEN' } };
  await control('answers', { method: 'GET', path: '/api/v2/student-nodes/*/review', merge: inAnyOrder });
  await open({ as: 'par-1', child: 'st-101' });
  await openBlock(page, /^Angles/, /Kinds of triangles/);
  const title = 'Kinds of triangles: try it';
  // The second argument is the button that has to follow, which tells a right or last answer from
  // one that may be tried again.
  const check = async (answer: string, then: string) => {
    await choose(page, answer);
    await button(page, 'Check').click();
    await button(page, then).click();
  };
  // Starts at the second question: the callers have dealt with the first one, each in its own way.
  const finish = async () => {
    await sheet(page).getByLabel('Your answer').fill('50');
    await button(page, 'Check').click();
    await button(page, 'Next').click();
    await check('No', 'Next');
    await check('isosceles', 'Summary');
    await button(page, 'Submit Sheet').click();
    await expect(page.getByText('You have completed the sheet')).toBeVisible();
    await page.evaluate(() => window.device?.back());
  };
  const again = async (way: string) => {
    await button(page, `More for ${title}`).click();
    await button(page, way).click();
    await button(page, `${way} Sheet`).click();
  };
  // Called without arguments it expects no wrong answer at all, since an empty list matches only
  // when nothing is found. A review must also offer neither Check nor Submit Sheet.
  const review = async (...wrong: string[]) => {
    await again('Review');
    await expect(sheet(page).getByRole('button', { name: 'equilateral' })).toBeDisabled();
    await expect(sheet(page).locator('.wrong')).toHaveText(wrong);
    await expect(button(page, 'Check')).toHaveCount(0);
    await button(page, 'VIEW ALL').click();
    await expect(button(page, '01, solved')).toBeVisible();
    await expect(button(page, 'Submit Sheet')).toHaveCount(0);
    // The first step back closes the overview of questions; Home then leaves the sheet.
    await page.evaluate(() => window.device?.back());
    await button(page, 'Home').click();
  };

  await button(page, `Start, ${title}`).click();
  await button(page, 'Start Sheet').click();
  await choose(page, 'equilateral');
  await button(page, 'Check').click();
  await expect(button(page, 'Next')).toBeVisible();
  await expect(page.getByText(/^01 : /)).toBeVisible();
  await button(page, 'Home').click();
  await expect(button(page, `Resume, ${title}`)).toBeVisible();
  // An hour away from the sheet, longer than the 3000 seconds that are looked for at the end.
  await page.clock.fastForward(3_600_000);
  await button(page, `Resume, ${title}`).click();
  await button(page, 'Resume Sheet').click();
  // The answer given before leaving is still there and locked, so the way on is Next, without
  // another Check.
  await expect(sheet(page).getByRole('button', { name: 'equilateral' })).toBeDisabled();
  await button(page, 'Next').click();
  await finish();
  await review();

  // Its clock stood still while it was left.
  const synced = await attempts(requests, 'sync_attempt');
  // Had the hour been counted, a time of 3600 or more would turn up here. An entry that names no
  // time counts as 0.
  expect(synced.filter(({ body }) => (body.attempt_stats?.time_spent ?? 0) > 3000)).toEqual([]);

  await again('Reattempt');
  // Two wrong tries use the question up, and the review then has to show this one answer as wrong.
  await check('scalene', 'Try again');
  await check('scalene', 'Next');
  await finish();
  await review('scalene');
});

test('time runs out beside an unanswered press; the refused sheet is handed in again', async ({
  open,
  page,
  control,
  requests,
}) => {
  // 600 seconds less the 300 already spent leave five minutes, so the clock starts at 05 or has
  // just dropped to 04.
  const timed = { is_timed: true, sheet_time: 600, time_spent: 300 };
  const request = { session: 'late', questions: [SUM, COUNT] };
  const config = { navigationMode: 'OPEN', canAttempt: true };
  await control('answers', { ...RESUME, merge: { ...timed, ...signed(request), player_config: config } });
  // The first handing in uses this refusal up; the second one meets the rule below, whose accuracy
  // is enough to pass the test.
  await control('answers', { ...SUBMIT, status: 400, body: { message: 'The line is busy' }, times: 1 });
  await control('answers', { ...SUBMIT, merge: { accuracy: TARGET } });
  await open({ as: 'par-1', child: 'st-101' });
  await openBlock(page, /^Fractions/, /^Tests/);
  await button(page, 'Reattempt, Half-way test').click();
  await button(page, 'Reattempt Sheet').click();
  await expect(page.getByText(/^00 : 0[45] : /)).toBeVisible();

  await page.evaluate(() => window.device?.background());
  // An hour in the background is far more than the five minutes left, yet the sheet must not run
  // out: that time does not count.
  await page.clock.fastForward(3_600_000);
  await page.evaluate(() => window.device?.foreground());
  await expect(page.getByText(/^00 : 04 : /)).toBeVisible();

  // Somebody sets the phone's clock.
  await page.clock.setSystemTime(NOON.getTime() + 24 * 3_600_000);
  // The wall clock has jumped by a day, and two seconds of ticks give the countdown the chance to
  // notice. Reckoned from the time of day it would be at zero now.
  await page.clock.runFor(2000);
  await expect(page.getByText(/^00 : 04 : /)).toBeVisible();

  await choose(page, '3/4');
  // The page's report of the next message is held, so the press on Forward stays unanswered while
  // the time runs out.
  const { id } = (await control('answers', { method: 'POST', path: HEARD, delay: 'hold' })) as { id: number };
  await button(page, 'Forward').click();
  // 300 seconds, at least as much as is left by now.
  await page.clock.fastForward(300_000);
  await expect(page.getByText("Time's Up")).toBeVisible();
  // The sheet can't be handed in while the page still owes an answer. Once the rule is gone, it is
  // handed in without a press and meets the refusal.
  await expect(button(page, 'Submit Sheet')).toBeDisabled();
  // The first message is INIT; the second is the press that is being held.
  const [, press] = await requests(HEARD);
  expect(press?.body).toEqual({ name: 'CHANGE_QUESTION', data: { itemIndex: 1, questionIndex: 0 } });
  await control(`answers/${id}`, undefined, 'DELETE');
  await expect(page.getByText('The line is busy')).toHaveCount(1);
  // Coming back to the app must not hand the sheet in by itself again. The two SUBMIT_SHEET below
  // are the one at the end of time and the one from the button.
  await page.evaluate(() => window.device?.background());
  await page.evaluate(() => window.device?.foreground());
  await button(page, 'Submit Sheet').click();
  await expect(page.getByText('You have cleared the test')).toBeVisible();
  expect(await heardBy(requests)).toEqual(['INIT', 'CHANGE_QUESTION', 'SUBMIT_SHEET', 'SUBMIT_SHEET']);
});

test('whatever fails, there is a way out, and links work again', async ({ open, page, control }) => {
  // Checks that a failed sheet leaves nothing behind: one message if one is due, the list of
  // sheets, an upright phone and no iframe. It then clears the rules, so that the next failure
  // starts afresh.
  const way = async (message?: string | RegExp) => {
    if (message) await expect(page.getByText(message)).toHaveCount(1);
    await button(page, 'Close').last().click();
    await expect(button(page, /, Halves and quarters/)).toBeVisible();
    await expect.poll(() => isUpright(page)).toBe(true);
    await expect(page.getByTitle('Worksheet')).toHaveCount(0);
    await control('answers', undefined, 'DELETE');
  };
  // A failed opening may already have begun the attempt, so the button can say either.
  const start = () => button(page, /^(Start|Resume), Halves and quarters/).click();
  await control('answers', { ...RESUME, status: 400, body: { message: 'Not now' } });
  await open({ as: 'par-1', child: 'st-101', links: 'on' });
  await openBlock(page);
  await start();
  await way('Not now');

  await control('answers', { ...RESUME, merge: { signed_request: 'no JSON' } });
  await start();
  await way('Something went wrong');

  // The page loads but never answers INIT, so the sheet can't be started and there is no message
  // to wait for.
  await control('answers', { ...RESUME, merge: signed({ session: 's', questions: [SUM], silent: ['INIT'] }) });
  await start();
  await expect(button(page, /^(Start|Resume) Sheet/)).toBeDisabled();
  // A link that arrives over an open sheet must not pull it away: Close and the list beneath it
  // are still found afterwards. Once the sheet is closed, the next link is followed.
  await page.evaluate(() => window.device?.openLink('pendra:///electives'));
  await way();
  await page.evaluate(() => window.device?.openLink('pendra:///account'));
  await expect(page.getByRole('tab', { name: 'Account', selected: true })).toBeVisible();
});

test('a session that ends half way leads to the start, upright', async ({ open, page, control }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await openBlock(page);
  await button(page, 'Start, Halves and quarters').click();
  await button(page, 'Start Sheet').click();
  await control('session', { expire: 'both' });
  // The answer makes the app turn to the service, where the expired session comes to light; until
  // then the sheet goes on as before.
  await choose(page, '2/4');
  await button(page, 'Check').click();
  await expect(button(page, 'Lets go!')).toBeVisible();
  await expect.poll(() => isUpright(page)).toBe(true);
  await expect(page.getByTitle('Worksheet')).toHaveCount(0);
});

test('the last sheet of a chapter: a scratch card, three celebrations, and the new state', async ({
  open,
  page,
  control,
  requests,
}) => {
  // The first answer to the finished sheet gets lost on its way.
  await control('answers', { ...SUBMIT, drop: 'after', times: 1 });
  await open({ as: 'par-1', child: 'st-101' });
  await openBlock(page, /^Angles/, /Kinds of triangles/);
  // Set after the block has been opened and before the sheet is. With a single question, Summary
  // comes right after the first Check.
  await control('answers', { ...RESUME, merge: signed({ session: 'last', questions: [SUM] }) });
  await button(page, 'Start, Kinds of triangles: try it').click();
  await button(page, 'Start Sheet').click();
  await choose(page, '3/4');
  await button(page, 'Check').click();
  // The phone has turned: its page hears how much room there is now.
  await page.evaluate(() => window.device?.insets({ bottom: 21 }));
  // A change of the insets sends INIT a second time; the answer already given has to outlast it,
  // as the way to Summary shows.
  await expect.poll(() => heardBy(requests)).toEqual(['INIT', 'SUBMIT_QUESTION', 'INIT']);
  await button(page, 'Summary').click();
  await button(page, 'Submit Sheet').click();
  // A lost answer is told as a matter of the connection, not as an error of the service, and the
  // sheet can be handed in again.
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await expect(page.getByText('Something went wrong')).toHaveCount(0);
  // The service has dealt with the sheet once already, yet this second try must still bring the
  // scratch card and the celebrations.
  await button(page, 'Submit Sheet').click();

  await button(page, 'Scratch card').click();
  await expect(page.getByRole('img', { name: 'OCTO' })).toBeVisible();
  await button(page, 'Continue').click();
  await expect(page.getByText('BLOCK COMPLETED!')).toBeVisible();
  // Back from a celebration leads to the card, not out of the sheet, and Continue then begins the
  // row again with the block.
  await page.evaluate(() => window.device?.back());
  await expect(page.getByText('BLOCK COMPLETED!')).toHaveCount(0);
  await expect(page.getByRole('img', { name: 'OCTO' })).toBeVisible();
  await button(page, 'Continue').click();
  for (const title of ['BLOCK COMPLETED!', 'GOAL MASTERED!', 'CHAPTER COMPLETED!']) {
    // The pattern fits each of the three titles and the list holds one, so two celebrations at the
    // same time would fail.
    await expect(page.getByText(/(COMPLETED|MASTERED)!$/)).toHaveText([title]);
    await button(page, 'Continue').last().click();
  }
  await expect(page.getByText('Kinds of triangles: try it')).toBeVisible();
  await expect(button(page, /^Resume, Kinds/)).toHaveCount(0);
  await expect.poll(() => isUpright(page)).toBe(true);
  const events = await argsOf<[string, { eventName?: string; eventData?: object }]>(page, 'engagement.event');
  // The chapter's end must be told exactly once, although the sheet was handed in twice and the
  // first celebration was seen twice.
  const told = events.filter(([, data]) => data?.eventName === 'CHAPTER_COMPLETED').map(([, data]) => data.eventData);
  expect(told).toEqual([expect.objectContaining({ chaptersCompleted: 3, chaptersRemaining: 4, board: 'CBSE' })]);
});

test('who goes back while the sheet is being handed in finds it finished', async ({
  open,
  page,
  control,
  requests,
}) => {
  const [SHEET, CHAPTER] = ['Kinds of triangles: try it', { method: 'GET', path: '/api/v2/students/*/chapters/*/' }];
  await open({ as: 'par-1', child: 'st-101' });
  // Waited for before the block is opened, as an answer that came in between would be missed.
  const read = page.waitForResponse(/chapters/);
  await openBlock(page, /^Angles/, /Kinds of triangles/);
  // Keeps the chapter as it was before the sheet, to be served later as an answer that is out of
  // date.
  const before = await (await read).json();
  const player_config = { navigationMode: 'OPEN', canAttempt: true };
  // With open navigation the sheet can be handed in from the overview while its second question is
  // still unanswered.
  await control('answers', {
    ...RESUME,
    merge: { ...signed({ session: 'left', questions: [SUM, COUNT] }), player_config },
  });
  await button(page, `Start, ${SHEET}`).click();
  await button(page, 'Start Sheet').click();
  await choose(page, '3/4');
  await button(page, 'VIEW ALL').click();
  // The block is read before the service has seen to the sheet.
  await control('answers', { ...SUBMIT, delay: 'hold' });
  // One use only: the next reading of the chapter gets the true state.
  await control('answers', { ...CHAPTER, body: before, times: 1 });
  const reread = page.waitForResponse(/chapters/);
  await button(page, 'Submit Sheet').click();
  // Goes on only when the service has the request in hand, so that leaving really happens during
  // the handing in.
  await expect.poll(async () => (await attempts(requests, 'submit')).length).toBe(1);
  // An answer would come too late.
  await expect(button(page, '02, open')).toBeDisabled();
  await button(page, 'Close').last().click();
  const other = sheet(page).locator('button', { hasText: '2/6' });
  // A tap at a point on the screen, 20 pixels inside the button, lands on whatever lies on top
  // there. An ordinary click would wait until the button could be pressed, and so never try what
  // is tested.
  const { x = 0, y = 0 } = (await other.boundingBox()) ?? {};
  await page.touchscreen.tap(x + 20, y + 20);
  await expect(other).toHaveAttribute('aria-pressed', 'false');
  await expect(button(page, 'Home')).toBeVisible();
  await page.evaluate(() => window.device?.back());
  await reread;
  // The outdated chapter has been read, so the finished sheet still seems to be unstarted.
  await expect(button(page, `Start, ${SHEET}`)).toBeVisible();
  // Lets the held request finish. The list has to correct itself after that, without a press from
  // the child.
  await control('answers', undefined, 'DELETE');
  await expect(button(page, `More for ${SHEET}`)).toBeVisible();
  const events = (await argsOf<[string]>(page, 'engagement.event')).map(([name]) => name);
  // Leaving early neither loses the report of the finished sheet nor doubles it.
  expect(events.filter((name) => /^WORK_/.test(name))).toEqual(['WORK_SHEET_STARTED', 'WORK_SHEET_COMPLETED']);
});

test('what was answered without a network is there when the child comes back to the sheet', async ({
  open,
  page,
  control,
  requests,
}) => {
  // Open navigation lets Forward pass the first question without an answer.
  const player_config = { navigationMode: 'OPEN', canAttempt: true };
  await control('answers', {
    ...RESUME,
    merge: { ...signed({ session: 'cut', questions: [SUM, COUNT] }), player_config },
  });
  await open({ as: 'par-1', child: 'st-101' });
  await openBlock(page);
  await button(page, 'Start, Halves and quarters').click();
  await button(page, 'Start Sheet').click();
  await button(page, 'Forward').click();
  // Cut off before the answer is typed, so neither the answer nor the handing in can reach the
  // service.
  await page.context().setOffline(true);
  await sheet(page).getByLabel('Your answer').fill('9');
  await button(page, 'VIEW ALL').click();
  await button(page, 'Submit Sheet').click();
  await expectMessage(page, 'Please check your internet connection');
  await button(page, 'Close').last().click();
  // Leaving has to work without a network as well.
  await button(page, 'Home').click();
  await page.context().setOffline(false);
  await button(page, 'Resume, Halves and quarters').click();
  await button(page, 'Resume Sheet').click();
  // The 9 must have been kept through closing and opening the sheet, as the service could not be
  // told of it.
  await expect(sheet(page).getByLabel('Your answer')).toHaveValue('9');
  await button(page, 'VIEW ALL').click();
  await button(page, 'Submit Sheet').click();
  await expect(page.getByText('You have completed the sheet')).toBeVisible();
  const handedIn = await attempts(requests, 'submit');
  // Exactly one request came through, the one sent with the network back. The 9 is right and the
  // first question was left out, hence 1.
  expect(handedIn.map(({ body }) => body)).toMatchObject([{ attempt_stats: { correct_answers: 1 } }]);
});

test('a sheet that the teacher keeps leads back to where the child was, or to the learn tab', async ({
  open,
  page,
}) => {
  await open({ as: 'par-1', child: 'st-101' });
  await openBlock(page, /^Angles/, /Kinds of triangles/);
  // Run twice on purpose: the second run needs the button in the list, which proves that Back from
  // the notice led there.
  const start = async () => {
    await button(page, 'Start, Triangles everywhere').click();
    // The words may be parted by a line break, so any white space will do.
    await expect(page.getByText(/Your teacher has\s+kept this sheet/)).toBeVisible();
  };
  await start();
  await page.evaluate(() => window.device?.back());
  await start();
  await button(page, 'Home').click();
  await expect(page.getByRole('tab', { name: 'Learn', selected: true })).toBeVisible();
  await expect.poll(() => isUpright(page)).toBe(true);
  await page.evaluate(() => window.device?.back());
  // One step back from the Learn tab leaves the app: neither the notice nor the block may still
  // lie behind it.
  expect(await argsOf(page, 'backKey.exit')).toHaveLength(1);
});
