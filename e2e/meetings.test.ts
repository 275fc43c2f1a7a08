/*
 * Takes a parent through the meetings with a teacher and the monthly reports: planning, moving and
 * cancelling a meeting, and reading and rating a report. Screens are mostly reached by links, and
 * `control` sets refusals, delays and lost answers before the press that meets them. The long
 * tests build on their own earlier steps, so their order can't be changed freely: a meeting has to
 * be rescheduled before its banner can vanish, and a report has to be rated before it stops
 * asking. Counts of accepted requests show that double presses send one change.
 */
import type { Page } from '@playwright/test';
import { argsOf, button, expectMessage, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const ASHA = { as: 'par-1', child: 'st-101', links: 'on' } as const;
/**
 * Serves both as the filter for requests and as the base of prepared answers, which spread it and
 * add a status, a delay or a loss.
 */
const CHANGE = { method: 'PATCH', path: '/api/v1.3/ptm/classroom/' };
const FRAME = 'iframe[title="Monthly progress report"]';
const back = (page: Page) => page.evaluate(() => window.device?.back());
const openLink = (page: Page, url: string) => page.evaluate((link) => window.device?.openLink(link), url);

test('a meeting is put into the calendar, moved, and called off', async ({ open, page, control, requests }) => {
  // Refused changes are left out, so the counts below are of changes that took effect.
  const sent = async () => (await requests(CHANGE.path)).filter(({ status }) => status === 200).map(({ body }) => body);
  await open({ ...ASHA, link: 'pendra:///ptm-details' });
  await skipSplash(page);
  await expect(page.getByText('Jan 14, 2027 at 6:30-7:00PM')).toBeVisible();
  await button(page, 'Add to calendar').click();
  await page.getByRole('button', { name: 'Save' }).click();
  // Unpacks the first argument of the first call.
  const [[event]] = (await argsOf<[object]>(page, 'calendar.add')) as [[object]];
  // The same half hour as on the page: 6:30 to 7:00 PM is 18:30 to 19:00 UTC.
  expect(event).toMatchObject({ startDate: '2027-01-14T18:30:00.000Z', endDate: '2027-01-14T19:00:00.000Z' });

  await button(page, 'Reschedule').click();
  const reason = page.getByRole('textbox');
  await expect(reason).toBeFocused();
  await expect(button(page, 'Submit')).toBeDisabled();
  // Typed, not filled in, so that the keys go to the focused box as a parent's would. Of 70
  // letters the first 64 stay.
  await page.keyboard.type('x'.repeat(70));
  await expect(reason).toHaveValue('x'.repeat(64));
  await control('answers', { ...CHANGE, status: 400, body: { message: 'Not now' }, times: 1 });
  await button(page, 'Submit').click();
  await expect(page.getByText('Not now')).toBeVisible();
  // A refusal must not cost the parent the text; the same reason is sent again below.
  await expect(reason).toHaveValue('x'.repeat(64));
  // The delay keeps the first request open while the second press lands.
  await control('answers', { ...CHANGE, delay: 300 });
  await button(page, 'Submit').dblclick();
  await expect(page.getByText('Request Sent!')).toBeVisible();
  const ids = { teacher_classroom_id: 71, student_classroom_id: 72 };
  expect(await sent()).toEqual([{ ...ids, action: 'RESCHEDULE_REQUESTED', reschedule_reason: 'x'.repeat(64) }]);
  await button(page, 'Ok got it!').click();
  await expect(page.getByRole('tab', { name: 'Timeline', selected: true })).toBeVisible();
  // The banner on the timeline follows.
  await expect(page.getByText('Reshedule Requested')).toBeVisible();

  await openLink(page, 'pendra:///ptm-details');
  await expect(page.getByText('Reschedule Requested')).toBeVisible();
  // A meeting can be asked to move once; after that, calling it off is what remains.
  await expect(button(page, 'Reschedule')).toHaveCount(0);
  await button(page, 'Cancel PTM').click();
  await expect(page.getByText('Confirm cancellation')).toBeVisible();
  await control('answers', { ...CHANGE, status: 400, body: { message: 'Not today' }, times: 1 });
  // The same name as the button before: the first press opened the confirmation, this one confirms
  // it.
  await button(page, 'Cancel PTM').click();
  await expect(page.getByText('Not today')).toBeVisible();
  await expect(page.getByText('Confirm cancellation')).toBeVisible();
  await button(page, 'Cancel PTM').dblclick();
  await button(page, 'Show me the report').click();
  await expect(page.getByText('Finds more than one way', { exact: false })).toBeVisible();
  // One rescheduling and one cancellation, in spite of two refusals and two double presses.
  expect(await sent()).toHaveLength(2);
  await back(page);
  await expect(page.getByText('TODAY', { exact: true })).toBeVisible();
  await expect(page.getByText('Reshedule Requested')).toHaveCount(0);
  await openLink(page, 'pendra:///ptm-details');
  await expect(page.getByText('No parent-teacher meeting is planned.')).toBeVisible();

  // Until the teacher plans one, and moves it.
  const plan = (day: string) => {
    // The service counts in seconds, `Date.parse` in milliseconds: 18:30 UTC on 21 January 2027
    // becomes 1800556200.
    const scheduled_on = Date.parse(`${day}T18:30:00Z`) / 1000;
    const upcoming = { id: 502, ...ids, ptm_state: 'SCHEDULED', scheduled_on };
    return control('state', { meetings: { 'enr-101': { upcoming } } }, 'PATCH');
  };
  await back(page);
  await plan('2027-01-21');
  await openLink(page, 'pendra:///ptm-details');
  await expect(page.getByText('Jan 21, 2027 at 6:30-7:00PM')).toHaveCount(2);
  await back(page);
  await plan('2027-01-22');
  // Nothing is opened or pressed after the teacher's move; the passing of a day alone has to bring
  // the new date.
  await page.clock.fastForward('24:00:00');
  await expect(page.getByText('Jan 22, 2027 at 6:30-7:00PM')).toBeVisible();
});

test('a change whose answer got lost is not offered again', async ({ open, page, control }) => {
  await open({ ...ASHA, link: 'pendra:///ptm-details' });
  await skipSplash(page);
  await button(page, 'Reschedule').click();
  await page.getByRole('textbox').fill('We are away');
  // The change is made but its answer never arrives. The rule has no `times`, so the cancellation
  // further down loses its answer as well.
  await control('answers', { ...CHANGE, drop: 'after' });
  await button(page, 'Submit').click();
  // The app has to show the state as the service has it, not offer Submit for a change already
  // made.
  await expect(page.getByText('Reschedule Requested')).toBeVisible();
  await expect(button(page, 'Submit')).toHaveCount(0);

  await back(page);
  await openLink(page, 'pendra:///ptm-details');
  await button(page, 'Cancel PTM').click();
  await expect(page.getByText('Confirm cancellation')).toBeVisible();
  await button(page, 'Cancel PTM').click();
  await expect(page.getByText('No parent-teacher meeting is planned.')).toBeVisible();
  await expect(button(page, 'Cancel PTM')).toHaveCount(0);
});

test('a month with a meeting has the teacher’s report in the list', async ({ open, page }) => {
  await open({ ...ASHA, link: 'pendra:///monthly-reports' });
  await skipSplash(page);
  await expect(page.getByRole('tab', { name: 'Progress, new' })).toHaveCount(0);
  // The teacher's report takes the place of the monthly one for December; November, without a
  // meeting, keeps its own.
  await expect(button(page, 'Monthly Progress, Dec 2026')).toHaveCount(0);
  await button(page, 'PTM, Dec 2026').click();
  await expect(page.getByText('Asha has understood', { exact: false })).toBeVisible();
  // Until a screen has come to rest, a finger may miss its buttons.
  await expect(button(page, 'PTM, Dec 2026')).toBeHidden();
  await button(page, 'Back').click();
  await expect(button(page, 'Monthly Progress, Nov 2026')).toBeVisible();
});

test('January’s report is read, closed and rated, each child’s by itself', async ({
  open,
  page,
  control,
  requests,
}) => {
  const now = new Date('2027-02-10T12:00:00Z');
  // The service and the page need the same date, set before the app opens, or they would disagree
  // on which month was the last.
  await control('reset', { now });
  await page.clock.setSystemTime(now);
  await open({ as: 'par-4', child: '40001', links: 'on', link: 'pendra:///monthly-reports' });
  await skipSplash(page);
  const report = button(page, 'Monthly Progress, Jan 2027');
  const frame = page.frameLocator(FRAME);
  const read = async () => {
    // The page read before slides out for a while.
    await expect(page.locator(FRAME)).toHaveCount(0);
    await report.click();
    await expect(frame.getByText('January 2027')).toBeVisible();
    // The frame's text can be there before the loading sign has gone, and the page is ready when
    // both hold.
    await expect(page.getByLabel('Loading')).toHaveCount(0);
  };
  await read();
  // Closing from within the frame asks for a rating just as the back key does in `rate`.
  await frame.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('Was this report helpful?')).toBeVisible();
  // Declining stores nothing, so the next reading asks again.
  await button(page, 'Cancel').click();

  await control('answers', { method: 'POST', path: '/api/v1.3/feedbacks/', status: 500, times: 1 });
  // Reads the report afresh each time, because a failed rating also ends on the list. Submit stays
  // disabled until stars are chosen, and choosing them moves the focus to the text box.
  const rate = async () => {
    await read();
    await back(page);
    await expect(button(page, 'Submit Rating')).toBeDisabled();
    await page.getByRole('radio', { name: '4 stars' }).click();
    await expect(page.getByRole('textbox')).toBeFocused();
    await page.keyboard.type('Clear');
    await button(page, 'Submit Rating').dblclick();
  };
  await rate();
  await expectMessage(page, 'Problem saving feedback. Please try again.');
  await control('answers', { method: 'POST', path: '/api/v1.3/feedbacks/', delay: 500 });
  await rate();
  // While the rating is on its way, nobody leaves.
  await back(page);
  await expect(page.getByText('Thanks for the feedback!')).toBeVisible();
  // The failed attempt was sent too, so it is filtered out; one entry is left from two double
  // presses.
  const stored = (await requests('/api/v1.3/feedbacks/')).filter(({ status }) => status === 200);
  expect(stored.map(({ body }) => body.feedback)).toEqual([
    { rating: 4, feedback: 'Clear', month: 'JAN', year: '2027' },
  ]);

  await read();
  // The thanks still cover the page's own way out.
  await back(page);
  await expect(report).toBeVisible();
  // Once rated, the report closes without asking.
  await expect(page.getByText('Was this report helpful?')).toHaveCount(0);

  // Without a month a link means the last one; the brother's isn't rated yet.
  await openLink(page, 'pendra:///mpr?apid=40002');
  await expect(frame.getByText('January 2027')).toBeVisible();
  await expect(frame.getByText('Max’s month', { exact: false })).toBeVisible();
  await back(page);
  // The question comes up for the brother although his sibling's report for the same month is
  // rated.
  await expect(page.getByText('Was this report helpful?')).toBeVisible();
});

test('links of no use lead back', async ({ open, page, requests }) => {
  // Includes `selected`, so it matches just while the reports are the open tab.
  const reports = page.getByRole('tab', { name: 'Reports', selected: true });
  await open({ ...ASHA, link: 'pendra:///ptm-report' });
  await skipSplash(page);
  await expect(reports).toBeVisible();
  // Leaves the reports first; otherwise the next check would pass on what the first link had
  // already opened.
  await page.getByRole('tab', { name: 'Play' }).click();
  await expect(reports).toBeHidden();
  await openLink(page, 'pendra:///ptm-report?ptmId=../x');
  await expect(reports).toBeVisible();
  // Matches a path that ends in `ptm/` or `ptm/undefined`, the two shapes a missing id would give.
  // No such request may be sent.
  expect((await requests()).filter(({ path }) => /ptm\/(undefined)?\/?$/.test(path))).toEqual([]);
  // A well-formed link to a report that can't be shown: the parent gets a message and is back
  // among the tabs.
  await openLink(page, 'pendra:///mpr?apid=st-102');
  await expectMessage(page, 'Something went wrong');
  await expect(page.getByRole('tab', { name: 'Play' })).toBeVisible();
});
