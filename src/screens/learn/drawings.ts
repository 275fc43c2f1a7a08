/*
 * Holds the small vector drawings of the learn pages as lists of paths. The two numbers of a
 * drawing are the width and height of the box its coordinates lie in, so a path and its box have
 * to change together. Colours are left to the place of use: `Place` is given a fill there, and
 * `Down` a stroke.
 */
import { svgPicture } from '../../components/svgPicture';

export const MathCourse = svgPicture(14, 14, [
  { d: 'M5.600 0h2.800v3.600H12v2.800H8.400V10H5.600V6.400H2V3.600h3.600zM2 11.200h10V14H2z' },
]);
export const CodingCourse = svgPicture(24, 24, [
  {
    d: 'm8.600 5.200 2 2L5.800 12l4.800 4.800-2 2L1.800 12zM15.400 5.200l-2 2 4.800 4.800-4.800 4.800 2 2 6.800-6.800z',
  },
]);
/**
 * Drawn as an open line from 2,2 over 8,8 to 2,14. Half the stroke is 1.3, less than the 2 units
 * left at the edges, so the round ends are not cut off.
 */
export const Forward = svgPicture(10, 16, [
  { d: 'm2 2 6 6-6 6', fill: 'none', strokeWidth: 2.6, strokeLinecap: 'round', strokeLinejoin: 'round' },
]);
export const Down = svgPicture(12, 8, [
  { d: 'm2 2 4 4 4-4', fill: 'none', strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' },
]);
/** A pin on the map. */
export const Place = svgPicture(8, 11, [
  { d: 'M4 0a4 4 0 0 0-4 4c0 3 4 7 4 7s4-4 4-7a4 4 0 0 0-4-4Zm0 2.500a1.500 1.500 0 1 1 0 3 1.500 1.500 0 0 1 0-3Z' },
]);

/**
 * The inner circle runs the opposite way to the outer one, which keeps the lens open under SVG's
 * default fill rule. The tick is a path of its own inside it.
 */
export const Selection = svgPicture(24, 24, [
  {
    d: 'M10.500 2a8.500 8.500 0 1 0 5.100 15.300l4.300 4.300 1.700-1.700-4.300-4.300A8.500 8.500 0 0 0 10.500 2Zm0 2.400a6.100 6.100 0 1 1 0 12.200 6.100 6.100 0 0 1 0-12.200Z',
  },
  { d: 'm9.700 13.600-2.900-2.900 1.500-1.500 1.400 1.400L13.200 7l1.500 1.500z' },
]);
export const Training = svgPicture(24, 24, [
  { d: 'M12 3 0 9l12 6 9.600-4.800V17H24V9z' },
  { d: 'M5 13.600V18c2 1.900 4.400 2.800 7 2.800s5-.9 7-2.800v-4.400l-7 3.500z' },
]);
/**
 * The pupil has a radius of 2.9 within a hole of 4.9, which leaves a clear ring 2 units wide.
 */
export const Monitoring = svgPicture(24, 24, [
  {
    d: 'M12 4.500C6.800 4.500 2.500 7.600.6 12c1.900 4.400 6.200 7.500 11.400 7.500s9.500-3.100 11.400-7.500C21.500 7.600 17.200 4.500 12 4.500Zm0 12.400A4.900 4.900 0 1 1 12 7.100a4.900 4.900 0 0 1 0 9.800Z',
  },
  { d: 'M12 9.100a2.900 2.900 0 1 0 0 5.800 2.900 2.900 0 0 0 0-5.800Z' },
]);
export const Upskilling = svgPicture(24, 24, [
  { d: 'M3 20.500v-6h4.200v6zM9.900 20.500V10h4.200v10.500zM16.800 20.500V5.500H21v15z' },
  { d: 'M2.200 10.400 9 3.600l3.100 3.100L16.800 2l1.500 1.500-6.200 6.200L9 6.600l-5.300 5.300z' },
]);
