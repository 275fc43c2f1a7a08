/*
 * Runs the file cache against the device's files and storage, with only `fetch` replaced, then the
 * naming of files and the provider that loads the index at start. Each cache comes from
 * `makeCache`, so tests share no entries in memory, but they do share the folder on the disk and
 * the stored index. Downloads resolve to `[path]` or to `[null, message]`, which is why the tests
 * take results apart as lists.
 */
import { render } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { files } from '../../device/files';
import { storage } from '../../device/storage';
import { pathOf, sourceOf } from './fileName';
import { createCacheDir, INDEX_KEY, makeCache } from './TovLRUCache';
import { TovLRUCacheProvider } from './TovLRUCacheProvider';

const fetched = vi.fn();
beforeEach(async () => {
  // The body is the address itself, so a test can tell from a file's content which download wrote
  // it.
  fetched.mockImplementation(async (url: string) => new Response(url, { status: url.includes('gone') ? 404 : 200 }));
  vi.stubGlobal('fetch', fetched);
  await createCacheDir();
});
afterEach(async () => {
  vi.unstubAllGlobals();
  // Without the reset, earlier downloads would count towards `toHaveBeenCalledTimes(1)`.
  fetched.mockReset();
  await storage.remove(INDEX_KEY);
});

const debugMessages = () =>
  window.device
    ?.calls()
    .flatMap(({ call, args }) => (call === 'crashReports.note' && args[1] === 'Debug Log' ? [args[2]] : []));

test('all who ask for one address share one download, and the next start finds the file', async () => {
  const cache = makeCache();
  const url = 'https://host.example/a.json';
  expect(cache.getCachedFilePath(url)).toBeNull();
  const [[path], [same]] = await Promise.all([cache.downloadFile(url), cache.downloadFile(url)]);
  expect(fetched).toHaveBeenCalledTimes(1);
  expect([same, cache.getCachedFilePath(url)]).toEqual([path, path]);
  expect(await files.read(String(path))).toBe(url);

  const next = makeCache();
  next.load(String(await storage.get(INDEX_KEY)));
  expect(next.getCachedFilePath(url)).toBe(path);
});

test('the 5,001st file takes the place of the one not used for longest, on the disk too', async () => {
  const urlOf = (i: number) => `https://host.example/${i}.json`;
  const cache = makeCache();
  const [[first], [second]] = [await cache.downloadFile(urlOf(1)), await cache.downloadFile(urlOf(2))];
  // Runs from 5000 down to 3, the newest first: with 1 and 2 from above this makes 5,000 files.
  const others = Array.from({ length: 4998 }, (_, i) => [urlOf(5000 - i), `tla_cache/${5000 - i}`]);
  cache.load(JSON.stringify(others));
  // Asking for a path counts as use, so 2 is now the oldest and goes when 5001 comes.
  cache.getCachedFilePath(urlOf(1));
  await cache.downloadFile(urlOf(5001));
  expect(cache.getCachedFilePath(urlOf(2))).toBeNull();
  await expect(files.read(String(second))).rejects.toThrow();
  // This look at 3 is a use as well, which leaves 4 as the next to go.
  expect([first, cache.getCachedFilePath(urlOf(3))]).toEqual([cache.getCachedFilePath(urlOf(1)), 'tla_cache/3']);

  await cache.downloadFile(urlOf(5002));
  expect(cache.getCachedFilePath(urlOf(4))).toBeNull();
});

test('an address that is not there leaves nothing but a report', async () => {
  const cache = makeCache();
  const url = 'https://host.example/gone.json';
  expect(await cache.downloadFile(url)).toEqual([null, 'Could not download: statusCode: 404']);
  expect(cache.getCachedFilePath(url)).toBeNull();
  expect(debugMessages()?.at(-1)).toMatchObject({ Message: 'FileStorage downloadFile Failed', statusCode: 404, url });
});

test('a cleared caches folder costs one try, and no connection is no crash', async () => {
  const cache = makeCache();
  const url = 'https://host.example/b.json';
  await files.delete('tla_cache/');
  // The try that fails also brings the folder back, as nothing here makes it again before the
  // second one.
  expect(await cache.downloadFile(url)).toEqual([null, expect.stringMatching(/^ENOENT/)]);
  expect(await cache.downloadFile(url)).toEqual([expect.any(String)]);
  fetched.mockRejectedValue(new TypeError('Network request failed'));
  expect(await cache.downloadFile('https://host.example/c.json')).toEqual([null, 'Network request failed']);
});

// An extension is 1 to 40 permitted characters after a dot, up to the end of the address.
// `json?v=2` fits; a slash or 300 letters match nothing, and the digest stands alone.
test.each([
  ['https://h.org/a.json', 'tla_cache/digest.json'],
  ['https://h.org/a.json?v=2', 'tla_cache/digest.json?v=2'],
  ['https://h.org/anim/rocket', 'tla_cache/digest'],
  ['https://h.org/a.json?next=../../b', 'tla_cache/digest'],
  [`https://h.org/a.json?sign=${'a'.repeat(300)}`, 'tla_cache/digest'],
])('%s is kept as %s', (url, path) => expect(pathOf(url, 'digest')).toBe(path));

// `encodeURI` makes `%2520` of the `%20` that is there already, and `sourceOf` turns that back
// into `%20`.
test('blanks are encoded, once', () => {
  expect(sourceOf('https://h.org/a b%20c.json?d=1&e=/')).toBe('https://h.org/a%20b%20c.json?d=1&e=/');
});

// In turn: nothing stored, an empty text, cut-off JSON, JSON that is no list, and a list whose
// entries are no pairs.
test.each([null, '', '{"broken', '{}', '[null, 3, ["only"]]'])('the app starts with the index %j', async (index) => {
  if (index !== null) await storage.set(INDEX_KEY, index);
  const { container, unmount } = render(<TovLRUCacheProvider>home</TovLRUCacheProvider>);
  await vi.waitFor(() => expect(container.textContent).toBe('home'));
  unmount();
});
