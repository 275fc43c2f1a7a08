import type { Id } from '../constants/records';

/** The service sends one id as a number here and as text there; links always hold text. */
export const sameId = (a: Id | null | undefined, b: Id | null | undefined) =>
  a != null && b != null && String(a) === String(b);
