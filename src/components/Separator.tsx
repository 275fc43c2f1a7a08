/*
 * Draws a plain box whose sides are given in points or in gutters. Without any height it is 1
 * point high, and without a width the layout decides.
 */
import { View, type ViewProps } from 'react-native';
import type { ColorName } from '../theme/clrs';
import { useTheme } from '../theme/useTheme';

type Props = ViewProps & {
  /** In points, or else in gutters. */
  height?: number;
  heightX?: number;
  width?: number;
  widthX?: number;
  color?: ColorName;
};

/** An empty space or, with a colour, a thin rule. */
export function Separator({ height, heightX, width, widthX, color, style, ...rest }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const size = (points: unknown, gutters: unknown) => {
    // Tests the type, not the truth, so a height of 0 stays 0. Points win where both are given.
    if (typeof points === 'number') return points;
    return typeof gutters === 'number' ? gutters * LAYOUT.GUTTER : undefined;
  };
  const own = {
    height: size(height, heightX) ?? 1,
    width: size(width, widthX),
    backgroundColor: (color && CLRS[color]) ?? 'transparent',
  };
  return <View {...rest} style={[own, style]} />;
}
