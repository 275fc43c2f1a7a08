import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { TextStore } from './storage.types';

/** Android can lose the use of a key for good. Behind another one texts are safe again, and newer than behind the first. */
const SPARE = { keychainService: 'spare' };

/** Texts that only the phone's key store may hold. Keys are made of letters, digits, ".", "-" and "_". */
export const keyStore: TextStore = {
  get: async (key) => (await getItemAsync(key, SPARE)) ?? getItemAsync(key),
  async set(key, text) {
    try {
      await setItemAsync(key, text);
    } catch {
      return setItemAsync(key, text, SPARE);
    }
    await deleteItemAsync(key, SPARE);
  },
  async remove(key) {
    await deleteItemAsync(key, SPARE);
    await deleteItemAsync(key);
  },
};
