/*
 * Checks when a child's details are complete, what the sign-up sends for them and how a child is
 * found by name.
 */
import { expect, test } from 'vitest';
import { LOGIN_TYPES } from '../../constants/loginTypes';
import { findByName, isFilled, signupBody } from './bodies';

test.each([
  [{ name: ' Asha ', grade: 0 }, true],
  [{ name: '   ', grade: 3 }, false],
  [{ name: 'Asha' }, false],
])('%j can be sent: %s', (child, filled) => expect(isFilled(child)).toBe(filled));

test('signs up with what the parent signed in with', () => {
  const account = { email: 'maya@example.com', countryCode: '91', phone: '98765' };
  // The account holds both an email and a phone; the way of signing in decides which one goes out.
  const parentOf = (loginType?: (typeof LOGIN_TYPES)[keyof typeof LOGIN_TYPES]) =>
    signupBody({ name: ' Asha ', grade: 0 }, { ...account, loginType }, {}).parent;
  expect(parentOf(LOGIN_TYPES.GOOGLE)).toEqual({ email: 'maya@example.com' });
  expect(parentOf(LOGIN_TYPES.MOBILE)).toEqual({ country_code: '91', phone: '98765' });
  // The name loses its blanks, and grade 0 goes out as the text "0".
  expect(signupBody({ name: ' Asha ', grade: 0 }, account, {}).students).toEqual([{ name: 'Asha', grade: '0' }]);
});

test('finds a name again, whatever its capitals and blanks', () => {
  // The second student has no name despite its type, and the search has to pass over it without
  // throwing. Whole names are compared, so "Asha" doesn't find "Asha Rao".
  const students = [{ name: 'Asha Rao' }, { name: undefined as unknown as string }];
  expect(findByName(students, 'asha RAO ')).toBe(students[0]);
  expect(findByName(students, 'Asha')).toBeUndefined();
});
