/** Until nothing else waits to be drawn or worked out; for two seconds at most. */
export const idle = () =>
  new Promise<void>((done) => {
    // Some browsers have no such call.
    const ask: typeof requestIdleCallback | undefined = globalThis.requestIdleCallback;
    if (ask) ask(() => done(), { timeout: 2000 });
    else setTimeout(done);
  });
