/*
 * Ties promises to a component's life: each wrapped one leaves its cancel function in a set, and
 * unmounting calls them all.
 */
import { useEffect, useState } from 'react';
import { makeCancelablePromise } from '../utils/cancelablePromise';

function makeKeeper() {
  const kept = new Set<() => void>();
  return {
    /** The promise's outcome, unless the component goes first: then it fails with `PROMISE_CANCELLED`. */
    cancellablePromise<T>(work: Promise<T>): Promise<T> {
      const { promise, cancel } = makeCancelablePromise(work);
      kept.add(cancel);
      return promise;
    },
    cancelAll() {
      for (const cancel of kept) cancel();
      kept.clear();
    },
  };
}

export function useCancellablePromise() {
  // `makeKeeper` is passed, not called, so one set lasts through every draw of the component.
  const [{ cancellablePromise, cancelAll }] = useState(makeKeeper);
  useEffect(() => cancelAll, [cancelAll]);
  return { cancellablePromise };
}
