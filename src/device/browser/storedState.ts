import { storage } from '../storage.web';

const KEY = 'persist:1.2.0';

type Earlier = { version?: number } & Record<string, unknown>;

/** Each slice is a text of its own, and so is the version's record. */
function written({ version, ...slices }: Earlier) {
  const texts = Object.entries(slices).map(([name, slice]) => [name, JSON.stringify(slice)]);
  const about = version === undefined ? [] : [['_persist', JSON.stringify({ version, rehydrated: true })]];
  return JSON.stringify(Object.fromEntries([...texts, ...about]));
}

/** Leaves the store's state as an earlier version of the app did; a text is kept as it is. */
export const keepState = (state: Earlier | string) =>
  storage.set(KEY, typeof state === 'string' ? state : written(state));
