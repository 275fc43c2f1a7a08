/*
 * Draws a black, bordered box with rounded corners around its children, which are clipped to it
 * only when overflow is 'hidden'.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../../../theme/useTheme';

export function TaskResultsCard({ overflow, children }: PropsWithChildren<{ overflow?: 'hidden' }>) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const frame = { borderWidth: 1, borderColor: CLRS.GREY_4, borderRadius: GUTTER / 2, backgroundColor: CLRS.BLACK };
  return <View style={[frame, { overflow }]}>{children}</View>;
}
