import { trackDebug } from '../../analytics';
import { files } from '../../device/files';
import { sha256 } from '../../device/random';
import { storage } from '../../device/storage';
import { writeLatest } from '../../utils/writeLatest';
import { FOLDER, pathOf, sourceOf } from './fileName';
import { RecentFiles } from './RecentFiles';

const MOST_FILES = 5000;
export const INDEX_KEY = '@tovassets';

/** The file's path, or why there is none. */
type Download = [path: string] | [path: null, message: string];

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

export async function createCacheDir() {
  try {
    await files.createFolder(FOLDER);
  } catch (error) {
    const { code } = error as { code?: string };
    trackDebug('FileStorage createCacheDir exception', { errorMessage: messageOf(error), code });
  }
}

async function deleteFile(path: string) {
  try {
    await files.delete(path);
  } catch (error) {
    trackDebug('FileStorage unlink exception', { errorMessage: messageOf(error) });
  }
}

export function makeCache() {
  const recent = new RecentFiles(MOST_FILES);
  const underWay = new Map<string, Promise<Download>>();
  const saveIndex = writeLatest(() => storage.set(INDEX_KEY, recent.write()));

  async function download(url: string): Promise<Download> {
    const path = pathOf(url, await sha256(url));
    const statusCode = await files.download(sourceOf(url), path);
    if (statusCode !== 200) {
      trackDebug('FileStorage downloadFile Failed', { statusCode, url });
      // What came is the error's own page.
      await files.delete(path).catch(() => {});
      return [null, `Could not download: statusCode: ${statusCode}`];
    }
    const dropped = recent.add(url, path);
    if (dropped) deleteFile(dropped);
    saveIndex();
    return [path];
  }

  async function tryDownload(url: string): Promise<Download> {
    try {
      return await download(url);
    } catch (error) {
      const errorMessage = messageOf(error);
      // The system may clear its caches folder at any time.
      if (errorMessage.startsWith('ENOENT')) await createCacheDir();
      else trackDebug('FileStorage downloadFile exception', { errorMessage, url });
      return [null, errorMessage];
    } finally {
      underWay.delete(url);
    }
  }

  return {
    /** Where the file was put; the system may have cleared it since. */
    getCachedFilePath: (url: string) => recent.use(url),
    /** Never fails. All who ask for one address at the same time share one download. */
    downloadFile(url: string): Promise<Download> {
      const download = underWay.get(url) ?? tryDownload(url);
      underWay.set(url, download);
      return download;
    },
    load: (index: string) => recent.read(index),
  };
}

let cache: ReturnType<typeof makeCache> | undefined;

/** The app's one cache of files from the web. */
export function TovLRUCache() {
  cache ??= makeCache();
  return cache;
}
