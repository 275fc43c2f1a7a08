/** Milliseconds within which two taps are a double tap. */
export const QUIET = 300;
/** Who hammers on a button gets through after so long. */
const LONGEST = 400;
/** As far as a thumb strays between two taps. */
const STRAY = 24;

/** What is asked of the event: a screen reader's press has no place, a keyboard's is 0. */
export type PressEvent = { nativeEvent: { pageX?: number; pageY?: number }; currentTarget?: unknown };

type Press = {
  /** None if it was pressed inside a game. */
  button?: object;
  action?: unknown[];
  x?: number;
  y?: number;
  view?: unknown;
  hasGone?: boolean;
  at: number;
  countedAt: number;
};

/** The last one that counted, wherever it was. */
let latest: Press = { at: Number.NEGATIVE_INFINITY, countedAt: Number.NEGATIVE_INFINITY };
/** How many have counted: tells what came since the last one, however coarse the clock. */
let presses = 0;

function count(press: Omit<Press, 'countedAt'>) {
  latest = { ...press, countedAt: press.at };
  presses += 1;
}

/** What lay on top is out of reach, though it may be drawn for another moment: so are its buttons. */
export const uncover = () => {
  latest.hasGone = true;
};

/** A game's own buttons are heard of only by what they do, such as closing it: where they were, nobody knows. */
export const countPressInGame = (now = performance.now()) => count({ at: now, hasGone: true });

const isNear = (one?: number, other?: number) => Boolean(one && other) && Math.abs(Number(one) - Number(other)) < STRAY;
const isThere = ({ hasGone, view }: Press) => !hasGone && (view as Partial<Node> | undefined)?.isConnected !== false;

/**
 * Each button has one. It tells which presses count: all but the second half of a double tap, which is gone for good.
 * That is a press within 300 ms of the last one
 * - on the same button, unless it does something else by now;
 * - at the same spot on another button that wasn't to be had before: it came since, or what lay there has gone.
 *
 * Without an event nobody knows where it was.
 */
export function makePressGuard() {
  const born = presses;
  return function counts(now: number, action: unknown[], event?: PressEvent) {
    const { pageX: x, pageY: y } = event?.nativeEvent ?? {};
    const isAtSpot = !event || !latest.button || (isNear(x, latest.x) && isNear(y, latest.y));
    const isAgain =
      latest.button === counts
        ? action.every((part, index) => part === latest.action?.[index])
        : isAtSpot && (born === presses || !isThere(latest));
    if (isAgain && now - latest.at < QUIET && now - latest.countedAt < LONGEST) {
      latest.at = now;
      return false;
    }
    count({ button: counts, action, x, y, view: event?.currentTarget, at: now });
    return true;
  };
}
