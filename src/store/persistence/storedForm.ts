export type Slice = Record<string, unknown>;
export type Slices = Record<string, Slice>;

/** The slices that outlive a restart. */
export const KEPT = ['app', 'auth', 'chats', 'chatTokens'] as const;
const isRead = (name: string) => name === '_persist' || (KEPT as readonly string[]).includes(name);

const isSlice = (value: unknown): value is Slice =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Each slice is a JSON text of its own, and so is the record of the version. docs/stored-state.md has an example. */
export function toText(slices: Slices, version: number) {
  const entries = Object.entries({ ...slices, _persist: { version, rehydrated: true } });
  return JSON.stringify(Object.fromEntries(entries.map(([name, slice]) => [name, JSON.stringify(slice)])));
}

const sliceIn = (value: unknown) => {
  try {
    const slice: unknown = typeof value === 'string' ? JSON.parse(value) : value;
    return isSlice(slice) ? slice : undefined;
  } catch {}
};

/** Throws where the family can't be read. Any other part that is damaged costs itself alone. */
export function fromText(text: string): { slices: Slices; version: number } {
  const stored: unknown = JSON.parse(text);
  if (!isSlice(stored)) throw new Error('No record of slices');
  const slices: Slices = {};
  for (const [name, value] of Object.entries(stored)) {
    // What others keep beside these slices may have any form.
    const slice = isRead(name) ? sliceIn(value) : undefined;
    if (slice) slices[name] = slice;
    else if (name === 'auth') throw new Error('No family');
  }
  const { _persist, ...others } = slices;
  return { slices: others, version: typeof _persist?.version === 'number' ? _persist.version : -1 };
}
