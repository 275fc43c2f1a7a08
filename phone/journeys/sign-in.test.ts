import { expect, test } from '../test.ts';
import { logOut, signIn } from './signing.ts';

test('the sheet of countries comes up, and goes with the finger', async ({ open }) => {
  const phone = await open();
  await phone.press('Lets go!');
  await phone.press('+44');
  await phone.press('India');
  // The key comes while the sheet is still leaving.
  if (phone.os === 'android') await phone.back();
  await phone.press('+91');
  await phone.drag('Select your country', 0, 500, 300);
  await phone.gone('Select your country');
});

test('a new family describes its first child', async ({ open }) => {
  const phone = await open();
  await signIn(phone, '7400999002');
  await phone.write('Child’s name*', 'Mia');
  await phone.press('Child’s grade*');
  await phone.press('5');
  await phone.press('Continue');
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
  for (const kit of phone.os === 'ios' ? ['Google', 'Facebook', 'Apple'] : ['Google', 'Facebook']) {
    await phone.press('Lets go!');
    await phone.press(`Login with ${kit}`);
    await phone.press('Asha Rao');
    await logOut(phone);
  }
});

test('a logout reaches the kit of the sign-in, also when the app was started since', async ({ open }) => {
  const before = await open({ zone: 'Europe/Berlin' });
  await before.press('Lets go!');
  await before.press('Login with Google');
  await before.press('Asha Rao');
  await before.see('Learn');
  const phone = await open();
  await logOut(phone);
  const told = phone.calls.map(({ call }) => call).filter((call) => call.startsWith('RNGoogleSignin'));
  // Android's kit refuses whatever comes before its settings.
  expect(told).toEqual(['RNGoogleSignin.configure', 'RNGoogleSignin.signOut']);
});
