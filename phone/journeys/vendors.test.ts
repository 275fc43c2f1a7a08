/*
 * Checks that the app does without its vendors' kits, and what it tells one of them. Kits are made
 * to fail through `broken`, sign-in keys are taken away through `signInKits`, and crash reports
 * are read from the phone's record of native calls, where each envelope is base64 text.
 */
import { PUSH_TOKEN } from '../host/expo.ts';
import { expect, test } from '../test.ts';
import { logOut, signIn } from './signing.ts';

const KITS = ['RNSentry', 'RNAppsFlyer', 'webengageBridge', 'NativeRNFBTurboApp', 'NativeRNFBTurboAnalytics'];

test('the app starts although the kits of all vendors fail', async ({ open }) => {
  const phone = await open({ as: 'par-1', child: 'st-101', buildType: 'PRODUCTION', broken: KITS });
  await phone.press('Account');
  await phone.see('Maya Rao');
});

test('a build without any vendor’s keys signs in by phone number, and offers no vendor', async ({ open }) => {
  // With this zone the way in is by email; the second phone, which names no zone, is asked for a
  // mobile number.
  const abroad = await open({ signInKits: '', zone: 'Europe/Berlin' });
  await abroad.press('Lets go!');
  await abroad.see('Login with Email');
  expect(
    abroad
      .read()
      .filter((text) => text.startsWith('Login with'))
      .sort(),
  ).toEqual(abroad.os === 'ios' ? ['Login with Apple', 'Login with Email'] : ['Login with Email']);
  const phone = await open({ signInKits: '' });
  await signIn(phone, '7400123456');
  await phone.see('Asha Rao');
});

test('a crash report tells what was done and asked for, but neither whose child it is, nor push token and query', async ({
  open,
}) => {
  // The web view fails only when the referral page needs it, which gives a report to read after a
  // second sign-in.
  const phone = await open({ as: 'par-1', child: 'st-101', broken: ['RNCWebView'] });
  await phone.see('Learn');
  // The reporter begins when the start is over.
  await phone.pass(5000);
  await logOut(phone);
  const users = phone.calls.filter(({ call }) => call === 'RNSentry.setUser').map(({ args }) => args[0]);
  // Logging out has to clear the user, hence null as the second and last call so far.
  expect(users).toEqual([expect.objectContaining({ id: 'par-1' }), null]);
  await signIn(phone, '7400123456');
  await phone.press('Asha Rao');
  await phone.press('Account');
  await phone.press('Refer friends & family');
  await phone.pass(1000);
  // These errors are expected, so they are taken out of the phone's list.
  expect(phone.errors.splice(0)).not.toEqual([]);
  const reports = phone.calls.filter(({ call }) => call === 'RNSentry.captureEnvelope');
  const text = reports.map(({ args }) => Buffer.from(String(args[0]), 'base64').toString()).join();
  // The address stays readable up to the key, in whose place stands an ellipsis.
  expect(text).toMatch(/"url":"[^"]*\/push\/sub-key\/…"/);
  expect(text).not.toContain(PUSH_TOKEN);
  expect(text).not.toContain('sub-c-local');
  // An id may be in the report; names, the date and contact fields may not.
  expect(text).toContain('"activeProfileId":"st-101"');
  expect(text).not.toMatch(/Asha|2015-03-05|"(mobile|parentEmail)"/);
  expect(text).not.toMatch(/"url":"[^"]*\?/);
});

test('what breaks around all screens ends the app, and is reported', async ({ open }) => {
  const phone = await open({ broken: ['RNCSafeAreaProvider'] });
  await phone.pass(3000);
  expect(phone.errors.splice(0).at(-1)).toMatchObject({ kind: 'fatal', message: 'RNCSafeAreaProvider is broken' });
  const reports = phone.calls.filter(({ call }) => call === 'RNSentry.captureEnvelope');
  // An envelope has several lines, so the pattern below needs its s flag to reach from the message
  // to the id.
  const texts = reports.map(({ args }) => Buffer.from(String(args[0]), 'base64').toString());
  // Without the script's id nobody could tell in which version of it the lines are.
  expect(texts).toEqual([expect.stringMatching(/RNCSafeAreaProvider is broken.*"debug_id":"[\da-f-]{36}"/s)]);
});
