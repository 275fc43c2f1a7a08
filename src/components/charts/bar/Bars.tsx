/*
 * Paints the bars from layouts that are already worked out: shape, value, label and, where there
 * is one, the picture. It decides nothing about size or colour except a small extra drop for the
 * label; colour names are looked up in the theme here.
 */
import { Fragment } from 'react';
import { G, Image, Path, Text } from 'react-native-svg';
import { useTheme } from '../../../theme/useTheme';
import type { BarLayout } from './getBarsData';

export type BarFonts = {
  valueFontSize: number;
  valueFontFamily: string;
  labelFontSize: number;
  labelFontFamily: string;
};

type Props = BarFonts & { bars: BarLayout[]; topInset: number };

export function Bars({ bars, topInset, ...fonts }: Props) {
  const { CLRS, LAYOUT } = useTheme();
  // The group moves everything down by topInset, so the layouts can count from the plot's top. A
  // picture on a full bar has a negative y, such as -20, and lands in that inset. The bar's x can
  // serve as key because the slots lie apart.
  return (
    <G y={topInset}>
      {bars.map((bar) => (
        <Fragment key={bar.barX}>
          <Path d={bar.barPath} fill={CLRS[bar.barFillColor]} stroke={CLRS[bar.barStrokeColor]} strokeWidth={1} />
          <Text
            x={bar.valueX}
            y={bar.valueY}
            textAnchor="middle"
            fontFamily={fonts.valueFontFamily}
            fontSize={fonts.valueFontSize}
            fontWeight="bold"
            fill={CLRS[bar.valueColor]}
          >
            {bar.value}
          </Text>
          <Text
            x={bar.labelX}
            y={bar.labelY + LAYOUT.GUTTER / 2}
            textAnchor="middle"
            fontFamily={fonts.labelFontFamily}
            fontSize={fonts.labelFontSize}
            fill={CLRS[bar.labelColor]}
            opacity={bar.labelOpacity}
          >
            {bar.label}
          </Text>
          {bar.icon && (
            <Image href={bar.icon} x={bar.iconX} y={bar.iconY} width={bar.iconWidth} height={bar.iconHeight} />
          )}
        </Fragment>
      ))}
    </G>
  );
}
