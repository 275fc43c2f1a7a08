/*
 * Runs the real PubNub client against a locally started service, to show that the client accepts
 * its answers. Each test gets a fresh service, with its own memory, and connects people through
 * `connect`, which also notes them for the clean-up. `listen` gives back an array that keeps
 * filling while the test goes on, so what was heard is polled for and not read once. The control
 * routes, reached through `clientOf`, fill chats, force failures and show the log.
 */
import PubNub from 'pubnub';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { type Service, startService } from '../index.ts';
import { clientOf } from '../testClient.ts';

const CHANNEL = 't-7_par-1';

let service: Service;
let people: PubNub[];
beforeEach(async () => {
  // Port 0 lets the system pick a free one, so `connect` has to read it from the service.
  service = await startService({ port: 0, now: '2027-01-12T10:00:00Z' });
  people = [];
});
afterEach(async () => {
  // Clients go first: those that listen keep a request open at the service.
  for (const one of people) one.destroy();
  await service.stop();
});

const connect = (userId: string) => {
  const keys = { subscribeKey: 'sub-c-local', publishKey: 'pub-c-local' };
  const client = new PubNub({ ...keys, userId, origin: `localhost:${service.port}`, ssl: false });
  people.push(client);
  return client;
};

/** What somebody hears on a channel, in order. */
async function listen(client: PubNub) {
  const heard: unknown[] = [];
  // The listener is added before the subscription, or the status that settles this promise could
  // be missed.
  const connected = new Promise<void>((done) => {
    client.addListener({
      status: ({ category }) => category === 'PNConnectedCategory' && done(),
      message: ({ message, publisher }) => heard.push({ message, publisher }),
      messageAction: ({ data }) => heard.push({ action: data.value, on: data.messageTimetoken }),
      presence: (event) => heard.push({ presence: event.action, who: 'uuid' in event && event.uuid }),
      objects: ({ message }) => heard.push({ set: message.data }),
      file: ({ file, message }) => heard.push({ file: file?.name, message }),
    });
  });
  // `withPresence` adds the channel's `-pnpres` twin, where the hub tells of joins and leaves.
  client.subscribe({ channels: [CHANNEL], withPresence: true });
  await connected;
  return heard;
}

test('parent and teacher talk, and see what was read', async () => {
  const parent = connect('par-1');
  const teacher = connect('t-7');
  // The parent listens first; only so does the teacher's join reach them as an event.
  const heard = await listen(parent);
  await listen(teacher);
  await expect.poll(() => heard).toContainEqual({ presence: 'join', who: 't-7' });

  // The message travels in a URL path, so the slash, question mark and percent sign test its
  // encoding.
  const question = { type: 0, content: 'Is 3/4 more than 0.7? 100% sure' };
  const { timetoken } = await parent.publish({ channel: CHANNEL, message: question });
  await expect.poll(() => heard).toContainEqual({ message: question, publisher: 'par-1' });
  await teacher.addMessageAction({
    channel: CHANNEL,
    messageTimetoken: timetoken,
    action: { type: 'receipt', value: 'read' },
  });
  await expect.poll(() => heard).toContainEqual({ action: 'read', on: timetoken });

  const page = await parent.fetchMessages({ channels: [CHANNEL], count: 25, includeMessageActions: true });
  const [first] = page.channels[CHANNEL] ?? [];
  expect(first).toMatchObject({ message: question, timetoken, uuid: 'par-1' });
  // The teacher's action comes back grouped by type, then by value.
  expect(first).toMatchObject({ actions: { receipt: { read: [{ uuid: 't-7' }] } } });
});

test('history goes back page by page; what is not stored is not in it', async () => {
  const parent = connect('par-1');
  const tokens: string[] = [];
  // Each publish is awaited before the next, so the tokens rise in the order of `n`.
  for (const n of [1, 2, 3, 4]) tokens.push((await parent.publish({ channel: CHANNEL, message: { n } })).timetoken);
  // This one goes out with `store=0`. Had it been kept, it would be the newest on the pages below,
  // with an undefined number.
  await parent.publish({ channel: CHANNEL, message: { push: true }, storeInHistory: false });
  const numbers = async (bounds: object) => {
    const { channels } = await parent.fetchMessages({ channels: [CHANNEL], ...bounds });
    return (channels[CHANNEL] ?? []).map(({ message }) => (message as unknown as { n: number }).n);
  };
  expect(await numbers({ count: 2 })).toEqual([3, 4]);
  // `tokens[2]` belongs to message 3. `start` leaves that message out, `end` on the next line
  // takes it in.
  expect(await numbers({ count: 2, start: tokens[2] })).toEqual([1, 2]);
  expect(await numbers({ count: 100, end: tokens[2] })).toEqual([3, 4]);
  const counted = await parent.messageCounts({
    channels: [CHANNEL, 'other'],
    channelTimetokens: [tokens[1] ?? '', '1'],
  });
  // Newer than message 2 are 3 and 4. A channel without messages is still listed here, with 0.
  expect(counted.channels).toEqual({ [CHANNEL]: 2, other: 0 });
});

test('a file reaches the other side', async () => {
  const parent = connect('par-1');
  const heard = await listen(connect('t-7'));
  // The space in the name has to survive the message's path and the file's URL.
  const file = { data: Buffer.from('pixels'), name: 'sum 1.jpg', mimeType: 'image/jpeg' };
  // One client call that goes through all three steps: place, upload and message.
  const { id, name } = await parent.sendFile({ channel: CHANNEL, file, message: { type: 4 } });
  await expect.poll(() => heard).toContainEqual({ file: 'sum 1.jpg', message: { type: 4 } });
  const sent = await fetch(parent.getFileUrl({ channel: CHANNEL, id, name }));
  expect(await sent.text()).toBe('pixels');
});

test('a chat is filled with messages of former days, or with live ones', async () => {
  const ask = clientOf(service.url);
  const parent = connect('par-1');
  const heard = await listen(parent);
  const fill = (body: object) => ask('POST /__control/chat', { body: { channel: CHANNEL, ...body } });
  // With `since` the messages go into the past unheard. The two writers take turns: odd numbers
  // are the teacher's, even ones the parent's.
  await fill({ count: 130, by: ['t-7', 'par-1'], since: '2027-01-02T10:00:00Z' });
  // Without `since` the photo is published live, which is why the listener hears of it.
  await fill({ count: 1, photos: true });
  await expect.poll(() => heard).toContainEqual({ file: 'page-0.png', message: { type: 4 } });
  const newest = (await parent.fetchMessages({ channels: [CHANNEL], count: 100 })).channels[CHANNEL] ?? [];
  const start = String(newest[0]?.timetoken);
  const older = (await parent.fetchMessages({ channels: [CHANNEL], count: 100, start })).channels[CHANNEL] ?? [];
  // 131 messages in all: the newest page holds 32 to 130 and the photo, and 31 remain before it.
  // The photo is last, so message 130 is the last but one.
  expect([older.length, newest.length]).toEqual([31, 100]);
  expect(older[0]).toMatchObject({ message: { type: 0, content: 'Message 1' }, uuid: 't-7' });
  expect(newest.at(-2)).toMatchObject({ message: { content: 'Message 130' }, uuid: 'par-1' });
  const [sent] = (await parent.listFiles({ channel: CHANNEL })).data;
  const photo = await fetch(parent.getFileUrl({ channel: CHANNEL, id: sent?.id ?? '', name: sent?.name ?? '' }));
  // Nobody uploaded this photo; the service draws it from the name it was kept under.
  expect(photo.headers.get('content-type')).toBe('image/png');
});

test('channels carry a homework count, devices their push channels', async () => {
  const parent = connect('par-1');
  const heard = await listen(parent);
  await parent.objects.setChannelMetadata({
    channel: CHANNEL,
    data: { custom: { hwCount: 3 } },
    include: { customFields: true },
  });
  // `par-10` begins like `par-1`; a filter not tied to the end of the id would let it in.
  await parent.objects.setChannelMetadata({ channel: 't-7_par-10', data: {} });
  const filter = 'id like "*_par-1"';
  const all = await parent.objects.getAllChannelMetadata({ filter, include: { customFields: true } });
  expect(all.data).toMatchObject([{ id: CHANNEL, custom: { hwCount: 3 } }]);
  // Whether they hear their own coming depends on which of their first two requests is quicker.
  await expect.poll(() => heard.at(-1)).toMatchObject({ set: { id: CHANNEL, custom: { hwCount: 3 } } });

  const device = { device: 'token-1', pushGateway: 'fcm' } as const;
  await parent.push.addChannels({ channels: [CHANNEL, 't-8_par-1'], ...device });
  await parent.push.removeChannels({ channels: ['t-8_par-1'], ...device });
  expect(await parent.push.listChannels(device)).toEqual({ channels: [CHANNEL] });
});

test('calls stand in the log, and can be made to fail', async () => {
  const ask = clientOf(service.url);
  const parent = connect('par-1');
  // The forced answer holds for one call, so the first `time` fails and the second gets a real
  // token.
  await ask('POST /__control/answers', { body: { method: 'GET', path: '/time/0', status: 403, times: 1 } });
  await expect(parent.time()).rejects.toThrow();
  // The bound is the start time set above, in steps of 100 ns.
  expect(Number((await parent.time()).timetoken)).toBeGreaterThan(17_997_480_000_000_000);
  const calls = (await ask('GET /__control/requests')).data;
  // Exactly two entries, in order: the control calls themselves are not in the log.
  expect(calls).toMatchObject([{ path: '/time/0', status: 403, query: { uuid: 'par-1' } }, { status: 200 }]);
});
