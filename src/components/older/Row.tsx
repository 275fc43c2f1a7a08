/*
 * Lays its children side by side in a `FlexView` and widens itself to make up for the outer
 * padding of its columns.
 */
import { useTheme } from '../../theme/useTheme';
import { FlexView, type FlexViewProps } from './FlexView';

type Props = FlexViewProps & { wrap?: boolean; offset?: number; verticalOffset?: number };

export function Row({ wrap, offset = -1, verticalOffset = -1, alignItems = 'flex-start', style, ...rest }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  // A negative offset means none was given: a gutter of 16 then gives a margin of -8, while 0
  // gives no margin.
  const own = {
    flexDirection: 'row',
    flexWrap: wrap ? 'wrap' : 'nowrap',
    marginHorizontal: -(offset >= 0 ? offset : GUTTER / 2),
    ...(verticalOffset >= 0 && { marginVertical: -verticalOffset }),
  } as const;
  return <FlexView {...rest} alignItems={alignItems} style={[own, style]} />;
}
