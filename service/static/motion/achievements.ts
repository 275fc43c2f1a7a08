/** What moves on the page of an achievement. */
import { CLRS as C } from '../../../src/theme/clrs.ts';
import { COIN, HUES, type Kind, TICK } from '../art/achievements.ts';
import { art, box, dice, disc, glyph, line, ring, shape } from '../art/kit.ts';
import { starPath } from '../art/shapes.ts';
import { flash } from './cut.ts';
import { film, type Layer } from './film.ts';

/** Light that turns behind the badge, clear of the title, and glints around it. A ray's turn later it looks the same: 4 seconds. */
export function fan(kind: Kind) {
  const { base, light } = HUES[kind];
  const [frames, size] = [240, 200];
  const beams = (r: number) => {
    // 24 points lie 15 degrees apart and are taken in pairs, which makes 12 rays with gaps as wide
    // as themselves. The picture therefore repeats every 30 degrees.
    const edge = ring(24, 0, 0, r, 7.5);
    // Even points add nothing; each odd one closes a triangle with the point before it and the
    // centre, so i - 1 is never below zero.
    const each = edge.map(([x, y], i) => (i % 2 ? `M0 0L${edge[i - 1]?.join(' ')}L${x} ${y}Z` : ''));
    return shape(each.join(''), base, { alpha: 0.1 });
  };
  // The film loops without a jump because 60 degrees is two whole repeats of the rays and the glow
  // ends at the size it began with. Four sets of rays of shrinking length lie on each other, so
  // the light is strongest inside and fades in steps from radius 76 to 85.
  return film({ name: `${kind} fan`, width: size, height: size, frames, rate: 60 }, [
    {
      name: 'rays',
      art: [85, 82, 79, 76].map(beams).join(''),
      at: [100, 100],
      turn: [
        [0, 0, 'even'],
        [frames, 60],
      ],
    },
    {
      name: 'glow',
      art: disc(0, 0, 66, light, { alpha: 0.75 }),
      at: [100, 100],
      size: [
        [0, 1],
        [frames / 2, 1.08],
        [frames, 1],
      ],
    },
    ...ring(4, 100, 100, 76, 20).map(
      (at, i): Layer => ({
        name: 'glint',
        art: shape(starPath(0, 0, i % 2 ? 9 : 6, 4, 0.26), i % 2 ? C.YELLOW_4 : base),
        at,
        size: flash(i * 60, 90, frames),
      }),
    ),
  ]);
}

const PAPERS = [C.YELLOW_4, C.BLUE_4, C.PURPLE_4, C.GREEN_4, C.ORANGE_4];
const paper = (i: number) => {
  const color = PAPERS[i % PAPERS.length] ?? C.YELLOW_4;
  // Colour goes by fives and shape by threes, so a pair comes back only after 15 papers.
  return [box(-7, -4, 14, 8, 2, color), disc(0, 0, 5, color), line('M-8 0Q-4 -8 0 0T8 0', color, 4)][i % 3] ?? '';
};
/** What flies among the papers tells what was achieved. */
const TOKENS = {
  goal: [art('star', 0, 0, 26), shape(starPath(0, 0, 11, 5, 0.5), C.ORANGE_4)],
  project: [glyph('code-bold', 0, 0, 26, C.PURPLE_5), glyph('brackets-curly-bold', 0, 0, 24, C.BLUE_5)],
  chapter: [art('star', 0, 0, 24), art('bookmark', 0, 0, 24)],
};

/** Behind the texts, from the badge to all sides and down; over before the next text comes. 1.1 seconds. */
export function burst(kind: Kind) {
  const roll = dice({ goal: 5, project: 11, chapter: 17 }[kind]);
  // 66 frames at 60 a second make the 1.1 seconds. The start, x 195, is the middle of the width,
  // and y 120 lies in the upper part of the 490 high field, which leaves room to fall.
  const [frames, count, x, y] = [66, 26, 195, 120];
  return film({ name: `${kind} burst`, width: 390, height: 490, frames, rate: 60 }, [
    ...Array.from({ length: count }, (_, i): Layer => {
      // Neighbours are about 0.24 radians apart and stray by at most 0.1 each, so they never
      // change places and no side stays empty.
      const angle = (i / count) * 2 * Math.PI + roll(-0.1, 0.1);
      // Near and far papers alternate, so they fill the area instead of forming a ring.
      const far = i % 2 ? roll(120, 185) : roll(70, 120);
      const [u, v] = [x + Math.cos(angle) * far, y + Math.sin(angle) * far * 0.9];
      const full = roll(0.9, 1.3);
      // Used only when i is a multiple of 4, where the index is 0 or 1 by turns. For other numbers
      // it is a fraction and yields undefined, but then the art below takes a paper.
      const token = TOKENS[kind][(i / 4) % 2];
      // Papers shoot out until frame 30 and then sink with a slight drift. They have shrunk to
      // nothing by the last frame, so none is left behind. Tokens turn by 50 degrees at most,
      // which keeps them readable, while papers may spin a full round.
      return {
        name: 'paper',
        art: i % 4 ? paper(i) : token,
        at: [
          [0, [x, y], 'out'],
          [30, [u, v], 'in'],
          [frames, [u + roll(-20, 20), v + roll(50, 110)]],
        ],
        turn: [
          [0, 0, 'even'],
          [frames, i % 4 ? roll(-360, 360) : roll(-50, 50)],
        ],
        size: [
          [0, 0, 'out'],
          [14, full],
          [44, full],
          [frames, 0],
        ],
      };
    }),
  ]);
}

/**
 * Shared by both films, which place it at the same spot. The intro ends with coin and tick at size
 * 1 and the loop starts there, so one can follow the other without a jump; keep those sizes equal.
 */
const coin: Layer = { name: 'coin', art: COIN, pin: [16, 16] };

/** The coin drops onto the badge, and is ticked. Half a second. */
export const cornerIntro = () =>
  film({ name: 'corner intro', width: 40, height: 40, frames: 36, rate: 60 }, [
    {
      ...coin,
      at: [20, 20],
      size: [
        [0, 0, 'pop'],
        [20, 1.1],
        [36, 1],
      ],
    },
    {
      name: 'tick',
      art: TICK,
      pin: [16, 16],
      at: [20, 20],
      drawn: [
        [14, 0, 'out'],
        [32, 1],
      ],
      alpha: [
        [0, 0, 'jump'],
        [14, 1],
      ],
    },
  ]);

/** Now and then it nods, and light runs over it. 3 seconds. */
export const cornerLoop = () =>
  film({ name: 'corner loop', width: 40, height: 40, frames: 180, rate: 60 }, [
    {
      ...coin,
      at: [20, 20],
      size: [
        [0, 1],
        [90, 1],
        [102, 1.1],
        [118, 1],
        [180, 1],
      ],
    },
    {
      name: 'tick',
      art: TICK,
      pin: [16, 16],
      at: [20, 20],
      size: [
        [0, 1],
        [90, 1],
        [102, 1.15],
        [118, 1],
        [180, 1],
      ],
    },
    {
      name: 'glint',
      art: shape(starPath(0, 0, 7, 4, 0.24), C.WHITE),
      at: [29, 11],
      size: flash(96, 48, 180),
      turn: [
        [96, 0],
        [144, 60],
      ],
    },
  ]);
