/** What a child has achieved, drawn by the app itself: for the page, and for the picture that the family sends. */
import { WORDMARK } from '../../../src/img/wordmark.ts';
import { CLRS as C } from '../../../src/theme/clrs.ts';
import { art, box, dice, disc, line, mix, put, ring, shape } from './kit.ts';
import { INK, starPath } from './shapes.ts';

export type Drawing = readonly [width: number, height: number, body: string];

/** Each kind has its colour, in drawings and animations alike. */
export const HUES = {
  goal: { base: C.ORANGE_4, dark: C.ORANGE_5, light: C.ORANGE_1 },
  project: { base: C.PURPLE_4, dark: C.PURPLE_5, light: C.PURPLE_1 },
  chapter: { base: C.BLUE_4, dark: C.BLUE_5, light: C.BLUE_1 },
};
export type Kind = keyof typeof HUES;

const INSIDE = {
  goal: art('bullseye', 50, 50, 58),
  project: art('laptop', 50, 53, 54) + art('rocket', 52, 43, 25),
  chapter: art('open-book', 50, 55, 50) + art('star', 50, 33, 24),
};
const EMBLEMS = { goal: 'bullseye', project: 'laptop', chapter: 'open-book' };

const scallops = (y: number, color: string) =>
  disc(50, y, 42, color) +
  ring(16, 50, y, 41)
    .map(([x, v]) => disc(x, v, 8, color))
    .join('');

/** A round seal, 100 points wide. */
const seal = (kind: Kind) => {
  const { base, dark, light } = HUES[kind];
  return (
    scallops(51, dark) +
    scallops(48.5, base) +
    disc(50, 48.5, 38, C.WHITE) +
    disc(50, 48.5, 34, light) +
    put(INSIDE[kind], 50, 48.5, 100)
  );
};

/** The same with two ribbons. */
function rosette(kind: Kind) {
  const { dark } = HUES[kind];
  const ribbon = (turn: number, color: string) =>
    `<g transform="rotate(${turn} 50 40)">${shape('M38 60H62V103L50 94L38 103Z', color)}</g>`;
  return ribbon(22, dark) + ribbon(-22, mix(dark, '#000000', 0.15)) + put(seal(kind), 50, 41, 82);
}

/** Says whose picture it is: most who get it have never heard of the app. */
const top = (kind: Kind): Drawing => [
  112,
  28,
  box(0, 0, 112, 28, 14, C.WHITE) +
    art(EMBLEMS[kind], 17, 14, 17) +
    `<g transform="translate(32 6.5) scale(${66 / 2188})">${shape(WORDMARK, INK)}</g>`,
];

/** A tick of 32 points on whatever ground. */
export const TICK = line('M10.5 15.5L14.5 19.5L22 11.5', C.WHITE, 3.2);
export const COIN = disc(16, 16, 16, C.WHITE) + disc(16, 17, 13, C.GREEN_5) + disc(16, 15.5, 12.5, C.GREEN_4);
const FLOWER =
  ring(12, 16, 16, 12.5)
    .map(([x, y]) => disc(x, y, 3.5, C.WHITE))
    .join('') +
  disc(16, 16, 13, C.WHITE) +
  disc(16, 16.7, 11.8, C.GREEN_5) +
  disc(16, 15.5, 11.5, C.GREEN_4);

export const DRAWINGS: Record<string, Drawing> = {
  GoalBadge: [100, 100, seal('goal')],
  ProjectBadge: [100, 100, seal('project')],
  ChapterBadge: [100, 100, seal('chapter')],
  GoalCardBadge: [100, 100, rosette('goal')],
  ProjectCardBadge: [100, 100, rosette('project')],
  ChapterCardBadge: [100, 100, rosette('chapter')],
  GoalCardTop: top('goal'),
  ProjectCardTop: top('project'),
  ChapterCardTop: top('chapter'),
  ProjectMark: [32, 32, COIN + TICK],
  ChapterMark: [32, 32, FLOWER + TICK],
};

/** Strewn around the card's badge, thicker beside it than above. */
export function confetti(width: number, height: number) {
  const roll = dice(3);
  const colors = [C.YELLOW_4, C.BLUE_4, C.PURPLE_4, C.GREEN_4, C.ORANGE_4];
  return Array.from({ length: 44 }, (_, i) => {
    const angle = (i / 44) * 2 * Math.PI + roll(-0.12, 0.12);
    const far = roll(0.62, 0.94);
    const [x, y] = [width / 2 + Math.cos(angle) * far * (width / 2), height / 2 + Math.sin(angle) * far * (height / 2)];
    const color = colors[i % colors.length] ?? C.YELLOW_4;
    const papers = [box(-4, -2, 8, 4, 1, color), disc(0, 0, 2.4, color), line('M-5 0Q-2.5 -5 0 0T5 0', color, 2)];
    return `<g transform="translate(${x} ${y}) rotate(${roll(0, 360)})">${i % 4 ? papers[i % 3] : shape(starPath(0, 0, 5, 5, 0.5), color)}</g>`;
  }).join('');
}
