import { startTransition, useEffect, useState } from 'react';

/** The first entries at once, the rest as soon as nothing more urgent is to do. */
export function useGrowingList<Item>(items: readonly Item[], first: number): readonly Item[] {
  const [isWhole, setWhole] = useState(items.length <= first);
  useEffect(() => startTransition(() => setWhole(true)), []);
  return isWhole ? items : items.slice(0, first);
}
