/*
 * Checks the Learn tab and the course pages it leads to: loading and repeating, booked classes,
 * questions with answers in frames, links for another child, and pages with little data. `control`
 * changes the service's state or its answers, `requests` shows how often the page asked, and the
 * clock is moved where time matters. Since these pages draw only what is near, sections further
 * down are reached with `scrollTo`, which goes downwards until the text appears.
 */
import type { Page } from '@playwright/test';
import { HERE } from '../service/core/origins.ts';
import { argsOf, button, skipSplash } from './calls.ts';
import { expect, NOON, test } from './test.ts';

const DETAILS = '/api/v1.3/students/st-102/details';
const back = (page: Page) => page.evaluate(() => window.device?.back());
const openLink = (page: Page, path: string) => page.evaluate((to) => window.device?.openLink(`pendra:///${to}`), path);
/** The screens beneath say much of the same. */
const see = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).first();

/** Scrolls until the text is drawn: the page draws only what is near. */
async function scrollTo(page: Page, text: string) {
  const { width = 0, height = 0 } = page.viewportSize() ?? {};
  // The wheel turns what is under the pointer, so the pointer is put over the page first.
  await page.mouse.move(width / 2, height / 3);
  await expect(async () => {
    if (await see(page, text).isVisible()) return;
    // Half a screen at a time, with a short wait after each turn, so a section isn't passed before
    // it has been drawn.
    await page.mouse.wheel(0, height / 2);
    await expect(see(page, text)).toBeVisible({ timeout: 250 });
  }).toPass();
  // What has just scrolled by may be taken out again.
  await expect(() => see(page, text).scrollIntoViewIfNeeded({ timeout: 1000 })).toPass();
}

test('a parent reads, and presses "Retry" when half of the page is missing', async ({
  open,
  page,
  control,
  requests,
}) => {
  // The rule fails only the details of the child; the other requests go through, and the page
  // still has to offer "Retry".
  const { id } = (await control('answers', { method: 'GET', path: DETAILS, status: 500 })) as { id: number };
  await open({ as: 'par-1', child: 'st-102' });
  await skipSplash(page);
  await expect(button(page, 'Retry')).toBeVisible();
  await control(`answers/${id}`, undefined, 'DELETE');
  await button(page, 'Retry').click();
  await expect(see(page, 'Tovalen students outperform\neven their seniors!')).toBeVisible();
  // One request that failed and one that was repeated.
  expect(await requests(DETAILS)).toHaveLength(2);

  await button(page, /outperform/).click();
  await expect(page.getByText('RESULTS OF THE BK STUDY')).toBeVisible();
  await button(page, 'Book a Free Class').last().click();
  await expect(page.getByRole('heading', { name: 'Book a free class' })).toBeVisible();
  await back(page);
  // Leaving the booking form asks for confirmation, and then the study page beneath has to go as
  // well.
  await button(page, 'Yes, exit').click();
  await expect(page.getByText('RESULTS OF THE BK STUDY')).toHaveCount(0);

  await page.getByRole('tab', { name: 'Wins' }).click();
  await page.getByRole('tab', { name: 'Learn' }).click();
  await scrollTo(page, 'FAQs');
  // Still two: changing tabs and scrolling to the end use what has been loaded.
  expect(await requests(DETAILS)).toHaveLength(2);
  // A press on the tab that is already selected takes the page back to its top.
  await page.getByRole('tab', { name: 'Learn' }).click();
  await expect(page.getByText('Master Math with Tovalen’s live classes')).toBeInViewport();
});

test('a picture that the browser has kept has no faint one over it', async ({ open, page }) => {
  // The first visit fetches the pictures, the second finds them in the browser's cache. The check
  // after the loop looks at the second.
  for (const _visit of ['fetches', 'finds']) {
    await open({ as: 'par-1', child: 'st-102' });
    await expect(see(page, 'Book a Free Class')).toBeVisible();
    await page.clock.runFor(1000);
  }
  await expect(page.locator('img[src*=thumbnails]')).toHaveCount(0);
});

test('a booked class takes the top of the page until it is over', async ({ open, page, control }) => {
  // The class starts 120 seconds after NOON; the service counts in seconds.
  const product = { can_schedule: false, device_availability: true, last_demoed_on: NOON.getTime() / 1000 + 120 };
  const products = [{ product: 'MTH_ONLINE_WT_TCHR', ...product }, { product: 'CODING' }];
  await control('state', { students: { 'st-102': { products } } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-102' });
  await skipSplash(page);
  await expect(page.getByText('Math class booked!')).toBeVisible();
  await expect(page.getByText('Class Booked').first()).toBeVisible();
  await expect(page.getByText('Math Class on')).toBeVisible();
  // An hour on, the class is running: it keeps the top of the page, but can't be added to the
  // calendar any more.
  await page.clock.fastForward(3600_000);
  await expect(page.getByText('Math class booked!')).toBeVisible();
  await expect(button(page, 'Add to Calendar')).toHaveCount(0);
  // Together 3750 seconds have been skipped, while start and one hour make 120 + 3600 = 3720. The
  // class is over, and the usual heading returns.
  await page.clock.fastForward(150_000);
  await expect(page.getByText('Master Math with Tovalen’s live classes')).toBeVisible();
  for (const gone of ['Math class booked!', 'Class Booked', 'Math Class on'])
    await expect(page.getByText(gone)).toHaveCount(0);
});

test('answers run no scripts, and their links lead outside or nowhere', async ({ open, page, control }) => {
  // Eighty rows make the answer long, so the text after them shows whether its end can be reached.
  const table = `<table>${'<tr><td>Grade</td><td>Minutes</td></tr>'.repeat(80)}</table>`;
  const faq = [
    { question: 'Script?', answer: `<p id="p">calm</p><script>p.textContent = 'wild'</script>` },
    { question: 'File?', answer: '<a href="file:///etc/hosts">a file</a>' },
    { question: 'Mail?', answer: '<a href="mailto:hello@tovalen.example">a letter</a>' },
    { question: 'Table?', answer: `${table}<p>the end</p>` },
  ];
  await control('state', { learnPages: { home: { faq } } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-102' });
  await skipSplash(page);
  await scrollTo(page, 'FAQs');
  const answer = (question: string) => page.frameLocator(`iframe[title="${question}"]`);
  // The first answer is open without a press; the others are opened by their questions.
  await expect(answer('Script?').getByText('calm')).toBeVisible();
  await button(page, 'File?').click();
  await answer('File?').getByText('a file').click();
  await button(page, 'Mail?').click();
  // Opening one answer closes the one before.
  await expect(page.locator('iframe[title="File?"]')).toHaveCount(0);
  await answer('Mail?').getByText('a letter').click();
  // Exactly one link went out, the letter. The press on the file link left no trace.
  await expect.poll(() => argsOf(page, 'links.open')).toEqual([['mailto:hello@tovalen.example']]);
  await button(page, 'Table?').click();
  await answer('Table?').getByText('the end').scrollIntoViewIfNeeded();
  await expect(answer('Table?').getByText('the end')).toBeInViewport();
});

test('the maths page keeps what was chosen while it is away, and its place when the service changes its mind', async ({
  open,
  page,
  control,
}) => {
  await open({ as: 'par-1', child: 'st-102', links: 'on' });
  await skipSplash(page);
  await button(page, /^Math/).first().click();
  await expect(page.getByText('Give Ben an early math headstart')).toBeVisible();
  await scrollTo(page, 'Simple, transparent pricing');
  await button(page, '3-classes/week').click();
  await expect(page.getByText(/we recommend 3 classes per week/)).toBeVisible();

  // Only the first price option is kept. It stands for 2 classes a week, so the chosen 3 will be
  // gone on return.
  const [option] = ((await control('state')) as { learnPages: { math: { pricing: object[] } } }).learnPages.math
    .pricing;
  await control('state', { learnPages: { math: { pricing: [option] } } }, 'PATCH');
  // The service has changed while the maths page was on screen; another page has to cover it
  // before it looks again.
  await openLink(page, 'learn/coding-course');
  await expect(page.getByText(/coding headstart/)).toBeVisible();
  await back(page);
  // The choice can't be kept when its option no longer exists, so the page falls back to the one
  // that is left.
  await expect(page.getByText(/we recommend 2 classes per week/)).toBeVisible();
  await expect(button(page, '3-classes/week')).toHaveCount(0);
  await back(page);
  await expect(page.getByRole('tab', { name: 'Learn' })).toBeVisible();
});

test('without a network the maths page fails on return, and there is a way back', async ({ open, page, control }) => {
  await open({ as: 'par-1', child: 'st-102', links: 'on', link: 'pendra:///learn/math-course' });
  await skipSplash(page);
  await expect(page.getByText('Give Ben an early math headstart')).toBeVisible();
  await openLink(page, 'learn/coding-course');
  await expect(page.getByText(/coding headstart/)).toBeVisible();
  // The network goes only after both pages have loaded, so it is the return that fails.
  await control('answers', { method: 'GET', path: '*', drop: 'before' });
  await back(page);
  await expect(button(page, 'Retry')).toBeVisible();
  // Old content doesn't stay behind the failure: the page is replaced by the offer to retry.
  await expect(page.getByText('Give Ben an early math headstart')).toHaveCount(0);
  // The message lies over the arrow for half a minute; iPhones have no key for the way back.
  await button(page, 'DISMISS').click();
  await button(page, 'Back').click();
  await expect(page.getByRole('tab', { name: 'Learn' })).toBeVisible();
});

for (const { course, heading } of [
  { course: 'math', heading: 'Give Asha a strong math foundation' },
  { course: 'coding', heading: 'Help Asha master\ncoding as a life-skill' },
])
  test(`a link to the ${course} page of the other child asks nothing about this one`, async ({
    open,
    page,
    requests,
  }) => {
    // `apid` names Asha, st-101, while the app is opened for Ben, st-102.
    const path = `learn/${course}-course?apid=st-101`;
    // DETAILS is the path of st-102, so any entry here means that the page was asked for with the
    // wrong child.
    const asked = async () => (await requests(DETAILS)).filter(({ query }) => query.page === course);
    await open({ as: 'par-1', child: 'st-102', links: 'on', link: `pendra:///${path}` });
    await skipSplash(page);
    await expect(see(page, heading)).toBeVisible();
    expect(await asked()).toEqual([]);

    // The same link a second time, now to an app that is already running with Ben's tab on screen.
    await open({ as: 'par-1', child: 'st-102', links: 'on' });
    await skipSplash(page);
    await expect(page.getByText('Master Math with Tovalen’s live classes')).toBeVisible();
    await openLink(page, path);
    await expect(see(page, heading)).toBeVisible();
    await back(page);
    await expect(page.getByRole('tab', { name: 'Learn' })).toBeVisible();
    // Read after both rounds and after the way back, when Ben's tab is on screen again.
    expect(await asked()).toEqual([]);
  });

test('a coding course may lack almost everything', async ({ open, page, control }) => {
  const name = 'Robots, rockets and everything between 1';
  const curriculum = [{ course_name: name, illustration_url: `${HERE}/pic/none.svg` }];
  // Empty lists and a null stand where the page expects content; only one course with a long name
  // is left.
  const coding = { curriculum, projects: [], pointers: [], pricing: [], faq: [], detailed_curriculum: null };
  await control('state', { learnPages: { coding } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-102', links: 'on', link: 'pendra:///learn/coding-course' });
  await skipSplash(page);
  await scrollTo(page, name);
  // A value that is absent must not be printed as text.
  await expect(page.getByText(/undefined|NaN/)).toHaveCount(0);
  await expect(button(page, 'View Detailed Curriculum')).toHaveCount(0);
  // Moving on to a later section first gives the page the chance to draw what lies between, so the
  // absence of the prices says something.
  await scrollTo(page, 'Don’t just take our word for it');
  await expect(page.getByText('Simple, transparent pricing')).toHaveCount(0);
  await expect(page.getByText('FAQs')).toHaveCount(0);
});

test('the maths page has all its sections, down to the questions', async ({ open, page }) => {
  await open({ as: 'par-1', child: 'st-102', links: 'on', link: 'pendra:///learn/math-course' });
  await skipSplash(page);
  // The order matters: `scrollTo` turns the wheel only downwards, so the texts have to follow each
  // other as on the page.
  for (const text of [
    'Give Ben an early math headstart',
    'Tovalen is the world’s\nleading live-class platform\nfor math skills',
    'Weak foundations don’t last!',
    'School Math',
    'Tovalen has expert\nteachers who care!',
    'Our math curriculum for\nGrade 2',
    'How our math classes work',
    'Progress information\nat your fingertips',
    'Simple, transparent pricing',
    'You can join any time of\nthe year, in any grade!',
    'Meet some of our math aces',
    'Don’t just take our word for it',
    'FAQs',
  ])
    await scrollTo(page, text);
});

test('a machine that is never idle draws the page to its end, too', async ({ open, page }) => {
  // The replacement is in place before the page's own code runs, and never calls back. Drawing
  // that relied on idle time alone would stop here.
  await page.addInitScript(() => {
    window.requestIdleCallback = () => 0;
  });
  await open({ as: 'par-1', child: 'st-102' });
  await skipSplash(page);
  // The questions come last on the page, so reaching them shows that the rest has been drawn
  // without an idle moment.
  await scrollTo(page, 'FAQs');
});
