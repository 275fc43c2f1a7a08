/*
 * Checks the report's pure helpers: the month they fall back to, the address they build and the
 * message that closes the page.
 */
import { expect, test } from 'vitest';
import { getReportAddress, getReportMonth, saysClosed } from './monthlyReport';

/**
 * In January the month before lies in another year, so the defaults must change both parts.
 */
const NOW = new Date('2027-01-31T12:00:00');

test.each([
  [undefined, 'DEC 2026'],
  [{ month: 'MAR' }, 'MAR 2026'],
  [{ year: '2025' }, 'DEC 2025'],
])('of %j the report is that of %s', (given, expected) => {
  const { month, year } = getReportMonth(given, NOW);
  expect(`${month} ${year}`).toBe(expected);
});

test('the address holds month, time zone and year', () => {
  expect(getReportAddress('enr/1', { month: 'JAN', year: '2024' }, 'Asia/Kolkata')).toMatch(
    /\/progress-report\/enr%2F1\?month=JAN&timezone=Asia%2FKolkata&year=2024$/,
  );
});

// Bare text makes JSON.parse throw, while "null" parses well and has no type to read: two
// different ways to false.
test.each([
  ['{"type":"MPR_CLOSED"}', true],
  ['{"type":"OTHER"}', false],
  ['MPR_CLOSED', false],
  ['null', false],
])('%s closes the page: %s', (message, closes) => expect(saysClosed(message)).toBe(closes));
