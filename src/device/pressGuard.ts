/** Milliseconds within which two taps are a double tap. */
export const QUIET = 300;
const LONGEST = 400;

/**
 * Tells which presses count: one after a quiet while, and one that comes late enough after the last that counted, so
 * that somebody who hammers on a button gets through. The others are gone for good. `owner` is what the press would do:
 * when that changes, earlier presses are forgotten.
 */
export function makePressGuard() {
  let last = Number.NEGATIVE_INFINITY;
  let lastCounted = Number.NEGATIVE_INFINITY;
  let lastOwner: unknown[] = [];
  return (now: number, owner: unknown[]) => {
    const isNew = owner.some((part, index) => part !== lastOwner[index]);
    const counts = isNew || now - last >= QUIET || now - lastCounted >= LONGEST;
    last = now;
    lastOwner = owner;
    if (counts) lastCounted = now;
    return counts;
  };
}
