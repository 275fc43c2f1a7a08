import { type PictureName, SIZES } from '../../../src/img/sizes.ts';
import { svg, toPng } from './png.ts';
import { SCENES } from './scenes/index.ts';
import { SERVED_SIZE, served } from './scenes/served.ts';

const isNamed = (name: string): name is PictureName => Object.hasOwn(SIZES, name);

const SHAPES: Record<string, [width: number, height: number]> = { wide: [400, 225], tall: [225, 400] };

/** Data may name a shape at the end, "hw-3-tall": then the drawing fills it. */
function photo(name: string) {
  const [width, height] = SHAPES[name.split('-').at(-1) ?? ''] ?? [SERVED_SIZE, SERVED_SIZE];
  const view = `viewBox="0 0 ${SERVED_SIZE} ${SERVED_SIZE}" preserveAspectRatio="xMidYMid slice"`;
  return svg(width, height, `<svg width="${width}" height="${height}" ${view}>${served(name)}</svg>`);
}

/** A picture as SVG in layout points. */
export function picture(name: string) {
  if (!isNamed(name)) return photo(name);
  const [width, height] = SIZES[name];
  return svg(width, height, SCENES[name](width, height));
}

/** "gold_coin@2x.png", with twice as many pixels each way as the app's table has points. */
export function drawFile(file: string) {
  const [, name = '', density = '1'] = /^(.*?)(?:@([123])x)?\.\w+$/.exec(file) ?? [];
  return toPng(picture(name), Number(density));
}
