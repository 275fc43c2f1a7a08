/*
 * Holds the vector pictures of the elective page, each built from a size and a list of paths. They
 * come in three kinds: line drawings that take a stroke, solid shapes that take a fill, and
 * pictures that carry their own colours. A caller has to pass the colour that suits the kind.
 */
import { svgPicture } from '../../../components/svgPicture';

/**
 * `as const` keeps values such as 'round' as literal types and not plain strings.
 */
const LINE = { fill: 'none', strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * The shaft runs from x 20 to x 4; the head then goes from (11, 5) through the tip at (4, 12) to
 * (11, 19).
 */
export const BackArrow = svgPicture(24, 24, [{ d: 'M20 12H4m7-7-7 7 7 7', ...LINE }]);
/**
 * The second stroke is only 0.2 long, but its round caps turn it into a dot.
 */
export const Letter = svgPicture(8, 16, [{ d: 'M4 7v7M4 2.6v.2', ...LINE }]);

/**
 * The inner circle runs the opposite way to the outer one, which leaves a hole and a rim of 10 -
 * 7.6 = 2.4.
 */
export const Clock = svgPicture(24, 24, [
  { d: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20Zm0 2.4a7.6 7.6 0 1 1 0 15.2 7.6 7.6 0 0 1 0-15.2Z' },
  { d: 'M10.9 6.6h2.2v5l3.5 2.1-1.1 1.9-4.6-2.8z' },
]);
export const Star = svgPicture(24, 24, [{ d: 'm12 2 3 6.5 7 .8-5.2 4.8 1.4 7L12 17.6l-6.2 3.5 1.4-7L2 9.3l7-.8z' }]);
export const Students = svgPicture(24, 24, [
  { d: 'M9 4a4 4 0 1 0 0 8 4 4 0 0 0 0-8ZM1 20c0-4 3.4-6.4 8-6.4s8 2.4 8 6.4z' },
  { d: 'M16 4.6a3.6 3.6 0 0 1 0 6.9 6 6 0 0 0 0-6.9ZM18.8 20h4.2c0-3.4-2.2-5.6-5.6-6.2 1 1.6 1.5 3.6 1.4 6.2Z' },
]);
export const Grade = svgPicture(24, 24, [
  { d: 'M12 3 0 9l12 6 9.6-4.8V17H24V9z' },
  { d: 'M5 13.6V18c2 1.9 4.4 2.8 7 2.8s5-.9 7-2.8v-4.4l-7 3.5z' },
]);

/** A slice of cake, for questions that will soon be one. */
export const Cake = svgPicture(48, 40, [
  { d: 'M4 20 34 6c5 1 9 5 10 11v3z', fill: '#FFC2A2' },
  { d: 'M4 20h40v5H4z', fill: '#ED6CEF' },
  { d: 'M4 25h40v6H4z', fill: '#FCF4E4' },
  { d: 'M4 31h40v6H4z', fill: '#FF9F6C' },
  { d: 'M33 2a4 4 0 1 0 0 8 4 4 0 0 0 0-8Z', fill: '#FF7E3B' },
]);
/** Two people talking. */
export const Voices = svgPicture(48, 40, [
  { d: 'M6 2h22a4 4 0 0 1 4 4v12a4 4 0 0 1-4 4H16l-8 7v-7H6a4 4 0 0 1-4-4V6a4 4 0 0 1 4-4Z', fill: '#8DD5F1' },
  { d: 'M36 12h6a4 4 0 0 1 4 4v12a4 4 0 0 1-4 4h-2v6l-7-6H22a4 4 0 0 1-4-4v-2h12a6 6 0 0 0 6-6z', fill: '#FFCF56' },
  { d: 'M9 9h16v2.4H9zM9 14h10v2.4H9z', fill: '#FFFFFF' },
]);
