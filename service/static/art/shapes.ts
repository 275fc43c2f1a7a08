/** Who and what lives in these pictures, each on a square of 100 points. */
import { art, box, disc, line, mix, oval, polygon, ring, shape } from './kit.ts';

export const INK = '#433B6B';

/**
 * Depth is the inner radius as a share of the outer one: r 40 with 0.52 puts the notches at 20.8.
 * A smaller share gives thinner rays.
 */
export const starPath = (x: number, y: number, r: number, points = 5, depth = 0.5, turn = 0) => {
  const outer = ring(points, x, y, r, turn);
  // Half a step further round than the outer ring, which is 36 degrees for five points, so each
  // notch falls midway between two tips.
  const inner = ring(points, x, y, r * depth, turn + 180 / points);
  // Tips and notches alternate to make one closed outline. Both rings have the same number of
  // points, so the fallback only satisfies the type.
  return polygon(outer.flatMap((p, i) => [p, inner[i] ?? p]));
};

export const METALS = {
  gold: { light: '#FFDC83', base: '#FFBA07', dark: '#E08A00' },
  silver: { light: '#F4F6FB', base: '#C9D0DF', dark: '#939DB5' },
};

export function star(metal: keyof typeof METALS) {
  const { light, base, dark } = METALS[metal];
  const path = starPath(50, 53, 40, 5, 0.52);
  // Strokes in the fill's own colour fatten the star. On the same path, the dark stroke reaches 7
  // points out and the base one 3.5, which leaves a dark rim of 3.5 all round.
  return (
    shape(path, dark, { line: dark, width: 14 }) +
    shape(path, base, { line: base, width: 7 }) +
    shape(starPath(50, 53, 25, 5, 0.52), light, { line: light, width: 6 }) +
    oval(34, 38, 6, 3, '#FFFFFF', { alpha: 0.8 })
  );
}

export function coin(metal: keyof typeof METALS) {
  const { light, base, dark } = METALS[metal];
  // The dark disc lies 4 points lower than the base one, and what sticks out below looks like the
  // coin's thickness. The two inner discs both end at y 83 but start at 13 and 17, so the darker
  // one shows as a shadow under the upper rim.
  return (
    disc(50, 52, 46, dark) +
    disc(50, 48, 46, base) +
    disc(50, 48, 35, mix(base, dark, 0.55)) +
    disc(50, 50, 33, mix(base, dark, 0.2)) +
    shape(starPath(50, 50, 20, 5, 0.5), light, { line: light, width: 6 }) +
    line('M17 34A38 38 0 0 1 36 14', '#FFFFFF', 5, 0.7)
  );
}

const flameShape =
  'M50 4C56 24 80 34 80 64C80 84 66 96 50 96C34 96 20 84 20 64C20 52 26 44 31 36C33 44 36 48 41 49C38 34 42 16 50 4Z';
/**
 * Three tongues from large to small; each later one lies inside the one before and would be hidden
 * if painted first.
 */
export const flame = () =>
  shape(flameShape, '#FF6723') +
  shape('M51 44C54 56 66 60 66 74C66 86 59 92 50 92C41 92 34 86 34 75C34 64 46 58 51 44Z', '#FFB02E') +
  shape('M50 68C52 74 57 76 57 82C57 88 54 91 50 91C46 91 43 88 43 83C43 77 48 74 50 68Z', '#FFF3C4');

/** Upright; the flame may be left out and drawn by whoever lets it flicker. */
export const rocketFlame = () =>
  shape('M37 84C33 98 46 104 50 118C54 104 67 98 63 84Z', '#FF6723') +
  shape('M42 84C40 94 48 98 50 107C52 98 60 94 58 84Z', '#FFCF56');
/**
 * Fins and nozzle come first so that the hull covers their inner edges. Hull, shaded side and nose
 * share the points 68.57 28.88 and 31.43 28.88; move one and the seams open. The nozzle reaches
 * down to y 87 and rocketFlame starts at 84, so the flame belongs underneath, painted before this.
 */
export const rocket = (trim = '#F8312F', deep = '#CA0B4A') =>
  shape('M31 52C17 58 12 72 14 90C21 83 28 80 36 80Z', deep) +
  shape('M69 52C83 58 88 72 86 90C79 83 72 80 64 80Z', deep) +
  box(38, 78, 24, 9, 3, INK) +
  shape(
    'M68.57 28.88C71.58 37.19 73 45.9 73 54C73 65 70 75 66 81H34C30 75 27 65 27 54C27 45.9 28.42 37.19 31.43 28.88Z',
    '#F4F4F8',
  ) +
  shape('M68.57 28.88C71.58 37.19 73 45.9 73 54C73 65 70 75 66 81H56C60 63 60 45 58 28.88Z', '#D5D9EA') +
  shape('M50 2C58.8 9.15 64.88 18.72 68.57 28.88C57 32 43 32 31.43 28.88C35.12 18.72 41.2 9.15 50 2Z', trim) +
  shape('M50 2C58.8 9.15 64.88 18.72 68.57 28.88C65 29.8 61.5 30.4 58 30.7C57 20 54.5 10 50 2Z', deep) +
  disc(50, 47, 11, INK) +
  disc(50, 47, 7.5, '#83CBFF') +
  disc(47, 44, 2.5, '#FFFFFF') +
  shape('M46 64H54V88C54 91 46 91 46 88Z', deep);

/** In one colour, for places where only the outline counts: gaps set the parts apart. */
export function rocketOutline(color: string) {
  const body = 'M50 2C65 14 73 34 73 54C73 65 70 75 66 81H34C30 75 27 65 27 54C27 34 35 14 50 2Z';
  const fins = 'M31 52C17 58 12 72 14 90C21 83 28 80 36 80ZM69 52C83 58 88 72 86 90C79 83 72 80 64 80Z';
  // Starts at y 89, lower than the coloured flame, to stay clear of the gap that the mask cuts
  // around the hull.
  const flame = 'M37 89C35 98 46 104 50 118C54 104 65 98 63 89Z';
  // A circle of radius 11 made of two half arcs. It is joined to the body's path, where the
  // even-odd rule turns it into a hole.
  const porthole = 'M61 47A11 11 0 1 0 39 47A11 11 0 1 0 61 47Z';
  // White in the mask keeps and black removes: the stroke of 9 clears 4.5 points around the hull
  // from fins and flame. The hull itself is drawn outside the masked group, or it would vanish
  // too. The mask doesn't depend on the colour, so several outlines on one page can share its
  // fixed id.
  return (
    `<mask id="gap">${box(0, 0, 100, 120, 0, '#FFFFFF')}${shape(body, '#000000', { line: '#000000', width: 9 })}</mask>` +
    `<g mask="url(#gap)">${shape(fins + flame, color)}</g><g fill-rule="evenodd">${shape(body + porthole, color)}</g>`
  );
}

/**
 * Points are absolute on the square of 100, not offsets. Leaving out arms or legs keeps the
 * default stance for that pair.
 */
export type Pose = { arms?: [number, number, number, number]; legs?: [number, number, number, number] };
/** Hands and feet are given as points: left x, y, right x, y. */
export function astronaut({ arms = [14, 58, 86, 58], legs = [38, 96, 62, 96] }: Pose = {}) {
  const suit = '#EEF1FA';
  const shade = '#C6CEE6';
  // The start is ready-made path text, while the end comes as numbers because the hand or foot is
  // centred on it too.
  const limb = (from: string, x: number, y: number, end: string, color: string) =>
    line(`M${from}L${x} ${y}`, color, 12) + disc(x, y, 7, end);
  // Painted from back to front: backpack, legs, left arm, body, right arm. The left limbs are in
  // the shade colour and the left arm starts behind the body, so that side looks further away.
  return (
    box(28, 42, 44, 32, 9, '#939DB5') +
    limb('40 72', legs[0], legs[1], '#FF822D', shade) +
    limb('60 72', legs[2], legs[3], '#FF822D', suit) +
    limb('36 52', arms[0], arms[1], '#FF822D', shade) +
    box(32, 42, 36, 36, 13, suit) +
    limb('64 52', arms[2], arms[3], '#FF822D', suit) +
    box(40, 55, 20, 12, 4, '#1EB5F0') +
    disc(46, 61, 2.5, '#FFDC83') +
    disc(54, 61, 2.5, '#F8312F') +
    disc(50, 26, 23, shade) +
    disc(49, 25, 22, suit) +
    box(32, 14, 36, 25, 12, INK) +
    line('M39 24Q41 19 47 19', '#83CBFF', 4) +
    disc(61, 32, 2, '#83CBFF')
  );
}

/** The mascot: a beetle with large eyes. */
export function vandu(shell = '#F8312F', deep = '#CA0B4A', cheer = true) {
  // Arms go under the shell, which hides where they begin. The darker oval reaches y 98 and the
  // shell 95, leaving a rim of 3 points below. The pupils sit 2 points inwards from the middle of
  // the eyes, but both glints are shifted the same way, as from one light.
  return (
    line('M39 24C38 12 32 7 25 8', INK, 4) +
    line('M61 24C62 12 68 7 75 8', INK, 4) +
    disc(24, 8, 5, '#FFB02E') +
    disc(76, 8, 5, '#FFB02E') +
    line(cheer ? 'M20 62C10 58 6 50 5 43' : 'M20 66C12 70 9 76 8 82', INK, 6) +
    line(cheer ? 'M80 62C90 58 94 50 95 43' : 'M80 66C88 70 91 76 92 82', INK, 6) +
    oval(50, 68, 36, 30, deep) +
    oval(50, 66, 36, 29, shell) +
    disc(24, 66, 6, INK) +
    disc(76, 66, 6, INK) +
    disc(34, 86, 5, INK) +
    disc(66, 86, 5, INK) +
    oval(50, 74, 17, 19, '#FFDEA7') +
    oval(50, 38, 29, 22, INK) +
    disc(39, 37, 11, '#FFFFFF') +
    disc(61, 37, 11, '#FFFFFF') +
    disc(41, 38, 6, '#1B1731') +
    disc(59, 38, 6, '#1B1731') +
    disc(43, 36, 2, '#FFFFFF') +
    disc(61, 36, 2, '#FFFFFF') +
    (cheer ? shape('M43 51C45 57 55 57 57 51Z', '#FF8257') : line('M45 55Q50 51 55 55', '#FF8257', 2.5))
  );
}

/**
 * The halo is drawn in halves: the upper arc before the disc, so that it passes behind, and the
 * lower arc after it. Both need the same radii and rotation, or their ends no longer meet.
 */
export const planet = (base: string, dark: string, halo?: string) =>
  (halo ? `<g transform="rotate(-20 50 50)">${line('M6 50A44 13 0 0 1 94 50', mix(halo, dark, 0.35), 7)}</g>` : '') +
  disc(50, 50, 32, base) +
  shape('M64 21.200A32 32 0 1 1 25.5 70.500A36 36 0 0 0 64 21.200Z', dark, { alpha: 0.55 }) +
  disc(38, 40, 5, dark, { alpha: 0.4 }) +
  disc(52, 58, 7, dark, { alpha: 0.4 }) +
  disc(56, 33, 3, dark, { alpha: 0.4 }) +
  (halo ? `<g transform="rotate(-20 50 50)">${line('M6 50A44 13 0 0 0 94 50', halo, 7)}</g>` : '');

/**
 * The front shape ends at y 66 and the shade at 72, so a strip of shadow remains along the bottom.
 */
export const cloud = (color = '#FFFFFF', shade = '#DCEBFA') =>
  shape('M22 72A16 16 0 0 1 20 40A20 20 0 0 1 54 28A17 17 0 0 1 82 42A15.5 15.5 0 0 1 80 72Z', shade) +
  shape('M24 66A13 13 0 0 1 22 42A19 19 0 0 1 54 30A16 16 0 0 1 80 44A12 12 0 0 1 80 66Z', color);

/** A tied belt, 102 by 80. */
export function belt(base: string, dark: string, light: string, tip = light) {
  const tail = (d: string, end: string) =>
    shape(d, base, { line: dark, width: 1.5 }) + shape(end, tip, { line: dark, width: 1.5 });
  // The full oval is the far side of the loop; the arcs then repaint its lower half in the
  // brighter base colour as the near side. Widths of 15 and 12 leave an outline of 1.5 on both
  // edges. The knot comes after the tails because it has to cover their upper ends.
  return (
    oval(51, 27, 42, 18, 'none', { line: dark, width: 15 }) +
    oval(51, 27, 42, 18, 'none', { line: mix(base, dark, 0.6), width: 12 }) +
    line('M9 27A42 18 0 0 0 93 27', dark, 15) +
    line('M9 27A42 18 0 0 0 93 27', base, 12) +
    line('M12 32A42 17 0 0 0 38 43', light, 2, 0.8) +
    line('M64 43A42 17 0 0 0 90 32', light, 2, 0.8) +
    tail('M42 46L55 52L37 76L22 70Z', 'M27.5 63.500L41.5 70L37 76L22 70Z') +
    tail('M60 46L47 52L65 76L80 70Z', 'M74.5 63.500L60.5 70L65 76L80 70Z') +
    box(38, 35, 26, 20, 7, base, { line: dark, width: 1.5 }) +
    line('M45 38Q49 45 44 52M57 38Q53 45 58 52', dark, 1.5)
  );
}

/** A coding chip with as many lights as its number says. */
export function chip(lights: number, base: string, dark: string, light: string) {
  // Lines run right across in both directions. The body covers their middle, and only the pins at
  // the edges stay visible.
  const legs = [30, 43, 57, 70].map((n) => line(`M${n} 8V92M8 ${n}H92`, '#C9D0DF', 5)).join('');
  // Only 1, 2, 4 and 8 have a grid of their own. Any other number is laid out on four by four,
  // which 16 fills exactly.
  const [columns, rows] =
    lights === 1 ? [1, 1] : lights === 2 ? [2, 1] : lights === 4 ? [2, 2] : lights === 8 ? [4, 2] : [4, 4];
  const step = lights > 4 ? 12 : 20;
  const dots = Array.from({ length: lights }, (_, i) => {
    // Counted from the middle of the grid. With 8 lights, number 5 is in column 1 of row 1: x = 50
    // + (1 - 1.5) * 12 = 44 and y = 50 + (1 - 0.5) * 12 = 56.
    const x = 50 + ((i % columns) - (columns - 1) / 2) * step;
    const y = 50 + (Math.floor(i / columns) - (rows - 1) / 2) * step;
    const r = lights > 4 ? 4 : 7 + (lights === 1 ? 5 : 0);
    return disc(x, y, r + 1.5, light, { alpha: 0.35 }) + disc(x, y, r, light);
  });
  // The dark box shows 3 points below the base one as an edge. The lights are laid out around y
  // 50, and the shift by -1 brings them to 49, the middle of the body.
  return (
    legs +
    box(16, 18, 68, 68, 13, dark) +
    box(16, 15, 68, 68, 13, base) +
    box(23, 22, 54, 54, 9, dark, { alpha: 0.65 }) +
    `<g transform="translate(0 -1)">${dots.join('')}</g>`
  );
}

/** Head and shoulders of a child in a shirt of that colour. */
export const bust = (face: string, shirt: string) =>
  shape('M12 100C12 76 30 68 50 68C70 68 88 76 88 100Z', shirt) +
  shape('M38 69Q50 82 62 69L58 60H42Z', mix(shirt, '#FFFFFF', 0.45)) +
  art(face, 50, 38, 68);
