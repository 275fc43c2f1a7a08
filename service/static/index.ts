import { file } from '../core/answers.ts';
import { png } from './png.ts';

const EMPTY_ANIMATION = { v: '5.7.0', fr: 30, ip: 0, op: 60, w: 240, h: 240, ddd: 0, assets: [], layers: [] };

/** What a static address answers: "/static/pendra/shell/{hash}__{name}@2x.png" and all its like. */
export function staticFile(path: string) {
  const name = path.slice(path.lastIndexOf('/') + 1).replace(/^[0-9a-f]{40}__/, '');
  if (name.endsWith('.json'))
    return file('application/json', JSON.stringify({ ...EMPTY_ANIMATION, nm: name.replace('.json', '') }));
  const density = Number(/@(\d)x\.\w+$/.exec(name)?.[1] ?? 1);
  return file('image/png', disc(name.replace(/@\dx/, ''), 64 * density));
}

/** A round spot whose colour comes from the name, so that pictures can be told apart. */
function disc(name: string, size: number) {
  const hue = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 360, 7);
  const tone = (turn: number) => Math.round(200 + 40 * Math.cos(((hue + turn) * Math.PI) / 180));
  const middle = (size - 1) / 2;
  return png(
    size,
    size,
    [
      [255, 255, 255],
      [tone(0), tone(120), tone(240)],
    ],
    (x, y) => (Math.hypot(x - middle, y - middle) <= size / 2 ? 1 : 0),
  );
}
