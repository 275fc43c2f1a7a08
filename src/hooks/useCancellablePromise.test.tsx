/*
 * Checks both outcomes of a wrapped promise: its own value while the component is there, a
 * rejection once it has gone.
 */
import { renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { useCancellablePromise } from './useCancellablePromise';

test('what ends after its component has gone ends as cancelled, however long ago it began', async () => {
  const { result, rerender, unmount } = renderHook(() => useCancellablePromise());
  const { cancellablePromise } = result.current;
  const long = Promise.withResolvers<string>();
  const [first, done] = [cancellablePromise(long.promise), cancellablePromise(Promise.resolve('here'))];
  // Drawing again must neither change the function nor lose track of `long`, which began before
  // it.
  rerender();
  expect(result.current.cancellablePromise).toBe(cancellablePromise);
  expect(await done).toBe('here');
  unmount();
  long.resolve('late');
  await expect(first).rejects.toThrow('PROMISE_CANCELLED');
});
