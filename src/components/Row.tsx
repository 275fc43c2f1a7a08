import { useTheme } from '../theme/useTheme';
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
  const own = {
    flexWrap: wrap ? 'wrap' : 'nowrap',
    marginHorizontal: -(offset ?? offsetX * GUTTER),
    marginVertical: -(verticalOffset ?? verticalOffsetX * GUTTER),
  } as const;
  return <FlexView {...rest} flexDirection={reverse ? 'row-reverse' : 'row'} style={[own, style]} />;
}
