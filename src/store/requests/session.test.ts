/*
 * Checks how a session lives on or ends: access tokens that run out, renewals that succeed, fail
 * or are refused, logins and logouts. Each test gets a reset service and a new store that is not
 * signed in, since some tests start from a login of their own. Most then let the tokens expire at
 * the service, send requests and compare the records, the `auth` slice and the list of what was
 * asked. Expiring `access` leaves a renewal possible, while `both` makes the renewal fail as well.
 */
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { startStore } from '../testStore';

type World = Awaited<ReturnType<typeof startStore>>;
let world: World;
let store: ReturnType<World['newStore']>['store'];
let signIn: ReturnType<World['newStore']>['signIn'];
let students: typeof import('../resources/students');
let login: typeof import('../resources/login');
let logout: typeof import('../resources/logout');
let signup: typeof import('../resources/signup');

beforeAll(async () => {
  world = await startStore();
  students = await import('../resources/students');
  login = await import('../resources/login');
  logout = await import('../resources/logout');
  signup = await import('../resources/signup');
});
afterAll(() => world.service.stop());

beforeEach(async () => {
  await world.reset();
  ({ store, signIn } = world.newStore());
});
afterEach(() => void vi.useRealTimers());

const ASHA = '/api/v1.3/students/st-101/';
const RENEWAL = 'POST /api/v1.3/access-token/';
const auth = () => store.getState().auth;
const ask = (query?: object) => store.dispatch(students.get('st-101', { ...query }));
/**
 * The differing `n` gives each request a record of its own; reads of the same record would
 * overtake one another.
 */
const askOften = (times: number) => Promise.all(Array.from({ length: times }, (_, n) => ask({ n })));
const renewals = async () => (await world.asked()).filter(({ what }) => what === RENEWAL);

describe('an ended access token', () => {
  test('is renewed once for a hundred requests, and all are answered', async () => {
    await signIn('par-1');
    await world.control('POST', 'session', { expire: 'access' });
    const records = await askOften(100);
    expect(records.filter((record) => record?.data?.name === 'Asha Rao')).toHaveLength(100);
    expect(await renewals()).toHaveLength(1);
    expect(auth().loggedIn).toBe(true);
  });

  // With no access token in the store there is nothing to send a request with, so the renewal has
  // to come first. The log holds that one renewal and the ten reads, 11 in all, and each 200 shows
  // that no read was tried and refused before.
  test('is renewed before anything is sent when an update has removed it', async () => {
    const { refresh_token } = await signIn('par-1');
    const { accessToken: _, ...kept } = auth();
    store.dispatch({ type: 'REHYDRATED', payload: { auth: { ...kept, accessToken: undefined } } });
    expect((await askOften(10)).every((record) => record?.isLoaded)).toBe(true);
    const log = await world.asked();
    expect(log.map(({ status }) => status)).toEqual(Array(11).fill(200));
    expect(log[0]).toMatchObject({ what: RENEWAL, body: { refresh_token, app_code: '500084' } });
  });

  // The child is settled when the request is made, not when it is finally sent. The profile
  // changes to `st-102` while the renewal is held, yet the last request in the log, the repeated
  // read, still carries the `enr-101` of `st-101`.
  test('keeps what waits for the new one with the child that it was asked for', async () => {
    await signIn('par-1');
    store.dispatch({ type: 'SET_ACTIVE_PROFILE', payload: { profileId: 'st-101' } });
    await world.control('POST', 'session', { expire: 'access' });
    const release = await world.set({ method: 'POST', path: '/api/v1.3/access-token/', delay: 'hold' });
    const waiting = ask();
    await vi.waitFor(async () => expect(await renewals()).toHaveLength(1));
    store.dispatch({ type: 'SET_ACTIVE_PROFILE', payload: { profileId: 'st-102' } });
    await release();
    await waiting;
    expect((await world.asked()).at(-1)?.headers).toMatchObject({ 'current-student-id': 'enr-101' });
  });

  test('only sends again what was refused with the old one, once there is a new one', async () => {
    await signIn('par-1');
    // This read goes out with the first token and gets its 401 late. By then the read of `st-102`
    // has already renewed the session, so the refused one must be repeated with the token at hand;
    // a second renewal would be one too many.
    const release = await world.set({ method: 'GET', path: ASHA, status: 401, delay: 'hold', times: 1 });
    const late = ask();
    await vi.waitFor(async () => expect(await world.asked()).toHaveLength(1));
    await world.control('POST', 'session', { expire: 'access' });
    await store.dispatch(students.get('st-102'));
    await release();
    expect((await late)?.data?.name).toBe('Asha Rao');
    expect(await renewals()).toHaveLength(1);
  });
});

describe('a renewal', () => {
  test('that is refused signs out once, and leaves the next login alone', async () => {
    await signIn('par-1');
    const next = await world.control<object>('POST', 'session', { login: 'par-3' });
    await world.control('POST', 'session', { expire: 'both' });
    let signOuts = 0;
    // Logs `par-3` in at the very moment the store is signed out, while other requests of the old
    // session may still be waiting. They must not end the new session too. The dispatch calls this
    // listener again, which then returns at once because somebody is logged in.
    store.subscribe(() => {
      if (auth().loggedIn) return;
      signOuts++;
      store.dispatch({ type: login.ACTIONS.POST_SUCCESS, payload: { value: next, code: 200 } });
    });
    expect((await askOften(100)).filter(Boolean)).toEqual([]);
    expect(signOuts).toBe(1);
    expect(auth()).toMatchObject({ loggedIn: true, userId: 'par-3' });
    expect(await renewals()).toHaveLength(1);
  });

  test.each([
    { parent: null, cf_ipcountry: null },
    { id: null, user_data: null },
    { students: { 0: { id: null } } },
    { user_data: { email: null, phone: null }, parent: { email: null, phone: null } },
  ])('whose answer lacks %j keeps its tokens, and of the family what is known', async (merge) => {
    await signIn('par-1');
    store.dispatch({ type: 'SET_ACTIVE_PROFILE', payload: { profileId: 'st-102' } });
    // Null and undefined fields both drop out here, so a value that is missing and one that is
    // null compare as equal.
    const known = () => JSON.parse(JSON.stringify(auth(), (_, value) => value ?? undefined));
    const before = known();
    await world.set({ method: 'POST', path: '/api/v1.3/access-token/', merge });
    // Two rounds, because the second renewal can only work if the first one's tokens were kept:
    // `at-2` and `rt-2`, then `at-3` and `rt-3`. The rest, the active `st-102` included, has to
    // stay as it was.
    for (const n of [2, 3]) {
      await world.control('POST', 'session', { expire: 'access' });
      expect((await ask())?.data?.name).toBe('Asha Rao');
      expect(known()).toEqual({ ...before, accessToken: `at-${n}`, refreshToken: `rt-${n}` });
    }
  });

  test('with only the one that renews keeps that for the next try', async () => {
    await signIn('par-1');
    // The code 200 in the record below is the renewal's: its answer lacks the access token, so the
    // waiting read fails without a sign-out. The rule holds once, and the next read renews and
    // succeeds.
    await world.set({ method: 'POST', path: '/api/v1.3/access-token/', merge: { access_token: null }, times: 1 });
    await world.control('POST', 'session', { expire: 'access' });
    expect(await ask()).toMatchObject({ isProcessingFailed: true, __CODE__: 200 });
    expect((await ask())?.data?.name).toBe('Asha Rao');
  });

  // A renewal that fails without being a refusal hands its own code to the request that waited for
  // it. The page counts as a failure despite its 200, and only the missing answer marks the
  // connection as lost.
  test.each([
    ['gets no answer', { drop: 'before' }, { __CODE__: -1 }, { upgrade: false, connection: { connected: false } }],
    ['asks for an upgrade', { status: 420 }, { __CODE__: 420 }, { upgrade: true, connection: { connected: true } }],
    ['brings something unreadable', { text: '<html>' }, { __CODE__: 200 }, { connection: { connected: true } }],
  ])('that %s keeps the family signed in', async (_, answer, record, state) => {
    await signIn('par-1');
    await world.set({ method: 'POST', path: '/api/v1.3/access-token/', ...answer });
    await world.control('POST', 'session', { expire: 'access' });
    expect(await ask()).toMatchObject({ isProcessingFailed: true, error: { message: '' }, ...record });
    expect(store.getState()).toMatchObject({ auth: { loggedIn: true }, ...state });
  });

  // Being a 4xx does not decide it: 400 and 403 end the session, and the request resolves with
  // nothing, while 429 is passed on as an ordinary failure like the 5xx codes.
  test.each([
    [400, false],
    [403, false],
    [429, true],
    [500, true],
    [502, true],
  ])('that is answered %i keeps the family signed in: %s', async (status, loggedIn) => {
    await signIn('par-1');
    await world.set({ method: 'POST', path: '/api/v1.3/access-token/', status });
    await world.control('POST', 'session', { expire: 'access' });
    expect((await ask())?.__CODE__).toBe(loggedIn ? status : undefined);
    expect(auth().loggedIn).toBe(loggedIn);
  });

  test('does not help against a service that goes on refusing: signed out after the second time', async () => {
    await signIn('par-1');
    await world.set({ method: 'GET', path: ASHA, status: 401 });
    expect(await ask()).toBeUndefined();
    expect(auth()).toEqual({ loggedIn: false, students: [] });
    // One repeat and no second renewal, so a service that keeps saying 401 can't cause an endless
    // loop.
    expect((await world.asked()).map(({ what }) => what)).toEqual([`GET ${ASHA}`, RENEWAL, `GET ${ASHA}`]);
  });
});

// `request` compares the session it started with to the current one, and returns nothing before
// any action is dispatched when they differ. The list of the first parent therefore can't end up
// with `par-3`.
test('an answer that comes after the next login is dropped', async () => {
  await signIn('par-1');
  const release = await world.set({ method: 'GET', path: '/api/v1.3/students/', delay: 'hold' });
  const late = store.dispatch(students.getAll({ parent_id: 'par-1' }));
  await vi.waitFor(async () => expect(await world.asked()).toHaveLength(1));
  await store.dispatch(logout.post('w-1', {}));
  await signIn('par-3');
  const before = store.getState();
  await release();
  expect(await late).toBeUndefined();
  expect(store.getState()).toBe(before);
});

// With nobody signed in there is no session to renew or to end, so the 401 stays a failure record
// with the service's message.
test('a refused login is an ordinary failure with its text', async () => {
  await world.set({ method: 'POST', path: '/api/v1.3/login/', status: 401, body: { message: 'Invalid token' } });
  const record = await store.dispatch(login.post('w-1', { action: 'validate_google_token' }));
  expect(record).toMatchObject({ isProcessingFailed: true, error: { message: 'Invalid token' }, __CODE__: 401 });
  expect((await world.asked())[0]?.headers).not.toHaveProperty('access-token');
});

// Without an id or an access token no session can be built, so the answer is turned down although
// its code is 200.
test.each([{ id: null }, { access_token: null }])('a login answered without %j is a failure', async (merge) => {
  await world.set({ method: 'POST', path: '/api/v1.3/login/', merge });
  const token = { action: 'validate_google_token', id_token: 'google:maya@example.com' };
  expect(await store.dispatch(login.post('w-1', token))).toMatchObject({ isProcessingFailed: true, __CODE__: 200 });
  expect(auth().loggedIn).toBe(false);
});

test.each([null, {}, { email: 'maya@example.com' }])(
  'a login and a first child whose parent is %j are a family',
  async (parent) => {
    const body = {
      id: 'par-9',
      access_token: 'at',
      students: [],
      user_data: { first_name: 'Maya', phone: '7' },
      parent,
    };
    await world.set({ method: 'POST', path: '/api/v1.3/login/', body });
    await store.dispatch(login.post('w-1', { action: 'validate_google_token' }));
    // The parent's own fields win over those from `user_data`, and spreading null adds nothing.
    // For `{ email }` this gives the id `par-9`, the name `Maya`, the phone `7` and that email.
    const holder = { id: 'par-9', name: 'Maya', phone: '7', ...parent };
    expect(auth()).toMatchObject({ loggedIn: true, userId: 'par-9', parent: holder });

    // The signup repeats the same sparse parent, which must not wipe out what the login has told;
    // its first child becomes the active one.
    await world.set({ method: 'POST', path: '/api/v1.3/signup/', body: { parent, students: [{ id: 'st-9' }] } });
    await store.dispatch(signup.post('w-2', {}));
    expect(auth()).toMatchObject({ activeProfileId: 'st-9', parent: holder });
  },
);

describe('a logout', () => {
  // A logout that is refused has reached its aim, so `judged` makes a success of it that keeps the
  // code 401.
  test.each([
    ['answered', 'access', 200],
    ['answered by a session that is over', 'both', 401],
  ])('that is %s reports its success first, then empties every record', async (_, expire, code) => {
    await signIn('par-1');
    await ask();
    await world.control('POST', 'session', { expire });
    // The outcome is heard before the success action reaches the store, so the family is still
    // logged in here. Were it not, the expectation would throw inside the request and fail the
    // test.
    const heard = vi.fn(() => expect(auth().loggedIn).toBe(true));
    await store.dispatch(logout.post('w-1', {}, undefined, heard));
    expect(heard).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ isProcessed: true, __CODE__: code }));
    const { students: records, logout: own, auth: signedOut } = store.getState();
    // The logout's own slice is empty too: its write record must not outlive the session that it
    // ended.
    expect([records, own]).toEqual(Array(2).fill({ items: [], lists: [], writes: [] }));
    expect(signedOut).toEqual({ loggedIn: false, students: [] });
  });
});
