import { format } from 'date-fns/format';
import { expect, test } from 'vitest';
import { getRows } from './rows';

const NOW = new Date('2027-01-12T12:00:00');
const at = (date: string) => new Date(date).getTime() / 1000;
const month = (name: string, year = '2026') => ({ month: name, year, range: [0, 1] });
const meeting = (id: number, date: string) => ({ id, updated_on_ts: at(date) });

const YEAR_END = { month: 'DEC', year: 2026 };
test.each([
  ['a month without its first second', YEAR_END, 'DEC 2026'],
  ['one whose first second no date can tell', { ...YEAR_END, range: [] }, 'DEC 2026'],
  ['one without a name', { range: [at('2026-11-01T00:00:00')] }, 'NOV 2026'],
])('%s is listed as the month that it is', (_, given, key) => {
  const [row] = getRows([given], undefined, NOW);
  expect([row?.month, row?.year].join(' ')).toBe(key);
  expect(row && format(row.start, 'MMM yyyy').toUpperCase()).toBe(key);
});

test.each([
  [
    'a meeting takes the place of its month’s report',
    ['DEC', 'NOV'],
    [meeting(1, '2026-12-31T23:30:00')],
    ['DEC 1', 'NOV'],
  ],
  ['one in this month stands on top', ['DEC'], [meeting(2, '2027-01-02T09:00:00')], ['JAN 2', 'DEC']],
  ['even alone', [], [meeting(2, '2027-01-02T09:00:00')], ['JAN 2']],
  ['this month is listed once', ['JAN', 'DEC'], [meeting(2, '2027-01-02T09:00:00')], ['JAN 2', 'DEC']],
  [
    'the later of two counts',
    ['DEC'],
    [meeting(1, '2026-12-20T09:00:00'), meeting(3, '2026-12-02T09:00:00')],
    ['DEC 3'],
  ],
  ['without meetings there are reports only', ['DEC'], undefined, ['DEC']],
])('%s', (_, months, meetings, expected) => {
  const given = months.map((name) => month(name, name === 'JAN' ? '2027' : '2026'));
  expect(getRows(given, meetings, NOW).map(({ month, ptmId }) => [month, ptmId].filter(Boolean).join(' '))).toEqual(
    expected,
  );
});
