/** A list's usual key. */
export const idKeyExtractor = (item: unknown) => String((item as { id?: unknown } | null)?.id || 'oops');

/** React loses rows once two have the same key, so the later ones get a number. */
export function uniqueKeys<Item>(items: readonly Item[], keyOf: (item: Item, index: number) => string) {
  const times = new Map<string, number>();
  return items.map((item, index) => {
    const key = keyOf(item, index);
    const time = (times.get(key) ?? 0) + 1;
    times.set(key, time);
    return time === 1 ? key : `${key} (${time})`;
  });
}
