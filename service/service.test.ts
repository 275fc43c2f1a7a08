/*
 * Starts the real service and talks to it over HTTP, as the app would. Each test gets a fresh
 * service with its clock at NOON, so nothing that one test changes reaches the next. Requests go
 * through ask; the paths under /__control open sessions, set answers, change data or clock, and
 * read the log. Many tests act first and then look into that log, which shows what the service
 * made of a request even when the caller got no answer.
 */
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import settings from '../settings/local.json';
import { type Service, startService } from './index.ts';
import { clientOf, sealed } from './testClient.ts';

/**
 * Fixed, so that what counts as past or future does not depend on the day of the run.
 */
const NOON = '2027-01-12T12:00:00Z';
const LOGIN = 'POST /api/v1.3/login/';
/**
 * The path of one child, a child of par-1. It has no method, so each use puts one in front.
 */
const FEED = '/api/v1.3/students/st-101/';
/**
 * The phone of par-1, to be spread into the bodies of sign-in requests.
 */
const maya = { phone: '7400123456', country_code: '44' };

let service: Service;
let ask: ReturnType<typeof clientOf>;
beforeEach(async () => {
  // Port 0 lets the system choose a free one, so the address is known only now and ask has to be
  // made anew each time.
  service = await startService({ port: 0, now: NOON });
  ask = clientOf(service.url);
});
afterEach(() => service.stop());

/**
 * Skips the sign-in with a code and gives only the access token. A test that also needs the
 * refresh token asks for the session itself.
 */
const signedIn = async (login = 'par-1') =>
  (await ask('POST /__control/session', { body: { login } })).data.access_token;
/**
 * The oldest request comes first, and calls to /__control are not in it. So [0] is the first
 * ordinary request of a test.
 */
const log = async () => (await ask('GET /__control/requests')).data;

test('keeps the photos of a question about homework, for the own children only', async () => {
  const token = await signedIn('par-4');
  const send = (fields: object, photos = ['first', 'second']) => {
    const body = new FormData();
    // The given fields come last and win over these good ones, so each refusal below differs from
    // the accepted request in one thing only.
    const all = { homework_id: 'hw-9', teacher_id: 't-7', channel_id: 't-7_par-4', student_id: '90402', ...fields };
    for (const [key, value] of Object.entries(all)) body.append(key, value);
    // The same field name is appended once for each photo; an empty list sends no such field at
    // all.
    for (const photo of photos) body.append('files', new File([photo], `${photo}.jpg`, { type: 'image/jpeg' }));
    return ask('POST /api/v1.3/student-homework-requests/', { token, body });
  };
  const { data } = await send({});
  expect(data.homework_id).toBe('hw-9');
  // The addresses are complete and open without a token. Promise.all keeps their order, so this
  // also checks that the photos were not swapped.
  const photos = await Promise.all(data.problem_image_urls.map((url: string) => fetch(url).then((one) => one.text())));
  expect(photos).toEqual(['first', 'second']);
  // Whoever has missed the answer asks again.
  expect((await send({})).data).toEqual(data);
  // This child belongs to par-1, not to the par-4 who asks.
  expect(await send({ student_id: 'enr-101' })).toMatchObject({ status: 403 });
  expect(await send({}, [])).toMatchObject({ status: 400 });
});

describe('signing in', () => {
  // The two codes travel encrypted, the provider's token in the clear. All three ways must lead to
  // the same account.
  test.each([
    ['by phone code', sealed({ action: 'validate_otp', otp: '1234', ...maya })],
    ['by e-mail code', sealed({ action: 'validate_email_otp', otp: '1234', email: 'maya@example.com' })],
    ['by provider', { action: 'validate_google_token', id_token: 'google:maya@example.com' }],
  ])('%s', async (_, body) => {
    const { data } = await ask(LOGIN, { body });
    expect(data).toMatchObject({ id: 'par-1', cf_ipcountry: 'GB', parent: { name: 'Maya Rao' } });
    expect(data.students.map(({ id }: { id: string }) => id)).toEqual(['st-101', 'st-102']);
    // The parent is repeated inside the child and must not differ from the one beside the list.
    expect(data.students[0].parent).toEqual(data.parent);
    const own = await ask('GET /api/v1.3/students/?parent_id=par-1&with_products=true', { token: data.access_token });
    expect(own.data).toEqual(data.students);
  });

  // Each row spoils one thing in a request that would otherwise pass: the first is the good phone
  // code, only not sealed, and the third a good token under another provider's action.
  test.each([
    ['a code in the clear', { action: 'validate_otp', otp: '1234', ...maya }, 'This has to be encrypted'],
    ['a wrong code', sealed({ action: 'validate_otp', otp: '1235', ...maya }), 'Invalid OTP'],
    ["another provider's token", { action: 'validate_fb_token', id_token: 'google:maya@example.com' }, 'Invalid token'],
    ['what no key opens', { encrypted_data: 'AAAA', is_encrypted: true }, 'The encrypted data can not be read'],
  ])('refuses %s', async (_, body, message) => {
    expect(await ask(LOGIN, { body })).toMatchObject({ status: 400, data: { message } });
  });

  test('gives a newcomer an account, and the first child to it', async () => {
    const address = { phone: '7911123456', country_code: '44' };
    // Asking for a code already tells that the number is new; the account is there once the code
    // has been validated.
    expect((await ask(LOGIN, { body: sealed({ action: 'get_otp', ...address }) })).data).toEqual({ is_new_user: true });
    const { data } = await ask(LOGIN, { body: sealed({ action: 'validate_otp', otp: '1234', ...address }) });
    expect(data.students).toEqual([]);
    const child = { name: 'Cara', grade: '3' };
    const made = await ask('POST /api/v1.3/signup/', {
      token: data.access_token,
      body: { parent: address, students: [child] },
    });
    expect(made.data.students).toMatchObject([{ ...child, parent: { id: data.id } }]);
  });

  test('local builds encrypt for the key that the service holds', async () => {
    // The setting may be broken into lines, so white space is taken out before comparing.
    expect((await ask('GET /__control/public-key')).text).toBe(settings.PUBLIC_KEY.replace(/\s/g, ''));
  });
});

test('only the newest tokens are good', async () => {
  const first = (await ask('POST /__control/session', { body: { login: 'par-1' } })).data;
  const renew = (refresh_token: string) => ask('POST /api/v1.3/access-token/', { body: { refresh_token } });
  // Renewing replaces both tokens: the first access token and the first refresh token are refused
  // from here on.
  const second = (await renew(first.refresh_token)).data;
  expect((await ask(`GET ${FEED}`, { token: first.access_token })).status).toBe(401);
  expect((await ask(`GET ${FEED}`, { token: second.access_token })).status).toBe(200);
  expect((await renew(first.refresh_token)).status).toBe(401);

  // Ends the access token alone. The refresh token of the same pair still works, and the refused
  // renewal above has not harmed it.
  await ask('POST /__control/session', { body: { expire: 'access' } });
  expect((await ask(`GET ${FEED}`, { token: second.access_token })).status).toBe(401);
  const third = (await renew(second.refresh_token)).data;
  expect((await ask('POST /api/v1.3/logout/', { token: third.access_token, body: {} })).status).toBe(200);
  // Logging out ends the refresh token too, so the session can not be revived.
  expect((await renew(third.refresh_token)).status).toBe(401);
});

// The last two rows ask for par-3's own child. Without the slash at the end the path is unknown,
// which gives 404 and not 403.
test.each([
  ['GET /api/v1.3/students/st-101/', 403],
  ['GET /api/v1.3/students/?parent_id=par-1', 403],
  ['PATCH /api/v1.3/parents/par-1/', 403],
  ['PATCH /api/v1/students/enr-101/', 403],
  ['GET /api/v1.3/students/st-301/', 200],
  ['GET /api/v1.3/students/st-301', 404],
])("another family's parent asks %s: %i", async (what, status) => {
  const token = await signedIn('par-3');
  // fetch allows no body with GET, so only the other methods get one.
  expect((await ask(what, { token, body: what.startsWith('GET') ? undefined : {} })).status).toBe(status);
});

test('a changed number or address has to be checked anew', async () => {
  const token = await signedIn();
  // Answers with the parent as it is after the change, so an empty change serves below to read the
  // present state.
  const change = (attributes: object) =>
    ask('PATCH /api/v1.3/parents/par-1/', { token, body: { action: 'update_attributes', attributes } });
  // The name is split at its first space: "Maya R. Rao" leaves "R. Rao" as the last name. A new
  // name touches neither check.
  expect((await change({ name: 'Maya R. Rao' })).data).toMatchObject({ last_name: 'R. Rao', is_phone_verified: true });
  const phone = { phone: '7400999999', country_code: '44' };
  expect((await change(phone)).data).toMatchObject({ is_phone_verified: false, is_email_verified: true });
  // Sent with the token of the signed-in parent, this code confirms the new phone. The next change
  // then shows the phone verified while the new address is not.
  await ask(LOGIN, { token, body: sealed({ action: 'validate_verification_otp', otp: '1234', ...phone }) });
  expect((await change({ email: 'm@example.com' })).data).toMatchObject({
    is_phone_verified: true,
    is_email_verified: false,
  });
  await ask('PATCH /api/v1.3/email-otp-token/validate/', { token, body: { user_id: 'par-1', otp: '1234' } });
  expect((await change({})).data).toMatchObject({ is_email_verified: true });
});

/**
 * In seconds, as the app sends times, while Date.parse gives milliseconds: 11:00 on the service's
 * clock.
 */
const AN_HOUR_AGO = Date.parse(NOON) / 1000 - 3600;
// Each request carries its time in another place of the body, so each needs its own row.
test.each([
  ['PATCH /api/v1.3/students/st-101/', { action: 'demo_slot_booked', demo_timestamp: AN_HOUR_AGO }],
  [
    'POST /api/v1.3/students/enr-101/student-reschedules/',
    { reason: 'Exams', data: [{ student_course_id: 'c-1', date: AN_HOUR_AGO }] },
  ],
  [
    'PATCH /api/v1.3/students/st-101/course/c-1',
    { action: 'update_slot_preferences', action_data: { slot_preferences: { start_date: AN_HOUR_AGO } } },
  ],
])('%s: nothing can be booked for the past', async (what, body) => {
  const answer = await ask(what, { token: await signedIn(), body });
  expect(answer).toMatchObject({ status: 400, data: { message: 'This time has passed' } });
});

test('hours are awaited until the teacher has activated the last course', async () => {
  const token = await signedIn('par-5');
  // One day after NOON, since a time that has passed would be refused.
  const slot_preferences = { start_date: Date.parse(NOON) / 1000 + 86_400 };
  for (const course of ['c-55', 'c-56']) {
    const body = { action: 'update_slot_preferences', action_data: { slot_preferences } };
    expect((await ask(`PATCH /api/v1.3/students/st-503/course/${course}`, { token, body })).status).toBe(200);
  }
  const { data } = await ask('GET /api/v1.3/students/st-503/', { token });
  // Both courses now have their hours, yet the flag stays true: the parent's choice alone does not
  // end the waiting.
  expect(data).toMatchObject({ enrolled_courses_awaiting_preferences: true });
});

test('a photo is kept, served, and named in the log', async () => {
  const token = await signedIn();
  const body = new FormData();
  body.append('action', 'update_attributes');
  body.append('profile_pic', new File(['pixels'], 'profile_pic', { type: 'image/jpeg' }));
  const { data } = await ask(`PATCH ${FEED}`, { token, body });
  const photo = await fetch(data.profile_pic_url);
  expect([photo.headers.get('content-type'), await photo.text()]).toEqual(['image/jpeg', 'pixels']);
  // The upload is the first entry, as the photo was fetched after it. The log describes the file
  // instead of holding it; "pixels" has 6 bytes.
  expect((await log())[0].body.profile_pic).toEqual({ name: 'profile_pic', type: 'image/jpeg', size: 6 });
});

describe('a set answer', () => {
  // By default it fits a GET of any one child. The given fields come last, so a row can replace
  // method and path too. The id is needed to delete the answer later.
  const set = async (answer: object) =>
    (await ask('POST /__control/answers', { body: { method: 'GET', path: '/api/v1.3/students/*/', ...answer } })).data
      .id;

  // The request below has "?a=1". A status of 500 alone brings an empty message, while 206 alone
  // keeps the normal body. In a merge, the key 1 picks the second product of the list and leaves
  // the first as it was.
  test.each([
    ['status alone', { status: 500 }, 500, { message: '' }],
    ['a good status keeps the normal answer', { status: 206 }, 206, { id: 'st-101' }],
    ['body', { status: 400, body: { message: 'Slot taken' } }, 400, { message: 'Slot taken' }],
    [
      'merge',
      { merge: { grade: '6', products: { 1: { enrolled: false } } } },
      200,
      { grade: '6', products: [{}, { product: 'CODING', enrolled: false }] },
    ],
    ['query that fits', { status: 500, query: { a: '1' } }, 500, {}],
    ['query that does not', { status: 500, query: { a: '2' } }, 200, {}],
    ['another method', { status: 500, method: 'POST' }, 200, {}],
    ['everything', { status: 500, method: '*', path: '*' }, 500, {}],
  ])('%s', async (_, answer, status, data) => {
    const token = await signedIn();
    await set(answer);
    // toMatchObject looks only at the named fields, so the rows with {} check little more than the
    // status.
    expect(await ask(`GET ${FEED}?a=1`, { token })).toMatchObject({ status, data });
  });

  test('text and headers go out as they stand', async () => {
    await set({ text: '{"id": ', headers: { 'x-so': 'yes' } });
    // The body is broken JSON on purpose, so the raw text is compared. No token is sent, and the
    // set answer goes out all the same.
    const { text, headers } = await ask(`GET ${FEED}`);
    expect([text, headers.get('x-so')]).toEqual(['{"id": ', 'yes']);
  });

  test('counted ones come in turn, then the normal answer', async () => {
    const token = await signedIn();
    await set({ status: 206, body: [], times: 2 });
    await set({ status: 500, times: 1 });
    const got = [];
    // One after another, since the order matters: calls 1 and 2 use up the first answer, call 3
    // the second, and call 4 finds none left.
    for (let i = 0; i < 4; i += 1) got.push((await ask(`GET ${FEED}`, { token })).status);
    expect(got).toEqual([206, 206, 500, 200]);
  });

  test('by the action inside an encrypted body', async () => {
    // The action is readable only once the body is decrypted, so the service has to open it before
    // it picks an answer.
    await set({ method: 'POST', path: '/api/v1.3/login/', action: 'validate_otp', status: 420 });
    expect((await ask(LOGIN, { body: sealed({ action: 'get_otp', ...maya }) })).status).toBe(200);
    expect((await ask(LOGIN, { body: sealed({ action: 'validate_otp', otp: '1234', ...maya }) })).status).toBe(420);
  });

  test('a held request is carried out at once and answered when let go, also after a logout', async () => {
    const token = await signedIn();
    const id = await set({ delay: 'hold' });
    // Not awaited here: the answer comes only after the DELETE below, so waiting now would never
    // end.
    const late = ask(`GET ${FEED}`, { token });
    // The request is still on its way, so the log is asked until it shows up. Logging out before
    // that could refuse it.
    await expect.poll(async () => (await log()).length).toBe(1);
    expect((await log())[0].status).toBe(null);
    await ask('POST /api/v1.3/logout/', { token, body: {} });
    await ask('PATCH /__control/state', { body: { students: { 'st-101': { grade: '9' } } } });
    await ask(`DELETE /__control/answers/${id}`);
    // The grade is still 5, not the 9 set meanwhile: the answer was made when the request came in
    // and only its sending was held back.
    expect(await late).toMatchObject({ status: 200, data: { id: 'st-101', grade: '5' } });
  });

  test('"before" cuts without doing anything, "after" when it is done', async () => {
    const token = await signedIn();
    const rename = (name: string) =>
      ask(`PATCH ${FEED}`, { token, body: { action: 'update_attributes', attributes: { name } } });
    const nameNow = async () => (await ask(`GET ${FEED}`, { token })).data.name;
    // Limited to one PATCH, so that the reading of the name gets through, and so does the next set
    // answer.
    await set({ method: 'PATCH', drop: 'before', times: 1 });
    await expect(rename('Asha One')).rejects.toThrow();
    expect(await nameNow()).toBe('Asha Rao');
    await set({ method: 'PATCH', drop: 'after', times: 1 });
    await expect(rename('Asha Two')).rejects.toThrow();
    expect(await nameNow()).toBe('Asha Two');
    // A cut request stands in the log with status 0, whether it was carried out or not. The two
    // 200s are the readings of the name.
    expect((await log()).map(({ status }: { status: number }) => status)).toEqual([0, 200, 0, 200]);
  });

  test('every path cut for good: the device is offline, pictures and chat too', async () => {
    await set({ method: '*', path: '*', drop: 'before' });
    // A cut connection makes ask reject; an error status would resolve. That is how being offline
    // differs from a failing server.
    for (const path of [FEED, '/time/0', '/media/a.png', '/site']) await expect(ask(`GET ${path}`)).rejects.toThrow();
    // This path still gets an answer, although the set one names every path.
    expect((await ask('GET /the-app-itself')).status).toBe(404);
  });

  test('a wrong word in it is told', async () => {
    // Were the misspelt field ignored, a test would go on with an answer that does not do what it
    // asks.
    const answer = await ask('POST /__control/answers', { body: { method: 'GET', path: '*', staus: 500 } });
    expect(answer).toMatchObject({ status: 400, data: { message: 'A set answer has no field "staus"' } });
  });
});

// One request can earn several marks. The header wants the id of an enrolment, so enr-101 passes
// and st-101 does not. The empty id leaves two spaces in its message. Course c-1 belongs to Asha
// and st-102 is Ben, so that request mixes two children.
test.each([
  ['GET /api/v1.3/students/undefined/', {}, ['path has "undefined"']],
  ['GET /api/v1.3/students/fake-id/', {}, ['path has "fake-id"']],
  ['GET /api/v1.3//students/', {}, ['path has "//"', 'no such path']],
  ['GET /api/v1.3/students/st-101', {}, ['no such path']],
  ['GET /api/v1.3/students/', { 'app-type': 'TOVALEN' }, ['app-type is TOVALEN']],
  ['GET /api/v1.3/students/', { 'current-student-id': 'enr-101' }, []],
  ['GET /api/v1.3/students/', { 'current-student-id': '' }, ['current-student-id  is no child of this account']],
  [
    'GET /api/v1.3/students/',
    { 'current-student-id': 'st-101' },
    ['current-student-id st-101 is no child of this account'],
  ],
  ['PATCH /api/v1.3/students/st-102/course/c-1', {}, ['speaks of Asha Rao and Ben Rao']],
  ['GET /api/v2/students/enr-101/chapters/ch-1/', {}, []],
])('the log marks %s with %o', async (what, headers, suspect) => {
  // The answer itself is not looked at: these marks go to the log, whatever the status.
  await ask(what, { token: await signedIn(), headers });
  expect((await log())[0].suspect).toEqual(suspect);
});

test('the collector wants its authorization; its batches stand in the log', async () => {
  const body = { sent_ts: 1, environment: 'TESTING', events: [] };
  const send = (authorization: string) => ask('POST /tovanalytics/v1/events', { body, headers: { authorization } });
  expect((await send('Basic x')).status).toBe(401);
  expect((await send(settings.AUTH_TOKEN)).status).toBe(200);
  // The second entry, because the refused batch is logged as well.
  expect((await log())[1]).toMatchObject({ body, suspect: [] });
});

test('data and clock can be changed, and start afresh', async () => {
  const token = await signedIn();
  // An object is merged into the child, which keeps its name; null removes the child.
  await ask('PATCH /__control/state', { body: { students: { 'st-101': { grade: '6' }, 'st-102': null } } });
  const children = async (access: string) => (await ask('GET /api/v1.3/students/', { token: access })).data;
  expect(await children(token)).toMatchObject([{ id: 'st-101', grade: '6', name: 'Asha Rao' }]);
  await ask('POST /__control/clock', { body: { now: '2027-02-01T00:00:00Z' } });
  // Any ordinary request will do: it only puts an entry with the new time into the log.
  await ask('GET /site');
  // The clock runs on from the time it was set to, so the last digit of the seconds is left open.
  expect(new Date((await log()).at(-1).at).toISOString()).toContain('2027-02-01T00:00:0');

  await ask('POST /__control/reset', { body: { now: NOON } });
  expect(await log()).toEqual([]);
  // The reset also ends the sessions, so the children are read with a new token below.
  expect((await ask('GET /api/v1.3/students/', { token })).status).toBe(401);
  expect(await children(await signedIn())).toMatchObject([{ grade: '5' }, { id: 'st-102' }]);
});

test('a page from elsewhere may call', async () => {
  // What a browser sends before a PATCH from another origin. It carries no token, and the app's
  // own header must be allowed by name or the browser would hold back the real request.
  const headers = { origin: 'http://localhost:8081', 'access-control-request-method': 'PATCH' };
  const answer = await ask(`OPTIONS ${FEED}`, { headers });
  expect(answer.headers.get('access-control-allow-origin')).toBe('http://localhost:8081');
  expect(answer.headers.get('access-control-allow-headers')).toContain('current-student-id');
  // These questions of the browser stay out of the log, where they would shift the entries that
  // tests count on.
  expect(await log()).toEqual([]);
});
