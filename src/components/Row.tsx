import type { ViewStyle } from 'react-native';
import { useTheme } from '../theme/useTheme';
import type { Changing } from './boxStyle';
import { FlexView, type FlexViewProps } from './FlexView';

type Props = Omit<FlexViewProps, 'flexDirection'> & {
  reverse?: boolean;
  wrap?: boolean;
  /** How far the row reaches out on both sides, in points or else in gutters: what its columns' padding takes back. */
  offset?: number;
  offsetX?: number;
  verticalOffset?: number;
  verticalOffsetX?: number;
};

export function Row(props: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const { reverse, wrap, offsetX = 0.5, offset, verticalOffsetX = 0, verticalOffset, style, ...rest } = props;
  const [across, along] = [offset ?? offsetX * GUTTER, verticalOffset ?? verticalOffsetX * GUTTER];
  const own: Changing<ViewStyle> = {};
  if (wrap) own.flexWrap = 'wrap';
  if (across) own.marginHorizontal = -across;
  if (along) own.marginVertical = -along;
  return <FlexView {...rest} flexDirection={reverse ? 'row-reverse' : 'row'} style={[own, style]} />;
}
