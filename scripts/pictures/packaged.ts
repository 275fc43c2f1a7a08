/** Draws what is packed with the app: thumbnails of the static host's pictures, local pictures and animations. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { confetti } from '../../service/static/art/achievements.ts';
import { picture } from '../../service/static/art/draw.ts';
import { art, box, disc, fade, glyph, put, shape } from '../../service/static/art/kit.ts';
import { svg, toPng } from '../../service/static/art/png.ts';
import { planet, rocket, rocketFlame, rocketOutline, starPath } from '../../service/static/art/shapes.ts';
import { burst, cornerIntro, cornerLoop, fan } from '../../service/static/motion/achievements.ts';
import { belts } from '../../service/static/motion/belts.ts';
import {
  glitter,
  loaderRocket,
  onboarding,
  sorry,
  splashRocket,
  stardust,
  stoneStar,
} from '../../service/static/motion/packaged.ts';
import { SIZES } from '../../src/img/sizes.ts';

const write = (file: string, data: Uint8Array | string) =>
  writeFileSync(new URL(`../../${file}`, import.meta.url), data);

/** Shown faintly for the moment until the picture is here: all of them together must stay under 300 KB. */
const THUMBNAIL_SIDE = 24;
const thumbnails = 'public/assets/img/thumbnails';
mkdirSync(new URL(`../../${thumbnails}`, import.meta.url), { recursive: true });
for (const [name, [width, height]] of Object.entries(SIZES)) {
  const zoom = Math.min(1, THUMBNAIL_SIDE / Math.max(width, height));
  write(`${thumbnails}/${name}.png`, await toPng(picture(name), zoom));
}

const LOCAL: Record<string, [size: number, body: string, height?: number]> = {
  giving_up_emoji: [186, art('weary-face', 86, 100, 164) + art('sweat-droplets', 158, 36, 52)],
  'icon-crown': [24, art('crown', 12, 12, 24)],
  snackbar_exclamation: [20, disc(10, 10, 10, '#FFFFFF') + glyph('exclamation-mark-bold', 10, 10, 14, '#F8312F')],
  'bg-confetti': [200, confetti(200, 102), 102],
};
for (const [name, [size, body, height = size]] of Object.entries(LOCAL))
  for (const density of [1, 2, 3])
    write(`src/img/${name}${density > 1 ? `@${density}x` : ''}.png`, await toPng(svg(size, height, body), density));

/** Android cuts the app's icon to its own shape: only the middle two thirds of the rocket's picture are sure to be seen. */
const flying = (size: number) => put(rocketFlame() + rocket(), 50 + size / 8, 50 - size / 14, size, { turn: 40 });
const star = (x: number, y: number, r: number) => shape(starPath(x, y, r, 4, 0.24), '#FFE7AE');
const ICONS = {
  'app-icon':
    box(0, 0, 100, 100, 0, fade('#433B6B', '#1D1B33')) +
    star(20, 24, 5) +
    star(31, 10, 2.5) +
    star(88, 38, 2.5) +
    star(80, 72, 4) +
    put(planet('#FF8257', '#CA0B4A'), 14, 92, 62) +
    flying(66),
  'app-icon-rocket': flying(48),
};
for (const [name, body] of Object.entries(ICONS)) write(`src/img/${name}.png`, await toPng(svg(100, 100, body), 10.24));

/** Android takes the outline only, and gives it a colour. */
write(
  'src/img/notification-icon.png',
  await toPng(svg(96, 96, put(rocketOutline('#FFFFFF'), 56, 42, 88, { turn: 40 })), 1),
);

const ANIMATIONS = {
  stardust,
  rocket: splashRocket,
  loader: loaderRocket,
  onboarding,
  glitter,
  sorry,
  stoneStar,
  'goal-fan': () => fan('goal'),
  'goal-burst': () => burst('goal'),
  'project-fan': () => fan('project'),
  'project-burst': () => burst('project'),
  'chapter-fan': () => fan('chapter'),
  'chapter-burst': () => burst('chapter'),
  'corner-intro': cornerIntro,
  'corner-loop': cornerLoop,
  ...belts,
};
for (const [name, make] of Object.entries(ANIMATIONS))
  write(`src/lottie/packaged/${name}.lottie.json`, JSON.stringify(make()));
