const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Records are merged, lists and values replaced, null removes.
 * A record over a list changes the entries that it names by position.
 */
export function merge(target: unknown, patch: unknown): unknown {
  if (!isRecord(patch)) return patch;
  if (Array.isArray(target)) return target.map((entry, i) => (i in patch ? merge(entry, patch[i]) : entry));
  const held = isRecord(target) ? target : {};
  const keys = new Set([...Object.keys(held), ...Object.keys(patch)]);
  const merged = [...keys]
    .filter((key) => patch[key] !== null)
    .map((key) => [key, Object.hasOwn(patch, key) ? merge(held[key], patch[key]) : held[key]]);
  return Object.fromEntries(merged);
}
