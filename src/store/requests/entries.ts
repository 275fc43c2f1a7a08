/**
 * A map by text that is never changed in place. A new version copies two short rows and one small cell, so it costs the
 * same with ten entries and with ten thousand.
 */
export type Entries<T> = readonly (readonly (ReadonlyMap<string, T> | undefined)[] | undefined)[];

function placeOf(key: string) {
  let hash = 0;
  for (let i = 0; i < key.length; i++) hash = (Math.imul(hash, 31) + key.charCodeAt(i)) | 0;
  hash ^= hash >>> 15;
  return [hash & 63, (hash >>> 6) & 63] as const;
}

export function readEntry<T>(entries: Entries<T>, key: string): T | undefined {
  const [row, cell] = placeOf(key);
  return entries[row]?.[cell]?.get(key);
}

export function writeEntry<T>(entries: Entries<T>, key: string, value: T): Entries<T> {
  const [row, cell] = placeOf(key);
  const rows = entries.slice();
  const cells = rows[row]?.slice() ?? [];
  cells[cell] = new Map(cells[cell]).set(key, value);
  rows[row] = cells;
  return rows;
}

export const mapEntries = <T>(entries: Entries<T>, change: (value: T) => T): Entries<T> =>
  entries.map((row) => row?.map((cell) => cell && new Map([...cell].map(([key, value]) => [key, change(value)]))));
