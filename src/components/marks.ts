/*
 * Defines small vector signs as components, each made by `svgPicture` from a width, a height and
 * its paths.
 */
import { svgPicture } from './svgPicture';

/**
 * Spread before a sign's own keys, so that a sign can replace one of them.
 */
const LINE = { fill: 'none', strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

// Small signs that several pages use.
export const Chevron = svgPicture(16, 16, [{ d: 'm3 6 5 5 5-5', ...LINE }]);
/** Filled, not stroked. */
export const Next = svgPicture(8, 12, [{ d: 'M1.700 0 0 1.700 4.300 6 0 10.300 1.700 12l6-6z' }]);
/**
 * Its own stroke width comes after `LINE` and wins.
 */
export const Tick = svgPicture(16, 16, [{ d: 'm3 8.5 3.5 3.5L13 4.5', ...LINE, strokeWidth: 2.5 }]);
export const Bullet = svgPicture(8, 8, [{ d: 'M4 0 8 4 4 8 0 4z' }]);
export const Quote = svgPicture(32, 24, [
  { d: 'M0 14C0 6 5 1 13 0v5c-4 1-6 3-6 6h6v13H0zM18 14C18 6 23 1 31 0v5c-4 1-6 3-6 6h6v13H18z' },
]);
