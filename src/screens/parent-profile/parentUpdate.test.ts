import { expect, test } from 'vitest';
import { canSave, parentUpdateBody } from './parentUpdate';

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

test('sends number and address only when they changed', () => {
  const fields = { ...STORED, name: 'Maya', email: 'm@example.com' };
  expect(parentUpdateBody(fields, STORED, '44').attributes).toEqual({
    name: 'Maya',
    country_code: '44',
    email: 'm@example.com',
  });
});
