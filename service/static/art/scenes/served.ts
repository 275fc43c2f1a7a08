/*
 * Makes a square picture of 240 points for any name, even one that fits no known kind. served
 * turns the name into a number with dealt, takes the first row of KINDS whose pattern fits, and
 * calls its drawing function with the name and the number; if none fits, it draws a child's
 * portrait. The number picks colours, faces and objects through one, so a name looks the same at
 * each call without anything being stored.
 */
import { CLRS as C } from '../../../../src/theme/clrs.ts';
import { art, box, disc, fade, glyph, line, mix, put, words } from '../kit.ts';
import { bust, chip, planet } from '../shapes.ts';
import { solid } from '../solids.ts';

/** What data names by an address of its own, such as a child's photo or a stone: drawn by the words in its name. */
export const SERVED_SIZE = 240;

type Hue = readonly [light: string, dark: string];
const HUES: readonly Hue[] = [
  [C.BLUE_3, C.BLUE_6],
  [C.ORANGE_3, C.ORANGE_5],
  [C.GREEN_3, C.GREEN_5],
  [C.PURPLE_3, C.PURPLE_6],
  [C.YELLOW_3, C.YELLOW_5],
  ['#FF8A80', '#A10F22'],
];
const SKINS = ['-light', '-medium-light', '-medium', '-medium-dark', '-dark'];
/**
 * The place in the list is the number itself, so 'none' must stay first as 0 and no word may be
 * left out.
 */
const NUMBERS = 'none one two three four five six seven eight nine ten eleven twelve thirteen'.split(' ');

/**
 * A small rolling hash that starts at 7 and stays below 100003. 'p1' gives 7 * 31 + 112 = 329,
 * then 329 * 31 + 49 = 10248. Changing the numbers here would give existing names other looks.
 */
const dealt = (name: string) => [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 100_003, 7);
/**
 * Wraps round the list, so a whole number from 0 up will do. The list must not be empty, or the
 * cast would hide an undefined.
 */
const one = <T>(list: readonly T[], number: number) => list[number % list.length] as T;

const ELEMENT_ART: Record<string, string> = {
  fire: 'fire',
  earth: 'seedling',
  air: 'wind-face',
  space: 'ringed-planet',
  water: 'droplet',
};

const middle = SERVED_SIZE / 2;
const whole = (body: string, size = SERVED_SIZE) => put(body, middle, middle, size);
const ground = (from: string, to: string) => box(0, 0, SERVED_SIZE, SERVED_SIZE, 0, fade(from, to));

/** Things that children program, each in a window of its own. */
const PROJECTS: Record<string, [from: string, to: string, hero: string, others: string[]]> = {
  snake: ['#DDFFE4', C.GREEN_3, 'snake', ['red-apple', 'red-apple', 'trophy']],
  maze: [C.YELLOW_1, C.YELLOW_3, 'robot', ['key', 'door', 'gem-stone']],
  space: ['#322A5E', '#1D1B33', 'rocket', ['alien-monster', 'star', 'comet']],
  quiz: [C.PURPLE_1, C.PURPLE_3, 'light-bulb', ['red-question-mark', 'check-mark-button', 'trophy']],
  piano: [C.ORANGE_1, C.ORANGE_3, 'musical-keyboard', ['musical-notes', 'musical-note', 'headphone']],
  weather: [C.BLUE_1, C.BLUE_3, 'sun-behind-cloud', ['umbrella', 'snowflake', 'thermometer']],
};
/**
 * An unknown name gets the maze; the empty tuple after it is there for the types. The three side
 * objects stand at x 46, 120 and 194, with the middle one raised to y 76 above the hero.
 */
const project = (name: string) => {
  const [from, to, hero, others] = PROJECTS[name.replace('project-', '')] ?? PROJECTS.maze ?? ['', '', '', []];
  return (
    box(10, 26, 220, 188, 16, '#2B2B2B') +
    [30, 46, 62].map((x, i) => disc(x, 42, 5, [C.ORANGE_4, C.YELLOW_4, C.GREEN_4][i] ?? C.WHITE)).join('') +
    box(18, 58, 204, 148, 10, fade(from, to)) +
    art(hero, middle, 130, 92) +
    others.map((other, i) => art(other, 46 + i * 74, i === 1 ? 76 : 184, 30)).join('')
  );
};

/**
 * The first match wins, so narrow patterns must stand before wide ones: 'course-apps' and
 * 'project-maze' would also fit the last row. Rows that make several choices shift the number for
 * some of them, as in deal >> 3, so that the choices are less tied to each other.
 */
const KINDS: [RegExp, (name: string, deal: number) => string][] = [
  [/^project-/, project],
  [
    /^course-/,
    (name, deal) =>
      disc(132, 96, 92, one(HUES, deal)[0], { alpha: 0.35 }) +
      disc(132, 96, 70, one(HUES, deal)[1], { alpha: 0.6 }) +
      art({ blocks: 'puzzle-piece', rules: 'joystick', apps: 'mobile-phone' }[name.slice(7)] ?? 'robot', 132, 96, 112) +
      glyph('sparkle-fill', 214, 30, 30, C.YELLOW_3),
  ],
  [
    /^parent-/,
    (_, deal) =>
      ground(C.BLUE_1, C.PURPLE_2) +
      put(bust(one(['woman', 'man'], deal) + one(SKINS, deal >> 3), one(HUES, deal >> 1)[1]), middle, middle + 10, 220),
  ],
  [
    /^elective-/,
    (name, deal) =>
      ground(...one(HUES, deal)) +
      art(name.replace('elective-', ''), middle, middle, 136) +
      glyph('sparkle-fill', 194, 48, 34, C.WHITE),
  ],
  [
    /halo/,
    (name, deal) => {
      const [light, dark] = name === 'locked_halo' ? [C.GREY_2, C.GREY_3] : one(HUES, deal);
      return (
        disc(middle, middle, 112, light, { alpha: 0.24 }) +
        disc(middle, middle, 96, 'none', { line: dark, width: 3, alpha: 0.7 })
      );
    },
  ],
  [/^(fire|earth|air|space|water)$/, (name) => art(ELEMENT_ART[name] ?? 'star', middle, middle, 200)],
  [/tetra|ttro/, () => whole(solid(4, C.ORANGE_3, C.ORANGE_6, 0.5, 0.3))],
  [/hexo|cub/, () => whole(solid(6, C.GREEN_3, C.GREEN_5))],
  [/octo/, () => whole(solid(8, C.BLUE_2, C.BLUE_5))],
  [/do[cd]a/, () => whole(solid(12, C.PURPLE_3, C.PURPLE_6))],
  [/cosa/, () => whole(solid(20, C.YELLOW_2, C.YELLOW_5))],
  [
    /eka|dvi|chatva|ashta|zodasa|chip/,
    (name, deal) =>
      whole(
        chip(
          one(
            [1, 2, 4, 8, 16],
            Math.max(
              0,
              ['eka', 'dvi', 'chatva', 'ashta', 'zodasa'].findIndex((word) => name.includes(word)),
            ),
          ),
          ...one(HUES, deal),
          C.YELLOW_2,
        ),
      ),
  ],
  [
    /stone|gem/,
    (name, deal) => {
      const label = name.split(/[-_]/).at(-1) ?? '';
      const number = NUMBERS.indexOf(label);
      const own = name.match(/-([0-9a-f]{6})-/)?.[1];
      // 'none' is tested first, so it is grey even if the name carries a colour. In
      // 'stone-1eb5f0-three' the six hex digits between hyphens become the dark colour and, mixed
      // with white, the light one; without them the hue is dealt.
      const [light, dark] =
        number === 0 ? [C.GREY_2, C.GREY_4] : own ? [mix(`#${own}`, '#FFFFFF', 0.6), `#${own}`] : one(HUES, deal);
      // 'three' becomes 3, 'none' stays blank, and another label gives its first three letters, so
      // 'opal' turns into OPA and takes the smaller type.
      const text = number > 0 ? String(number) : number === 0 ? '' : label.slice(0, 3).toUpperCase();
      return (
        whole(solid(12, light, dark, 0.32, 0.36)) +
        words(text, middle, middle + 26, { size: text.length > 2 ? 52 : 78, color: C.WHITE })
      );
    },
  ],
  [/planet|^p\d/, (_, deal) => whole(planet(...one(HUES, deal), deal % 2 ? C.YELLOW_2 : undefined))],
  [
    /teacher|tutor|^t\d/,
    (_, deal) =>
      ground(C.BLUE_2, C.BLUE_4) +
      art(`${one(['woman', 'man'], deal)}-teacher${one(SKINS, deal >> 2)}`, middle, middle + 14, 212),
  ],
  [
    /hw|homework|question|sheet|page/,
    (_, deal) =>
      ground('#FFFFFF', '#F3F6FC') +
      [1, 2, 3, 4, 5].map((row) => line(`M0 ${row * 42}H${SERVED_SIZE}`, C.BLUE_2, 1, 0.7)).join('') +
      line('M30 0V240', '#FF8A80', 1.5, 0.8) +
      [0, 1, 2, 3]
        .map((row) =>
          words(`${12 + ((deal + row * 7) % 30)} + ${3 + ((deal + row * 5) % 17)} =`, 46, 76 + row * 42, {
            size: 25,
            color: C.BLUE_6,
            weight: 500,
            side: 'start',
          }),
        )
        .join('') +
      art('pencil', 196, 190, 76),
  ],
  [
    /course|class|project|code|game|pack|^(c|pr|air)\d*$/,
    (_, deal) =>
      ground(...one(HUES, deal)) +
      art(
        one(['rocket', 'robot', 'video-game', 'puzzle-piece', 'light-bulb', 'abacus', 'joystick', 'bar-chart'], deal),
        middle,
        middle - 4,
        136,
      ) +
      glyph('sparkle-fill', 194, 48, 34, C.WHITE),
  ],
];

export function served(name: string) {
  const deal = dealt(name);
  const kind = KINDS.find(([word]) => word.test(name));
  if (kind) return kind[1](name, deal);
  // An empty name ends here too: dealt gives 7, so the hue is 7 % 6 = 1, the face is 'boy' and the
  // skin is 7 >> 3 = 0, '-light'.
  const [light, dark] = one(HUES, deal);
  return (
    ground(C.YELLOW_1, light) +
    put(bust(one(['girl', 'boy', 'child'], deal) + one(SKINS, deal >> 3), dark), middle, middle + 10, 220)
  );
}
