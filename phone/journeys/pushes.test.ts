/*
 * Sends pushes to the phone in the foreground, in the background and with the app closed. `push`
 * gives back the notification that was shown, or undefined when the app kept it silent, and `tap`
 * or the `tapped` option of a start opens its link. Whether a push is silent depends on the chat
 * in sight, and a link that was opened must not open again.
 */
import type { Push } from '../host/pushes.ts';
import { expect, test } from '../test.ts';

const MAX = { as: 'par-4', child: '40001', buildType: 'PRODUCTION' } as const;
const chat = (teacher: string) => `pendra:///chat?teacherId=${teacher}`;

test('in sight only the chat that is open stays silent', async ({ open }) => {
  const phone = await open(MAX);
  await phone.see('Chat with teacher');
  await phone.pass(3000);
  expect(await phone.push(chat('t-7'))).toBeTruthy();
  await phone.press('Chat with teacher');
  await phone.press("(Ida Berg and Max Berg 's math teacher)");
  await phone.see('And this is how to check it.');
  // Only the teacher whose chat is open is silenced. A push from t-8 or one for another screen
  // still shows.
  expect(await phone.push(chat('t-7'))).toBe(undefined);
  expect(await phone.push(chat('t-8'))).toBeTruthy();
  expect(await phone.push('pendra:///wins')).toBeTruthy();
  // The chat is still there behind its own sheets, but not behind another screen.
  await phone.press('Send a photo');
  expect(await phone.push(chat('t-7'))).toBe(undefined);
  phone.openLink('pendra:///referral');
  await phone.see('Invite friends');
  expect(await phone.push(chat('t-7'))).toBeTruthy();
});

test('a push that is tapped opens its link once: in sight, away, and with the app closed', async ({ open }) => {
  let phone = await open(MAX);
  const opens = async () => {
    await phone.see('Set Reminder');
    await phone.press('Back');
    await phone.gone('Set Reminder');
    // Leaving and coming back, with five seconds to spare, gives a link that was not used up the
    // chance to open again.
    phone.background();
    phone.foreground();
    await phone.pass(5000);
    await phone.gone('Set Reminder');
  };
  const arrives = async () => (await phone.push('pendra:///set-reminder')) as Push;
  await phone.see('Chat with teacher');
  await phone.pass(3000);
  const seen = await arrives();
  await phone.tap(seen);
  await opens();
  phone.background();
  const unseen = await arrives();
  await phone.tap(unseen);
  await opens();
  // The same two notifications now start a closed app, so each link is opened anew and again only
  // once.
  for (const tapped of [seen, unseen]) {
    phone = await open({ buildType: 'PRODUCTION', tapped });
    await opens();
  }
});
