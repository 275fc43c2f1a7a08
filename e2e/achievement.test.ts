/*
 * Follows a child's achievement from a deep link or a timeline card to its own page, and checks
 * heading, count, sharing and Close there. Links carry a moment in seconds and a type. The tests
 * open the app, skip the splash, then steer the phone's side through window.device and read back
 * what the app asked of it with argsOf. Those lists grow as long as the page lives, so a later
 * count includes the earlier calls. What the phone will do has to be set before the tap that needs
 * it.
 */
import type { Page } from '@playwright/test';
import { argsOf, button, screensSeen, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const ASHA = { as: 'par-1', child: 'st-101', links: 'on' } as const;
/** What Asha's timeline holds, by the moment it was achieved. */
const linkTo = (time: string, type: string) =>
  `pendra:///achievement?ts=${new Date(time).getTime() / 1000}&type=${type}`;
/**
 * The moment becomes whole seconds: 16:30 UTC on that day gives ts=1799598600, ten digits.
 */
const GOAL = linkTo('2027-01-10T16:30:00Z', 'goal');
const CHAPTER = linkTo('2027-01-01T16:15:00Z', 'Chapter');
const PUBLISHED = linkTo('2026-12-20T18:10:00Z', 'PROJECT_CREATED');
/**
 * The same type as in PUBLISHED, but in small letters. Both links are expected to find their page,
 * so the case of a type must not matter.
 */
const PROJECT = linkTo('2026-11-22T18:10:00Z', 'project_created');

const close = (page: Page) => button(page, 'Close').click();
const shares = (page: Page) => argsOf<[{ file: string }]>(page, 'share.open');
const reports = (page: Page) => argsOf(page, 'crashReports.error');
/**
 * Without exact, a name is matched as a part and in any case, so other buttons with "share" in
 * their names would fit too.
 */
const share = (page: Page) => page.getByRole('button', { name: 'Share', exact: true });

test('a goal is celebrated, and goes out as a picture, once for two taps', async ({ open, page }) => {
  await open({ ...ASHA, link: 'pendra:///timeline' });
  await skipSplash(page);
  await button(page, 'Activate Now').click();
  await button(page, /^GOAL MASTERED/)
    .first()
    .click();
  await expect(page.getByText('38', { exact: true })).toBeVisible();

  // Leaves the share unanswered, so both buttons stay disabled until share('done') below. Set
  // after the taps it would come too late.
  await page.evaluate(() => window.device?.share('open'));
  await share(page).dblclick();
  await expect(share(page)).toBeDisabled();
  await expect(button(page, 'WhatsApp')).toBeDisabled();
  await expect.poll(async () => (await shares(page)).length).toBe(1);
  const [[{ file }]] = (await shares(page)) as [[{ file: string }]];
  // A bitmap is measured in device pixels, so it is divided by the ratio of the screen: at a ratio
  // of 2, a picture of 800 by 800 pixels counts as 400 by 400.
  const size = await page.evaluate(async (picture) => {
    const { width, height } = await createImageBitmap(await (await fetch(picture)).blob());
    return [width / devicePixelRatio, height / devicePixelRatio];
  }, file);
  expect(size).toEqual([400, 400]);
  await page.evaluate(() => window.device?.share('done'));
  await expect(share(page)).toBeEnabled();
  expect(await reports(page)).toEqual([]);

  await page.evaluate(() => window.device?.capture('error'));
  await share(page).click();
  // A picture that can't be taken is reported once, frees the button again and never reaches the
  // share sheet: the one share counted below is still that of the double tap.
  await expect.poll(() => reports(page)).toHaveLength(1);
  await expect(share(page)).toBeEnabled();
  expect(await shares(page)).toHaveLength(1);

  // The second tap is for nothing that comes to light there.
  await button(page, 'Close').dblclick();
  await expect.poll(async () => (await screensSeen(page)).at(-1)).toBe('timeline');
  await button(page, /^GOAL MASTERED/)
    .first()
    .click();
  await expect(page.getByRole('heading', { name: 'New goal mastered!' })).toBeVisible();
});

test('a second goal comes in the first one’s place, with its own number', async ({ open, page }) => {
  const earlier = linkTo('2026-12-27T16:40:00Z', 'goal');
  await open({ ...ASHA, link: GOAL });
  await skipSplash(page);
  await expect(page.getByText('38', { exact: true })).toBeVisible();
  // The last one is known by then, and follows at once.
  for (const [link, count] of [
    [earlier, '37'],
    [GOAL, '38'],
    [earlier, '37'],
  ] as const) {
    // Opens the link in the running app. The count tells the two goals apart, as their headings
    // are the same.
    await page.evaluate((url) => window.device?.openLink(url), link);
    await expect(page.getByText(count, { exact: true })).toBeVisible();
  }
  // One Close has to be enough after four links. Were the goals stacked on each other, another
  // achievement would come to light here.
  await close(page);
  await expect.poll(async () => (await screensSeen(page)).at(-1)).not.toBe('achievement');
});

test('WhatsApp may never answer: after two seconds the buttons are back', async ({ open, page }) => {
  await open({ ...ASHA, link: CHAPTER });
  await skipSplash(page);
  await expect(share(page)).toBeVisible();
  await page.evaluate(() => window.device?.share('open'));
  await button(page, 'WhatsApp').click();
  await expect(share(page)).toBeDisabled();
  // The page's clock is moved, so the two seconds pass at once. Nothing has answered the share by
  // then; the time alone brings the buttons back.
  await page.clock.fastForward(2000);
  await expect(share(page)).toBeEnabled();
  await expect.poll(() => argsOf(page, 'share.whatsApp')).toHaveLength(1);
});

test('a published project can be started from its page', async ({ open, page }) => {
  await open({ ...ASHA, link: PUBLISHED });
  await skipSplash(page);
  await page.getByRole('link', { name: 'Launch the code' }).click();
  await expect.poll(() => argsOf(page, 'links.open')).toEqual([['https://code.tovalen.example/projects/star']]);
});

const FOUND = [
  ['a goal', GOAL, 'New goal mastered!'],
  ['a chapter', CHAPTER, 'Chapter completed!'],
  ['a project', PROJECT, 'Asha created a new project!'],
] as const;

for (const timezoneId of ['UTC', 'Asia/Kolkata'])
  test.describe(`in ${timezoneId}`, () => {
    test.use({ timezoneId });
    test('links show what was achieved, from the closed and the running app', async ({ open, page }) => {
      await open({ ...ASHA, link: GOAL });
      await skipSplash(page);
      await expect(page.getByRole('heading', { name: 'New goal mastered!' })).toBeVisible();
      for (const [, link, title] of FOUND) {
        await close(page);
        // The old page has to be gone before the next link. The first link of the loop is the one
        // already open, and its heading would otherwise pass for the new one.
        await expect(page.getByRole('heading', { name: title })).toHaveCount(0);
        await page.evaluate((url) => window.device?.openLink(url), link);
        await expect(page.getByRole('heading', { name: title })).toBeVisible();
      }
    });
  });

test.describe('a link with nothing to show has Close, which goes back', () => {
  // Borrows the moment of the goal, so that the rows with a ts differ from a good link just in
  // their type or child.
  const ts = GOAL.match(/\d{10}/)?.[0];
  for (const [name, query, child, asked] of [
    ['an unknown type', `ts=${ts}&type=medal`, 'st-101', 1],
    ['no moment', 'type=goal', 'st-101', 0],
    ['a moment that is none', 'ts=abc&type=goal', 'st-101', 0],
    ['a child who is not enrolled', `ts=${ts}&type=goal&apid=st-102`, 'st-101', 0],
  ] as const)
    test(name, async ({ open, page, requests }) => {
      await open({ ...ASHA, child, link: `pendra:///achievement?${query}` });
      await skipSplash(page);
      await expect.poll(async () => (await screensSeen(page)).at(-1)).toBe('achievement');
      // Counts the requests for the one minute around a linked moment, told from other timeline
      // requests by a span of 60 seconds. An unknown type is still looked up; without a usable
      // moment or an enrolled child nothing is asked.
      const minutes = async () =>
        (await requests()).filter(
          ({ path, query: { from_ts, to_ts } }) =>
            path.includes('/user-timeline/') && Number(to_ts) - Number(from_ts) === 60,
        );
      await expect.poll(async () => (await minutes()).length).toBe(asked);
      await expect(button(page, 'Close')).toBeVisible();
      // The headings of achievements in FOUND end with an exclamation mark, so none of that kind
      // may stand here.
      await expect(page.getByRole('heading', { name: /!$/ })).toHaveCount(0);
      await close(page);
      await expect.poll(async () => (await screensSeen(page)).at(-1)).not.toBe('achievement');
    });
});
