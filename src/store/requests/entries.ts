/** Where a value is kept: an item's id and the query it was read with. */
export type Key = { readonly id: string; readonly query: string };
type Kept<T> = Key & { readonly value: T };
type Row<T> = readonly (T | undefined)[];

/**
 * Values by key, never changed in place. A plain object would be copied whole at each answer, and the store keeps all that
 * was read since the sign-in. Here a new version copies three short rows and one small cell, also among ten thousand.
 */
export type Entries<T> = Row<Row<Row<readonly Kept<T>[]>>>;

const WIDTH = 16;

/** By the id alone: all queries of one id lie together. */
function placeOf(id: string) {
  let hash = 0;
  for (let i = 0; i < id.length; i++) hash = (Math.imul(hash, 31) + id.charCodeAt(i)) | 0;
  hash = (hash ^ (hash >>> 13)) >>> 0;
  return [hash % WIDTH, (hash >>> 4) % WIDTH, (hash >>> 8) % WIDTH] as const;
}

function replaced<T>(row: Row<T> = [], at: number, change: (old: T | undefined) => T): Row<T> {
  const next = row.slice();
  next[at] = change(row[at]);
  return next;
}

function changedCell<T>(entries: Entries<T>, id: string, change: (cell: readonly Kept<T>[]) => readonly Kept<T>[]) {
  const [a, b, c] = placeOf(id);
  return replaced(entries, a, (rows) => replaced(rows, b, (cells) => replaced(cells, c, (cell) => change(cell ?? []))));
}

const isAt =
  <T>(key: Key) =>
  (kept: Kept<T>) =>
    kept.id === key.id && kept.query === key.query;

export function readEntry<T>(entries: Entries<T>, key: Key): T | undefined {
  const [a, b, c] = placeOf(key.id);
  return entries[a]?.[b]?.[c]?.find(isAt(key))?.value;
}

export const writeEntry = <T>(entries: Entries<T>, { id, query }: Key, value: T): Entries<T> =>
  changedCell(entries, id, (cell) => {
    const next = cell.slice();
    const at = cell.findIndex(isAt({ id, query }));
    next[at < 0 ? cell.length : at] = { id, query, value };
    return next;
  });

const mapped =
  <T>(change: (value: T, key: Key) => T) =>
  (kept: Kept<T>) => ({ ...kept, value: change(kept.value, kept) });

/** Changes all values of one id. */
export const mapEntriesOf = <T>(entries: Entries<T>, id: string, change: (value: T, key: Key) => T): Entries<T> =>
  changedCell(entries, id, (cell) => cell.map((kept) => (kept.id === id ? mapped(change)(kept) : kept)));

export const mapEntries = <T>(entries: Entries<T>, change: (value: T) => T): Entries<T> =>
  entries.map((rows) => rows?.map((cells) => cells?.map((cell) => cell?.map(mapped(change)))));
