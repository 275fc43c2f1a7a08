import { View, type ViewProps, type ViewStyle } from 'react-native';
import { useTheme } from '../../theme/useTheme';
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
    background = 'transparent',
    borderRadius = 0,
    style,
    ...others
  } = props;
  const isStyle = ([name]: [string, unknown]) => STYLE.test(name);
  const entries = Object.entries(others);
  const own: ViewStyle = {
    flexGrow: inherit ? 1 : 0,
    flexShrink: 1,
    paddingVertical: toSpacing(gap, LAYOUT.GAP),
    paddingHorizontal: toSpacing(gutter, LAYOUT.GUTTER),
    ...(Number(height) > 0 && { height: Number(height) }),
    ...(alignSelf && { alignSelf }),
    ...(alignItems && { alignItems }),
    ...(justifyContent && { justifyContent }),
    backgroundColor: background,
    borderRadius: Math.max(borderRadius, 0),
    ...Object.fromEntries(entries.filter(isStyle)),
  };
  const rest = Object.fromEntries(entries.filter((entry) => !isStyle(entry)));
  return <View {...rest} style={[own, style]} />;
}
