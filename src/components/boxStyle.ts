import type { DimensionValue, ViewProps, ViewStyle } from 'react-native';
import type { ColorName } from '../theme/clrs';
import type { Theme } from '../theme/getTheme';

/** Points, also as a text ("120"); every other text ("100%") stays what it is. */
export type Length = number | string;

export const toLength = (value: Length) =>
  (typeof value === 'string' && value.trim() !== '' && Number.isFinite(Number(value))
    ? Number(value)
    : value) as DimensionValue;

export type BoxProps = ViewProps & {
  /** Grows and shrinks with its parent. */
  inherit?: boolean;
  flexDirection?: ViewStyle['flexDirection'];
  /** Horizontal padding in points, or else in gutters. */
  gutter?: number;
  gutterX?: number;
  /** Vertical padding in points, or else in gutters. */
  gap?: number;
  gapX?: number;
  width?: Length;
  height?: Length;
  alignSelf?: ViewStyle['alignSelf'];
  alignItems?: ViewStyle['alignItems'];
  justifyContent?: ViewStyle['justifyContent'];
  background?: ColorName;
  borderRadius?: number;
  opacity?: number;
};

/** The style that a box's own properties ask for, and what goes on to the native view. */
export function boxStyle(props: BoxProps, { LAYOUT: { GUTTER }, CLRS }: Theme) {
  const {
    inherit,
    flexDirection = 'column',
    gutterX = 0,
    gutter = gutterX * GUTTER,
    gapX = 0,
    gap = gapX * GUTTER,
    width,
    height,
    alignSelf = 'auto',
    alignItems = 'stretch',
    justifyContent = 'flex-start',
    background,
    borderRadius,
    opacity = 1,
    style,
    ...rest
  } = props;
  const own: ViewStyle = {
    flexDirection,
    paddingHorizontal: gutter,
    paddingVertical: gap,
    alignSelf,
    alignItems,
    justifyContent,
    backgroundColor: (background && CLRS[background]) ?? 'transparent',
    borderRadius: typeof borderRadius === 'number' ? borderRadius : 0,
    opacity,
    ...(inherit && { flexGrow: 1, flexShrink: 1 }),
    ...(width !== undefined && { width: toLength(width) }),
    ...(height !== undefined && { height: toLength(height) }),
  };
  return { own, style, rest };
}
