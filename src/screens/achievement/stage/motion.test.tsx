/*
 * Checks that a rising part reports its end when a run is completed, and neither before it starts
 * nor after it was unmounted midway.
 */
import { act, cleanup, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Rising } from './motion';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});
const later = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test('what rises tells its end once, and nothing when it was left before', async () => {
  const ended = vi.fn();
  const rising = (started: boolean) => <Rising started={started} by={16} onEnd={ended} />;
  const { rerender, unmount } = render(rising(false));
  await later(1000);
  expect(ended).not.toHaveBeenCalled();
  rerender(rising(true));
  await later(1000);
  expect(ended).toHaveBeenCalledOnce();
  unmount();

  const left = render(rising(true));
  // Half of the 500 ms run, so the unmounting cuts it short.
  await later(250);
  left.unmount();
  await later(1000);
  // Both renderings share the mock, so the one call counted here is still that of the first.
  expect(ended).toHaveBeenCalledOnce();
});
