/*
 * Checks what the app shows when something changed while it was open: the day, the month, the time
 * zone, the network, or the family's data on the service. The service has a clock of its own,
 * moved through control, and the page has another, moved through page.clock; where a day passes,
 * both have to move, and their order decides what the app can read at its first attempt. The
 * journeys begin on 12 January 2027. Altered or failing answers are laid down before the request
 * that is to meet them, and window.device plays the phone's part.
 */
import type { Page } from '@playwright/test';
import { button, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const ASHA = { as: 'par-1', child: 'st-101' } as const;
const FEED = '/api/v1.3/students/*/feed/';
/**
 * A tab with news has ', new' behind its name, so both 'Progress' and 'Progress, new' are found.
 * The anchors keep 'ND Progress' out.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(`^${name}(, new)?$`) });
const workouts = (page: Page) => page.getByText('10 mins | 3 workouts');
type Control = (path: string, body?: object) => Promise<unknown>;

/** The app is left open, and taken up again at that time. */
async function comeBack(page: Page, control: Control, now: string) {
  await page.evaluate(() => window.device?.background());
  await control('clock', { now });
  // Only the time jumps here. No timers fire, so what a test sees afterwards is the app's answer
  // to coming to the foreground, not to a timer that ran out on the way.
  await page.clock.setSystemTime(now);
  await page.evaluate(() => window.device?.foreground());
}

/**
 * Goes by way of the header's button, whose name holds the current child, so a wrong 'from' finds
 * nothing to click. The wait at the end matters: without it the next step could still act on the
 * screens of the child before.
 */
async function changeChild(page: Page, from: string, to: string) {
  await button(page, `${from}, change child`).click();
  await page.getByRole('radio', { name: new RegExp(`^${to}`) }).click();
  await expect(button(page, `${to}, change child`)).toBeVisible();
}

/** The play tab of a child who has done the day's practice. */
const PRACTISED = [{ card_type: 'PS_SESSION_DETAIL', data: { id: 'ses-9', session_score: 80 } }];

test('what one child has practised yesterday is not taken for today, whoever had the phone', async ({
  open,
  page,
  control,
}) => {
  // Given twice, once for each child, since the star in the path fits both. Reads after that get
  // the service's own feed, with workouts still to do.
  await control('answers', { method: 'GET', path: FEED, body: PRACTISED, times: 2 });
  await open(ASHA);
  await skipSplash(page);
  await tab(page, 'Play').click();
  await expect(page.getByText('SCORE: 80')).toBeVisible();
  await changeChild(page, 'Asha', 'Ben');
  await expect(page.getByText('SCORE: 80')).toBeVisible();

  await comeBack(page, control, '2027-01-13T08:00:00Z');
  await expect(workouts(page)).toBeVisible();
  // Asha was not the child in sight when the day changed, so her feed from yesterday has to be
  // given up on the way back to her as well.
  await changeChild(page, 'Ben', 'Asha');
  await expect(workouts(page)).toBeVisible();
});

test('a practice left open overnight is the new day’s', async ({ open, page, control, requests }) => {
  await open({ ...ASHA, links: 'on', link: 'pendra:///numdojo' });
  await skipSplash(page);
  const planet = button(page, 'Addition: Carry over');
  await expect(planet).toBeVisible();
  await comeBack(page, control, '2027-01-13T08:00:00Z');
  // One read on opening and one on the return. Waiting for the second makes sure that the planet
  // looked at next isn't simply the one from yesterday.
  await expect.poll(async () => (await requests('/api/v1.3/students/st-101/feed/')).length).toBe(2);
  await expect(planet).toBeVisible();
  await page.clock.runFor(500);
  await planet.click();
  // The day is part of the task's id, so a start with yesterday's task would go to another path
  // and this one would have no request.
  const started = '/api/v1.3/student-tasks/task-st-101-2027-01-13-1/';
  // As long as nothing was asked, the last status is undefined and the poll goes on.
  await expect.poll(async () => (await requests(started)).at(-1)?.status).toBe(200);
});

test('who plays at midnight plays on', async ({ open, page, control }) => {
  await open({ ...ASHA, links: 'on', link: 'pendra:///numdojo' });
  await skipSplash(page);
  await expect(button(page, 'Addition: Carry over')).toBeVisible();
  await page.clock.runFor(500);
  await button(page, 'Addition: Carry over').click();
  await page.clock.runFor(1500);
  await button(page, 'Play now').click();
  await expect(page.getByText('1/10')).toBeVisible();
  // The app stays in the foreground this time, so no return can prompt a new read. Midnight is
  // passed by the two clocks alone.
  await control('clock', { now: '2027-01-13T00:01:00Z' });
  await page.clock.setSystemTime('2027-01-13T00:01:00Z');
  // More than a minute of timers is run, which gives a check made once a minute its turn. The
  // first question must still be there afterwards.
  await page.clock.runFor(61_000);
  await expect(page.getByText('1/10')).toBeVisible();
});

test('a phone that lies awake over midnight has a new day', async ({ open, page, control }) => {
  // Good for the first read only; the one after midnight gets the service's own answer.
  await control('answers', { method: 'GET', path: FEED, body: PRACTISED, times: 1 });
  await open({ as: 'par-3', child: 'st-301' });
  await skipSplash(page);
  await tab(page, 'Play').click();
  await expect(page.getByText('SCORE: 80')).toBeVisible();
  await control('clock', { now: '2027-01-13T00:01:00Z' });
  await page.clock.setSystemTime('2027-01-13T00:01:00Z');
  // Nothing but running timers can tell the app of the new day here, as the phone is never put
  // away.
  await page.clock.runFor(61_000);
  // For this child the service's own feed asks for a date of birth, so the button shows that the
  // old score has been replaced.
  await expect(button(page, 'Add Date of Birth')).toBeVisible();
});

test('a streak’s card that was left open tells of the new day', async ({ open, page, control }) => {
  await open(ASHA);
  await skipSplash(page);
  await tab(page, 'Wins').click();
  await button(page, /^Streak/).click();
  await expect(page.getByText('2 days streak!').last()).toBeVisible();
  const path = '/api/v1.3/students/st-101/streak-summary/';
  // Laid down after the card was read, so only the next read meets it. The merge alters two fields
  // and leaves the rest: a current streak of 0 beside a recent one of 2 makes '2 days streak
  // lost!'.
  await control('answers', { method: 'GET', path, merge: { current_streak: 0, most_recent_streak: 2 } });
  // From the 12th to the 14th, so that the whole of the 13th has gone by.
  await comeBack(page, control, '2027-01-14T08:00:00Z');
  await expect(page.getByText('2 days streak lost!').last()).toBeVisible();
});

test('a child who was enrolled meanwhile has her classes, and nobody is taken out of a form', async ({
  open,
  page,
  control,
  requests,
}) => {
  // Changes the child on the service alone. The app can't know of it before it reads the students
  // again.
  const enrol = (enrolled_in_intel: boolean) =>
    control('state', { students: { 'st-101': { enrolled_in_intel } } }, 'PATCH');
  await enrol(false);
  await open(ASHA);
  await skipSplash(page);
  await expect(page.getByText('Master Math with Tovalen’s live classes').first()).toBeVisible();
  await tab(page, 'Progress').click();
  await expect(tab(page, 'Reports')).toHaveCount(0);
  await tab(page, 'Account').click();
  await button(page, 'Edit parent').click();
  // Typed and not saved: this is what a careless refresh would throw away.
  await page.getByLabel('Parent Name').fill('Maya R');
  await enrol(true);
  await comeBack(page, control, '2027-01-13T08:00:00Z');
  // Waits for the one read of the students to be answered. Looking at the field any earlier would
  // prove nothing, as the new data might not have arrived yet.
  await expect.poll(async () => (await requests('/api/v1.3/students/')).map(({ status }) => status)).toEqual([200]);
  await expect(page.getByLabel('Parent Name')).toHaveValue('Maya R');
  // Leaves the form by the phone's own back, after which the tabs may show what the read has
  // brought.
  await page.evaluate(() => window.device?.back());
  await tab(page, 'Progress').click();
  await expect(tab(page, 'Timeline')).toBeVisible();
  // Timeline has joined the tabs, yet it doesn't take the selection to itself.
  await expect(tab(page, 'ND Progress')).toHaveAttribute('aria-selected', 'true');

  // The app is closed, and opened again on another day.
  await enrol(false);
  // Loads the app anew while the browser keeps its storage, so whatever was kept of her classes
  // has to give way to the service's present answer.
  await page.goto('/');
  await skipSplash(page);
  await tab(page, 'Learn').click();
  await expect(page.getByText('Master Math with Tovalen’s live classes').first()).toBeVisible();
});

test('a teacher who was exchanged meanwhile stays in the open chat; the next one is with the new teacher', async ({
  open,
  page,
  control,
  requests,
}) => {
  type Students = { students: { 'st-101': { enrolled_courses: { teacher: object }[] } } };
  const { students } = (await control('state')) as Students;
  // Goes by position: the first course lends its teacher to the opening of the test, the second
  // lends the one who takes over.
  const [maths, coding] = students['st-101'].enrolled_courses;
  // Sends the maths course alone, with the teacher given. First it is maths' own, Priya Nair, then
  // that of coding, Tom Hill, which makes the exchange.
  const teach = (teacher?: object) =>
    control('state', { students: { 'st-101': { enrolled_courses: [{ ...maths, teacher }] } } }, 'PATCH');
  await teach(maths?.teacher);
  await open(ASHA);
  await skipSplash(page);
  await button(page, 'Chat with teacher').click();
  const field = page.getByRole('textbox');
  await field.fill('Asha is ill');
  await teach(coding?.teacher);
  await comeBack(page, control, '2027-01-13T08:00:00Z');
  // The new teacher has reached the app by now, so the draft and the old name below have outlived
  // the read and not merely come before it.
  await expect.poll(async () => (await requests('/api/v1.3/students/')).map(({ status }) => status)).toEqual([200]);
  await expect(field).toHaveValue('Asha is ill');
  // Counts visible names only, so that a screen lying underneath can't add to the number or stand
  // in for the chat.
  await expect(page.getByText('Priya Nair').filter({ visible: true })).toHaveCount(1);
  await page.evaluate(() => window.device?.back());
  // Opening the chat afresh is the moment at which the new teacher takes effect.
  await button(page, 'Chat with teacher').click();
  await expect(page.getByText('Tom Hill').filter({ visible: true })).toHaveCount(1);
});

test('a lost answer leaves neither the old name nor the message in sight', async ({ open, page, control }) => {
  await open(ASHA);
  await skipSplash(page);
  await tab(page, 'Account').click();
  await button(page, 'Edit parent').click();
  await page.getByLabel('Parent Name').fill('Maya Roy');
  // The service stores the name and only its answer is lost. The app sees a failed save and has to
  // find out by reading that it went through.
  await control('answers', { method: 'PATCH', path: '/api/v1.3/parents/par-1/', drop: 'after', times: 1 });
  await button(page, 'Save').click();
  await expect(page.getByRole('alert')).toContainText('Please check your internet connection');
  // The form closes by itself once the name is known to be stored.
  await expect(page.getByText('Maya Roy')).toBeVisible();
  // The message has a longer time to go than the other checks allow for, because it may outlast
  // the closing of the form.
  await expect(page.getByRole('alert')).toHaveCount(0, { timeout: 15_000 });
});

test('a phone that wakes before its network keeps the play tab, and then reads the new day', async ({
  open,
  page,
  context,
  control,
}) => {
  await open(ASHA);
  await skipSplash(page);
  await tab(page, 'Play').click();
  await expect(workouts(page)).toBeVisible();
  await context.setOffline(true);
  await page.evaluate(() => window.device?.background());
  // Moves the phone's clock only. The service stays on the 12th until the network is back, so
  // comeBack can't be used here.
  await page.clock.setSystemTime('2027-01-13T08:00:00Z');
  await page.evaluate(() => window.device?.foreground());
  await expect(page.getByRole('alert')).toContainText('Please check your internet connection');
  // The alert was awaited first, so the failed read is over and the workouts have survived it.
  await expect(workouts(page)).toBeVisible();
  // Yesterday's can't be started.
  await button(page, 'Play now').click();
  // A start needs the service, so it ends in an offer to try again instead of opening yesterday's
  // practice.
  await expect(button(page, 'Retry')).toBeVisible();

  await context.setOffline(false);
  await control('clock', { now: '2027-01-13T08:00:00Z' });
  // Nobody touches Retry: the planet has to appear through the app's own reading once it is
  // connected.
  await expect(button(page, 'Addition: Carry over')).toBeVisible();
});

test('where no chat tells that the network is back, yesterday’s score goes all the same', async ({
  open,
  page,
  context,
  control,
}) => {
  await control('answers', { method: 'GET', path: FEED, body: PRACTISED, times: 1 });
  await open({ as: 'par-3', child: 'st-301' });
  await skipSplash(page);
  await tab(page, 'Play').click();
  await expect(page.getByText('SCORE: 80')).toBeVisible();
  await context.setOffline(true);
  await page.evaluate(() => window.device?.background());
  await page.clock.setSystemTime('2027-01-13T08:00:00Z');
  await page.evaluate(() => window.device?.foreground());
  await expect(page.getByRole('alert')).toContainText('Please check your internet connection');
  await expect(page.getByText('SCORE: 80')).toBeVisible();

  // The service gets the new day before the network returns, so the first read that comes through
  // already brings it. In the other order that read could still give the 12th.
  await control('clock', { now: '2027-01-13T08:00:00Z' });
  await context.setOffline(false);
  await expect(button(page, 'Add Date of Birth')).toBeVisible();
});

test('a phone that wakes before its network keeps yesterday’s timeline until it can read the new day', async ({
  open,
  page,
  context,
  control,
}) => {
  await control('state', { timeline_visited: { 'enr-101': true } }, 'PATCH');
  await open({ ...ASHA, links: 'on', link: 'pendra:///timeline' });
  await skipSplash(page);
  await expect(page.getByText('TODAY', { exact: true })).toBeVisible();
  await context.setOffline(true);
  await page.evaluate(() => window.device?.background());
  await page.clock.setSystemTime('2027-01-13T08:00:00Z');
  await page.evaluate(() => window.device?.foreground());
  await expect(page.getByRole('alert')).toContainText('Please check your internet connection');
  // The name of a day follows the phone's clock even without a network. What was TODAY on the 12th
  // is '12 JAN, TUE' on the 13th, and the kept timeline has no TODAY until the new one is read.
  await expect(page.getByText('12 JAN, TUE')).toBeVisible();
  await expect(page.getByText('TODAY', { exact: true })).toHaveCount(0);

  await context.setOffline(false);
  await control('clock', { now: '2027-01-13T08:00:00Z' });
  await expect(page.getByText('TODAY', { exact: true })).toBeVisible();
});

test('one failed read hides the meeting and the pending sheets no longer than until the tab is seen again', async ({
  open,
  page,
  control,
}) => {
  await control('state', { timeline_visited: { 'enr-101': true } }, 'PATCH');
  // Each path fails a single time, so the next read of either one succeeds without anything being
  // put right.
  for (const path of ['/api/v1.3/ptm/student/enr-101/', '/api/v2/students/enr-101/disciplines/'])
    await control('answers', { method: 'GET', path, status: 500, times: 1 });
  await open({ ...ASHA, links: 'on', link: 'pendra:///timeline' });
  await skipSplash(page);
  await expect(page.getByText('TODAY', { exact: true })).toBeVisible();
  // Checked after TODAY has appeared; on a screen still empty, a count of 0 would be met at once
  // and say nothing.
  await expect(button(page, /^PTM with Priya/)).toHaveCount(0);
  // Leaving the tab and coming back is all that happens in between: no restart, no change of day.
  await tab(page, 'Play').click();
  await tab(page, 'Progress').click();
  await expect(button(page, /^PTM with Priya/)).toBeVisible();
  await expect(button(page, /Pending Sheets/)).toBeVisible();
});

test('a change of child has the wins and the meeting read again', async ({ open, page, control, requests }) => {
  // Keeps the meeting as the service has it, because the next step takes it away and it is put
  // back later.
  const { meetings } = (await control('state')) as { meetings: { 'enr-101': { upcoming: object } } };
  const plan = (upcoming: object | null) => control('state', { meetings: { 'enr-101': { upcoming } } }, 'PATCH');
  await plan(null);
  await control('state', { timeline_visited: { 'enr-101': true } }, 'PATCH');
  await open({ ...ASHA, links: 'on', link: 'pendra:///timeline' });
  await skipSplash(page);
  await expect(page.getByText('TODAY', { exact: true })).toBeVisible();
  await expect(button(page, /^PTM with Priya/)).toHaveCount(0);
  await tab(page, 'Wins').click();
  await expect(button(page, 'OCTO, 2')).toBeVisible();

  await plan(meetings['enr-101'].upcoming);
  const SUMMARY = '/api/v1.3/students/st-101/reward-summary/';
  // Raises one count from 2 to 3 while the app holds the older summary, so 'OCTO, 3' can only come
  // from a new read.
  await control('answers', { method: 'GET', path: SUMMARY, merge: { elements: { 2: { count: 3 } } } });
  // There and back again: Asha ends up as the child in sight, but what was held for her has to be
  // read anew.
  await changeChild(page, 'Asha', 'Ben');
  await changeChild(page, 'Ben', 'Asha');
  await tab(page, 'Wins').click();
  await expect(button(page, 'OCTO, 3')).toBeVisible();
  await tab(page, 'Progress').click();
  await tab(page, 'Timeline').click();
  await expect(button(page, /^PTM with Priya/)).toBeVisible();
  // One read for the first visit and one after the change back. A third would mean that the
  // summary is fetched more often than needed.
  expect(await requests(SUMMARY)).toHaveLength(2);
});

test('a meeting that the timeline failed to read doesn’t keep the reports away', async ({ open, page, control }) => {
  await control('state', { timeline_visited: { 'enr-101': true } }, 'PATCH');
  // The failure is used up by the timeline, which is opened first; the reports must not treat it
  // as their own.
  await control('answers', { method: 'GET', path: '/api/v1.3/ptm/student/enr-101/', status: 500, times: 1 });
  await open({ ...ASHA, links: 'on', link: 'pendra:///timeline' });
  await skipSplash(page);
  await expect(page.getByText('TODAY', { exact: true })).toBeVisible();
  await tab(page, 'Reports').click();
  await expect(button(page, /^Monthly Progress/).first()).toBeVisible();
});

test('the red dot leads to the new report, in an app that was left open since last month', async ({
  open,
  page,
  control,
}) => {
  await open({ ...ASHA, links: 'on', link: 'pendra:///monthly-reports' });
  await skipSplash(page);
  await expect(button(page, 'PTM, Dec 2026')).toBeVisible();
  await tab(page, 'Play').click();
  // The helper finds the tab with or without a red dot, so the exact name is checked here to show
  // that there is none.
  await expect(tab(page, 'Progress')).toHaveAccessibleName('Progress');
  // A report bears the name of the month before: in January the newest is Dec 2026, on 2 February
  // it is Jan 2027.
  await comeBack(page, control, '2027-02-02T08:00:00Z');
  await expect(tab(page, 'Progress')).toHaveAccessibleName('Progress, new');
  await tab(page, 'Progress').click();
  await expect(button(page, 'Monthly Progress, Jan 2027')).toBeVisible();
  // Having seen the report takes the dot away again.
  await expect(tab(page, 'Progress')).toHaveAccessibleName('Progress');
});

test('sheets that were looked at before a holiday are overdue after it', async ({ open, page, control }) => {
  await control('state', { timeline_visited: { 'enr-101': true } }, 'PATCH');
  await open({ ...ASHA, links: 'on', link: 'pendra:///timeline' });
  await skipSplash(page);
  await button(page, /Pending Sheets/).click();
  await expect(page.getByText(/^Due in/).first()).toBeVisible();
  // Ten days on, with the list of sheets still open in front.
  await comeBack(page, control, '2027-01-22T12:00:00Z');
  // A return alone sets the time without firing timers; moving on a minute lets those that are due
  // run, so the open list can work out its dates again.
  await page.clock.fastForward(60_000);
  await expect(page.getByText(/^Due in/)).toHaveCount(0);
  await expect(page.getByText('Overdue!')).toHaveCount(3);
});

test('in the evening the class of the day is over, and tomorrow’s free class has its teacher', async ({
  open,
  page,
  control,
}) => {
  const tomorrow = { can_schedule: false, device_availability: true, last_demoed_on: 1_799_926_200 };
  const products = [{ product: 'MTH_ONLINE_WT_TCHR', ...tomorrow }, { product: 'CODING' }];
  await control('state', { students: { 'st-102': { products } }, timeline_visited: { 'enr-101': true } }, 'PATCH');
  await open({ ...ASHA, links: 'on', link: 'pendra:///timeline' });
  await skipSplash(page);
  await expect(page.getByText('5:30 PM - 6:30 PM')).toBeVisible();
  // Still the same day, but past 6:30 PM, when the class ended. The timeline must judge by the
  // hour and not by the date alone.
  await comeBack(page, control, '2027-01-12T20:00:00Z');
  await expect(page.getByText('5:30 PM - 6:30 PM')).toHaveCount(0);

  await changeChild(page, 'Asha', 'Ben');
  await tab(page, 'Learn').click();
  await expect(page.getByText('Math class booked!')).toBeVisible();
  // The teacher is named while the app is open, so the booked class is shown first without one and
  // gets him on the next return.
  await control('demo-teacher', { child: 'st-102', teacher: 'Tom' });
  await comeBack(page, control, '2027-01-12T21:00:00Z');
  await expect(page.getByText(/He will be taking your Math class/)).toBeVisible();
});

test('the class balance tells what has come since it was opened, and what has changed in older months', async ({
  open,
  page,
  control,
}) => {
  // The service counts in seconds and Date.parse in milliseconds.
  const at = (time: string) => Date.parse(time) / 1000;
  // Puts a whole balance in place: the classes left, and one class for each time given. The time
  // serves as the key too, so the same time must not be given twice.
  const have = (classes_left: number, ...times: string[]) => {
    const events = times.map((time) => ({ events_key: at(time), class_start_ts: at(time), is_deductable: true }));
    const math = { course_name: 'math', classes_left, enrolled_on_ts: at('2026-03-01T12:00Z'), events };
    return control('state', { balance: { 'st-101': [math] } }, 'PATCH');
  };
  await have(9, '2026-03-05T16:30Z', '2027-01-05T16:30Z');
  await open({ ...ASHA, links: 'on', link: 'pendra:///classes-info' });
  await skipSplash(page);
  // The month and its number are two texts side by side, read without a space between them: 'Mar
  // 2026' and '1 class'.
  await expect(button(page, /^Mar 2026/)).toHaveText('Mar 20261 class');
  // Two classes more and two fewer left, 9 to 7. One of them lies in March 2026, so reading the
  // latest month alone would not be enough.
  await have(7, '2026-03-05T16:30Z', '2026-03-12T16:30Z', '2027-01-05T16:30Z', '2027-01-12T16:30Z');
  await comeBack(page, control, '2027-01-13T08:00:00Z');
  await expect(page.getByText('7 classes left')).toBeVisible();
  await expect(button(page, /^Jan 2027/)).toHaveText('Jan 20272 classes');
  await expect(button(page, /^Mar 2026/)).toHaveText('Mar 20262 classes');
});

test.describe('after a flight', () => {
  // Set for a whole journey, it could not be changed on the way.
  test.use({ timezoneId: '' });

  test('the timeline and the reports keep the phone’s time', async ({ open, page, control }) => {
    // A session with the browser itself can change the zone of a page that is already running.
    const phone = await page.context().newCDPSession(page);
    const fly = (timezoneId: string) => phone.send('Emulation.setTimezoneOverride', { timezoneId });
    await fly('Europe/London');
    await control('state', { timeline_visited: { 'enr-101': true } }, 'PATCH');
    await open({ ...ASHA, links: 'on', link: 'pendra:///timeline' });
    await skipSplash(page);
    const meeting = button(page, /^PTM with Priya/);
    await expect(meeting).toContainText('at 6:30-7:00PM');
    await expect(page.getByText('5:30 PM - 6:30 PM')).toBeVisible();
    await tab(page, 'Reports').click();
    await expect(button(page, 'Monthly Progress, Aug 2026')).toBeVisible();

    await page.evaluate(() => window.device?.background());
    // The zone changes while the app is away, so it can only notice on its return.
    await fly('America/New_York');
    await page.evaluate(() => window.device?.foreground());
    await page.clock.fastForward(60_000);
    await expect(tab(page, 'Reports')).toHaveAttribute('aria-selected', 'true');
    await expect(button(page, 'Monthly Progress, Aug 2026')).toBeVisible();
    // Midnight on 1 August in UTC is still 31 July in New York. A month worked out in the phone's
    // zone would turn the August report into one for July.
    await expect(button(page, 'Monthly Progress, Jul 2026')).toHaveCount(0);
    await tab(page, 'Timeline').click();
    // New York is five hours behind London in January: 6:30 becomes 1:30, and the class at 5:30 PM
    // moves to 12:30 PM.
    await expect(meeting).toContainText('at 1:30-2:00PM');
    await expect(page.getByText('12:30 PM - 1:30 PM')).toBeVisible();
    await phone.detach();
  });

  test('a phone that lands before it has a network keeps the timeline, but no class in the old time', async ({
    open,
    page,
    context,
    control,
  }) => {
    const phone = await context.newCDPSession(page);
    const fly = (timezoneId: string) => phone.send('Emulation.setTimezoneOverride', { timezoneId });
    await fly('Europe/London');
    await control('state', { timeline_visited: { 'enr-101': true } }, 'PATCH');
    await open({ ...ASHA, links: 'on', link: 'pendra:///timeline' });
    await skipSplash(page);
    await expect(page.getByText('5:30 PM - 6:30 PM')).toBeVisible();

    await context.setOffline(true);
    await page.evaluate(() => window.device?.background());
    await fly('America/New_York');
    await page.evaluate(() => window.device?.foreground());
    await expect(page.getByRole('alert')).toContainText('Please check your internet connection');
    await expect(page.getByText('11 JAN, MON')).toBeVisible();
    // The days may stay in sight offline, but a class at London's hour would send the child at the
    // wrong time, so it is hidden until it can be read again.
    await expect(page.getByText('5:30 PM - 6:30 PM')).toHaveCount(0);

    await context.setOffline(false);
    // The same class in New York's time, which comes without a tap once the network is back.
    await expect(page.getByText('12:30 PM - 1:30 PM')).toBeVisible();
    await phone.detach();
  });
});
