import type { Page } from '@playwright/test';

type Fiber = { tag: number; flags: number; child: Fiber | null; sibling: Fiber | null; alternate: Fiber | null };

/** Counts which components React draws, by its own commit hook. Call it before the page opens. */
export async function countDrawings(page: Page) {
  await page.addInitScript(() => {
    const COMPONENTS = [0, 1, 11, 15];
    const count = (fiber: Fiber | null): number => {
      let sum = 0;
      for (let one = fiber; one; one = one.sibling) {
        const before = one.alternate;
        if (before && COMPONENTS.includes(one.tag) && one.flags & 1) sum += 1;
        // Children that are the same objects as before were left alone.
        if (!before || one.child !== before.child) sum += count(one.child);
      }
      return sum;
    };
    const drawn = { again: 0 };
    const onCommitFiberRoot = (_: number, root: { current: Fiber }) => {
      drawn.again += count(root.current);
    };
    const hook = { supportsFiber: true, inject: () => 1, onCommitFiberRoot, onCommitFiberUnmount() {} };
    Object.assign(window, { __REACT_DEVTOOLS_GLOBAL_HOOK__: hook, drawn });
  });
  /** How many components that stood already were drawn again while this happened. */
  return async (act: () => Promise<unknown>) => {
    const read = () => page.evaluate(() => (window as unknown as { drawn: { again: number } }).drawn.again);
    const before = await read();
    await act();
    await page.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));
    return (await read()) - before;
  };
}
