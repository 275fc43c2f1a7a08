/*
 * Signs families in and out by a code and by the kits of Google, Facebook and Apple, with the
 * steps they share taken from `signing.ts`. Several tests open the app more than once. An `open`
 * without `as` goes on from what the phone has stored, so it shows what a sign-in or logout left
 * behind. The last test asks the messaging service itself which chats it would push to this phone,
 * while sessions expire and lines are cut.
 */
import { PUSH_TOKEN } from '../host/expo.ts';
import type { Phone } from '../phone.ts';
import { expect, test } from '../test.ts';
import { askForCode, logOut, signIn } from './signing.ts';

test('the sheet of countries comes up, and goes with the finger', async ({ open }) => {
  const phone = await open();
  await phone.press('Lets go!');
  await phone.press('+44');
  await phone.write('Search', 'Ind');
  await phone.press('India');
  // The key comes while the sheet is still leaving.
  if (phone.os === 'android') await phone.back({ atOnce: true });
  // The new code shows that India was chosen, and pressing it shows that the sheet can come up
  // again after it was left.
  await phone.press('+91');
  await phone.drag('Select your country', 0, 500, 300);
  await phone.gone('Select your country');
});

test('a new family describes its first child', async ({ open }) => {
  const phone = await open();
  await signIn(phone, '7400999001');
  await phone.see('Child’s Details');
  // It was a wrong number. An iPhone has no key for it.
  if (phone.os === 'android') for (let presses = 0; presses < 2; presses += 1) await phone.back();
  else await phone.press('Back');
  await signIn(phone, '7400999002');
  await phone.write('Child’s name*', 'Mia');
  await phone.press('Child’s grade*');
  await phone.press('5');
  await phone.press('Continue');
  await phone.see('Learn');
});

test('a code fills itself in, also after five minutes', async ({ open }) => {
  const phone = await open();
  await askForCode(phone, '7400123456');
  // This text carries no code. It plays the end of the time for which Android waits for a message,
  // and the app has to go on listening to catch the real one.
  await phone.sms('Timeout Error.');
  await phone.sms('Your Tovalen code is 1234 FA+9qCX9VSu');
  // No code is typed, so the children can be chosen only if the app took it from the message.
  await phone.press('Asha Rao');
  await phone.see('Learn');
});

test('a family with two children chooses one, and logs out', async ({ open }) => {
  const phone = await open();
  await signIn(phone, '7400123456');
  await phone.press('Asha Rao');
  await phone.see('Learn');
  await logOut(phone);
});

test('sign-in by the other kits', async ({ open }) => {
  const phone = await open({ zone: 'Europe/Berlin' });
  // Sign-in with Apple is tried on the iPhone only. Each round ends with a logout, because the
  // next one starts from the first page.
  for (const kit of phone.os === 'ios' ? ['Google', 'Facebook', 'Apple'] : ['Google', 'Facebook']) {
    await phone.press('Lets go!');
    await phone.press(`Login with ${kit}`);
    await phone.press('Asha Rao');
    await logOut(phone);
  }
});

test('whoever signed in by Facebook before keeps no other account out', async ({ open, control }) => {
  const byFacebook = async (facebookAccount: string, child: string) => {
    const phone = await open({ zone: 'Europe/Berlin', facebookAccount });
    await phone.press('Lets go!');
    await phone.press('Login with Facebook');
    await phone.press(child);
    await phone.see('Learn');
  };
  await byFacebook('maya@example.com', 'Asha Rao');
  // The session ends at the service and not by a logout in the app, so the first Facebook account
  // was never signed out here. The second one still has to reach its own children.
  await control('session', { expire: 'both' });
  await byFacebook('lena@example.com', 'Ida Berg');
});

test('a logout reaches the kit of the sign-in, also when the app was started since', async ({ open }) => {
  const before = await open({ zone: 'Europe/Berlin' });
  await before.press('Lets go!');
  await before.press('Login with Google');
  await before.press('Asha Rao');
  await before.see('Learn');
  const phone = await open();
  await logOut(phone);
  // Only calls of the second run are in this log. The kit was set up in the first run, so the new
  // one must configure it again before it signs out.
  const told = phone.calls.map(({ call }) => call).filter((call) => call.startsWith('RNGoogleSignin'));
  // Android's kit refuses whatever comes before its settings.
  expect(told).toEqual(['RNGoogleSignin.configure', 'RNGoogleSignin.signOut']);
});

test('a phone tells of the chats of who is signed in, and of nobody else', async ({ open, os, control, service }) => {
  // The two systems register under different paths. The asterisk matches any device when answers
  // are set, and `tells` puts the phone's own token in its place to ask for the list.
  const phones = `/${os === 'ios' ? 'v2' : 'v1'}/push/sub-key/sub-c-local/devices${os === 'ios' ? '-apns2' : ''}/*`;
  const tells = (phone: Phone, ...chats: string[]) =>
    expect
      .poll(async () => {
        // The phone's clock moves on by a second with each poll, so work that the app has put off
        // gets its turn.
        await phone.pass(1000);
        return (await fetch(service.url + phones.replace('*', PUSH_TOKEN))).json();
      })
      .toEqual(chats);
  // Drops requests both to the list of chats and to its removal. A query narrows this to the
  // requests that carry it, and without one nothing gets through until the answers are deleted.
  const cut = async (query?: object) => {
    for (const path of [phones, `${phones}/remove`])
      await control('answers', { method: 'GET', path, query, drop: 'before' });
  };
  const MAYAS = ['t-7_par-1', 't-8_par-1'];
  const LENAS = ['t-7_par-4', 't-8_par-4'];

  let phone = await open({ as: 'par-1', child: 'st-101' });
  await tells(phone, ...MAYAS);
  // A start on a bad line takes no chat away.
  await cut({ add: MAYAS.join() });
  phone = await open();
  await phone.see('Learn');
  await phone.pass(1000);
  await control('answers', undefined, 'DELETE');
  await tells(phone, ...MAYAS);
  // Refused while the app runs.
  await control('session', { expire: 'both' });
  await phone.press('Learn');
  await phone.see('Lets go!');
  // Without chats the expected list is empty: a refused session has to take the phone off the old
  // family's chats.
  await tells(phone);
  await signIn(phone, '7400654321');
  await phone.press('Ida Berg');
  await tells(phone, ...LENAS);

  // Refused at the start, while the messaging service can't be reached: the next start mends it.
  await control('session', { expire: 'both' });
  await cut();
  phone = await open();
  await phone.see('Lets go!');
  await phone.pass(1000);
  await control('answers', undefined, 'DELETE');
  // The app is signed out, but the service was never told and still lists the chats. Only the
  // start below gets through and clears them.
  await tells(phone, ...LENAS);
  phone = await open();
  await tells(phone);

  // By the card, without the messaging service: the next family's sign-in mends it.
  await signIn(phone, '7400123456');
  await phone.press('Asha Rao');
  await tells(phone, ...MAYAS);
  await cut();
  await logOut(phone);
  await phone.pass(1000);
  await control('answers', undefined, 'DELETE');
  // The logout could not reach the service, so the old chats are still listed. The next sign-in
  // has to replace them and not just add its own.
  await tells(phone, ...MAYAS);
  await signIn(phone, '7400654321');
  await phone.press('Ida Berg');
  await tells(phone, ...LENAS);
});
