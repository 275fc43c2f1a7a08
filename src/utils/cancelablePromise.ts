/** The message of the error with which a cancelled promise ends. */
export const PROMISE_CANCELLED = 'PROMISE_CANCELLED';

/** `cancel` stops no work: it only keeps its outcome from whoever waits. */
export function makeCancelablePromise<T>(work: Promise<T>) {
  let isCancelled = false;
  const promise = new Promise<T>((resolve, reject) => {
    const unlessCancelled =
      <V>(settle: (value: V) => void) =>
      (value: V) =>
        isCancelled ? reject(new Error(PROMISE_CANCELLED)) : settle(value);
    work.then(unlessCancelled(resolve), unlessCancelled(reject));
  });
  return {
    promise,
    cancel() {
      isCancelled = true;
    },
  };
}
