import { useEffect, useState } from 'react';
import { useSameHandler } from '../../hooks/useSameHandler';
import { decide, getResourceState, NOTHING_YET, type RenderMode, type Resource, remember } from './renderState';

export type RenderOptions = {
  resource: Resource;
  renderMode?: RenderMode;
  /** How many milliseconds a load has to last before the rocket comes. */
  loaderDelay?: number;
  /** Sends the screen's requests again. */
  onRefresh?: () => void;
};

/** What a screen draws of its records, from one draw to the next. */
export function useRenderHelper({ resource, renderMode = 'lite', loaderDelay = 300, onRefresh }: RenderOptions) {
  const state = getResourceState(resource);
  const [known, setKnown] = useState(NOTHING_YET);
  const memory = remember(known, state);
  if (memory !== known) setKnown(memory);
  const { awaited, ...decisions } = decide(state, memory, renderMode);

  const [rocket, setRocket] = useState(false);
  useEffect(() => {
    if (!awaited) return;
    const timer = setTimeout(() => setRocket(true), loaderDelay);
    return () => clearTimeout(timer);
  }, [awaited, loaderDelay]);

  // The same for good, or each load would draw the whole content again.
  const handlePullToRefresh = useSameHandler(() => {
    if (state.loading) return;
    setKnown({ ...memory, refreshing: true });
    onRefresh?.();
  });

  return {
    ...decisions,
    loading: state.loading,
    /** It stays until it has flown off, also when the load is over. */
    shouldRenderLoader: rocket,
    removeLoader: () => setRocket(false),
    handlePullToRefresh,
  };
}
