/*
 * Checks the country list and the two lookups built around it: from a dial code to a country, and
 * from a time zone to a country.
 */
import { expect, test } from 'vitest';
import { COUNTRIES_MAP, COUNTRY_OPTIONS } from './countries';
import { TIMEZONE_COUNTRY_ID_MAP } from './timezones';

test('the list starts with the countries most families live in, then a divider, then the rest by name', () => {
  const ids = COUNTRY_OPTIONS.map(({ id }) => id);
  expect(ids.slice(0, 10)).toEqual(['IN', 'US', 'GB', 'AU', 'NZ', 'SG', 'AE', 'MY', 'BREAK', 'AF']);
  // The ids become object keys in `COUNTRIES_MAP`, where a repeated one would silently replace the
  // earlier entry.
  expect(new Set(ids).size).toBe(ids.length);
  expect(COUNTRY_OPTIONS[0]).toEqual({ id: 'IN', name: 'India', code: '91', icon: '🇮🇳' });
});

// Several countries can share a code, as the US and Canada share 1. The search takes the last
// match, so this holds the map to its order.
test.each([
  ['1', 'US'],
  ['44', 'GB'],
  ['61', 'AU'],
  ['39', 'IT'],
  ['7', 'RU'],
  ['91', 'IN'],
])('a number with dial code %s belongs to %s', (code, id) => {
  expect(Object.keys(COUNTRIES_MAP).findLast((key) => COUNTRIES_MAP[key]?.code === code)).toBe(id);
});

// Old and new names of one zone both need an entry, such as Kiev and Kyiv.
test.each([
  ['Asia/Calcutta', 'IN'],
  ['Asia/Kolkata', 'IN'],
  ['Europe/London', 'GB'],
  ['US/Eastern', 'US'],
  ['America/Toronto', 'CA'],
  ['Asia/Muscat', 'OM'],
  ['Europe/Kiev', 'UA'],
  ['Europe/Kyiv', 'UA'],
])('%s lies in %s', (zone, id) => {
  expect(TIMEZONE_COUNTRY_ID_MAP[zone]).toBe(id);
});

test('every zone a phone can report leads to a country with a dial code', () => {
  // A zone is lost when either step fails: it has no country id, or the id has no entry.
  const lost = Intl.supportedValuesOf('timeZone').filter((zone) => !COUNTRIES_MAP[TIMEZONE_COUNTRY_ID_MAP[zone] ?? '']);
  expect(lost).toEqual([]);
});
