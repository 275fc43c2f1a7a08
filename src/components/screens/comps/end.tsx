import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useInsets } from '../../../device/insets';
import { Drawn } from './Drawn';

/** What scrolls goes on behind the home bar, and ends above it; unless something stands below that does so. */
export function useEndStyle(style: StyleProp<ViewStyle>, isLast: boolean): StyleProp<ViewStyle> {
  const { bottom } = useInsets();
  if (!isLast) return style;
  const { padding, paddingVertical = padding, paddingBottom = paddingVertical } = StyleSheet.flatten(style) ?? {};
  return [style, { paddingBottom: bottom + (typeof paddingBottom === 'number' ? paddingBottom : 0) }];
}

/** What stands below the scrolling part. */
export function Siblings({ render }: { render: () => ReactNode }) {
  const { bottom } = useInsets();
  return (
    <>
      <Drawn render={render} />
      <View style={{ height: bottom }} />
    </>
  );
}
