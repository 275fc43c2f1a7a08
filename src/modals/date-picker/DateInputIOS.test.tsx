/*
 * Renders the wheel against a real store, presses "Done" without turning it, and checks both what
 * the pipe then holds and that the sheet was closed once.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { userEvent } from '@testing-library/user-event';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { afterEach, expect, test, vi } from 'vitest';
import { createStore } from '../../store/createStore';
import { setData } from '../../store/slices/dataPipe';
import { DateWheel } from './DateInputIOS';

// Takes the last case's wheel off the page, so that the search for "Done" finds a single button.
afterEach(cleanup);

/**
 * Months count from zero: these are 21 September 2018 and 1 January 2020.
 */
const [BORN, USUAL] = [new Date(2018, 8, 21), new Date(2020, 0, 1)];

test.each([
  ['a chosen date stays', { date: BORN, defaultDate: USUAL }, { date: BORN, defaultDate: USUAL }],
  ['without one, the usual date counts', { defaultDate: USUAL }, { date: USUAL, defaultDate: USUAL }],
  ['without either, nothing does', { maximumDate: BORN }, { maximumDate: BORN }],
  ['nothing is left behind when the field has gone', undefined, undefined],
])('"Done" on a wheel that was not turned: %s', async (_, held, left) => {
  const store = createStore();
  // With nothing held the pipe has no entry, and "Done" must not create one.
  if (held) store.dispatch(setData('dates', held));
  const closeBottomSheet = vi.fn();
  // Just the props the wheel reads, hence the cast below.
  const props = { route: { params: { datesPipeId: 'dates' } }, closeBottomSheet };
  render(
    <Provider store={store}>
      <DateWheel {...(props as unknown as ComponentProps<typeof DateWheel>)} />
    </Provider>,
  );
  await userEvent.click(screen.getByRole('button', { name: 'Done' }));
  expect(store.getState().dataPipe).toEqual(left ? { dates: left } : {});
  expect(closeBottomSheet).toHaveBeenCalledOnce();
});
