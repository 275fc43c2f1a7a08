/*
 * Renders the picker twice with a recorder in place of the native one, to check that its handlers
 * stay the same functions yet reach the newest `onChange`.
 */
import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { DateTimePicker } from './DateTimePicker.tsx';

type Handlers = { onValueChange: (event: object, date: Date) => void; onDismiss: () => void };

/**
 * Hoisted, because `vi.mock` is moved above the imports and its factory needs this list.
 */
const native = vi.hoisted(() => ({ given: [] as Handlers[] }));
vi.mock('@react-native-community/datetimepicker', () => ({
  default: (handlers: Handlers) => {
    native.given.push(handlers);
    return null;
  },
}));

test('an open dialog keeps what is turned to while the screen is drawn anew, and the newest handler hears of it', () => {
  const [before, now] = [vi.fn(), vi.fn()];
  const value = new Date(2018, 8, 21);
  const { rerender } = render(<DateTimePicker mode="date" value={value} onChange={before} />);
  rerender(<DateTimePicker mode="date" value={value} maximumDate={value} onChange={now} />);
  const [first, last] = [native.given[0], native.given.at(-1)];
  expect(native.given.length).toBeGreaterThan(1);
  expect([last?.onValueChange, last?.onDismiss]).toEqual([first?.onValueChange, first?.onDismiss]);

  const picked = new Date(2019, 2, 5);
  // These are the handlers of the first render, which an open dialog would still hold; `now` came
  // with the second.
  first?.onValueChange({}, picked);
  first?.onDismiss();
  expect(now.mock.calls).toEqual([[{ type: 'set' }, picked], [{ type: 'dismissed' }]]);
  expect(before).not.toHaveBeenCalled();
});
