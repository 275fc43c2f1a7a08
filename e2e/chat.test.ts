/*
 * Plays a parent's chat with a teacher against a service that can be told to fail, and checks both
 * ends: the parent's page and a second one from openTeacher. Rules set with control('answers')
 * delay, drop or refuse chosen requests until they are used up or deleted. The tests then expect
 * that a text, photo or homework question arrives once, in order, whatever happened to the line or
 * the app. Where the app is closed on the way, they first wait until its state is in the storage,
 * since a reload keeps nothing else of the page.
 */
import type { Page } from '@playwright/test';
import { button, expectMessage, skipSplash } from './calls.ts';
import { openTeacher } from './teacher.ts';
import { expect, test } from './test.ts';

const MAYA = { as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///chat?teacherId=t-7' } as const;
const CHAT = 't-7_par-1';

const field = (page: Page) => page.getByLabel('Message Priya...');

/**
 * The saved state as raw text. It is searched for words, never parsed.
 */
const stored = (page: Page) => page.evaluate(() => localStorage.getItem('storage/persist:1.2.0'));

/**
 * fill puts the text in place of whatever stood in the field, so a draft left there is not sent
 * along.
 */
async function write(page: Page, text: string) {
  await field(page).fill(text);
  await button(page, 'Send').click();
}

test('parent and teacher talk, lose each other, and find all of it again', async ({ open, page }) => {
  await open(MAYA);
  await skipSplash(page);
  await expect(page.getByText("(Asha Rao 's math teacher)")).toBeVisible();
  await write(page, ' Is 3/4 more than 0.7? ');
  // getByText trims and joins white space, so the message is found without its outer blanks. The
  // teacher's list further down expects them kept.
  const mine = page.getByText('Is 3/4 more than 0.7?');
  await expect(mine).toBeVisible();
  await expect(page.getByAltText('sent')).toBeVisible();
  await expect(field(page)).toHaveValue('');

  // Opened after the message is marked as sent, because it is the teacher's presence that turns
  // "sent" into "read".
  const teacher = await openTeacher(page, CHAT);
  await expect(page.getByAltText('read')).toBeVisible();
  await teacher.write('Yes, by 0.05.');
  await expect(page.getByText('Yes, by 0.05.')).toBeVisible();

  await page.context().setOffline(true);
  // Written while the parent is offline, so it can't come live and has to be fetched afterwards.
  // It stands before "She has drawn it." in the final order, as that text leaves the phone when
  // the network is back.
  await teacher.write('Ask her to draw it.');
  await write(page, 'She has drawn it.');
  await expect(page.getByText('Connecting...')).toBeVisible();
  await page.clock.fastForward(180_000);
  await page.context().setOffline(false);
  await expect(page.getByText('Ask her to draw it.')).toBeVisible();
  await expect
    .poll(teacher.texts)
    .toEqual([' Is 3/4 more than 0.7? ', 'Yes, by 0.05.', 'Ask her to draw it.', 'She has drawn it.']);
  await expect(field(page)).toHaveValue('');
  await teacher.close();
});

test('a long chat goes back page by page, as far as it is scrolled', async ({ open, page, control }) => {
  const texts = ['Question {n}'];
  await control('chat', { channel: CHAT, count: 230, texts, since: '2027-01-01T09:00:00Z' });
  await open(MAYA);
  await skipSplash(page);
  await expect(page.getByText('Question 230')).toBeVisible();
  // Without exact, "Question 1" would also fit "Question 10" or "Question 100".
  const first = page.getByText('Question 1', { exact: true });
  await page.getByText('Question 230').hover();
  // Older messages are loaded as the scrolling reaches them, so one turn of the wheel is not
  // enough. It is repeated until the very first message is in view.
  await expect(async () => {
    await page.mouse.wheel(0, -5000);
    await expect(first).toBeInViewport({ timeout: 200 });
  }).toPass();
  // Whoever reads there stays there.
  await control('chat', { channel: CHAT, count: 300, texts: ['New {n}'] });
  // Waits for a sign that the new messages were taken in. Without it, the check that the view
  // hasn't moved could run before anything had come.
  await expect.poll(() => stored(page)).toMatch(/New 300|^parts/);
  await expect(first).toBeInViewport();
});

/**
 * Fits what the parent publishes. The uuid leaves the teacher's messages out, so they still get
 * through while a rule with this pattern is in force.
 */
const PUBLISH = { method: 'POST', path: '/publish/*/*/0/*/0', query: { uuid: 'par-1' } };

test('a text goes out once, as it was, whatever is typed behind it', async ({ open, page, control }) => {
  await open(MAYA);
  await skipSplash(page);
  const teacher = await openTeacher(page, CHAT);
  await page.context().setOffline(true);
  await write(page, 'One');
  await expect(page.getByText('Connecting...')).toBeVisible();
  // "One" stays in the field while it waits, so the field now reads "One two". Once the line is
  // back the waiting part is sent and cut off the front, which leaves " two".
  await field(page).press('End');
  await field(page).pressSequentially(' two');
  await page.context().setOffline(false);
  await expect(field(page)).toHaveValue(' two');

  // It arrives, and its answer doesn't.
  await control('answers', { ...PUBLISH, drop: 'after', times: 1 });
  await write(page, 'Three');
  await expect(field(page)).toHaveValue('');
  // A refusal differs from a lost answer: "Three" was tried again without the parent, "Four" stays
  // in the field until Send is pressed again.
  await control('answers', { ...PUBLISH, status: 403, times: 1 });
  await write(page, 'Four');
  await expectMessage(page, 'Something went wrong');
  // It waits in the field for another press.
  await expect(button(page, 'Send')).toBeEnabled();
  await expect(field(page)).toHaveValue('Four');
  await button(page, 'Send').click();
  await expect(field(page)).toHaveValue('');
  // Compares the whole list, so a second "Three" from the retry after its lost answer would fail
  // here.
  await expect.poll(teacher.texts).toEqual(['One', 'Three', 'Four']);
  await teacher.close();
});

test('the time of a message lies beside its words, whichever way they are read', async ({ open, page }) => {
  await open(MAYA);
  await skipSplash(page);
  // One text runs from left to right, the Hebrew and the Arabic one from right to left, which may
  // put the time on the other side of the words.
  for (const text of ['See you', 'שלום לכולם', 'مرحبا بكم']) {
    await write(page, text);
    const words = page.getByText(text, { exact: true });
    await expect(words).toBeVisible();
    await expect(field(page)).toHaveValue('');
    const time = await page.getByText(/^\d+:\d\d [AP]M$/).evaluateAll((all) => {
      const places = all.map((one) => one.getBoundingClientRect());
      // The lowest time on the screen belongs to the newest message, so the times are sorted by
      // their top edge, largest first.
      return places.sort((one, other) => other.top - one.top)[0];
    });
    const { x, width } = (await words.boundingBox()) ?? { x: 0, width: 0 };
    // The two must not overlap. With words from 100 to 180, the time has to start at 180 or later,
    // or end at 100 or earlier.
    expect(time && (time.left >= x + width || time.right <= x)).toBe(true);
  }
});

test('a text that is changed or deleted while it waits for the line stays with the parent', async ({ open, page }) => {
  await open(MAYA);
  await skipSplash(page);
  const teacher = await openTeacher(page, CHAT);
  for (const [before, after] of [
    ['At 5 pm', 'At 6 pm'],
    ['Never mind', ''],
  ] as const) {
    await page.context().setOffline(true);
    await write(page, before);
    await expect(page.getByText('Connecting...')).toBeVisible();
    // Changes the waiting text itself instead of adding to it. That calls the sending off: the
    // text stays in the field as it now reads, and the teacher must never see the old one.
    await field(page).fill(after);
    await page.context().setOffline(false);
    // The line about the teacher takes the place of "Connecting...", so its return shows that the
    // line is there. Checked earlier, the field would prove nothing.
    await expect(page.getByText("(Asha Rao 's math teacher)")).toBeVisible();
    await expect(field(page)).toHaveValue(after);
    // An emptied field holds nothing to send, so the second round sends "See you". The teacher's
    // list shows then that neither "At 5 pm" nor "Never mind" got out.
    await write(page, after || 'See you');
    await expect(field(page)).toHaveValue('');
  }
  await expect.poll(teacher.texts).toEqual(['At 6 pm', 'See you']);
  await teacher.close();
});

test('a text sent without a network arrives though the app was closed, and though the chat was left', async ({
  open,
  page,
  control,
}) => {
  await open(MAYA);
  await skipSplash(page);
  const teacher = await openTeacher(page, CHAT);
  // Has no number of times, so it stops the parent's texts until the rules are deleted in the loop
  // below.
  await control('answers', { ...PUBLISH, drop: 'before' });
  await write(page, 'One');
  await expect(page.getByText('Connecting...')).toBeVisible();
  await field(page).press('End');
  await field(page).pressSequentially(' more');
  await page.evaluate(() => window.device?.background());
  // The state is JSON within JSON, which puts a backslash before the inner quotes. A text that
  // waits is known by an object behind its key "text".
  const waits = /text\\":{/;
  await expect.poll(() => stored(page)).toMatch(waits);
  await expect.poll(() => stored(page)).toContain(' more');
  // What stood behind it is there again, also after a start at which nobody opened the chat.
  for (const _ of ['The text arrives', 'It has arrived']) {
    // Opens the app without the link to the chat, so the text has to go out from the stored state
    // alone. The second round shows that a text that has arrived is not sent again.
    await page.goto('/?as=par-1&child=st-101');
    await control('answers', undefined, 'DELETE');
    await skipSplash(page);
    await expect.poll(teacher.texts).toEqual(['One']);
    await expect.poll(() => stored(page)).not.toMatch(waits);
  }
  await button(page, /^Chat with teacher/).click();
  await button(page, /Priya Nair/).click();
  await expect(field(page)).toHaveValue(' more');
  await field(page).fill('');
  await page.context().setOffline(true);
  await write(page, 'Two');
  await expect(page.getByText('Connecting...')).toBeVisible();
  // Leaves the chat while "Two" still waits. It has to go out although its field is no longer on
  // the screen.
  await page.evaluate(() => window.device?.back());
  await expect(field(page)).toBeHidden();
  await page.context().setOffline(false);
  await expect.poll(teacher.texts).toEqual(['One', 'Two']);
  await teacher.close();
});

async function sendPhoto(page: Page, from: 'Take Photo' | 'Choose Photo' = 'Choose Photo') {
  // Settles what the picker will return before it is asked. At the end the sheet has to be gone,
  // or a second photo sent right after would find the old sheet still open.
  await page.evaluate(() => window.device?.pick('photo'));
  await button(page, 'Send a photo').click();
  await button(page, from).click();
  await expect(button(page, from)).toBeHidden();
}

const ANNOUNCEMENT = '/v1/files/publish-file/*/*/0/*/0/*';
const UPLOADS = { method: 'POST', path: '/messaging/uploads' };
/**
 * Photos of both sides count, since the name of the button starts with whoever sent it.
 */
const photos = (page: Page) => button(page, /^(You|Teacher): Photo/);

test('a text that waits survives what is typed before the chat’s line is there', async ({ open, page, control }) => {
  await open(MAYA);
  await skipSplash(page);
  const teacher = await openTeacher(page, CHAT);
  await control('answers', { ...PUBLISH, drop: 'before' });
  await write(page, 'One');
  await expect(page.getByText('Connecting...')).toBeVisible();
  await page.evaluate(() => window.device?.background());
  await expect.poll(() => stored(page)).toMatch(/text\\":{/);
  await control('answers', undefined, 'DELETE');

  const client = Promise.withResolvers<void>();
  // Holds back the code that makes the chat's client until the promise is resolved. That leaves
  // time to type while the stored text is on the screen but can't be sent yet.
  await page.route('**/makeMessagingClient-*', (route) => client.promise.then(() => route.continue()));
  await page.reload();
  await skipSplash(page);
  await field(page).press('End');
  await field(page).pressSequentially(' two');
  client.resolve();
  await expect.poll(teacher.texts).toEqual(['One']);
  await expect(field(page)).toHaveValue(' two');
  await teacher.close();
});

test('two photos of one name, the second cut off on its way: both arrive, once', async ({ open, page, control }) => {
  await open(MAYA);
  await skipSplash(page);
  const teacher = await openTeacher(page, CHAT);
  const seen = teacher.page.getByAltText('Photo');
  // Each of the two rules is used up by one upload, so the photo that was cut off gets through
  // when it is tried again. Both files have the same name, which must not make one replace the
  // other.
  await control('answers', { ...UPLOADS, delay: 500, times: 1 });
  await control('answers', { ...UPLOADS, drop: 'before', times: 1 });
  await sendPhoto(page);
  await sendPhoto(page);
  await expect(seen).toHaveCount(2);
  await expect(photos(page)).toHaveCount(2);
  await expect(page.getByLabel('Sending')).toHaveCount(0);

  // The word to the chat arrives, its answer doesn't.
  await control('answers', { method: 'GET', path: ANNOUNCEMENT, drop: 'after', times: 1 });
  await sendPhoto(page, 'Take Photo');
  await expect(photos(page)).toHaveCount(3);
  await expect(page.getByLabel('Sending')).toHaveCount(0);
  await expect(seen).toHaveCount(3);
  await teacher.close();
});

test('what was sent shows, though the phone doesn’t notice that nothing comes live any more', async ({
  open,
  page,
  control,
}) => {
  await open(MAYA);
  await skipSplash(page);
  // Holds the parent's live line open without an answer. No error comes of it, so the app can't
  // tell that it is deaf and has to show what it sent by other means.
  await control('answers', { method: 'GET', path: '/v2/subscribe/*/*/0', query: { uuid: 'par-1' }, delay: 'hold' });
  // The request that was held open already may still tell of the first one.
  await write(page, 'One');
  await expect(page.getByText('One', { exact: true })).toBeVisible();
  await write(page, 'Two');
  await expect(page.getByText('Two', { exact: true })).toBeVisible();
  await sendPhoto(page);
  await expect(photos(page)).toHaveCount(1);
});

/** As a phone that was cleared or restored has lost them. */
const losePhotos = (page: Page) =>
  page.evaluate(
    () =>
      new Promise((done) => {
        const opened = indexedDB.open('tovalen-kept-photos');
        opened.onsuccess = () => {
          // Empties the store of the photos but leaves the list of messages in localStorage. After
          // a reload the app has an entry whose picture is gone. The promise is fulfilled when the
          // clearing has succeeded, so the reload can't overtake it.
          const cleared = opened.result.transaction('things', 'readwrite').objectStore('things').clear();
          cleared.onsuccess = done;
        };
      }),
  );

test('a photo outlives the app, and rings once; a refused one is sent again by a press, a lost one removed', async ({
  open,
  page,
  control,
  requests,
}) => {
  await open(MAYA);
  await skipSplash(page);
  const teacher = await openTeacher(page, CHAT);
  const arrived = async (count: number) => {
    // Looks at both ends: the parent must see no doubles either, although a photo may be known
    // there both as sent and as received.
    await expect(photos(page)).toHaveCount(count);
    await expect(teacher.page.getByAltText('Photo')).toHaveCount(count);
  };
  /** What makes the teacher's phone ring. */
  const pushes = async () =>
    (await requests()).filter(({ path, body }) => JSON.stringify([path, body]).includes('pn_gcm')).length;
  /** Whoever ends the app has left it: nothing hears any more how the sending went. */
  const restart = async (newest: string) => {
    await page.evaluate(() => window.device?.background());
    // The saving takes a moment, and a reload before it would lose the photo. The name of the
    // newest file in the storage shows that it is kept.
    await expect.poll(() => stored(page)).toContain(newest);
    await page.reload();
    await control('answers', undefined, 'DELETE');
    await skipSplash(page);
  };

  // It arrives, and its answers don't.
  await control('answers', { method: 'GET', path: ANNOUNCEMENT, drop: 'after' });
  // The history could tell the app that its photo is there, so it is held as well. The app has to
  // be closed without knowing.
  await control('answers', { method: 'GET', path: '/v3/history/sub-key/*/channel/*', delay: 'hold' });
  await sendPhoto(page);
  await expect(teacher.page.getByAltText('Photo')).toHaveCount(1);
  await restart('sample.jpg');
  // The photo had arrived before the restart. Announcing it once more would ring a second time and
  // make this 2.
  await expect.poll(pushes).toBe(1);
  await arrived(1);

  await control('answers', { ...UPLOADS, delay: 'hold' });
  await sendPhoto(page);
  await expect(page.getByLabel('Sending')).toBeVisible();
  // The family's other phone sends one, which is taken for it.
  await control('chat', { channel: CHAT, count: 1, photos: true, by: ['par-1'] });
  await expect(page.getByLabel('Sending')).toBeHidden();
  await restart('page-0.png');
  // The photo from before, the one from the other phone and the app's own make 3. The own one must
  // still go out, though "Sending" had vanished. It adds one push, so there are 2.
  await arrived(3);
  expect(await pushes()).toBe(2);

  await control('answers', { ...UPLOADS, status: 403, times: 1 });
  await sendPhoto(page);
  await button(page, 'Tap to send again').click();
  await arrived(4);
  expect(await pushes()).toBe(3);

  await control('answers', { ...UPLOADS, status: 403, times: 1 });
  await sendPhoto(page);
  await expect(button(page, 'Tap to send again')).toBeVisible();
  await losePhotos(page);
  await page.reload();
  await skipSplash(page);
  await button(page, 'Tap to remove').click();
  await expect(button(page, 'Tap to remove')).toBeHidden();
  await sendPhoto(page);
  // Four had arrived and this one makes 5. The lost photo was refused before it reached the chat,
  // so its removal changes neither this number nor that of the pushes.
  await arrived(5);
  await expect.poll(pushes).toBe(4);
  await teacher.close();
});

test('a photo is asked for once, however often it is scrolled by, and after a restart', async ({
  open,
  page,
  control,
  requests,
}) => {
  await control('chat', { channel: CHAT, count: 40, photos: true, since: '2027-01-11T09:00:00Z' });
  await open(MAYA);
  await skipSplash(page);
  await photos(page).first().hover();
  // The label of the day above the oldest photos. It serves as the mark for having reached the
  // top.
  const top = page.getByText('Yesterday');
  const asked = async () => (await requests()).filter(({ path }) => path.includes('/files/')).map(({ path }) => path);
  for (const way of [-4000, 4000, -4000])
    await expect(async () => {
      // Goes up until the label is in view, down until it has left, and up again, so the photos
      // pass by more than once.
      await page.mouse.wheel(0, way);
      if (way < 0) await expect(top).toBeInViewport({ timeout: 200 });
      else await expect(top).not.toBeInViewport({ timeout: 200 });
    }).toPass();
  await expect.poll(asked).toHaveLength(40);
  await page.reload();
  await skipSplash(page);
  await expect(photos(page).first()).toBeVisible();
  // Equal numbers mean that no path was asked for twice. The requests from before the reload are
  // in the list too, so the photos have to be kept across it.
  expect(new Set(await asked()).size).toBe((await asked()).length);
});

test('a photo may have 5 MiB; what goes wrong with the camera is said', async ({ open, page, service }) => {
  await open(MAYA);
  await skipSplash(page);
  const picture = Buffer.from(await (await fetch(`${service.url}/pic/page.png`)).arrayBuffer());
  const choose = async (size: number) => {
    await button(page, 'Send a photo').click();
    // Starts to listen before the press, as an event that fires earlier would be missed.
    const asked = page.waitForEvent('filechooser');
    await button(page, 'Choose Photo').click();
    // Brings a real picture to the exact size by adding zeros behind its end, which leaves it
    // readable as a PNG.
    const buffer = Buffer.concat([picture, Buffer.alloc(size - picture.length)]);
    await (await asked).setFiles({ name: 'page.png', mimeType: 'image/png', buffer });
  };
  // 5 × 1024 × 1024 bytes are 5,242,880. That many are still accepted, and one byte more is
  // refused.
  await choose(5_242_880);
  await expect(photos(page)).toHaveCount(1);
  await choose(5_242_881);
  await expectMessage(page, 'File size exceeded. Please upload smaller image.');

  await page.evaluate(() => window.device?.pick('No camera permission'));
  // The sheet is still open after the refused file, so its button is pressed without opening it
  // anew. Cancelling doesn't close it either; that takes the way back below.
  await button(page, 'Take Photo').click();
  await expectMessage(page, 'Please provide camera permission');
  await page.evaluate(() => window.device?.pick('cancel'));
  await button(page, 'Take Photo').click();
  await page.evaluate(() => window.device?.back());
  await expect(photos(page)).toHaveCount(1);
});

const HOMEWORK = '/api/v1.3/student-homework-requests/';

test('homework of one of two children: refused, then taken, and told to the teacher when the line is back', async ({
  open,
  page,
  control,
  requests,
}) => {
  await open({ ...MAYA, as: 'par-4', child: '40001' });
  await skipSplash(page);
  const teacher = await openTeacher(page, 't-7_par-4');
  await expect(page.getByText('NEW')).toBeVisible();
  await button(page, 'Homework help').click();
  await expect(page.getByText('Whose homework is this?')).toBeVisible();
  await button(page, /^Max Berg/).click();
  await page.evaluate(() => window.device?.pick('photo'));
  await button(page, 'Take Photo').click();
  const comment = page.getByLabel('Any additional comments?');
  await comment.fill('Is this right?');
  // Another photo, or rather not: the comment stays.
  await button(page, 'Remove the photo').click();
  for (const leave of [
    () => page.evaluate(() => window.device?.back()),
    () => page.mouse.click(195, 60),
    async () => {
      const { y } = (await page.getByText('Homework help', { exact: true }).last().boundingBox()) ?? { y: 0 };
      // Takes hold 20 pixels above the title and pulls down by 320, in steps, so that it counts as
      // a drag and not as a jump.
      await page.mouse.move(195, y - 20);
      await page.mouse.down();
      await page.mouse.move(195, y + 300, { steps: 5 });
      await page.mouse.up();
    },
  ]) {
    // Leaves the sheet for a photo in three ways in turn: by the back button, by a tap above it
    // and by pulling it down. None of them may close the homework sheet beneath, whose comment is
    // checked after each.
    await button(page, 'Add a photo').click();
    await expect(button(page, 'Take Photo')).toBeVisible();
    await leave();
    await expect(comment).toHaveValue('Is this right?');
  }
  await button(page, 'Add a photo').click();
  await page.evaluate(() => window.device?.pick('photo'));
  await button(page, 'Take Photo').click();
  // The message in the answer is shown word for word. An answer without one, as in the next test,
  // leads to a general text.
  await control('answers', { method: 'POST', path: HOMEWORK, status: 500, body: { message: 'Not now' }, times: 1 });
  const share = button(page, 'Share question with teacher');
  await share.click();
  await expect(page.getByText('Not now')).toBeVisible();

  // The request gets through, the line is cut behind it.
  const cut = { method: '*', query: { uuid: 'par-4' }, drop: 'before' };
  await control('answers', { ...cut, path: '/publish/*/*/0/*/0' });
  // Half a second is enough to go back while the question is still on its way.
  await control('answers', { method: 'POST', path: HOMEWORK, delay: 500, times: 1 });
  await share.click();
  // Impatient as parents are.
  await page.evaluate(() => window.device?.back());
  await expect(page.getByText('Connecting...')).toBeVisible();
  // Closes the app when the service has the question but the teacher hasn't heard of it. The rules
  // are lifted afterwards, so the news has to come from the restarted app.
  await page.reload();
  await control('answers', undefined, 'DELETE');
  await skipSplash(page);
  await expect(page.getByText('Is this right?')).toBeVisible();
  await expect(page.getByText('NEW')).toBeHidden();
  await expect(teacher.page.getByText('Is this right?')).toHaveCount(1);

  const [first, second, ...others] = await requests(HOMEWORK);
  expect(others).toEqual([]);
  expect(second?.body).toMatchObject({ student_id: '90402', problem_description: 'Is this right?' });
  // The unchanged question keeps its id when it is sent again, so both requests speak of the same
  // homework.
  expect(second?.body.homework_id).toBe(first?.body.homework_id);
  const told = (await requests()).filter(({ path, status }) => path.startsWith('/publish/') && status === 200);
  // Of the publishes that were answered with 200 there may be just one, and it has to carry this
  // id. A repeated message, or one without an id, would lengthen the list.
  expect(told.map(({ body }) => body.message?.hwId)).toEqual([second?.body.homework_id]);
  const counts = await requests('/v2/objects/sub-c-local/channels/t-7_par-4');
  const set = counts.filter(({ method }) => method === 'PATCH');
  // The count is to be written once, although the telling was interrupted and taken up again.
  expect(set.map(({ body }) => body.custom)).toEqual([{ hwCount: 3 }]);
  await teacher.close();
});

test('a refused question waits with its photo and comment, in its sheet or in the chat, until it is sent again', async ({
  open,
  page,
  control,
  requests,
}) => {
  await open(MAYA);
  await skipSplash(page);
  await button(page, 'Homework help').click();
  await page.evaluate(() => window.device?.pick('photo'));
  await button(page, 'Take Photo').click();
  const comment = page.getByLabel('Any additional comments?');
  await comment.fill('Is this rihgt?');
  const share = button(page, 'Share question with teacher');
  await control('answers', { method: 'POST', path: HOMEWORK, status: 503, times: 1 });
  await share.click();
  await expectMessage(page, 'Error Uploading Homework, please try again.');
  await expect(page.getByAltText('Photo').last()).toBeVisible();
  await comment.fill('Is this right?');
  await control('answers', {
    method: 'POST',
    path: HOMEWORK,
    delay: 'hold',
    status: 403,
    body: { message: 'Too dark' },
  });
  await share.click();
  await page.evaluate(() => window.device?.back());
  await expect(share).toBeHidden();
  await expect(page.getByLabel('Sending')).toBeVisible();
  // Lets the held request go. Its refusal comes when the sheet is closed already, so the question
  // has to show up in the chat instead of being lost.
  await control('answers', undefined, 'DELETE');
  await expectMessage(page, 'Too dark');
  await expect(page.getByText('Is this right?')).toBeVisible();
  await page.evaluate(() => window.device?.background());
  await page.reload();
  await skipSplash(page);
  // The press comes after a reload, so photo and comment are taken from what was stored.
  await button(page, 'Tap to send again').click();
  await expect(button(page, 'You: Photo, homework, Is this right?')).toBeVisible();
  await expect(page.getByLabel('Sending')).toBeHidden();
  const told = (await requests()).filter(({ path, body }) => path.startsWith('/publish/') && body.message?.hwId);
  expect(told.map(({ body }) => body.message.content)).toEqual(['Is this right?']);
  // The first request has the comment with the slip, the second the corrected one. A changed
  // question needs an id of its own, unlike the one above that was repeated as it was.
  const [first, second] = await requests(HOMEWORK);
  // The service may hold the one with the slip.
  expect(second?.body.homework_id).not.toBe(first?.body.homework_id);
});

test('the teacher hears of homework that the chat refused when the parent comes back to the app', async ({
  open,
  page,
  control,
}) => {
  await open(MAYA);
  await skipSplash(page);
  const teacher = await openTeacher(page, CHAT);
  await button(page, 'Homework help').click();
  await page.evaluate(() => window.device?.pick('photo'));
  await button(page, 'Take Photo').click();
  await page.getByLabel('Any additional comments?').fill('Is this right?');
  // Refuses the word to the chat, not the homework itself. The sheet therefore closes as after a
  // success, and what is left to do is telling the teacher.
  await control('answers', { ...PUBLISH, status: 403, times: 1 });
  await button(page, 'Share question with teacher').click();
  await expect(button(page, 'Share question with teacher')).toBeHidden();
  await page.evaluate(() => window.device?.background());
  // The return to the foreground is what sets off the next try. The rule was used up by the first
  // one, so this time it gets through, and the teacher sees the question once.
  await page.evaluate(() => window.device?.foreground());
  await expect(page.getByText('Is this right?')).toBeVisible();
  await expect(teacher.page.getByText('Is this right?')).toHaveCount(1);
  await teacher.close();
});

test('the photos of a question open in full, with what was written', async ({ open, page }) => {
  await open({ ...MAYA, as: 'par-4', child: '40001' });
  await skipSplash(page);
  await page.getByText('And this is how to check it.').hover();
  await page.mouse.wheel(0, -900);
  await page.getByText('+2').click();
  const first = page.getByAltText('Photo 1 of 3');
  await expect(first).toBeVisible();
  await expect(button(page, /Where is the slip/).last()).toBeInViewport();
  // A double tap brings the picture closer.
  const width = async () => (await first.boundingBox())?.width ?? 0;
  const before = await width();
  await first.dblclick();
  // The size is polled because the zoom may take a moment. A picture 390 wide has to grow beyond
  // 780, and the second double tap has to bring it back to exactly 390.
  await expect.poll(width).toBeGreaterThan(2 * before);
  await first.dblclick();
  await expect.poll(width).toBe(before);
  await first.hover();
  await page.mouse.wheel(400, 0);
  // Nine tenths of the next photo must be in view, so a swipe that stops halfway doesn't count.
  await expect(page.getByAltText('Photo 2 of 3')).toBeInViewport({ ratio: 0.9 });
  // Going back closes the photos alone: the chat with its field has to be there beneath.
  await page.evaluate(() => window.device?.back());
  await expect(first).toBeHidden();
  await expect(field(page)).toBeVisible();
});
