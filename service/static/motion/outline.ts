/** Turns the SVG of the art kit into curves: every outline in the layer's own points, all turning and scaling done. */
type Matrix = [number, number, number, number, number, number];
/**
 * The lists v, i and o always have the same length: a point, the handle coming in and the handle
 * going out. Handles are counted from their own point, so 0, 0 on both sides makes a sharp corner.
 * With c set, the last point is joined to the first.
 */
export type Curve = { v: number[][]; i: number[][]; o: number[][]; c: boolean };
export type Piece = {
  curves: Curve[];
  /** A circle or an oval that isn't turned can be told in four numbers. */
  oval?: { middle: number[]; size: number[] };
  fill?: string;
  line?: string;
  width: number;
  alpha: number;
  isEvenOdd: boolean;
};

/**
 * The right matrix acts on a point first, then the left one. A move by 10 times a scale by 2 takes
 * x 3 to 16, not 26.
 */
const times = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];

/**
 * Multiplies in reading order, so the last transform written acts first, as in SVG. No text gives
 * the matrix that changes nothing, and a kind not listed here is passed over. A single number in a
 * scale counts for both axes.
 */
function matrixOf(text = ''): Matrix {
  let all: Matrix = [1, 0, 0, 1, 0, 0];
  for (const [, kind, args = ''] of text.matchAll(/(\w+)\(([^)]*)\)/g)) {
    const [x = 0, y, cx] = args.split(/[\s,]+/).map(Number);
    if (kind === 'matrix') all = times(all, args.split(/[\s,]+/).map(Number) as Matrix);
    if (kind === 'translate') all = times(all, [1, 0, 0, 1, x, y ?? 0]);
    if (kind === 'scale') all = times(all, [x, 0, 0, y ?? x, 0, 0]);
    if (kind === 'rotate') {
      const [sin, cos] = [Math.sin((x * Math.PI) / 180), Math.cos((x * Math.PI) / 180)];
      const [px, py] = [y ?? 0, cx ?? 0];
      // Brings the pivot to the origin, turns, and moves it back. With a turn of 90 about 10, 0
      // the point 11, 0 lands on 10, 1 while the pivot stays put.
      all = times(times(times(all, [1, 0, 0, 1, px, py]), [cos, sin, -sin, cos, 0, 0]), [1, 0, 0, 1, -px, -py]);
    }
  }
  return all;
}

/** An arc as curves of at most a quarter turn each: control, control, end. */
function arc(
  x1: number,
  y1: number,
  r1: number,
  r2: number,
  turn: number,
  large: number,
  sweep: number,
  x2: number,
  y2: number,
) {
  // A flat arc or one that ends where it began becomes a single straight piece, which also keeps
  // the divisions below away from zero.
  if (!r1 || !r2 || (x1 === x2 && y1 === y2)) return [[x1, y1, x2, y2, x2, y2]];
  const phi = (turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(phi), Math.sin(phi)];
  const [dx, dy] = [(x1 - x2) / 2, (y1 - y2) / 2];
  const [x, y] = [cos * dx + sin * dy, cos * dy - sin * dx];
  // Radii too short to span the two ends grow until they just do: ends 20 apart with radii of 5
  // give 2, and so radii of 10.
  const grow = Math.max(1, Math.sqrt((x / r1) ** 2 + (y / r2) ** 2));
  const [rx, ry] = [Math.abs(r1) * grow, Math.abs(r2) * grow];
  const under = (rx * y) ** 2 + (ry * x) ** 2;
  // Rounding can push the difference a hair below zero after such growth, and its root would be
  // NaN. The two flags together choose on which side of the chord the centre lies.
  const root = Math.sqrt(Math.max(0, (rx * ry) ** 2 - under) / under) * (large === sweep ? -1 : 1);
  const [cx, cy] = [(root * rx * y) / ry, (-root * ry * x) / rx];
  const start = Math.atan2((y - cy) / ry, (x - cx) / rx);
  let sweepBy = Math.atan2((-y - cy) / ry, (-x - cx) / rx) - start;
  if (sweep && sweepBy < 0) sweepBy += 2 * Math.PI;
  if (!sweep && sweepBy > 0) sweepBy -= 2 * Math.PI;
  // The tiny subtraction keeps rounding noise from adding a part: half a turn gives 2, not 3.
  const parts = Math.max(1, Math.ceil(Math.abs(sweepBy) / (Math.PI / 2) - 1e-6));
  const step = sweepBy / parts;
  // The length of a handle for a circle of radius 1, about 0.552 for a quarter turn.
  const pull = (4 / 3) * Math.tan(step / 4);
  const place = (u: number, v: number) => [
    cos * rx * u - sin * ry * v + cos * cx - sin * cy + (x1 + x2) / 2,
    sin * rx * u + cos * ry * v + sin * cx + cos * cy + (y1 + y2) / 2,
  ];
  return Array.from({ length: parts }, (_, i) => {
    const [a, b] = [start + i * step, start + (i + 1) * step];
    return [
      ...place(Math.cos(a) - pull * Math.sin(a), Math.sin(a) + pull * Math.cos(a)),
      ...place(Math.cos(b) + pull * Math.sin(b), Math.sin(b) - pull * Math.cos(b)),
      ...place(Math.cos(b), Math.sin(b)),
    ];
  });
}

const LENGTHS: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, A: 7, Z: 0 };

/** Numbers of an SVG path, where the two flags of an arc may stand without a space. */
function read(text: string, isArc: boolean) {
  const number = /[\s,]*([+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?)/iy;
  const flag = /[\s,]*([01])/y;
  const out: number[] = [];
  let at = 0;
  for (;;) {
    // In each group of seven, the numbers at 3 and 4 are flags and take one digit only. In "0 01
    // 10" the 01 is thus two flags, where the number rule would swallow it as 1.
    const rule = isArc && (out.length % 7 === 3 || out.length % 7 === 4) ? flag : number;
    rule.lastIndex = at;
    const found = rule.exec(text);
    if (!found) return out;
    out.push(Number(found[1]));
    at = rule.lastIndex;
  }
}

export function curvesOf(d: string, matrix: Matrix = [1, 0, 0, 1, 0, 0], digits = 2): Curve[] {
  const round = (n: number) => Number(n.toFixed(digits));
  const place = (x: number, y: number) =>
    [matrix[0] * x + matrix[2] * y + matrix[4], matrix[1] * x + matrix[3] * y + matrix[5]] as const;
  const curves: Curve[] = [];
  // The pen, the start of the current outline and the last control point. They stay in the path's
  // own units, since relative commands and mirrored handles are worked out before the matrix is
  // applied.
  let [x, y, sx, sy, px, py] = [0, 0, 0, 0, 0, 0];
  let before = '';
  let open: Curve | undefined;
  const corner = (toX: number, toY: number) => {
    const [u, v] = place(toX, toY);
    open?.v.push([u, v]);
    open?.i.push([0, 0]);
    open?.o.push([0, 0]);
  };
  // Sets the outgoing handle of the point already there, adds the new point, then sets that one's
  // incoming handle. The order matters, as both handles replace the last entry of their list.
  const bend = (ax: number, ay: number, bx: number, by: number, toX: number, toY: number) => {
    const last = open?.v.at(-1) ?? [0, 0];
    const [au, av] = place(ax, ay);
    open?.o.splice(-1, 1, [au - (last[0] ?? 0), av - (last[1] ?? 0)]);
    corner(toX, toY);
    const [u, v] = place(toX, toY);
    const [bu, bv] = place(bx, by);
    open?.i.splice(-1, 1, [bu - u, bv - v]);
    [x, y, px, py] = [toX, toY, bx, by];
  };
  const start = () => {
    open = { v: [], i: [], o: [], c: false };
    curves.push(open);
    corner(x, y);
  };
  for (const [, letter = '', text = ''] of d.matchAll(/([a-z])([^a-z]*(?:e[+-]?\d[^a-z]*)*)/gi)) {
    const kind = letter.toUpperCase();
    const size = LENGTHS[kind] ?? 0;
    const numbers = read(text, kind === 'A');
    // Runs once even without numbers, so that Z is handled, and repeats for a command followed by
    // several groups.
    for (let n = 0; n === 0 || n < numbers.length; n += size || 1) {
      const [dx, dy] = letter === kind ? [0, 0] : [x, y];
      const a = numbers.slice(n, n + size).map((value, i) => {
        if (kind === 'A' && i < 5) return value;
        return value + (kind === 'V' || (kind === 'A' ? i === 6 : i % 2 === 1) ? dy : dx);
      }) as [number, number, number, number, number, number, number];
      // The pen goes back to where the outline began. A drawing command that follows without an M
      // opens a new curve from there.
      if (kind === 'Z') {
        if (open) open.c = true;
        open = undefined;
        [x, y] = [sx, sy];
        break;
      }
      // Only the first pair after an M moves the pen; further pairs fall through and are drawn as
      // lines.
      if (kind === 'M' && n === 0) {
        [x, y, sx, sy] = [a[0], a[1], a[0], a[1]];
        start();
        before = kind;
        continue;
      }
      if (!open) start();
      if (kind === 'C') bend(...(a.slice(0, 6) as [number, number, number, number, number, number]));
      else if (kind === 'S')
        bend(
          ...(/[CS]/.test(before) ? ([2 * x - px, 2 * y - py] as const) : ([x, y] as const)),
          a[0],
          a[1],
          a[2],
          a[3],
        );
      else if (kind === 'Q' || kind === 'T') {
        // A T mirrors the last control point only after a Q or another T; otherwise its control
        // point is the pen itself. The single control point becomes two, each two thirds of the
        // way from an end: 0, 3, 9 turns into 0, 2, 5, 9.
        const [qx, qy] = kind === 'Q' ? [a[0], a[1]] : /[QT]/.test(before) ? [2 * x - px, 2 * y - py] : [x, y];
        const [ex, ey] = kind === 'Q' ? [a[2], a[3]] : [a[0], a[1]];
        bend(
          x + (2 / 3) * (qx - x),
          y + (2 / 3) * (qy - y),
          ex + (2 / 3) * (qx - ex),
          ey + (2 / 3) * (qy - ey),
          ex,
          ey,
        );
        // The call above stored a cubic handle here, but a following T has to mirror the quadratic
        // point.
        [px, py] = [qx, qy];
      } else if (kind === 'A') {
        for (const part of arc(x, y, a[0], a[1], a[2], a[3], a[4], a[5], a[6]))
          bend(...(part as [number, number, number, number, number, number]));
      } else {
        [x, y] = kind === 'H' ? [a[0], y] : kind === 'V' ? [x, a[0]] : [a[0], a[1]];
        corner(x, y);
      }
      before = kind;
    }
  }
  for (const curve of curves) {
    const [first, last] = [curve.v[0], curve.v.at(-1)];
    // A last corner on the first one would show as a knot.
    if (
      curve.c &&
      curve.v.length > 2 &&
      first &&
      last &&
      Math.hypot((first[0] ?? 0) - (last[0] ?? 0), (first[1] ?? 0) - (last[1] ?? 0)) < 0.01
    ) {
      // The first point takes over the incoming handle of the one removed, or the closing bend
      // would go flat.
      curve.i[0] = curve.i.pop() ?? [0, 0];
      curve.v.pop();
      curve.o.pop();
    }
    for (const part of ['v', 'i', 'o'] as const) curve[part] = curve[part].map((point) => point.map(round));
  }
  return curves;
}

/**
 * Two half turns, because an arc back to its own start would collapse into a point. Cut into
 * quarters and with the doubled end removed, they leave four points.
 */
const round4 = (x: number, y: number, rx: number, ry: number) =>
  `M${x - rx} ${y}A${rx} ${ry} 0 1 1 ${x + rx} ${y}A${rx} ${ry} 0 1 1 ${x - rx} ${y}Z`;

/**
 * Any tag other than a path, circle or ellipse is read as a rectangle. Its corner radius is held
 * to half the shorter side: 20 on a box 92 by 28 becomes 14.
 */
function pathOf(tag: string, at: (name: string) => number, d: string) {
  if (tag === 'path') return d;
  if (tag === 'circle') return round4(at('cx'), at('cy'), at('r'), at('r'));
  if (tag === 'ellipse') return round4(at('cx'), at('cy'), at('rx'), at('ry'));
  const [x, y, w, h] = [at('x'), at('y'), at('width'), at('height')];
  const r = Math.min(at('rx'), w / 2, h / 2);
  return r
    ? `M${x + r} ${y}H${x + w - r}A${r} ${r} 0 0 1 ${x + w} ${y + r}V${y + h - r}A${r} ${r} 0 0 1 ${x + w - r} ${y + h}H${x + r}A${r} ${r} 0 0 1 ${x} ${y + h - r}V${y + r}A${r} ${r} 0 0 1 ${x + r} ${y}Z`
    : `M${x} ${y}H${x + w}V${y + h}H${x}Z`;
}

/**
 * What a group hands down to its children; stroke and fill rule are read from each shape's own
 * tag.
 */
type State = { matrix: Matrix; alpha: number; fill: string };

/** What is drawn first comes first. */
export function pieces(svg: string, zoom = 1, digits = 2): Piece[] {
  const stack: State[] = [{ matrix: [zoom, 0, 0, zoom, 0, 0], alpha: 1, fill: '#000000' }];
  const out: Piece[] = [];
  for (const [, close, tag = '', text = '', end] of svg.matchAll(/<(\/?)(\w+)((?:\s+[\w-]+="[^"]*")*)\s*(\/?)>/g)) {
    if (close) {
      if (tag === 'g') stack.pop();
      continue;
    }
    const held = Object.fromEntries([...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]));
    const outer = stack.at(-1) as State;
    const state: State = {
      matrix: times(outer.matrix, matrixOf(held.transform)),
      alpha: outer.alpha * Number(held.opacity ?? 1) * Number(held['fill-opacity'] ?? 1),
      fill: held.fill ?? outer.fill,
    };
    if (tag === 'g') {
      // A group that closes itself has no closing tag to pop it, so pushing it would leave its
      // state on all that follows.
      if (!end) stack.push(state);
      continue;
    }
    const d = pathOf(tag, (name) => Number(held[name] ?? 0), held.d ?? '');
    const [a, b, c, e, left, top] = state.matrix;
    // With b and c at 0 the matrix only scales and moves, so the axes stay level and four numbers
    // are enough.
    const isOval = (tag === 'circle' || tag === 'ellipse') && !b && !c;
    const at = (name: string) => Number(held[name] ?? held.r ?? 0);
    const round = (list: number[]) => list.map((n) => Number(n.toFixed(digits)));
    // The stroke is scaled by the root of the area's growth, so scaling by 2 and 8 makes it 4
    // times as wide. Opacities multiply on the way down: 0.5 inside 0.5 gives 0.25.
    out.push({
      ...(isOval && {
        oval: {
          middle: round([a * Number(held.cx) + left, e * Number(held.cy) + top]),
          size: round([2 * Math.abs(a) * at('rx'), 2 * Math.abs(e) * at('ry')]),
        },
      }),
      curves: curvesOf(d, state.matrix, digits),
      fill: state.fill === 'none' ? undefined : state.fill,
      line: held.stroke,
      width: Number(held['stroke-width'] ?? 1) * Math.sqrt(Math.abs(a * e - b * c)),
      alpha: state.alpha,
      isEvenOdd: held['fill-rule'] === 'evenodd',
    });
  }
  return out;
}
