/*
 * Sends photos from a chat, from a homework question and from a child's profile, and looks into
 * the phone's `storage` for picture files that stay behind. A second test puts files there itself,
 * to see what a start and a sign-out clear away. Checks that follow an action poll, because a file
 * may go a little later than the screen changes.
 */
import { PICTURES } from '../host/picker.ts';
import { expect, test } from '../test.ts';
import { logOut } from './signing.ts';

const photosIn = (storage: Map<string, string>) => [...storage.keys()].filter((key) => /\.(jpg|png)$/.test(key));

test('a photo that has been sent is nowhere on the phone', async ({ open, storage, control }) => {
  const phone = await open({ as: 'par-4', child: '40001' });
  await phone.press('Chat with teacher');
  await phone.press("(Ida Berg and Max Berg 's math teacher)");
  await phone.press('Send a photo');
  await phone.press('Take Photo');
  await phone.see('You: Photo');
  await expect.poll(() => photosIn(storage)).toEqual([]);

  await phone.press('Homework help');
  await phone.press('Max Berg');
  await phone.press('Take Photo');
  // One photo is discarded and another one sent, so neither way may leave a file.
  await phone.press('Remove the photo');
  await phone.press('Add a photo');
  await phone.press('Choose Photo');
  await phone.press('Share question with teacher');
  await phone.gone('Share question with teacher');
  await expect.poll(() => photosIn(storage)).toEqual([]);
  await phone.back();

  await phone.press('Account');
  await phone.press('Ida Berg');
  await phone.press('Add photo');
  // The service refuses the first upload with 413, and `times: 1` lets the second one through. The
  // file has to go after both.
  await control('answers', { method: 'PATCH', path: '/api/v1.3/students/40001/', status: 413, times: 1 });
  await phone.press('Take Photo');
  await phone.see('Something went wrong');
  await expect.poll(() => photosIn(storage)).toEqual([]);
  await phone.press('Take Photo');
  await phone.see('Change photo');
  await expect.poll(() => photosIn(storage)).toEqual([]);
});

test('each start and each sign-out leaves only photos that a chat has yet to send', async ({ open, os, storage }) => {
  const folder = os === 'ios' ? 'file:///tmp/react-native-image-crop-picker' : PICTURES;
  const uri = `${folder}/sum.jpg`;
  const leave = () => {
    for (const one of [uri, `${folder}/image-1.jpg`, `${folder}/2.jpg`]) storage.set(one, 'a photo');
  };
  leave();
  const message = { type: 5, file: { uri, name: 'sum.jpg', mimeType: 'image/jpeg' } };
  const messages = [{ channel: 't-7_par-4', timetoken: 17997480000000000, message }];
  const phone = await open({ as: 'par-4', child: '40001', chats: { 't-7_par-4': { messages } } });
  await phone.see('Account');
  // Of the three files only sum.jpg is named by a message of the stored chat, so it alone outlives
  // the start.
  expect(photosIn(storage)).toEqual([uri]);
  leave();
  await logOut(phone);
  await expect.poll(() => photosIn(storage)).toEqual([uri]);
});
