/*
 * Hands the phone's safe areas to the app, starting from the metrics known at launch.
 */
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { InsetsProviderProps } from './insets.types';

export const InsetsProvider = ({ children }: InsetsProviderProps) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>
);

export const useInsets = () => useSafeAreaInsets();
