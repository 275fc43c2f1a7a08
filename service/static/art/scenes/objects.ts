/*
 * Maps picture names to functions that take a width and a height and give back SVG markup as a
 * string; nothing is drawn until such a function is called. Simple entries come from makers such
 * as object, own, badge, face and toy, and the rest join the strings of several kit calls with a
 * plus. That order is the order of painting, so a later piece covers an earlier one. Drawings made
 * on a square of 100 points are scaled by put or own, while plain numbers beside w and h are
 * points of the final picture and do not grow with it.
 */
import { CLRS as C } from '../../../../src/theme/clrs.ts';
import { art, box, disc, glyph, line, mix, put, shape, words } from '../kit.ts';
import { astronaut, bust, coin, INK, star } from '../shapes.ts';
import { badge, object, own, type Scene } from './scene.ts';

/** A wallet with a coin, for all that is about paying. */
const purse = (base: string, dark: string) =>
  put(coin('gold'), 66, 27, 44) +
  box(8, 32, 84, 56, 12, dark) +
  box(8, 28, 84, 56, 12, base) +
  line('M16 40H84', mix(base, '#FFFFFF', 0.5), 2.5) +
  box(62, 46, 32, 20, 10, dark) +
  disc(73, 56, 5, '#FFFFFF');

/** A sign of arithmetic as a toy: thick, round, with a lit and a shaded side. */
const toy =
  (d: string, base: string, dark: string, light: string): Scene =>
  (w) =>
    `<g transform="scale(${w / 100})">${`<g transform="translate(3 5)">${line(d, dark, 22)}</g>`}${line(d, base, 22)}<g transform="translate(-3.5 -4)">${line(d, light, 3.5, 0.8)}</g></g>`;

/**
 * Meant for square pictures, since the radius of the disc and the size of the head both come from
 * the width alone. A width of 50 gives a disc of radius 25 and a head of 37, set one point below
 * the middle.
 */
const face =
  (name: string, ground: string): Scene =>
  (w, h) =>
    disc(w / 2, h / 2, w / 2, ground) + art(name, w / 2, h / 2 + 1, w * 0.74);

/**
 * Colour, left edge and top of each bar on the 100-point square. The height is worked out as 90
 * minus the top, so the bars stand on one base line at 90: tops of 62, 44 and 24 give heights of
 * 28, 46 and 66.
 */
const levels = [
  ['#71DF96', 16, 62],
  ['#1EB5F0', 40, 44],
  ['#FFBA07', 64, 24],
] as const;

/**
 * Using satisfies checks that each value is a Scene yet keeps the exact names in the type, which
 * an annotation as a plain Record would lose.
 */
export const objects = {
  value_prop_icon_book: object('books'),
  value_prop_icon_flag: object('chequered-flag'),
  value_prop_icon_journey_icon: object('world-map'),
  value_prop_icon_live_session: (w, h) =>
    art('laptop', w / 2, h / 2, w) +
    art('woman-teacher-medium', w / 2, h / 2 - 5, 21) +
    disc(w - 7, 8, 6, '#F8312F') +
    disc(w - 7, 8, 2.5, C.WHITE),
  value_prop_icon_time: object('alarm-clock'),
  value_prop_icon_upgrade: (w, h) =>
    art('martial-arts-uniform', w / 2 - 3, h / 2 + 3, 42) +
    disc(w - 11, 12, 10, C.GREEN_5) +
    glyph('arrow-up-bold', w - 11, 12, 14, C.WHITE),
  value_prop_icon_wins_info_power_icon: own(
    () => levels.map(([color, x, y]) => box(x, y, 20, 90 - y, 5, color)).join('') + put(star('gold'), 74, 15, 26),
  ),
  value_prop_icon_wins_info_types_icon: (w, h) =>
    art('gem-stone', w / 2, 14, 27) +
    put(star('gold'), 13, h - 14, 25) +
    art('large-orange-diamond', w - 13, h - 13, 25),
  value_prop_icon_confidence: object('flexed-biceps'),
  value_prop_icon_focus: object('bullseye'),
  value_prop_icon_pi: (w, h) => box(0, 0, w, h, 8, C.PURPLE_5) + glyph('pi-bold', w / 2, h / 2, 21, C.WHITE),
  value_prop_icon_problem: object('puzzle-piece'),
  value_prop_icon_renewal: object('repeat-button'),
  value_prop_icon_help: object('ring-buoy'),
  value_prop_icon_pricing_purple: own(() => purse(C.PURPLE_4, C.PURPLE_6)),
  value_prop_icon_pricing_yellow: own(() => purse(C.YELLOW_4, C.YELLOW_5)),
  value_prop_icon_pricing_light_yellow: own(() => purse('#FFF3D6', C.YELLOW_5)),
  value_prop_icon_profile: (w, h) => disc(w / 2, h / 2, w / 2, C.BLUE_2) + art('child-medium', w / 2, h / 2 + 1, 24),
  value_prop_icon_reschedule: (w, h) =>
    art('calendar', w / 2 - 1, h / 2 - 1, 29) +
    disc(w - 8, h - 8, 8, C.ORANGE_4) +
    glyph('arrows-clockwise-bold', w - 8, h - 8, 11, C.WHITE),
  // The bubble is fixed in points and its body runs from y 3 to 24, with the middle at 13.5. The
  // dots hang on h / 2 - 2.5, which meets that middle at a height of 32; another height moves the
  // dots but not the bubble.
  value_prop_icon_text_us: (_w, h) =>
    shape('M7 3H25A5 5 0 0 1 30 8V19A5 5 0 0 1 25 24H15L8 30V24H7A5 5 0 0 1 2 19V8A5 5 0 0 1 7 3Z', C.GREEN_4) +
    [10, 16, 22].map((x) => disc(x, h / 2 - 2.5, 2, C.WHITE)).join(''),
  value_prop_icon_reward: object('wrapped-gift'),
  value_prop_icon_dezaror_icon: (w, h) =>
    put(coin('silver'), 19, 20, 26) + put(coin('gold'), 42, 15, 30) + art('money-bag', w / 2, h / 2 + 9, 48),
  value_prop_icon_tpr: object('sports-medal'),
  value_prop_icon_bulb: object('light-bulb'),
  value_prop_icon_schedule: object('tear-off-calendar'),
  value_prop_icon_success: (w, h) =>
    disc(w / 2, h / 2, w * 0.48, C.GREEN_3, { alpha: 0.35 }) +
    disc(w / 2, h / 2, w * 0.38, C.GREEN_5) +
    glyph('check-bold', w / 2, h / 2 + 1, w * 0.48, C.WHITE),
  value_prop_icon_failure: badge('x-bold', '#F8312F'),
  value_prop_icon_key: (w, h) => art('key', w / 2, h / 2, 41),

  // Painted from back to front in fixed points; only the large ground disc follows w and h. The
  // code boxes start at x 95 and step by 17.5, and the digits start at 102, the middle of a box 14
  // wide, with the same step, so both steps must change together. Three digits fill the first
  // three boxes, and the fourth stays empty and is marked in yellow.
  phone_verification: (w, h) =>
    disc(w / 2, h / 2, 112, C.BLUE_1) +
    disc(54, 62, 20, C.ORANGE_1) +
    disc(196, 180, 26, C.YELLOW_2, { alpha: 0.6 }) +
    box(82, 24, 92, 184, 18, INK) +
    box(89, 34, 78, 164, 10, C.WHITE) +
    put(astronaut({ arms: [12, 40, 88, 60] }), 128, 92, 74) +
    [0, 1, 2, 3]
      .map((i) =>
        box(95 + i * 17.5, 144, 14, 20, 4, i < 3 ? C.BLUE_1 : C.YELLOW_1, {
          line: i < 3 ? C.BLUE_4 : C.YELLOW_4,
          width: 1.5,
        }),
      )
      .join('') +
    ['4', '2', '7'].map((digit, i) => words(digit, 102 + i * 17.5, 158.5, { size: 12, color: C.BLUE_6 })).join('') +
    box(108, 176, 40, 12, 6, C.YELLOW_4) +
    shape(
      'M24 96H78A10 10 0 0 1 88 106V128A10 10 0 0 1 78 138H50L38 150V138H24A10 10 0 0 1 14 128V106A10 10 0 0 1 24 96Z',
      C.GREEN_4,
    ) +
    [34, 51, 68].map((x) => disc(x, 117, 5, C.WHITE)).join('') +
    art('locked', 192, 76, 46, { turn: 10 }),

  object_illustration_delta: toy('M50 18L84 78H16Z', C.YELLOW_4, C.YELLOW_5, C.YELLOW_1),
  object_illustration_equal: toy('M20 36H80M20 66H80', C.BLUE_4, C.BLUE_6, C.BLUE_1),
  object_illustration_exponent: toy(
    'M17 44L51 80M51 44L17 80M64 32Q66 14 76 18Q86 24 64 42H82',
    C.PURPLE_4,
    C.PURPLE_6,
    C.PURPLE_1,
  ),
  object_illustration_plus_pink: toy('M50 18V82M18 50H82', C.PURPLE_4, C.PURPLE_6, C.PURPLE_1),
  object_illustration_plus_green: toy('M50 18V82M18 50H82', C.GREEN_4, C.GREEN_5, C.GREEN_1),

  quote_author_1_avatar: face('man-beard-medium-light', C.BLUE_2),
  quote_author_2_avatar: face('woman-curly-hair-medium', C.YELLOW_2),
  quote_author_3_avatar: face('man-white-hair-light', C.GREEN_3),
  quote_author_4_avatar: face('woman-white-hair-medium-light', C.PURPLE_2),
  teacher_female: (w, h) => box(0, 0, w, h, w / 2, C.ORANGE_2) + art('woman-medium', w / 2, h / 2 + 2, 52),
  teacher_male: (w, h) => box(0, 0, w, h, w / 2, C.BLUE_2) + art('man-medium', w / 2, h / 2 + 2, 52),
  avatar_neutral: (w, h) =>
    disc(w / 2, h / 2, w / 2, C.YELLOW_2) + put(astronaut({ arms: [20, 92, 80, 92] }), w / 2, 56, 84),
  // The ground has a fixed width of 40 from x 4, so its middle is at 24 and meets the person at w
  // / 2 when the picture is 48 wide.
  user: (w, h) => box(4, 0, 40, h, 10, C.ORANGE_4) + art('woman-teacher-medium', w / 2, h / 2 + 2, 33),

  coding_icon: (w, h) => box(0, 0, w, h, 13, C.BLUE_6) + glyph('code-bold', w / 2, h / 2, 31, C.WHITE),
  javascript_icon: (w, h) =>
    box(0, 0, w, h, 13, '#F7DF1E') + words('JS', w - 6, h - 7, { size: 24, color: C.BLACK, side: 'end' }),
  python_icon: (w, h) => box(0, 0, w, h, 13, '#3776AB') + art('snake', w / 2, h / 2, 31),

  learn_class_overview_platform: (w, h) =>
    disc(w / 2, h / 2, 58, C.BLUE_1) +
    art('laptop', w / 2, h / 2 + 2, 98) +
    art('man-teacher-medium', w / 2 - 17, h / 2 - 11, 34) +
    art('child-medium', w / 2 + 18, h / 2 - 10, 28),
  // Only the disc follows w and h. The body of the bubble spans 62 to 103 across and 18 to 44
  // down, which puts its sign at 83, 31; move the two together.
  learn_class_overview_interaction: (w, h) =>
    disc(w / 2, h / 2, 58, C.ORANGE_1) +
    art('woman-teacher-medium-light', 40, 72, 60) +
    put(bust('girl-medium', C.BLUE_4), 88, 80, 50) +
    shape('M62 18H96A7 7 0 0 1 103 25V37A7 7 0 0 1 96 44H80L72 52V44H69A7 7 0 0 1 62 37Z', C.ORANGE_4) +
    glyph('math-operations-bold', 83, 31, 21, C.WHITE),
  learn_classes_overview_calendar: (w, h) =>
    disc(w / 2, h / 2, 58, C.GREEN_1) + art('spiral-calendar', 54, 58, 82) + art('alarm-clock', 90, 88, 44),
  learn_class_overview_cues: object('light-bulb'),
  learn_class_overview_progress: object('rocket'),
  learn_class_overview_worksheets: object('memo'),
  learn_pricing_plan: object('clipboard'),
  learn_pricing_refund: object('money-with-wings'),
  learn_pricing_unbeatable: object('1st-place-medal'),
  learn_pricing_support: (w, h) => art('headphone', w / 2, h / 2, 32),
} satisfies Record<string, Scene>;
