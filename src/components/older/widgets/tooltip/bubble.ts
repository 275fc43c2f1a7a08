/** `center` and `right` have an arrow; any other bubble begins at the window's left edge. */
export type Align = 'center' | 'right' | 'left';
export type PointerPosition = 'top' | 'bottom';
export type Frame = { x: number; y: number; width: number; height: number };

export const ARROW_SIZE = 17;
export const ARROW_HEIGHT = 10;
/** How far a right-aligned bubble's arrow stands from the corner. */
const ARROW_END = ARROW_SIZE / 3;
const KEPT_FREE = 60;

type Bubble = Frame & { pointerPosition: PointerPosition };

/** Below the anchor, or above it where there is no room. */
export function placeBubble(
  anchor: Frame,
  { width, height }: { width: number; height: number },
  { align, windowHeight }: { align: Align; windowHeight: number },
): Bubble {
  const middle = anchor.x + anchor.width / 2;
  const x = { center: middle - width / 2, right: middle - width + (ARROW_SIZE * 5) / 3, left: 0 }[align] ?? 0;
  const below = anchor.y + anchor.height;
  return below + height > windowHeight - KEPT_FREE
    ? { x, y: anchor.y - height - ARROW_HEIGHT, width, height, pointerPosition: 'bottom' }
    : { x, y: below, width, height, pointerPosition: 'top' };
}

export type Outline = {
  width: number;
  height: number;
  radius: number;
  pointerPosition: PointerPosition;
  align: Align;
};

/** The bubble's edge, clockwise from the top left corner, with the arrow where the anchor is. */
export function getOutline({ width, height, radius: r, pointerPosition, align }: Outline) {
  const across = width - 1.5 - 2 * r;
  const down = height - 1.5 - 2 * r;
  const half = ARROW_SIZE / 2;
  const beforeArrow = { center: across / 2 - half, right: across - ARROW_SIZE - ARROW_END, left: undefined }[align];
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  /** `way`: 1 along the top, -1 back along the bottom, where the arrow's place counts from the other end. */
  const edge = (side: PointerPosition, way: 1 | -1) => {
    if (side !== pointerPosition || beforeArrow === undefined) return `h${way * across}`;
    const after = across - ARROW_SIZE - beforeArrow;
    const [first, second] = way === 1 ? [beforeArrow, after] : [after, beforeArrow];
    const out = `l${way * half} ${-way * ARROW_HEIGHT}l${way * half} ${way * ARROW_HEIGHT}`;
    return `h${way * first}${out}h${way * second}`;
  };
  return [
    `M${r} 0${edge('top', 1)}`,
    `${corner(r, r)}v${down}`,
    `${corner(-r, r)}${edge('bottom', -1)}`,
    `${corner(-r, -r)}v${-down}`,
    `${corner(r, -r)}z`,
  ].join('');
}
