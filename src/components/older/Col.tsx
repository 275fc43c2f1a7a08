/*
 * Draws a column for a row: a `View` whose padding makes the space between neighbours and whose
 * flags choose how it shares the width.
 */
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { useTheme } from '../../theme/useTheme';
import { type Spacing, toSpacing } from './spacing';

type Props = ViewProps &
  Pick<ViewStyle, 'alignSelf' | 'alignItems' | 'justifyContent'> & {
    gutter?: Spacing;
    gap?: Spacing;
    /** Keeps its own width and may shrink. */
    auto?: boolean;
    /** Takes an equal share of the row. */
    uniform?: boolean;
    /** Stands at the row's right end. */
    autoRight?: boolean;
  };

export function Col(props: Props) {
  const { GUTTER, GAP } = useTheme().LAYOUT;
  const { gutter, gap, auto, uniform, autoRight, alignSelf, alignItems, justifyContent, style, ...rest } = props;
  // Without a `gutter` each side gets half of the theme's, so two neighbours stand a whole gutter
  // apart: 8 + 8 for a gutter of 16. Without a `gap` there is no vertical padding. `uniform` is
  // spread after `auto`.
  const own: ViewStyle = {
    paddingHorizontal: toSpacing(gutter ?? GUTTER / 2, GUTTER),
    paddingVertical: toSpacing(gap, GAP),
    ...(auto && { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' }),
    ...(uniform && { flex: 1 }),
    ...(autoRight && { marginLeft: 'auto' }),
    ...(alignSelf && { alignSelf }),
    ...(alignItems && { alignItems }),
    ...(justifyContent && { justifyContent }),
  };
  return <View {...rest} style={[own, style]} />;
}
