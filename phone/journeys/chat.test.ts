/*
 * Drives the chat between a parent and a teacher, and compares what the phone shows with what the
 * service has stored or been asked. Rules for the service's answers hold, lose or refuse single
 * steps of sending, and the tests then check that a message neither gets lost nor arrives twice.
 * Other tests seed rows as an earlier release kept them, or publish odd messages past the phone,
 * and check that the chat goes on and that no file leaves without a press.
 */
import { readFileSync } from 'node:fs';
import type { Phone } from '../phone.ts';
import { expect, test } from '../test.ts';

test('messages are counted, and each teacher is offered', async ({ open, control }) => {
  const phone = await open({ as: 'par-4', child: '40001' });
  await phone.see('Chat with teacher');
  // More than the badge can show: it stops at 99.
  await control('chat', { channel: 't-7_par-4', count: 150 });
  await phone.see('Chat with teacher, 99 unread');
  await phone.press('Chat with teacher, 99 unread');
  await phone.see('Select a teacher to chat with');
  await phone.see("(Ida Berg and Max Berg 's math teacher)");
  expect(phone.requests.filter(({ url }) => url.includes('/subscribe/')).length).toBeGreaterThan(0);
});

test('a text, a photo and homework reach the teacher', async ({ open, control, service }) => {
  const phone = await open({ as: 'par-4', child: '40001' });
  await phone.press('Chat with teacher');
  await phone.press("(Ida Berg and Max Berg 's math teacher)");
  await phone.see('And this is how to check it.');
  await phone.press('Photo');
  await phone.see('Photo 1 of 1');
  await phone.press('Close');
  await phone.gone('Photo 1 of 1');
  await phone.write('Message Priya...', 'Thank you!');
  await phone.press('Send');
  await phone.see('Thank you!');

  // Holding the upload keeps the photo at "Sending" until the rules are deleted below, so that
  // this state can be looked at.
  await control('answers', { method: 'POST', path: '/messaging/uploads', delay: 'hold' });
  await phone.press('Send a photo');
  await phone.press('Choose Photo');
  await phone.gone('Choose Photo');
  await phone.see('Sending');
  // The sheet is on its way out.
  await phone.pass(1500);
  expect(phone.stops().map(({ words }) => words)).toContain('Sending');
  await control('answers', undefined, 'DELETE');
  await phone.gone('Sending');
  // One photo is announced to the chat by exactly one request, although its upload was held up.
  expect(phone.requests.filter(({ url }) => url.includes('/publish-file/'))).toHaveLength(1);
  const files = `${service.url}/v1/files/sub-c-local/channels/t-7_par-4/files`;
  const sent = (await (await fetch(files)).json()).data.at(-1);
  // Whatever it was in the gallery
  expect(sent.name).toMatch(/^[^.]+\.jpg$/);
  const photo = await fetch(`${files}/${sent.id}/${encodeURIComponent(sent.name)}`);
  expect(photo.headers.get('content-type')).toBe('image/jpeg');
  await phone.press('Homework help');
  await phone.press('Max Berg');
  await phone.press('Choose Photo');
  await phone.write('Any additional comments?', 'Is this right?');
  await phone.press('Share question with teacher');
  await phone.gone('Share question with teacher');
  await phone.see('Is this right?');
  const { homework } = (await control('state')) as { homework: object[] };
  // The child picked in the sheet decides whose question it is: Max Berg gives 90402, not the
  // 40001 that the app was opened with.
  expect(homework).toMatchObject([{ student_id: '90402', problem_description: 'Is this right?' }]);
});

/**
 * The path is relative, so the tests have to be started from the folder that holds app.json.
 */
const { android } = JSON.parse(readFileSync('app.json', 'utf8')).expo;
/**
 * Matches the request for an upload address as well as the upload, so one photo makes two matches.
 */
const isUpload = ({ url }: { url: string }) => /generate-upload-url|uploads/.test(url);
const STORED = 'file:///databases/RKStorage';

test('a row that another phone sends as this one’s own takes no file out of the app, and shuts no chat', async ({
  open,
  storage,
  service,
}) => {
  storage.set(STORED, 'the family');
  // One and the same file in several spellings: as a full address, as a relative path, with
  // encoded slashes, and by way of the cache folder.
  const ways = [
    STORED,
    '../../databases/RKStorage',
    '..%2F..%2Fdatabases%2FRKStorage',
    'file:///cache/../databases/RKStorage',
    'file:///cache/..%2Fdatabases%2FRKStorage',
  ];
  // A photo message for each spelling, and one message of type -1 that has no file at all.
  const bodies = [
    ...ways.map((uri) => ({ type: 5, file: { uri, name: 'a.jpg', mimeType: 'image/jpeg' } })),
    { type: -1, content: 'no day' },
  ];
  // Publishes straight to the service, past the phone; the uuid tells who is named as the sender.
  const says = (body: object, uuid = 't-7') =>
    fetch(`${service.url}/publish/pub-c-local/sub-c-local/0/t-7_par-4/0?uuid=${uuid}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
  // Deeper than the phones' engine writes: stored like that, it would keep all else from being stored.
  const deep = { type: 0, content: 'Deep', x: JSON.parse('['.repeat(600) + ']'.repeat(600)) };
  // Seven bodies under three uuids make 21 messages a round, sent one after another so that their
  // order is fixed.
  const hostile = async () => {
    for (const body of [...bodies, deep]) for (const uuid of ['t-7', 'par-4', '']) await says(body, uuid);
  };
  // Earlier releases kept a message without its sender as it came.
  const rows = [
    ...bodies.map((message, i) => ({ channel: 't-7_par-4', timetoken: `1799748000000000${i}`, message })),
    { channel: 't-7_par-4', uuid: 't-7', message: { type: 0, content: 'Without its time' } },
  ];
  // This round goes out before the app opens, so the app meets it in the history; the later rounds
  // reach a chat that is already open.
  await hostile();
  let phone = await open({ as: 'par-4', child: '40001', chats: { 't-7_par-4': { messages: rows } } });
  for (const text of ['From the history', 'Live', 'After a restart']) {
    await phone.press('Chat with teacher');
    await phone.press("(Ida Berg and Max Berg 's math teacher)");
    await phone.pass(3000);
    await hostile();
    // A plain text behind the odd messages: only a chat that still works can show it.
    await says({ type: 0, content: text });
    await phone.see(text);
    // An upload might begin late, so five seconds pass before its absence is taken as proof.
    await phone.pass(5000);
    expect(phone.requests.filter(isUpload)).toEqual([]);
    expect(storage.get(STORED)).toBe('the family');
    // Opened without arguments, the app starts again on what it has kept, and the next round finds
    // these rows there.
    phone = await open();
  }
});

test('a photo that an earlier release had begun to send waits for a press', async ({ open, os, storage }) => {
  // The picture has to lie where the kept message says, and that folder differs between the two
  // systems.
  const folder = os === 'ios' ? 'cache' : `storage/emulated/0/Android/data/${android.package}/files/Pictures`;
  const uri = `file:///${folder}/sum.jpg`;
  storage.set(uri, 'sum');
  const message = { type: 5, file: { uri, name: 'sum.jpg', mimeType: 'image/jpeg' } };
  // The time is a number here, not a string. It lies beyond Number.MAX_SAFE_INTEGER, but even
  // numbers of this size are still held exactly.
  const messages = [{ channel: 't-7_par-4', timetoken: 17997480000000000, message }];
  const phone = await open({ as: 'par-4', child: '40001', chats: { 't-7_par-4': { messages } } });
  await phone.press('Chat with teacher');
  await phone.press("(Ida Berg and Max Berg 's math teacher)");
  await phone.see('Not sent\nTap to send again');
  // Three idle seconds show that opening the chat alone sends nothing.
  await phone.pass(3000);
  expect(phone.requests.filter(isUpload)).toEqual([]);
  await phone.press('Not sent\nTap to send again');
  await phone.gone('Not sent\nTap to send again');
  await phone.see('You: Photo');
  expect(phone.requests.filter(isUpload)).toHaveLength(2);
  // Once the photo is sent, its file is gone from the phone.
  expect(storage.has(uri)).toBe(false);
});

test('what has been sent stays out of the field, though the app hears late of the keys behind it', async ({
  open,
  control,
}) => {
  const phone = await open({ as: 'par-4', child: '40001' });
  await phone.press('Chat with teacher');
  await phone.press("(Ida Berg and Max Berg 's math teacher)");
  // The first text is held on its way, so that the next keys fall while it is still being sent.
  await control('answers', { method: 'POST', path: '/publish/*/*/0/*/0', delay: 'hold' });
  await phone.write('Message Priya...', 'Thank you!');
  await phone.press('Send');
  await phone.type(' See', 500);
  await control('answers', undefined, 'DELETE');
  await phone.see('You: Thank you!');
  await phone.pass(1000);
  await phone.type(' you', 40);
  await phone.pass(1000);
  await phone.press('Send');
  // The second message holds only the keys typed after the first press: " See" and " you" arrive
  // as "See you", with no "Thank you!" before them.
  await phone.see('You: See you');
});

const CHAT = 't-7_par-4';
/**
 * The request that tells the chat of a photo already uploaded. Failing it leaves the upload itself
 * done.
 */
const ANNOUNCEMENT = { method: 'GET', path: '/v1/files/publish-file/*/*/0/*/0/*' };

async function openChat(phone: Phone) {
  await phone.press('Chat with teacher');
  await phone.press("(Ida Berg and Max Berg 's math teacher)");
}
/**
 * Returns when the sheet has gone, which says nothing about the sending; callers wait for that
 * themselves.
 */
async function takePhoto(phone: Phone) {
  await phone.press('Send a photo');
  await phone.press('Take Photo');
  await phone.gone('Take Photo');
}
/** How many messages the chat holds. */
async function countIn(url: string): Promise<number> {
  const answer = await fetch(`${url}/v3/history/sub-key/sub-c-local/channel/${CHAT}`);
  return (await answer.json()).channels[CHAT].length;
}

test('a text and a photo reach the teacher once, though answers got lost or the service failed', async ({
  open,
  control,
  service,
}) => {
  const phone = await open({ as: 'par-4', child: '40001' });
  await openChat(phone);
  await phone.see('And this is how to check it.');
  const before = await countIn(service.url);
  // With "after", the service does its work and only the answer is lost, so a blind repeat would
  // store the text twice.
  await control('answers', { method: 'POST', path: '/publish/*/*/0/*/0', drop: 'after', times: 1 });
  await phone.write('Message Priya...', 'Thank you!');
  await phone.press('Send');
  await phone.see('You: Thank you!');
  await control('answers', { ...ANNOUNCEMENT, drop: 'after', times: 1 });
  await takePhoto(phone);
  await phone.gone('Sending');
  await phone.see('You: Photo');
  await control('answers', { method: 'POST', path: '/publish/*/*/0/*/0', status: 500, times: 1 });
  await phone.write('Message Priya...', 'One more thing');
  await phone.press('Send');
  await phone.see('You: One more thing');
  // Two texts and one photo make 3; a repeat that was stored again would make 4.
  expect((await countIn(service.url)) - before).toBe(3);
});

test('a photo that is up is only announced: after a failure of the service, and after a restart', async ({
  open,
  control,
  requests,
}) => {
  // Asked of the service rather than of a phone, because the count spans two openings of the app.
  const uploads = async () => (await requests('/messaging/uploads')).length;
  const first = await open({ as: 'par-4', child: '40001' });
  await openChat(first);
  await control('answers', { ...ANNOUNCEMENT, status: 500, times: 1 });
  await takePhoto(first);
  await first.gone('Sending');
  // One upload and no row to tap: the app repeated the failed announcement by itself.
  expect([await uploads(), first.read().includes('Not sent\nTap to send again')]).toEqual([1, false]);

  // Without a number of times the rule drops each announcement until it is deleted, so this photo
  // stays uploaded but not announced.
  const { id } = (await control('answers', { ...ANNOUNCEMENT, drop: 'before' })) as { id: number };
  await takePhoto(first);
  await first.pass(5000);
  await control(`answers/${id}`, undefined, 'DELETE');
  const second = await open();
  await openChat(second);
  await second.gone('Sending');
  await second.see('You: Photo');
  // Two photos, two uploads: the second wasn't uploaded again after the restart.
  expect(await uploads()).toBe(2);
});

test('news that the client can’t read stops no chat, and what came meanwhile is counted', async ({
  open,
  control,
  service,
}) => {
  const phone = await open({ as: 'par-4', child: '40001' });
  await phone.see('Chat with teacher, 11 unread');
  await phone.pass(3000);
  // Puts a bare null on the presence channel that goes with the chat, where a client expects an
  // event with fields.
  await fetch(`${service.url}/publish/pub-c-local/sub-c-local/0/${CHAT}-pnpres/0/null?uuid=t-8`);
  await control('chat', { channel: CHAT, count: 3 });
  await phone.see('Chat with teacher, 14 unread');
  // One more shows that the client still listens, and that the three before it were counted once:
  // 11 + 3 + 1 = 15.
  await control('chat', { channel: CHAT, count: 1 });
  await phone.see('Chat with teacher, 15 unread');
});
