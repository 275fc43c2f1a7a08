import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTheme } from '../../../theme/useTheme';

type Props = {
  /** The height of the drawing while the screen is 375 wide. */
  height: number;
  d: string;
  /** A colour value. */
  fill: string;
  style?: StyleProp<ViewStyle>;
};

/** The curved edge of a band, as wide as the screen. */
export function Curve({ height, d, fill, style }: Props) {
  const { DEVICE_WIDTH } = useTheme().LAYOUT;
  return (
    <Svg
      width={DEVICE_WIDTH}
      height={(DEVICE_WIDTH * height) / 375}
      viewBox={`0 0 375 ${height}`}
      aria-hidden
      style={style}
    >
      <Path d={d} fill={fill} />
    </Svg>
  );
}
