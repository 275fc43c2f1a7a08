/*
 * Draws a rounded hexagon in a view box of 80 by 96, scaled to the given width.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { COLORS } from '../../theme/colors';
import { hexagonPath } from './hexagonPath';

type Props = { width: number; fill: string; stroke: string; strokeWidth: number; style: StyleProp<ViewStyle> };

const OUTLINE = hexagonPath(0);
/**
 * A stroke lies half on each side of its path, so an inset of 1 leaves room for a stroke of 2.
 * These are view box units: at a width of 160 that stroke is 4 wide.
 */
const INSET = hexagonPath(1);

/** The white layers keep what lies behind from showing through translucent colours. */
export function Hexagon({ width, fill, stroke, strokeWidth, style }: Props) {
  return (
    <Svg width={width} height={width * 1.2} viewBox="0 0 80 96" style={style}>
      <Path d={OUTLINE} fill={COLORS.WHITE} />
      <Path d={OUTLINE} fill={fill} />
      <Path d={INSET} fill="none" stroke={COLORS.WHITE} strokeWidth={strokeWidth} />
      <Path d={INSET} fill="none" stroke={stroke} strokeWidth={strokeWidth} />
    </Svg>
  );
}
