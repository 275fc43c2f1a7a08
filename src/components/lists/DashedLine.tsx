/*
 * Draws a dashed line as an SVG path, upright unless `horizontal` is set. An SVG needs its size in
 * numbers, so without a `length` the component first renders an empty view that fills its
 * container, and draws the line once that view has told its size.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { ColorName } from '../../theme/clrs';
import { useTheme } from '../../theme/useTheme';

type Props = {
  /** Without it the line measures its container, once. */
  length?: number;
  thickness?: number;
  /** Of each dash and of each gap. */
  dashLength?: number;
  color: ColorName;
  horizontal?: boolean;
};

export function DashedLine({ length, thickness = 1, dashLength = 6, color, horizontal = false }: Props) {
  const { CLRS } = useTheme();
  // 0 means not measured yet.
  const [measured, setMeasured] = useState(0);
  const size = length ?? measured;
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setMeasured(horizontal ? layout.width : layout.height);
  // The measuring view gives way to the drawing, so a container that changes its size later isn't
  // followed. While the measured size is 0, the view stays and can still report another.
  if (length === undefined && measured === 0) return <View style={styles.measure} onLayout={measure} />;

  // A stroke lies half on each side of its path, hence the shift by half the thickness below. The
  // round caps also lengthen each dash: with a thickness of 2, dashes and gaps of 6 look like 8
  // and 4.
  const [width, height] = horizontal ? [size, thickness] : [thickness, size];
  return (
    <Svg width={width} height={height}>
      <Path
        d={horizontal ? `M0 0h${size}` : `M0 0v${size}`}
        transform={`translate(${thickness / 2} ${thickness / 2})`}
        stroke={CLRS[color]}
        strokeWidth={thickness}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeDasharray={[dashLength, dashLength]}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({ measure: { flexGrow: 1 } });
