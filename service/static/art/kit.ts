/** Small words for writing SVG. All measures are layout points; (x, y) is a centre unless a name says otherwise. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

type Look = { turn?: number; flip?: boolean; alpha?: number };

const require = createRequire(import.meta.url);
const sets = new Map<string, Record<string, { body: string }>>();

function iconBody(set: 'fluent-emoji-flat' | 'ph', name: string) {
  let icons = sets.get(set);
  if (!icons) {
    icons = JSON.parse(readFileSync(require.resolve(`@iconify-json/${set}/icons.json`), 'utf8')).icons;
    sets.set(set, icons ?? {});
  }
  const icon = icons?.[name];
  if (!icon) throw new Error(`No icon ${name} in ${set}`);
  return icon.body;
}

/** Puts a drawing made on a square of `from` points into a square of `size` points. */
export function put(
  body: string,
  x: number,
  y: number,
  size: number,
  { turn = 0, flip, alpha }: Look = {},
  from = 100,
) {
  const s = size / from;
  const steps = [
    `translate(${x} ${y})`,
    turn ? `rotate(${turn})` : '',
    `scale(${flip ? -s : s} ${s})`,
    `translate(${-from / 2} ${-from / 2})`,
  ];
  return `<g transform="${steps.filter(Boolean).join(' ')}"${alpha === undefined ? '' : ` opacity="${alpha}"`}>${body}</g>`;
}

/** A coloured object of the emoji set. */
export const art = (name: string, x: number, y: number, size: number, look?: Look) =>
  put(iconBody('fluent-emoji-flat', name), x, y, size, look, 32);

/** A one-coloured sign for controls. */
export const glyph = (name: string, x: number, y: number, size: number, color: string, look?: Look) =>
  put(iconBody('ph', name).replaceAll('currentColor', color), x, y, size, look, 256);

type Stroke = { line?: string; width?: number; alpha?: number };
const paint = (fill: string, { line, width = 1, alpha }: Stroke = {}) =>
  `fill="${fill}"${line ? ` stroke="${line}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"` : ''}${alpha === undefined ? '' : ` opacity="${alpha}"`}`;

export const disc = (x: number, y: number, r: number, fill: string, stroke?: Stroke) =>
  `<circle cx="${x}" cy="${y}" r="${r}" ${paint(fill, stroke)}/>`;
export const oval = (x: number, y: number, rx: number, ry: number, fill: string, stroke?: Stroke) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" ${paint(fill, stroke)}/>`;
/** A box by its top left corner. */
export const box = (x: number, y: number, w: number, h: number, r: number, fill: string, stroke?: Stroke) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" ${paint(fill, stroke)}/>`;
export const shape = (d: string, fill: string, stroke?: Stroke) => `<path d="${d}" ${paint(fill, stroke)}/>`;
export const line = (d: string, color: string, width: number, alpha?: number) =>
  shape(d, 'none', { line: color, width, alpha });

type Words = { size: number; color: string; weight?: 500 | 800; side?: 'start' | 'middle' | 'end'; spacing?: number };
const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };
/** Text on its baseline. */
export const words = (
  text: string,
  x: number,
  y: number,
  { size, color, weight = 800, side = 'middle', spacing }: Words,
) =>
  `<text x="${x}" y="${y}" font-family="Outfit" font-weight="${weight}" font-size="${size}" fill="${color}" text-anchor="${side}"${spacing ? ` letter-spacing="${spacing}"` : ''}>${text.replace(/[&<>]/g, (c) => escapes[c] ?? c)}</text>`;

/** A paint that runs from one colour to another, down or to the right; `draw` writes its definition. */
export const fade = (from: string, to: string, way: 'down' | 'right' | 'out' = 'down') =>
  `url(#fade-${from.slice(1)}-${to.slice(1)}-${way})`;

export function fades(svg: string) {
  const found = new Set(svg.match(/url\(#fade-[^)]*\)/g));
  return [...found]
    .map((use) => {
      const id = use.slice(5, -1);
      const [, from, to, way] = id.split('-');
      const stops = `<stop stop-color="#${from}"/><stop offset="1" stop-color="#${to}"/>`;
      return way === 'out'
        ? `<radialGradient id="${id}">${stops}</radialGradient>`
        : `<linearGradient id="${id}" ${way === 'down' ? 'x2="0" y2="1"' : 'x2="1" y2="0"'}>${stops}</linearGradient>`;
    })
    .join('');
}

/** The same numbers every time: what is strewn stays where it is. */
export function dice(seed: number) {
  let state = seed;
  return (from = 0, to = 1) => {
    state = (state + 0x6d2b79f5) | 0;
    let roll = Math.imul(state ^ (state >>> 15), 1 | state);
    roll = (roll + Math.imul(roll ^ (roll >>> 7), 61 | roll)) ^ roll;
    return from + (((roll ^ (roll >>> 14)) >>> 0) / 2 ** 32) * (to - from);
  };
}

const channels = (hex: string) => {
  const full = hex.length === 3 ? [...hex].map((c) => c + c).join('') : hex;
  return [0, 2, 4].map((i) => Number.parseInt(full.slice(i, i + 2), 16));
};
const toHex = (parts: number[]) =>
  `#${parts
    .map((n) =>
      Math.round(Math.min(255, Math.max(0, n)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

/** A colour between two others. */
export const mix = (a: string, b: string, share: number) => {
  const other = channels(b.slice(1));
  return toHex(channels(a.slice(1)).map((n, i) => n + ((other[i] ?? 0) - n) * share));
};

/** A drawing without its colours, for what is locked or lost. */
export const grey = (svg: string, lighter = 0.25) =>
  svg.replace(/#([0-9a-f]{6}|[0-9a-f]{3})\b/gi, (_, hex: string) => {
    const [r = 0, g = 0, b = 0] = channels(hex);
    const luma = r * 0.3 + g * 0.59 + b * 0.11;
    return toHex([0, 1, 2].map(() => luma + (255 - luma) * lighter));
  });

/** Corners at equal turns, the first on top. */
export const ring = (count: number, x: number, y: number, r: number, turn = 0) =>
  Array.from({ length: count }, (_, i) => {
    const a = (i / count) * 2 * Math.PI - Math.PI / 2 + (turn * Math.PI) / 180;
    return [x + r * Math.cos(a), y + r * Math.sin(a)] as const;
  });
export const polygon = (points: (readonly [number, number])[]) =>
  `M${points.map(([x, y]) => `${+x.toFixed(2)} ${+y.toFixed(2)}`).join('L')}Z`;
