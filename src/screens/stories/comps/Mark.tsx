import Svg, { Path } from 'react-native-svg';
import type { ColorName } from '../../../theme/clrs';
import { useTheme } from '../../../theme/useTheme';

/** Two arrows apart: there is something to unfold. */
export const Mark = ({ height, color = 'BLACK' }: { height: number; color?: ColorName }) => (
  <Svg width={height} height={height} viewBox="0 0 16 16">
    <Path
      d="M4 6l4-4 4 4M4 10l4 4 4-4"
      fill="none"
      stroke={useTheme().CLRS[color]}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
