/*
 * Checks that two immediate presses count as one in both kinds of section, and that analytics gets
 * the label that was pressed. `Month` holds the open state which the sections leave to their
 * owner. The faked `performance` clock stands still between the clicks, so both fall at the same
 * moment.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BaseDropdown } from './BaseDropdown';
import { Dropdown } from './Dropdown';

// The presses of a test come at once, however slow the machine is.
beforeEach(() => void vi.useFakeTimers({ toFake: ['performance'] }));
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

/** Its label and handler change with each press, as those of a month do. */
function Month({ of: Section }: { of: typeof Dropdown | typeof BaseDropdown }) {
  const [open, setOpen] = useState(false);
  return (
    <Section open={open} onPress={() => setOpen(!open)} label={open ? 'Close May' : 'Open May'}>
      <Text>May</Text>
      <Text>Eight classes</Text>
    </Section>
  );
}

// If the second click counted, the section would close again and `aria-expanded` would read
// 'false'.
test.each([Dropdown, BaseDropdown])('two quick presses open a section once', (Section) => {
  render(<Month of={Section} />);
  const header = screen.getByRole('button', { name: 'May' });
  fireEvent.click(header);
  fireEvent.click(header);
  expect(header.getAttribute('aria-expanded')).toBe('true');
});

test('only the press that counts is reported, by the label that was pressed', () => {
  // Splitting yields one piece more than there are matches, hence the minus one. The log may
  // already hold calls from earlier tests, so the counts are compared with those taken before the
  // render.
  const reported = (label: string) => JSON.stringify(window.device?.calls()).split(label).length - 1;
  const before = [reported('Open May'), reported('Close May')];
  render(<Month of={Dropdown} />);
  const header = screen.getByRole('button');
  fireEvent.click(header);
  fireEvent.click(header);
  expect([reported('Open May') > (before[0] ?? 0), reported('Close May')]).toEqual([true, before[1]]);
});
