/*
 * Drives a child's timeline in a browser against a server whose state and answers the tests set
 * through control. A test first puts its state and planned answers in place, then opens the app on
 * a link to the timeline, passes the splash and acts as a parent would: scrolling, pulling,
 * opening cards, going back. It judges by the page and, in several tests, by the requests the
 * server noted. Answers meant for the first load have to be planned before open.
 */
import type { Page } from '@playwright/test';
import { argsOf, button, pull, screensSeen, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const ASHA = { as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///timeline' } as const;
const DAYS = '/api/v2.2/user-timeline/enr-101/';
const back = (page: Page) => page.evaluate(() => window.device?.back());
/**
 * With this state the days are shown at once. The first test leaves it out and is met by Activate
 * Now.
 */
const visited = { timeline_visited: { 'enr-101': true } };

test('a parent activates the timeline, and reads what a day brought', async ({ open, page, control, requests }) => {
  const activate = { method: 'PATCH', path: '/api/v1/students/enr-101/' };
  // Refused once, the activation must say why and leave its button for another try. The planned
  // answer is used up by then, so the next request goes through.
  await control('answers', { ...activate, status: 400, body: { message: 'Not yet' }, times: 1 });
  await open(ASHA);
  await skipSplash(page);
  await button(page, 'Activate Now').click();
  await expect(page.getByText('Not yet')).toBeVisible();
  // Two quick clicks must send one activation. The count below takes in status 200 alone, so the
  // refused 400 doesn't disturb it.
  await button(page, 'Activate Now').dblclick();
  await expect(button(page, 'Activate Now')).toHaveCount(0);
  expect((await requests(activate.path)).filter(({ status }) => status === 200)).toHaveLength(1);

  await button(page, /^18\. Fractions, 19\. Decimals/).click();
  await expect(page.getByText('17/20')).toBeVisible();
  await button(page, 'Maths with Priya Nair, close').click();
  await expect(page.getByText('17/20')).toHaveCount(0);

  await button(page, /^Bridge crossing/).click();
  const puzzle = page.frameLocator('iframe[title="Bridge crossing"]');
  await expect(puzzle.getByText('The two quickest')).toBeVisible();
  await back(page);
  await button(page, /Pending Sheets/).click();
  await expect(page.getByText('Overdue!')).toBeVisible();
  await back(page);

  await button(page, /^GOAL MASTERED/)
    .first()
    .click();
  await expect.poll(() => screensSeen(page)).toContain('achievement');
  // Vendors don't hear what a child did.
  const clicks = (await argsOf<[string, { cta?: string }]>(page, 'googleAnalytics.event')).map(([, { cta }]) => cta);
  // Events without a cta are dropped and repeats fall together, so several clicks on Activate Now
  // leave one entry. A sheet, puzzle or goal reported with a cta would add another.
  expect([...new Set(clicks.filter(Boolean))]).toEqual(['Activate Now']);
});

test('older weeks come as the list is scrolled, and each once', async ({ open, page, control, requests }) => {
  await control('state', visited, 'PATCH');
  await open(ASHA);
  await skipSplash(page);
  await expect(page.getByText('TODAY', { exact: true })).toBeVisible();
  const seen = new Set<string>();
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    for (const day of await page.getByRole('heading', { name: /^\d+ [A-Z]{3}, / }).allTextContents()) seen.add(day);
    expect([...seen]).toContain('10 DEC, THU');
  }).toPass({ intervals: [50] });
  const asked = (await requests(DAYS)).map(({ query }) => [Number(query.from_ts), Number(query.to_ts)]);
  // The ranges must join without gap or overlap: where one starts at 1798502400, the next older
  // one has to end at 1798502399. The first request has none before it and is skipped.
  for (const [place, [, end]] of asked.entries()) if (place > 0) expect(end).toBe((asked[place - 1]?.[0] ?? 0) - 1);
  // Eleven January back to the tenth of December.
  expect(seen.size).toBeGreaterThanOrEqual(33);
});

test('a puzzle that failed is fetched again, and grows to the height of its page', async ({
  open,
  page,
  control,
  requests,
}) => {
  const key = '/api/v2/students/st-101/question-signed-key/';
  await control('state', visited, 'PATCH');
  const player = '/trel-question-player/v1.0.0/index.html';
  // Both fail once, one after the other: the first Retry gets a key and runs into the failing
  // page, the second gets the page.
  for (const path of [key, player]) await control('answers', { method: 'GET', path, status: 500, times: 1 });
  await open(ASHA);
  await skipSplash(page);
  await button(page, /^Bridge crossing/).click();
  await button(page, 'Retry').click();
  // Now the page itself fails, in its box.
  await expect(page.getByRole('heading', { name: 'Error' })).toHaveCount(0);
  await expect(page.getByText('Solved without Valid Justification')).toBeAttached();
  await button(page, 'Retry').click();
  const frame = page.locator('iframe[title="Bridge crossing"]');
  const question = page.frameLocator('iframe[title="Bridge crossing"]').locator('main');
  await expect(question.getByText('The quickest and the slowest')).toBeVisible();
  // Nothing of it is cut off.
  const heightOf = async (part: typeof frame) => (await part.boundingBox())?.height ?? 0;
  // The frame may grow late, hence the poll. A part without a box counts as 0, so it is the wait
  // for the question's text above that gives this comparison something to measure.
  await expect.poll(async () => (await heightOf(frame)) - (await heightOf(question))).toBeGreaterThanOrEqual(0);
  expect((await requests(key)).map(({ status }) => status)).toEqual([500, 200]);

  // The next time it begins with a key of its own, however late that comes.
  const next = { signed_request: { signature: 'next' } };
  // Held back until its id is deleted below, so the puzzle opens with its key still to come. The
  // signature tells this key from the one of the first opening.
  const { id } = (await control('answers', { method: 'GET', path: key, merge: next, delay: 'hold' })) as { id: number };
  await page.evaluate(() => window.device?.back());
  await expect(frame).toHaveCount(0);
  await button(page, /^Bridge crossing/).click();
  await expect(frame).toBeVisible();
  await control(`answers/${id}`, undefined, 'DELETE');
  await expect(question).toHaveAttribute('data-signature', 'next');
});

test('a word that this app does not know costs its own card', async ({ open, page, control }) => {
  // Builds one finished sheet. Its name also serves as group and sub-group, which keeps the sheets
  // apart; odd replaces fields of the log itself, card those inside card_data.
  const sheet = (worksheet_name: string, odd: object = {}, card: object = {}) => ({
    card_type: 'WORKSHEET',
    group_type: 'HW',
    group_id: worksheet_name,
    program_id: '31',
    achievement_ids: [],
    card_data: { accuracy: '90%', node_status: 'COMPLETED', worksheet_name, sheet_rewards: [], ...card },
    sub_group_id: worksheet_name,
    ...odd,
  });
  const left = { stats_type: 'NUMBER_TEXT', number: 3, text: ' to go', color: '#ff7e3b' };
  // Each entry is odd in its own way: an unknown group, status, card type or badge, achievements
  // that are missing or of an unknown kind, another program, and a log that is no object.
  const logs = [
    sheet('group', { group_type: 'NAP' }),
    sheet('status', {}, { node_status: 'DREAMT' }),
    sheet('type', { card_type: 'SONG' }, { node_type: 'PUZZLE_ODD', last_attempt_state: 'SUNG' }),
    sheet('badge', {}, { sheet_rewards: [{ badge: 'MOON', coins: 1 }], sheet_stats: [{ stats_type: 'SMELL' }, left] }),
    sheet('belt', { achievement_ids: ['belt', 'gone', 'kind'] }),
    sheet('program', { program_id: 'songs' }),
    'no log',
  ];
  const names = ['group', 'status', 'badge', 'belt', 'program'];
  const chapters = names.map((name, place) => [name, { chapter_name: `Odd ${name}`, chapter_position: place }]);
  // The plain chapters are spread first, so the later belt replaces the one among them. It is a
  // chapter and an achievement at once: the sheet has it as group_id and in achievement_ids.
  const group_data = {
    ...Object.fromEntries(chapters),
    belt: { chapter_name: 'Odd belt', belt_unlocked: true, belt_data: { current: { type: 'Pink' } } },
    kind: { card_type: 'PARADE', chapter_name: 'Parade' },
  };
  const lesson = { group_id: 'c-0', card_data: { card_text: 'Singing', time_text: '7 PM', card_state: 'SINGING' } };
  const merge = {
    group_data,
    user_logs: { '12-01-2027': logs },
    student_classrooms_data: { '09-01-2027': [lesson] },
    programs_data: { songs: { name: 'Songs', program_filter: 'Songs' } },
  };
  await control('state', visited, 'PATCH');
  await control('answers', { method: 'GET', path: DAYS, merge });
  await open(ASHA);
  await skipSplash(page);
  for (const name of [
    /Odd status/,
    /^type/,
    /Odd badge/,
    /^PINK BELT/,
    /Odd belt/,
    /Odd program/,
    /^18. Fractions, 19/,
  ])
    await expect(button(page, name).first()).toBeVisible();
  // These are left out altogether, while an unknown status, type, badge, belt colour or program
  // still leaves a card to press.
  for (const name of ['Odd group', 'Singing', 'Parade']) await expect(page.getByText(name)).toHaveCount(0);
  await button(page, /Odd badge/).click();
  await expect(page.getByText('badge', { exact: true })).toBeVisible();
  // The stat of an unknown type is dropped and its neighbour kept. Browsers report colours in
  // decimal, so #ff7e3b comes back as 255, 126, 59.
  await expect(page.getByText('3 to go')).toHaveCSS('color', 'rgb(255, 126, 59)');
});

test('a failed load can be repeated; a pull while one is on its way loses nothing', async ({
  open,
  page,
  control,
  requests,
}) => {
  await control('state', visited, 'PATCH');
  await control('answers', { method: 'GET', path: DAYS, status: 500, times: 1 });
  await open(ASHA);
  await skipSplash(page);
  await button(page, 'Retry').click();
  await expect(page.getByText('TODAY', { exact: true })).toBeVisible();
  await expect.poll(async () => (await requests(DAYS)).length).toBeGreaterThan(1);

  // The delay keeps the first reload under way while the second pull starts.
  await control('answers', { method: 'GET', path: DAYS, delay: 500 });
  await pull(page, 195, 300);
  await pull(page, 195, 300);
  await expect(page.getByText('TODAY', { exact: true })).toBeVisible();
  await expect(button(page, /^18\. Fractions, 19\. Decimals/)).toBeVisible();
});

test('a week that fails, a session that runs out, another family: the right days after each', async ({
  open,
  page,
  control,
  requests,
}) => {
  // Turns the wheel until the text shows. With a timeout of 1 ms a failed look costs next to
  // nothing, and toPass goes on to the next turn.
  const scrollTo = async (text: string | RegExp) => {
    await page.mouse.move(195, 500);
    await expect(async () => {
      await page.mouse.wheel(0, 500);
      await expect(page.getByText(text).first()).toBeVisible({ timeout: 1 });
    }).toPass({ intervals: [50] });
  };
  // The start of the second range, midnight UTC on 29 December 2026. Matching on it lets the first
  // week load and fails the one after.
  const secondWeek = { from_ts: '1798502400' };
  await control('state', visited, 'PATCH');
  await control('answers', { method: 'GET', path: DAYS, query: secondWeek, status: 500, times: 1 });
  await open(ASHA);
  await skipSplash(page);
  await scrollTo('Retry');
  await expect(page.getByText('TODAY', { exact: true })).toBeHidden();
  await button(page, 'Retry').click();
  await expect(page.getByText('TODAY', { exact: true })).toBeVisible();
  await scrollTo('1 JAN, FRI');

  // Refused for an old token, the next weeks come with a new one.
  await control('session', { expire: 'access' });
  await scrollTo('15 DEC, TUE');
  // Without a 401 among the answers no token was refused, and the days above would say nothing
  // about renewing it.
  expect((await requests(DAYS)).map(({ status }) => status)).toContain(401);

  // Refused for good while a week is on its way.
  await control('session', { expire: 'both' });
  await scrollTo('Lets go!');
  await open({ as: 'par-4', child: '40001', links: 'on', link: ASHA.link });
  await skipSplash(page);
  await expect(page.getByText('TODAY', { exact: true })).toBeVisible();
  await expect(page.getByText('No activity for the day!').first()).toBeVisible();
  await expect(page.getByText(/Fractions|Priya|Num Dojo/)).toHaveCount(0);
});

test('days that arrive after a change of child stay with the child they belong to', async ({ open, page, control }) => {
  const card_data = { accuracy: '90%', node_status: 'COMPLETED', worksheet_name: 'Halves', sheet_rewards: [] };
  const groups = { group_type: 'HW', group_id: 'hw', sub_group_id: 'blk-17', program_id: '31', achievement_ids: [] };
  const log = { card_type: 'WORKSHEET', ...groups, card_data };
  // Noon UTC on 11 January 2027, the one sheet among the days looked at below.
  await control('state', { timeline: { '90401': [{ at: 1_799_668_800, log }] } }, 'PATCH');
  await control('state', { timeline_visited: { '90401': true, '90402': true } }, 'PATCH');
  const path = '/api/v2.2/user-timeline/90401/';
  const held = (await control('answers', { method: 'GET', path, delay: 'hold' })) as { id: number };
  // Listening starts before the app is opened, or the request could be over before anyone waits
  // for it.
  const asked = page.waitForRequest((request) => request.url().includes(path));
  await open({ as: 'par-4', child: '40001', links: 'on', link: ASHA.link });
  await skipSplash(page);
  // The promise is kept and not awaited: the answer is held, so waiting here would hang the test.
  const answered = (await asked).response();
  const openFor = (child: string) =>
    page.evaluate((link) => window.device?.openLink(link), `pendra:///timeline?apid=${child}`);
  await openFor('40002');
  await expect(page.getByText('TODAY', { exact: true })).toBeVisible();
  // Released while the other child is on show, when a late answer could land with the wrong one.
  await control(`answers/${held.id}`, undefined, 'DELETE');
  await answered;
  // Eight empty days for 40002; had the late sheet slipped in, there would be seven. For 40001
  // seven is right, since one of its eight days holds the sheet.
  await expect(page.getByText('No activity for the day!')).toHaveCount(8);
  await openFor('40001');
  await expect(button(page, /^18\. Fractions/)).toBeVisible();
  await expect(page.getByText('No activity for the day!')).toHaveCount(7);
});

// The same walk on two sizes, since a taller screen takes more empty days to fill. Viewport
// options hold for a whole describe, so each size has its own.
for (const [device, viewport] of [
  ['a phone', { width: 390, height: 844 }],
  ['a tablet', { width: 1024, height: 1366 }],
] as const)
  test.describe(`on ${device}`, () => {
    test.use({ viewport });
    test('quiet weeks lead on to older ones', async ({ open, page, control }) => {
      const card_data = { accuracy: '90%', node_status: 'COMPLETED', worksheet_name: 'Halves', sheet_rewards: [] };
      const groups = {
        group_type: 'HW',
        group_id: 'hw',
        sub_group_id: 'blk-17',
        program_id: '31',
        achievement_ids: [],
      };
      const log = { card_type: 'WORKSHEET', ...groups, card_data };
      // On the thirteenth of November.
      await control('state', { timeline: { '90401': [{ at: 1_794_571_200, log }] } }, 'PATCH');
      await control('state', { timeline_visited: { '90401': true } }, 'PATCH');
      await open({ as: 'par-4', child: '40001', links: 'on', link: ASHA.link });
      await skipSplash(page);
      await expect(page.getByText('No activity for the day!').first()).toBeVisible();
      // The sheet lies sixty days before 12 January with nothing in between, so the list must go
      // on asking for older weeks though it gets empty ones. The point 195, 500 is inside both
      // viewports.
      await page.mouse.move(195, 500);
      await expect(async () => {
        await page.mouse.wheel(0, 500);
        await expect(page.getByText('13 NOV, FRI')).toBeVisible({ timeout: 1 });
      }).toPass({ intervals: [50] });
    });
  });
