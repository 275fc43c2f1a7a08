import type { TextStore } from '../../device/storage.types';

/** Android can't read back entries of 2 MB, and a letter takes up to 3 bytes. */
const LONGEST = 500_000;

type Parts = { slot: string; count: number };
const NONE: Parts = { slot: 'a', count: 0 };

/** What stands in the entry of a text that was split. */
const headOf = ({ slot, count }: Parts) => `parts ${slot} ${count}`;

function partsOf(head: string | null): Parts {
  const [, slot, count] = /^parts ([ab]) (\d+)$/.exec(head ?? '') ?? [];
  return slot ? { slot, count: Number(count) } : NONE;
}

function split(text: string, longest: number) {
  const pieces: string[] = [];
  for (let start = 0; start < text.length; ) {
    let end = Math.min(start + longest, text.length);
    // The two halves of an emoji don't survive apart.
    if (end < text.length && /[\uD800-\uDBFF]/.test(text.charAt(end - 1))) end--;
    pieces.push(text.slice(start, end));
    start = end;
  }
  return pieces;
}

/**
 * Keeps a text of any length under one key. A split text takes turns between two sets of entries, and counts from the
 * moment its head is written: an app that is killed on the way still finds the former one.
 */
export function longTexts(storage: TextStore, longest = LONGEST): TextStore {
  const current = new Map<string, Parts>();
  const nameOf = (key: string, slot: string, part: number) => `${key}/${slot}/${part}`;

  async function replace(key: string, next: Parts, head: () => Promise<void>) {
    const former = current.get(key) ?? NONE;
    await head();
    current.set(key, next);
    for (let i = 0; i < former.count; i++) await storage.remove(nameOf(key, former.slot, i));
  }

  return {
    async get(key) {
      const head = await storage.get(key);
      const parts = partsOf(head);
      current.set(key, parts);
      if (!parts.count) return head;
      const names = Array.from({ length: parts.count }, (_, i) => nameOf(key, parts.slot, i));
      return (await Promise.all(names.map((name) => storage.get(name)))).join('');
    },

    async set(key, text) {
      if (text.length <= longest) return replace(key, NONE, () => storage.set(key, text));
      const pieces = split(text, longest);
      const next = { slot: current.get(key)?.slot === 'a' ? 'b' : 'a', count: pieces.length };
      for (const [i, piece] of pieces.entries()) await storage.set(nameOf(key, next.slot, i), piece);
      return replace(key, next, () => storage.set(key, headOf(next)));
    },

    async remove(key) {
      current.set(key, partsOf(await storage.get(key)));
      return replace(key, NONE, () => storage.remove(key));
    },
  };
}
