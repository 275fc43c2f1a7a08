/** The five regular solids, drawn from their corners. */
import { mix, polygon, shape } from './kit.ts';

type Point = [number, number, number];
const G = (1 + Math.sqrt(5)) / 2;
const both = [1, -1];
/**
 * Cycles the coordinates through the three axes, which yields the symmetric corners from one
 * pattern.
 */
const turns = ([a, b, c]: Point): Point[] => [
  [a, b, c],
  [b, c, a],
  [c, a, b],
];

const cube = both.flatMap((x) => both.flatMap((y) => both.map((z): Point => [x, y, z])));
/**
 * Keyed by the number of faces, not corners: 12 holds 20 corners and 20 holds 12. Distances from
 * the centre differ between solids; solid() evens them out with unit().
 */
const CORNERS: Record<4 | 6 | 8 | 12 | 20, Point[]> = {
  4: [
    [0, 1, 0],
    ...[0, 1, 2].map(
      (i): Point => [0.943 * Math.sin((i * 2 * Math.PI) / 3), -1 / 3, 0.943 * Math.cos((i * 2 * Math.PI) / 3)],
    ),
  ],
  6: cube,
  8: both.flatMap((s) => turns([s, 0, 0])),
  12: [...cube, ...both.flatMap((s) => both.flatMap((t) => turns([0, s / G, t * G])))],
  20: both.flatMap((s) => both.flatMap((t) => turns([0, s, t * G]))),
};

const minus = (a: Point, b: Point): Point => [a[0] - b[0], a[1] - b[1], a[2] - b[2]];
const dot = (a: Point, b: Point) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
const cross = (a: Point, b: Point): Point => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];
const unit = (a: Point) => a.map((n) => n / Math.hypot(...a)) as Point;

/**
 * Angles are in radians. The turn about the upright axis comes first, then the tip towards the
 * viewer; swapped, they give another view.
 */
function tilt([x, y, z]: Point, about: number, over: number): Point {
  const [x1, z1] = [x * Math.cos(about) + z * Math.sin(about), z * Math.cos(about) - x * Math.sin(about)];
  return [x1, y * Math.cos(over) - z1 * Math.sin(over), y * Math.sin(over) + z1 * Math.cos(over)];
}

/** Every plane through three corners that has no corner outside is a face. */
function faces(corners: Point[]) {
  const found = new Map<string, { out: Point; points: Point[] }>();
  for (const a of corners)
    for (const b of corners)
      for (const c of corners) {
        if (a === b || b === c || a === c) continue;
        const out = unit(cross(minus(b, a), minus(c, a)));
        const heights = corners.map((p) => dot(minus(p, a), out));
        // Of the two windings of a triple only the one whose normal points outwards survives, as
        // the other has corners above its plane. The negated test also drops NaN.
        if (heights.some((h) => !(h < 1e-6))) continue;
        const points = corners.filter((_, i) => (heights[i] ?? 0) > -1e-6);
        // A square face of the cube is met 12 times, but its corner indexes come out in the same
        // order each time, so the map keeps it once.
        found.set(points.map((p) => corners.indexOf(p)).join(), { out, points });
      }
  return [...found.values()];
}

/** On a square of 100 points. */
export function solid(sides: keyof typeof CORNERS, light: string, dark: string, about = 0.5, over = 0.45) {
  const corners = CORNERS[sides].map((p) => tilt(unit(p), about, over));
  // Faces turned away are dropped. The solids are convex, so the remaining ones never overlap and
  // need no sorting by depth.
  return faces(corners)
    .filter(({ out }) => out[2] > 0.01)
    .map(({ out, points }) => {
      const middle = points.reduce((sum, p) => [sum[0] + p[0], sum[1] + p[1], sum[2] + p[2]] as Point, [0, 0, 0]);
      const side = unit(minus(points[0] as Point, middle.map((n) => n / points.length) as Point));
      const up = cross(out, side);
      const angle = (p: Point) =>
        Math.atan2(dot(minus(p, middle.map((n) => n / points.length) as Point), up), dot(p, side));
      // Corners arrive in list order, which could make the outline cross itself; sorting by angle
      // around the middle prevents that.
      const round = [...points].sort((a, b) => angle(a) - angle(b));
      const shine = Math.max(0, dot(out, unit([-0.5, 0.75, 0.6])));
      const color = mix(dark, light, shine);
      // SVG counts y downwards, hence the minus. A factor of 46 keeps corners between 4 and 96,
      // with room for the stroke.
      return shape(polygon(round.map(([x, y]) => [50 + x * 46, 50 - y * 46])), color, {
        line: mix(color, '#FFFFFF', 0.35),
        width: 1.4,
      });
    })
    .join('');
}
