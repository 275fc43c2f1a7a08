/*
 * Draws a banner for each month from a table of colours and objects. `banner` turns one entry into
 * a scene that layers sky, sun, falling things, a back hill, objects, a front hill and the month's
 * name. `fall` scatters the snow, rain or other small things with seeded dice, so the markup
 * repeats exactly for the same size. The last step maps the table to scenes under the same keys.
 */
import { art, dice, disc, fade, mix, oval, shape, words } from '../kit.ts';
import { starPath } from '../shapes.ts';
import type { Scene } from './scene.ts';

type Month = {
  /**
   * Upper colour first, then lower; the upper one also tints the title.
   */
  sky: [string, string];
  /**
   * The front hill first, then the one behind the objects.
   */
  hills: [string, string];
  sun?: string;
  /** What stands on the hills, from left to right: name, size. */
  things: [string, number][];
  /**
   * Any kind `fall` does not test for, such as 'leaves', is drawn as fallen leaves, and so is a
   * misspelt one.
   */
  falling?: string;
};

/**
 * A key is both the picture's name and, with a capital, the title printed on it.
 */
const MONTHS = {
  january: {
    sky: ['#8DD5F1', '#ECF8FF'],
    hills: ['#FFFFFF', '#DDEBFA'],
    things: [
      ['evergreen-tree', 52],
      ['snowman', 62],
      ['ice-skate', 34],
    ],
    falling: 'snow',
  },
  february: {
    sky: ['#F8B4D0', '#FDEAFA'],
    hills: ['#F18FB1', '#DB6C95'],
    things: [
      ['love-letter', 40],
      ['teddy-bear', 58],
      ['rose', 46],
    ],
    falling: 'hearts',
  },
  march: {
    sky: ['#8DD5F1', '#FFE9DD'],
    hills: ['#8FE3A5', '#5CCB7E'],
    sun: '#FFDC83',
    things: [
      ['tulip', 46],
      ['kite', 56],
      ['hatching-chick', 40],
    ],
    falling: 'petals',
  },
  april: {
    sky: ['#7FA8DE', '#DCEBFA'],
    hills: ['#71DF96', '#3DBB68'],
    things: [
      ['snail', 36],
      ['umbrella-with-rain-drops', 62],
      ['frog', 40],
    ],
    falling: 'rain',
  },
  may: {
    sky: ['#52C8F5', '#DDFFE4'],
    hills: ['#71DF96', '#3DD771'],
    sun: '#FFCF56',
    things: [
      ['sunflower', 54],
      ['honeybee', 34],
      ['deciduous-tree', 62],
    ],
  },
  june: {
    sky: ['#1EB5F0', '#FFF1C9'],
    hills: ['#FFDC83', '#F7BF4F'],
    sun: '#FF9F6C',
    things: [
      ['palm-tree', 66],
      ['beach-with-umbrella', 56],
      ['crab', 34],
    ],
  },
  july: {
    sky: ['#FF9F6C', '#FFE3A8'],
    hills: ['#52C8F5', '#1EB5F0'],
    sun: '#FFF3C4',
    things: [
      ['soft-ice-cream', 50],
      ['sailboat', 60],
      ['watermelon', 42],
    ],
  },
  august: {
    sky: ['#6E66C9', '#F5B6D8'],
    hills: ['#3F8F7B', '#2C6F63'],
    things: [
      ['tent', 58],
      ['telescope', 50],
      ['camping', 46],
    ],
    falling: 'stars',
  },
  september: {
    sky: ['#FFCF56', '#FFF4DA'],
    hills: ['#A6CF5B', '#7FB23C'],
    things: [
      ['backpack', 46],
      ['school', 66],
      ['red-apple', 36],
    ],
    falling: 'leaves',
  },
  october: {
    sky: ['#F0803C', '#FFDDB0'],
    hills: ['#A8552F', '#7E3B1F'],
    sun: '#FFF0C2',
    things: [
      ['jack-o-lantern', 50],
      ['owl', 48],
      ['maple-leaf', 40],
    ],
    falling: 'leaves',
  },
  november: {
    sky: ['#8E8AB8', '#F4D9C6'],
    hills: ['#B98A5A', '#93673C'],
    things: [
      ['mushroom', 40],
      ['hedgehog', 48],
      ['hot-beverage', 46],
    ],
    falling: 'leaves',
  },
  december: {
    sky: ['#2D3A78', '#7C8FD0'],
    hills: ['#F4F8FF', '#D3E0F5'],
    things: [
      ['wrapped-gift', 42],
      ['christmas-tree', 68],
      ['deer', 50],
    ],
    falling: 'snow',
  },
} satisfies Record<string, Month>;

/**
 * The seed depends only on the length of the word, so January and December get the same snowflakes
 * at equal size, and kinds of equal length start from the same rolls.
 */
function fall(kind: string, w: number, h: number) {
  const roll = dice(kind.length * 17);
  return Array.from({ length: kind === 'rain' || kind === 'snow' ? 42 : 14 }, () => {
    // Places stop at 72% of the height, because the hills cover much of what lies below.
    const [x, y] = [roll(0, w), roll(0, h * 0.72)];
    if (kind === 'snow') return disc(x, y, roll(1, 3), '#FFFFFF', { alpha: 0.9 });
    if (kind === 'rain') return shape(`M${x} ${y}l-3 8`, 'none', { line: '#4E83CF', width: 1.6, alpha: 0.6 });
    if (kind === 'stars') return shape(starPath(x, y, roll(1.5, 4.5), 4, 0.3), '#FFF3C4');
    if (kind === 'hearts') return art('heart-suit', x, y, roll(7, 15), { turn: roll(-20, 20), alpha: 0.75 });
    if (kind === 'petals') return oval(x, y, 3.5, 2, '#F7A8C9', { alpha: 0.9 });
    return art('fallen-leaf', x, y, roll(9, 17), { turn: roll(-90, 90), alpha: 0.9 });
  }).join('');
}

const banner =
  (name: string, { sky, hills, sun, things, falling }: Month): Scene =>
  (w, h) => {
    // The two dark skies are listed by name; another dark month must be added here to get white
    // text. Otherwise the sky is pulled 72% towards a dark tone: January's #8DD5F1 becomes
    // #3b4c67.
    const ink = name === 'december' || name === 'august' ? '#FFFFFF' : mix(sky[0], '#1B1731', 0.72);
    // Objects go between the two hills, so the front one hides their feet. Their lower edges rest
    // at `h - 22` whatever their size, with the middle one 4 points lower.
    return (
      shape(`M0 0H${w}V${h}H0Z`, fade(...sky)) +
      (sun ? disc(w - 46, 38, 40, sun, { alpha: 0.35 }) + disc(w - 46, 38, 26, sun) : '') +
      (falling ? fall(falling, w, h) : '') +
      shape(`M0 ${h - 40}Q${w * 0.25} ${h - 68} ${w * 0.55} ${h - 36}T${w} ${h - 48}V${h}H0Z`, hills[1]) +
      things
        .map(([thing, size], i) => art(thing, w * 0.56 + i * 62, h - 22 - size / 2 + (i % 2 ? 4 : 0), size))
        .join('') +
      shape(`M0 ${h - 20}Q${w * 0.3} ${h - 42} ${w * 0.62} ${h - 18}T${w} ${h - 22}V${h}H0Z`, hills[0]) +
      words(name.charAt(0).toUpperCase() + name.slice(1), 22, 62, { size: 34, color: ink, side: 'start' })
    );
  };

/**
 * `Object.fromEntries` widens the keys to plain strings; the cast brings the month names back for
 * the table of scenes.
 */
export const months = Object.fromEntries(
  Object.entries(MONTHS).map(([name, month]) => [name, banner(name, month)]),
) as Record<keyof typeof MONTHS, Scene>;
