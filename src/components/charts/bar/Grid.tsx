/*
 * Draws evenly spread horizontal lines behind the bars, from the base line up to the top of the
 * plot, with the side gutters left free.
 */
import { G, Line } from 'react-native-svg';
import type { ColorName } from '../../../theme/clrs';
import { useTheme } from '../../../theme/useTheme';

export type GridConfig = { noOfLines?: number; lineColor?: ColorName; lineHeight?: number };
type Props = GridConfig & { topInset: number; width: number; height: number; gutter: number };

export function Grid({ topInset, width, height, gutter, ...config }: Props) {
  const { noOfLines = 5, lineColor = 'GREY_2', lineHeight = 1 } = config;
  const { CLRS } = useTheme();
  // Five lines at a height of 180 are 45 apart, at 180, 135, 90, 45 and 0. The lower bound of 1
  // avoids a division by zero for a single line, which then lies on the base.
  const step = height / Math.max(noOfLines - 1, 1);
  return (
    <G y={topInset}>
      {Array.from({ length: noOfLines }, (_, line) => height - line * step).map((y) => (
        <Line
          key={y}
          x1={gutter}
          x2={width - gutter}
          y1={y}
          y2={y}
          stroke={CLRS[lineColor]}
          strokeWidth={lineHeight}
          strokeOpacity={0.4}
        />
      ))}
    </G>
  );
}
