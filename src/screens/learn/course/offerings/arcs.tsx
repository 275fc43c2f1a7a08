import Svg, { Path } from 'react-native-svg';
import { useTheme } from '../../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../../utils/sizes';

/** Reaches a little beyond both sides of the screen. */
function useArc(height: number) {
  const { DEVICE_WIDTH } = useTheme().LAYOUT;
  return {
    ...getScaledImageByWidth({ width: 375, height }, 1.1 * DEVICE_WIDTH),
    viewBox: `0 0 375 ${height}`,
    'aria-hidden': true,
    style: { marginLeft: -0.05 * DEVICE_WIDTH, marginBottom: -0.5 },
  };
}

/** The white page above the band, whose colour shows below the curve. It laps over the band's edge by a point. */
export function TopArc() {
  const { WHITE } = useTheme().CLRS;
  const arc = useArc(40);
  return (
    <Svg {...arc} style={[arc.style, { marginTop: -1 }]}>
      <Path d="M0 0H375V26.7521C260.281 -8.91737 114.719 -8.91737 0 26.7521V0Z" fill={WHITE} />
    </Svg>
  );
}

export function BottomArc() {
  const { WHITE } = useTheme().CLRS;
  return (
    <Svg {...useArc(24)}>
      <Path d="M0 24H375V22.2646C260.281 -7.42155 114.719 -7.42155 0 22.2646V24Z" fill={WHITE} />
    </Svg>
  );
}
