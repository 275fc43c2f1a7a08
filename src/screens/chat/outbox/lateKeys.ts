/** A key that was pressed before the field was changed is heard of within this time. */
const LATE = 1000;

type Cut = { words: string; field: string; timer: ReturnType<typeof setTimeout> };
const cuts = new Map<string, Cut>();

function forget(channel: string) {
  clearTimeout(cuts.get(channel)?.timer);
  cuts.delete(channel);
}

/** The field, as it was heard of last, loses the words that it begins with. */
export function noteCut(channel: string, words: string, field: string) {
  forget(channel);
  cuts.set(channel, { words, field, timer: setTimeout(() => cuts.delete(channel), LATE) });
}

/**
 * Phones drop a change of a field if a key was pressed meanwhile, and tell of the old text with the new letter. What was
 * cut out stays out.
 */
export function withoutCut(channel: string, field: string) {
  const cut = cuts.get(channel);
  if (!cut) return field;
  // The same words once more are new ones.
  if (field === cut.field || !field.startsWith(cut.words)) {
    forget(channel);
    return field;
  }
  noteCut(channel, cut.words, field);
  return field.slice(cut.words.length);
}
