/*
 * Maps picture names to functions that turn a width and a height into SVG markup. A picture is a
 * sum of strings, and what comes later in the sum is painted on top, so the order of the terms
 * matters. Repeated motifs come from two helpers, a tilted page and a celebrating mascot. Some
 * scenes place their parts relative to the size they are given, others at fixed points that don't
 * follow it.
 */
import { CLRS as C } from '../../../../src/theme/clrs.ts';
import { art, box, disc, glyph, grey, line, put } from '../kit.ts';
import { star, vandu } from '../shapes.ts';
import { badge, object, type Scene, sign } from './scene.ts';

/** A sheet of sums by its top left corner. */
const sheet = (x: number, y: number, w: number, h: number, turn = 0) => {
  // The first line sits at 0.3 of the height, clear of the blue header that ends at 0.16. On a
  // sheet 50 wide the lines start 16 points in and end at 42 or 35 by turns.
  const rows = [0.3, 0.48, 0.66, 0.84].map((at, i) =>
    line(`M${x + w * 0.32} ${y + h * at}H${x + w * (i % 2 ? 0.7 : 0.84)}`, '#AFC6E8', h * 0.05),
  );
  // These fractions must equal those of the rows, or the dots leave their lines.
  const marks = [0.3, 0.48, 0.66, 0.84].map((at, i) =>
    disc(x + w * 0.17, y + h * at, h * 0.045, [C.GREEN_4, C.ORANGE_4, C.BLUE_4, C.PURPLE_4][i] ?? C.GREEN_4),
  );
  // The turn is about the middle of the sheet, so x and y give the corner before turning.
  return `<g transform="rotate(${turn} ${x + w / 2} ${y + h / 2})">${box(x, y, w, h, h * 0.08, C.WHITE, { line: '#C6D6EE', width: 1.2 })}${box(x, y, w, h * 0.16, h * 0.08, C.BLUE_4)}${rows.join('')}${marks.join('')}</g>`;
};

/** The mascot with what was won, and confetti around. */
const cheer =
  (thing: string, shell?: string, deep?: string): Scene =>
  (w, h) =>
    art('confetti-ball', 22, 42, 34, { flip: true, turn: -10 }) +
    art('party-popper', w - 22, 44, 34, { flip: true, turn: 10 }) +
    art(thing, w / 2 + 26, h / 2 - 14, 66) +
    put(vandu(shell, deep), w / 2 - 26, h / 2 + 14, 96) +
    put(star('gold'), w / 2 - 8, 16, 20, { turn: -12 });

export const worksheets = {
  chapter_finished: badge('check-bold', C.GREEN_5, C.WHITE, 0.64),
  chapter_learnt: badge('check-bold', C.BLUE_4, C.WHITE, 0.64),
  chapter_locked: sign('lock-key-fill', C.GREY_4),
  // The radius stops 1.5 short so that the outline, half of which lies outside the circle, isn't
  // cut off.
  chapter_not_started: (w, h) =>
    disc(w / 2, h / 2, w / 2 - 1.5, C.WHITE, { line: C.GREY_3, width: 2 }) +
    glyph('lock-key-open-fill', w / 2, h / 2, 20, C.BLUE_5),
  chapter_started: (w, h) => art('hourglass-not-done', w / 2, h / 2, 25),
  chapter_mastered: (w, h) =>
    put(star('gold'), 9, h - 9, 17) + put(star('gold'), w - 9, h - 9, 17) + put(star('gold'), w / 2, 12, 24),
  chapter_completed: cheer('trophy'),
  chapter_completed_timeline: (w, h) =>
    disc(w / 2, h / 2, w / 2, C.YELLOW_2) +
    art('open-book', w / 2, h / 2 + 1, 26) +
    disc(w - 8, h - 8, 7.5, C.GREEN_5) +
    glyph('check-bold', w - 8, h - 8, 9.5, C.WHITE),

  basic_block_completed: cheer('puzzle-piece'),
  recap_block_completed: cheer('repeat-button', C.BLUE_4, C.BLUE_5),
  test_block_completed: cheer('memo', C.PURPLE_4, C.PURPLE_6),
  block_prereq: object('puzzle-piece'),
  block_recap: object('repeat-button'),
  // The disc ends at y 27, just where the label begins. The dash is centred for a width of 30.
  test_unattempted: (w) =>
    disc(w / 2, 14, 13, C.WHITE, { line: C.GREY_3, width: 1.8 }) +
    glyph('question-bold', w / 2, 14, 16, C.GREY_3) +
    box(3, 27, w - 6, 11, 3, C.BLUE_3) +
    line('M10 32.500H20', C.WHITE, 2.2),

  worksheet_start: () =>
    sheet(22, 8, 50, 60, -8) + art('pencil', 84, 42, 52) + put(star('gold'), 14, 18, 18, { turn: -12 }),
  worksheet_end: () =>
    sheet(22, 10, 50, 60, -8) +
    disc(60, 58, 14, C.GREEN_5) +
    line('M53 58L58 63L67 53', C.WHITE, 4) +
    art('trophy', 98, 38, 54) +
    put(star('gold'), 14, 18, 18, { turn: -12 }),
  // Passing undefined keeps the default colours; false gives lowered arms and a sad mouth.
  worksheet_error: (w, h) =>
    sheet(w / 2 - 6, 14, 66, 84, 8) +
    put(vandu(undefined, undefined, false), w / 2 - 34, h / 2 + 12, 84) +
    art('locked', w / 2 + 62, h - 28, 42),
  worksheet_no_reward: (w, h) =>
    sheet(w / 2 - 34, 14, 68, 86) +
    grey(art('wrapped-gift', 40, h - 36, 54), 0.45) +
    art('pencil', w - 46, h / 2 + 10, 60) +
    line(`M8 ${h - 6}H${w - 8}`, '#C6D6EE', 2.5),
} satisfies Record<string, Scene>;
