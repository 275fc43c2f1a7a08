/*
 * Draws a `View` from the parts `boxStyle` makes of the props and theme; its `style` comes last
 * and beats `own`.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import { useTheme } from '../theme/useTheme';
import { type BoxProps, boxStyle } from './boxStyle';

export type ViewRef = Ref<React.ComponentRef<typeof View>>;
export type FlexViewProps = BoxProps & { ref?: ViewRef };

export function FlexView(props: FlexViewProps) {
  const { own, style, rest } = boxStyle(props, useTheme());
  return <View {...rest} style={[own, style]} />;
}
