/** Writes what follows from the table of sizes: the constants that screens import, and the phone's thumbnails. */
import { writeFileSync } from 'node:fs';
import { type PictureName, SIZES } from '../../src/img/sizes.ts';

/**
 * The order of the keys in `SIZES` is the order of the lines in both written files.
 */
const names = Object.keys(SIZES) as PictureName[];
const note = '// Written by scripts/pictures/catalogue.ts from sizes.ts.\n';
const write = (file: string, text: string) => writeFileSync(new URL(`../../src/img/${file}`, import.meta.url), text);

write(
  'index.ts',
  `${note}import { pictures } from './pictures';

${names.map((name) => `export const ${name.toUpperCase()}_IMG = pictures.${name};`).join('\n')}
`,
);
// A literal path for each `require`, as the bundler resolves paths without running the code; the
// function around it puts off the loading until a thumbnail is asked for.
write(
  'thumbnail.ts',
  `${note}import type { PictureName } from './sizes';

const FILES: Record<PictureName, () => number> = {
${names.map((name) => `  ${name}: () => require('../../public/assets/img/thumbnails/${name}.png'),`).join('\n')}
};

export const thumbnail = (name: PictureName) => FILES[name]();
`,
);
