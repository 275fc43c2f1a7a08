/*
 * Draws a `FlexView` that takes background, corner radius and shadow from the theme where the
 * caller gives none.
 */
import type { ViewStyle } from 'react-native';
import { useTheme } from '../../theme/useTheme';
import { FlexView, type FlexViewProps } from './FlexView';
import { shadowOf } from './Shadow';

type Corners = { topLeft?: number; topRight?: number; bottomLeft?: number; bottomRight?: number };
type Props = Omit<FlexViewProps, 'borderRadius' | 'elevation'> & {
  backgroundColor?: string;
  borderRadius?: number | Corners;
  elevation?: number;
};

export function Card({ backgroundColor, borderRadius, elevation, style, ...rest }: Props) {
  const { CARD } = useTheme();
  // Single corners go in by style, over the theme's radius that `FlexView` still gets; a corner
  // left out keeps that radius.
  const corners: ViewStyle =
    typeof borderRadius === 'object'
      ? {
          borderTopLeftRadius: borderRadius.topLeft,
          borderTopRightRadius: borderRadius.topRight,
          borderBottomLeftRadius: borderRadius.bottomLeft,
          borderBottomRightRadius: borderRadius.bottomRight,
        }
      : {};
  // A radius of 0 is finite and stays 0, while an elevation of 0 counts as not given and takes the
  // theme's. The caller's `style` comes last and wins.
  return (
    <FlexView
      {...rest}
      background={backgroundColor || CARD.backgroundColor}
      borderRadius={Number.isFinite(borderRadius) ? (borderRadius as number) : CARD.borderRadius}
      style={[shadowOf(elevation || CARD.elevation), corners, style]}
    />
  );
}
