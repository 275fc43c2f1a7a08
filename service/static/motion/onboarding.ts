/*
 * Builds one film for three pages, in which a child in a space suit is carried by a rocket from
 * planet to planet. Everything hangs on two tables of frames, one for the pages and one for the
 * flights between them. Each page has an empty world layer that grows, rests and shrinks, and the
 * planet and things of that page are attached to it and move along. Child, rocket and wind are
 * attached to no world; their keys are worked out from the flights, so they meet only because they
 * share those frames.
 */
import { CLRS as C } from '../../../src/theme/clrs.ts';
import { box, disc, glyph, line, oval, put, ring, shape } from '../art/kit.ts';
import { astronaut, INK, planet, star } from '../art/shapes.ts';
import { sum } from './cut.ts';
import { film, type Key, type Layer, type Value } from './film.ts';
import { flyingRocket } from './rocket.ts';

type Spot = readonly [number, number];
/**
 * Both the pin of each world and its place while its page is shown. As the two are equal and the
 * size is then 1, whatever is attached to a world can be laid out in the film's own coordinates.
 */
const MIDDLE: Spot = [355, 450];
/**
 * Holds the first value from the start and the last one to the end. For the child's size it adds
 * frame 0 with the squashed value and frame 204 with 1. The given keys must lie between the two
 * frames in rising order; an empty list gives 0 at both ends.
 */
const between = (from: number, to: number, keys: readonly Key[]): Key[] => [
  [from, keys[0]?.[1] ?? 0],
  ...keys,
  [to, keys.at(-1)?.[1] ?? 0],
];

/** The frames of each page, and those of the rocket's flights between them. */
const SCENES = [
  [0, 24],
  [77, 120],
  [156, 204],
] as const;
/**
 * Each flight starts on the last frame of one page and ends on the first of the next, so both
 * tables have to be changed together.
 */
const FLIGHTS = [
  [24, 77],
  [120, 156],
] as const;

/** Three planets, one for each page. */
export function onboarding() {
  // One more than the film's 204, because frame 204 itself still counts as a key that may be kept.
  const frames = 205;
  // A planet comes out of the distance and goes back there: one that slid away would be cut at the film's edge.
  const worlds = SCENES.map(([first, last]): Layer => {
    // Keys outside the film are dropped. Page one would start at -30 and so begins at full size on
    // frame 0; the last page would leave at 234 and so stays to the end. The middle page keeps its
    // four keys: 47, 77, 120 and 150.
    const pass = (far: Value, near: Value, gone: Value): Key[] =>
      (
        [
          [first - 30, far],
          [first, near],
          [last, near],
          [last + 30, gone],
        ] as Key[]
      ).filter(([frame]) => frame >= 0 && frame < frames);
    return { name: 'world', pin: MIDDLE, at: pass([640, 300], MIDDLE, [70, 300]), size: pass(0, 1, 0) };
  });
  const ground = (page: number, base: string, dark: string, halo?: string): Layer => ({
    name: 'planet',
    on: worlds[page],
    art: put(planet(base, dark, halo), 355, 576, 420),
  });
  /** Comes out of the planet when its page starts. */
  const thing = (page: number, art: string, [x, y]: Spot, at: number, sway = 10): Layer => ({
    name: 'thing',
    on: worlds[page],
    art,
    at: [
      [at, [355, 400], 'out'],
      [at + 14, [355 + x, y]],
      [at + 30, [355 + x, y - sway]],
      [at + 46, [355 + x, y]],
    ],
    size: [
      [at, 0, 'pop'],
      [at + 14, 1],
    ],
    turn: [
      [at, -40],
      [at + 16, x > 0 ? 8 : -8],
    ],
  });
  const ball = (color: string, inside: string) =>
    disc(0, 0, 48, color) + disc(-17, -19, 8, '#FFFFFF', { alpha: 0.65 }) + inside;

  // The child in the space suit: stands, is picked up by the rocket, flies, and jumps off at the next planet.
  const stands: Spot[] = [
    [355, 332],
    [355, 332],
    [110, 318],
  ];
  // The child's place during a flight, 88 above and 17 to the right of the rocket's resting point
  // at 355, 350. The two layers aren't linked, so moving one means moving the other.
  const ride: Spot = [372, 262];
  // Needs one more standing place than there are flights. The first flight leaves 355, 332 at
  // frame 24, rides from 34 to 67 and lands at 77; the second lands at 156 on the left, clear of
  // the laptop.
  const childAt: Key[] = [
    [0, [355, 356], 'pop'],
    [14, [355, 332]],
    ...FLIGHTS.flatMap(([from, to], i): Key[] => [
      [from, stands[i] ?? ride, 'out'],
      [from + 10, ride],
      [to - 10, ride, 'in'],
      [to, stands[i + 1] ?? ride],
    ]),
    [180, [110, 304]],
    [204, [110, 318]],
  ];
  const childTurn: Key[] = [
    [0, -6],
    [12, 5],
    [24, 0],
    ...FLIGHTS.flatMap(([from, to]): Key[] => [
      [from + 2, 0],
      [from + 12, 14],
      [to - 10, 14],
      [to, 0],
    ]),
  ];
  // Comes in from the lower left, waits in the middle and leaves to the upper right. The jump on
  // the last key keeps the rocket from gliding back across the film before the next flight, and
  // its size is 0 at that time as well.
  const rocketAt: Key[] = FLIGHTS.flatMap(([from, to]): Key[] => [
    [from, [130, 560], 'out'],
    [from + 11, [355, 350]],
    [to - 11, [355, 350], 'in'],
    [to - 1, [610, 150], 'jump'],
  ]);
  const rocketSize: Key[] = FLIGHTS.flatMap(([from, to]): Key[] => [
    [from, 0, 'out'],
    [from + 9, 1],
    [to - 11, 1, 'in'],
    [to - 1, 0, 'jump'],
  ]);

  const laptop =
    box(-128, -170, 256, 168, 16, INK) +
    box(-116, -158, 232, 144, 8, C.BLUE_2) +
    shape('M-150 0H150L138 17A8 8 0 0 1 130 22H-130A8 8 0 0 1 -138 17Z', '#C6CEE6') +
    shape('M-58 -14C-58 -52 -34 -64 0 -64C34 -64 58 -52 58 -14Z', C.ORANGE_4) +
    disc(0, -98, 35, '#5B3A2E') +
    oval(0, -90, 27, 30, '#C98D6B') +
    disc(-10, -92, 3.6, INK) +
    disc(10, -92, 3.6, INK) +
    disc(-10, -92, 9, 'none', { line: INK, width: 2.5 }) +
    disc(10, -92, 9, 'none', { line: INK, width: 2.5 }) +
    line('M-8 -76Q0 -69 8 -76', '#FFFFFF', 3.5);
  // Two halves with a gap of 6 between them, the right one being the left with every x negated. A
  // change to one outline or its folds has to be mirrored in the other.
  const brain =
    shape(
      'M-3 -92C-40 -112 -74 -92 -78 -62C-106 -52 -112 -14 -90 4C-100 38 -66 62 -38 52C-26 64 -12 62 -3 50Z',
      '#FF8FC7',
    ) +
    shape('M3 -92C40 -112 74 -92 78 -62C106 -52 112 -14 90 4C100 38 66 62 38 52C26 64 12 62 3 50Z', '#F46DB0') +
    line('M-60 -58Q-36 -62 -34 -38M-86 -6Q-58 -20 -44 4M-40 50Q-52 28 -28 20', '#C73D8A', 7) +
    line('M60 -58Q36 -62 34 -38M86 -6Q58 -20 44 4M40 50Q52 28 28 20', '#A92C73', 7);

  return film({ name: 'onboarding', width: 710, height: 710, frames: 204, rate: 60 }, [
    ...worlds,
    ground(0, C.ORANGE_3, C.ORANGE_5, C.YELLOW_2),
    ground(1, C.PURPLE_3, C.PURPLE_5),
    ground(2, C.BLUE_3, C.BLUE_5, C.GREEN_3),
    thing(0, ball(C.YELLOW_4, sum('7', 0, 2, 62, '#FFFFFF')), [-210, 250], -2),
    thing(0, ball(C.GREEN_4, sum('+', 0, 0, 58, '#FFFFFF')), [-126, 122], 1),
    thing(0, put(star('gold'), 0, 0, 120), [4, 82], 4),
    thing(0, ball(C.BLUE_4, glyph('triangle-bold', 0, -3, 58, '#FFFFFF')), [134, 122], 7),
    thing(0, ball(C.PURPLE_4, sum('3', 0, 2, 62, '#FFFFFF')), [214, 250], 10),

    {
      name: 'brain',
      on: worlds[1],
      art: brain,
      at: [
        [77, [355, 330], 'pop'],
        [94, [355, 154]],
      ],
      size: [
        [74, 0, 'pop'],
        [92, 0.92],
        [104, 1],
        [114, 0.92],
      ],
    },
    ...ring(8, 355, 148, 1, 22.5).map(([x, y], i): Layer => {
      // The ring has a radius of 1, so taking its middle away leaves a bare direction. The rays
      // then start on an oval of 132 by 106 and end on one of 158 by 130. Odd rays follow 4 frames
      // after the even ones, which start at 94, when the brain has arrived.
      const [u, v] = [x - 355, y - 148];
      return {
        name: 'ray',
        on: worlds[1],
        art: line(`M${355 + u * 132} ${148 + v * 106}L${355 + u * 158} ${148 + v * 130}`, C.YELLOW_3, 9),
        drawn: [
          [94 + (i % 2) * 4, 0],
          [106 + (i % 2) * 4, 1],
        ],
        alpha: [
          [0, 0, 'jump'],
          [94, 1],
        ],
      };
    }),
    thing(1, ball(C.BLUE_4, glyph('puzzle-piece-fill', 0, 0, 62, '#FFFFFF')), [-216, 250], 80),
    thing(1, ball(C.YELLOW_4, glyph('lightbulb-fill', 0, 0, 62, '#FFFFFF')), [216, 250], 86),

    {
      name: 'laptop',
      on: worlds[2],
      art: laptop,
      at: [
        [154, [385, 500], 'pop'],
        [172, [385, 436]],
      ],
      size: [
        [154, 0, 'pop'],
        [170, 1.32],
      ],
    },
    thing(
      2,
      box(-46, -40, 92, 88, 14, '#FFFFFF') +
        box(-46, -40, 92, 28, 12, '#F8312F') +
        line('M-20 17L-5 31L24 2', C.GREEN_5, 12),
      [206, 112],
      164,
    ),
    thing(2, put(star('gold'), 0, 0, 96), [-36, 108], 170),

    ...flyingRocket(250, { at: rocketAt, turn: 66, size: rocketSize }, frames),
    {
      name: 'child',
      art: put(astronaut({ arms: [10, 30, 90, 30] }), 0, 0, 196),
      at: childAt,
      turn: childTurn,
      size: between(0, 204, [
        [2, [1.06, 0.92]],
        [12, 1],
      ]),
    },
    ...[90, 420, 170, 380, 60].map(
      (y, i): Layer => ({
        name: 'wind',
        art: line('M0 0H90', '#FFFFFF', 5),
        at: FLIGHTS.flatMap(([from, to]): Key[] => [
          [from + 8 + i * 2, [600, y], 'even'],
          [to - 10 + i * 2, [20, y], 'jump'],
        ]),
        alpha: FLIGHTS.flatMap(([from, to]): Key[] => [
          [from + 8 + i * 2, 0],
          [from + 16 + i * 2, 0.55],
          [to - 10 + i * 2, 0],
        ]),
      }),
    ),
  ]);
}
