/*
 * Maps the names of rewards, such as belts, chips, coins, stars and streak flames, to functions
 * that return their SVG markup for a given width and height. The shapes come from shared makers,
 * and here they get their colours, size and place. Faded states are made by running the drawing
 * through grey, so a change to the shared shape carries over to them.
 */
import { DYES } from '../../../../src/img/dyes.ts';
import { CLRS as C } from '../../../../src/theme/clrs.ts';
import { art, box, disc, fade, glyph, grey, line, mix, oval, put, shape, words } from '../kit.ts';
import { belt, chip, coin, flame, METALS, star, starPath } from '../shapes.ts';
import { solid } from '../solids.ts';
import { object, own, type Scene } from './scene.ts';

const medal = (inside: string) => (w: number, h: number) =>
  put(flame(), w / 2, h * 0.53, w * 0.98) + art(inside, w * 0.74, h * 0.26, w * 0.5, { turn: 18 });

/**
 * The last shape is a faint slanted band of light and must stay last to lie over the gift.
 */
const scratchCard: Scene = (w, h) =>
  box(1, 1, w - 2, h - 2, 12, fade(C.PURPLE_4, C.PURPLE_6)) +
  box(8, 8, w - 16, h - 16, 8, 'none', { line: C.YELLOW_2, width: 1.5 }) +
  art('wrapped-gift', w / 2, h / 2 - 1, 40) +
  shape(`M14 ${h - 15}L${w - 30} 14H${w - 14}V24L28 ${h - 15}Z`, C.WHITE, { alpha: 0.16 });

export const rewards = {
  // The belts ignore width and height and skip own, so the drawing comes out in belt's own
  // coordinates, unscaled. A dye is spread into belt's parameters, so the order within the dye
  // matters.
  belt_white: () => belt(...DYES.White),
  belt_yellow: () => belt(...DYES.Yellow),
  belt_orange: () => belt(...DYES.Orange),
  belt_green: () => belt(...DYES.Green),
  belt_purple: () => belt(...DYES.Purple),
  belt_blue: () => belt(...DYES.Blue),
  belt_brown: () => belt(...DYES.Brown),
  belt_red: () => belt(...DYES.Red),
  belt_black: () => belt(...DYES.Black),

  chip_eka: own(() => chip(1, C.GREEN_3, C.GREEN_5, C.YELLOW_2)),
  chip_dvi: own(() => chip(2, C.BLUE_3, C.BLUE_5, C.YELLOW_2)),
  chip_chatva: own(() => chip(4, C.PURPLE_3, C.PURPLE_6, C.YELLOW_2)),
  chip_ashta: own(() => chip(8, C.ORANGE_3, C.ORANGE_6, C.YELLOW_2)),
  chip_zodasa: own(() => chip(16, '#5B5777', '#231F3D', C.YELLOW_4)),

  element_ttro: own(() => solid(4, C.ORANGE_3, C.ORANGE_6, 0.5, 0.3)),
  element_hexo: own(() => solid(6, C.GREEN_3, C.GREEN_5)),
  element_octo: own(() => solid(8, C.BLUE_2, C.BLUE_5)),
  element_doca: own(() => solid(12, C.PURPLE_3, C.PURPLE_6)),
  element_cosa: own(() => solid(20, '#FFDC83', C.YELLOW_5)),
  pronto: (w, h) => {
    const [x, y] = [w / 2, h / 2];
    return (
      shape(starPath(x, y, 23, 14, 0.86), C.BLUE_6, { line: C.BLUE_6, width: 3 }) +
      disc(x, y, 18, C.BLUE_4) +
      disc(x, y, 14, C.WHITE) +
      line(`M${x} ${y - 9}V${y}L${x + 6} ${y + 4}`, '#433B6B', 2.8) +
      disc(x, y, 2.2, C.ORANGE_4)
    );
  },

  coin_gold: own(() => coin('gold')),
  gold_coin: own(() => coin('gold')),
  silver_coin: own(() => coin('silver')),

  golden_star: own(() => star('gold')),
  silver_star: own(() => star('silver')),
  starish: own(() => star('gold')),
  star_icon: own(() => star('silver')),
  trophy_star: own(() => star('gold')),
  // Half of the 8-wide stroke falls outside the path, which is why the radius is cut by 4: at a
  // width of 100 the path reaches 46 from the middle and the stroke about 50.
  star_burst_2: (w, h) =>
    shape(starPath(w / 2, h / 2, w / 2 - 4, 16, 0.72), METALS.gold.base, { line: METALS.gold.base, width: 8 }),

  active_streak: own(flame),
  inactive_streak: own(() => grey(flame(), 0.35)),
  longest_streak: medal('crown'),
  // medal('crown') gives a function, so it must be called with w and h before grey can take the
  // string.
  longest_streak_disabled: (w, h) => grey(medal('crown')(w, h), 0.35),
  streak_lost: (w, h) =>
    put(grey(flame(), 0.3), w / 2, h / 2, 60) +
    line('M31 20L25 31L33 38L27 50', C.WHITE, 3) +
    shape('M47 42C50 47 53 50 53 54A6 6 0 0 1 41 54C41 50 44 47 47 42Z', C.BLUE_3),
  streak_progress: (w, h) =>
    line('M4 22H17M1 31H13M6 40H16', C.YELLOW_4, 3.5) +
    put(flame(), w - 26, h / 2, 50) +
    art('sparkles', w - 9, 11, 17),
  reward_scratch_card: scratchCard,

  crown_disabled: (w, h) => grey(art('crown', w / 2, h / 2, w), 0.3),
  trophy: object('trophy'),
  goal: (w, h) => art('bullseye', w / 2, h / 2, 23),
  goal_mastered: (w, h) =>
    oval(w / 2, h - 10, 84, 9, mix(C.BLUE_6, '#FFFFFF', 0.25), { alpha: 0.25 }) +
    art('confetti-ball', 42, 62, 46, { flip: true }) +
    art('party-popper', w - 42, 66, 46, { flip: true }) +
    art('bullseye', w / 2, h / 2 + 2, 112) +
    put(star('gold'), w / 2 + 52, 28, 36, { turn: 14 }) +
    put(star('gold'), w / 2 - 58, 24, 24, { turn: -14 }),
  // A fixed grid of 9 by 6 signs, 46 apart across and 40 down, with odd rows pushed in by half a
  // step of 23. A plus stands where x + y divides by 3. The turn looks thrown but is worked out,
  // and stays between -18 and 18: x 1, y 1 gives 10 % 5 = 0 and so -18, while x 2, y 1 gives 17 %
  // 5 = 2 and so 0.
  percentage_pattern: (w, h) => {
    let out = '';
    for (let y = 0; y < 6; y++)
      for (let x = 0; x < 9; x++)
        out += glyph(
          (x + y) % 3 ? 'percent-bold' : 'plus-bold',
          x * 46 + (y % 2) * 23 + 4,
          y * 40 + 6,
          22,
          C.YELLOW_4,
          {
            turn: ((x * 7 + y * 3) % 5) * 9 - 18,
            alpha: 0.22,
          },
        );
    return (
      out +
      words('%', w - 34, h - 18, { size: 110, color: '#FFE7AE' }) +
      words('%', 40, 92, { size: 90, color: '#FFE7AE' })
    );
  },
} satisfies Record<string, Scene>;
