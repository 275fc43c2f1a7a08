import type { ColorName } from '../../theme/clrs';

export type Count = { initialValue: number; finalValue: number; duration: number };

const FRAME = 1000 / 60;

/** How often the number changes: with each step, but never more than 60 times a second. */
export const getPeriod = ({ initialValue, finalValue, duration }: Count) =>
  Math.max(duration / (Math.abs(finalValue - initialValue) || 1), FRAME);

/** Follows the clock: a late timer makes it jump, never end late. */
export function getNumberAt(elapsed: number, { initialValue, finalValue, duration }: Count) {
  if (elapsed >= duration) return finalValue;
  const steps = Math.floor((elapsed / duration) * Math.abs(finalValue - initialValue));
  return finalValue > initialValue ? initialValue + steps : initialValue - steps;
}

/** As wide as the widest number of the count. */
export const getMaximumOccupiableText = (initialValue: number, finalValue: number) =>
  '0'.repeat(Math.max(String(initialValue).length, String(finalValue).length));

/** Each colour holds up to its bound. */
export type ColorInterpolation = { domain: readonly number[]; range: readonly ColorName[] };

export function getColor(shown: number, colorInterpolation?: ColorInterpolation, color?: ColorName) {
  const place = colorInterpolation?.domain.findIndex((bound) => bound >= shown) ?? -1;
  return colorInterpolation?.range[place] ?? color;
}
