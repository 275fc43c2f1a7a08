/*
 * Plays the moving of classes from the account page: choosing days in a calendar, giving a reason,
 * sending, and reading terms and history. `openCalendar` leads each journey in, once the splash is
 * skipped, and the small helpers read the choice back from the page. The service is made to
 * refuse, fail, lose an answer or change its state between two steps, and its log of requests
 * shows what was really sent.
 */
import type { Page } from '@playwright/test';
import { button, expectMessage, skipSplash, toAccount } from './calls.ts';
import { expect, test } from './test.ts';

const ASHA = { as: 'par-1', child: 'st-101' } as const;
const SLOTS = { method: 'GET', path: '/api/v1.3/students/enr-101/reschedule-slots/' };
const REQUEST = { method: 'POST', path: '/api/v1.3/students/enr-101/student-reschedules/' };
const HISTORY = { method: 'GET', path: '/api/v1.3/students/enr-101/student-reschedules' };
const TERMS = { method: 'GET', path: '/api/v1.3/students/enr-101/student-reschedule-config' };

/**
 * The service counts in seconds, `Date.parse` in milliseconds: 2027-01-25T18:00Z becomes
 * 1800900000.
 */
const at = (time: string) => Date.parse(time) / 1000;
const back = (page: Page) => page.evaluate(() => window.device?.back());
const day = (page: Page, date: string) => button(page, `${date} 2027`);
const tap = (page: Page, date: string) => day(page, date).click();
/**
 * The year in the label keeps other selected elements, such as tabs, out of the count.
 */
const chosen = (page: Page) => page.locator('[aria-selected="true"][aria-label*="2027"]');
/** A course below the calendar, with the number of its chosen classes. */
const units = (page: Page, text: string) => page.getByText(text, { exact: true }).locator('..');

/** Until a screen has come to rest, a finger may miss its buttons. */
const toRest = (page: Page, textBeneath: string) => expect(page.getByText(textBeneath)).toBeHidden();

/**
 * Starts from any place where `toAccount` works, and returns only when the account page beneath is
 * hidden, so that the next tap meets a calendar at rest.
 */
async function openCalendar(page: Page) {
  await toAccount(page);
  await button(page, 'Reschedule class').click();
  await expect(page.getByText('AVAILABLE REQUESTS')).toBeVisible();
  await toRest(page, 'Your children');
}
const openMenu = async (page: Page, item: string) => {
  await button(page, 'More').click();
  await button(page, item).click();
};

test('classes are chosen within their units and moved, also when the first answer is no', async ({
  open,
  page,
  control,
  requests,
}) => {
  const bodies = async () => (await requests(REQUEST.path)).map(({ body }) => body);
  await open(ASHA);
  await skipSplash(page);
  await openCalendar(page);
  await expect(button(page, 'Reschedule')).toBeDisabled();
  await tap(page, '18 January');
  // Math has one unit and 18 January has taken it, so of this day only the Coding class is chosen,
  // and the message tells of the other.
  await tap(page, '25 January');
  await expect(page.getByText('Couldn’t reschedule your Math classes', { exact: false })).toBeVisible();
  // The text of the whole row runs together: the label, a dash, and the number chosen. With
  // nothing chosen the dash stands last, as in `Math (1)-`.
  await expect(units(page, 'Math (1)')).toHaveText('Math (1)-1');
  await expect(units(page, 'Coding (2)')).toHaveText('Coding (2)-1');
  // A second tap gives the day up. Choosing it once more puts Math behind Coding, which is the
  // order expected in `data` below.
  await tap(page, '18 January');
  await expect(units(page, 'Math (1)')).toHaveText('Math (1)-');
  await tap(page, '18 January');
  await expect(chosen(page)).toHaveText(['18', '25']);

  await button(page, 'Reschedule').click();
  const reason = page.getByRole('textbox');
  await expect(reason).toBeFocused();
  await expect(button(page, 'Submit')).toBeDisabled();
  await page.keyboard.type('Exams ');
  // With `times: 1` only the first try is refused. The form must stay open with its text, as the
  // second try sends the same again.
  await control('answers', { ...REQUEST, status: 400, body: { message: 'Too late' }, times: 1 });
  await button(page, 'Submit').click();
  await expectMessage(page, 'Too late');
  await expect(reason).toHaveValue('Exams ');
  // The slow answer keeps the request under way while the second click of the double click
  // arrives.
  await control('answers', { ...REQUEST, delay: 300 });
  await page.clock.fastForward(300);
  await button(page, 'Submit').dblclick();
  await expect(page.getByText('Request Sent!')).toBeVisible();
  const one = { student_id: 'enr-101', type: 'STUDENT_RESCHEDULE', source: 'APP' };
  const coding = { student_course_id: 'c-2', student_slot_id: 'sl-1012', teacher_slot_id: 'ts-2', slot_type: 'SNG' };
  const math = { student_course_id: 'c-1', student_slot_id: 'sl-1011', teacher_slot_id: 'ts-1', slot_type: 'REC' };
  const data = [
    { ...one, ...coding, date: at('2027-01-25T18:00Z') },
    { ...one, ...math, date: at('2027-01-18T16:00Z') },
  ];
  // The reason goes out as typed, with its space at the end.
  const body = { student_service_id: 'st-101', data, reason: 'Exams ' };
  // One body is from the refused try and one from the double click. A third would mean that both
  // clicks had sent.
  expect(await bodies()).toEqual([body, body]);

  await button(page, 'Ok, got it!').click();
  await openCalendar(page);
  // Each moved class has used up a unit: Math went from 1 to 0, Coding from 2 to 1.
  await expect(page.getByText('Math (0)')).toBeVisible();
  await expect(page.getByText('Coding (1)')).toBeVisible();
  await expect(day(page, '18 January')).toBeDisabled();
  await openMenu(page, 'History');
  await page.getByRole('tab', { name: 'Coding' }).click();
  await expect(page.getByText('25 Jan / Mon')).toBeVisible();
  await expect(page.getByText('06:00 PM - 06:45 PM / Coding with Tom Hill')).toBeVisible();
});

test('a request whose answer got lost moves each class once', async ({ open, page, control, requests }) => {
  await open(ASHA);
  await skipSplash(page);
  await openCalendar(page);
  await tap(page, '18 January');
  await button(page, 'Reschedule').click();
  await page.getByRole('textbox').fill('Exams');
  // The loss is limited to one answer, so the second Submit is answered normally.
  await control('answers', { ...REQUEST, drop: 'after', times: 1 });
  await button(page, 'Submit').click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  // Whoever asks again at once is taken for the browser, which does so by itself.
  await page.clock.fastForward(4000);
  await button(page, 'Submit').click();
  await expect(page.getByText('Request Sent!')).toBeVisible();
  // Submit was pressed twice, but the log holds one entry. Paths are compared whole, so reading
  // the history, whose path lacks the final slash, doesn't count here.
  expect(await requests(REQUEST.path)).toHaveLength(1);

  // Back from there the calendar knows, too.
  await back(page);
  // Two steps back: the first leaves the confirmation, the second the form, and the calendar is
  // beneath.
  await back(page);
  await expect(page.getByText('Math (0)')).toBeVisible();
  await expect(chosen(page)).toHaveCount(0);
  await expect(button(page, 'Reschedule')).toBeDisabled();
});

test('a class that the other parent has moved meanwhile is given up, and the rest goes out with what was typed', async ({
  open,
  page,
  control,
  requests,
}) => {
  await open(ASHA);
  await skipSplash(page);
  await openCalendar(page);
  await tap(page, '18 January');
  await tap(page, '25 January');
  await button(page, 'Reschedule').click();
  await page.getByRole('textbox').fill('Exams');
  // The same course and start time that the app is about to send for 18 January, so the request
  // meets a class already moved.
  const moved = [{ student_course_id: 'c-1', class_start_date_time: at('2027-01-18T16:00Z') }];
  await control('state', { reschedules: { 'enr-101': { reschedules: moved } } }, 'PATCH');
  await button(page, 'Submit').click();
  await expectMessage(page, 'This class can’t be moved any more.');
  await back(page);
  await expect(chosen(page)).toHaveText(['25']);
  await expect(day(page, '18 January')).toBeDisabled();
  // The class is no longer chosen, but the unit is still there: the count in brackets stays 1.
  await expect(units(page, 'Math (1)')).toHaveText('Math (1)-');

  await button(page, 'Reschedule').click();
  // The reason outlives leaving the form, so it needn't be typed again for the class that is left.
  await expect(page.getByRole('textbox')).toHaveValue('Exams');
  await button(page, 'Submit').click();
  await expect(page.getByText('Request Sent!')).toBeVisible();
  // The refused request carried both classes, the accepted one only that of 25 January.
  expect((await requests(REQUEST.path)).map(({ body }) => body.data.length)).toEqual([2, 1]);
});

test('who has chosen a class is asked before it is given up', async ({ open, page, control }) => {
  const question = page.getByText('Are you sure you want to');
  await open(ASHA);
  await skipSplash(page);
  await openCalendar(page);
  // With nothing chosen, going back leaves at once and asks nothing.
  await back(page);
  await expect(page.getByText('AVAILABLE REQUESTS')).toHaveCount(0);
  await openCalendar(page);
  await tap(page, '18 January');
  // The device's back and the button on the screen must both ask. They are kept as functions, so
  // that each acts only in its own turn.
  for (const leave of [() => back(page), () => button(page, 'Back').click()]) {
    await leave();
    await expect(question).toBeVisible();
    await button(page, 'Stay back').click();
    await expect(question).toHaveCount(0);
    await expect(chosen(page)).toHaveText(['18']);
  }
  await back(page);
  await button(page, 'Yes,exit').click();
  await expect(page.getByRole('tab', { name: 'Account', selected: true })).toBeVisible();
  await expect(page.getByText('AVAILABLE REQUESTS')).toHaveCount(0);
  await expect(question).toHaveCount(0);

  await openCalendar(page);
  // The choice was given up on leaving, and opening the calendar again doesn't bring it back.
  await expect(chosen(page)).toHaveCount(0);
  await tap(page, '18 January');
  // A class is chosen here on purpose: when the session ends, the way to the first screen must not
  // be held up by the question.
  await control('session', { expire: 'both' });
  await openMenu(page, 'T&C');
  await expect(button(page, 'Lets go!')).toBeVisible();
  await expect(question).toHaveCount(0);
});

test('classes, terms and history fail, and come back', async ({ open, page, control }) => {
  // Fails just once, so that Retry gets the service's own answer.
  const failing = (answer: object) => control('answers', { ...answer, status: 500, times: 1 });
  await open(ASHA);
  await skipSplash(page);
  await toAccount(page);
  await failing(SLOTS);
  await button(page, 'Reschedule class').click();
  await toRest(page, 'Your children');
  await button(page, 'Retry').click();
  await expect(page.getByText('AVAILABLE REQUESTS')).toBeVisible();

  await failing(TERMS);
  await openMenu(page, 'T&C');
  await button(page, 'Retry').click();
  await expect(page.getByText('24 hrs before')).toBeVisible();
  await expect(page.getByText('- 3 months pack: 1 reschedule')).toBeVisible();
  await back(page);
  await failing(HISTORY);
  await openMenu(page, 'History');
  // Retry belongs to the history, which must have covered the calendar before it is clicked.
  await toRest(page, 'AVAILABLE REQUESTS');
  await button(page, 'Retry').click();
  await expect(page.getByText('05:30 PM - 06:15 PM / Math with Priya Nair')).toBeVisible();
});

test('of several children the one is taken who may; each of three courses has its count', async ({ open, page }) => {
  await open({ as: 'par-5', child: 'st-501' });
  await skipSplash(page);
  await toAccount(page);
  await button(page, 'Reschedule class').click();
  // `force` clicks without Playwright's checks that the element can take a click.
  await button(page, /^Hugo Costa/).click({ force: true });
  await button(page, 'Rita Costa / Grade 6').click();
  await toRest(page, 'Your children');
  // One tap chooses all that day's classes which have units: Olympiad and Coding count 1 each, and
  // Maths Grade 6, without a class that day, stays empty.
  await tap(page, '15 January');
  for (const course of ['Olympiad (1)', 'Coding (2)']) await expect(units(page, course)).toHaveText(`${course}-1`);
  await expect(units(page, 'Maths Grade 6 (1)')).toHaveText('Maths Grade 6 (1)-');

  await page.getByRole('checkbox', { name: 'Coding' }).click();
  await expect(page.getByText('Coding (2)')).toHaveCount(0);
  // Without Coding and Math no count is left, that of Olympiad included, and the day tapped before
  // no longer allows a request.
  await page.getByRole('checkbox', { name: 'Math' }).click();
  await expect(page.getByText('AVAILABLE REQUESTS')).toHaveCount(0);
  await expect(button(page, 'Reschedule')).toBeDisabled();
  await openMenu(page, 'History');
  await expect(page.getByText('Kudos to Rita')).toBeVisible();
});

test('a class that has begun is no longer chosen, nor sent', async ({ open, page, control, requests }) => {
  // The service and the page have clocks of their own, and both must be moved to the same moment.
  // From noon on 12 January, 7 days lead to noon on the 19th, 20 hours after the class began.
  const later = async (now: string, days: number) => {
    await control('clock', { now });
    await page.clock.fastForward(days * 24 * 3600_000);
  };
  await open(ASHA);
  await skipSplash(page);
  await openCalendar(page);
  await tap(page, '18 January');
  await button(page, 'Reschedule').click();
  await page.getByRole('textbox').fill('Exams');
  await later('2027-01-19T12:00Z', 7);
  await button(page, 'Submit').click();
  await expectMessage(page, 'A class that has begun can’t be moved any more.');
  // The app itself holds the request back; nothing reached the service.
  expect(await requests(REQUEST.path)).toHaveLength(0);
  await back(page);
  await expect(units(page, 'Math (1)')).toHaveText('Math (1)-');
  await expect(chosen(page)).toHaveCount(0);
  await expect(button(page, 'Reschedule')).toBeDisabled();
});
