/*
 * Takes the hook through the life of one list and counts the calls of `loadMore` after each step.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useLoadMore } from './useLoadMore';

/**
 * All three have `isProcessed`, since the hook asks for more only on a list that is loaded.
 */
const LOADED = { isProcessed: true };
const LOADING = { isProcessed: true, isProcessing: true };
const FAILED = { isProcessed: true, isProcessingFailed: true };

test('more is loaded while the end is in sight, after a failure only when somebody scrolls', () => {
  const loadMore = vi.fn();
  const { result, rerender } = renderHook(useLoadMore, { initialProps: { lastKey: '8', resource: LOADED, loadMore } });
  const become = (lastKey: string, resource: typeof LOADED) => rerender({ lastKey, resource, loadMore });
  const times = () => loadMore.mock.calls.length;
  expect(times()).toBe(0);
  act(() => result.current.onEndReached());
  expect(times()).toBe(1);
  // A week that brings no row: the list doesn't report its end again.
  become('8', LOADING);
  // The key that was reached is still '8', so the end of this load makes another one due.
  become('8', LOADED);
  expect(times()).toBe(2);
  become('8', LOADING);
  // '15' is not the key that was reached, so nothing is due until the list reports its end again.
  become('15', LOADED);
  expect(times()).toBe(2);

  act(() => result.current.onEndReached());
  become('15', LOADING);
  become('15', FAILED);
  expect(times()).toBe(3);
  act(() => result.current.onScrollBeginDrag());
  expect(times()).toBe(4);
});
