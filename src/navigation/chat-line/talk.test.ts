/*
 * Plays a teacher and a parent's phone against a running messaging service, with the real client
 * and store, to show that messages are neither lost nor counted twice. The teacher's client
 * writes, the app's client puts what it hears into the store, and the tests poll the store or the
 * service's log of requests. Rules set on the service hold or drop chosen requests until the
 * function that came back is called. What a test opens is gathered in `ends` and closed after it.
 */
import type PubNub from 'pubnub';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { errors } from '../../store/requests/errors';
import { networkConnected, networkDisconnected } from '../../store/slices/chat/actions';
import { startStore } from '../../store/testStore';
import type { ChatMessage } from '../../utils/chat/messages';

/**
 * Its two halves are the ids of the clients below: a sender counts as the teacher only if its id
 * is the one in the channel's name.
 */
const CHANNEL = 't-7_par-1';
const COUNTS = '/v3/history/sub-key/*/message-counts/*';
const HISTORY = { method: 'GET', path: '/v3/history/sub-key/*/channel/*' };

type Started = Awaited<ReturnType<typeof startStore>>;
let running: Started;
let parts: {
  openChat: typeof import('../../screens/chat/history/openChat').openChat;
  liveEvents: typeof import('./liveEvents').liveEvents;
  keepListening: typeof import('./keepListening').keepListening;
  makeMessagingClient: typeof import('./makeMessagingClient').makeMessagingClient;
  fetchCounts: typeof import('../../components/chat-cta/fetchCounts').fetchCounts;
  findSent: typeof import('../../screens/chat/outbox/findSent').findSent;
  keepCounts: typeof import('./keepCounts').keepCounts;
};
// Static imports would load these modules before the service has started, so they are imported
// after it.
beforeAll(async () => {
  running = await startStore();
  parts = {
    ...(await import('../../screens/chat/history/openChat')),
    ...(await import('./liveEvents')),
    ...(await import('./keepListening')),
    ...(await import('./makeMessagingClient')),
    ...(await import('../../components/chat-cta/fetchCounts')),
    ...(await import('../../screens/chat/outbox/findSent')),
    ...(await import('./keepCounts')),
  };
});
afterAll(() => running.service.stop());

let teacher: PubNub;
let ends: (() => void)[];
beforeEach(async () => {
  await running.reset();
  teacher = parts.makeMessagingClient('t-7');
  // The teacher stays first in this list: tests that close the app midway take out everything
  // behind it with `splice(1)`.
  ends = [() => teacher.destroy()];
});
afterEach(() => {
  vi.useRealTimers();
  // Backwards, so that a chat closes before the client it uses.
  for (const end of ends.reverse()) end();
});

type Store = ReturnType<Started['newStore']>['store'];

/** The app is started: it listens, whether a chat is open or not. */
async function startApp(store: Store = running.newStore().store) {
  const client = parts.makeMessagingClient('par-1');
  // Listeners are added before the client subscribes, or the first connection could pass unheard.
  const listens = new Promise<void>((done) => {
    client.addListener({ status: ({ category }) => void (category === 'PNConnectedCategory' && done()) });
  });
  client.addListener(parts.liveEvents(client, store));
  // Beginning anew does nothing here: these tests rely on going on from the last place.
  const stop = parts.keepListening(client, store, () => {});
  client.subscribe({ channels: [CHANNEL], withPresence: true });
  await listens;
  const close = () => {
    stop();
    client.destroy();
  };
  ends.push(close);
  const open = () => {
    const chat = parts.openChat({ client, store, channel: CHANNEL });
    // A test may also close the chat itself, so closing has to bear being called twice.
    ends.push(chat.close);
    return chat;
  };
  return { store, client, open, close };
}

const write = (content: string) => teacher.publish({ channel: CHANNEL, message: { type: 0, content } });
/**
 * `{n}` becomes the number of the message: `fill(130)` writes the texts that `numbers(130)`
 * expects.
 */
const fill = (count: number, texts = ['{n}']) => running.control('POST', 'chat', { channel: CHANNEL, count, texts });
const messagesIn = (store: Store) => store.getState().chats[CHANNEL]?.messages ?? [];
const textsIn = (store: Store) => messagesIn(store).map(({ message }) => message.content ?? message.file?.name);
const numbers = (count: number) => Array.from({ length: count }, (_, i) => String(i + 1));
/**
 * The whole list has to match, so a text that is missing, doubled or in the wrong place fails.
 */
const sees = (store: Store, texts: string[]) => expect.poll(() => textsIn(store)).toEqual(texts);

const placeholder: ChatMessage = {
  channel: CHANNEL,
  // The phone's clock is a year ahead.
  timetoken: 18312840000000000,
  message: { type: 5, file: { name: 'waits' } },
};

test.each(['a chat that was complete', 'a chat never opened', 'a photo left waiting by a clock that is wrong'])(
  '130 messages while the app was closed, one at its start, one during the request; in %s',
  async (before) => {
    const { store } = running.newStore();
    const isNew = before === 'a chat never opened';
    if (!isNew) {
      await write('hello');
      const first = await startApp(store);
      first.open();
      await sees(store, ['hello']);
      // The next steps need a chat that is known to be complete up to some point; closed earlier,
      // it might not be.
      await expect.poll(() => store.getState().chats[CHANNEL]?.completeTo).toBeTruthy();
      // The app and its chat end, but the store stays, like what a phone has kept.
      for (const end of ends.splice(1).reverse()) end();
    }
    const waits = before.startsWith('a photo');
    // Whoever took the newest token in the store for the end of what is known would miss all that
    // follows.
    if (waits) store.dispatch({ type: 'MESSAGE_RECIEVED', payload: { channelId: CHANNEL, message: placeholder } });
    // Nobody listens now, so these can only come from the history.
    await fill(130);
    const app = await startApp(store);
    await write('live');
    await expect.poll(() => textsIn(store).at(-1)).toBe('live');
    // The star after `v3` also covers `history-with-actions`, the path for pages that bring
    // receipts along. While the page is held, "during" comes live, and the late answer has to be
    // fitted in around it.
    const held = await running.set({ ...HISTORY, path: '/v3/*/sub-key/*/channel/*', delay: 'hold' });
    const chat = app.open();
    await write('during');
    await expect.poll(() => textsIn(store).at(-1)).toBe('during');
    await held();
    const rest = [...numbers(130), 'live', 'during'];
    if (isNew) {
      // Pages with receipts are short, and older ones come when they are asked for.
      await expect.poll(() => textsIn(store).length).toBeGreaterThan(20);
      // Each poll asks for one more older page, until all 132 texts are there.
      const scrollUp = () => chat.fetchMore().then(() => textsIn(store));
      await expect.poll(scrollUp).toEqual(rest);
    } else await sees(store, ['hello', ...(waits ? ['waits'] : []), ...rest]);
  },
);

test('a request that the network swallows is made again when the line is back, and leaves no hole', async () => {
  await write('hello');
  const { store, open } = await startApp();
  const chat = open();
  await expect.poll(() => store.getState().chats[CHANNEL]?.completeTo).toBeTruthy();
  chat.close();
  // The rule names the parent's id, so the teacher's client keeps its line.
  const live = await running.set({
    method: 'GET',
    path: '/v2/subscribe/*/*/0',
    query: { uuid: 'par-1' },
    drop: 'before',
  });
  // More than two pages of a hundred, so a hole between "hello" and the newest page would show.
  await fill(230);
  await expect.poll(() => store.getState().connection.pubnubConnected).toBe(false);
  const cut = await running.set({ ...HISTORY, drop: 'before' });
  open();
  // Earlier requests have a status. Once the last one has none, the chat's request is surely lost,
  // and the line may come back.
  await expect.poll(async () => (await logged(HISTORY.method, '/v3/history/')).at(-1)?.status).toBeFalsy();
  await live();
  await cut();
  // In the app findLine says this; here nothing asks for the time, so the test does.
  store.dispatch(networkConnected());
  await sees(store, ['hello', ...numbers(230)]);
});

test('after a break the app listens again from where it stopped, also while no chat is open, whatever strangers have told', async () => {
  const { store } = await startApp();
  const isConnected = () => store.getState().connection.pubnubConnected;
  const cut = await running.set({
    method: 'GET',
    path: '/v2/subscribe/*/*/0',
    query: { uuid: 'par-1' },
    drop: 'before',
  });
  await write('One');
  await expect.poll(isConnected).toBe(false);
  // It comes in one answer with the message behind it.
  for (const odd of ['"channel":7', '"timetoken":{"valueOf":7,"toString":7}']) {
    // `Number()` throws on an object whose `valueOf` and `toString` can't be called. `presence`
    // checks the types before it converts, or "Two" would be lost along with this.
    const message = JSON.parse(`{"action":"join","uuid":"t-7",${odd}}`);
    await teacher.publish({ channel: `${CHANNEL}-pnpres`, message });
  }
  await write('Two');
  await cut();
  store.dispatch(networkConnected());
  await sees(store, ['One', 'Two']);
  // One from before the break and one from during it, each counted once.
  expect(store.getState().unreadMsgCount).toEqual({ [CHANNEL]: 2 });
});

test.each([
  ['starts', false],
  ['comes back after a night', true],
])('who %s before there is a network has what came counted once there is one', async (_, wasAway) => {
  const { store, client } = await startApp();
  await write('One');
  await expect.poll(() => textsIn(store)).toEqual(['One']);
  // An empty list leaves the count unknown, which is reason enough to begin anew. With a 0 it is
  // known, and only the lost answer of `fetchCounts` gives the reason.
  store.dispatch({ type: 'UNREAD_MESSAGE_COUNTS_FETCHED', payload: wasAway ? { [CHANNEL]: 0 } : {} });
  const cut = await running.set({ method: 'GET', path: COUNTS, drop: 'before' });
  // Stands in for PubNubListener: beginning anew ends the old watch and starts one that knows it
  // was away. `end` is set by then, as the callback runs only at a later change of the store.
  const keep = (isAgain: boolean) => {
    const end = parts.keepCounts(client, store, [CHANNEL], isAgain, () => {
      end();
      keep(true);
    });
    ends.push(end);
  };
  keep(wasAway);
  // Only who was away asks at once; the request has to be lost before the line is back.
  if (wasAway) await expect.poll(async () => (await logged('GET', '/v3/history/')).length).toBeGreaterThan(0);
  store.dispatch(networkDisconnected());
  await cut();
  store.dispatch(networkConnected());
  await expect.poll(() => store.getState().unreadMsgCount).toEqual({ [CHANNEL]: 1 });
  const asked = async () => (await logged('GET', '/v3/history/')).length;
  const before = await asked();
  // The count is known now, so a second break must not ask again: "Two" raises it from 1 to 2 by
  // the live event alone.
  for (const change of [networkDisconnected(), networkConnected()]) store.dispatch(change);
  await write('Two');
  await expect.poll(() => store.getState().unreadMsgCount).toEqual({ [CHANNEL]: 2 });
  expect(await asked()).toBe(before);
});

type Logged = { method: string; path: string; status?: number; body: { value?: string } };
const logged = async (method: string, start: string) =>
  (await running.control<Logged[]>('GET', 'requests')).filter(
    (one) => one.method === method && one.path.startsWith(start),
  );

test('a phone whose requests got lost while it woke is back as soon as the chat listens again', async () => {
  const { store } = running.newStore();
  // No findLine runs here: the listener in keepListening sees the client connect and marks both
  // lines as back.
  store.dispatch({ type: errors[0] });
  await startApp(store);
  expect(store.getState().connection).toEqual({ connected: true, pubnubConnected: true });
});

test('the teacher hears once that a message was read, and the ticks tell what the teacher did meanwhile', async () => {
  const { timetoken } = await write('Did it work?');
  const { store, client, open } = await startApp();
  open();
  const { timetoken: answer } = await client.publish({ channel: CHANNEL, message: { type: 0, content: 'Yes' } });
  await sees(store, ['Did it work?', 'Yes']);
  // Receipts of delivery take the same path, and a failed try may be repeated, so only accepted
  // "read" ones count.
  const reads = async () =>
    (await logged('POST', '/v1/message-actions/')).filter(
      ({ body, status }) => body.value === 'read' && status === 200,
    );
  await expect.poll(reads).toMatchObject([{ path: expect.stringContaining(timetoken) }]);
  for (const text of ['1', '2']) await client.publish({ channel: CHANNEL, message: { type: 0, content: text } });
  await expect.poll(() => messagesIn(store)).toHaveLength(4);
  // The parent's own two messages give no reason to tell the teacher anything.
  expect(await reads()).toHaveLength(1);

  // The teacher reads the answer while the app is closed, so the tick can only come with what the
  // reopened chat fetches.
  for (const end of ends.splice(1).reverse()) end();
  await teacher.addMessageAction({
    channel: CHANNEL,
    messageTimetoken: answer,
    action: { type: 'receipt', value: 'read' },
  });
  (await startApp(store)).open();
  await expect.poll(() => store.getState().chatTokens[CHANNEL]?.lastMsgReadTT).toBe(Number(answer));
});

test('only the teacher makes a message received, not whoever else comes by', async () => {
  const { store, client } = await startApp();
  const { timetoken } = await client.publish({ channel: CHANNEL, message: { type: 0, content: 'One' } });
  const received: unknown[] = [];
  const upTo = () => store.getState().chatTokens[CHANNEL]?.lastMsgDelTT;
  // Notes each change of the mark, so that a wrong one shows even if a later one covers it.
  ends.push(store.subscribe(() => upTo() !== received.at(-1) && received.push(upTo())));
  // The id that the family's phones bear while nobody is signed in.
  const stranger = parts.makeMessagingClient('user-id');
  ends.push(() => stranger.destroy());
  const comes = (who: PubNub) =>
    new Promise<void>((done) => {
      who.addListener({ status: ({ category }) => void (category === 'PNConnectedCategory' && done()) });
      who.subscribe({ channels: [CHANNEL], withPresence: true });
    });
  await comes(stranger);
  const action = { type: 'receipt', value: 'delivered' };
  await stranger.addMessageAction({ channel: CHANNEL, messageTimetoken: timetoken, action });
  await comes(teacher);
  // The teacher's coming sets the mark to the moment of the join, which is later than the message.
  // The stranger's join and receipt have left no entry of their own.
  await expect.poll(upTo).toBeGreaterThan(Number(timetoken));
  expect(received).toHaveLength(1);
});

test('while no chat is open the teacher’s messages are counted and received; own ones raise nothing', async () => {
  const { store, client, open } = await startApp();
  await write('One');
  await client.publish({ channel: CHANNEL, message: { type: 0, content: 'Two' } });
  // This one is neither shown nor counted, but its arrival is still told: three receipts in the
  // end, for a count of 2.
  await teacher.publish({ channel: CHANNEL, message: { type: -2, content: '' }, storeInHistory: false });
  await teacher.publish({
    channel: CHANNEL,
    message: { type: 9, pn_gcm: {}, message: { type: 9, content: 'Three', quotedMessage: { content: 'Two' } } },
  });
  await sees(store, ['One', 'Two', 'Three']);
  expect(messagesIn(store).at(-1)?.message).toEqual({ type: 9, content: 'Three', quotedMessage: { content: 'Two' } });
  expect(store.getState().unreadMsgCount).toEqual({ [CHANNEL]: 2 });
  await expect.poll(async () => (await logged('POST', '/v1/message-actions/')).length).toBe(3);
  await teacher.objects.setChannelMetadata({ channel: CHANNEL, data: { custom: { hwCount: 3 } } });
  await expect.poll(() => store.getState().chatCounts).toEqual({ [CHANNEL]: { HW: 3 } });
  open();
  await expect.poll(() => store.getState().unreadMsgCount).toEqual({ [CHANNEL]: 0 });
});

test('a chat that was read has nothing new, though the count comes late, or the own last word after the chat was left', async () => {
  await write('One');
  const { store, client, open } = await startApp();
  const held = await running.set({ method: 'GET', path: COUNTS, delay: 'hold' });
  // Not awaited: its answer is held back until the chat has been read and left, and would then
  // speak of a message that is no longer new.
  const counted = parts.fetchCounts(client, store, [CHANNEL]);
  const chat = open();
  await sees(store, ['One']);
  await expect.poll(() => store.getState().unreadMsgCount).toEqual({ [CHANNEL]: 0 });
  chat.close();
  await held();
  await counted;
  expect(store.getState().unreadMsgCount).toEqual({ [CHANNEL]: 0 });

  // With a count of 0, an own message moves the mark of what was read along with it, so the next
  // count finds nothing after it.
  await client.publish({ channel: CHANNEL, message: { type: 0, content: 'Two' } });
  await sees(store, ['One', 'Two']);
  await parts.fetchCounts(client, store, [CHANNEL]);
  expect(store.getState().unreadMsgCount).toEqual({ [CHANNEL]: 0 });
});

test('a lost text is found by its mark, unless somebody else has written that', async () => {
  const { client } = await startApp();
  // Both write the same text with the same mark, so only the sender can tell them apart.
  const says = (who: PubNub) => who.publish({ channel: CHANNEL, message: { content: 'Hi' }, meta: { id: 'mark' } });
  await says(teacher);
  expect(await parts.findSent(client, CHANNEL, 'mark')).toBeUndefined();
  const { timetoken } = await says(client);
  expect(await parts.findSent(client, CHANNEL, 'mark')).toMatchObject({ timetoken, uuid: 'par-1' });
});

test('what lies deeper than phones can store is gone before the client reads it, and nothing else', async () => {
  const { store, client } = await startApp();
  // Brackets inside a text must not count as depth. The escaped quote doesn't end the text, and
  // the backslash at its end doesn't escape the quote that does.
  const content = 'Try [[[ "{\\" ]]] \\';
  const heard = new Promise<unknown>((done) => {
    client.addListener({ message: ({ message }) => done(message) });
  });
  const nested = (depth: number) => JSON.parse(`${'['.repeat(depth)}"]\\"["${']'.repeat(depth)}`);
  await teacher.publish({
    channel: CHANNEL,
    message: { content, deep: nested(600), flat: nested(40) },
    sendByPost: true,
  });
  await sees(store, [content]);
  const { deep, flat } = (await heard) as Record<string, unknown>;
  // The levels of the answer around the message count towards the fifty as well, so somewhat fewer
  // are left for the list itself.
  expect(JSON.stringify(deep)).toMatch(/^\[{40,50}\]{40,50}$/);
  expect(flat).toEqual(nested(40));
});

test('a file with half an emoji for a name, or none at all, keeps nobody from hearing what comes next', async () => {
  const odd = ['{"file":{"id":"\\ud800","name":"a"},"message":{"type":4}}', '{"file":5}', 'null', '"text"', '[]'];
  // Sent by hand, as these are forms that the teacher's client wouldn't write.
  const tell = async () => {
    const start = `${running.service.url}/v1/files/publish-file/pub/sub/0/${CHANNEL}/0`;
    for (const json of odd) await fetch(`${start}/${encodeURIComponent(json)}?uuid=t-7`);
  };
  // Told once before the start and once after it, so the odd forms come both from the history and
  // live.
  await tell();
  const { store, open } = await startApp();
  await tell();
  await write('live');
  await expect.poll(() => textsIn(store).at(-1)).toBe('live');
  open();
  // One file was told of twice.
  await expect.poll(() => messagesIn(store)).toHaveLength(2 * odd.length);
});
