/*
 * Renders the calendar in a DOM and checks a day as a user meets it: its spoken name, its bars,
 * its press and its disabled state. The clock is fixed before each test, so the month that opens
 * is January 2027 and the day under test is in it. The second test counts property reads on a
 * neighbour's mark to prove that an unchanged day is not drawn again.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { userEvent } from '@testing-library/user-event';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CLRS } from '../../theme/clrs';
import { toRGBA } from '../../theme/toRGBA';
import { Calendar } from './Calendar';
import type { DayMarking } from './Day';

// Just Date is faked, so timers still run for userEvent. Today is the 12th, which keeps today's
// look off the 13th.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 0, 12, 12) }));
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

/**
 * Computed styles give an opaque colour without its alpha, so "rgba(0, 0, 0, 1)" has to become
 * "rgb(0, 0, 0)" before the two can be equal.
 */
const rgb = (name: 'BLACK' | 'BLUE_4' | 'YELLOW_4') => toRGBA(CLRS[name], 1)?.replace(/rgba(.*), 1\)/, 'rgb$1)');

const DAY = { year: 2027, month: 1, day: 13, dateString: '2027-01-13' };

const BOTH = [
  { key: 'math', color: 'BLUE_4' },
  { key: 'coding', color: 'YELLOW_4' },
] as const;

test.each<[string, DayMarking | undefined, ('BLACK' | 'BLUE_4' | 'YELLOW_4')[]]>([
  ['two courses', { dots: BOTH }, ['BLUE_4', 'YELLOW_4']],
  ['a mark', { marked: true }, ['BLACK']],
  ['a mark in its own colour', { marked: true, dotColor: 'BLUE_4' }, ['BLUE_4']],
  ['a mark whose courses are gone', { marked: true, dots: [] }, []],
  ['no mark', { marked: false }, []],
  ['nothing', undefined, []],
])('a day with %s has its bars, and can be pressed unless it is disabled', async (_, marking, colors) => {
  const onDayPress = vi.fn();
  const calendar = (mark?: DayMarking) => (
    <Calendar markedDates={mark && { [DAY.dateString]: mark }} onDayPress={onDayPress} />
  );
  const { rerender } = render(calendar(marking));
  const day = screen.getByLabelText<HTMLButtonElement>(/^Wednesday, 13 January 2027/);
  // A bar is a childless div with a height of its own; the cell has a height but also children,
  // and the row around the bars has no height.
  const bars = [...day.querySelectorAll('div')].filter((each) => !each.childNodes.length && each.style.height);
  expect(bars.map((bar) => getComputedStyle(bar).backgroundColor)).toEqual(colors.map(rgb));

  await userEvent.click(day);
  expect(onDayPress.mock.calls).toEqual([[DAY]]);
  // Spreading an undefined marking gives an empty object, so the row without a mark works here
  // too.
  rerender(calendar({ ...marking, disabled: true }));
  expect(day.disabled).toBe(true);
});

test('only a day whose mark is another object is drawn again', () => {
  let looks = 0;
  const other: DayMarking = {
    // Day reads this getter when it renders, so the count grows with every drawing of the 14th.
    get disabled() {
      looks += 1;
      return false;
    },
  };
  const calendar = (mark: DayMarking) => (
    <Calendar markedDates={{ [DAY.dateString]: mark, '2027-01-14': other }} onDayPress={() => {}} />
  );
  const { rerender } = render(calendar({}));
  const looksBefore = looks;
  rerender(calendar({ selected: true }));
  expect(screen.getByLabelText('Wednesday, 13 January 2027').ariaSelected).toBe('true');
  expect(looksBefore).toBeGreaterThan(0);
  expect(looks).toBe(looksBefore);
});
