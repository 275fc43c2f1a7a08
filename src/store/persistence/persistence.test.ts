/*
 * Runs the whole store on a simulated phone and checks what the next start finds after updates,
 * kills, damaged texts, refusing storage and lost keys. The usual path: `phone` is filled with an
 * earlier text or by dispatching, is started again over the same `storage` and `keyStore`, and the
 * state of the new store is compared. Tokens are expected in the key store and the rest under
 * `KEY`, so a kill can fall between the two. Changes of `auth` and `app` are written at once,
 * those of chats after a second or by `flush`, which decides where a test has to flush.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { keepPracticeAnswers, settlePracticeAnswers, waitingPracticeAnswers } from '../practice/answers';
import { REFREST_TOKEN_ACTION } from '../requests/errors';
import { ACTIONS as logout } from '../resources/logout';
import { initialState as firstApp } from '../slices/app';
import { chatWith, KEY, login, phone, settled } from './phone.fixture';

afterEach(() => void vi.useRealTimers());

/**
 * Each slice is JSON text inside an outer JSON record, so it has to be parsed twice: `{app: {}}`
 * becomes `{"app":"{}"}`.
 */
const slices = (texts: Record<string, unknown>) =>
  JSON.stringify(Object.fromEntries(Object.entries(texts).map(([name, slice]) => [name, JSON.stringify(slice)])));

/**
 * Only the first of the three children is fit: the second has no id and the third is null. The
 * null `school` and the empty object in `enrolled_courses` come back as undefined, and
 * `deviceToken` and `profileActiveSince` are there for migrations to remove.
 */
const earlierAuth = {
  loggedIn: true,
  accessToken: 'at-9',
  refreshToken: 'rt-9',
  userId: 'par-1',
  activeProfileId: 'st-101',
  students: [{ id: 'st-101', name: 'Asha', school: null, enrolled_courses: {} }, { name: 'Nobody' }, null],
  deviceToken: 'push',
  profileActiveSince: 5,
};
/**
 * Without a version the `_persist` part is left out altogether, which counts as -1.
 * `baggedRewards` is not among the slices that are kept today, so it must be gone from the text
 * that is written afterwards.
 */
const earlier = (version?: number) =>
  slices({
    app: { numdojoSessionCounter: 3 },
    auth: earlierAuth,
    chats: { 'par-1_t-7': { messages: [] } },
    baggedRewards: {},
    ...(version !== undefined && { _persist: { version, rehydrated: true } }),
  });

// Covers -1 and 0 to 72, so at least the step of version 73 is due in each case, and that one
// clears the access token.
test.each([undefined, ...Array.from({ length: 73 }, (_, version) => version)])(
  "a state of version %s opens with today's shape, signed in",
  async (version = -1) => {
    const { storage, keyStore, start } = phone({ [KEY]: earlier(version < 0 ? undefined : version) });
    const { app, auth, chats } = (await start()).store.getState();

    expect(app).toMatchObject(firstApp);
    expect(auth).toMatchObject({ loggedIn: true, refreshToken: 'rt-9', activeProfileId: 'st-101' });
    expect(auth).not.toHaveProperty('accessToken');
    expect('profileActiveSince' in auth).toBe(version >= 54);
    expect('deviceToken' in auth).toBe(version >= 67);
    expect(auth.students).toMatchObject([{ id: 'st-101', school: undefined, enrolled_courses: undefined }]);
    expect(auth.students[0]?.avatar?.avatar_name).toBe(version < 53 ? 'Skyler' : undefined);
    expect(chats).toEqual({ 'par-1_t-7': { messages: [] } });

    // Nothing was dispatched: the persistor compares the state it has read with its empty start
    // and flushes at once, which writes today's form.
    const text = storage.get(KEY) ?? '';
    expect(Object.keys(JSON.parse(text))).toEqual(['app', 'auth', 'chats', '_persist']);
    expect(JSON.parse(JSON.parse(text)._persist).version).toBe(73);
    expect(text).not.toContain('rt-9');
    expect([...keyStore.values()].join()).toContain('rt-9');
  },
);

test('a state of the current version comes back as it was, both tokens included', async () => {
  const device = phone();
  const { store } = await device.start();
  store.dispatch(login('par-1'));
  await settled();
  const before = store.getState();
  expect([...device.storage.values()].join()).not.toMatch(/[ar]t-par/);
  expect((await device.start()).store.getState()).toEqual(before);
});

const long = (letter: string) => letter.repeat(700_000);

test('a chat that is too long for one entry comes back whole, emojis too', async () => {
  const device = phone();
  const { store, persistor } = await device.start();
  // Each emoji takes two UTF-16 units, so this text has 800,001 of them and needs two entries of
  // at most 500,000.
  const text = `.${'😀'.repeat(400_000)}`;
  store.dispatch({ type: 'CHAT', text });
  await persistor.flush();
  expect(Math.max(...[...device.storage.values()].map((entry) => entry.length))).toBeLessThanOrEqual(500_000);
  expect((await device.start()).store.getState().chats).toEqual(chatWith(text));

  store.dispatch({ type: 'CHAT', text: 'short' });
  await persistor.flush();
  expect([...device.storage.keys()]).toEqual([KEY]);
});

test.each(Array.from({ length: 12 }, (_, writes) => writes))(
  'killed after %i writes, the app finds the family signed in and its chats whole',
  async (writes) => {
    const device = phone();
    const first = await device.start();
    first.store.dispatch(login('par-1'));
    first.store.dispatch({ type: 'CHAT', text: long('a') });
    await first.persistor.flush();

    const killed = await device.start({ writes });
    killed.store.dispatch({ type: 'CHAT', text: long('b') });
    // `flush` only queues the save, which reads the store after these synchronous lines have run.
    // So what gets written already holds the last chat and the second login, and the kill can cut
    // that write at different points.
    killed.persistor.flush();
    killed.store.dispatch(login('par-1', 2));
    killed.store.dispatch({ type: 'CHAT', text: long('c') });
    killed.persistor.flush();
    await settled();

    const { auth, chats } = (await device.start()).store.getState();
    expect(auth).toMatchObject({ loggedIn: true, userId: 'par-1' });
    expect(auth.refreshToken).toMatch(/^rt-par-1-[12]$/);
    const texts = ['a', 'b', 'c'].map((letter) => chatWith(long(letter)));
    const found = texts.findIndex((chat) => JSON.stringify(chat) === JSON.stringify(chats));
    expect(found).toBeGreaterThanOrEqual(0);
    // Tokens that are older than the state are used.
    if (found > 0) expect(auth.refreshToken).toBe('rt-par-1-2');
  },
);

test.each(
  [0, 1, 2, 3, 4, 5].flatMap((writes) => [
    { writes, before: 'par-1' },
    { writes, before: '' },
  ]),
)(
  'killed after $writes writes while a parent signs in, the app never mixes families and tokens (before: "$before")',
  async ({ writes, before }) => {
    const device = phone();
    const first = await device.start();
    if (before) first.store.dispatch(login(before));
    await settled();

    const { store } = await device.start({ writes });
    store.dispatch({ type: logout.POST_SUCCESS });
    store.dispatch(login('par-2'));
    await settled();

    const { auth } = (await device.start()).store.getState();
    const family = auth.userId ?? 'nobody';
    // Either family or nobody may come out; what has to agree is the user, the children and the
    // token. For par-2 that is par-2-a, par-2-b and rt-par-2-1.
    expect(auth.students.map(({ id }) => id)).toEqual(auth.loggedIn ? [`${family}-a`, `${family}-b`] : []);
    expect(auth.refreshToken).toBe(auth.loggedIn ? `rt-${family}-1` : undefined);
  },
);

test('a read that takes 6 s is waited for, and nothing is written before', async () => {
  vi.useFakeTimers();
  const device = phone({ [KEY]: earlier(73) });
  const { store, persistor } = device.run({ readTime: 6000 });
  store.dispatch({ type: 'CHAT', text: 'early' });
  // Does nothing yet: before the state is read `flush` just resolves, or the early chat would be
  // written over the stored family.
  persistor.flush();
  await vi.advanceTimersByTimeAsync(5999);
  expect(persistor.isRehydrated()).toBe(false);
  expect(device.storage.get(KEY)).toBe(earlier(73));
  await vi.advanceTimersByTimeAsync(12_001);
  expect(store.getState().auth).toMatchObject({ loggedIn: true, accessToken: 'at-9' });
});

// The children decide whether a signed-in state can be used: where the stored list yields no fit
// child, `checkStudents` throws, and the whole text counts as unreadable. The case without
// `_persist` gets there through every migration: its null child is given an avatar, but still has
// no id.
test.each([
  ['cut off', earlier(73).slice(0, -20)],
  ['empty', ''],
  ['no record', 'null'],
  ['a slice of another kind', '{"auth":"[]"}'],
  ['no child that a migration could bear', slices({ auth: { ...earlierAuth, students: [null] } })],
  ...[null, {}, [{}]].map((students) => [
    `a family whose children are ${JSON.stringify(students)}`,
    slices({ auth: { ...earlierAuth, students }, _persist: { version: 73 } }),
  ]),
  ['longer than an entry', `{${'x'.repeat(1_200_000)}`],
])(
  'an unreadable state (%s) lies aside once until the next sign-in, and the app starts signed out',
  async (_, text) => {
    const device = phone({ [KEY]: text });
    const aside = () => [...device.storage].filter(([key]) => key.startsWith(`${KEY}/unreadable`));
    // As if it broke at each start, before it can store anything else.
    for (let starts = 0; starts < 2; starts++) {
      // Just enough to lay the text aside: the 1,200,001 letters take three pieces and a head, so
      // four writes, and a shorter text takes one. The second start must find that copy and not
      // make another.
      device.run({ writes: text.length > 500_000 ? 4 : 1 });
      await settled();
    }
    const kept = aside();
    expect(
      kept
        .map(([, part]) => part)
        .join('')
        .includes(text),
    ).toBe(true);

    const { store } = await device.start();
    expect(store.getState().auth).toEqual({ loggedIn: false, students: [] });
    expect(aside().length).toBe(kept.length);
    store.dispatch(login('par-2'));
    await settled();
    expect((await device.start()).store.getState().auth.userId).toBe('par-2');
    expect([...device.storage.keys()]).toEqual([KEY]);
  },
);

test.each(['null', '"text"', '{"cut', null])('a side part that reads %s costs itself alone', async (damaged) => {
  const parts = { app: damaged, chats: damaged, chatTokens: damaged, _persist: damaged };
  // The damaged parts are put in after `slices`, which would turn them into valid JSON again.
  const device = phone({ [KEY]: JSON.stringify({ ...JSON.parse(slices({ auth: earlierAuth })), ...parts }) });
  const state = (await device.start()).store.getState();
  expect(state).toMatchObject({ app: firstApp, auth: { loggedIn: true, refreshToken: 'rt-9' }, chats: {} });
});

test('a family that updates on a full phone stays signed in: the tokens in its old text are used by then', async () => {
  // The key store holds the session of another family, so rt-8 must not be joined to the state of
  // par-1.
  const device = phone({ [KEY]: earlier(70) }, { session: '{"userId":"par-2","refreshToken":"rt-8"}' });
  const renewed = { id: 'par-1', access_token: 'at-10', refresh_token: 'rt-10' };
  const set = vi.spyOn(device.storage, 'set').mockImplementation(() => {
    throw new Error('Disk full');
  });
  const { store } = await device.start();
  expect(store.getState().auth.refreshToken).toBe('rt-9');
  store.dispatch({ type: REFREST_TOKEN_ACTION, payload: { value: renewed } });
  await settled();
  // Storage took no write at all, so rt-10 can only come from the key store. This time the session
  // there belongs to par-1, and it wins over the rt-9 in the text.
  expect((await device.start()).store.getState().auth).toMatchObject({ loggedIn: true, refreshToken: 'rt-10' });
  set.mockRestore();
});

test('messages of an older release open as they would come today, and one without anything is fetched again', async () => {
  const quotedMessage = { content: 'How?', files: [{ uri: 'a.png' }, null] };
  const reply = { type: 9, pn_gcm: {}, message: { type: 9, content: 'Like this', quotedMessage } };
  // Only the first row survives: the others lack a message, are null or lack a timetoken. Its
  // inner `message` is unwrapped, and the null file is dropped from the quoted one.
  const rows = [
    { timetoken: '1', uuid: 't-7', message: reply },
    { timetoken: '2', uuid: 't-7' },
    null,
    { message: reply },
  ];
  const complete = { messages: [{ timetoken: '1', message: { content: 'Hi' } }], completeTo: '1' };
  const chats = { a: { messages: rows, text: { id: 't' } }, b: { ...complete, messages: rows }, c: complete, d: null };
  const stored = slices({ auth: earlierAuth, chats, _persist: { version: 73 } });
  const message = { type: 9, content: 'Like this', quotedMessage: { ...quotedMessage, files: [{ uri: 'a.png' }] } };
  const messages = [{ timetoken: '1', uuid: 't-7', message }];
  // `toStrictEqual` also tells a missing field from an undefined one. Chat b lost rows, so its
  // `completeTo` has to go, as its messages are no longer complete; c lost none and keeps it.
  expect((await phone({ [KEY]: stored }).start()).store.getState().chats).toStrictEqual({
    a: { messages, text: { id: 't' } },
    b: { messages },
    c: complete,
  });
});

test.each([{ more: [] }, { more: 'x' }, { more: 5 }])(
  'another release may have kept %j beside today’s slices',
  async ({ more }) => {
    const stored = JSON.parse(slices({ auth: earlierAuth, more, _persist: { version: 80 } }));
    const device = phone({ [KEY]: JSON.stringify({ ...stored, most: '{"cut' }) });
    expect((await device.start()).store.getState().auth).toMatchObject({ loggedIn: true, userId: 'par-1' });
  },
);

test('a field of another kind costs only itself', async () => {
  const answers = { parentId: 'par-1', studentId: 'a', taskId: 7, responses: [], taskIndex: 0, totalTasks: 3 };
  const practiceAnswers = [null, { ...answers, responses: null }, answers];
  const app = {
    ...firstApp,
    practiceAnswers,
    mprFeedbacks: null,
    hwHelpRequested: [],
    isClassesInfoScreenVisited: true,
  };
  // While signed out, unusable children become an empty list instead of an error. The one true
  // flag shows that `app` wasn't simply reset.
  const stored = slices({ app, auth: { loggedIn: false, students: null, phone: null }, _persist: { version: 73 } });
  const { store } = await phone({ [KEY]: stored }).start();
  expect(store.getState()).toMatchObject({
    app: { ...firstApp, practiceAnswers: [answers], isClassesInfoScreenVisited: true },
    auth: { loggedIn: false, students: [] },
  });
});

test('practice answers outlive a kill and a sign-out, for the family that played and nobody else', async () => {
  const device = phone();
  // Has no `parentId`: that is added when the answers are kept, and decides later who sees them.
  const game = (taskId: string | number) => ({
    ...{ studentId: 'par-1-a', taskId, taskIndex: 0, totalTasks: 3 },
    responses: [{ answer: 7 }],
  });
  const started = async () => {
    const { store } = await device.start();
    const waiting = () => waitingPracticeAnswers(store.getState()).map(({ taskId }) => taskId);
    return { store, waiting };
  };
  const { store } = await started();
  store.dispatch(login('par-1'));
  await settled();
  // No timer runs any more once the app is killed.
  vi.useFakeTimers();
  // 7 and '7' count as the same task, so the third game replaces the first and comes after 8. With
  // the timers stopped, the answers are stored only because a change of `app` is flushed without
  // waiting.
  for (const id of [7, 8, '7']) keepPracticeAnswers(game(id))(store.dispatch, store.getState);
  await settled();
  vi.useRealTimers();

  const second = await started();
  expect(waitingPracticeAnswers(second.store.getState())).toEqual(
    [8, '7'].map((id) => ({ ...game(id), parentId: 'par-1' })),
  );
  second.store.dispatch({ type: logout.POST_SUCCESS });
  expect(second.waiting()).toEqual([]);
  second.store.dispatch(login('par-2'));
  expect(second.waiting()).toEqual([]);
  second.store.dispatch(login('par-1'));
  second.store.dispatch(settlePracticeAnswers(7));
  await settled();
  expect((await started()).waiting()).toEqual([8]);
});

test('a storage that refuses at first is asked again', async () => {
  vi.useFakeTimers();
  const { store } = phone({ [KEY]: earlier(73) }).run({ refusedReads: 3 });
  await vi.advanceTimersByTimeAsync(4000);
  expect(store.getState().auth.loggedIn).toBe(true);
});

test('what a refusing storage holds is not overwritten by a signed-out state, and is kept when somebody signs in', async () => {
  vi.useFakeTimers();
  const device = phone({ [KEY]: earlier(73) });
  // Reading is given up before the 6 s are over, and the store opens signed out. The device token
  // changes `auth`, which would normally be written at once; here the stored text must stay as it
  // is.
  const { store, persistor } = device.run({ refusedReads: 15 });
  await vi.advanceTimersByTimeAsync(6000);
  expect(persistor.isRehydrated()).toBe(true);
  store.dispatch({ type: 'SET_DEVICE_TOKEN', payload: 'push' });
  await settled();
  expect([...device.storage]).toEqual([[KEY, earlier(73)]]);

  store.dispatch(login('par-2'));
  await settled();
  expect([...device.storage.values()]).toContain(earlier(73));
  expect(device.storage.get(KEY)).toContain('par-2');
});

test('a phone that can’t use its key any more signs the family out, and keeps what else it holds', async () => {
  vi.useFakeTimers();
  const device = phone();
  const { store, persistor } = await device.start();
  store.dispatch(login('par-1'));
  store.dispatch({ type: 'CHAT', text: 'hello' });
  await persistor.flush();
  const before = [...device.storage];

  const { store: later } = device.run({ hasKey: false });
  await vi.advanceTimersByTimeAsync(6000);
  expect(later.getState()).toMatchObject({ auth: { loggedIn: false }, chats: chatWith('hello') });
  // The key may work again at the next start.
  expect([...device.storage]).toEqual(before);
  later.dispatch(login('par-1', 2));
  await settled();
  expect([...device.storage.keys()]).toEqual([KEY]);
  expect((await device.start()).store.getState()).toMatchObject({ auth: { loggedIn: true }, chats: chatWith('hello') });
});

test('a signed-out phone that can’t use its key any more goes on storing, and forgets what lies behind it', async () => {
  vi.useFakeTimers();
  const device = phone();
  const { store } = await device.start();
  store.dispatch(login('par-1'));
  await settled();
  const [entry] = device.keyStore;
  store.dispatch({ type: logout.POST_SUCCESS });
  await settled();
  // As if it was killed before it could forget the tokens.
  if (entry) device.keyStore.set(...entry);

  const { store: later } = device.run({ hasKey: false });
  await vi.advanceTimersByTimeAsync(6000);
  // In contrast to the family above, nobody is signed in here, so writing can't cost anybody a
  // session.
  later.dispatch({ type: 'SET_DEVICE_TOKEN', payload: 'push' });
  await settled();
  expect(device.storage.get(KEY)).toContain('push');
  expect(device.keyStore.size).toBe(0);
});

test('an entry that the phone never gives back does not keep the next login from being stored', async () => {
  vi.useFakeTimers();
  const device = phone({ [KEY]: earlier(73) });
  const { store } = device.run({ refusedReads: Number.POSITIVE_INFINITY });
  await vi.advanceTimersByTimeAsync(6000);
  store.dispatch(login('par-2'));
  await settled();
  // An entry that can't be read can't be moved aside either, so the login is stored elsewhere, and
  // the next start has to prefer it although `KEY` can be read again.
  expect(device.storage.get(KEY)).toBe(earlier(73));
  expect((await device.start()).store.getState().auth).toMatchObject({ userId: 'par-2', refreshToken: 'rt-par-2-1' });
});

test('a first start empties the key store, which iOS keeps when the app is removed', async () => {
  const device = phone({}, { session: '{"userId":"par-1","refreshToken":"rt-1"}' });
  expect((await device.start()).store.getState().auth.loggedIn).toBe(false);
  expect([...device.keyStore]).toEqual([]);
});

test('a state restored from a backup, which never holds the tokens, opens signed out with its chats', async () => {
  const device = phone();
  const { store, persistor } = await device.start();
  store.dispatch(login('par-1'));
  store.dispatch({ type: 'CHAT', text: 'hello' });
  await persistor.flush();
  device.keyStore.clear();

  const { auth, chats } = (await device.start()).store.getState();
  expect(auth).toEqual({ loggedIn: false, students: [] });
  expect(chats).toEqual(chatWith('hello'));
});

test('an update that takes the only token opens signed out: nobody could even log out', async () => {
  const { refreshToken: _, ...auth } = earlierAuth;
  // From version 70 the update clears the access token, and no refresh token is left to get a new
  // one.
  const device = phone({ [KEY]: slices({ auth, chats: { a: {} }, _persist: { version: 70 } }) });
  const state = (await device.start()).store.getState();
  expect(state).toMatchObject({ auth: { loggedIn: false, students: [] }, chats: { a: {} } });
});

test('a write that failed is tried again', async () => {
  vi.useFakeTimers();
  const device = phone();
  const { store } = device.run();
  // Lets the start and its first write finish, so that the spy counts the later writes only.
  await vi.advanceTimersByTimeAsync(0);
  const set = vi.spyOn(device.storage, 'set').mockImplementationOnce(() => {
    throw new Error('Disk full');
  });
  store.dispatch({ type: 'INCREMENT_NUMDOJO_COMPLETION', payload: { studentId: 'st-101' } });
  // The change is written at once and fails; the retry follows after 5 s, inside these 7 s. Hence
  // two calls.
  await vi.advanceTimersByTimeAsync(7000);
  expect(set).toHaveBeenCalledTimes(2);
  expect(device.storage.get(KEY)).toContain('numDojoCompletedCount');
});
