/** What moves around a new belt: light gathers behind the old one, bursts, and stays as a fan in the new one's colours. */
import { type BeltName, DYES } from '../../../src/img/dyes.ts';
import { CLRS as C } from '../../../src/theme/clrs.ts';
import { box, dice, disc, glyph, line, polygon, ring, shape } from '../art/kit.ts';
import { starPath } from '../art/shapes.ts';
import { flash } from './cut.ts';
import { film, type Key, type Layer } from './film.ts';

const SIGNS = ['plus-bold', 'x-bold', 'divide-bold', 'equals-bold', 'minus-bold'];
const HUES = [C.YELLOW_4, C.BLUE_4, C.PURPLE_4, C.GREEN_4, C.ORANGE_4];
/**
 * Wraps around the list. The index has to be a whole number and the list must not be empty, as the
 * cast would hide an undefined result.
 */
const of = <T>(list: readonly T[], i: number) => list[i % list.length] as T;
const spark = (size: number, color: string) => shape(starPath(0, 0, size, 4, 0.26), color);

/** Signs fly in from all sides, faster and faster, and a ring of light closes. 4 seconds. */
function opening() {
  // Going by the durations noted here, films without a rate run at 30 frames a second, unlike
  // those for achievements, which ask for 60.
  const frames = 120;
  const COUNT = 30;
  const roll = dice(5);
  const middle = [200, 200];
  // The discs of the glow lie on each other, so it is densest in the middle. Ring and glow shrink
  // together in the last frames, once the ring has closed at 112.
  return film({ name: 'belt opening', width: 400, height: 400, frames }, [
    {
      name: 'glow',
      art: [136, 122, 108, 94, 80]
        .map((r, i) => disc(0, 0, r, i % 2 ? C.YELLOW_2 : '#FFFFFF', { alpha: 0.3 }))
        .join(''),
      at: middle,
      size: [
        [0, 0.4, 'in'],
        [100, 1.05],
        [110, 1.15, 'in'],
        [120, 0.6],
      ],
    },
    {
      name: 'ring',
      art: disc(0, 0, 84, 'none', { line: C.YELLOW_4, width: 5 }),
      at: middle,
      drawn: [
        [4, 0, 'in'],
        [112, 1],
      ],
      size: [
        [0, 1],
        [112, 1, 'in'],
        [120, 0.7],
      ],
    },
    ...Array.from({ length: COUNT }, (_, i): Layer => {
      // Later ones come closer together, and need less time.
      const start = Math.round(88 * (i / COUNT) ** 0.7);
      // The first sign flies from frame 0 to 36, the last from 86 to 108, so all have arrived
      // before the ring closes at 112.
      const end = start + Math.round(36 - (i / COUNT) * 14);
      // 2.4 radians are about 137.5 degrees. Signs that follow each other come from quite
      // different sides, and over time all directions fill evenly.
      const angle = i * 2.4 + roll(-0.2, 0.2);
      // Starts 190 from the middle, just inside the field, and ends 30 from it, turned by 0.7
      // radians, so a sign comes in at a slant and not straight at the centre.
      const from = (far: number, turn: number) => [
        200 + Math.cos(angle + turn) * far,
        200 + Math.sin(angle + turn) * far,
      ];
      const color = of(HUES, i);
      // Odd ones are sparks and even ones signs, so i / 2 is whole wherever it is used. Outside
      // its own stretch of frames the layer isn't shown.
      return {
        name: 'sign',
        art: i % 2 ? spark(14, color) : glyph(of(SIGNS, i / 2), 0, 0, 34, color),
        at: [
          [start, from(190, 0), 'smooth'],
          [end, from(30, 0.7)],
        ],
        turn: [
          [start, 0, 'even'],
          [end, i % 2 ? 180 : -120],
        ],
        size: [
          [start, 0, 'out'],
          [start + 8, 1],
          [end, 0.5],
        ],
        show: [start, end],
      };
    }),
  ]);
}

/** Everything that was gathered flies out again. 1.5 seconds. */
function burst() {
  const frames = 45;
  const roll = dice(11);
  // The start also tells the waves apart: 0 gives the thick white one, 5 the thinner yellow one.
  // At 2.9 times their size they reach a radius of 174, and about 194 with the thick stroke, so
  // the field doesn't cut them.
  return film({ name: 'belt burst', width: 400, height: 400, frames }, [
    ...[0, 5].map(
      (start): Layer => ({
        name: 'wave',
        art: disc(0, 0, 60, 'none', { line: start ? C.YELLOW_2 : '#FFFFFF', width: start ? 8 : 14 }),
        at: [200, 200],
        size: [
          [start, 0.5, 'out'],
          [start + 22, 2.9],
        ],
        alpha: [
          [start, 1],
          [start + 20, 0],
        ],
        show: [start, start + 22],
      }),
    ),
    ...Array.from({ length: 28 }, (_, i): Layer => {
      const angle = i * 2.4;
      // The square root spreads the papers evenly over the area; without it they would crowd near
      // the middle. The largest possible distance is about 194, still inside the half width of
      // 200.
      const far = 80 + 112 * Math.sqrt(i / 28) + roll(-10, 4);
      // Flattening to 0.82 leaves room below for the fall of up to 34 points that follows: 194 *
      // 0.82 + 34 is about 193.
      const [x, y] = [200 + Math.cos(angle) * far, 200 + Math.sin(angle) * far * 0.82];
      const color = of(HUES, i);
      return {
        name: 'paper',
        art: [
          box(-8, -4.5, 16, 9, 2, color),
          spark(12, color),
          disc(0, 0, 5.5, color),
          line('M-8 0Q-4 -8 0 0T8 0', color, 4),
        ][i % 4],
        at: [
          [0, [200, 200], 'out'],
          [22, [x, y], 'in'],
          [44, [x + roll(-10, 10), y + roll(14, 34)]],
        ],
        turn: [
          [0, 0, 'even'],
          [44, roll(-480, 480)],
        ],
        size: [
          [0, 0.3, 'out'],
          [8, roll(1.1, 1.8)],
          [26, 1.2],
          [44, 0],
        ],
      };
    }),
  ]);
}

/** Over a belt that is 240 wide and 100 high, with room above: wind, while it swings. */
function swinging() {
  const frames = 48;
  // The way is 1 or -1 and mirrors the curve for the other side. A gust is drawn in 10 frames and
  // fades in the next 10, so it must start by frame 28 to end within the 48.
  const gust = (x: number, y: number, way: number, start: number): Layer => ({
    name: 'gust',
    art: line(`M0 0C${way * 5} 12 ${way * 5} 26 0 38`, '#FFFFFF', 4),
    at: [x, y],
    drawn: [
      [start, 0, 'out'],
      [start + 10, 1],
    ],
    alpha: [
      [start, 0.9],
      [start + 10, 0.9],
      [start + 20, 0],
    ],
    show: [start, start + 20],
  });
  // Left gusts blow at the start and right ones from the middle of the loop, so the sides take
  // turns as the belt swings.
  return film({ name: 'belt swinging', width: 240, height: 150, frames }, [
    gust(16, 100, 1, 0),
    gust(5, 104, 1, 6),
    gust(224, 100, -1, 24),
    gust(235, 104, -1, 28),
  ]);
}

/** A gleam runs along the new belt, and it twinkles. 3 seconds. */
function gleaming() {
  const frames = 90;
  // One table feeds both the path and the turn of the gleam, which keeps them in step. It dips in
  // the middle and tilts from 20 to -22 degrees, following the sag of the belt.
  const along: [frame: number, x: number, y: number, turn: number][] = [
    [4, 14, 74, 20],
    [12, 60, 88, 12],
    [22, 120, 96, 2],
    [32, 180, 90, -12],
    [40, 226, 76, -22],
  ];
  // The gleam is fully faded at frame 40, before it is taken away at 41. Twinkles turn by 90
  // degrees, after which a star with four points looks the same, so the loop has no visible seam.
  return film({ name: 'belt gleaming', width: 240, height: 150, frames }, [
    {
      name: 'gleam',
      art: shape('M-3 -11H5L3 11H-5Z', '#FFFFFF') + shape('M9 -11H12L10 11H7Z', '#FFFFFF'),
      at: along.map(([t, x, y]): Key => [t, [x, y], 'even']),
      turn: along.map(([t, , , turn]): Key => [t, turn, 'even']),
      alpha: [
        [4, 0],
        [10, 0.75],
        [34, 0.75],
        [40, 0],
      ],
      show: [4, 41],
    },
    ...[
      [30, 62, 0, 13],
      [206, 66, 38, 15],
      [96, 76, 52, 10],
      [156, 70, 20, 11],
      [92, 132, 64, 12],
      [176, 130, 10, 12],
    ].map(
      ([x = 0, y = 0, t = 0, size = 10]): Layer => ({
        name: 'twinkle',
        art: spark(size, C.YELLOW_4) + spark(size * 0.7, '#FFFFFF'),
        at: [x, y],
        size: flash(t, 32, frames),
        turn: [
          [0, 0, 'even'],
          [frames, 90],
        ],
      }),
    ),
  ]);
}

/** White wouldn't be seen on the page, and black would be gloomy. */
const FANS: { [Name in BeltName]?: [strong: string, pale: string, spots: string] } = {
  White: ['#C9D4EA', '#E2E8F4', DYES.White[1]],
  Black: [DYES.Black[3], C.YELLOW_2, DYES.Black[0]],
};

/** Two fans that turn against each other; after a round they look as at its start. */
function fan(name: BeltName) {
  const frames = 150;
  const [strong, pale, spots] = FANS[name] ?? [DYES[name][0], DYES[name][2], DYES[name][0]];
  // The two outer corners lie at right angles to the blade's direction, r * width to either side
  // of its end: 86 * 0.13 is about 11 points. Twelve blades stand 30 degrees apart.
  const blades = (r: number, width: number, color: string) =>
    shape(
      ring(12, 0, 0, r)
        .map(([x, y]) =>
          polygon([
            [0, 0],
            [x - y * width, y + x * width],
            [x + y * width, y - x * width],
          ]),
        )
        .join(''),
      color,
      { line: color, width: 4 },
    );
  const at = [120, 120];
  // Both fans turn by 30 degrees, one blade's distance, in opposite directions, so the last frame
  // matches the first. Changing the number of blades means changing these angles too. The spots
  // sit 15 degrees off, between the narrow blades, and there are twelve of them for the same
  // reason.
  return film({ name: `belt fan ${name}`, width: 240, height: 240, frames }, [
    {
      name: 'halo',
      art: disc(0, 0, 78, pale, { alpha: 0.35 }),
      at,
      size: [
        [0, 1],
        [frames / 2, 1.12],
        [frames, 1],
      ],
    },
    {
      name: 'wide',
      art: blades(86, 0.13, pale),
      at,
      alpha: 0.6,
      turn: [
        [0, 0, 'even'],
        [frames, -30],
      ],
    },
    {
      name: 'narrow',
      art:
        blades(80, 0.08, strong) +
        ring(12, 0, 0, 92, 15)
          .map(([x, y]) => disc(x, y, 3, spots))
          .join(''),
      at,
      alpha: 0.85,
      turn: [
        [0, 0, 'even'],
        [frames, 30],
      ],
    },
  ]);
}

/**
 * The values are functions, so nothing is drawn until a film is asked for. Each dye adds a fan
 * under its name in lower case, such as belt-fan-white.
 */
export const belts = {
  'belt-opening': opening,
  'belt-burst': burst,
  'belt-swinging': swinging,
  'belt-gleaming': gleaming,
  ...Object.fromEntries(
    (Object.keys(DYES) as BeltName[]).map((name) => [`belt-fan-${name.toLowerCase()}`, () => fan(name)] as const),
  ),
};
