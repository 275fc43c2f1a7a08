/** Milliseconds within which two taps are a double tap. */
export const QUIET = 300;
const LONGEST = 400;

let quietUntil = Number.NEGATIVE_INFINITY;

/** A place on the screen, as the events of a press have it; a screen reader's press has none, a keyboard's is 0. */
type Spot = { pageX?: number; pageY?: number };

/** As far as a thumb strays between two taps. */
const STRAY = 24;

let lastPress: { at: number; spot?: Spot } = { at: Number.NEGATIVE_INFINITY };
let uncovering = lastPress;

/**
 * For what is gone at once when its cross is pressed: the second half of a double tap was not meant for whatever lies
 * beneath. What goes with an animation covers it long enough.
 */
export const ignoreSecondTap = (now = performance.now()) => {
  quietUntil = now + QUIET;
};

/**
 * What lay on top is gone. Where animations are off that is long before the second half of a double tap: that half, and
 * nothing elsewhere, is kept from what has come to light. A press elsewhere in between ends it.
 */
export const uncover = () => {
  uncovering = lastPress;
};

const isSecondTap = (now: number, spot: Spot = {}) => {
  if (uncovering !== lastPress) return false;
  const { at, spot: first = {} } = uncovering;
  const strays = (one?: number, other?: number) => Math.abs((one || Number.NaN) - (other || Number.NaN));
  return now - at < QUIET && strays(first.pageX, spot.pageX) < STRAY && strays(first.pageY, spot.pageY) < STRAY;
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
  return (now: number, owner: unknown[], spot?: Spot) => {
    if (now < quietUntil) return false;
    if (isSecondTap(now, spot)) return false;
    const isNew = owner.some((part, index) => part !== lastOwner[index]);
    const counts = isNew || now - last >= QUIET || now - lastCounted >= LONGEST;
    last = now;
    lastOwner = owner;
    if (counts) {
      lastCounted = now;
      if (spot) lastPress = { at: now, spot };
    }
    return counts;
  };
}
