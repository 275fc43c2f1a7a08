/*
 * Draws the icons named on the command line, 14 to a row with captions, into one PNG. A name whose
 * drawing throws becomes red question marks, and the rest still appear.
 */
import { writeFileSync } from 'node:fs';
import { art, box, words } from './kit.ts';
import { svg, toPng } from './png.ts';

const names = process.argv.slice(2);
let b = box(0, 0, 1500, 1500, 0, '#FFFFFF');
names.forEach((n, i) => {
  const x = 60 + (i % 14) * 106,
    y = 50 + Math.floor(i / 14) * 112;
  try {
    b += art(n, x, y, 80);
  } catch {
    b += words('??', x, y, { size: 20, color: '#f00000' });
  }
  b += words(n.slice(0, 18), x, y + 52, { size: 9, color: '#2B2B2B', weight: 500 });
});
writeFileSync('/tmp/illustrator/icons.png', await toPng(svg(1500, Math.ceil(names.length / 14) * 112 + 10, b), 1));
