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
  const {
    reverse,
    wrap,
    offsetX = 0.5,
    offset = offsetX * GUTTER,
    verticalOffsetX = 0,
    verticalOffset = verticalOffsetX * GUTTER,
    style,
    ...rest
  } = props;
  const own = {
    flexWrap: wrap ? 'wrap' : 'nowrap',
    marginHorizontal: -offset,
    marginVertical: -verticalOffset,
  } as const;
  return <FlexView {...rest} flexDirection={reverse ? 'row-reverse' : 'row'} style={[own, style]} />;
}
