/*
 * Checks when the form can be saved and what a save then sends, with small changes laid over one
 * stored record.
 */
import { expect, test } from 'vitest';
import { canSave, parentUpdateBody } from './parentUpdate';

/**
 * Valid as it stands for dial code 44, so a refusal comes from the case's own change.
 */
const STORED = { name: 'Maya Rao', phone: '7400123456', email: 'maya@example.com' };

test.each([
  ['nothing changed', {}, false],
  ['another name', { name: 'Maya' }, true],
  ['no name', { name: '' }, false],
  ['no address', { email: '' }, false],
  ['a broken address', { email: 'maya@' }, false],
  ['a number of another country', { phone: '9876543210' }, false],
])('%s: can be saved: %s', (_, change, expected) => {
  expect(canSave({ ...STORED, ...change }, STORED, '44')).toBe(expected);
});

// In the last case the number is untouched, and the picked country alone adds country_code.
test.each([
  ['a name', { name: 'Maya' }, false, { name: 'Maya' }],
  ['a number with its country', { phone: '7400999999' }, false, { phone: '7400999999', country_code: '44' }],
  ['another country beside an address', { email: 'm@b.co' }, true, { email: 'm@b.co', country_code: '44' }],
])('sends %s, and nothing that stays', (_, change, isPicked, sent) => {
  expect(parentUpdateBody({ ...STORED, ...change }, STORED, '44', isPicked).attributes).toEqual(sent);
});
