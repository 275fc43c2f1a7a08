/*
 * Provides the insets in a browser, where sizes can be played from outside. Played sits below
 * SafeAreaProvider, reads its insets from the context and passes on either those or the played
 * ones, so useInsets needs to know nothing of it.
 */
import { use, useEffect, useState } from 'react';
import { SafeAreaInsetsContext, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { events } from './browser/events';
import type { InsetsProviderProps } from './insets.types';

const NONE = { top: 0, right: 0, bottom: 0, left: 0 };
const atStart = { insets: NONE, frame: { x: 0, y: 0, width: window.innerWidth, height: window.innerHeight } };

/** The page's own insets, until `window.device.insets(sizes)` plays a phone with a notch. */
function Played({ children }: InsetsProviderProps) {
  const own = use(SafeAreaInsetsContext);
  const [played, play] = useState<typeof NONE | null>(null);
  // Sizes left out count as 0: a top of 40 alone leaves the other three at 0, whatever was played
  // before.
  useEffect(() => events.insets.subscribe((sizes) => play({ ...NONE, ...sizes })), []);
  return <SafeAreaInsetsContext value={played ?? own}>{children}</SafeAreaInsetsContext>;
}

export const InsetsProvider = ({ children }: InsetsProviderProps) => (
  <SafeAreaProvider initialMetrics={atStart}>
    <Played>{children}</Played>
  </SafeAreaProvider>
);

export const useInsets = () => useSafeAreaInsets();
