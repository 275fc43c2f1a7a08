/*
 * Draws the pictures for lessons: class scenes, puzzle cards, tall titled cards, job cards, text
 * backgrounds and device frames. Builders such as `story`, `puzzle`, `poster` and `profession`
 * take colours and picture names and return a scene, which yields SVG markup once it gets a width
 * and height. The table at the end fills in these builders or draws directly. Markup is painted in
 * the order it is joined, so grounds come first and whatever stands in front comes last. Scattered
 * details draw their places from seeded `dice` created inside each call, so a scene gives the same
 * markup each time for the same size.
 */
import { CLRS as C } from '../../../../src/theme/clrs.ts';
import { art, box, dice, disc, fade, glyph, line, oval, polygon, put, ring, shape, words } from '../kit.ts';
import { bust, INK, planet, rocket, rocketFlame, star, starPath, vandu } from '../shapes.ts';
import { solid } from '../solids.ts';
import type { Scene } from './scene.ts';

/**
 * `ground` and `soft` serve as backgrounds, `strong` as the accent; `puzzle` does not read
 * `strong`.
 */
type Hues = { ground: string; soft: string; strong: string };
const SKY: Hues = { ground: C.BLUE_1, soft: C.BLUE_2, strong: C.BLUE_4 };
const SUN: Hues = { ground: C.YELLOW_1, soft: C.YELLOW_2, strong: C.YELLOW_4 };
const GRASS: Hues = { ground: C.GREEN_1, soft: C.GREEN_2, strong: C.GREEN_4 };
const HEART: Hues = { ground: C.ORANGE_1, soft: C.ORANGE_2, strong: C.ORANGE_4 };
const FLOWER: Hues = { ground: C.PURPLE_1, soft: C.PURPLE_2, strong: C.PURPLE_4 };

/** A laptop with somebody on its screen, 100 points wide and 66 high, around (50, 50). */
const laptop = (screen: string, who: string) =>
  box(12, 16, 76, 54, 5, INK) +
  box(15.5, 19.5, 69, 47, 2.5, screen) +
  who +
  shape('M4 70H96L92 78A4 4 0 0 1 88.5 80H11.500A4 4 0 0 1 8 78Z', '#C6CEE6') +
  box(42, 70, 16, 3, 1.5, '#939DB5');

/** A live class: the teacher on the screen, the child before it, and what they talk about around them. */
const story =
  ({ ground, soft, strong }: Hues, teacher: string, child: string, around: string[]): Scene =>
  (w, h) => {
    // Each entry is x, y and a measure r from which both sizes follow: 72 gives a white disc of
    // radius 41 with a picture of 53.28 inside. The order matches `around`, so its first name
    // lands at the left and its last at the lower right. A list shorter than six is filled up with
    // stars, and names beyond the sixth are not drawn.
    const spots = [
      [74, 104, 72],
      [150, 48, 60],
      [w - 148, 46, 62],
      [w - 72, 106, 72],
      [42, 214, 56],
      [w - 42, 216, 56],
    ] as const;
    // The teacher is placed in the laptop's own square of 100 points and scaled along with it: at
    // 290 points the factor is 2.9, so the 41-point picture becomes 118.9 and its centre lands at
    // h/2 - 3.6. The child, book and pencil are joined after the laptop and the round spots,
    // because they stand in front of them.
    return (
      disc(w / 2, h / 2 + 8, 196, ground) +
      disc(w / 2, h / 2 + 8, 160, soft, { alpha: 0.5 }) +
      oval(w / 2, h - 44, 168, 20, strong, { alpha: 0.28 }) +
      put(laptop(C.WHITE, art(teacher, 50, 46, 41)), w / 2, h / 2 + 8, 290) +
      spots
        .map(
          ([x, y, r], i) =>
            disc(x, y, r / 2 + 5, C.WHITE, { line: soft, width: 3 }) + art(around[i] ?? 'star', x, y, r * 0.74),
        )
        .join('') +
      put(bust(child, strong), w / 2 - 92, h - 92, 132) +
      art('open-book', w / 2 + 42, h - 66, 82) +
      art('pencil', w / 2 + 116, h - 78, 54)
    );
  };

/** A puzzle card: something to think about on a plain ground. */
const puzzle =
  ({ ground, soft }: Hues, inside: Scene): Scene =>
  (w, h) =>
    box(0, 0, w, h, 0, ground) + disc(w / 2, h / 2, 118, soft, { alpha: 0.7 }) + inside(w, h);

const sudoku: Scene = (w, h) => {
  // Sixteen cells row by row; an empty string is a cell left for the child to fill and gets no
  // text.
  const numbers = ['1', '', '', '4', '', '4', '1', '', '3', '', '', '2', '', '2', '3', ''];
  const [left, top, cell] = [w / 2 - 88, h / 2 - 88, 44];
  // Comparisons bind tighter than `===`, so the tint asks whether "left half" and "top half"
  // agree. Cell 5 is left and top, cell 10 is right and bottom, and both are tinted; cell 6 is
  // right and top and stays white. That marks off the four blocks of 2 by 2.
  const cells = numbers.map((n, i) => {
    const [x, y] = [left + (i % 4) * cell, top + Math.floor(i / 4) * cell];
    const tint = i % 4 < 2 === i < 8 ? C.PURPLE_1 : C.WHITE;
    return (
      box(x, y, cell, cell, 0, tint, { line: C.PURPLE_2, width: 1.5 }) +
      (n ? words(n, x + 22, y + 31, { size: 26, color: C.PURPLE_6 }) : '')
    );
  });
  // The darker plate lies 5 points lower than the lighter one, so a strip of it shows below as the
  // board's thickness. The plates go beneath the cells and overhang them by 9 points at the sides.
  return `${box(left - 9, top - 4, 194, 194, 16, C.PURPLE_6)}${box(left - 9, top - 9, 194, 194, 16, C.PURPLE_4)}${cells.join('')}${art('pencil', w - 54, h - 58, 78)}`;
};

/**
 * `water` is a share of the height `h`, which here is the glass's height and not the picture's.
 * The foot is fixed at 214 and the water ends 5 points above it: a glass of 140 at 0.82 holds a
 * column of 114.8. The share has to stay at or below 1 - 5/h, about 0.96 for that glass, or the
 * water rises over the rim. The outline is painted after the water to cover its edges.
 */
const glass = (x: number, h: number, water: number, mark: string) =>
  box(x, 214 - h, 58, h, 8, C.WHITE, { alpha: 0.85 }) +
  box(x + 5, 209 - h * water, 48, h * water, 5, fade(C.BLUE_3, C.BLUE_5)) +
  box(x, 214 - h, 58, h, 8, 'none', { line: C.BLUE_6, width: 4 }) +
  words(mark, x + 29, 242, { size: 22, color: C.BLUE_6 });

const shortPath: Scene = (w, h) => {
  // The six corners run clockwise from the top, and with the centre they form a cube. The whole
  // hexagon is painted first and serves as the top face; corners 1 to 3 with the centre make the
  // right face, corners 3 to 5 the left one. The three inner edges are those from corners 1, 3 and
  // 5 to the centre.
  const corners = ring(6, w / 2, h / 2, 92);
  const edge = (a: readonly [number, number] | undefined, b: readonly [number, number]) =>
    a ? `M${a[0]} ${a[1]}L${b[0]} ${b[1]}` : '';
  // The dotted way starts near the lower left corner, bends near the edge between the left and top
  // faces, and ends near the upper right corner. Its bend must stay close to that edge for the
  // path to look as if it lies on the cube.
  return (
    shape(polygon([...corners]), C.ORANGE_3) +
    shape(polygon([[w / 2, h / 2], ...corners.slice(1, 4)]), C.ORANGE_4) +
    shape(polygon([[w / 2, h / 2], ...corners.slice(3, 6)]), C.ORANGE_5) +
    [1, 3, 5].map((i) => line(edge(corners[i], [w / 2, h / 2]), C.ORANGE_1, 4)).join('') +
    `<path d="M${w / 2 - 79} ${h / 2 + 46}L${w / 2 - 30} ${h / 2 - 16}L${w / 2 + 78} ${h / 2 - 46}" fill="none" stroke="${C.WHITE}" stroke-width="6" stroke-dasharray="2 13" stroke-linecap="round"/>` +
    art('ant', w / 2 - 84, h / 2 + 46, 46, { flip: true }) +
    art('strawberry', w / 2 + 82, h / 2 - 52, 44)
  );
};

/** A tall card with its title below. */
const poster =
  (from: string, to: string, title: string[], inside: Scene): Scene =>
  (w, h) =>
    box(0, 0, w, h, 16, fade(from, to)) +
    inside(w, h) +
    title.map((text, i) => words(text, 18, h - 44 + i * 24, { size: 21, color: C.WHITE, side: 'start' })).join('');

/**
 * The person comes last, in front of the signs, and at 144 points with the centre at `h - 72` the
 * picture ends exactly at the lower edge.
 */
const profession =
  (who: string, hues: Hues, around: [string, string, string]): Scene =>
  (w, h) =>
    box(0, 0, w, h, 20, hues.ground) +
    disc(w / 2, h / 2 + 16, 88, hues.soft) +
    art(around[0], 48, 52, 54) +
    art(around[1], w - 50, 54, 56) +
    art(around[2], w - 42, 126, 40) +
    glyph('code-bold', 42, 122, 36, hues.strong) +
    art(who, w / 2, h - 72, 144);

/** Soft round patches, for grounds that lie under text. */
const patches =
  (from: string, to: string, colors: string[], signs: string[]): Scene =>
  (w, h) => {
    // The seed comes from the two list lengths, so adding or removing one entry moves every sign.
    // Each sign takes two rolls, first for its x and then for its turn.
    const roll = dice(signs.length + colors.length);
    // Patches and signs alternate between the left and right margins, which keeps the middle quiet
    // on wide pictures. Each list is spread evenly down the height: four patches on 800 points sit
    // at 100, 300, 500 and 700.
    return (
      box(0, 0, w, h, 0, fade(from, to)) +
      colors
        .map((color, i) => disc(i % 2 ? w - 10 : 10, (h / colors.length) * (i + 0.5), 92, color, { alpha: 0.4 }))
        .join('') +
      signs
        .map((name, i) =>
          glyph(name, i % 2 ? w - roll(18, 48) : roll(18, 48), (h / signs.length) * (i + 0.5), 26, C.YELLOW_5, {
            turn: roll(-20, 20),
            alpha: 0.16,
          }),
        )
        .join('')
    );
  };

/**
 * The place in this list decides side and height: even places go left, odd ones right.
 * `student_success_story_bg` uses only the first six, so a sign added at the end changes
 * `learn_credibility_bg` alone.
 */
const SIGNS = [
  'pi-bold',
  'plus-bold',
  'percent-bold',
  'divide-bold',
  'function-bold',
  'equals-bold',
  'x-bold',
  'triangle-bold',
];

export const learn = {
  math_cover_story_k_2: story(SUN, 'woman-teacher-medium', 'girl-medium', [
    'abacus',
    'input-numbers',
    'red-apple',
    'teddy-bear',
    'game-die',
    'balloon',
  ]),
  math_cover_story_3_5: story(GRASS, 'man-teacher-medium-light', 'boy-medium', [
    'pizza',
    'puzzle-piece',
    'alarm-clock',
    'abacus',
    'straight-ruler',
    'game-die',
  ]),
  math_cover_story_6_8: story(SKY, 'woman-teacher-medium-dark', 'girl-medium-dark', [
    'triangular-ruler',
    'balance-scale',
    'bar-chart',
    'compass',
    'light-bulb',
    'bullseye',
  ]),
  math_cover_story_9_12: story(FLOWER, 'man-teacher-medium', 'woman-medium', [
    'chart-increasing',
    'atom-symbol',
    'telescope',
    'infinity',
    'brain',
    'graduation-cap',
  ]),
  coding_cover_story_1_3: story(HEART, 'woman-technologist-medium', 'boy-medium-light', [
    'robot',
    'puzzle-piece',
    'video-game',
    'artist-palette',
    'joystick',
    'magic-wand',
  ]),
  coding_cover_story_4_6: story(SKY, 'man-technologist-medium', 'girl-medium', [
    'video-game',
    'robot',
    'gear',
    'rocket',
    'puzzle-piece',
    'light-bulb',
  ]),
  coding_cover_story_7_12: story(GRASS, 'woman-technologist-medium-dark', 'man-medium', [
    'mobile-phone',
    'gear',
    'globe-with-meridians',
    'robot',
    'bar-chart',
    'rocket',
  ]),
  // Some places follow `w` and `h` and others are fixed points, so the layout holds for one
  // picture size only.
  trel_cover_story: (w, h) =>
    disc(w / 2, h / 2, 112, C.YELLOW_1) +
    disc(w / 2, h / 2, 88, C.YELLOW_2, { alpha: 0.55 }) +
    put(laptop(C.WHITE, art('woman-teacher-medium', 50, 46, 41)), w / 2, h / 2 + 4, 168) +
    put(rocketFlame() + rocket(), 186, 56, 52, { turn: 32 }) +
    art('puzzle-piece', 40, 58, 34, { turn: -14 }) +
    put(bust('girl-medium', C.PURPLE_4), 70, 176, 70) +
    art('open-book', 138, 188, 44) +
    put(star('gold'), 196, 154, 26, { turn: 12 }),

  learn_math_offerings_hour_glass: puzzle(
    SUN,
    (w, h) =>
      art('hourglass-not-done', w / 2 - 44, h / 2 + 4, 158) +
      art('hourglass-done', w / 2 + 68, h / 2 + 34, 104) +
      words('7', w / 2 - 44, 250, { size: 30, color: C.YELLOW_5 }) +
      words('4', w / 2 + 68, 250, { size: 30, color: C.YELLOW_5 }),
  ),
  learn_math_offerings_short_path: puzzle(HEART, shortPath),
  learn_math_offerings_sudoku: puzzle(FLOWER, sudoku),
  learn_math_offerings_volume: puzzle(
    SKY,
    () => glass(44, 140, 0.82, '8 L') + glass(121, 104, 0.4, '5 L') + glass(198, 74, 0.7, '3 L'),
  ),
  learn_math_offerings_weight: puzzle(
    GRASS,
    (w, h) =>
      art('balance-scale', w / 2, h / 2 - 6, 196) + put(star('gold'), 88, 178, 30) + art('red-apple', w - 88, 176, 32),
  ),
  // Half the width and height serve both as the centre and as the radii, which leaves 14 points
  // free at the sides and 6 above and below the white orbit. No ground is painted, so the picture
  // stays transparent between its objects.
  learn_math_offerings_ring: (w, h) => {
    const [x, y] = [w / 2, h / 2];
    return (
      oval(x, y, x - 14, y - 6, 'none', { line: C.WHITE, width: 2.5, alpha: 0.75 }) +
      put(planet(C.ORANGE_3, C.ORANGE_5, C.YELLOW_2), w - 28, 62, 46) +
      put(solid(12, C.PURPLE_3, C.PURPLE_6), 24, 206, 34) +
      disc(w - 20, 196, 7, C.BLUE_4) +
      put(star('gold'), x + 30, h - 14, 24)
    );
  },

  learn_math_offerings_vovevivoz_card: poster(
    C.PURPLE_3,
    C.PURPLE_6,
    ['Games that', 'make you think'],
    (w) =>
      art('puzzle-piece', w / 2 + 26, 72, 88, { turn: 12 }) +
      art('game-die', 64, 132, 82) +
      art('joystick', w - 58, 178, 72),
  ),
  learn_math_offerings_math_of_decision_card: poster(
    C.ORANGE_3,
    C.ORANGE_5,
    ['Math of', 'decisions'],
    (w) => art('balance-scale', w / 2, 108, 138) + art('thinking-face', w / 2, 200, 52),
  ),
  learn_math_offerings_math_of_universe_card: poster('#4B3F9E', '#1C1842', ['Math of', 'the universe'], (w, h) => {
    // Each star takes four rolls in the order x, y, radius, opacity, so an extra roll anywhere
    // shifts every star after it. The limit `h - 80` keeps them above the title, whose baselines
    // are `h - 44` and `h - 20`.
    const roll = dice(6);
    return (
      Array.from({ length: 36 }, () =>
        disc(roll(6, w - 6), roll(6, h - 80), roll(0.6, 1.8), C.WHITE, { alpha: roll(0.4, 1) }),
      ).join('') +
      put(planet(C.ORANGE_3, C.ORANGE_5, C.YELLOW_2), w / 2 + 10, 92, 156) +
      put(planet(C.BLUE_3, C.BLUE_6), 46, 186, 56) +
      art('telescope', w - 52, 192, 66)
    );
  }),
  learn_math_offerings_math_of_cyber_card: poster(C.BLUE_3, C.BLUE_6, ['Math of', 'cyber safety'], (w) => {
    const roll = dice(16);
    // Six columns by five rows, each digit moved up or down by at most 6 points. Digit 8 is in
    // column 2 of row 1, at x 84 and y about 82, and is a 1. Since six is a multiple of three, the
    // zeros line up in columns 0 and 3.
    const bits = Array.from({ length: 30 }, (_, i) =>
      words(i % 3 ? '1' : '0', 18 + (i % 6) * 33, 40 + Math.floor(i / 6) * 42 + roll(-6, 6), {
        size: 18,
        color: C.WHITE,
      }),
    ).join('');
    // The opacity sits on the group, so the digits fade as one layer behind the shield.
    return `<g opacity="0.22">${bits}</g>${art('shield', w / 2, 116, 142)}${art('locked-with-key', w / 2, 118, 62)}`;
  }),
  learn_math_offerings_data_visual_card: poster(
    C.GREEN_3,
    C.GREEN_5,
    ['Data that', 'tells stories'],
    (w) =>
      art('bar-chart', w / 2 - 10, 92, 124) +
      art('chart-increasing', w - 56, 176, 76) +
      art('magnifying-glass-tilted-left', 54, 180, 72),
  ),

  learn_credibility_bg: patches('#FFF1CF', '#FFE3D0', [C.YELLOW_3, C.ORANGE_2, C.YELLOW_2, C.PURPLE_2], SIGNS),
  student_success_story_bg: patches('#E9FFEE', '#ECF8FF', [C.GREEN_2, C.BLUE_2, C.YELLOW_2], SIGNS.slice(0, 6)),
  learn_credibility_students: (w, h) =>
    art('boy-medium', 14, h - 18, 28) +
    art('girl-medium-dark', w - 14, h - 18, 28) +
    art('child-medium-light', w / 2, 19, 32),

  // The five strokes on the screen stand for lines of code, in the laptop's own 100-point square.
  // The `H` values are end positions, not lengths: the third stroke is indented to 32 and ends at
  // 50, so it is 18 long. An end must stay to the right of its indent.
  coding_methodology_cover_story: (w, h) =>
    disc(w / 2, h / 2, 140, C.BLUE_1) +
    disc(w / 2, h / 2, 112, C.BLUE_2, { alpha: 0.5 }) +
    put(
      laptop(
        '#231F3D',
        [0, 1, 2, 3, 4]
          .map((i) =>
            line(
              `M${22 + (i % 3) * 5} ${27 + i * 8}H${[44, 58, 50, 62, 40][i]}`,
              [C.ORANGE_3, C.GREEN_3, C.BLUE_3, C.YELLOW_2, C.PURPLE_3][i] ?? C.WHITE,
              2.8,
            ),
          )
          .join('') + put(vandu(), 72, 50, 22),
      ),
      w / 2,
      h / 2 + 4,
      214,
    ) +
    art('robot', w / 2, h - 54, 72) +
    art('gear', 62, 86, 38) +
    art('light-bulb', w - 66, 74, 44),
  coding_usecase_doctor: profession('woman-health-worker-medium', HEART, ['anatomical-heart', 'stethoscope', 'dna']),
  coding_usecase_game_dev: profession('man-technologist-medium', FLOWER, ['video-game', 'alien-monster', 'joystick']),
  coding_usecase_scientists: profession('woman-scientist-medium-dark', SKY, ['microscope', 'telescope', 'atom-symbol']),
  // The table's upper edge is at `h - 17`, and the objects' squares end one or two points below
  // it. They are painted after the table so that they stand on it instead of sinking behind.
  coding_usecase_laptop_table: (w, h) =>
    box(0, h - 17, w, 10, 5, '#D99B66') +
    box(0, h - 11, w, 6, 3, '#A86E3F') +
    art('laptop', w / 2, h - 45, 60) +
    art('potted-plant', w - 42, h - 37, 42) +
    art('books', 46, h - 34, 38),

  // The lid ends at `h - 14`, exactly where the base begins, so the two offsets must change
  // together.
  macbook: (w, h) =>
    box(22, 2, w - 44, h - 16, 8, INK) +
    box(28, 8, w - 56, h - 28, 3, C.BLUE_1) +
    shape(
      `M2 ${h - 14}H${w - 2}L${w - 10} ${h - 4}Q${w - 12} ${h - 2} ${w - 16} ${h - 2}H16Q12 ${h - 2} 10 ${h - 4}Z`,
      '#C6CEE6',
    ) +
    box(w / 2 - 16, h - 14, 32, 4, 2, '#939DB5'),
  smart_phone_frame: (w, h) =>
    box(2, 2, w - 4, h - 4, 38, INK) +
    // The film that lies on it is rounder.
    box(12, 12, w - 24, h - 24, 29, '#32295C'),
  // The play sign is set 2 points right of the disc's centre because a triangle looks off to the
  // left when centred by its box.
  founder_video_thumbnail: (w, h) =>
    box(0, 0, w, h, 18, fade(C.ORANGE_3, C.ORANGE_5)) +
    disc(w / 2, h / 2 + 40, 116, C.ORANGE_2, { alpha: 0.5 }) +
    art('woman-office-worker-medium', w / 2, h - 86, 172) +
    disc(w / 2, h / 2 + 40, 31, C.WHITE, { alpha: 0.94 }) +
    glyph('play-fill', w / 2 + 2, h / 2 + 40, 32, C.ORANGE_5),
  // The green hill comes last so that it covers whatever reaches below its crest, which peaks at
  // `h - 47` in the middle.
  campaign_cover: (w, h) =>
    box(0, 0, w, h, 0, fade(C.BLUE_4, C.BLUE_6)) +
    shape(starPath(w / 2, 190, 200, 18, 0.6), C.BLUE_3, { alpha: 0.28 }) +
    words('Maths you', w / 2, 62, { size: 38, color: C.WHITE }) +
    words('will love', w / 2, 102, { size: 38, color: C.YELLOW_3 }) +
    put(bust('boy-medium', C.YELLOW_4), 78, 238, 122) +
    put(bust('girl-medium-dark', C.ORANGE_4), w - 78, 238, 122) +
    put(rocketFlame() + rocket(), w / 2, 188, 118) +
    art('pizza', 56, 140, 38) +
    art('puzzle-piece', w - 58, 142, 42) +
    shape(`M0 ${h}V${h - 30}Q${w / 2} ${h - 64} ${w} ${h - 30}V${h}Z`, C.GREEN_4),
} satisfies Record<string, Scene>;
