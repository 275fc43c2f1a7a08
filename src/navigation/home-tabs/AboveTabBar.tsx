import { type PropsWithChildren, use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** The tab bar keeps clear of the home bar for all that stands above it. */
export function AboveTabBar({ children }: PropsWithChildren) {
  const insets = use(SafeAreaInsetsContext);
  return <SafeAreaInsetsContext value={insets && { ...insets, bottom: 0 }}>{children}</SafeAreaInsetsContext>;
}
