import { posix } from 'node:path';
import type { Storage } from './modules.ts';

/** Where an address leads: phones decode it, so that "..%2F" goes out of any folder. */
const keyOf = (uri: string) => `file://${posix.normalize(decodeURIComponent(uri.replace('file://', '')))}`;

/** The phone's files, by their addresses. They lie beside what the app has stored, and outlive it as well. */
export function makeFiles(storage: Storage) {
  const files = {
    has: (uri: string) => storage.has(keyOf(uri)),
    get: (uri: string) => storage.get(keyOf(uri)),
    set: (uri: string, content: string) => void storage.set(keyOf(uri), content),
    delete: (uri: string) => void storage.delete(keyOf(uri)),
  };
  files.set('file:///cache/photo.jpg', 'the photo');
  return files;
}

/** The newer interface of expo-file-system, as far as reading goes. */
export const FILES = `(SharedObject, files, Encoder) => {
  class FileSystemFile extends SharedObject {
    constructor(uri) { super(); this.uri = uri.startsWith('/') ? 'file://' + uri : uri; }
    validatePath() {}
    get exists() { return files.has(this.uri); }
    get size() { return files.get(this.uri)?.length ?? null; }
    get type() { return 'image/jpeg'; }
    async text() { return files.get(this.uri); }
    async bytes() { return new Encoder().encode(files.get(this.uri)); }
  }
  return { FileSystemFile, FileSystemDirectory: class extends FileSystemFile {} };
}`;
