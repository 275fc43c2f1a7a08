/*
 * Turns a name into a finished animation. Names listed in the table of sizes take their cut from
 * one of the four families and their measures from that table; any other name gets a planet of 400
 * by 400. Both ways end in `film`, and `animationFile` writes the result as JSON.
 */
import { ANIMATION_SIZES, type AnimationName } from '../../../src/lottie/sizes.ts';
import { CLRS as C } from '../../../src/theme/clrs.ts';
import { put } from '../art/kit.ts';
import { planet } from '../art/shapes.ts';
import type { Cut } from './cut.ts';
import { film } from './film.ts';
import { joy } from './joy.ts';
import { lessons } from './lessons.ts';
import { methods } from './methods.ts';
import { space } from './space.ts';

/** What moves on the static host, by family. */
export const MOVING = { joy, lessons, methods, space };

/**
 * The type demands a cut for each name in the table of sizes. If two families share a key, the
 * later spread wins.
 */
const CUTS: Record<AnimationName, Cut> = { ...joy, ...lessons, ...methods, ...space };
const isNamed = (name: string): name is AnimationName => Object.hasOwn(ANIMATION_SIZES, name);

/** Data names planets by addresses of its own: they turn a little, each in its colours. */
const HUES = [
  [C.BLUE_3, C.BLUE_6],
  [C.ORANGE_3, C.ORANGE_5],
  [C.GREEN_3, C.GREEN_5],
  [C.PURPLE_3, C.PURPLE_6],
] as const;
function planetCut(name: string): Cut {
  // The sum of the letter codes picks the look, so a name keeps its colours on every call. For "a"
  // it is 97: 97 % 4 = 1 takes the orange pair, and 97 % 3 = 1 adds the yellow.
  const deal = [...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);
  const [base, dark] = HUES[deal % HUES.length] ?? HUES[0];
  const art = put(planet(base, dark, deal % 3 ? C.YELLOW_2 : undefined), 0, 0, 380);
  return {
    frames: 120,
    drawnFor: 400,
    layers: [
      {
        art,
        at: [
          [0, [200, 194]],
          [60, [200, 206]],
          [120, [200, 194]],
        ],
        turn: [
          [0, -3],
          [60, 3],
          [120, -3],
        ],
      },
    ],
  };
}

export function animation(name: string) {
  const { frames, rate, drawnFor, layers } = isNamed(name) ? CUTS[name] : planetCut(name);
  const [width, height] = isNamed(name) ? ANIMATION_SIZES[name] : [400, 400];
  return film({ name, width, height, frames, rate, drawnFor }, typeof layers === 'function' ? layers() : layers);
}

export const animationFile = (file: string) => JSON.stringify(animation(file.replace('.json', '')));
