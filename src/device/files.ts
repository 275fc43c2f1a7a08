import {
  cacheDirectory,
  deleteAsync,
  downloadAsync,
  getInfoAsync,
  makeDirectoryAsync,
  readAsStringAsync,
} from 'expo-file-system/legacy';
import type { Files } from './files.types';

// Neither system backs its caches folder up.
const at = (path: string) => `${cacheDirectory}${path}`;

const LONGEST_DOWNLOAD = 60_000;

/** Android's download never ends when the connection breaks half way through the file. */
async function inTime<T>(download: Promise<T>): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The download took too long')), LONGEST_DOWNLOAD);
  });
  try {
    return await Promise.race([download, tooLate]);
  } finally {
    clearTimeout(timer);
  }
}

export const files: Files = {
  createFolder: (folder) => makeDirectoryAsync(at(folder), { intermediates: true }),
  async download(url, path) {
    try {
      return (await inTime(downloadAsync(url, at(path)))).status;
    } catch (error) {
      // Each system has its own words for a missing folder.
      const folder = at(path.slice(0, path.lastIndexOf('/')));
      throw (await getInfoAsync(folder)).exists ? error : new Error(`ENOENT: no such folder, '${folder}'`);
    }
  },
  read: (path) => readAsStringAsync(at(path)),
  delete: (path) => deleteAsync(at(path)),
};
