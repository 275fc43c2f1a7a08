import { createContext, startTransition, use, useEffect, useState } from 'react';

const STEP = 4;

/** Whether the end of what is drawn is near; the templates for scrolling screens know. */
export const EndNear = createContext(true);

/**
 * A screenful at once, and then a few at a time as soon as nothing more urgent is to do, until enough lies ready below:
 * all the rest in one piece would hold up a finger that scrolls already, and hundreds of rows slow down each touch.
 */
export function useGrowingList<Item>(items: readonly Item[], screenful: number): readonly Item[] {
  const [shown, setShown] = useState(screenful);
  const isEndNear = use(EndNear);
  const isWhole = shown >= items.length;
  useEffect(() => {
    if (isEndNear && !isWhole) startTransition(() => setShown(shown + STEP));
  }, [isEndNear, isWhole, shown]);
  return isWhole ? items : items.slice(0, shown);
}
