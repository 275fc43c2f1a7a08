import { CLRS as C } from '../../../src/theme/clrs.ts';
import { glyph } from '../art/kit.ts';
import type { Key, Layer } from './film.ts';

/** An animation before it gets its size: the app's table of animations says that. */
export type Cut = {
  frames: number;
  rate?: number;
  /** The width that the layers are drawn for. */
  drawnFor: number;
  layers: Layer[] | (() => Layer[]);
};

/** From nothing to full size and back, once in a round of frames, also over the round's end. */
export function flash(start: number, length: number, round: number, most = 1): Key[] {
  const sizeAt = (frame: number) => {
    const passed = (frame - start + round) % round;
    return passed > length ? 0 : most * (1 - Math.abs((2 * passed) / length - 1));
  };
  const frames = [0, start, start + length / 2, start + length].map((frame) => Math.round(frame) % round);
  return [...new Set([...frames, round])]
    .sort((a, b) => a - b)
    .map((frame) => [frame, sizeAt(frame === round ? 0 : frame)] as const);
}

/** Comes with a little spring at that frame and stays. */
export const arrives = (at: number, most = 1): Key[] => [
  [at, 0, 'pop'],
  [at + 12, most],
];

const DIGITS = 'zero one two three four five six seven eight nine'.split(' ');
const SIGNS: Record<string, string> = {
  '+': 'plus',
  '-': 'minus',
  '×': 'x',
  '=': 'equals',
  '÷': 'divide',
  '?': 'question-mark',
};
const signOf = (letter: string) => (SIGNS[letter] ? `${SIGNS[letter]}-bold` : `number-${DIGITS[Number(letter)]}-bold`);

const isDigit = (letter = '') => /\d/.test(letter);

/** A line of arithmetic around a point. */
export function sum(text: string, x: number, y: number, size: number, color: string) {
  let at = 0;
  const places = [...text].map((letter, i, all) => {
    if (i) at += size * (isDigit(letter) && isDigit(all[i - 1]) ? 0.56 : 0.72);
    return at;
  });
  return [...text].map((letter, i) => glyph(signOf(letter), x + (places[i] ?? 0) - at / 2, y, size, color)).join('');
}

/** Drawn for a square of 400 points; each shows one idea and then starts again. */
export const lesson = (frames: number, layers: Layer[]): Cut => ({ frames, drawnFor: 400, layers });

const HUES = [C.YELLOW_4, C.BLUE_4, C.GREEN_4, C.PURPLE_4, C.ORANGE_4];
export const hue = (i: number) => HUES[i % HUES.length] ?? C.BLUE_4;
