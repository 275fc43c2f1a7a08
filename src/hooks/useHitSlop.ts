type Sides = { all?: number; top?: number; left?: number; right?: number; bottom?: number };

/** How far beyond its edges a control can be pressed. A side of 0 counts as not given. */
export function useHitSlop({ all = 0, top, left, right, bottom }: Sides) {
  'use memo';
  return { top: top || all, left: left || all, bottom: bottom || all, right: right || all };
}
