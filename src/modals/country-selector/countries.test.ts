/*
 * Pins down what typed text finds: beginnings of names, ids and dial codes match regardless of
 * case, while middles, a plus or a trailing blank do not.
 */
import { expect, it } from 'vitest';
import { COUNTRY_OPTIONS } from '../../constants/countries';
import { getFilteredCountries, isDivider } from './countries';

/**
 * Names alone make the expectations short. Their order still counts: "IND" has to give India
 * before Indonesia, and nothing else.
 */
const found = (text: string) => getFilteredCountries(text).map(({ name }) => name);

it('lists everything, dividers too, while nothing is typed', () => {
  expect(getFilteredCountries('')).toEqual(COUNTRY_OPTIONS);
  expect(getFilteredCountries('').some(isDivider)).toBe(true);
});

it.each([
  { by: 'the beginning of a name', text: 'IND', names: ['India', 'Indonesia'] },
  { by: 'an id', text: 'gb', names: ['United Kingdom'] },
  { by: 'a dial code', text: '971', names: ['United Arab Emirates'] },
  { by: 'the middle of a name', text: 'ndia', names: [] },
  { by: 'a code with its plus', text: '+91', names: [] },
  { by: 'a text with a blank at its end', text: 'india ', names: [] },
  { by: 'the name of the dividers', text: 'brea', names: [] },
])('by $by "$text" finds $names', ({ text, names }) => {
  expect(found(text)).toEqual(names);
});
