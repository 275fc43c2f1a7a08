/*
 * Pins down that six hex digits convert in either case, with or without `#`, and that other
 * notations give null.
 */
import { expect, test } from 'vitest';
import { toRGBA } from './toRGBA';

test.each([
  ['#2B2B2B', 0.75, 'rgba(43, 43, 43, 0.75)'],
  ['2b2b2b', 1, 'rgba(43, 43, 43, 1)'],
  ['#FFF', 1, null],
  ['#FFFFFF80', 1, null],
  ['rgba(0, 0, 0, 0.5)', 1, null],
  ['transparent', 1, null],
])('%s at %s is %s', (hex, alpha, color) => expect(toRGBA(hex, alpha)).toBe(color));
