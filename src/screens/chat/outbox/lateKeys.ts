/** A key that was pressed before the field was changed is heard of within this time. */
const LATE = 1000;

/** What was cut out, one message after the other, and the field as it was heard of last. */
type Cut = { words: readonly string[]; field: string; timer: ReturnType<typeof setTimeout> };
const cuts = new Map<string, Cut>();

function forget(channel: string) {
  clearTimeout(cuts.get(channel)?.timer);
  cuts.delete(channel);
}

function keep(channel: string, words: readonly string[], field: string) {
  forget(channel);
  cuts.set(channel, { words, field, timer: setTimeout(() => cuts.delete(channel), LATE) });
}

/** The field, as it was heard of last, loses these words. Those of the message before may still stand ahead of them. */
export function noteCut(channel: string, words: string, field: string) {
  const before = cuts.get(channel);
  keep(channel, [...(before?.words ?? []), words], before?.field ?? field);
}

/**
 * Phones drop a change of a field if a key was pressed meanwhile, and tell of the old text with the new letter. What was
 * cut out stays out.
 */
export function withoutCut(channel: string, field: string) {
  const cut = cuts.get(channel);
  if (!cut) return field;
  const left = cut.words.map((_, i) => cut.words.slice(i)).find((words) => field.startsWith(words.join('')));
  // The same words once more are new ones.
  if (!left || field === cut.field) {
    forget(channel);
    return field;
  }
  keep(channel, left, field);
  return field.slice(left.join('').length);
}
