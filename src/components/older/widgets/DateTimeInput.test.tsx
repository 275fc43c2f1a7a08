/*
 * Plays an iPhone's time choice through the real store with navigation mocked: a press opens the
 * sheet's route, and a date written to the pipe comes back through `onChange`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { playPlatform } from '../../../device/platform.web';
import { createStore } from '../../../store/createStore';
import { setData } from '../../../store/slices/dataPipe';
import { DateTimeInput } from './DateTimeInput';

/**
 * `vi.mock` is moved above the imports, so the function its factory uses has to be hoisted too.
 */
const navigate = vi.hoisted(() => vi.fn());
vi.mock('@react-navigation/native', async (original) => ({
  ...(await original<object>()),
  useNavigation: () => ({ navigate }),
}));

beforeEach(() => playPlatform('ios'));
// Puts the platform back for the tests that follow.
afterEach(() => playPlatform('android'));

test('on an iPhone a time is turned to in the sheet, and picked by its "Done"', () => {
  const [store, onChange] = [createStore(), vi.fn()];
  const value = new Date(2027, 0, 12, 19, 5);
  render(
    <Provider store={store}>
      <DateTimeInput mode="time" value={value} onChange={onChange} />
    </Provider>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Select Time, 7:05 PM' }));
  const [route, { datesPipeId }] = navigate.mock.lastCall ?? [];
  expect(route).toBe('date-picker-bsheet');
  expect(store.getState().dataPipe[datesPipeId]).toEqual({ mode: 'time', defaultDate: value });
  // No picker is drawn in place, and opening the sheet alone is not a pick.
  expect(screen.queryByLabelText('Time')).toBeNull();
  expect(onChange).not.toHaveBeenCalled();

  const picked = new Date(2027, 0, 12, 8, 30);
  // Stands in for the sheet's "Done"; `act` lets the effect that reports the pick run before the
  // check.
  act(() => void store.dispatch(setData(datesPipeId, { mode: 'time', date: picked })));
  expect(onChange.mock.calls).toEqual([[picked]]);
});
