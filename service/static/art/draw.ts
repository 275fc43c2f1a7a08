import { type PictureName, SIZES } from '../../../src/img/sizes.ts';
import { svg, toPng } from './png.ts';
import { SCENES } from './scenes/index.ts';
import { SERVED_SIZE, served } from './scenes/served.ts';

const isNamed = (name: string): name is PictureName => Object.hasOwn(SIZES, name);

/** A picture as SVG in layout points. */
export function picture(name: string) {
  if (!isNamed(name)) return svg(SERVED_SIZE, SERVED_SIZE, served(name));
  const [width, height] = SIZES[name];
  return svg(width, height, SCENES[name](width, height));
}

/** "gold_coin@2x.png", with twice as many pixels each way as the app's table has points. */
export function drawFile(file: string) {
  const [, name = '', density = '1'] = /^(.*?)(?:@([123])x)?\.\w+$/.exec(file) ?? [];
  return toPng(picture(name), Number(density));
}
