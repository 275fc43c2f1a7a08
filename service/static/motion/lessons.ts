/*
 * Shows sums and number facts as small scenes, and adds those of geometry to the same record. A
 * scene lays out its pieces by index arithmetic, moves them between arrangements with keys, and
 * holds still while a label states the result. `label` and `shows` time the text, and `sum` sets
 * it sign by sign, so the frames of labels and pieces have to be changed together.
 */
import { CLRS as C } from '../../../src/theme/clrs.ts';
import { art, box, disc, line, oval } from '../art/kit.ts';
import { INK } from '../art/shapes.ts';
import { arrives, hue, lesson, sum } from './cut.ts';
import type { Key, Layer } from './film.ts';
import { geometry } from './geometry.ts';

/**
 * `size` is the step of the grid, not the width of the box: a step of 62 gives a box of 58 and a
 * gap of 4.
 */
const cell = (x: number, y: number, size: number, color: string) => box(x, y, size - 4, size - 4, size * 0.16, color);
/**
 * Fades in and out over 6 frames each, so `to` has to lie at least 12 after `from` for the keys to
 * stay in order. shows(94, 134) is full from 100 to 128. The first key holds nothing until `from`,
 * which should be above 0; `label` has its own keys for a start at 0.
 */
const shows = (from: number, to: number): Key[] => [
  [0, from ? 0 : 1, 'jump'],
  [from, 0],
  [from + 6, 1],
  [to - 6, 1],
  [to, 0],
];
/**
 * A label from frame 0 stands there at once, since its first key already holds 1. The text may
 * have only digits and the signs known to `sum`. "12÷3=4" at size 46 is about 158 wide between its
 * first and last sign, so it begins near x 121.
 */
const label = (text: string, y: number, from: number, to: number, size = 52): Layer => ({
  name: text,
  art: sum(text, 200, y, size, INK),
  alpha: from
    ? shows(from, to)
    : [
        [to - 6, 1],
        [to, 0],
      ],
});

/**
 * Apple and number n start together at n * 18 - 12. A number's last frame, n * 18 + 6, is the
 * start of the next one, so just one is seen at a time; the 5 stays until 120, while the apples
 * begin to shrink at 118.
 */
const countingNumbers = lesson(130, [
  ...[1, 2, 3, 4, 5].map(
    (n): Layer => ({
      name: 'apple',
      art: art('red-apple', 0, 0, 70),
      at: [40 + (n - 1) * 80, 150],
      size: [
        [n * 18 - 12, 0, 'pop'],
        [n * 18, 1],
        [118, 1],
        [128, 0],
      ],
    }),
  ),
  ...[1, 2, 3, 4, 5].map(
    (n): Layer => ({
      name: `${n}`,
      art: disc(0, 0, 58, hue(n)) + sum(String(n), 0, 0, 84, '#FFFFFF'),
      at: [200, 286],
      size: [
        [n * 18 - 12, 0.5, 'pop'],
        [n * 18 - 2, 1],
      ],
      show: [n * 18 - 12, n === 5 ? 120 : n * 18 + 6],
    }),
  ),
]);

const equalSharing = lesson(140, [
  ...[0, 1, 2].map(
    (i): Layer => ({
      name: 'plate',
      art:
        oval(70 + i * 130, 304, 60, 44, '#C6CEE6') +
        oval(70 + i * 130, 300, 60, 42, '#FFFFFF', { line: C.BLUE_2, width: 4 }),
    }),
  ),
  ...Array.from({ length: 12 }, (_, i): Layer => {
    const from = [95 + (i % 6) * 42, 88 + Math.floor(i / 6) * 44];
    // Biscuits are dealt in turn: the remainder of 3 is the plate, each round of three changes the
    // side, and the second six lie 28 lower. Biscuit 7 goes to the middle plate, on its left side,
    // at 181 and 312. The last one lands at 83, before the label comes at 88.
    const to = [70 + (i % 3) * 130 + (Math.floor(i / 3) % 2 ? 19 : -19), 284 + (i > 5 ? 28 : 0)];
    return {
      name: 'biscuit',
      art: art('cookie', 0, 0, 40),
      at: [
        [14 + i * 5, from],
        [28 + i * 5, to],
        [118, to],
        [136, from],
      ],
    };
  }),
  label('12÷3=4', 190, 88, 118, 46),
]);

/**
 * The bar runs from 40 to 360, so quarters are cut at 120 and 280 and eighths between them, while
 * the coloured half never changes. Each fraction's `show` ends where the next begins. The last
 * gets one frame more, 151, so that it is still there if a player stops on frame 150.
 */
const equivalentFractions = lesson(150, [
  {
    name: 'bar',
    art: box(40, 150, 320, 84, 12, C.BLUE_1, { line: C.BLUE_6, width: 5 }) + box(43, 153, 157, 78, 9, C.BLUE_4),
  },
  { name: 'half', art: line('M200 150V234', C.BLUE_6, 5) },
  ...[
    [120, 40],
    [280, 40],
    [80, 82],
    [160, 82],
    [240, 82],
    [320, 82],
  ].map(
    ([x = 0, t = 0]): Layer => ({
      name: 'cut',
      art: line(`M${x} 150V234`, C.BLUE_6, 4),
      drawn: [
        [t, 0],
        [t + 10, 1],
      ],
      alpha: [
        [0, 0, 'jump'],
        [t, 1],
        [138, 1],
        [148, 0],
      ],
    }),
  ),
  ...[
    ['1', '2', 0, 42],
    ['2', '4', 42, 84],
    ['4', '8', 84, 150],
  ].map(
    ([top = '', below = '', from = 0, to = 0]): Layer => ({
      name: `${top}/${below}`,
      art:
        sum(String(top), 200, 276, 46, C.BLUE_6) +
        line('M176 304H224', C.BLUE_6, 6) +
        sum(String(below), 200, 334, 46, C.BLUE_6),
      show: [Number(from), Number(to) + (to === 150 ? 1 : 0)],
    }),
  ),
]);

/** Twelve dots stand in 2 rows of 6, 3 of 4, 4 of 3. */
const factors = lesson(160, [
  ...Array.from({ length: 12 }, (_, i): Layer => {
    // Centres a grid with steps of 54 around 200 and 170. `columns` must divide 12, or the rows
    // aren't a whole number. With 4 columns, dot 5 is in column 1 and row 1, so it stands at 173
    // and 170.
    const stand = (columns: number) => [
      200 + ((i % columns) - (columns - 1) / 2) * 54,
      170 + (Math.floor(i / columns) - (12 / columns - 1) / 2) * 54,
    ];
    // Colours change after every three dots, so each row has one colour when the dots stand in
    // rows of 3.
    return {
      name: 'dot',
      art: disc(0, 0, 21, hue(Math.floor(i / 3))),
      at: [
        [30, stand(6)],
        [50, stand(4)],
        [82, stand(4)],
        [102, stand(3)],
        [136, stand(3)],
        [156, stand(6)],
      ],
    };
  }),
  label('2×6=12', 336, 0, 34),
  label('3×4=12', 336, 48, 86),
  label('4×3=12', 336, 100, 140),
]);

/**
 * The pieces have their origin in the top left corner, so a size of 0 in one direction lets them
 * grow from an edge: the half from the left, its third from the top. Inside the border the cake
 * measures 214, which gives 107 for a half and 71 for a third. The cuts then show six equal parts
 * before 1/6 appears at 94.
 */
const fractionOfFractions = lesson(140, [
  { name: 'cake', art: box(90, 60, 220, 220, 14, C.YELLOW_1, { line: C.YELLOW_5, width: 5 }) },
  {
    name: 'a half',
    art: box(0, 0, 107, 214, 10, C.YELLOW_3),
    at: [93, 63],
    size: [
      [14, [0, 1]],
      [34, [1, 1]],
      [124, [1, 1]],
      [136, [0, 1]],
    ],
  },
  {
    name: 'a third of it',
    art: box(0, 0, 107, 71, 10, C.ORANGE_4),
    at: [93, 63],
    size: [
      [50, [1, 0]],
      [70, [1, 1]],
      [124, [1, 1]],
      [136, [1, 0]],
    ],
  },
  {
    name: 'cuts',
    art: line('M200 62V278M92 134H308M92 206H308', C.YELLOW_5, 4),
    drawn: [
      [74, 0],
      [94, 1],
    ],
    alpha: [
      [0, 0, 'jump'],
      [74, 1],
      [124, 1],
      [134, 0],
    ],
  },
  {
    name: '1/6',
    art: sum('1', 200, 312, 40, INK) + line('M180 336H220', INK, 5) + sum('6', 200, 362, 40, INK),
    alpha: shows(94, 134),
  },
]);

/** The letters a and b, written by hand. */
const a = (x: number, y: number) =>
  line(`M${x + 9} ${y}a9 9 0 1 1 -18 0a9 9 0 1 1 18 0M${x + 9} ${y - 10}V${y + 10}`, '#FFFFFF', 5);
/**
 * The bowl is two half circles, because a single arc can't end where it starts. The stem stands on
 * the left and reaches 25 up, against 10 for the a.
 */
const b = (x: number, y: number) =>
  line(`M${x + 9} ${y}a9 9 0 1 1 -18 0a9 9 0 1 1 18 0M${x - 9} ${y - 25}V${y + 10}`, '#FFFFFF', 5);
/**
 * The order is that of the parts below, which pick their text by index: a², ab, ab, b².
 */
const names = [
  a(-6, 4) + sum('2', 16, -14, 22, '#FFFFFF'),
  a(-14, 4) + b(14, 4),
  a(-14, 4) + b(14, 4),
  b(-8, 6) + sum('2', 16, -12, 22, '#FFFFFF'),
];

/** (a + b) squared: two squares and two equal rectangles. */
const identity = lesson(
  150,
  (
    [
      [0, 0, 150, 150, C.BLUE_4, [-34, -34]],
      [156, 0, 84, 150, C.YELLOW_4, [44, -34]],
      [0, 156, 150, 84, C.YELLOW_4, [-34, 44]],
      [156, 156, 84, 84, C.ORANGE_4, [44, 44]],
    ] as const
  ).map(([x, y, w, h, color, [dx, dy]], i): Layer => {
    // The middle of the part, as its box is drawn around its own origin and turns there. Sides of
    // 150 and 84 with a gap of 6 make 240, so the whole square reaches from 80 to 320.
    const home = [80 + x + w / 2, 80 + y + h / 2] as const;
    const away = [home[0] + dx, home[1] + dy];
    // Parts set off 10 frames apart and are home at 34, 44, 54 and 64. They stay until 118 and
    // leave together, back to the tilt, size and place they started with.
    return {
      name: 'part',
      art: box(-w / 2, -h / 2, w, h, 10, color) + names[i],
      at: [
        [0, away],
        [10 + i * 10, away, 'pop'],
        [34 + i * 10, home],
        [118, home],
        [144, away],
      ],
      turn: [
        [10 + i * 10, i % 2 ? 24 : -24],
        [34 + i * 10, 0],
        [118, 0],
        [144, i % 2 ? 24 : -24],
      ],
      size: [
        [0, 0.8],
        [34 + i * 10, 1],
        [118, 1],
        [144, 0.8],
      ],
    };
  }),
);

/**
 * The 2 added to each cell is half of the gap, which centres the grid on the origin: it reaches
 * from -114 to 114 across and from -85 to 85 down. Without that it would swing sideways while it
 * turns. The labels leave frames 44 to 56 free, in the middle of the quarter turn.
 */
const commutative = lesson(140, [
  {
    name: 'rows',
    art: Array.from({ length: 12 }, (_, i) =>
      cell(
        ((i % 4) - 2) * 58 + 2,
        (Math.floor(i / 4) - 1.5) * 58 + 2,
        58,
        [C.PURPLE_4, C.PURPLE_3, C.PURPLE_5][Math.floor(i / 4)] ?? C.PURPLE_4,
      ),
    ).join(''),
    at: [200, 165],
    turn: [
      [34, 0],
      [62, 90],
      [104, 90],
      [132, 180],
    ],
  },
  label('3×4=12', 338, 0, 44),
  label('4×3=12', 338, 56, 114),
]);

/** 1 + 3 + 5 + 7: each odd number makes the next square. */
const series = lesson(140, [
  ...[0, 1, 2, 3].map(
    (n): Layer => ({
      name: `${2 * n + 1}`,
      art: Array.from({ length: 2 * n + 1 }, (_, i) =>
        cell(Math.min(i, n) * 62, (n - Math.max(0, i - n)) * 62, 62, hue(n)),
      ).join(''),
      at: [
        [n * 22 + 4, [76 + 50, 40 + 50]],
        [n * 22 + 18, [76, 40]],
      ],
      alpha: [
        [0, n ? 0 : 1, 'jump'],
        [n * 22 + 4, n ? 0 : 1],
        [n * 22 + 12, 1],
        [126, 1],
        [138, n ? 0 : 1],
      ],
    }),
  ),
  label('1+3+5+7=16', 344, 84, 128, 44),
]);

/**
 * The signs arrive 10 frames apart and take 12 to settle, so each starts just before the last has
 * come to rest; the result waits until 44, when the equals sign is still. Result and stars are
 * gone by 114, and the rest stays until the round begins again with the 7 alone.
 */
const schoolMath = lesson(120, [
  {
    name: '7',
    art: sum('7', 0, 0, 96, C.BLUE_5),
    at: [46, 200],
    size: [
      [0, 1],
      [110, 1],
    ],
  },
  { name: 'times', art: sum('×', 0, 0, 60, C.ORANGE_4), at: [108, 204], size: arrives(10) },
  { name: '8', art: sum('8', 0, 0, 96, C.BLUE_5), at: [168, 200], size: arrives(20) },
  { name: 'equals', art: sum('=', 0, 0, 60, C.ORANGE_4), at: [232, 204], size: arrives(30) },
  {
    name: 'result',
    art: disc(0, 0, 62, C.GREEN_4) + sum('56', 0, 0, 78, '#FFFFFF'),
    at: [326, 200],
    size: [
      [44, 0, 'pop'],
      [58, 1],
      [104, 1],
      [114, 0],
    ],
  },
  { name: 'stars', art: art('sparkles', 326, 104, 60), alpha: shows(56, 112) },
]);

/**
 * The keys are the names that animations are asked for by. `geometry` is spread first, so an equal
 * key written below it would replace its cut.
 */
export const lessons = {
  ...geometry,
  learn_offering_school_math: schoolMath,
  math_visual_counting_numbers: countingNumbers,
  math_visual_division_as_equal_sharing: equalSharing,
  math_visual_equivalent_fractions: equivalentFractions,
  math_visual_factors: factors,
  math_visual_fraction_of_fractions: fractionOfFractions,
  math_visual_identity: identity,
  math_visual_multiply_is_commutative: commutative,
  math_visual_series: series,
};
