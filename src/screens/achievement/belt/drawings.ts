/*
 * Builds the belt pictures as SVG shapes from a few path helpers and the dyes. `disc`, `rays` and
 * `corners` return path strings, while `seam` returns a whole stroked shape that others spread and
 * then refill. A dye is taken apart by position as cloth, fold, light and tip, so the order in
 * `DYES` matters. Shapes are listed from back to front. The pictures are made once, when the
 * module loads, and shared from then on.
 */
import { svgPicture } from '../../../components/svgPicture';
import { DYES, type Dye } from '../../../img/dyes';

/**
 * A circle made of two half arcs, because an SVG arc that ends where it began draws nothing.
 * `disc(56, 56, 56)` starts at `0 56`, goes to `112 56` and comes back. Each string begins with
 * its own move and closes itself, so two can be joined with `+` into one shape, as for a pair of
 * eyes.
 */
const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;

/**
 * Has no fill by itself. Whoever wants one must set `fill` after the spread, or the `none` here
 * wins.
 */
const seam = (d: string, stroke: string, strokeWidth = 1.5) =>
  ({ d, stroke, strokeWidth, fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' }) as const;

/** Tied around a waist that isn't there: the band, its ends, and the knot a little right of the middle. */
const beltOf = ([cloth, fold, light, tip]: Dye) => {
  // An outlined patch: the edge is in the fold colour, and the inside is cloth unless another fill
  // is given, as for the tips. `fill` stands last so that it replaces the one from `seam`.
  const piece = (d: string, fill: string = cloth) => ({ ...seam(d, fold, 2), fill });
  // The knot comes after the ends and covers their upper edges, as the band covers the tabs at the
  // back. `Worn` counts on the proportion of 240 to 100 when it hangs the belt on the circle.
  return svgPicture(240, 100, [
    // Where the band goes round to the back
    piece('M22 15C13 12 6 13 3 19L8 41C12 36 17 34 24 35Z', fold),
    piece('M218 15C227 12 234 13 237 19L232 41C228 36 223 34 216 35Z', fold),
    piece('M12 14C48 28 90 33 132 33C166 33 198 28 228 14L231 37C200 53 166 59 132 59C88 59 44 53 9 37Z'),
    seam('M16 21C50 33 92 38 132 38C164 38 196 33 224 21', light, 2),
    seam('M15 34C50 47 92 53 132 53C164 53 196 48 225 34', light, 2),
    // The ends
    piece('M118 44L142 56L104 97L76 84Z'),
    piece('M86.500 73.200L114.500 86L104 97L76 84Z', tip),
    seam('M121 55L100 77', light, 2),
    piece('M148 44L124 58L166 97L192 82Z'),
    piece('M181 71.500L155 86.800L166 97L192 82Z', tip),
    seam('M146 55.500L167.500 77', light, 2),
    // The knot
    piece(
      'M113 33C113 28 117 26 121 26L145 27C151 27 154 31 153 36L151 56C150 62 146 65 140 64L120 62C114 61 111 57 112 51Z',
    ),
    seam('M121 33C127 39 128 50 123 56M145 33C139 40 138 50 143 57', fold, 2),
    seam('M129 31L138 31.500', light, 2),
  ]);
};

/**
 * The keys are matched one by one in `BeltMap`, so a new dye needs an entry both here and there.
 */
export const BELTS = {
  White: beltOf(DYES.White),
  Yellow: beltOf(DYES.Yellow),
  Orange: beltOf(DYES.Orange),
  Green: beltOf(DYES.Green),
  Purple: beltOf(DYES.Purple),
  Blue: beltOf(DYES.Blue),
  Brown: beltOf(DYES.Brown),
  Red: beltOf(DYES.Red),
  Black: beltOf(DYES.Black),
};

const INK = '#433B6B';
const JACKET = '#FFFFFF';
/**
 * Arms and lapels are drawn twice along the same path, first in this colour and then narrower in
 * white. Widths of 17 and 14, or 9 and 6, leave an edge of 1.5 on either side.
 */
const CREASE = '#C2CDE8';
/**
 * Wedges around the fixed centre 56 56, the middle of the wearer's 112 square. Each fills half of
 * its step: 12 rays are 30 degrees apart and 15 wide. With the radius of the disc beneath, they
 * end exactly at its rim.
 */
const rays = (count: number, r: number) =>
  Array.from({ length: count }, (_, i) => {
    const at = (turn: number) => {
      // The quarter step back centres the first wedge on the top: with 12 rays it runs from -7.5
      // to 7.5 degrees.
      const a = ((turn - 0.25) / count) * 2 * Math.PI;
      // Angle 0 points up and grows clockwise, since y runs downwards in SVG; hence sine for x and
      // minus cosine for y. `at(0)` with 12 rays and radius 56 gives `48.7 0.5`.
      return `${(56 + r * Math.sin(a)).toFixed(1)} ${(56 - r * Math.cos(a)).toFixed(1)}`;
    };
    // From the centre out to the rim, along it clockwise for half a step, and back. The large-arc
    // flag can stay 0 because a wedge never goes beyond half a circle.
    return `M56 56L${at(i)}A${r} ${r} 0 0 1 ${at(i + 0.5)}Z`;
  }).join('');

/** Who wears them: the mascot in its white jacket. The belt goes over its lower half. */
export const Wearer = svgPicture(112, 112, [
  { d: disc(56, 56, 56), fill: '#8DD5F1' },
  { d: rays(12, 56), fill: '#A9E0F6' },
  seam('M45 24C44 14 39 9 33 10M67 24C68 14 73 9 79 10', INK, 3.5),
  { d: disc(32, 10, 4.5) + disc(80, 10, 4.5), fill: '#FFB02E' },
  seam('M32 72C22 66 17 58 15.500 49M80 72C90 66 95 58 96.500 49', CREASE, 17),
  seam('M32 72C22 66 17 58 15.500 49M80 72C90 66 95 58 96.500 49', JACKET, 14),
  { d: disc(14.5, 43, 7) + disc(97.5, 43, 7), fill: INK },
  {
    d: 'M26 72C30 62 42 58 56 58C70 58 82 62 86 72C89 82 91 92 91 99.800A56 56 0 0 1 21 99.800C21 92 23 82 26 72Z',
    fill: JACKET,
  },
  { d: 'M40 59L56 92L72 59Z', fill: '#F8312F' },
  seam('M38 60C42 74 50 86 62 97M74 60C70 74 62 86 50 97', CREASE, 9),
  seam('M38 60C42 74 50 86 62 97M74 60C70 74 62 86 50 97', JACKET, 6),
  { d: 'M27 40C27 27 40 20 56 20C72 20 85 27 85 40C85 54 72 63 56 63C40 63 27 54 27 40Z', fill: INK },
  { d: disc(44, 39, 11.5) + disc(68, 39, 11.5), fill: '#FFFFFF' },
  { d: disc(46.5, 40, 6.2) + disc(65.5, 40, 6.2), fill: '#1B1731' },
  { d: disc(48.5, 37.5, 2.2) + disc(67.5, 37.5, 2.2), fill: '#FFFFFF' },
  { d: 'M48 53C50 60 62 60 64 53Z', fill: '#FF8257' },
]);

/**
 * One path with several moves, each of which lifts the pen. The tiniest strokes show up as dots
 * thanks to the round caps of `seam`.
 */
export const Signature = svgPicture(136, 34, [
  seam(
    'M3.4 25C4.3 24.3 6.5 23.2 8.6 21C10.7 18.8 13.8 14.5 16 11.8C18.1 9 20.6 5.7 21.5 4.5C21.2 6.1 20.3 10.9 19.7 13.8C19 16.6 17.8 20.1 17.6 21.7C17.4 23.3 17.9 23.4 18.5 23.3C19 23.2 20 22.1 20.8 21C21.6 20 22.9 17.7 23.3 17.1C23 18 21.6 22 21.2 23C21.7 22.2 23.3 19.4 24.2 18.4C25.2 17.3 26.2 16.7 26.7 16.7C27.2 16.7 27.4 17.4 27.2 18.4C27 19.3 25.8 21.5 25.7 22.3C25.6 23.1 26.2 23.5 26.8 23.2C27.3 22.9 28.5 21.4 29.3 20.4C30.1 19.3 31.2 17.6 31.6 17.1C31.3 17.8 30 20.7 29.8 21.7C29.6 22.7 29.8 23.5 30.4 23.2C31 22.9 32 21.8 33.4 19.7C34.8 17.6 37.9 12 38.8 10.5C38.1 12.2 35.2 18.9 34.7 21C34.1 23.1 34.8 23.2 35.3 23.2C35.9 23.2 36.7 22 38 21C39.2 20.1 42.1 18.1 42.7 17.4C43.2 16.6 41.9 16.3 41.3 16.5C40.6 16.8 39.3 18 38.8 19C38.2 20 37.8 21.8 37.9 22.5C38 23.1 38.6 23.5 39.4 23C40.1 22.5 41.5 20.7 42.3 19.7C43.1 18.7 43.8 17.5 44.1 17.1C43.8 17.9 42.4 21 42.3 22C42.1 23 42.2 23.6 43.3 23.2C44.3 22.8 47.7 20.3 48.6 19.7M8.9 17.7C10 17.4 13 16.2 15.5 15.7C17.9 15.2 22.3 14.9 23.7 14.8M36.4 13.1C37.2 12.9 39 12.2 41.1 11.8C43.1 11.4 47.4 11 48.6 10.8M33.6 13.8C33.6 13.8 33.8 14 33.8 14M49.4 25.6C50.1 24.5 51.7 21.7 53.4 19C55.1 16.4 57.7 12.3 59.5 9.8C61.2 7.3 63.2 4.8 63.9 3.9C63.6 5.5 62.8 10.9 62.3 13.8C61.7 16.6 61 19.8 60.7 21C62 19.5 65.6 14.8 68.1 11.8C70.7 8.8 74.7 4.6 76 3.2C75.3 5.2 72.7 11.9 71.8 15.1C70.8 18.2 70.4 20.7 70.3 22C70.3 23.4 70.7 23.5 71.3 23.2C71.9 22.9 73.2 21.4 74.1 20.4C75 19.3 76.3 17.6 76.8 17.1C76.5 17.8 75.3 20.7 75.1 21.7C74.9 22.7 75.1 23.4 75.6 23.2C76.1 23 77.2 21.5 78.1 20.4C78.9 19.2 80.2 16.6 80.7 16.1C81.2 15.6 80.6 17.2 81 17.4C81.4 17.6 82.9 16.5 83 17.1C83.1 17.7 81.7 20 81.5 21C81.3 22 81.4 23.1 81.9 23.2C82.3 23.3 83.4 22.2 84.4 21.4C85.4 20.5 87.3 19.2 87.9 18.4C88.6 17.6 88.6 16.9 88.4 16.7C88.2 16.4 87.2 16.4 86.7 17.1C86.1 17.7 85.2 19.3 85 20.4C84.8 21.4 84.8 23.1 85.5 23.1C86.2 23.1 87.6 22.5 89.3 20.4C91 18.2 94.6 12.9 95.9 10.5C97.2 8 97.4 6.5 97.3 5.8C97.2 5.2 96.4 4.7 95.5 6.5C94.5 8.3 92.4 13.8 91.5 16.4C90.6 19 90.2 20.9 90.1 22C90.1 23.1 90.5 23.5 91.1 23.2C91.7 22.9 93.1 21.4 93.9 20.4C94.8 19.3 95.9 17.6 96.2 17.1C96 17.8 94.7 20.7 94.5 21.7C94.4 22.7 94.8 23.4 95.4 23.2C96 23 97.4 21.4 98.2 20.4C99.1 19.3 100.1 17.6 100.5 17.1C100.2 17.8 99 20.7 98.8 21.7C98.6 22.7 98.8 23.4 99.4 23.2C99.9 23 101.1 21.4 101.9 20.4C102.7 19.3 103.8 17.6 104.2 17.1C103.8 18 102.4 22 102.1 23C102.6 22.2 104.2 19.4 105.1 18.4C106 17.4 107 16.9 107.5 16.9C108 16.9 108.2 17.5 108.1 18.4C107.9 19.3 106.6 21.5 106.5 22.3C106.5 23.1 107 23.5 107.6 23.2C108.2 22.9 109.2 21.3 110.4 20.4C111.7 19.4 114.4 18 115 17.4C115.5 16.8 114.2 16.3 113.6 16.5C112.9 16.8 111.7 18 111.2 19C110.6 20 110.3 21.8 110.5 22.5C110.6 23.1 111.1 23.6 112 23C112.8 22.4 113.4 22.3 115.4 19C117.5 15.7 122.7 5.8 124.2 3.2C122.9 5.6 118 14.5 116.5 17.7C115 20.9 115.1 21.4 115.1 22.3C115.2 23.3 115.3 23.5 116.8 23.3C118.3 23.1 121.7 22.2 124.1 21C126.5 19.9 130.5 17.7 131.4 16.4C132.4 15.1 132.9 11.6 129.8 13.1C126.7 14.6 120.2 23 112.8 25.6C105.4 28.3 95.5 28.3 85.4 28.9C75.3 29.6 62.3 29.2 52.2 29.6C42.2 30 29.7 31.2 25.2 31.6M78.8 13.8C78.8 13.8 79 14 79 14',
    '#0A47C2',
    1.2,
  ),
]);

/**
 * A star, or a toothed rim when the two radii are close, as with 20 corners between 32 and 28. The
 * seal draws its rim twice, the dark one lower by 1, so that a dark edge shows beneath the gold.
 */
const corners = (count: number, x: number, y: number, outer: number, inner: number) => {
  const points = Array.from({ length: 2 * count }, (_, i) => {
    // There are twice as many points as corners, so half a turn divided by `count` is one step: 36
    // degrees for five corners.
    const a = (i / count) * Math.PI;
    // Even points lie outside and odd ones inside, starting at the top. `corners(5, 36, 36, 13.5,
    // 6.5)` begins with `36.0 22.5` and goes on to `39.8 30.7`.
    const r = i % 2 ? inner : outer;
    return `${(x + r * Math.sin(a)).toFixed(1)} ${(y - r * Math.cos(a)).toFixed(1)}`;
  });
  return `M${points.join('L')}Z`;
};

/** A gold seal on two ribbons. */
export const Emblem = svgPicture(72, 86, [
  { d: 'M22 48L12 82L23 77L31 86L40 54Z', fill: '#5C2394' },
  { d: 'M50 48L60 82L49 77L41 86L32 54Z', fill: '#A65BD8' },
  { ...seam(corners(20, 36, 35, 32, 28), '#D68100', 3), fill: '#D68100' },
  { ...seam(corners(20, 36, 34, 32, 28), '#FFBA07', 3), fill: '#FFBA07' },
  { d: disc(36, 34, 23.5), fill: '#D68100' },
  { d: disc(36, 35, 22), fill: '#FFCF56' },
  { ...seam(corners(5, 36, 36, 13.5, 6.5), '#D68100', 5), fill: '#D68100' },
  { ...seam(corners(5, 36, 35, 13.5, 6.5), '#FFFFFF', 3), fill: '#FFFFFF' },
  seam('M17 27A21 21 0 0 1 27 16', '#FFF0C2', 3),
]);

/** Hangs down the card's right edge, embroidered with sums; the card shows this drawing from 233 to 293 across. */
const sideBarOf = ([cloth, fold, light, tip]: Dye) =>
  svgPicture(293, 400, [
    { d: 'M249 0H289V350H249Z', fill: fold, fillOpacity: 0.15 },
    { ...seam('M245 -4H281V344H245Z', fold, 2), fill: cloth },
    { ...seam('M245 318H281V344H245Z', fold, 2), fill: tip },
    seam('M250.500 0V312M275.500 0V312', light),
    seam(
      'M263 36V52M255 44H271M257 92L269 104M269 92L257 104M255 148H271M263 141V141.100M263 155V155.100M255 200H271M255 250H271M255 257H271',
      tip,
      3.5,
    ),
    { d: corners(5, 263, 296, 10, 4.6), fill: tip },
  ]);

/**
 * White is left out, which is why `sideBar` is optional in `BeltLook`. Within the visible 60
 * points the band reaches from 12 to 48 and its shadow from 16 to 56. The band starts at -4, above
 * the drawing, so no top edge shows.
 */
export const SIDE_BARS = {
  Yellow: sideBarOf(DYES.Yellow),
  Orange: sideBarOf(DYES.Orange),
  Green: sideBarOf(DYES.Green),
  Purple: sideBarOf(DYES.Purple),
  Blue: sideBarOf(DYES.Blue),
  Brown: sideBarOf(DYES.Brown),
  Red: sideBarOf(DYES.Red),
  Black: sideBarOf(DYES.Black),
};
