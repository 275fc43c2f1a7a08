/*
 * Drives the booking of a free class from the first press to the class itself: form, phone check,
 * calendar, teacher, moving the class and the links that lead there. Tests put the family's state
 * in place with `control`, open the app, and then mostly use `openForm`, `pickTime` and `fill` to
 * reach a form ready to send. Prepared answers add delays, refusals and lost connections at the
 * step under test. The outcome is checked on the screen and in the logs of requests and device
 * calls, because a double booking would not show on the screen. Dates are reckoned from `NOON`, so
 * weekdays and times in the expectations are fixed.
 */
import type { Page } from '@playwright/test';
import { argsOf, button, expectMessage, skipSplash } from './calls.ts';
import { expect, NOON, test } from './test.ts';

const CHILD = '/api/v1.3/students/st-102/';
/**
 * This matches any PATCH of the child's record, not only a booking. Saving the calendar mark or
 * the promise to come goes to the same path, so an answer with `times: 1` must be set just before
 * the request it is meant for.
 */
const BOOK = { method: 'PATCH', path: CHILD };
const back = (page: Page) => page.evaluate(() => window.device?.back());
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name });
const title = (page: Page) => page.getByRole('heading', { name: 'Book a free class' });
const submit = (page: Page) => button(page, 'Submit');

async function openForm(page: Page) {
  await skipSplash(page);
  // The press is doubled on purpose. `title` has to find a single heading, so a second form on top
  // of the first would fail the next line.
  await button(page, 'Book a Free Class').dblclick();
  await expect(title(page)).toBeVisible();
}

/** The first free time of the second free day. */
async function pickTime(page: Page, time = /09:30 am/) {
  await button(page, /^Day/).click();
  // The clock starts on Tuesday, 12 January 2027, which makes this Thursday the 14th. Later
  // expectations such as "Thu, 14 Jan, 9:30 am" rest on it.
  await button(page, /^Thu/).first().click();
  await button(page, time).click();
  // The sheet must have closed, or it could still lie over the fields that are filled next.
  await expect(page.getByText('Select a time')).toHaveCount(0);
}

async function fill(page: Page) {
  await pickTime(page);
  await field(page, 'School').fill('elm');
  // Moves the page's clock on by 200 ms, so that a search waiting for a pause in the typing starts
  // without real waiting.
  await page.clock.runFor(200);
  await button(page, /Elm Park Primary, York/).click();
  // The field takes the full address only once the suggestion has been accepted, so this holds
  // `fill` back until the school is really chosen.
  await expect(field(page, 'School')).toHaveValue('Elm Park Primary, York, UK');
  // The answer Yes is what later appears as `device_availability: true` in the booking.
  await page.getByRole('radio', { name: 'Yes' }).click();
}

/**
 * The child's path receives other changes as well, so bookings are told apart by their action.
 * Failed attempts count too: a booking refused with 400 is still in the list. A request without a
 * body is passed over.
 */
const booked = async (requests: (path: string) => Promise<{ method?: string; status: number; body: unknown }[]>) =>
  (await requests(CHILD)).filter(({ body }) => (body as { action?: string })?.action === 'demo_slot_booked');

test('a class is booked in one go, however often the buttons are pressed', async ({
  open,
  page,
  control,
  requests,
}) => {
  // The delay keeps the first booking on its way while the second press of the double click
  // arrives.
  await control('answers', { ...BOOK, delay: 300 });
  await open({ as: 'par-1', child: 'st-102' });
  await openForm(page);
  await expect(submit(page)).toBeDisabled();
  await fill(page);
  await submit(page).dblclick();
  await expect(page.getByText('Math class booked!')).toBeVisible();
  await back(page);
  // Back from the confirmation must not lead to the form again, where the same class could be sent
  // once more.
  await expect(page.getByText('Submit')).toHaveCount(0);
  // Called without a path, `requests` gives the whole log. Asking for a class and booking it are
  // separate actions, and after two double presses each may be there only once.
  const asked = (await requests()).filter(({ body }) => body?.action === 'request_a_demo');
  expect(asked).toHaveLength(1);
  const sent = await booked(requests);
  expect(sent).toHaveLength(1);
  expect(sent[0]?.body).toMatchObject({
    product: 'MTH_ONLINE_WT_TCHR',
    school_name: 'Elm Park Primary, York, UK',
    google_api_info: { placeId: expect.any(String), gmaps: { name: 'Elm Park Primary' } },
    device_availability: true,
    app_user_device: { deviceType: 'Handset' },
    demo_product_fields_map: { is_rescheduled: false },
  });
});

test('a taken time and a lost answer cost nothing that was typed, and book once', async ({
  open,
  page,
  control,
  requests,
}) => {
  await open({ as: 'par-1', child: 'st-102' });
  await openForm(page);
  await fill(page);
  // Set after the form is filled and for one request only, so that it meets the first press on
  // Submit and leaves the next one alone.
  await control('answers', { ...BOOK, status: 400, body: { message: 'Slot taken' }, times: 1 });
  await submit(page).click();
  await expect(page.getByText('Slot taken')).toBeVisible();
  await expect(field(page, 'School')).toHaveValue('Elm Park Primary, York, UK');

  // Only the time is chosen again. The day and the other fields must have outlived the refusal.
  await button(page, /^Time/).click();
  await button(page, /12:00 pm/).click();
  // Here the connection is lost after the request instead of before it, so the app can't tell from
  // the failure whether the class was booked.
  await control('answers', { ...BOOK, drop: 'after', times: 1 });
  await submit(page).click();
  await expect(submit(page)).toBeEnabled();
  await submit(page).click();
  await expect(page.getByText('Math class booked!')).toBeVisible();
  // Submit was pressed three times, but only two booking requests may be in the log. The press
  // after the lost answer must end in the confirmation without adding a third.
  expect(await booked(requests)).toHaveLength(2);
});

/**
 * Maths can't be scheduled any more and its class lies in the past; the time is in seconds and
 * falls in 2023, well before `NOON`. Coding is what remains to be booked.
 */
const MATHS_TAKEN = [
  { product: 'MTH_ONLINE_WT_TCHR', can_schedule: false, device_availability: true, last_demoed_on: 1_700_000_000 },
  { product: 'CODING', can_schedule: true },
];

test('after a missed maths class the form says that it books coding, and a message what was booked', async ({
  open,
  page,
  control,
  requests,
}) => {
  await control('state', { students: { 'st-102': { products: MATHS_TAKEN } } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-102' });
  await openForm(page);
  await expect(page.getByText('This is for a free coding class.')).toBeVisible();
  await fill(page);
  await submit(page).click();
  await expectMessage(page, 'The coding class is booked for Thu, 14 Jan, 9:30 am');
  // Comparing the whole list checks two things at once: there was one booking, and it was for
  // coding.
  expect((await booked(requests)).map(({ body }) => body)).toEqual([expect.objectContaining({ product: 'CODING' })]);
});

test('another child’s times are awaited behind a rocket, the fields stay, and there is a way back', async ({
  open,
  page,
  control,
}) => {
  // The sister is a copy of the child's record under another id and name. It is read before the
  // state is changed, so she doesn't get the products with maths taken.
  const sister = { ...((await control('state')) as { students: Record<string, object> }).students['st-102'] };
  const students = { 'st-102': { products: MATHS_TAKEN }, 'st-103': { ...sister, id: 'st-103', name: 'Cara Rao' } };
  await control('state', { students }, 'PATCH');
  await open({ as: 'par-1', child: 'st-102' });
  await openForm(page);
  await field(page, 'Parent name').fill('Maya R');
  const times = '/api/v1.3/parents/par-1/students/st-103/demo-slots/';
  // The two seconds give the loading sign time to be seen, and the empty list means that no time
  // is free for her. It must be in place before she is chosen, since that choice asks for the
  // times.
  await control('answers', { method: 'GET', path: times, body: [], delay: 2000 });
  await button(page, /^Child name/).click();
  await page.getByRole('button', { name: /Cara/ }).click();
  await expect(page.getByLabel('Loading')).toBeVisible();
  await expect(button(page, /^Child name/)).toContainText('Cara');
  // The name was typed before the child was changed, so it shows that the form was kept and not
  // built anew.
  await expect(field(page, 'Parent name')).toHaveValue('Maya R');
  await button(page, /^Day/).click();
  await expect(page.getByText('All slots booked!')).toBeVisible();
  await back(page);
  await button(page, /^Child name/).click();
  await page.getByRole('button', { name: /^Ben Rao/ }).click();
  await expect(button(page, /^Child name/)).toContainText('Ben');
});

test('a new number is checked on the way, and the right code books', async ({ open, page, control, requests }) => {
  await control('state', { parents: { 'par-1': { is_phone_verified: false } } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-102' });
  await openForm(page);
  await fill(page);
  await field(page, 'Mobile number').fill('7400999888');
  await submit(page).click();
  // The exact match is needed because "Country code" contains the same word and would be found as
  // well.
  const code = page.getByLabel('Code', { exact: true });
  // No button is pressed after the code. Filling in the fourth digit is enough to have it checked,
  // here with a wrong code and further down with the right one.
  await code.fill('9999');
  await expect(page.getByText('Invalid code!')).toBeVisible();
  await button(page, '+44 7400999888, change').click();
  await expect(code).toHaveCount(0);
  await expect(field(page, 'School')).toHaveValue('Elm Park Primary, York, UK');
  // Up to here a form was sent and a code refused. Neither may have booked anything, since the
  // number has to be confirmed first.
  expect(await booked(requests)).toHaveLength(0);

  await button(page, 'Country code, +44').click();
  await page.getByLabel('Search').fill('france');
  await page.getByRole('radio', { name: 'France' }).click();
  // The service's answer is made to carry the full French number, country code included, while
  // only the part after +33 is typed into the field.
  await control('answers', { method: 'PATCH', path: '/api/v1.3/parents/par-1/', merge: { phone: '+33612345678' } });
  await field(page, 'Mobile number').fill('612345678');
  await submit(page).click();
  await code.fill('1234');
  await expect(page.getByText('Math class booked!')).toBeVisible();
  expect(await booked(requests)).toHaveLength(1);
});

test('a number costs nothing that was typed while the line is down, and no code when the service knows it', async ({
  open,
  page,
  control,
  requests,
}) => {
  const change = { method: 'PATCH', path: '/api/v1.3/parents/par-1/' };
  await control('state', { parents: { 'par-1': { is_phone_verified: false } } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-102' });
  await openForm(page);
  await fill(page);
  await field(page, 'Mobile number').fill('7400999888');
  // This connection fails before the service is reached, and only once. It concerns the parent's
  // record, so the booking hasn't been tried yet when the message appears.
  await control('answers', { ...change, drop: 'before', times: 1 });
  await submit(page).click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await expect(field(page, 'Mobile number')).toHaveValue('7400999888');
  await expect(field(page, 'School')).toHaveValue('Elm Park Primary, York, UK');

  // The answer now says that the number is already verified. The same press on Submit must then go
  // straight on to the booking, with no code in between.
  await control('answers', { ...change, merge: { is_phone_verified: true } });
  await submit(page).click();
  await expect(page.getByText('Math class booked!')).toBeVisible();
  expect(await booked(requests)).toHaveLength(1);
});

test('who leaves is asked once, and a session that ends asks nothing', async ({ open, page, control }) => {
  await open({ as: 'par-1', child: 'st-102' });
  await openForm(page);
  await back(page);
  // Staying must close the question for good. The next line would find it if it came back by
  // itself.
  await button(page, 'Stay back').click();
  await expect(button(page, 'Stay back')).toHaveCount(0);
  await button(page, 'Back').click();
  await button(page, 'Yes, exit').click();
  await expect(title(page)).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Learn' })).toBeVisible();

  await button(page, 'Book a Free Class').click();
  await fill(page);
  // The session ends while the form is filled in, so it is the press on Submit that finds out. The
  // form must then go together with the tabs, without the question that guards unsaved fields.
  await control('session', { expire: 'both' });
  await submit(page).click();
  await expect(title(page)).toHaveCount(0);
  await expect(page.getByRole('tab')).toHaveCount(0);
  await expect(button(page, 'Stay back')).toHaveCount(0);
});

test('who leaves while the class is being booked finds it on the learn tab', async ({ open, page, control }) => {
  await control('answers', { ...BOOK, delay: 1500 });
  await open({ as: 'par-1', child: 'st-102' });
  await openForm(page);
  await fill(page);
  await submit(page).click();
  // The disabled button shows that the booking is on its way. Going back earlier would be leaving
  // an unsent form, which asks a question first.
  await expect(submit(page)).toBeDisabled();
  await back(page);
  await expect(title(page)).toHaveCount(0);
  await expect(page.getByText('Math class booked!')).toBeVisible();
});

test('a family in the US answers a few questions first, and books at an address of its own', async ({
  open,
  page,
  control,
  requests,
}) => {
  await control('state', { students: { 'st-301': { demo_laptop_qualifier: false } } }, 'PATCH');
  // The id in the link is a path and belongs to no child of this family. The form has to open for
  // Leo, as if no child had been named.
  await open({ as: 'par-3', child: 'st-301', links: 'on', link: 'pendra:///demo-form?studentId=../../parents/par-1' });
  await skipSplash(page);
  await expect(button(page, /Child name, Leo/)).toBeVisible();
  await pickTime(page);
  // The times have been asked for by now, so the log holds the requests that an id from the link
  // could have ended up in. Neither a path nor a query may contain it.
  expect((await requests()).filter(({ path, query }) => /par-1/.test(path + JSON.stringify(query)))).toEqual([]);

  await open({ as: 'par-3', child: 'st-301' });
  await skipSplash(page);
  await button(page, 'Book a Free Class').click();
  const questions = page.frameLocator('iframe[title^="A few questions"]');
  // The questions run in a frame that talks to the app by messages. Other messages must not be
  // taken for the end of the questions; only Done brings the form.
  for (const odd of ['Another message', 'A text']) await questions.getByRole('button', { name: odd }).click();
  await expect(title(page)).toHaveCount(0);
  await questions.getByRole('button', { name: 'Done' }).click();
  await expect(title(page)).toBeVisible();
  await expect(button(page, /Child name, Leo/)).toBeVisible();
  await pickTime(page);
  // No suggestion is picked here. For this family the typed text must be enough to send the form.
  await field(page, 'School').fill('Elm Park');
  // Nobody has asked for a laptop.
  await control('answers', { method: 'PATCH', path: '/api/v1.3/orva/parent-student/', delay: 1500 });
  await submit(page).click();
  await expect(submit(page)).toBeDisabled();
  // Who leaves now has done the sums, and booked.
  await back(page);
  await expect(page.getByText('Math class booked!')).toBeVisible();
  // `booked` looks only at the path of `st-102`, so this family's booking is searched for in the
  // whole log. Whatever follows the first match lands in `more`, which has to be empty.
  const [sent, ...more] = (await requests()).filter(({ body }) => body?.action === 'demo_slot_booked');
  expect(more).toEqual([]);
  expect(sent?.path).toBe('/api/v1.3/orva/parent-student/');
  // The time in `demo_info` is compared with the timestamp of the same body, so the two can't
  // drift apart. The phone is sent in two parts, the country code separate from the number.
  expect(sent?.body).toMatchObject({
    student_id: 'st-301',
    parent_user_id: 'par-3',
    assessment_id: 'as-5',
    device_availability: true,
    demo_info: { time: sent?.body.demo_timestamp, timezone: 'Europe/London' },
    phone: '2025550143',
    country_code: '1',
  });
});

test('when the keyboard has gone beneath a sheet, the form has the whole screen again', async ({ open, page }) => {
  await open({ as: 'par-1', child: 'st-102', links: 'on', link: 'pendra:///demo-form' });
  await skipSplash(page);
  // The upper edge of Submit stands for the height of the form: it moves when the keyboard takes
  // room and must return to the same value.
  const end = async () => (await submit(page).boundingBox())?.y;
  await expect(submit(page)).toBeVisible();
  const before = await end();
  await page.evaluate(() => window.device?.keyboard(336));
  await expect.poll(end).not.toBe(before);
  await button(page, /Child name, Ben/).click();
  await expect(page.getByText('Select a child')).toBeVisible();
  // The keyboard goes while the sheet covers the form. The form has to take note all the same, or
  // it would keep the smaller height after the sheet is closed.
  await page.evaluate(() => window.device?.keyboard(0));
  await back(page);
  await expect.poll(end).toBe(before);
});

/**
 * A booked class can be moved but not booked again.
 */
const BOOKED = { can_schedule: false, device_availability: true, can_reschedule: true };
/**
 * The service counts in seconds, hence the division by 1000. For 26 hours, 93,600 seconds are
 * added to noon on Tuesday, which gives Wednesday, 2 pm.
 */
const inHours = (hours: number) => NOON.getTime() / 1000 + 3600 * hours;
/** The free maths class is so many hours away. */
const bookedIn = (hours: number) => [
  { product: 'MTH_ONLINE_WT_TCHR', ...BOOKED, last_demoed_on: inHours(hours) },
  { product: 'CODING' },
];

test('a class is in the calendar once, though the service hears of it at the second try', async ({
  open,
  page,
  control,
  requests,
}) => {
  const products = bookedIn(26);
  await control('state', { students: { 'st-102': { products } } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-102' });
  await skipSplash(page);
  // Only the first report to the service fails, after the event has been saved in the phone's
  // calendar.
  await control('answers', { ...BOOK, status: 500, times: 1 });
  await button(page, 'Add to Calendar').last().click();
  await button(page, 'Save').click();
  await expectMessage(page, 'Something went wrong');
  // Save isn't pressed this time. The event is already in the calendar, so the second press only
  // tells the service again: one calendar entry, two requests.
  await button(page, 'Add to Calendar').last().click();
  await expect(button(page, 'Add to Calendar')).toHaveCount(0);
  expect(await argsOf(page, 'calendar.add')).toHaveLength(1);
  expect((await requests(CHILD)).filter(({ body }) => body?.demo_product_fields_map)).toHaveLength(2);
});

test('the family meets its teacher, says that it will come, and moves the class after all', async ({
  open,
  page,
  control,
  requests,
}) => {
  const products = bookedIn(26);
  await control('state', { students: { 'st-102': { products } } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-102' });
  await skipSplash(page);
  // The slow answer belongs to the request for messages. It keeps that one open while the calendar
  // is tried, so the two must not block each other.
  await control('answers', { ...BOOK, delay: 1000, times: 1 });
  await button(page, 'Get WhatsApp updates').last().dblclick();
  // It doesn't wait for the messages.
  await button(page, 'Add to Calendar').last().click();
  // Cancelling the calendar must report nothing and leave the button in place for another try,
  // which follows below.
  await button(page, 'Cancel').click();
  await expect(button(page, 'Get WhatsApp updates')).toHaveCount(0);
  // The teacher is named while the app is open, and is seen once the next change has been saved.
  await control('demo-teacher', { child: 'st-102' });
  await button(page, 'Add to Calendar').last().click();
  await button(page, 'Save').click();
  await expect(page.getByText('meet Priya!')).toBeVisible();

  await control('answers', { ...BOOK, status: 500, times: 1 });
  await button(page, 'I’ll be there!').click();
  await expectMessage(page, 'Something went wrong');
  await button(page, 'I’ll be there!').dblclick();
  await expect(button(page, 'I’ll be there!')).toHaveCount(0);
  // The changes carry their content under two different keys, so either is taken, and requests
  // with neither are dropped. The list then shows the order: one entry for the double press on
  // messages, none for the cancelled calendar, and two for the promise to come, the failed one and
  // its repeat.
  const told = (await requests(CHILD)).map(({ body }) => body?.attributes ?? body?.demo_product_fields_map);
  expect(told.filter(Boolean)).toEqual([
    { get_whatsapp_notification: true },
    { added_to_calendar: true },
    { rsvp_status: true },
    { rsvp_status: true },
  ]);

  await button(page, 'About Me').click();
  await expect(page.getByText('1240 classes taken')).toBeVisible();
  await button(page, 'See More').click();
  await expect(button(page, 'See Less')).toBeVisible();
  await button(page, 'Know more').click();
  await expect(page.getByText('Tovalen Certified Expert?')).toBeVisible();
  // The first step back closes only the explanation. The teacher's page stays, and its own Back
  // button is needed to leave it.
  await back(page);
  await expect(page.getByText('Tovalen Certified Expert?')).toHaveCount(0);
  await button(page, 'Back').click();

  await button(page, 'Reschedule Options').click();
  await button(page, 'Reschedule Class').click();
  await expect(page.getByText(/was so excited to take Ben’s class!/)).toBeVisible();
  await button(page, 'Reschedule Anyway').click();
  await expect(title(page)).toBeVisible();
  // A class that moves belongs to one child, so the name is a locked text field here and not the
  // button that opens the choice of children.
  await expect(field(page, 'Child name')).not.toBeEditable();
  await fill(page);
  await submit(page).click();
  // The teacher is already known, so either the confirmation or the teacher's greeting may follow.
  await expect(page.getByText('Math class booked!').or(page.getByText('meet Priya!'))).toBeVisible();
  expect((await booked(requests)).at(-1)?.body).toMatchObject({ demo_product_fields_map: { is_rescheduled: true } });
  const events = (await argsOf<[string]>(page, 'engagement.event')).map(([name]) => name);
  // The pattern would also catch an event for a first booking, so the list proves that the move
  // was reported once and only as a move.
  expect(events.filter((name) => /SCHEDULED$/.test(name))).toEqual(['DEMO_RESCHEDULED']);
});

test('for Sam, right after a restart, the form of a class that moves fills itself', async ({
  open,
  page,
  control,
  requests,
}) => {
  const products = bookedIn(26);
  await control('state', { students: { 'st-301': { products } } }, 'PATCH');
  await open({ as: 'par-3', child: 'st-301' });
  await skipSplash(page);
  const ask = async () => {
    await button(page, 'Reschedule Options').click();
    await button(page, 'Reschedule Class').click();
  };
  await ask();
  await button(page, 'No').click();
  await expect(page.getByText(/are you sure you want to reschedule/)).toHaveCount(0);
  // Saying No must leave no trace at the service, so there may be no PATCH of any kind up to here.
  expect((await requests()).filter(({ method }) => method === 'PATCH')).toEqual([]);
  await ask();
  await button(page, 'Yes').click();
  await expect(field(page, 'Child name')).toHaveValue('Leo');
  await pickTime(page);
});

test('the form of a class that moves, left open and opened again, offers no time that is over', async ({
  open,
  page,
  control,
}) => {
  // The service's clock and the page's are moved together. If only one moved, the two would
  // disagree about which times are over. From Tuesday noon, 46 hours lead to Thursday, 10 am, and
  // 14 more to midnight on Friday.
  const later = async (now: string, hours: number) => {
    await control('clock', { now });
    await page.clock.fastForward(hours * 3600_000);
  };
  // With 200 hours to go, the class is still ahead after both jumps, so it can be moved all the
  // way through.
  const products = bookedIn(200);
  await control('state', { students: { 'st-301': { products } } }, 'PATCH');
  await open({ as: 'par-3', child: 'st-301' });
  await skipSplash(page);
  const move = async () => {
    await button(page, 'Reschedule Options').click();
    await button(page, 'Reschedule Class').click();
    await button(page, 'Yes').click();
  };
  await move();
  await pickTime(page);
  // New days have new times, as soon as there is a network.
  await control('answers', { method: 'GET', path: '/api/v1.3/parents/*/students/*/demo-slots/', drop: 'before' });
  await later('2027-01-14T10:00Z', 46);
  // The chosen 9:30 is half an hour past at 10 am. As no new times can be loaded, the form has to
  // find this out from the ones it holds, and still offer 12 pm.
  await expect(page.getByText('Already booked! Please pick another time.')).toBeVisible();
  await button(page, /^Time/).click();
  await expect(button(page, /12:00 pm/)).toBeVisible();
  await expect(button(page, /09:30 am/)).toHaveCount(0);
  // The day ends while the sheet is open.
  await later('2027-01-15T00:00Z', 14);
  // With Thursday over there is no time left to show for it, so the sheet has to fall back to the
  // choice of a day, now without Thursday.
  await expect(page.getByText('Select a day')).toBeVisible();
  await expect(button(page, /^Thu 14/)).toHaveCount(0);
  await expect(button(page, /^Fri 15/)).toBeVisible();
});

test('with a class booked nobody is invited to another, and who follows a link all the same reads why', async ({
  open,
  page,
  control,
}) => {
  // Coding could still be booked as far as the service is concerned. The booked maths class alone
  // must be enough to take the invitation away, on this tab and on the others tried.
  const products = [
    { product: 'MTH_ONLINE_WT_TCHR', ...BOOKED, last_demoed_on: inHours(26) },
    { product: 'CODING', can_schedule: true },
  ];
  await control('state', { students: { 'st-102': { products }, 'st-301': { products } } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-102', links: 'on' });
  await skipSplash(page);
  await expect(page.getByText('Math Class on Wed, 2:00 pm')).toBeVisible();
  await page.getByRole('tab', { name: 'Wins' }).click();
  await expect(page.getByText('You have no belts earned')).toBeVisible();
  await expect(button(page, 'Book a Free Class')).toHaveCount(0);

  // The link arrives while the app is running. Instead of the form, the family reads how each
  // child stands: 26 hours count as one day.
  await page.evaluate(() => window.device?.openLink('pendra:///demo-form'));
  await expect(page.getByText('Asha: Enrolled in classes\nBen: 1 day to your Math class, Wed, 13 Jan')).toBeVisible();
  await expect(submit(page)).toHaveCount(0);
  // There is nothing to lose.
  await back(page);
  await expect(title(page)).toHaveCount(0);

  // The assessment isn't gone through for nothing.
  await open({ as: 'par-3', child: 'st-301', links: 'on', link: 'pendra:///orva-screen' });
  await skipSplash(page);
  await expect(page.getByText(/^Leo: 1 day to your Math class/)).toBeVisible();
  await back(page);
  await expect(page.getByRole('tab', { name: 'Learn' })).toBeVisible();
});

test.describe('in New York', () => {
  // Noon in UTC is 7 am in New York, so a class one minute later is told as 7:01 am, while the
  // calendar gets 12:01 in UTC.
  test.use({ timezoneId: 'America/New_York' });
  test('a class in a minute is told in the phone’s time, kept in the calendar’s, and stays for its hour', async ({
    open,
    page,
    control,
  }) => {
    // The promise to come is already given, so the teacher's card only asks to put the class in
    // the calendar.
    const math = { product: 'MTH_ONLINE_WT_TCHR', ...BOOKED, rsvp_status: true, last_demoed_on: inHours(0) + 60 };
    await control('state', { students: { 'st-102': { products: [math, { product: 'CODING' }] } } }, 'PATCH');
    await control('demo-teacher', { child: 'st-102', teacher: 'Tom' });
    await open({ as: 'par-1', child: 'st-102' });
    await skipSplash(page);
    await expect(page.getByText('He will be taking your Math class today')).toBeVisible();
    await expect(page.getByText('7:01 am', { exact: true })).toBeVisible();
    await expect(page.getByText('Math Class on Tue, 7:01 am')).toBeVisible();
    await button(page, 'Ok Sure!').click();
    await button(page, 'Save').click();
    await expect(button(page, 'Ok Sure!')).toHaveCount(0);
    // If nothing reached the calendar, the default leaves `event` undefined and the comparison
    // fails plainly. The end is expected one hour after the start.
    const [[event] = []] = await argsOf<[{ startDate: string; endDate: string }]>(page, 'calendar.add');
    expect(event).toMatchObject({ startDate: '2027-01-12T12:01:00.000Z', endDate: '2027-01-12T13:01:00.000Z' });

    // Who reads about the teacher is not thrown out when the class begins.
    await button(page, 'About Me').click();
    await expect(page.getByText('Tovalen Certified Expert')).toBeVisible();
    // Ninety seconds carry the page past the start at 12:01. The further second lets timers run
    // that were set during the jump.
    await page.clock.fastForward(90_000);
    await page.clock.runFor(1000);
    await expect(page.getByText('Tovalen Certified Expert')).toBeVisible();
    await button(page, 'Back').click();
    // Who comes late finds the way in, and no question.
    await expect(page.getByText('Login now using the details given below')).toBeVisible();
    await expect(page.getByText('Math Class on Tue, 7:01 am')).toBeVisible();
    await expect(button(page, /^Reschedule|Book a Free Class/)).toHaveCount(0);
    // Another hour passes the end of the class at 13:01. The class and its teacher must then be
    // gone from the screen, and a link to the teacher's page leads to the learn tab.
    await page.clock.fastForward(3600_000);
    await page.clock.runFor(1000);
    await expect(page.getByText(/meet Tom!|Math Class on/)).toHaveCount(0);
    await page.evaluate(() => window.device?.openLink('pendra:///teacher-profile'));
    await expect(page.getByRole('tab', { name: 'Learn', selected: true })).toBeVisible();
    await expect(page.getByText('Tovalen Certified Expert')).toHaveCount(0);
  });
});
