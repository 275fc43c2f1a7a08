/*
 * Drives the front through an engine with the four vendor plugins, while recording clients stand
 * in for the vendors. A test calls front functions, then checks what reached the collector with
 * `sent` or what a vendor was told with `heard`. Both keep the order of the calls, so the expected
 * lists depend on it. Each test builds its own front, because the current screen and child live
 * inside it.
 */
import { expect, test, vi } from 'vitest';
import { makePhone, names } from './engine/testPhone';
import { makeFront } from './front';
import { appsFlyerPlugin } from './plugins/appsFlyerPlugin';
import { googleAnalyticsPlugin } from './plugins/googleAnalyticsPlugin';
import { sentryPlugin } from './plugins/sentryPlugin';
import { webengagePlugin } from './plugins/webengagePlugin';

/**
 * The service comes first so that `heard` can filter by it; the method name and its arguments
 * follow.
 */
type Call = [service: string, call: string, ...args: unknown[]];

/** A vendor's client that notes every call, or fails on it. */
const client = (service: string, calls: Call[], fails: boolean) =>
  new Proxy({} as never, {
    // Whatever property is read becomes a function, so a plugin may call a method that is not
    // listed here and the call is still noted under its name.
    get:
      (_, call: string) =>
      (...args: unknown[]) => {
        if (fails) throw new Error(`${service} is broken`);
        calls.push([service, call, ...args]);
      },
  });

async function start({ fails = false } = {}) {
  const calls: Call[] = [];
  // The cast to `never` lets one recorder pass for the client type of each plugin.
  const [engagement, google, attribution, crashes] = ['engagement', 'google', 'attribution', 'crashes'].map((name) =>
    client(name, calls, fails),
  ) as [never, never, never, never];
  const phone = makePhone();
  const { engine, become } = phone.run({
    userType: 'STUDENT',
    maxBucketSize: 99,
    plugins: [
      webengagePlugin({ webengage: engagement, trackAllEvents: true }),
      googleAnalyticsPlugin({ client: google, loginMethod: 'tovalen' }),
      appsFlyerPlugin({ client: attribution }),
      sentryPlugin({ client: crashes, trackAllEvents: true }),
    ],
  });
  // The engine becomes ready asynchronously, so this retries until it is, before a test makes its
  // first call.
  await vi.waitFor(() => expect(engine.isReady()).toBe(true));
  const front = makeFront({
    engine,
    engagement,
    appVersion: '3.0.5',
    labels: new Map([
      ['stories-main', 'Stories Main'],
      ['practice-session', 'Practice Session'],
      ['otp-screen', 'OTP'],
    ]),
  });
  /** What the collector gets next. */
  const sent = async () => {
    // Taken before the app goes to the background: the old length is also the index of the batch
    // to come. With one batch already there, the wait is for a length of 2 and the result is
    // `batches[1]`.
    const count = phone.batches.length;
    become('background');
    await vi.waitFor(() => expect(phone.batches).toHaveLength(count + 1));
    return phone.batches[count]?.events ?? [];
  };
  // The service name is cut off, which leaves entries such as `['login', 'par-1']`.
  const heard = (service: string) => calls.filter(([name]) => name === service).map(([, ...call]) => call);
  return { front, sent, heard };
}

const asha = { id: 7, name: 'Asha Rao Menon', grade: '5', date_of_birth: '2015-03-05', enrolled_in_intel: true };
/**
 * What events carry of the child above: the grade has turned from '5' into 5, and neither the
 * birth date nor the enrolment is included.
 */
const child = { activeProfileId: 7, student: { id: 7, name: 'Asha Rao Menon', grade: 5 } };
const parent = { userId: 'par-1', email: 'ravi@example.com', firstName: 'Ravi', lastName: 'Rao', phone: '98765' };

test('an event carries its own attributes, those of the screen, the child and the version', async () => {
  const { front, sent } = await start();
  // No screen has been entered yet, so the starting name 'Splash' applies, and it replaces the
  // event's own 'Screen Name' because the front merges its name in later.
  front.trackEvent('first', { 'Screen Name': 'mine' });
  front.setCurrentAttributes(asha);
  // 'link' is a plain string and passes the parameter filter, but the child's attributes are
  // merged after the parameters, so `activeProfileId` ends up as 7.
  front.trackScreen({ routeName: 'stories-main', params: { tab: 'new', id: 1, activeProfileId: 'link' } });
  // `tab` beats the route's 'new', since an event's own attributes come after the screen's, while
  // `Version` loses to the app version, which is merged last.
  const attributes = { tab: 'mine', own: 1, Version: '0' };
  front.trackEvent('second', attributes);
  front.trackScreen({ routeName: 'practice-session' });
  // The child is cleared after the second screen view, so that view still reports the enrolment as
  // true and only the third event goes without a child.
  front.setCurrentAttributes();
  front.trackEvent('third');
  // The skipped entry is the view of 'stories-main', which falls between the first two events.
  const [first, , second, view, third] = await sent();
  expect(first?.attributes).toEqual({ 'Screen Name': 'Splash', Version: '3.0.5' });
  const here = { 'Screen Name': 'Stories Main', id: 1 };
  expect(second?.attributes).toEqual({ ...here, tab: 'mine', own: 1, ...child, Version: '3.0.5' });
  // Merging builds a new object, so the caller's attributes must come out unchanged.
  expect(attributes).toEqual({ tab: 'mine', own: 1, Version: '0' });
  // A screen view gets the parameters and the enrolment flag, but neither the child nor the
  // version. The `id` of the previous screen is gone too, because entering a screen replaces all
  // parameters.
  expect(view?.attributes).toEqual({ 'Screen Name': 'Practice Session', isEnrolledInIntel: true });
  expect(third?.attributes).toEqual({ 'Screen Name': 'Practice Session', Version: '3.0.5' });
});

test('of parameters only plain and harmless values leave the phone', async () => {
  const { front, sent } = await start();
  // `countryCode` passes although it contains "code": that word is refused only when it is the
  // whole key.
  const plain = { studentId: 7, mobile: '9876543210', countryCode: '91', isTimed: false };
  // These are all short strings, so it is their keys that keep them back: `accessToken`, for
  // example, is caught by "token" within it.
  const secret = { otp: '1234', username: 'asha-7', image: 'file:///a.jpg', accessToken: 'x', password: 'y' };
  // Here the values are at fault: objects, arrays, functions and null are not plain, and 1001
  // characters is one over the limit.
  const other = { student: asha, list: [1], onDone: () => {}, nothing: null, story: 'a'.repeat(1001) };
  front.trackScreen({ routeName: 'otp-screen', params: { ...plain, ...secret, ...other } });
  // The press's `studentId` 8 replaces the screen's 7. The string 'mine' passes the filter, but
  // the flag is written after it, and without a child that is false.
  front.trackClick('Go', { ...secret, ...other, studentId: 8, isEnrolledInIntel: 'mine' });
  front.trackEvent('event');
  const [view, click, event] = await sent();
  const common = { 'Screen Name': 'OTP' };
  expect(view?.attributes).toEqual({ ...plain, ...common, isEnrolledInIntel: false });
  expect(click?.attributes).toEqual({ ...plain, ...common, studentId: 8, isEnrolledInIntel: false, CTA: 'Go' });
  expect(event?.attributes).toEqual({ ...plain, ...common, Version: '3.0.5' });
});

test('an event sent for a child is two events', async () => {
  const { front, sent } = await start();
  front.setCurrentAttributes(asha);
  // The array and the date are both objects, but `demoTime` is among the keys that `safeObject`
  // keeps and `list` is not.
  front.proxyStudentEvent(7, 'TABLE_GAME_ABORTED', { tableSelected: 5, list: [1], demoTime: new Date(0) });
  const [event, proxy] = await sent();
  expect(event).toMatchObject({ event_name: 'TABLE_GAME_ABORTED', attributes: { tableSelected: 5 } });
  expect(proxy).toMatchObject({
    event_name: 'Proxy Student Event',
    attributes: {
      studentId: 7,
      eventName: 'TABLE_GAME_ABORTED',
      tableSelected: 5,
      eventData: { tableSelected: 5, demoTime: '1970-01-01T00:00:00.000Z', ...child },
    },
  });
  // `toMatchObject` tolerates extra keys, so the absence of the array needs a check of its own.
  expect(proxy?.attributes?.eventData).not.toHaveProperty('list');
});

test('an answer is told of with the screen of the press, and the child whom it is about', async () => {
  const { front, sent } = await start();
  front.setCurrentAttributes({ id: 8, name: 'Ben', grade: 2 });
  front.trackScreen({ routeName: 'stories-main', params: { studentId: 8 } });
  // A child given here replaces the active child 8 in the noted moment, while the screen stays the
  // current one.
  const booked = front.trackLater<{ at: number }>({
    event: 'DEMO_SCHEDULED',
    attributes: ({ at }) => ({ studentId: 7, at }),
    child: asha,
  });
  // Without a `child` the moment keeps child 8. Later changes put a new object in place of the
  // current moment rather than altering it, so the noted one holds.
  const handedIn = front.trackLater({ event: 'WORK_SHEET_COMPLETED', proxyOf: 8 });
  front.setCurrentAttributes(asha);
  // Changes the screen without reporting a view, so the batch holds one view and the three events
  // expected below.
  front.enterScreen({ routeName: 'practice-session' });
  booked({ at: 5 });
  handedIn(undefined);
  const [, ...events] = await sent();
  const there = { 'Screen Name': 'Stories Main', Version: '3.0.5' };
  const ben = { activeProfileId: 8, student: { id: 8, name: 'Ben', grade: 2 } };
  // `studentId` is 7 in the first event because the answer's attributes override the screen's 8.
  // The proxy has no data of its own, so its `eventData` is just the child.
  expect(events.map(({ attributes }) => attributes)).toEqual([
    { ...there, ...child, studentId: 7, at: 5 },
    { ...there, ...ben, studentId: 8 },
    { ...there, ...ben, studentId: 8, eventName: 'WORK_SHEET_COMPLETED', eventData: ben },
  ]);
});

// The rows cover the default country code 91, a missing name that gives two empty strings, an
// empty grade that becomes null, and a grade of 0 that must stay 0. In the last row '44' and '1'
// join to '+441'.
test.each([
  [asha, parent, { firstName: 'Asha', lastName: 'Rao Menon', grade: 5, parentPhone: '+9198765' }],
  [{ id: 8, name: null, grade: '' }, {}, { firstName: '', lastName: '', grade: null }],
  [
    { id: 9, name: 'Ben', grade: 0 },
    { phone: '1', countryCode: '44' },
    { firstName: 'Ben', grade: 0, parentPhone: '+441' },
  ],
])('the profile of %o', async (record, auth, expected) => {
  const { front, sent } = await start();
  front.updateStudentProfile(record, auth);
  const [event] = await sent();
  expect(event).toMatchObject({ event_name: 'Update Student Profile', attributes: { userId: record.id, ...expected } });
  // The other two records have no birth date, and then the key itself must be missing.
  expect('birthDate' in (event?.attributes ?? {})).toBe(record === asha);
  // The offset depends on the time zone of the machine that runs the test, so a pattern stands in
  // for a fixed value.
  if (record === asha) expect(event?.attributes?.birthDate).toMatch(/^2015-03-05T00:00:00[+-]\d{4}$/);
});

test('each service hears what it should', async () => {
  const { front, heard } = await start();
  front.trackScreen({ routeName: 'stories-main', params: { id: 1 } });
  front.onTouchableClick({ label: 'Go', analyticsLabel: 'Start', params: { n: 2 } });
  // With neither label there is nothing to call the press, so no service may hear of a second
  // click.
  front.onTouchableClick({ params: { n: 3 } });
  front.trackLater({ event: 'DEMO_SCHEDULED', attributes: { at: new Date(0) } })(undefined);
  // Not on the attribution list, unlike the event before it, so two services hear this one and
  // attribution does not.
  front.trackLater({ event: 'DEMO_RESCHEDULED' })(undefined);
  // The empty country code falls back to 91 and the missing last name sets nothing, but a false
  // `is_email_verified` still has to be passed on.
  const answer = {
    email: 'r@example.com',
    phone: '98765',
    first_name: 'Ravi',
    country_code: '',
    is_email_verified: false,
  };
  front.login('par-1', answer);
  front.setATTStatus('denied');
  front.logout();

  const screen = { 'Screen Name': 'Stories Main' };
  const common = { ...screen, id: 1, Version: '3.0.5' };
  const scheduled = { at: '1970-01-01T00:00:00.000Z', ...common };
  expect(heard('engagement')).toEqual([
    ['event', 'Screen View', { id: 1, isEnrolledInIntel: false, ...screen }],
    ['event', 'Click', { id: 1, n: 2, isEnrolledInIntel: false, CTA: 'Start', ...screen }],
    ['event', 'DEMO_SCHEDULED', scheduled],
    ['event', 'DEMO_RESCHEDULED', common],
    ['login', 'par-1'],
    ['setUser', { email: 'r@example.com' }],
    ['setUser', { phone: '+9198765' }],
    ['setUser', { firstName: 'Ravi' }],
    ['setUserAttribute', 'Email Verified', false],
    ['setUserAttribute', 'ATT Status', 'denied'],
    ['logout'],
  ]);
  // Neither demo event appears: this plugin does not take all events, and the front selects it for
  // screens and clicks alone.
  expect(heard('google')).toEqual([
    ['screen', { screen_name: 'stories main', screen_class: 'stories main' }],
    ['event', 'click', { cta: 'Start' }],
    ['login', 'tovalen'],
    ['setUser', 'par-1'],
    ['setUser', null],
  ]);
  expect(heard('attribution')).toEqual([
    ['event', 'demo_scheduled', scheduled],
    ['setUser', 'par-1'],
  ]);
  // One screen view, one click, two events, the login and the logout.
  expect(heard('crashes')).toHaveLength(6);
});

test('with every vendor broken all functions return and every event is sent', async () => {
  const { front, sent } = await start({ fails: true });
  front.login('par-1', {
    email: 'r@example.com',
    phone: '1',
    first_name: 'R',
    last_name: 'R',
    is_email_verified: true,
  });
  front.updateStudentProfile(asha, parent);
  front.setCurrentAttributes(asha);
  // A route without a label gives an undefined screen name, and the view is still sent.
  front.trackScreen({ routeName: 'no-such-route' });
  front.trackClick('Go');
  front.onTouchableClick({ label: 'Go' });
  front.trackLater({ event: 'SIGNUP_COMPLETED' })(undefined);
  front.trackDebug('4xx Error', { code: 404 });
  front.proxyStudentEvent(7, 'WORK_SHEET_STARTED');
  front.setATTStatus('denied');
  front.logout();
  // Login, ATT status and logout add no event of their own, while the proxied event adds two,
  // which makes eight.
  expect(names(await sent())).toEqual([
    'Update Student Profile',
    'Screen View',
    'Click',
    'Click',
    'SIGNUP_COMPLETED',
    'Debug Log',
    'WORK_SHEET_STARTED',
    'Proxy Student Event',
  ]);
});
