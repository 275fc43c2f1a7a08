import type { TextStore } from '../storage.types';

/** A browser may refuse its storage to a page; then texts last as long as the page does. */
function area(): Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> {
  try {
    if (globalThis.localStorage) return localStorage;
  } catch {}
  const texts = new Map<string, string>();
  return {
    getItem: (key) => texts.get(key) ?? null,
    setItem: (key, text) => void texts.set(key, text),
    removeItem: (key) => void texts.delete(key),
  };
}

export function textStore(prefix: string): TextStore {
  const kept = area();
  return {
    get: async (key) => kept.getItem(prefix + key),
    set: async (key, text) => kept.setItem(prefix + key, text),
    remove: async (key) => kept.removeItem(prefix + key),
  };
}
