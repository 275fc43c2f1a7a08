/*
 * Opens the class balance of a child, by way of the account or by a link, and reads the rows of
 * months, their classes and their payments. `month` finds a row by how its name begins, and
 * `roomBelow` measures in the page what can still be scrolled under it. Prepared answers and
 * changed records come before the step that asks for them, and the counted requests show how much
 * the screen fetched.
 */
import type { Page } from '@playwright/test';
import { button, skipSplash, toAccount } from './calls.ts';
import { expect, test } from './test.ts';

const ASHA = { as: 'par-1', child: 'st-101', links: 'on' } as const;
const BALANCE = '/api/v1.3/students/st-101/student-courses-info-v2/';
/**
 * Anchored at the start because the accessible name goes on with amounts and classes that differ
 * from month to month.
 */
const month = (page: Page, name: string) => button(page, new RegExp(`^${name}`));

/** How far one can scroll beyond a row. */
function roomBelow(row: Element) {
  // Runs inside the page through `evaluate`, so it can use nothing from this module.
  const lists = [...document.querySelectorAll('div')].filter((one) => getComputedStyle(one).overflowY === 'auto');
  // Outer elements come before inner ones in document order, so the last match is the innermost
  // list around the row.
  const list = lists.findLast((one) => one.contains(row)) as Element;
  // Where the content ends, in window coordinates. With the top at 100, scrolled by 300 and 900
  // high it is 700; a row ending at 650 then has 50 below it. Scrolling moves both, so the result
  // stays the same.
  const end = list.getBoundingClientRect().top - list.scrollTop + list.scrollHeight;
  return end - row.getBoundingClientRect().bottom;
}

test('a year of classes and payments, back to the enrolment', async ({ open, page, requests }) => {
  await open(ASHA);
  await skipSplash(page);
  await toAccount(page);
  await button(page, 'Class balance & payments').click();
  await expect(page.getByRole('heading', { name: 'Asha', exact: true })).toBeVisible();
  await expect(page.getByText('13 classes left')).toBeVisible();
  await expect(page.getByText('Plan expires on 28 Feb 2027')).toBeVisible();
  await expect(month(page, 'Mar 2026')).toHaveText('Mar 2026£96 PAID4 classes');
  await expect(month(page, 'Feb 2026')).toHaveCount(0);
  // March is the last row, with little but a margin under it: no empty space for months that don't
  // exist.
  expect(await month(page, 'Mar 2026').evaluate(roomBelow)).toBeLessThan(100);
  // 96 and 28; seven held or missed, two that cost nothing.
  await expect(month(page, 'Dec 2026')).toHaveText('Dec 2026£124 PAID7 classes');
  // Two presses at once, however slow the machine is.
  await month(page, 'Dec 2026').evaluate((row: HTMLElement) => {
    row.click();
    row.click();
  });
  // The two presses count as one; taken singly, the second would have closed the month again.
  await expect(page.getByText('25 Dec / 5:30–6:30 PM')).toBeVisible();
  await expect(page.getByText(/Dec \/ 5:30/)).toHaveCount(9);
  await button(page, '£ 96 for 7 classes').click();
  await expect(page.getByText('7 classes purchased')).toBeVisible();
  await expect(page.getByText('£96', { exact: true })).toBeVisible();
  await expect(page.getByText('01 Dec 2026')).toBeVisible();
  // Two requests bring the whole year, and opening a month or a payment asks for nothing more.
  expect(await requests(BALANCE)).toHaveLength(2);
});

test('after a refused half year, "Retry" brings it, and what was open is open', async ({
  open,
  page,
  control,
  requests,
}) => {
  // The query limits the refusal to the request for the older months, so the newer ones arrive and
  // can be opened meanwhile.
  const older = { method: 'GET', path: BALANCE, query: { to_ts: '1785538799' } };
  await control('answers', { ...older, status: 500, delay: 'hold' });
  await open({ ...ASHA, link: 'pendra:///classes-info?student=1' });
  await skipSplash(page);
  // Both requests must be out before December is pressed, so that the month is opened while the
  // older half is still held back.
  await expect.poll(() => requests(BALANCE)).toHaveLength(2);
  await month(page, 'Dec 2026').click();
  // Has to come before 'Retry', or the repeated request would meet the same refusal.
  await control('answers', undefined, 'DELETE');
  await button(page, 'Retry').click();
  await expect(month(page, 'Jul 2026')).toHaveText('Jul 2026£96 PAID7 classes');
  await expect(month(page, 'Jun 2026')).toHaveText('Jun 2026£96 PAID8 classes');
  await expect(month(page, 'Mar 2026')).toHaveText('Mar 2026£96 PAID4 classes');
  await expect(page.getByRole('button', { name: /PAID/ })).toHaveCount(11);
  await expect(page.getByText('25 Dec / 5:30–6:30 PM')).toBeVisible();
});

test('each of two courses has its own months', async ({ open, page }) => {
  await open({ as: 'par-4', child: '40001', links: 'on', link: 'pendra:///classes-info' });
  await skipSplash(page);
  await month(page, 'Jan 2027').click();
  await expect(page.getByText('10 Jan / 4:30–5:30 PM')).toBeVisible();
  await page.getByRole('tab', { name: 'Coding' }).click();
  await expect(page.getByText('5 classes left')).toBeVisible();
  // Both courses have a January 2027. Open in Math, it must be closed here, so what is open can't
  // be kept by month alone.
  await expect(month(page, 'Jan 2027')).toHaveAttribute('aria-expanded', 'false');
  await expect(month(page, 'Aug 2026')).toHaveCount(0);
  await page.getByRole('tab', { name: 'Math' }).click();
  // Coming back finds January still open without another press.
  await expect(page.getByText('10 Jan / 4:30–5:30 PM')).toBeVisible();
  await expect(month(page, 'Mar 2026')).toHaveText('Mar 2026£56 PAID1 class');
});

test('a child without classes has no balance: the link goes back', async ({ open, page, requests }) => {
  await open({ ...ASHA, link: 'pendra:///classes-info?apid=st-102' });
  await skipSplash(page);
  await expect(page.getByRole('tab', { name: 'Account' })).toBeVisible();
  await expect(page.getByText('classes left')).toHaveCount(0);
  // Looks at the requests of all children by the end of the path, so a balance fetched for the
  // wrong child would show too.
  expect((await requests()).filter(({ path }) => path.endsWith('/student-courses-info-v2/'))).toEqual([]);
});

for (const [when, newest] of [
  ['between classes', '2027-01-10T16:30Z'],
  ['before today', '2026-01-10T16:30Z'],
] as const)
  test(`a year without classes ${when} hides nothing older`, async ({ open, page, control }) => {
    // `Date.parse` gives milliseconds and the records hold seconds: '2027-01-10T16:30Z' becomes
    // 1799598600.
    const at = (time: string) => Date.parse(time) / 1000;
    const lesson = (time: string) => ({
      events_key: at(time),
      instance_of: 'class',
      class_start_ts: at(time),
      class_end_ts: at(time) + 3600,
      is_deductable: true,
    });
    // The two lessons lie more than a year apart in both cases, so at least one whole year between
    // them is empty.
    const events = [newest, '2024-10-02T16:30Z'].map(lesson);
    const math = { course_name: 'math', classes_left: 3, enrolled_on_ts: at('2024-10-01T12:00Z'), events };
    await control('state', { balance: { 'st-101': [math] } }, 'PATCH');
    await open({ ...ASHA, link: 'pendra:///classes-info' });
    await skipSplash(page);
    await expect(page.getByText('3 classes left')).toBeVisible();
    // Puts the mouse over the list, since the wheel acts where the mouse is.
    await page.mouse.move(195, 500);
    // Each round scrolls once and looks for only a millisecond; with the usual timeout the first
    // look would wait in vain instead of scrolling on.
    await expect(async () => {
      await page.mouse.wheel(0, 500);
      await expect(month(page, 'Oct 2024')).toHaveText('Oct 20241 class', { timeout: 1 });
    }).toPass({ intervals: [50] });
  });
