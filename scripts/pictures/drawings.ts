/** Writes the art kit's drawings as components that the app draws at any size. */
import { writeFileSync } from 'node:fs';
import { DRAWINGS, type Drawing } from '../../service/static/art/achievements.ts';
import { type Curve, type Piece, pieces } from '../../service/static/motion/outline.ts';

/**
 * Two decimals at most; going back through `Number` drops idle zeros, so 1.50 is written as 1.5.
 */
const round = (n: number) => Number(n.toFixed(2));
/**
 * A missing offset counts as 0: `[10, 20]` and `[1.234]` give `11.23 20`.
 */
const sum = (a: number[] = [], b: number[] = []) => a.map((n, i) => round(n + (b[i] ?? 0))).join(' ');
const isStraight = (...bends: (number[] | undefined)[]) => bends.flat().every((n) => !n);

/**
 * The bends in `o` and `i` are offsets from their own points, while the path's commands take
 * absolute places: hence the sums. A step leaves by `o` of its first point and arrives by `i` of
 * its second.
 */
function pathOf({ v, i, o, c }: Curve) {
  const steps = v.slice(1).map((point, n) => [n, n + 1, point] as const);
  // `Z` alone would close the shape with a straight line and lose a bend in the last step.
  if (c && v[0]) steps.push([v.length - 1, 0, v[0]]);
  const drawn = steps.map(([from, to, point]) =>
    isStraight(o[from], i[to]) ? `L${sum(point)}` : `C${sum(v[from], o[from])} ${sum(point, i[to])} ${sum(point)}`,
  );
  return `M${sum(v[0])}${drawn.join('')}${c ? 'Z' : ''}`;
}

const lookOf = ({ fill, line, width, alpha, isEvenOdd }: Piece) => ({
  fill: fill ?? 'none',
  ...(line && { stroke: line, strokeWidth: round(width), strokeLinecap: 'round', strokeLinejoin: 'round' }),
  ...(alpha < 1 && { opacity: round(alpha) }),
  ...(isEvenOdd && { fillRule: 'evenodd' }),
});

/** Neighbours that look the same are one path. */
function pathsOf(body: string) {
  const paths: { d: string; look: string }[] = [];
  for (const piece of pieces(body)) {
    const look = Object.entries(lookOf(piece))
      .map(([name, value]) => `    ${name}: ${typeof value === 'number' ? value : `'${value}'`},\n`)
      .join('');
    const d = piece.curves.map(pathOf).join('');
    const last = paths.at(-1);
    // Joined pieces are painted as one: an overlap of see-through pieces would lose its darker
    // tone, and under the even-odd rule it would become a hole. Comparing with the last path only
    // keeps the order of painting.
    if (last?.look === look && !piece.isEvenOdd && piece.alpha === 1) last.d += d;
    else paths.push({ d, look });
  }
  return paths.map(({ d, look }) => `  {\n    d: '${d}',\n${look}  },\n`).join('');
}

const written = Object.entries(DRAWINGS).map(
  ([name, [width, height, body]]: [string, Drawing]) =>
    `export const ${name} = svgPicture(${width}, ${height}, [\n${pathsOf(body)}]);\n`,
);
writeFileSync(
  new URL('../../src/screens/achievement/drawings.ts', import.meta.url),
  `// Written by scripts/pictures/drawings.ts.\nimport { svgPicture } from '../../components/svgPicture';\n\n${written.join('')}`,
);
