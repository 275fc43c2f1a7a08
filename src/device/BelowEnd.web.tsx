import type { BelowEndProps } from './BelowEnd.types';

/** A browser would let people scroll there. */
export const BelowEnd = (_: BelowEndProps) => null;
