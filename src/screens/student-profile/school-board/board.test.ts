/*
 * Checks that a stored school and board open as the right form, and that a filled form gives back
 * the same pair.
 */
import { expect, test } from 'vitest';
import { chosenOf, isFilled, startOf } from './board';

test.each([
  ['a listed board', { school: 'Hill', board: 'IB' }, { choice: 'IB', other: '' }, true],
  ['a typed one', { school: 'Hill', board: 'Waldorf' }, { choice: 'Other', other: 'Waldorf' }, true],
  ['one called "Other"', { school: 'Hill', board: 'Other' }, { choice: 'Other', other: 'Other' }, true],
  ['none yet', { school: 'Hill', board: null }, { choice: undefined, other: '' }, false],
  ['no school', { board: 'IB' }, { choice: 'IB', other: '' }, false],
])('opens with %s, and gives back what it got', (_, stored, form, filled) => {
  const start = startOf(stored);
  expect(start).toMatchObject(form);
  expect(isFilled(start)).toBe(filled);
  // An unfilled form is left out, since it can't be confirmed and needn't return the stored shape:
  // a null board comes back as undefined.
  if (filled) expect(chosenOf(start)).toEqual(stored);
});
