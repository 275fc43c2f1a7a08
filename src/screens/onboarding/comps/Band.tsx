/*
 * Draws two layers of hills across the whole width, a faint blue one behind a white one that runs
 * into the page below.
 */
import Svg, { Path } from 'react-native-svg';
import { useTheme } from '../../../theme/useTheme';

const HEIGHT = 56;

/** Hills between the night sky and the page. */
export function Band() {
  const { LAYOUT, CLRS } = useTheme();
  // The height keeps the drawing's proportions: a width of 780 gives 112.
  const height = (LAYOUT.DEVICE_WIDTH * HEIGHT) / 390;
  return (
    <Svg width={LAYOUT.DEVICE_WIDTH} height={height + 1} viewBox="0 0 390 57" preserveAspectRatio="none" aria-hidden>
      <Path d="M0 30C60 4 118 2 184 22C258 44 320 34 390 6V57H0Z" fill={CLRS.BLUE_2} opacity={0.35} />
      <Path d="M0 40C70 20 130 18 200 34C270 49 330 42 390 24V57H0Z" fill={CLRS.WHITE} />
    </Svg>
  );
}
