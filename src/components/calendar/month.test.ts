/*
 * Checks the date arithmetic behind the calendar without rendering anything: the layout of weeks,
 * the limits of the arrows and the state of days. Dates are built from local parts, as in the
 * functions under test, so the results don't hang on the time zone.
 */
import { expect, test } from 'vitest';
import { canGo, stateOf, weekDayNames, weeksOf } from './month';

/**
 * Turns each week into a line of day numbers, with 0 for an empty cell.
 */
const shown = (weeks: ReturnType<typeof weeksOf>) => weeks.map((week) => week.map((date) => date?.day ?? 0).join(' '));

test('begins weeks on Monday and shows no day of another month', () => {
  expect(weekDayNames(1).map(([name]) => name)).toEqual(['M', 'T', 'W', 'T', 'F', 'S', 'S']);
  // 1 March 2026 is a Sunday, so six empty cells come first: (0 - 1 + 7) % 7 = 6. With 31 days
  // that makes 37 cells, filled up to 42.
  const march = shown(weeksOf(new Date(2026, 2, 15), 1));
  expect([march[0], march.at(-1)]).toEqual(['0 0 0 0 0 0 1', '30 31 0 0 0 0 0']);
  // The other extreme: 1 February 2027 is a Monday and the month has 28 days, so four rows hold it
  // without an empty cell.
  expect(shown(weeksOf(new Date(2027, 1, 28), 1))).toEqual([
    '1 2 3 4 5 6 7',
    '8 9 10 11 12 13 14',
    '15 16 17 18 19 20 21',
    '22 23 24 25 26 27 28',
  ]);
});

test.each([
  ['the first month', new Date(2026, 0, 1), { minDate: new Date(2026, 0, 31) }, [false, true]],
  ['after the turn of the year', new Date(2026, 0, 1), { minDate: new Date(2025, 11, 31) }, [true, true]],
  ['beyond the last month', new Date(2026, 0, 1), { maxDate: new Date(2025, 11, 31) }, [true, false]],
  ['a limit given as text', new Date(2026, 0, 1), { minDate: '2026-01-01' }, [true, true]],
])('turns the pages: %s', (_, month, limits, [back, forward]) => {
  expect(canGo(month, limits)).toEqual({ back, forward });
});

test('knows the first and the last day, whatever their hour', () => {
  // The hours are chosen to mislead: midnight on the 10th lies before 18:00, so a comparison of
  // instants would wrongly close the first day.
  const limits = { minDate: new Date(2026, 0, 10, 18), maxDate: new Date(2026, 0, 12, 1) };
  const days = weeksOf(new Date(2026, 0, 1), 1)
    .flat()
    .filter((date) => date !== null);
  const open = days.filter((date) => stateOf(date, new Date(2026, 0, 11, 23, 59), limits) !== 'disabled');
  expect(open.map(({ day }) => day)).toEqual([10, 11, 12]);
  expect(open.map((date) => stateOf(date, new Date(2026, 0, 11, 23, 59), limits))).toEqual([
    undefined,
    'today',
    undefined,
  ]);
});
