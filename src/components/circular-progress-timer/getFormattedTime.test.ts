/*
 * Checks the padding to two digits and that minutes may pass 99.
 */
import { expect, test } from 'vitest';
import { getFormattedTime } from './getFormattedTime';

test.each([
  [0, '00:00'],
  [59, '00:59'],
  [125, '02:05'],
  [600, '10:00'],
  [6000, '100:00'],
])('%i seconds are %s', (seconds, text) => expect(getFormattedTime(seconds)).toBe(text));
