/*
 * Builds four geometry proofs out of moving pieces and hands them on as one record of cuts. The
 * pieces are computed here from sines, cosines and ring corners, or written as outlines, and their
 * keys say where each stands at which frame. Every proof ends in the pose it began with, so that
 * its round can start again without a jump.
 */
import { CLRS as C } from '../../../src/theme/clrs.ts';
import { disc, line, polygon, ring, shape } from '../art/kit.ts';
import { hue, lesson } from './cut.ts';
import type { Key, Layer } from './film.ts';

/** Twelve slices of a disc, laid side by side, make nearly a rectangle. */
const areaOfCircle = lesson(
  150,
  Array.from({ length: 12 }, (_, i): Layer => {
    const r = 108;
    // Half of the slice's chord, about 28, is also the step from one slice to the next. Neighbours
    // point opposite ways, so their slanted sides meet, and twelve steps make about 335, close to
    // half the circumference, 339.
    const half = r * Math.sin(Math.PI / 12);
    const high = r * Math.cos(Math.PI / 12);
    const turn = i * 30 + 15;
    const isUp = i % 2 === 0;
    // An upright slice may end at 0 or at 360, which look alike; the nearer one spares it a long
    // spin. Slice 10 starts at 315 and turns 45 degrees on to 360 instead of 315 back.
    const end = isUp ? (turn > 180 ? 360 : 0) : 180;
    // The tip is the origin of the drawing, so upright slices put it at y 252 and inverted ones at
    // 148. Both kinds then fill the same band, about 104 high.
    const place = [200 + (i - 5.5) * half, isUp ? 200 + high / 2 : 200 - high / 2];
    return {
      name: 'slice',
      art: shape(`M0 0L${-half} ${-high}A${r} ${r} 0 0 1 ${half} ${-high}Z`, i % 2 ? C.BLUE_3 : C.BLUE_5, {
        line: '#FFFFFF',
        width: 2,
      }),
      at: [
        [20 + i, [200, 200]],
        [62 + i, place],
        [118, place],
        [142, [200, 200]],
      ],
      turn: [
        [20 + i, turn],
        [62 + i, end],
        [118, end],
        [142, turn],
      ],
    };
  }),
);

/** The side of a tin, unrolled, is a rectangle; its lids are discs. */
const areaOfCylinder = lesson(140, [
  {
    name: 'side',
    form: {
      keys: [
        [18, 'M153 130H247V270H153Z'],
        [60, 'M52 130H348V270H52Z'],
        [110, 'M52 130H348V270H52Z'],
        [134, 'M153 130H247V270H153Z'],
      ],
      fill: C.ORANGE_4,
    },
  },
  ...[-1, 1].map(
    (side): Layer => ({
      name: 'lid',
      art: disc(0, 0, 47, side < 0 ? C.YELLOW_3 : C.ORANGE_5) + disc(0, 0, 36, side < 0 ? C.YELLOW_2 : C.ORANGE_4),
      at: [
        [18, [200, 200 + side * 70]],
        [60, [200, 200 + side * 120]],
        [110, [200, 200 + side * 120]],
        [134, [200, 200 + side * 70]],
      ],
      size: [
        [18, [1, 0.32]],
        [60, 1],
        [110, 1],
        [134, [1, 0.32]],
      ],
    }),
  ),
]);

/** The outer angles of a polygon, pushed together, are one full turn. */
const polygonAngle = lesson(140, [
  {
    name: 'polygon',
    art: shape(polygon(ring(5, 0, 0, 92)), C.GREEN_2, { line: C.GREEN_5, width: 5 }),
    at: [200, 205],
    size: [
      [30, 1],
      [70, 0.01],
      [112, 0.01],
      [136, 1],
    ],
  },
  ...ring(5, 200, 205, 92).map((corner, i, all): Layer => {
    // The remainder leads the last corner back to the first. The 5 must stay equal to the count
    // given to `ring`.
    const next = all[(i + 1) % 5] ?? corner;
    const along = Math.atan2(next[1] - corner[1], next[0] - corner[0]);
    // 72 degrees is a fifth of a turn. The edges of a regular pentagon differ in direction by just
    // that much, so the five wedges leave no gap once their tips meet in the middle.
    const [a, b] = [along - (72 * Math.PI) / 180, along];
    const r = 62;
    return {
      name: 'angle',
      art: shape(
        `M0 0L${r * Math.cos(a)} ${r * Math.sin(a)}A${r} ${r} 0 0 1 ${r * Math.cos(b)} ${r * Math.sin(b)}Z`,
        hue(i),
      ),
      at: [
        [30, corner],
        [70, [200, 205]],
        [112, [200, 205]],
        [136, corner],
      ],
      size: [
        [70, 1],
        [84, 1.5],
        [112, 1.5],
        [136, 1],
      ],
    };
  }),
]);

/** Wherever the corner stands on the half circle, its angle is a right one. */
const steps = [150, 130, 110, 90, 70, 50, 30, 50, 70, 90, 110, 130, 150];
/**
 * The height is subtracted because y grows downwards: 90 degrees gives the top of the arc, 200 and
 * 130.
 */
const onArc = (degrees: number) =>
  [200 + 140 * Math.cos((degrees * Math.PI) / 180), 270 - 140 * Math.sin((degrees * Math.PI) / 180)] as const;
/**
 * Thirteen steps leave twelve gaps of 12 frames, which is where the 144 comes from. Triangle,
 * corner mark and dot take their keys from the same steps with the same even pace; a different
 * ease on one of them would pull it off the others between keys.
 */
const semicircleAngle = lesson(144, [
  { name: 'half circle', art: shape('M60 270A140 140 0 0 1 340 270Z', C.ORANGE_1, { line: C.ORANGE_4, width: 6 }) },
  {
    name: 'triangle',
    form: {
      keys: steps.map((step, i) => [i * 12, `M60 270L${onArc(step).join(' ')}L340 270Z`, 'even'] as const),
      fill: C.BLUE_3,
      line: C.BLUE_6,
      width: 6,
    },
  },
  {
    name: 'right angle',
    art: line('M30 0V30H0', C.BLUE_6, 5),
    at: steps.map((step, i): Key => [i * 12, onArc(step), 'even']),
    // One leg points at the right end of the half circle.
    turn: steps.map((step, i): Key => [i * 12, 90 - step / 2, 'even']),
  },
  {
    name: 'corner',
    art: disc(0, 0, 13, C.YELLOW_4, { line: '#FFFFFF', width: 4 }),
    at: steps.map((step, i): Key => [i * 12, onArc(step), 'even']),
  },
]);

export const geometry = {
  math_visual_area_of_circle: areaOfCircle,
  math_visual_area_of_cylinder: areaOfCylinder,
  math_visual_polygon_angle: polygonAngle,
  math_visual_semicircle_angle: semicircleAngle,
};
