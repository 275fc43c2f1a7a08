/*
 * Draws the wordmark as wide as asked; the height follows the view box, so a width of 1094 gives
 * 241.5.
 */
import Svg, { Path } from 'react-native-svg';
import { WORDMARK } from '../img/wordmark';
import { useTheme } from '../theme/useTheme';

type Props = { width: number; color?: 'BLACK' | 'WHITE' };

export function Logo({ width, color = 'BLACK' }: Props) {
  const { CLRS } = useTheme();
  return (
    <Svg width={width} height={(width * 483) / 2188} viewBox="0 0 2188 483" role="img" aria-label="Tovalen">
      <Path d={WORDMARK} fill={CLRS[color]} />
    </Svg>
  );
}
