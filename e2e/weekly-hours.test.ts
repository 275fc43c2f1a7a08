/*
 * Sets the start date and weekly hours of a child's two courses and reads what reached the
 * service. The courses come in turn, maths before coding, each with a PATCH to its own path, whose
 * body is compared with the presses made. Two tests let days pass on the page's clock, since a
 * date that could be chosen at first may be over by the time it is sent.
 */
import type { Page } from '@playwright/test';
import { button, expectMessage, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const ALMA = { as: 'par-5', child: 'st-503' } as const;
const MATHS = '/api/v1.3/students/st-503/course/c-55';
const CODING = '/api/v1.3/students/st-503/course/c-56';

const choose = async (page: Page, ...hours: string[]) => {
  for (const hour of hours) await page.getByRole('checkbox', { name: hour, exact: true }).click();
};
/**
 * Seconds, not milliseconds, as the service gets them: noon('2027-01-20') is 1800446400.
 */
const noon = (day: string) => Date.parse(`${day}T12:00Z`) / 1000;

test('two courses get their hours, one after the other; the first only at the second try', async ({
  open,
  page,
  control,
  requests,
}) => {
  const sent = async (path: string) =>
    (await requests(path)).map(({ status, body }) => [status, body.action_data.slot_preferences]);
  await open(ALMA);
  await skipSplash(page);
  await button(page, 'Pick a start date').click();
  const date = page.getByLabel('Date', { exact: true });
  await expect(date).toHaveValue('2027-01-14');
  await date.fill('2027-01-20');
  await button(page, 'OK').click();
  await expect(button(page, 'Start Date, 20/01/2027')).toBeVisible();

  const next = button(page, 'Continue to launching coding classes');
  // One is taken back; the others stay.
  await choose(page, 'Tuesday, 2pm', 'Friday, 1pm', 'Tuesday, 9am', 'Friday, 1pm');
  // The four presses leave two hours, Tuesday 2pm and 9am, because the second press on Friday 1pm
  // undid the first. Two are too few for this course; the third, on Wednesday, enables the button.
  await expect(next).toBeDisabled();
  await choose(page, 'Wednesday, 8pm');
  await control('answers', { method: 'PATCH', path: MATHS, status: 400, body: { message: 'No' }, times: 1 });
  await next.click();
  await expectMessage(page, 'Something went wrong');
  // A refusal must cost nothing that was entered: the three hours and the date are still there for
  // the second try.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(3);
  await expect(button(page, 'Start Date, 20/01/2027')).toBeVisible();
  await next.click();

  await expect(page.getByText('Launch weekly coding classes')).toBeVisible();
  // Tuesday reads [14, 9], the order of the presses, and toEqual minds that order. Friday is empty
  // again but keeps its key, like the other days without hours.
  const day_time_map = { Mon: [], Tue: [14, 9], Wed: [20], Thu: [], Fri: [], Sat: [], Sun: [] };
  const preferences = { start_date: noon('2027-01-20'), day_time_map };
  const [refused, taken] = await sent(MATHS);
  expect([refused?.[0], taken?.[0]]).toEqual([400, 200]);
  for (const [, body] of [refused, taken] as [number, typeof preferences][]) {
    expect(body.day_time_map).toEqual(day_time_map);
    // The day counts, not the second: whatever lies within an hour of noon UTC passes.
    expect(Math.abs(body.start_date - preferences.start_date)).toBeLessThan(3600);
  }

  // Nobody comes back to the course that has been set.
  await button(page, 'Cancel').click();
  await page.evaluate(() => window.device?.back());
  await expect(page.getByText('Math Classes')).toBeVisible();
  await button(page, 'Pick a start date').click();
  await button(page, 'Cancel').click();
  await choose(page, 'Saturday, 10am');
  await button(page, 'Submit').click();
  await expect(page.getByText('All Set!')).toBeVisible();
  expect(await sent(CODING)).toHaveLength(1);
});

test('a form that was left open sends no day that is over', async ({ open, page, requests }) => {
  await open(ALMA);
  await skipSplash(page);
  await button(page, 'Pick a start date').click();
  await page.getByLabel('Date', { exact: true }).fill('2027-01-16');
  await button(page, 'OK').click();
  await choose(page, 'Tuesday, 2pm', 'Wednesday, 8pm');
  // After one day the 16th can still be had. After five the first possible day is the 19th, and
  // the form moves its choice there without a press.
  await page.clock.fastForward(24 * 3600 * 1000);
  await expect(button(page, 'Start Date, 16/01/2027')).toBeVisible();
  await page.clock.fastForward(4 * 24 * 3600 * 1000);
  await button(page, 'Start Date, 19/01/2027').click();
  await expect(page.getByLabel('Date', { exact: true })).toHaveAttribute('min', '2027-01-19');
  await button(page, 'Cancel').click();
  await button(page, 'Continue to launching coding classes').click();
  await expect(page.getByText('Launch weekly coding classes')).toBeVisible();
  const [sent] = await requests(MATHS);
  // With no request the difference is NaN, which is not less than 3600, so a missing PATCH fails
  // here too.
  expect(Math.abs(sent?.body.action_data.slot_preferences.start_date - noon('2027-01-19'))).toBeLessThan(3600);
});

test('an app that was left open offers no day that is over', async ({ open, page, control }) => {
  await open(ALMA);
  await skipSplash(page);
  await page.clock.fastForward(5 * 24 * 3600 * 1000);
  // The service keeps a clock of its own, which fastForward on the page does not touch; both have
  // to stand on the same day.
  await control('clock', { now: '2027-01-17T12:00:00Z' });
  await button(page, 'Pick a start date').click();
  const date = page.getByLabel('Date', { exact: true });
  // Counted from the 17th, the first day is two days off and the last thirty: 19 January and 16
  // February.
  await expect(date).toHaveValue('2027-01-19');
  await expect(date).toHaveAttribute('min', '2027-01-19');
  await expect(date).toHaveAttribute('max', '2027-02-16');
});

test('hours that were stored are not asked for again, though the answer says nothing of them', async ({
  open,
  page,
}) => {
  await open({ ...ALMA, thin: '' });
  await skipSplash(page);
  await button(page, 'Pick a start date').click();
  await button(page, 'Cancel').click();
  await choose(page, 'Tuesday, 2pm');
  await button(page, /^Continue to launching/).click();
  await button(page, 'Cancel').click();
  await choose(page, 'Saturday, 10am');
  await button(page, 'Submit').click();
  await expect(page.getByText('All Set!')).toBeVisible();
  // No form may come back for either course once both are stored.
  await expect(button(page, 'Pick a start date')).toHaveCount(0);
});
