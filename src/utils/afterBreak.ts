/** Who waits, and whether it was that one's first failure. */
const waiting = new Map<() => void, boolean>();

/**
 * No picture asks by itself for what the network has swallowed. It is told when there is a network again: after a first
 * failure by any answer, as nobody else may have noticed the break; then only after a break that was noticed, or one
 * that is missing at its host would be asked for again and again.
 */
export function askAfterBreak(ask: () => void, isFirst: boolean) {
  waiting.set(ask, isFirst);
  return () => {
    waiting.delete(ask);
  };
}

/** There is a network. */
export function endBreak(wasNoticed: boolean) {
  for (const [ask, isFirst] of [...waiting]) {
    if (!wasNoticed && !isFirst) continue;
    waiting.delete(ask);
    ask();
  }
}
