/*
 * Follows `DateInput` along its iOS path: the wait, the route it opens and the date that comes
 * back. Navigation is a mock, so no sheet appears; the test plays its part by writing to the data
 * pipe in a real store. Fake timers make the wait pass at once.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { playPlatform } from '../../../device/platform.web';
import { createStore } from '../../../store/createStore';
import { setData } from '../../../store/slices/dataPipe';
import { DateInput } from './DateInput';

/**
 * `vi.mock` is moved above the imports, so the mock its factory refers to must be hoisted too.
 */
const navigate = vi.hoisted(() => vi.fn());
vi.mock('@react-navigation/native', async (original) => ({
  ...(await original<object>()),
  useNavigation: () => ({ navigate }),
}));

const report = vi.fn();

/**
 * Holds the date as a parent would, so that a picked date returns as `value`.
 */
function Form() {
  const [date, setDate] = useState<Date>();
  const keep = (picked: Date) => {
    report(picked);
    setDate(picked);
  };
  return <DateInput label="Start Date" value={date} onChange={keep} autoFocus />;
}

beforeEach(() => {
  vi.useFakeTimers();
  playPlatform('ios');
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
  playPlatform('android');
});

test('opens its sheet by itself, once, and reports once what the sheet picks', () => {
  const store = createStore();
  render(
    <Provider store={store}>
      <Form />
    </Provider>,
  );
  expect(navigate).not.toHaveBeenCalled();
  // Goes well past the 500 ms that the field waits.
  act(() => vi.advanceTimersByTime(1000));
  expect(navigate).toHaveBeenCalledOnce();
  const [route, { datesPipeId }] = navigate.mock.lastCall ?? [];
  expect(route).toBe('date-picker-bsheet');

  // Months count from 0, so 2 is March and the field shows 05/03/2027.
  const picked = new Date(2027, 2, 5);
  act(() => void store.dispatch(setData(datesPipeId, { date: picked })));
  act(() => vi.advanceTimersByTime(1000));
  expect(screen.getByRole('button', { name: 'Start Date, 05/03/2027' })).toBeTruthy();
  expect(report.mock.calls).toEqual([[picked]]);
  // The new value has rendered and another second has passed, yet the sheet was not opened again.
  expect(navigate).toHaveBeenCalledOnce();
});
