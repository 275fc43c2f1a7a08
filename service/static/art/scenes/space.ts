/*
 * Maps names to rockets, astronauts, planets, star fields, smoke and clouds, each a function from
 * width and height to SVG markup. Figures are placed with put or art, and what is painted later
 * lies on top. Strewn things take their places from dice with a fixed seed, so the seed and the
 * order of throws together settle a pattern, and a changed seed may put stars behind words. smoke,
 * sparks and starField are makers that the entries call with their own seeds and counts.
 */
import { CLRS as C } from '../../../../src/theme/clrs.ts';
import { art, box, dice, disc, fade, glyph, line, mix, oval, put, shape } from '../kit.ts';
import { astronaut, INK, planet, rocket, rocketFlame, starPath, vandu } from '../shapes.ts';
import { object, own, type Scene } from './scene.ts';

const flying = () => rocketFlame() + rocket();

/** Billows that rise from the lower left corner. Texts stand above them: that part of the picture stays clear. */
const smoke =
  (seed: number, light: string, shade: string, clear: number): Scene =>
  (w, h) => {
    const roll = dice(seed);
    const rows = 7;
    const top = clear * h;
    // Billows as x, y and radius, from the lowest to the highest; the code below relies on that
    // order.
    const puffs = Array.from({ length: rows }, (_, i) => {
      const r = w * (0.2 - 0.07 * (i / rows)) + roll(0, 10);
      // Before the clamp to 0, the right edge of a billow, x plus radius, is at most w - 8 at the
      // bottom and about 0.56 of that at the top. The 8 leaves room for the shade, which lies 6
      // further right.
      const reach = (w - 8) * (1 - 0.6 * (i / rows) ** 2) - r - roll(0, 22);
      // The first billow sits on the lower edge and the last comes out at top + r, so it just
      // touches the line above which the picture stays clear. With clear at 0.225 and a height of
      // 800 that line is y 180.
      return [Math.max(0, reach), h - ((h - top - r) * i) / (rows - 1), r] as const;
    });
    const [, last, size] = puffs[rows - 1] ?? [0, 0, 0];
    // One more billow at the left edge, half a radius lower than the highest. fill starts its
    // outline at the y of the last entry, so this must come before fill is called.
    puffs.push([0, last + size * 0.5, size]);
    // The outline joins the centres and fills the body down to the lower left corner, and the
    // discs round its edge. It climbs the left side and then comes down, hence the reversal, which
    // works on the new array from map and leaves puffs as it is.
    const fill = (color: string, by: number) =>
      shape(
        `M0 ${h}V${(puffs.at(-1)?.[1] ?? 0) + by}${puffs
          .map(([x, y]) => `L${x + by} ${y + by}`)
          .reverse()
          .join('')}V${h}Z`,
        color,
      ) + puffs.map(([x, y, r]) => disc(x + by, y + by, r, color)).join('');
    const folds = puffs.map(([x, y, r], i) =>
      i % 2 ? line(`M${x - r * 0.2} ${y + r * 0.1}a${r * 0.5} ${r * 0.5} 0 0 1 ${r * 0.7} ${-r * 0.3}`, shade, 4) : '',
    );
    // The shade goes first, 6 lower and further right, so it shows as a rim behind the light body.
    return fill(shade, 6) + fill(light, 0) + folds.join('');
  };

type Place = (x: number, y: number) => boolean;

/**
 * Tries count places, so fewer sparks come back when fits refuses some. One in four, from the
 * first on, is a pointed star and the others are dots: 36 tries give 9 and 27.
 */
const sparks = (
  w: number,
  h: number,
  seed: number,
  count: number,
  color: string = C.WHITE,
  fits: Place = () => true,
) => {
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i) => {
    const [x, y] = [roll(0, w), roll(0, h)];
    // The spark is made before fits is asked, so a refused one uses up its throws as well. A
    // change to fits then removes sparks or brings them back without moving the others.
    const spark =
      i % 4
        ? disc(x, y, roll(0.6, 1.8), color, { alpha: roll(0.4, 1) })
        : shape(starPath(x, y, roll(3, 6), 4, 0.3), color, { alpha: 0.9 });
    return fits(x, y) ? spark : '';
  }).join('');
};

/** Stars strewn over a night sky that the screen paints itself. */
const starField =
  (seed: number, count: number): Scene =>
  (w, h) => {
    const roll = dice(seed);
    return Array.from({ length: count }, (_, i) => {
      const [x, y] = [roll(4, w - 4), roll(4, h - 4)];
      const color = [C.WHITE, C.WHITE, '#FFF3C4', '#CFE9FF'][i % 4] ?? C.WHITE;
      return i % 9 === 0
        ? shape(starPath(x, y, roll(3.5, 6), 4, 0.28), color, { alpha: roll(0.7, 1) })
        : disc(x, y, roll(0.5, 1.5), color, { alpha: roll(0.35, 1) });
    }).join('');
  };

/**
 * The dial hangs on the lower edge and the crown on the upper one, so the height has to bring them
 * together; the small side button is fixed at x 56. The wedge ends 16.5 right of and 9.5 below the
 * middle, which makes it a third of a circle of radius 19.
 */
const stopwatch =
  (base: string, dark: string): Scene =>
  (w, h) =>
    box(w / 2 - 9, 1, 18, 8, 3, dark) +
    box(w / 2 - 4, 6, 8, 10, 1, dark) +
    box(56, 12, 10, 8, 3, dark, { alpha: 0.9 }) +
    disc(w / 2, h - 34, 33, dark) +
    disc(w / 2, h - 35, 30, base) +
    disc(w / 2, h - 35, 22, C.WHITE) +
    shape(`M${w / 2} ${h - 35}V${h - 54}A19 19 0 0 1 ${w / 2 + 16.5} ${h - 25.5}Z`, base, { alpha: 0.45 }) +
    line(`M${w / 2} ${h - 35}V${h - 49}`, INK, 3.5) +
    disc(w / 2, h - 35, 3.5, INK);

const calm = { arms: [20, 70, 80, 70] as [number, number, number, number] };

export const space = {
  update_banner: (w, h) =>
    box(0, 0, w, h, 0, fade(C.BLUE_5, C.BLUE_6, 'right')) +
    sparks(w, h, 5, 36) +
    put(planet(C.ORANGE_3, C.ORANGE_6, C.YELLOW_2), w - 36, 26, 62) +
    disc(24, h + 14, 46, C.PURPLE_5, { alpha: 0.55 }) +
    disc(w * 0.62, h + 26, 50, C.BLUE_4, { alpha: 0.35 }),
  update_banner_rocket: (w, h) => put(flying(), w / 2 + 2, h / 2 - 3, 31, { turn: 40 }),

  red_planet: own(
    () => `<g transform="translate(50 50) scale(1.45) translate(-50 -50)">${planet('#F0573A', '#A1241C')}</g>`,
  ),
  flying_astronaut: (w, h) =>
    line('M18 150Q60 190 96 142', '#C6CEE6', 4) +
    put(astronaut({ arms: [8, 36, 92, 44], legs: [26, 92, 60, 98] }), w / 2 + 6, h / 2 - 4, 168, { turn: 22 }) +
    sparks(w, h, 9, 12, C.YELLOW_2),
  astronaut_on_planet: (_w, _h) =>
    shape('M4 200A100 62 0 0 1 196 200Z', C.ORANGE_4) +
    shape('M120 200A60 50 0 0 1 168 160A100 62 0 0 1 196 200Z', C.ORANGE_5) +
    oval(58, 178, 14, 6, C.ORANGE_5) +
    oval(104, 188, 9, 4, C.ORANGE_5) +
    line('M150 150V70', '#C6CEE6', 4) +
    shape('M152 70L190 82L152 96Z', C.YELLOW_4) +
    put(astronaut({ arms: [16, 70, 92, 38] }), 92, 82, 136),
  astronaut_on_rocket: (w, h) =>
    put(flying(), w / 2 + 2, h / 2 + 14, 150, { turn: 62 }) +
    put(astronaut({ arms: [8, 32, 92, 60], legs: [34, 94, 74, 90] }), w / 2 - 10, 62, 104, { turn: 6 }),
  astronaut_scan: (w) =>
    shape('M118 92L190 66V150Z', C.BLUE_3, { alpha: 0.35 }) +
    put(astronaut({ arms: [18, 68, 90, 60] }), 78, 104, 170) +
    box(112, 90, 30, 22, 6, INK) +
    box(117, 94, 18, 10, 3, C.GREEN_3) +
    line('M127 90V78', INK, 3) +
    disc(127, 76, 4, C.ORANGE_4) +
    shape(starPath(w - 20, 40, 10, 4, 0.32), C.YELLOW_4),
  astronaut_fishing: () =>
    line('M34 24Q42 4 45 24', '#8A5A3B', 2) +
    line('M45 24V36', '#939DB5', 0.9) +
    shape(starPath(45, 40, 5, 5, 0.5), C.YELLOW_4, { line: C.YELLOW_4, width: 1 }) +
    put(astronaut({ arms: [24, 72, 92, 50], legs: [34, 88, 74, 88] }), 20, 25, 42) +
    shape('M2 49A20 9 0 0 1 40 49Z', C.PURPLE_5),
  astronaut_icon: (w, h) =>
    `${disc(w / 2, h / 2, w / 2, C.BLUE_2)}<g>${put(astronaut(calm), w / 2, h / 2 + 5, 42)}</g>`,
  astronaut_sitting: (w, h) =>
    shape(`M1 ${h}A24 15 0 0 1 ${w - 1} ${h}Z`, C.BLUE_5) +
    oval(16, h - 6, 4, 2, C.BLUE_6) +
    put(astronaut({ arms: [26, 74, 74, 74], legs: [22, 86, 78, 86] }), w / 2, 23, 46),

  // The flame is recoloured by replacing text, so both colours must be spelled as rocketFlame
  // writes them; one that does not occur is passed over without an error. The rocket is added
  // afterwards and keeps its own colours.
  rocket_light: (w, h) =>
    put(
      rocketFlame().replaceAll('#FF6723', '#FFE2B8').replaceAll('#FFCF56', '#FFFFFF') + rocket(C.BLUE_2, C.BLUE_3),
      w / 2 + 14,
      h / 2 - 14,
      178,
      { turn: 38 },
    ) + sparks(w, h, 4, 10, C.WHITE),
  // Both arcs lie on the ring of radius 66: the strong one is the quarter from nine to twelve
  // o'clock, the fainter one a tail of about 30 degrees below it. The rocket sits near the front
  // end, turned 96 to fly clockwise.
  rocket_loading: (w, h) => {
    const [x, y] = [w / 2, h / 2];
    return (
      disc(x, y, 66, 'none', { line: C.BLUE_1, width: 5 }) +
      line(`M${x - 66} ${y}A66 66 0 0 1 ${x} ${y - 66}`, C.BLUE_3, 5) +
      line(`M${x - 57} ${y + 33}A66 66 0 0 1 ${x - 66} ${y}`, C.BLUE_2, 5, 0.7) +
      put(planet(C.YELLOW_4, C.YELLOW_5, C.ORANGE_3), x, y, 92) +
      put(flying(), x + 10, y - 64, 46, { turn: 96 })
    );
  },
  rocket_with_flames: (w, h) => {
    // Drawn straight down from 0, 0, with width as half the breadth there, then turned by 42 like
    // the rocket below, so the two turns must change together. The widest trail is painted first,
    // or it would hide the others.
    const trail = (width: number, color: string, length: number) =>
      `<g transform="translate(${w * 0.67} ${h * 0.42}) rotate(42)">${shape(`M${-width} 0C${-width * 1.3} ${length * 0.55} ${-width * 0.3} ${length * 0.7} 0 ${length}C${width * 0.3} ${length * 0.7} ${width * 1.3} ${length * 0.55} ${width} 0Z`, color)}</g>`;
    return (
      trail(42, C.ORANGE_4, 300) +
      trail(29, C.YELLOW_4, 230) +
      trail(15, '#FFF3C4', 150) +
      put(rocket(), w * 0.78, h * 0.31, 192, { turn: 42 })
    );
  },
  rocket_shield_background: (w, h) =>
    oval(w / 2, h / 2, w / 2 - 4, h / 2 - 6, C.YELLOW_2, { alpha: 0.55 }) +
    oval(w / 2, h / 2, w / 2 - 18, h / 2 - 14, C.YELLOW_2) +
    sparks(w, h, 8, 10, C.YELLOW_4),
  rocket_shield: (w, h) =>
    art('shield', w / 2, h / 2, 80) +
    put(flying(), w / 2, h / 2 - 4, 42) +
    art('sparkles', 22, 22, 20) +
    art('sparkles', w - 22, 54, 18),
  inner_smoke: smoke(5, C.WHITE, '#D9E4F5', 0.225),
  outer_smoke: smoke(12, '#E9F1FB', '#C5D4EA', 0.35),

  numdojo_flag: object('triangular-flag'),
  nd_planet_line: () => disc(5, 5, 4, C.WHITE) + line('M5 5L22 30V43', C.WHITE, 2),
  nd_reminder_alarm: object('alarm-clock'),
  raised_hands: object('raising-hands'),
  thumbs_up: object('thumbs-up'),
  vandu_red: (w) => put(vandu(), w / 2, 33, 58),
  vandu_footer: (w) => put(vandu(), w / 2, 38, 70),

  timeline_numdojo_header: (w, h) =>
    box(0, 0, w, h, 0, fade('#2D2A5C', INK, 'right')) +
    // A throw that leaves the words clear.
    sparks(w, h, 791, 50) +
    put(planet(C.PURPLE_3, C.PURPLE_6, C.YELLOW_2), w - 46, 30, 66) +
    put(planet(C.BLUE_3, C.BLUE_6), w - 112, 62, 30) +
    put(flying(), w - 150, 26, 28, { turn: 62 }),
  ramp: (w, h) =>
    shape(`M4 ${h - 4}H${w - 18}V26Q${w - 40} ${h - 8} 4 ${h - 6}Z`, C.BLUE_4) +
    shape(`M${w - 18} 26V${h - 4}H${w - 4}V26Z`, C.BLUE_6) +
    line(`M${w - 11} 26V5`, INK, 2) +
    shape(`M${w - 11} 4L${w - 30} 9L${w - 11} 15Z`, C.ORANGE_4) +
    put(flying(), 43, 35, 30, { turn: 66 }),

  // White texts begin on the left and reach over it: there it is calm and dark.
  monitor: (w, h) =>
    box(w / 2 - 22, h - 30, 44, 24, 2, '#00906A') +
    box(w / 2 - 48, h - 10, 96, 9, 4.5, '#007A59') +
    box(8, 2, w - 16, h - 28, 11, '#00664B') +
    box(16, 10, w - 32, h - 44, 5, fade('#00A077', '#00835F')) +
    art('woman-teacher-medium', w - 78, h / 2 - 13, 98) +
    box(w - 62, 18, 38, 15, 7.5, '#F8312F') +
    disc(w - 54, 25.5, 2.5, C.WHITE) +
    line(`M${w - 47} 25.500H${w - 31}`, C.WHITE, 2.5),
  sunrise: (w, h) => glyph('sun-horizon-fill', w / 2, h / 2, 17, C.ORANGE_4),
  sun: (w, h) => glyph('sun-fill', w / 2, h / 2, 17, C.YELLOW_4),
  moon: (w, h) => glyph('moon-stars-fill', w / 2, h / 2, 16, C.PURPLE_5),

  stopwatch_green: stopwatch(C.GREEN_3, C.GREEN_5),
  stopwatch_orange: stopwatch(C.ORANGE_3, C.ORANGE_5),
  empty_state_calendar: (w, h) =>
    disc(w / 2, h / 2, 92, C.BLUE_1) +
    art('spiral-calendar', w / 2 - 6, h / 2 - 4, 124) +
    art('magnifying-glass-tilted-left', w / 2 + 46, h / 2 + 44, 70),

  stars_1: starField(3, 90),
  stars_2: starField(11, 90),
  // Clear of stars where the dates of a chart stand.
  stars_bg: starField(55, 130),
  // Everything keeps to the edges where words stand: on narrow phones they fill the middle.
  tovmethod_background: (w, h) =>
    sparks(w, h, 31, 120, C.WHITE, (x, y) => Math.abs(x - w / 2) > 135 || (y > 150 && y < 390) || y > 575) +
    put(planet(C.BLUE_3, C.BLUE_6, C.PURPLE_3), 30, 178, 54, { alpha: 0.9 }) +
    put(planet(mix(C.PURPLE_5, INK, 0.2), INK), w - 26, 240, 60, { alpha: 0.8 }) +
    art('comet', w - 26, 24, 34, { alpha: 0.9 }),
  // The ends lie 4 outside the picture, out of view. The line is lowest in the middle, halfway
  // between 4 and 30, at y 17.
  orange_curve: (w) => line(`M-4 4Q${w / 2} 30 ${w + 4} 4`, C.ORANGE_4, 4),
  cloud_surface: (w, h) => {
    // Twelve discs, w / 11 apart from edge to edge, form the billowed top, and the box fills the
    // space below. It runs past the lower end of the picture, and the clip cuts that off.
    const puff = (color: string, top: number, seed: number) => {
      const roll = dice(seed);
      return (
        Array.from({ length: 12 }, (_, i) => disc(i * (w / 11), top + roll(24, 30), roll(17, 23), color)).join('') +
        box(0, top + 26, w, h, 0, color)
      );
    };
    // The orange curve is drawn over the clouds' lower edge.
    const edge = 0.72 * h + 4;
    // Keeps what lies above a curve that sags by 13 in the middle, half of the 26 given, just as
    // orange_curve does. At a height of 100 the edge is at 76 on the sides and 89 in the middle.
    const above = `<clipPath id="above"><path d="M0 0H${w}V${edge}Q${w / 2} ${edge + 26} 0 ${edge}Z"/></clipPath>`;
    return `${above}<g clip-path="url(#above)">${puff(C.BLUE_2, 0, 3)}${puff(C.WHITE, 12, 8)}</g>`;
  },
} satisfies Record<string, Scene>;
