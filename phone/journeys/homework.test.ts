/*
 * Follows a homework question with its photo from the sheet to the teacher. Three requests carry
 * it: one files it with the app's service, one publishes it in the chat, and one raises the
 * channel's homework count. The tests lose, refuse or hold these steps, and check that the
 * question arrives and counts once or can be removed. Unsent questions and their photos are kept
 * on the phone, so several tests open the app again or look into its storage.
 */
import type { Phone } from '../phone.ts';
import { expect, test } from '../test.ts';

const HOMEWORK = { method: 'POST', path: '/api/v1.3/student-homework-requests/' };
const PUBLISH = { method: 'POST', path: '/publish/*/*/0/*/0' };
/**
 * The channel's own record; its custom part holds hwCount, read here by GET and raised by the app
 * with PATCH.
 */
const COUNT = '/v2/objects/sub-c-local/channels/t-7_par-4';

const IDA = { as: 'par-4', child: '40001' };

async function openChat(phone: Phone) {
  await phone.press('Chat with teacher');
  await phone.press("(Ida Berg and Max Berg 's math teacher)");
  // Waits for a message of the history, so that callers start with a chat that has loaded.
  await phone.see('And this is how to check it.');
}

/**
 * Returns right after the last press, with the question still on its way, so rules for the answers
 * have to be set before the call.
 */
async function ask(phone: Phone, comment: string) {
  await phone.press('Homework help');
  await phone.press('Max Berg');
  await phone.press('Take Photo');
  await phone.write('Any additional comments?', comment);
  await phone.press('Share question with teacher');
}

/**
 * What the service holds, whatever the phone may show.
 */
const questions = async (control: (path: string) => Promise<unknown>) =>
  ((await control('state')) as { homework: object[] }).homework;

test('a question about homework counts once, though each answer to it is lost', async ({ open, control, service }) => {
  const held = async () => {
    const count = await (await fetch(`${service.url}${COUNT}?include=custom`)).json();
    return { asked: (await questions(control)).length, count: count.data.custom.hwCount };
  };
  const phone = await open(IDA);
  await openChat(phone);
  const { count } = await held();
  // At each of the three steps the first answer is lost after the work was done, so a blind repeat
  // would count twice.
  for (const answer of [HOMEWORK, PUBLISH, { method: 'PATCH', path: COUNT }])
    await control('answers', { ...answer, drop: 'after', times: 1 });
  await ask(phone, 'Is this right?');
  await phone.see('You: Photo, homework, Is this right?');
  // Polled, since the count may rise only after the message is in sight.
  await expect.poll(held).toEqual({ asked: 1, count: count + 1 });
  await phone.pass(5000);
  const sent = phone.requests.filter(({ url }) => url.includes('/publish/') && url.includes('par-4/0'));
  // A lost answer must not lead to a second publish of the same question.
  expect(sent).toHaveLength(1);
});

test('a question reaches the teacher at once and counts once, though the chat’s service fails at each step', async ({
  open,
  control,
  service,
}) => {
  const phone = await open(IDA);
  await openChat(phone);
  const counted = async () => (await (await fetch(`${service.url}${COUNT}?include=custom`)).json()).data.custom.hwCount;
  const before = await counted();
  // Filing the question is left alone here; the chat's two steps each fail once with a 500.
  for (const answer of [PUBLISH, { method: 'PATCH', path: COUNT }])
    await control('answers', { ...answer, status: 500, times: 1 });
  await ask(phone, 'Is this right?');
  await phone.see('You: Photo, homework, Is this right?');
  await expect.poll(counted).toBe(before + 1);
});

test('a question that is refused for good can be removed, also after a restart', async ({ open, control, storage }) => {
  // The dot asks for a character behind the slash, so an entry for the bare folder isn't counted.
  const kept = () => [...storage.keys()].filter((key) => /kept-photos\/./.test(key));
  let phone = await open(IDA);
  await openChat(phone);
  // No number of times is given, so each further try is refused as well, also after the restart.
  await control('answers', { ...HOMEWORK, status: 403, body: { message: 'Too dark' } });
  await ask(phone, 'Is this right?');
  await phone.see('Too dark');
  // Closes the sheet, so that the failed question can be reached in the chat.
  await phone.drag({ x: 195, y: 190 }, 0, 500, 300);
  await phone.press('Not sent\nTap to send again');
  phone.background();
  await phone.pass(1000);
  phone = await open();
  await openChat(phone);
  // The photo outlives the restart along with its question, as another try would need it.
  expect(kept()).toHaveLength(1);
  await phone.press('Tap to remove');
  await phone.gone('You: Is this right?');
  phone.background();
  await phone.pass(1000);
  // Removing the question takes its photo off the phone too.
  expect(kept()).toEqual([]);
  // One more restart tells whether it is gone from what the app keeps, and not just from the
  // screen.
  phone = await open();
  await openChat(phone);
  await phone.pass(1000);
  expect(phone.read().join()).not.toContain('Is this right?');
});

test('a question that only the chat refuses is sent by a press, or removed for good', async ({ open, control }) => {
  const phone = await open(IDA);
  await openChat(phone);
  // Only the publishing is refused; the question has been filed with the service by then.
  const refuse = () => control('answers', { ...PUBLISH, status: 403 });
  await refuse();
  await ask(phone, 'Is this right?');
  await phone.see('Not sent\nTap to send again');
  await control('answers', undefined, 'DELETE');
  await phone.press('Not sent\nTap to send again');
  await phone.see('You: Photo, homework, Is this right?');
  await refuse();
  await ask(phone, 'And this?');
  await phone.press('Tap to remove');
  await phone.gone('You: And this?');
  // With the refusal lifted nothing would stop the question any more, so its absence after the
  // return shows that it was dropped.
  await control('answers', undefined, 'DELETE');
  phone.background();
  phone.foreground();
  await phone.pass(3000);
  expect(phone.read().join()).not.toContain('And this?');
});

test('a question that is on its way when its sheet is closed and the app ends arrives, once', async ({
  open,
  control,
  storage,
}) => {
  const kept = () => [...storage.keys()].filter((key) => /kept-photos\/./.test(key));
  let phone = await open(IDA);
  await openChat(phone);
  // Held until after the restart, so that the app ends while the question is still unanswered.
  await control('answers', { ...HOMEWORK, delay: 'hold' });
  await ask(phone, 'Is this right?');
  // By its handle.
  await phone.drag({ x: 195, y: 190 }, 0, 500, 300);
  await phone.see('Sending');
  await phone.see('You: Is this right?');
  await phone.pass(1000);
  expect(phone.stops().map(({ words }) => words)).toEqual(expect.arrayContaining(['Sending', 'Homework']));
  // The photo must already be in the app's own folder when the app ends, or the next start would
  // have nothing to send.
  expect(kept()).toHaveLength(1);
  phone.background();
  await phone.pass(1000);
  phone = await open();
  await openChat(phone);
  await phone.see('Sending');
  await control('answers', undefined, 'DELETE');
  await phone.see('You: Photo, homework, Is this right?');
  await phone.gone('Sending');
  await phone.pass(3000);
  expect(kept()).toEqual([]);
  // The question was under way in both runs of the app, yet the service holds it once.
  expect(await questions(control)).toHaveLength(1);
});

test('a question whose id the service doesn’t take twice goes out under a new one', async ({ open, control }) => {
  const phone = await open(IDA);
  await openChat(phone);
  await control('answers', { ...HOMEWORK, drop: 'after', times: 1 });
  // The first try is stored but its answer is lost; the second meets this 409, and the app has to
  // go on under a new id.
  await control('answers', { ...HOMEWORK, status: 409, body: { message: 'Known' }, times: 1 });
  await ask(phone, 'Is this right?');
  await phone.see('You: Photo, homework, Is this right?');
  // One entry from the try whose answer was lost, and one under the new id.
  expect(await questions(control)).toHaveLength(2);
  expect(phone.read()).not.toContain('Known');
});

test('a question that an earlier release had uploaded goes out, that of another family doesn’t', async ({
  open,
  control,
}) => {
  // This question has the address of an uploaded picture and needs only the chat; the other one
  // still names a photo on the phone.
  const files = [{ uri: 'https://example.org/sum.png' }];
  const photos = [{ uri: '01234567-89ab-cdef-0123-456789abcdef.jpg', name: 'sum.jpg', mimeType: 'image/jpeg' }];
  const chats = {
    't-7_par-4': { messages: [], homework: [{ hwId: '1', content: 'An old one', files }] },
    't-7_par-1': { messages: [], homework: [{ hwId: '2', content: 'Theirs', studentId: 'enr-101', photos }] },
  };
  const phone = await open({ ...IDA, chats });
  await openChat(phone);
  await phone.see('You: Photo, homework, An old one');
  await phone.pass(3000);
  // The uploaded question isn't filed a second time, and no request at all touches the other
  // family's channel.
  expect(phone.requests.filter(({ url }) => url.includes('homework-requests') || url.includes('par-1'))).toEqual([]);
  expect(await questions(control)).toEqual([]);
});

test('a press on a sheet that is already leaving asks nothing again', async ({ open, control, requests }) => {
  const phone = await open(IDA);
  await openChat(phone);
  const { id } = (await control('answers', { ...HOMEWORK, delay: 'hold' })) as { id: number };
  await ask(phone, 'Is this right?');
  await phone.pass(1000);
  await control(`answers/${id}`, undefined, 'DELETE');
  // The last step is done when the count's PATCH has been answered with 200.
  const isCounted = () => phone.requests.some(({ method, status }) => method === 'PATCH' && status === 200);
  // Moves on by single milliseconds, so that the next press falls right behind that answer, while
  // the sheet is still leaving.
  while (!isCounted()) await phone.pass(1);
  await phone.pressAgain();
  await phone.see('You: Photo, homework, Is this right?');
  phone.background();
  phone.foreground();
  await phone.pass(1000);
  expect(phone.read()).not.toContain('Error Uploading Homework, please try again.');
  // The second press must not file the question again.
  expect(await requests(HOMEWORK.path)).toHaveLength(1);
});

test('a question that a family finds again waits until it has chosen a child', async ({ open, control, storage }) => {
  const uri = '01234567-89ab-cdef-0123-456789abcdef.jpg';
  // The kept row gives only the bare file name, so the file has to lie in this folder under just
  // that name.
  storage.set(`file:///documents/kept-photos/${uri}`, 'sum');
  const photos = [{ uri, name: 'sum.jpg', mimeType: 'image/jpeg' }];
  const homework = [{ hwId: '1', content: 'Is this right?', studentId: 90402, photos }];
  // No child is named, so the app opens on the choice of one.
  const phone = await open({ as: 'par-4', chats: { 't-7_par-4': { messages: [], homework } } });
  await phone.see('Select a Child');
  await phone.pass(3000);
  // Nothing may go out in these three seconds, although the question and its photo are at hand.
  expect(await questions(control)).toEqual([]);
  await phone.press('Ida Berg');
  await expect.poll(() => questions(control)).toHaveLength(1);
});
