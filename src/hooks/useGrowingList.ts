import { startTransition, useEffect, useState } from 'react';

const STEP = 2;

/**
 * A screenful at once, and then a few at a time as soon as nothing more urgent is to do: all the rest in one piece
 * would hold up a finger that scrolls already.
 */
export function useGrowingList<Item>(items: readonly Item[], screenful: number): readonly Item[] {
  const [shown, setShown] = useState(screenful);
  const isWhole = shown >= items.length;
  useEffect(() => {
    if (!isWhole) startTransition(() => setShown(shown + STEP));
  }, [isWhole, shown]);
  return isWhole ? items : items.slice(0, shown);
}
