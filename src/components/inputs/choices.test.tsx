/*
 * Tests the choice inputs as controlled components. Each gets a fixed `value` and a mock
 * `onChange` that changes nothing, so the calls show exactly what each press proposes. For radio
 * buttons and tabs the analytics events are compared as well.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { userEvent } from '@testing-library/user-event';
import { afterEach, expect, test, vi } from 'vitest';
import { recorded } from '../../device/browser/calls';
import { TabsFilter } from '../TabsFilter';
import { CheckboxInput } from './CheckboxInput';
import { RadioInput } from './RadioInput';

// Unmounts after each case, so that the role queries of the next find only its own elements.
afterEach(cleanup);

const COURSES = [
  { id: 'math', label: 'Math' },
  { id: 'coding', label: 'Coding' },
];

/** The words that analytics heard since the last call. */
function heard() {
  const events = recorded().filter(({ call }) => call === 'engagement.event');
  const told = events.slice(heard.before).map(({ args: [name, about] }) => [name, (about as { value: string }).value]);
  heard.before = events.length;
  return told;
}
// The count is kept on the function and outlasts a test, so the second case skips the events that
// the first has already read.
heard.before = 0;

// A radio button tells each press, a tab only a change.
test.each([
  { Group: RadioInput, role: 'radio', event: 'RADIO_SELECTION_CHANGE', told: ['Math', 'Coding', 'Coding'] },
  { Group: TabsFilter, role: 'tab', event: 'TAB_FILTERS_SELECTION_CHANGE', told: ['Coding', 'Coding'] },
])('a $role proposes another choice until it is taken', async ({ Group, role, event, told }) => {
  const onChange = vi.fn();
  render(<Group options={COURSES} value="math" onChange={onChange} />);
  // `value` stays 'math' throughout: the press on Math proposes nothing, while both presses on
  // Coding propose 'coding'.
  for (const name of ['Math', 'Coding', 'Coding']) await userEvent.click(screen.getByRole(role, { name }));
  expect(onChange.mock.calls).toEqual([['coding'], ['coding']]);
  expect(heard()).toEqual(told.map((label) => [event, label]));
});

// A ticked id goes to the end whatever the order of the options, hence ['coding', 'math'] although
// Math is listed first.
test.each([
  [[], 'Math', ['math']],
  [['coding'], 'Math', ['coding', 'math']],
  [['coding', 'math'], 'Coding', ['math']],
])('of the boxes %j a press on %s leaves %j', async (value, name, left) => {
  const onChange = vi.fn();
  render(<CheckboxInput options={COURSES} value={value} onChange={onChange} />);
  await userEvent.click(screen.getByRole('checkbox', { name }));
  expect(onChange.mock.calls).toEqual([[left]]);
});
