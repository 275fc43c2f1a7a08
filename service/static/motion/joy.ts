/*
 * Holds the cuts for rewards and moods: stars with a face, bursts, a glow, twinkles and falling
 * coins. Most pieces come from small tables of place and start frame that are mapped to layers, so
 * a row shifts all keys of its piece together. A property keeps its first key's value until that
 * frame, which is why late pieces start out transparent, tiny or outside the picture.
 */
import { CLRS as C } from '../../../src/theme/clrs.ts';
import { art, box, dice, disc, line, oval, polygon, put, ring, shape } from '../art/kit.ts';
import { coin, INK, METALS, starPath } from '../art/shapes.ts';
import { type Cut, flash } from './cut.ts';
import type { Layer } from './film.ts';

/**
 * Both stars have the same outline, but the dark one below has a line of 15 and the light one a
 * line of 8. Half of the difference, 3.5, stays visible as a dark rim, so the order of the two
 * matters.
 */
const body = (metal: keyof typeof METALS) => {
  const { base, dark } = METALS[metal];
  const path = starPath(50, 53, 40, 5, 0.56);
  return (
    shape(path, dark, { line: dark, width: 15 }) +
    shape(path, base, { line: base, width: 8 }) +
    oval(33, 37, 6, 3, '#FFFFFF', { alpha: 0.8 })
  );
};
const heart = (x: number, y: number, size: number) => art('red-heart', x, y, size);

/**
 * The star sways once a round and swells twice, at frames 10 and 30. Each heart rises 56 points in
 * 24 frames, and the alpha key with `jump` hides it until its start; without that key it would
 * wait in view at a fifth of its size. The last one starts at 34 and is gone at 58, before the
 * round of 60 closes.
 */
const loveStar: Cut = {
  frames: 60,
  drawnFor: 240,
  layers: [
    {
      name: 'star',
      art: put(
        body('gold') +
          heart(38, 50, 19) +
          heart(62, 50, 19) +
          shape('M40 62Q50 76 60 62Z', INK) +
          shape('M44.500 67Q50 71.500 55.500 67Q50 64 44.500 67Z', '#FF8A80'),
        0,
        0,
        190,
      ),
      at: [120, 124],
      size: [
        [0, 1],
        [10, 1.09],
        [20, 1],
        [30, 1.09],
        [40, 1],
        [60, 1],
      ],
      turn: [
        [0, -5],
        [30, 5],
        [60, -5],
      ],
    },
    ...[
      [40, 92, 6],
      [196, 84, 20],
      [118, 40, 34],
    ].map(
      ([x = 0, y = 0, t = 0]): Layer => ({
        name: 'heart',
        art: heart(0, 0, 34),
        at: [
          [t, [x, y + 26]],
          [t + 24, [x, y - 30], 'even'],
        ],
        size: [
          [t, 0.2, 'pop'],
          [t + 10, 1],
        ],
        alpha: [
          [0, 0, 'jump'],
          [t, 1],
          [t + 14, 1],
          [t + 24, 0],
        ],
      }),
    ),
  ],
};

/**
 * The star sinks 8 points by frame 38 and is pressed a little flat there, wider and lower. A tear
 * grows for 8 frames, falls faster and faster for 26 and has faded at its start plus 27: the
 * second one, from 40, is gone at 67 of 75.
 */
const sadStar: Cut = {
  frames: 75,
  drawnFor: 240,
  layers: [
    {
      name: 'star',
      art: put(
        body('silver') +
          disc(39, 52, 5, INK) +
          disc(61, 52, 5, INK) +
          disc(40.5, 50.5, 1.6, '#FFFFFF') +
          disc(62.5, 50.5, 1.6, '#FFFFFF') +
          line('M31 44L42 40M69 44L58 40', INK, 3) +
          line('M42 69Q50 60 58 69', INK, 3.5),
        0,
        0,
        190,
      ),
      at: [
        [0, [120, 122]],
        [38, [120, 130]],
        [75, [120, 122]],
      ],
      turn: [
        [0, 3],
        [38, -4],
        [75, 3],
      ],
      size: [
        [0, 1],
        [38, [1.02, 0.97]],
        [75, 1],
      ],
    },
    ...[
      [96, 10],
      [144, 40],
    ].map(
      ([x = 0, t = 0]): Layer => ({
        name: 'tear',
        art: shape('M0 -12C6 -3 9 1 9 6A9 9 0 0 1 -9 6C-9 1 -6 -3 0 -12Z', C.BLUE_3),
        at: [
          [t, [x, 140], 'in'],
          [t + 26, [x, 206]],
        ],
        size: [
          [t, 0.1],
          [t + 8, 1],
        ],
        alpha: [
          [0, 0, 'jump'],
          [t, 1],
          [t + 20, 1],
          [t + 27, 0],
        ],
      }),
    ),
  ],
};

const PAPERS = [C.YELLOW_4, C.BLUE_4, C.PURPLE_4, C.GREEN_4, C.ORANGE_4, '#F8312F'];
/**
 * Colour goes by the remainder of 6 and form by that of 4, so a pair of both comes back only after
 * 12 papers.
 */
const paper = (i: number) => {
  const color = PAPERS[i % PAPERS.length] ?? C.YELLOW_4;
  return (
    [
      box(-9, -5, 18, 10, 2, color),
      disc(0, 0, 7, color),
      shape(starPath(0, 0, 11, 5, 0.5), color),
      line('M-9 0Q-4 -9 0 0T9 0', color, 5),
    ][i % 4] ?? ''
  );
};

/** Papers fly by the handful: three of these play at once, and each layer costs a cheap phone as much as a paper. */
const popConfetti: Cut = {
  frames: 45,
  drawnFor: 500,
  // A function, so the drawing is made when the animation is asked for, with a fresh `dice` each
  // time. The rolls are taken in the order of the code; a roll added or moved changes the papers
  // after it.
  layers: () => {
    const roll = dice(42);
    const [handfuls, papers] = [5, 6];
    const flying = (i: number) => {
      // Thirty papers stand about 0.209 radians apart. A shift of at most 0.1 either way loosens
      // the ring without letting neighbours change places.
      const angle = (i / (handfuls * papers)) * 2 * Math.PI + roll(-0.1, 0.1);
      // Every third paper stays near the middle, the others fly far. The outer limit of 230 keeps
      // their centres within the 250 points from the middle to the edge.
      const far = i % 3 ? roll(130, 230) : roll(50, 130);
      const place = `translate(${Math.cos(angle) * far} ${Math.sin(angle) * far})`;
      return `<g transform="${place} rotate(${roll(0, 360)}) scale(${roll(1, 1.5)})">${paper(i)}</g>`;
    };
    // A handful is one layer, and its papers are taken five apart: hand 1 holds 1, 6, 11, 16, 21
    // and 26, which lie 60 degrees from each other. So each layer spreads to all sides as it
    // grows, and the later full size of each next hand, 16, 18, 20 and so on, keeps them from
    // looking like one stiff picture.
    return Array.from({ length: handfuls }, (_, hand): Layer => {
      const way = hand % 2 ? 1 : -1;
      return {
        name: 'papers',
        art: Array.from({ length: papers }, (_, i) => flying(i * handfuls + hand)).join(''),
        at: [
          [0, [250, 250], 'even'],
          [18, [250, 250], 'in'],
          [44, [250 + way * 12, 250 + roll(30, 70)]],
        ],
        turn: [
          [0, 0, 'out'],
          [44, way * roll(20, 50)],
        ],
        size: [
          [0, 0.05, 'out'],
          [16 + 2 * hand, 1],
          [44, 1.04],
        ],
        alpha: [
          [28, 1],
          [44, 0],
        ],
      };
    });
  },
};

/**
 * The ring with radius 1 serves as twelve directions, which are multiplied by 12 for the start and
 * by 62 or 82 for the end. Six colours are an even number, so stars get the even places of
 * `PAPERS` and dots the odd ones. By frame 29 the ring has faded and the sparks have shrunk to
 * nothing.
 */
const progressBurst: Cut = {
  frames: 30,
  drawnFor: 192,
  layers: [
    {
      name: 'ring',
      art: disc(0, 0, 40, 'none', { line: C.YELLOW_4, width: 9 }),
      at: [96, 96],
      size: [
        [0, 0.1, 'out'],
        [18, 1.7],
      ],
      alpha: [
        [6, 1],
        [20, 0],
      ],
    },
    ...ring(12, 0, 0, 1).map(
      ([x, y], i): Layer => ({
        name: 'spark',
        art:
          i % 2
            ? disc(0, 0, 5, PAPERS[i % 6] ?? C.BLUE_4)
            : shape(starPath(0, 0, 11, 4, 0.34), PAPERS[i % 6] ?? C.BLUE_4),
        at: [
          [2, [96 + x * 12, 96 + y * 12], 'out'],
          [28, [96 + x * (i % 2 ? 62 : 82), 96 + y * (i % 2 ? 62 : 82)]],
        ],
        size: [
          [2, 0],
          [10, 1.2],
          [29, 0],
        ],
        turn: [
          [0, 0],
          [29, 120],
        ],
      }),
    ),
  ],
};

/**
 * Each ray is a triangle from the middle to a corner of the ring and on along the edge to the next
 * corner. With 12 corners and a share of 0.5, rays and gaps are both 15 degrees wide.
 */
const rays = (count: number, r: number, share: number) =>
  ring(count, 0, 0, r)
    .map(([x, y], i, all) => {
      const [u, v] = all[(i + 1) % count] ?? [0, 0];
      return shape(
        polygon([
          [0, 0],
          [x, y],
          [x + (u - x) * share, y + (v - y) * share],
        ]),
        C.YELLOW_3,
        { alpha: 0.55 },
      );
    })
    .join('');

/**
 * The fan turns 60 degrees, two of its steps of 30, and at an even pace, so the end of the round
 * can't be seen. Another number of rays needs a turn that fits it. Glow and heart breathe against
 * each other: one is largest at frame 60, the other smallest.
 */
const orangeGlowFan: Cut = {
  frames: 120,
  drawnFor: 220,
  layers: [
    {
      name: 'glow',
      art: disc(0, 0, 84, C.ORANGE_2, { alpha: 0.35 }) + disc(0, 0, 66, C.ORANGE_3, { alpha: 0.35 }),
      at: [110, 110],
      size: [
        [0, 1],
        [60, 1.12],
        [120, 1],
      ],
    },
    // A twelfth of a turn later the fan looks the same.
    {
      name: 'fan',
      art: rays(12, 108, 0.5),
      at: [110, 110],
      turn: [
        [0, 0, 'even'],
        [120, 60],
      ],
    },
    {
      name: 'heart',
      art: disc(0, 0, 46, C.YELLOW_2, { alpha: 0.7 }),
      at: [110, 110],
      size: [
        [0, 1.1],
        [60, 1],
        [120, 1.1],
      ],
    },
  ],
};

/**
 * The rows give place, start frame and size. The 90 passed to `flash` must equal the frames of the
 * cut, since a twinkle may run over the end: the one from 62 lasts until 96, which is frame 6, and
 * so has a size of about 0.35 at both 0 and 90. A quarter turn brings a star with four points back
 * to its own look.
 */
const rewardBelt: Cut = {
  frames: 90,
  drawnFor: 540,
  layers: [
    [70, 230, 0, 46],
    [190, 168, 34, 34],
    [330, 190, 12, 40],
    [470, 236, 52, 46],
    [270, 330, 24, 54],
    [150, 470, 62, 36],
    [396, 468, 42, 40],
  ].map(
    ([x = 0, y = 0, t = 0, size = 30]): Layer => ({
      name: 'twinkle',
      art: shape(starPath(0, 0, size, 4, 0.22), C.YELLOW_3) + shape(starPath(0, 0, size * 0.72, 4, 0.2), '#FFFFFF'),
      at: [x, y],
      size: flash(t, 34, 90),
      turn: [
        [0, 0, 'even'],
        [90, 90],
      ],
    }),
  ),
};

/**
 * A coin waits above the top edge at y -14, lands at 58 after 11 frames, bounces up to 46 and
 * rests from its start plus 21. The last one starts at 19 and rests at 40, within the 42 frames.
 * Squeezing only the width, to 0.3 and then 0.5, makes the flat drawing seem to spin.
 */
const coinsFall: Cut = {
  frames: 42,
  drawnFor: 72,
  layers: [
    [18, 0, 20],
    [50, 5, 22],
    [34, 10, 24],
    [12, 16, 18],
    [58, 19, 19],
  ].map(
    ([x = 0, t = 0, size = 20], i): Layer => ({
      name: 'coin',
      art: put(coin(i % 2 ? 'silver' : 'gold'), 0, 0, size),
      at: [
        [t, [x, -14], 'in'],
        [t + 11, [x, 58], 'out'],
        [t + 16, [x, 46], 'in'],
        [t + 21, [x, 58]],
      ],
      size: [
        [t, 1],
        [t + 5, [0.3, 1]],
        [t + 11, 1],
        [t + 16, [0.5, 1]],
        [t + 21, 1],
      ],
    }),
  ),
};

export const joy = {
  love_star: loveStar,
  sad_star: sadStar,
  pop_confetti: popConfetti,
  progress_burst: progressBurst,
  orange_glow_fan: orangeGlowFan,
  reward_belt: rewardBelt,
  numdojo_coins_fall: coinsFall,
};
