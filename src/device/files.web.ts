/*
 * Imitates the phone's caches folder on a single shelf. Folders and files lie there side by side:
 * a folder's name ends in a slash and its entry is empty, while a file's entry holds its content
 * and address. A folder has to be made before anything is downloaded into it.
 */
import { openShelf } from './browser/shelf';
import type { Files } from './files.types';

const missing = (path: string) => new Error(`ENOENT: no such file or folder, '${path}'`);
/**
 * "cache/a.json" gives "cache/", the name createFolder stores.
 */
const folderOf = (path: string) => `${path.slice(0, path.lastIndexOf('/'))}/`;

type Entry = { url?: string; blob?: Blob };
const shelf = openShelf<Entry>('tovalen-files');

export const files: Files = {
  createFolder: (folder) => shelf.set(`${folder}/`, {}),
  async download(url, path) {
    if (!(await shelf.get(folderOf(path)))) throw missing(folderOf(path));
    const answer = await fetch(url);
    await shelf.set(path, { url, blob: await answer.blob() });
    return answer.status;
  },
  async read(path) {
    const entry = await shelf.get(path);
    // A folder has no blob and so counts as missing, but an emptied file has one of length 0 and
    // can be read.
    if (!entry?.blob) throw missing(path);
    return entry.blob.text();
  },
  async delete(path) {
    if (!(await shelf.get(path))) throw missing(path);
    await shelf.remove(path);
  },
};

/** As a full disk or a killed download leaves it. */
export async function emptyFile(url: string) {
  for (const [path, entry] of await shelf.entries())
    if (entry.url === url) await shelf.set(path, { url, blob: new Blob([]) });
}
