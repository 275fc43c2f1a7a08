/*
 * Feeds answer codes to a real store and counts how often the listener opens the upgrade card.
 */
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { createStore } from '../store/createStore';
import { ForceUpgradeListener } from './ForceUpgradeListener';

// A run of 420s counts once, and -1 does not end it. A 200 does, so the next 420 opens the card
// again.
test.each([
  [[420], 1],
  [[420, 420, 420], 1],
  [[420, -1, 420], 1],
  [[420, 200, 420], 2],
  [[200, 500], 0],
])('after the answers %j the upgrade card was opened %i times', (codes, times) => {
  const store = createStore();
  const open = vi.fn();
  render(
    <Provider store={store}>
      <ForceUpgradeListener openUpgradeModal={open} />
    </Provider>,
  );
  // Each answer has its own `act`, so effects run between them and a short change of state is not
  // skipped.
  for (const code of codes) act(() => void store.dispatch({ type: 'ANY', payload: { code } }));
  expect(open).toHaveBeenCalledTimes(times);
});
