/*
 * Plays a service that keeps answering 206, on fake timers, and counts how often the hook asks
 * again.
 */
import { act, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useRequestCounter } from './useRequestCounter';

/**
 * `vi.mock` is moved above the imports, so what its factory uses has to be hoisted too.
 */
const screen = vi.hoisted(() => ({ isFocused: true }));
vi.mock('@react-navigation/native', () => ({ useIsFocused: () => screen.isFocused }));

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

type Props = { isProcessed: boolean; action: () => void };

function Reader(props: Props) {
  useRequestCounter({ ...props, code: 206 });
  return null;
}

test('content in preparation is asked for four more times, and anew when the screen is seen again', () => {
  const action = vi.fn();
  const { rerender } = render(<Reader isProcessed={false} action={action} />);
  const answer = () => {
    // The code stays 206, so it is the turn of `isProcessed` from false to true that starts the
    // next timer.
    rerender(<Reader isProcessed={false} action={action} />);
    rerender(<Reader isProcessed action={action} />);
    act(() => vi.advanceTimersByTime(1000));
  };
  // Answers one to four each ask again; the fifth finds the count at 4 and sets it back to 0, so a
  // later one may ask.
  for (let answers = 0; answers < 5; answers++) answer();
  expect(action).toHaveBeenCalledTimes(4);

  screen.isFocused = false;
  answer();
  expect(action).toHaveBeenCalledTimes(4);
  screen.isFocused = true;
  answer();
  expect(action).toHaveBeenCalledTimes(5);
});
