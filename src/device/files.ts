import {
  cacheDirectory,
  deleteAsync,
  downloadAsync,
  makeDirectoryAsync,
  readAsStringAsync,
} from 'expo-file-system/legacy';
import type { Files } from './files.types';

// Neither system backs its caches folder up.
const at = (path: string) => `${cacheDirectory}${path}`;

export const files: Files = {
  createFolder: (folder) => makeDirectoryAsync(at(folder), { intermediates: true }),
  download: async (url, path) => (await downloadAsync(url, at(path))).status,
  read: (path) => readAsStringAsync(at(path)),
  delete: (path) => deleteAsync(at(path)),
};
