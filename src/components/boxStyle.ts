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

/** Styles can't be changed; this is for one that is still being put together. */
export type Changing<Style> = { -readonly [Name in keyof Style]: Style[Name] };

/** The style that a box's own properties ask for, and what goes on to the native view. */
export function boxStyle(props: BoxProps, { LAYOUT: { GUTTER }, CLRS }: Theme) {
  const {
    inherit,
    flexDirection,
    gutterX = 0,
    gutter = gutterX * GUTTER,
    gapX = 0,
    gap = gapX * GUTTER,
    width,
    height,
    alignSelf,
    alignItems,
    justifyContent,
    background,
    borderRadius,
    opacity,
    style,
    ...rest
  } = props;
  // Only what differs from any view: each property costs time for each box of a screen that opens.
  const own: Changing<ViewStyle> = {};
  if (flexDirection) own.flexDirection = flexDirection;
  if (gutter) own.paddingHorizontal = gutter;
  if (gap) own.paddingVertical = gap;
  if (alignSelf) own.alignSelf = alignSelf;
  if (alignItems) own.alignItems = alignItems;
  if (justifyContent) own.justifyContent = justifyContent;
  if (background) own.backgroundColor = CLRS[background];
  if (borderRadius) own.borderRadius = borderRadius;
  if (opacity !== undefined) own.opacity = opacity;
  if (inherit) own.flexGrow = own.flexShrink = 1;
  if (width !== undefined) own.width = toLength(width);
  if (height !== undefined) own.height = toLength(height);
  return { own, style, rest };
}
