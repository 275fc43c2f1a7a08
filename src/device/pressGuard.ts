/** Milliseconds within which two taps are a double tap. */
export const QUIET = 300;
const LONGEST = 400;

let quietUntil = Number.NEGATIVE_INFINITY;

/**
 * For what is gone at once when its cross is pressed: the second half of a double tap was not meant for whatever lies
 * beneath. What goes with an animation covers it long enough.
 */
export const ignoreSecondTap = (now = performance.now()) => {
  quietUntil = now + QUIET;
};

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
    if (now < quietUntil) return false;
    const isNew = owner.some((part, index) => part !== lastOwner[index]);
    const counts = isNew || now - last >= QUIET || now - lastCounted >= LONGEST;
    last = now;
    lastOwner = owner;
    if (counts) lastCounted = now;
    return counts;
  };
}
