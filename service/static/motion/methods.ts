/*
 * Describes short animated pictures as plain data: each is a list of layers whose art is an SVG
 * string and whose place, size, turn or visibility is given by keys of frame, value and an
 * optional easing word. Constants hold the finished pictures, while the staircase comes from a
 * function because it is used at two heights. All of them pass through one small wrapper that
 * gives them the same drawing size, and the exported table at the end hands them out by name.
 * Layers such as the teacher, the pencil and the cup end on the value they began with, so a
 * picture can start again without a leap.
 */
import { CLRS as C } from '../../../src/theme/clrs.ts';
import { art, box, disc, line, put, ring, shape } from '../art/kit.ts';
import { bust, INK, star, starPath, vandu } from '../art/shapes.ts';
import { type Cut, flash, sum } from './cut.ts';
import type { Key, Layer } from './film.ts';

/**
 * Gives a picture its length and a drawing size of 400, the unit behind the coordinates in the
 * lists: a ground at 200, 200 lies in the middle. Keys should stay within the frame count passed
 * here, which is why the lists finish by frame 120 or just before it when the length is 120.
 */
const method = (frames: number, layers: Layer[]): Cut => ({ frames, drawnFor: 400, layers });
/**
 * Drawn around its own origin so that it can grow in place. The body runs from y -46 to 40, so its
 * middle is at -3, which is where the question mark is put. The tail reaches down to the left,
 * towards the teacher.
 */
const bubble = (color: string) =>
  shape(
    'M-62 -46H62A16 16 0 0 1 78 -30V24A16 16 0 0 1 62 40H-18L-46 66V40H-62A16 16 0 0 1 -78 24V-30A16 16 0 0 1 -62 -46Z',
    color,
  );

/** A question from the teacher, and the child finds the answer. */
const askDontTell = method(120, [
  { name: 'ground', art: disc(200, 210, 170, C.BLUE_1) },
  {
    name: 'teacher',
    art: art('woman-teacher-medium', 0, 0, 170),
    at: [112, 336],
    turn: [
      [0, -2],
      [60, 2],
      [120, -2],
    ],
    pin: [0, 80],
  },
  {
    name: 'child',
    art: put(bust('boy-medium', C.YELLOW_4), 0, 0, 130),
    at: [
      [0, [298, 294]],
      [58, [298, 294], 'out'],
      [66, [298, 276], 'in'],
      [74, [298, 294]],
      [120, [298, 294]],
    ],
  },
  {
    name: 'question',
    art: bubble(C.ORANGE_4) + sum('?', 0, -3, 66, '#FFFFFF'),
    at: [170, 92],
    size: [
      [6, 0, 'pop'],
      [18, 1],
      [106, 1],
      [116, 0],
    ],
  },
  {
    name: 'idea',
    art: art('light-bulb', 0, 0, 84),
    at: [300, 160],
    size: [
      [56, 0, 'pop'],
      [68, 1],
      [106, 1],
      [116, 0],
    ],
  },
  {
    name: 'light',
    art: ring(8, 0, 0, 1)
      .map(([x, y]) => line(`M${x * 54} ${y * 54}L${x * 70} ${y * 70}`, C.YELLOW_4, 6))
      .join(''),
    at: [300, 156],
    drawn: [
      [66, 0],
      [76, 1],
    ],
    alpha: [
      [0, 0, 'jump'],
      [66, 1],
      [100, 1],
      [108, 0],
    ],
  },
]);

/** A hand that solves, in place of eyes that watch. */
const doOverWatch = method(120, [
  { name: 'ground', art: disc(200, 200, 170, C.GREEN_1) },
  {
    name: 'sheet',
    art:
      box(96, 62, 208, 276, 18, '#FFFFFF', { line: C.GREEN_2, width: 5 }) +
      sum('6+7=', 168, 124, 42, INK) +
      sum('9-4=', 168, 198, 42, INK) +
      sum('3×5=', 168, 272, 42, INK),
  },
  ...[
    ['13', 124, 20],
    ['5', 198, 50],
    ['15', 272, 80],
  ].map(
    ([text = '', y = 0, t = 0]): Layer => ({
      name: String(text),
      art: sum(String(text), 0, 0, 42, C.GREEN_5),
      at: [258, Number(y)],
      size: [
        [Number(t), 0, 'pop'],
        [Number(t) + 10, 1],
        [110, 1],
        [118, 0],
      ],
    }),
  ),
  {
    name: 'pencil',
    art: art('pencil', 44, -44, 100),
    at: [
      [0, [286, 140]],
      [14, [262, 134]],
      [20, [280, 134]],
      [40, [262, 208]],
      [50, [280, 208]],
      [70, [262, 282]],
      [82, [280, 282]],
      [100, [310, 300]],
      [120, [286, 140]],
    ],
    turn: [
      [0, 0],
      [17, 8],
      [20, -4],
      [45, 8],
      [50, -4],
      [76, 8],
      [82, 0],
      [120, 0],
    ],
  },
]);

/** Step by step up to the cup. */
const climb = (drop: number): Layer[] => {
  // The upper left corner of each step, from 34, 326 for the first to 286, 188 for the last when
  // the drop is 0. Steps are 84 apart and 80 wide, which leaves a gap of 4. Their height is
  // counted from the shared floor at 370 plus the drop, so the first is 44 high and the last 182.
  // The drop moves the whole scene down and changes no size.
  const stairs = [0, 1, 2, 3].map((i) => [34 + i * 84, 326 - i * 46 + drop] as const);
  // Where the mascot stands on a step: 40 is half the step's width and 42 half the mascot's size
  // of 84. Step 0 gives 74, 284 and step 3 gives 326, 146, straight below the cup. Only steps 0 to
  // 3 exist; the zeros just satisfy the type checker.
  const place = (i: number) => [(stairs[i]?.[0] ?? 0) + 40, (stairs[i]?.[1] ?? 0) - 42] as const;
  return [
    { name: 'ground', art: disc(200, 200 + drop, 170, C.YELLOW_1) },
    ...stairs.map(
      ([x, y], i): Layer => ({
        name: 'step',
        art:
          box(x, y, 80, 370 + drop - y, 10, [C.BLUE_3, C.GREEN_3, C.PURPLE_3, C.YELLOW_4][i] ?? C.BLUE_3) +
          put(star(i < 3 ? 'silver' : 'gold'), x + 40, y + 24, 36),
      }),
    ),
    ...stairs.slice(0, 3).map(
      ([x, y], i): Layer => ({
        name: 'mastered',
        art: put(star('gold'), 0, 0, 38),
        at: [x + 40, y + 24],
        size: [
          [i * 26 + 8, 0, 'pop'],
          [i * 26 + 18, 1],
          [124, 1],
          [132, 0],
        ],
      }),
    ),
    {
      name: 'cup',
      art: art('trophy', 0, 0, 72),
      at: [326, 56 + drop],
      size: [
        [0, 0.85],
        [84, 0.85, 'pop'],
        [96, 1.15],
        [124, 1],
        [134, 0.85],
      ],
    },
    {
      name: 'mascot',
      art: put(vandu(), 0, 0, 84),
      at: [
        ...[0, 1, 2].flatMap((i): Key[] => {
          // One hop from step to step, starting at frames 20, 46 and 72. The gold star of step i
          // has popped up by i * 26 + 18, two frames before the mascot leaves that step. The
          // squashed sizes further down are written by hand for the same three frames, so a change
          // to the 26 or the 20 has to be made there and in the stars too.
          const [a, b, t] = [place(i), place(i + 1), i * 26 + 20];
          // Up, over and down in 15 frames. The top of the hop is halfway across and 34 above the
          // higher step: the first one goes from 74, 284 through 116, 204 to 158, 238. The next
          // hop starts from the point where this one landed, so the mascot rests for 11 frames in
          // between.
          return [
            [t, a, 'out'],
            [t + 8, [(a[0] + b[0]) / 2, b[1] - 34], 'in'],
            [t + 15, b],
          ];
        }),
        [122, place(3)],
        [134, place(0)],
      ],
      size: [
        [0, 1],
        [20, [1.08, 0.92]],
        [26, 1],
        [46, [1.08, 0.92]],
        [52, 1],
        [72, [1.08, 0.92]],
        [78, 1],
        [134, 1],
      ],
    },
  ];
};

/** Three apples are what the sign 3 means. */
const realOverAbstract = method(110, [
  { name: 'ground', art: disc(200, 200, 170, C.ORANGE_1) },
  ...[
    [130, 236],
    [270, 236],
    [200, 140],
  ].map(
    ([x = 0, y = 0], i): Layer => ({
      name: 'apple',
      art: art('red-apple', 0, 0, 108),
      at: [
        [20 + i * 3, [x, y]],
        [38 + i * 3, [200, 200]],
        [78, [200, 200]],
        [98, [x, y]],
      ],
      size: [
        [20 + i * 3, 1],
        [38 + i * 3, 0],
        [78, 0, 'pop'],
        [98, 1],
      ],
      turn: [
        [0, 0],
        [38, 40],
        [78, 40],
        [98, 0],
      ],
    }),
  ),
  {
    name: 'three',
    art: disc(0, 0, 94, C.ORANGE_4) + sum('3', 0, 0, 136, '#FFFFFF'),
    at: [200, 200],
    size: [
      [34, 0, 'pop'],
      [48, 1],
      [72, 1],
      [82, 0],
    ],
  },
]);

/** What makes it go round is worth more than that it does. */
const whyOverWhat = method(120, [
  { name: 'ground', art: disc(200, 200, 170, C.PURPLE_1) },
  {
    name: 'large wheel',
    art: art('gear', 0, 0, 190),
    at: [152, 226],
    turn: [
      [0, 0, 'even'],
      [120, 90],
    ],
  },
  {
    name: 'small wheel',
    art: art('gear', 0, 0, 120),
    at: [276, 138],
    turn: [
      [0, 22, 'even'],
      [120, -68],
    ],
  },
  {
    name: 'glass',
    art: art('magnifying-glass-tilted-left', 26, 26, 170),
    at: [
      [0, [150, 220]],
      [46, [268, 142]],
      [72, [268, 142]],
      [120, [150, 220]],
    ],
  },
  {
    name: 'why',
    art: disc(0, 0, 40, C.PURPLE_5) + sum('?', 0, 0, 56, '#FFFFFF'),
    at: [318, 286],
    size: [
      [0, 1],
      [30, 1.14],
      [60, 1],
      [90, 1.14],
      [120, 1],
    ],
  },
]);

/**
 * The brain swells twice, at frames 15 and 75, while the sparks around it start 20 frames apart.
 * Three colours go round six sparks, so spark i and spark i + 3 match. The small badges take
 * turns: even ones drift up by 12 and odd ones down, and both are back at frame 120. The 120 given
 * to each flash repeats the film's length and has to change with it.
 */
const brain = method(120, [
  { name: 'ground', art: disc(200, 200, 150, C.PURPLE_1) },
  {
    name: 'brain',
    art: art('brain', 0, 0, 190),
    at: [200, 204],
    size: [
      [0, 1],
      [15, 1.07],
      [30, 1],
      [60, 1],
      [75, 1.07],
      [90, 1],
      [120, 1],
    ],
  },
  ...ring(6, 200, 200, 168).map(
    ([x, y], i): Layer => ({
      name: 'spark',
      art: shape(starPath(0, 0, 26, 4, 0.28), [C.YELLOW_4, C.BLUE_4, C.ORANGE_4][i % 3] ?? C.YELLOW_4),
      at: [x, y],
      size: flash(i * 20, 44, 120),
    }),
  ),
  ...[
    ['puzzle-piece', 64, 96],
    ['gear', 334, 108],
    ['light-bulb', 330, 306],
    ['pencil', 74, 312],
  ].map(
    ([name = '', x = 0, y = 0], i): Layer => ({
      name: String(name),
      art: disc(0, 0, 39, '#FFFFFF', { line: C.PURPLE_2, width: 4 }) + art(String(name), 0, 0, 48),
      at: [
        [0, [Number(x), Number(y)]],
        [60, [Number(x), Number(y) + (i % 2 ? 12 : -12)]],
        [120, [Number(x), Number(y)]],
      ],
    }),
  ),
]);

/**
 * Told in order: the lines of text are written from frame 8 to 44, the ribbon pops on from 46, and
 * the sparks follow from 52 in steps of 10. Text and ribbon are gone by 116, so the next round
 * begins with a bare paper.
 */
const certificate = method(120, [
  { name: 'ground', art: disc(200, 200, 160, C.YELLOW_1) },
  {
    name: 'paper',
    art: box(74, 92, 252, 190, 16, '#FFFFFF', { line: C.YELLOW_4, width: 6 }) + line('M140 134H260', C.YELLOW_5, 11),
    at: [
      [0, [0, 0]],
      [60, [0, -6]],
      [120, [0, 0]],
    ],
  },
  {
    name: 'text',
    art: line('M114 170H286M114 198H286M114 226H200', '#C6CEE6', 7),
    drawn: [
      [8, 0],
      [44, 1],
    ],
    alpha: [
      [0, 0, 'jump'],
      [8, 1],
      [108, 1],
      [116, 0],
    ],
  },
  {
    name: 'ribbon',
    art:
      shape('M-22 20L-34 82L-10 68L0 88L10 68L34 82L22 20Z', C.ORANGE_5) +
      shape(starPath(0, 0, 46, 14, 0.86), C.ORANGE_4) +
      disc(0, 0, 31, C.YELLOW_2) +
      put(star('gold'), 0, 0, 42),
    at: [264, 252],
    size: [
      [46, 0, 'pop'],
      [58, 1],
      [108, 1],
      [116, 0],
    ],
    turn: [
      [46, -40],
      [60, 0],
    ],
  },
  ...[
    [92, 76],
    [318, 96],
    [330, 310],
    [84, 300],
  ].map(
    ([x = 0, y = 0], i): Layer => ({
      name: 'spark',
      art: shape(starPath(0, 0, 24, 4, 0.28), i % 2 ? C.BLUE_4 : C.YELLOW_4),
      at: [x, y],
      size: flash(52 + i * 10, 34, 120),
    }),
  ),
]);

/**
 * The keys are what callers look a picture up by, so renaming one breaks its users. The staircase
 * appears twice: alone, and 130 lower beneath a gold star, where the cup stands at y 186 instead
 * of 56. Both need 140 frames, as the mascot is only back on the first step at 134.
 */
export const methods = {
  teaching_method_tov_dont_tell: askDontTell,
  teaching_method_do_over_watch: doOverWatch,
  teaching_method_mastery_over_completion: method(140, climb(0)),
  teaching_method_real_over_abstract: realOverAbstract,
  teaching_method_why_over_what: whyOverWhat,
  mastery_over_completion: method(140, [{ name: 'title', art: put(star('gold'), 200, 74, 96) }, ...climb(130)]),
  elective_brain: brain,
  elective_certificate: certificate,
};
