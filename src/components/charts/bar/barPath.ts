type Bar = { x: number; width: number; height: number; base: number; radius: number };

/** A rectangle with round corners that stands on the base line, in whole pixels. */
export function barPath({ x, width, height, base, radius }: Bar) {
  const r = Math.round(Math.min(height, radius));
  const across = Math.round(width) - 2 * r;
  const up = Math.max(Math.round(height) - 2 * r, 0);
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 0 ${dx} ${dy}`;
  return [
    `M${Math.round(x + r)} ${Math.round(base)}h${across}`,
    `${corner(r, -r)}v${-up}`,
    `${corner(-r, -r)}h${-across}`,
    `${corner(-r, r)}v${up}`,
    `${corner(r, r)}z`,
  ].join('');
}
