import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../theme/useTheme';

/** What is said to the family; its square corner points at who says it. */
export function Bubble({ children }: PropsWithChildren) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const look = { padding: GUTTER, borderRadius: GUTTER, borderTopLeftRadius: 0, backgroundColor: COLORS.BG_GHOST };
  return <View style={look}>{children}</View>;
}
