import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { TextStore } from './storage.types';

/**
 * Android can lose the use of a key for good: texts are safe behind another one. What lies there is read first, so it must
 * never be the older one, wherever the app is killed: it is written first, and leaves last.
 */
const SPARE = { keychainService: 'spare' };

/** Texts that only the phone's key store may hold. Keys are made of letters, digits, ".", "-" and "_". */
export const keyStore: TextStore = {
  get: async (key) => (await getItemAsync(key, SPARE)) ?? getItemAsync(key),
  async set(key, text) {
    // Where the spare key is the broken one, what lies behind it is of no use.
    const isSpared = (await getItemAsync(key, SPARE).catch(() => null)) !== null;
    if (isSpared) await setItemAsync(key, text, SPARE);
    try {
      await setItemAsync(key, text);
    } catch {
      return isSpared ? undefined : setItemAsync(key, text, SPARE);
    }
    await deleteItemAsync(key, SPARE);
  },
  async remove(key) {
    await deleteItemAsync(key);
    await deleteItemAsync(key, SPARE);
  },
};
