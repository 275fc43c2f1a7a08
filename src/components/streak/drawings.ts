/*
 * Vector drawings for the streak card, each built by svgPicture from the size of its box and a
 * list of paths.
 */
import { svgPicture } from '../svgPicture';

/**
 * Two open strokes without a colour of their own: whoever draws it has to pass `stroke`, as Streak
 * does.
 */
export const CloseMark = svgPicture(16, 16, [
  { d: 'M3 3l10 10M13 3L3 13', fill: 'none', strokeWidth: 2.2, strokeLinecap: 'round' },
]);
/**
 * Painted in the order of the list: the star must stay last, or the discs would cover it.
 */
export const CoinMark = svgPicture(28, 28, [
  { d: 'M14 1a13 13 0 1 0 0 26 13 13 0 0 0 0-26Z', fill: '#939DB5' },
  { d: 'M14 1a12.300 12.300 0 1 0 0 24.600A12.300 12.300 0 0 0 14 1Z', fill: '#C9D0DF' },
  {
    d: 'm14 6.500 2.100 4.500 4.900.6-3.600 3.400.9 4.900L14 17.500l-4.300 2.400.9-4.900L7 11.600l4.900-.6z',
    fill: '#F4F6FB',
  },
]);
/** A small rocket, for a day that waits. */
export const DayMark = svgPicture(16, 16, [
  {
    d: 'M8 1c2.600 1.700 3.700 4.200 3.700 7l1.800 2.500-.5 2.500-2.600-1H5.600l-2.600 1-.5-2.500L4.300 8C4.300 5.200 5.400 2.700 8 1Zm0 4.200a1.500 1.500 0 1 0 0 3 1.500 1.500 0 0 0 0-3ZM6.500 13h3L8 15.500z',
    fillRule: 'evenodd',
  },
]);
