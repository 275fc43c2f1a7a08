import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { TextStore } from './storage.types';

/** Texts that only the phone's key store may hold. Keys are made of letters, digits, ".", "-" and "_". */
export const keyStore: TextStore = {
  get: (key) => getItemAsync(key),
  set: (key, text) => setItemAsync(key, text),
  remove: (key) => deleteItemAsync(key),
};
