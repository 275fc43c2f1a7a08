/*
 * Draws a `View` that takes layout both as properties and as `style`. Named properties are turned
 * into styles by hand, the others are sorted by name into style or plain `View` properties, and
 * the caller's `style` is laid over the result.
 */
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { useTheme } from '../../theme/useTheme';
import type { Changing } from '../boxStyle';
import type { ViewRef } from '../FlexView';
import { type Spacing, toSpacing } from './spacing';

export type FlexViewProps = ViewProps &
  Omit<ViewStyle, 'gap' | 'borderRadius' | 'filter' | 'pointerEvents'> & {
    inherit?: boolean;
    gap?: Spacing;
    gutter?: Spacing;
    background?: string;
    borderRadius?: number;
    ref?: ViewRef;
  };

/** Screens also size and place these boxes by properties (`width`, `opacity`), as if they were styles. */
const STYLE =
  /^(width|opacity|(min|max)(Width|Height)|(margin|padding|border|flex)\w*|position|top|left|right|bottom|zIndex|overflow|aspectRatio|transform)$/;

export function FlexView(props: FlexViewProps) {
  const { LAYOUT } = useTheme();
  const {
    inherit,
    gap,
    gutter,
    height,
    alignSelf,
    alignItems,
    justifyContent,
    background,
    borderRadius = 0,
    style,
    ...others
  } = props;
  // Both are paddings of the box itself: `gutter` left and right, `gap` above and below. Neither
  // puts space between the children.
  const [across, along] = [toSpacing(gutter, LAYOUT.GUTTER), toSpacing(gap, LAYOUT.GAP)];
  const own: Changing<ViewStyle> = { flexShrink: 1 };
  if (inherit) own.flexGrow = 1;
  if (along) own.paddingVertical = along;
  if (across) own.paddingHorizontal = across;
  // Only a positive number, also as a text, counts: '50%' becomes NaN and sets no height.
  if (Number(height) > 0) own.height = Number(height);
  if (alignSelf) own.alignSelf = alignSelf;
  if (alignItems) own.alignItems = alignItems;
  if (justifyContent) own.justifyContent = justifyContent;
  if (background) own.backgroundColor = background;
  if (borderRadius > 0) own.borderRadius = borderRadius;
  const rest: ViewProps = {};
  // Runs after the lines above, so `paddingVertical` given as a property replaces the one made
  // from `gap`.
  for (const [name, value] of Object.entries(others)) Object.assign(STYLE.test(name) ? own : rest, { [name]: value });
  return <View {...rest} style={[own, style]} />;
}
