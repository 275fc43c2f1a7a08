// @vitest-environment jsdom
import { constants, createHash, generateKeyPairSync, privateDecrypt } from 'node:crypto';
import { afterEach, expect, test, vi } from 'vitest';
import { backKey } from './backKey.web';
import { rsaOaepSha256 } from './encryption.web';
import './environment.web';
import { emptyFile, files } from './files.web';
import { keyStore } from './keyStore.web';
import { links } from './links.web';
import { sha256, uuid1, uuid4 } from './random.web';
import { signInKits } from './signInKits.web';
import { storage } from './storage.web';

// One test replaces fetch; the others must not meet that stub.
afterEach(() => void vi.unstubAllGlobals());

// Both use the key "auth", so a shared namespace would show as an overwritten or missing text. A
// removed key reads as null.
test('the text store and the key store keep apart what has the same key', async () => {
  await storage.set('auth', 'plain');
  await keyStore.set('auth', 'secret');
  expect([await storage.get('auth'), await keyStore.get('auth')]).toEqual(['plain', 'secret']);
  await keyStore.remove('auth');
  expect([await storage.get('auth'), await keyStore.get('auth')]).toEqual(['plain', null]);
});

test('a file is fetched into its folder, read, emptied and deleted', async () => {
  vi.stubGlobal(
    'fetch',
    async (url: string) => new Response(`from ${url}`, { status: url.endsWith('404') ? 404 : 200 }),
  );
  // The folder has not been made yet, and its absence is noticed before anything is fetched.
  await expect(files.download('/rocket.json', 'cache/a.json')).rejects.toThrow(/^ENOENT/);
  await files.createFolder('cache');
  expect(await files.download('/rocket.json', 'cache/a.json')).toBe(200);
  // An answer of 404 is still an answer: the status is returned and nothing is thrown.
  expect(await files.download('/404', 'cache/b.json')).toBe(404);
  expect(await files.read('cache/a.json')).toBe('from /rocket.json');
  // Goes by the address a file came from, not by its path. An emptied file still exists, so it
  // reads as an empty text instead of failing.
  await emptyFile('/rocket.json');
  expect(await files.read('cache/a.json')).toBe('');
  await files.delete('cache/a.json');
  await expect(files.read('cache/a.json')).rejects.toThrow(/^ENOENT/);
});

test('the service can read what was encrypted, and twice the same text looks different', async () => {
  const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  // Breaks the key into indented lines of 64 characters, so the test also covers white space
  // inside a key.
  const key = publicKey.export({ type: 'spki', format: 'der' }).toString('base64').replace(/.{64}/g, '$&\n  ');
  const text = '{"action":"get_otp","phone":"9876543210"}';
  const sealed = await rsaOaepSha256(key, text);
  const options = { key: privateKey, oaepHash: 'sha256', padding: constants.RSA_PKCS1_OAEP_PADDING };
  expect(privateDecrypt(options, Buffer.from(sealed, 'base64')).toString()).toBe(text);
  // OAEP mixes random bytes into each message, so equal results would mean that the randomness is
  // gone.
  expect(await rsaOaepSha256(key, text)).not.toBe(sealed);
});

test('the back key asks the last listener first and leaves the app when nobody handles it', () => {
  const asked: string[] = [];
  // push returns the new length, which is at least 1 here, so the listener's answer is just
  // `handles`.
  const listen = (name: string, handles: boolean) => backKey.subscribe(() => asked.push(name) > 0 && handles);
  const ends = [listen('screen', false), listen('sheet', true), listen('field', false)];
  window.device?.back();
  // The field came last, is asked first and declines. The sheet handles the key, so the screen is
  // not asked.
  expect(asked).toEqual(['field', 'sheet']);
  expect(window.device?.calls().at(-1)?.call).not.toBe('backKey.exit');
  // With all three gone nobody is left to handle the key, and the next press has to leave the app.
  for (const end of ends) end();
  window.device?.back();
  expect(window.device?.calls().at(-1)).toEqual({ call: 'backKey.exit', args: [] });
});

test('calls are kept oldest first', async () => {
  // The record still holds calls from earlier tests, so only what comes after this length is
  // compared.
  const before = window.device?.calls().length;
  await links.open('mailto:a@example.com');
  await links.open('tel:+44');
  expect(window.device?.calls().slice(before)).toEqual([
    { call: 'links.open', args: ['mailto:a@example.com'] },
    { call: 'links.open', args: ['tel:+44'] },
  ]);
});

test('ids and digests have their standard forms', async () => {
  expect(uuid4()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  const [first, second] = [uuid1(), uuid1()];
  expect(first).toMatch(/^[\da-f]{8}-[\da-f]{4}-1[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(first).not.toBe(second);
  // A version 1 id holds its time as three groups, lowest first, and the first digit of the third
  // is the version, hence slice(1). The count is in steps of 100 nanoseconds since 15 October
  // 1582: dividing by 10,000 gives milliseconds, and the subtraction moves the start to 1970.
  const [low, mid, high] = first.split('-');
  const time = Number(BigInt(`0x${high?.slice(1)}${mid}${low}`) / 10_000n) - 12_219_292_800_000;
  expect(Math.abs(time - Date.now())).toBeLessThan(1000);
  // "ë" takes two bytes in UTF-8, so a digest made from any other encoding would differ.
  expect(await sha256('Zoë')).toBe(createHash('sha256').update('Zoë').digest('hex'));
});

test.each([
  ['maya@example.com', { kind: 'token', token: 'fb:maya@example.com' }],
  ['cancel', { kind: 'cancelled' }],
  ['error', { kind: 'failed' }],
])('a sign-in kit told "%s" answers so once, and other kits keep asking', async (told, answer) => {
  // Each kit holds its own answer: the one meant for Google must survive the Facebook sign-in.
  window.device?.signIn('facebook', told);
  window.device?.signIn('google', 'ben@example.com');
  expect(await signInKits.facebook().signIn()).toMatchObject(answer);
  const google = signInKits.google({ webClientId: '', iosClientId: '' });
  expect(await google.signIn()).toEqual({ kind: 'token', token: 'google:ben@example.com' });

  // Fills in showModal only where the test's DOM lacks it.
  HTMLDialogElement.prototype.showModal ??= () => {};
  // The answer for Google was used up above, so this call opens the dialog. It is not awaited yet,
  // as it settles only after the click below.
  const again = google.signIn();
  const cancel = await vi.waitUntil(() => document.querySelector<HTMLButtonElement>('dialog button[type=button]'));
  cancel.click();
  expect(await again).toEqual({ kind: 'cancelled' });
});
