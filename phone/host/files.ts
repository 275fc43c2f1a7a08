import { posix } from 'node:path';
import type { Storage } from './modules.ts';

/** Where an address leads: phones decode it, so that "..%2F" goes out of any folder. */
const keyOf = (uri: string) => `file://${posix.normalize(decodeURIComponent(uri.replace('file://', '')))}`;

/** The phone's files, by their addresses. They lie beside what the app has stored, and outlive it as well. */
export function makeFiles(storage: Storage) {
  return {
    has: (uri: string) => storage.has(keyOf(uri)),
    get: (uri: string) => storage.get(keyOf(uri)),
    set: (uri: string, content: string) => void storage.set(keyOf(uri), content),
    remove: (uri: string) => void storage.delete(keyOf(uri)),
    /** As the older interface of expo-file-system does: outside of the app's inner folders it takes any file for a folder. */
    delete(uri: string) {
      if (keyOf(uri).startsWith('file:///storage/')) throw new Error(`Location '${uri}' isn't deletable.`);
      storage.delete(keyOf(uri));
    },
    list: (folder: string) => [...storage.keys()].filter((key) => `${posix.dirname(key)}/` === keyOf(`${folder}/`)),
  };
}

/** The newer interface of expo-file-system, as far as the app needs it. */
export const FILES = `(SharedObject, files, Encoder) => {
  class FileSystemFile extends SharedObject {
    constructor(uri) { super(); this.uri = uri.startsWith('/') ? 'file://' + uri : uri; }
    validatePath() {}
    get exists() { return files.has(this.uri); }
    get size() { return files.get(this.uri)?.length ?? null; }
    get type() { return 'image/jpeg'; }
    async text() { return files.get(this.uri); }
    async bytes() { return new Encoder().encode(files.get(this.uri)); }
    delete() { files.remove(this.uri); }
  }
  class FileSystemDirectory extends FileSystemFile {
    get exists() { return files.list(this.uri).length > 0; }
    listAsRecords() { return files.list(this.uri).map((uri) => ({ isDirectory: false, uri })); }
  }
  return { FileSystemFile, FileSystemDirectory };
}`;
