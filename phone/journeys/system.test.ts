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
  expect(secrets()).toHaveLength(1);
});

test('a newer script that was taken back gives way to the one before', async ({ open }) => {
  const phone = await open({ update: 'taken back' });
  await phone.see('Lets go!');
  expect(phone.calls.map(({ call }) => call)).toContain('ExpoUpdates.fetchUpdateAsync');
});
