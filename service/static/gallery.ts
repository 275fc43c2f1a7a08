/** All pictures and animations on one page, by family, each at the size that the app's tables give it. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { type PictureName, SIZES } from '../../src/img/sizes.ts';
import { ANIMATION_SIZES, type AnimationName } from '../../src/lottie/sizes.ts';
import { file } from '../core/answers.ts';
import { FAMILIES } from './art/scenes/index.ts';
import { belts } from './motion/belts.ts';
import { MOVING } from './motion/index.ts';
import * as packaged from './motion/packaged.ts';

/**
 * staticFile strips forty hex digits and two underscores before it looks at the name, so these
 * digits only have to fit that pattern.
 */
const FOLDER = `/static/pendra/shell/${'0'.repeat(40)}__`;
/** Large animations are drawn at this width: one measures 6000 points. */
const WIDEST = 240;

const figure = (name: string, width: number, height: number, inside: string) =>
  `<figure>${inside}<figcaption>${name}<br>${width} × ${height}</figcaption></figure>`;

const still = (name: string) => {
  // The cast hides unknown names from the compiler: one that is absent from SIZES throws here.
  const [width, height] = SIZES[name as PictureName];
  const set = [1, 2, 3].map((n) => `${FOLDER}${name}${n > 1 ? `@${n}x` : ''}.png ${n}x`).join(', ');
  return figure(name, width, height, `<img loading="lazy" alt="" width="${width}" height="${height}" srcset="${set}">`);
};

/**
 * The third argument is a whole attribute: data-path for a file to fetch, data-name for an
 * animation embedded in the page. The script at the end of the page tells them apart by it.
 */
const moving = (name: string, [width, height]: readonly [number, number], from: string) => {
  // Only the box shrinks, in proportion; the caption keeps the real size. 480 by 240 is shown as
  // 240 by 120.
  const shown = Math.min(width, WIDEST);
  return figure(
    name,
    width,
    height,
    `<div ${from} style="width:${shown}px;height:${(shown * height) / width}px"></div>`,
  );
};

/** Rows of like height leave no holes. */
const byHeight = (scenes: object) => {
  const high = (name: string) => SIZES[name as PictureName][1];
  // Object.keys makes a new array, so sorting in place leaves the scenes' own order alone.
  return Object.keys(scenes).sort((a, b) => high(a) - high(b));
};

/**
 * The title doubles as the class. "moving space" would give two classes, so the style for
 * section.space applies to it as well.
 */
const section = (title: string, figures: string[]) =>
  `<h2>${title} <small>${figures.length}</small></h2><section class="${title}">${figures.join('')}</section>`;

export function gallery() {
  // An ES module has no require of its own; this one finds the player wherever the package is
  // installed.
  const require = createRequire(import.meta.url);
  const player = readFileSync(require.resolve('lottie-web/build/player/lottie_light.min.js'), 'utf8');
  // Calls every maker once, up front, because the result is needed twice: its w and h for the
  // figure and the whole of it as JSON for the script. If two names are equal, the one in belts
  // wins.
  const inside = Object.entries({ ...packaged, ...belts }).map(([name, make]) => [name, make()] as const);
  // The player is placed in the page before the script that uses its global lottie. With no-store
  // the browser asks for the page anew each time, so changed drawings and sizes show on reload.
  return file(
    'text/html; charset=utf-8',
    `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<title>Pictures and animations</title>
<style>
  body { margin: 24px; font: 14px/1.3 system-ui, sans-serif; color: #2b2b2b; background: #f3efe6 }
  section { display: flex; flex-wrap: wrap; align-items: end; gap: 14px; padding: 16px; border-radius: 16px; background: #dfe6f2 }
  section.space, section.packaged { background: #8c9cc4 }
  figure { margin: 0 }
  img, figure > div { display: block }
  figcaption { min-width: 64px; font-size: 8px; opacity: .7 }
  small { opacity: .5 }
</style>
<h1>Pictures and animations</h1>
${Object.entries(FAMILIES)
  .map(([title, scenes]) => section(title, byHeight(scenes).map(still)))
  .join('')}
${Object.entries(MOVING)
  .map(([title, cuts]) =>
    section(
      `moving ${title}`,
      Object.keys(cuts).map((name) =>
        moving(name, ANIMATION_SIZES[name as AnimationName], `data-path="${FOLDER}${name}.json"`),
      ),
    ),
  )
  .join('')}
${section(
  'packaged',
  inside.map(([name, { w, h }]) => moving(name, [w, h], `data-name="${name}"`)),
)}
<script>${player}</script>
<script>
  const inside = ${JSON.stringify(Object.fromEntries(inside))};
  for (const container of document.querySelectorAll('figure > div')) {
    const { path, name } = container.dataset;
    lottie.loadAnimation({ container, loop: true, autoplay: true, ...(path ? { path } : { animationData: inside[name] }) });
  }
</script>
</html>`,
    { 'cache-control': 'no-store' },
  );
}
