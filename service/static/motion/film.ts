/** Writes animations in the Lottie format: shapes, transforms, keyframes, and nothing that a phone's player lacks. */
import { curvesOf, type Piece, pieces } from './outline.ts';

const EASES = {
  even: [0.333, 0.333, 0.667, 0.667],
  smooth: [0.45, 0, 0.55, 1],
  out: [0.2, 0.8, 0.4, 1],
  in: [0.6, 0, 0.8, 0.3],
  /** A little too far, and back. */
  pop: [0.3, 1.5, 0.6, 1],
  jump: undefined,
} as const;

export type Value = number | readonly number[];
/** A frame, what holds there, and how it goes on to the next key. */
export type Key = readonly [frame: number, value: Value, ease?: keyof typeof EASES];
type Moving = Value | readonly Key[];

export type Layer = {
  name?: string;
  /** SVG of the art kit. */
  art?: string;
  /** One outline that changes its form. */
  form?: {
    keys: readonly (readonly [frame: number, d: string, ease?: keyof typeof EASES])[];
    fill?: string;
    line?: string;
    width?: number;
  };
  at?: Moving;
  /** The point of the drawing that lies on `at`, and that it turns and grows around. */
  pin?: readonly [number, number];
  /** 1 is the size as drawn. */
  size?: Moving;
  turn?: Moving;
  alpha?: Moving;
  /** How much of each line is drawn, 0 to 1. */
  drawn?: Moving;
  /** First frame and the one after the last; the film's own last one counts, for players that stop on it. */
  show?: readonly [number, number];
  /** Moves, turns and grows with that layer. */
  on?: Layer;
};

const isKeys = (value: Moving): value is readonly Key[] => Array.isArray(value) && Array.isArray(value[0]);
const round = (n: number) => Number(n.toFixed(2));

/** A property of the format: fixed, or with keys. */
function property(value: Moving, change: (value: Value) => number | number[]) {
  if (!isKeys(value)) return { a: 0, k: change(value) };
  return {
    a: 1,
    k: value.map(([t, held, ease = 'smooth'], n) => {
      const s = [change(held)].flat();
      const curve = EASES[ease];
      if (n === value.length - 1) return { t, s };
      if (!curve) return { t, s, h: 1 };
      return { t, s, o: { x: curve[0], y: curve[1] }, i: { x: curve[2], y: curve[3] } };
    }),
  };
}
const fixed = (k: unknown) => ({ a: 0, k });

const scaled = (by: number) => (value: Value) =>
  typeof value === 'number' ? round(value * by) : value.map((n) => round(n * by));
const inPercent = (value: Value) =>
  typeof value === 'number' ? [round(value * 100), round(value * 100)] : value.map((n) => round(n * 100));

const rgb = (hex: string) => {
  const full = hex.length === 4 ? [...hex.slice(1)].map((c) => c + c).join('') : hex.slice(1);
  return [0, 2, 4].map((n) => Number((Number.parseInt(full.slice(n, n + 2), 16) / 255).toFixed(3)));
};

// A new one for each group: players tell shapes apart by identity.
const rest = () => ({ ty: 'tr', p: fixed([0, 0]), a: fixed([0, 0]), s: fixed([100, 100]), r: fixed(0), o: fixed(100) });

function fillOf(paint: string, alpha: number, { curves, isEvenOdd }: Piece) {
  const common = { o: fixed(round(alpha * 100)), r: isEvenOdd ? 2 : 1 };
  if (!paint.startsWith('url')) return { ty: 'fl', c: fixed([...rgb(paint), 1]), ...common };
  const [, from = '', to = '', way = ''] = paint.slice(5, -1).split('-');
  const points = curves.flatMap(({ v }) => v);
  const [xs, ys] = [0, 1].map((n) => points.map((point) => point[n] ?? 0)) as [number[], number[]];
  const [left, top, right, bottom] = [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
  const middle = [(left + right) / 2, (top + bottom) / 2];
  const [s, e] =
    way === 'out' ? [middle, [right, middle[1]]] : [[left, top], way === 'down' ? [left, bottom] : [right, top]];
  return {
    ty: 'gf',
    ...common,
    t: way === 'out' ? 2 : 1,
    s: fixed(s),
    e: fixed(e),
    g: { p: 2, k: fixed([0, ...rgb(`#${from}`), 1, ...rgb(`#${to}`)]) },
  };
}
const strokeOf = (color: string, width: number, alpha = 1) => ({
  ty: 'st',
  c: fixed([...rgb(color), 1]),
  o: fixed(round(alpha * 100)),
  w: fixed(round(width)),
  lc: 2,
  lj: 2,
});
const group = (...it: unknown[]) => ({ ty: 'gr', it: [...it, rest()] });

function shapesOf({ art = '', form, drawn }: Layer, zoom: number, digits: number) {
  const trim = () =>
    drawn === undefined ? [] : [{ ty: 'tm', s: fixed(0), e: property(drawn, scaled(100)), o: fixed(0), m: 1 }];
  // Neighbouring spots of one colour share their paint: a starry sky is mostly that.
  const runs: Piece[][] = [];
  for (const piece of pieces(art, zoom, digits)) {
    const run = runs.at(-1);
    const is = (other?: Piece) =>
      other?.oval && other.fill === piece.fill && other.alpha === piece.alpha && !other.line;
    if (run && piece.oval && !piece.line && is(run[0])) run.push(piece);
    else runs.push([piece]);
  }
  const still = runs.map((run) => {
    const piece = run[0] as Piece;
    const outlines = run.flatMap(({ oval, curves }): unknown[] =>
      oval
        ? [{ ty: 'el', d: 1, p: fixed(oval.middle), s: fixed(oval.size) }]
        : curves.map((k) => ({ ty: 'sh', ks: fixed(k) })),
    );
    return group(
      ...outlines,
      ...trim(),
      ...(piece.line ? [strokeOf(piece.line, piece.width, piece.alpha)] : []),
      ...(piece.fill ? [fillOf(piece.fill, piece.alpha, piece)] : []),
    );
  });
  if (form) {
    const k = form.keys.map(([t, d, ease = 'smooth'], n) => {
      const s = curvesOf(d, [zoom, 0, 0, zoom, 0, 0], digits).slice(0, 1);
      const curve = EASES[ease];
      return n === form.keys.length - 1 || !curve
        ? { t, s }
        : { t, s, o: { x: curve[0], y: curve[1] }, i: { x: curve[2], y: curve[3] } };
    });
    still.push(
      group(
        { ty: 'sh', ks: { a: 1, k } },
        ...trim(),
        ...(form.line ? [strokeOf(form.line, (form.width ?? 1) * zoom)] : []),
        ...(form.fill ? [{ ty: 'fl', c: fixed([...rgb(form.fill), 1]), o: fixed(100), r: 1 }] : []),
      ),
    );
  }
  // The format draws the last shape first.
  return still.reverse();
}

type Film = {
  name: string;
  width: number;
  height: number;
  frames: number;
  rate?: number /** The width that the layers are drawn for. */;
  drawnFor?: number;
  digits?: number;
};

/** Layers from back to front. */
export function film(
  { name, width, height, frames, rate = 30, drawnFor = width, digits = 1 }: Film,
  layers: (Layer | Layer[])[],
) {
  const zoom = width / drawnFor;
  const all = layers.flat();
  const number = (layer: Layer) => all.length - all.indexOf(layer);
  return {
    v: '5.7.4',
    fr: rate,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    nm: name,
    ddd: 0,
    assets: [],
    layers: all
      .map((layer) => {
        const {
          at = [0, 0],
          pin = [0, 0],
          size = 1,
          turn = 0,
          alpha = 1,
          show = [0, frames + 1],
          on,
          art,
          form,
        } = layer;
        const isEmpty = !art && !form;
        return {
          ddd: 0,
          ind: number(layer),
          ty: isEmpty ? 3 : 4,
          nm: layer.name ?? '',
          ...(on && { parent: number(on) }),
          sr: 1,
          ks: {
            o: property(alpha, scaled(100)),
            r: property(turn, scaled(1)),
            p: property(at, scaled(zoom)),
            a: property(pin, scaled(zoom)),
            s: property(size, inPercent),
          },
          ao: 0,
          ...(!isEmpty && { shapes: shapesOf(layer, zoom, digits) }),
          ip: show[0],
          op: show[1],
          st: 0,
          bm: 0,
        };
      })
      .reverse(),
  };
}
export type Animation = ReturnType<typeof film>;
