import { useEffect, useEffectEvent, useState } from 'react';
import { getResourceState, type Resource } from './renderState';

type Options = {
  /** The key of the last row; nothing for a list that is empty. */
  lastKey?: string;
  resource: Resource;
  /** Asks for more, or again for what failed; nothing when there is no more. No `useSameHandler`: it would be late. */
  loadMore?: () => void;
};

/**
 * Loads more for as long as a list's end is in sight, after a failure only when somebody scrolls. The list itself reports
 * its end once for each length, also when nothing came of it.
 */
export function useLoadMore({ lastKey, resource, loadMore }: Options) {
  const [reached, setReached] = useState<string>();
  const { loaded, loading, failed } = getResourceState(resource);
  const isAtEnd = reached === lastKey;
  const isDue = isAtEnd && !!loadMore && loaded && !loading && !failed;
  const load = useEffectEvent(() => loadMore?.());
  useEffect(() => {
    if (isDue) load();
  }, [isDue]);
  return {
    onEndReachedThreshold: 0.5,
    onEndReached: () => setReached(lastKey),
    onScrollBeginDrag: () => {
      if (isAtEnd && failed) loadMore?.();
    },
  };
}
