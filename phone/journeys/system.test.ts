/*
 * Starts the app where something beneath it fails: a key that can't be used, an update that was
 * taken back, an animation whose picture lies elsewhere. Each test arranges the fault before the
 * step that meets it, then looks at storage, native calls or requests as well as the screen.
 */
import { fileHash } from '../../src/img/fileHash.ts';
import { FIRST_KEY } from '../host/keyStore.ts';
import { expect, test } from '../test.ts';
import { signIn } from './signing.ts';

test('a family stays signed in though the phone loses the use of its first key, and when that works again', async ({
  open,
  os,
  control,
  storage,
}) => {
  const broken = [FIRST_KEY[os]];
  // What was behind the key is gone, once, and soon out of date.
  let phone = await open({ as: 'par-1', child: 'st-101', broken });
  await phone.see('Lets go!');
  await control('session', { expire: 'both' });
  await signIn(phone, '7400123456');
  await phone.press('Asha Rao');
  await phone.see('Account');
  const secrets = () => [...storage].filter(([key]) => key.startsWith('secret:'));
  // Two starts without the key, then two with it: the second of each pair has to read what the one
  // before it stored.
  for (const now of [broken, broken, [], []]) {
    const before = secrets();
    // Each start gets new tokens: older ones would sign the family out.
    await control('session', { expire: 'access' });
    phone = await open({ broken: now });
    await phone.see('Account');
    await expect
      .poll(async () => {
        await phone.pass(100);
        return secrets();
      })
      .not.toEqual(before);
  }
  // Changing between keys must leave one secret behind, not one for each key.
  expect(secrets()).toHaveLength(1);
});

test('a newer script that was taken back gives way to the one before', async ({ open }) => {
  const phone = await open({ update: 'taken back' });
  await phone.see('Lets go!');
  expect(phone.calls.map(({ call }) => call)).toContain('ExpoUpdates.fetchUpdateAsync');
});

test('an animation that names a picture beside its file ends nothing', async ({ open, control, requests }) => {
  const name = 'elective_brain.json';
  const assets = [{ id: 'image_0', w: 8, h: 8, u: 'images/', p: 'img_0.png', e: 0 }];
  const body = { v: '5.5.7', fr: 30, ip: 0, op: 60, w: 8, h: 8, assets, layers: [] };
  // The hash has to come from the app's own function, or this answer would not match what the app
  // asks for.
  const path = `/static/pendra/shell/${fileHash(name)}__${name}`;
  await control('answers', { method: 'GET', path, body });
  const phone = await open({ as: 'par-1', child: 'st-101' });
  await phone.press('Learn');
  await phone.press('Secret codes');
  await expect.poll(async () => (await requests(path)).length).toBe(1);
  await phone.pass(1000);
  expect(phone.tree()).toContain('LottieAnimationView');
});
