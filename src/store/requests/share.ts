type Thing = Record<string, unknown>;

const isThing = (value: unknown): value is Thing =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * The new value, made of the old one's objects wherever the two are equal: what did not change is not drawn again.
 * Entries of lists that have an `id` find their former self by it, wherever it stood.
 */
export function share<T>(old: unknown, next: T): T {
  if (Object.is(old, next)) return next;
  if (Array.isArray(old) && Array.isArray(next)) return shareList(old, next) as T;
  if (isThing(old) && isThing(next)) return shareThing(old, next) as T;
  return next;
}

function shareThing(old: Thing, next: Thing) {
  const keys = Object.keys(next);
  const held = (key: string) => (Object.hasOwn(old, key) ? old[key] : undefined);
  const merged = Object.fromEntries(keys.map((key) => [key, share(held(key), next[key])]));
  const same =
    keys.length === Object.keys(old).length &&
    keys.every((key) => Object.hasOwn(old, key) && Object.is(merged[key], old[key]));
  return same ? old : merged;
}

function shareList(old: unknown[], next: unknown[]) {
  const idOf = (value: unknown) => (isThing(value) ? value.id : undefined);
  const byId = new Map(old.map((value) => [idOf(value), value]));
  const merged = next.map((value, i) => {
    const id = idOf(value);
    return share(id === undefined || idOf(old[i]) === id ? old[i] : byId.get(id), value);
  });
  return merged.length === old.length && merged.every((value, i) => Object.is(value, old[i])) ? old : merged;
}
