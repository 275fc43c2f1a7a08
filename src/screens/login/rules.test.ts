/*
 * Pins down the small rules behind sign-in: the resend countdown, finding a code in a text, and
 * what a time zone or a chosen country leads to.
 */
import { expect, test } from 'vitest';
import { findCode, getSecondsLeft } from '../../components/one-time-code/codes';
import { getChosenCountryId, getHomeCountryId, isSocailSignupEnabled } from './countries';

// Seconds round to the nearest: 13.997 left shows 14, but 0.4 shows 0. Long sleep never gives a
// negative number.
test.each([
  [0, 15],
  [1003, 14],
  [14_600, 0],
  [15_000, 0],
  [90_000, 0],
])('after %i ms in which timers may have slept, %i seconds are left', (passed, left) => {
  expect(getSecondsLeft(15, passed)).toBe(left);
});

// Four digits in a row count, even as the start of a longer number.
test.each([
  ['Your Tovalen code is 4821. Do not share it.', '4821'],
  ['Call 18005551234 with any question', '1800'],
  ['No code: 12 34', undefined],
])('the code in "%s" is %s', (text, code) => {
  expect(findCode(text)).toBe(code);
});

// An unknown zone falls back to India for the number, yet still gets social sign-in.
test.each([
  ['Asia/Kolkata', 'IN', false],
  ['Asia/Calcutta', 'IN', false],
  ['Australia/Perth', 'AU', false],
  ['America/Los_Angeles', 'US', false],
  ['Pacific/Auckland', 'NZ', false],
  ['Asia/Singapore', 'SG', false],
  ['Europe/London', 'GB', false],
  ['Europe/Berlin', 'DE', true],
  ['Mars/Olympus', 'IN', true],
])('in %s the number starts in %s; social sign-in: %s', (zone, country, social) => {
  expect([getHomeCountryId(zone), isSocailSignupEnabled(zone)]).toEqual([country, social]);
});

// 'constructor' is inherited by plain objects, so a simple lookup would find it.
test('only a country of the table can be chosen', () => {
  expect(['FR', 'BREAK', 'constructor', undefined].map(getChosenCountryId)).toEqual([
    'FR',
    undefined,
    undefined,
    undefined,
  ]);
});
