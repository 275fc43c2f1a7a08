/*
 * Draws the labels and lines of a chart's grid. A row has its label on the left and a line across
 * the plot; a column has its label below and, if enabled, a line up to the top. Both go through
 * one helper, which gets finished coordinates: scaling values is the caller's work.
 */
import { G, Line, Text } from 'react-native-svg';

export type GridLook = {
  labelFontSize: number;
  labelFontFamily: string;
  /** Colour values. */
  labelColor: string;
  lineColor: string;
  lineHeight: number;
};

type IndicatorProps = GridLook & {
  label: string;
  x: number;
  y: number;
  /**
   * With `false` only the label is drawn, so a caller can pass `enabled && {...}` as it is.
   */
  line?: { x1: number; y1: number; x2: number; y2: number } | false;
};

/** A label that ends at `x`, and the line that belongs to it. */
function Indicator({
  label,
  x,
  y,
  line,
  labelFontSize,
  labelFontFamily,
  labelColor,
  lineColor,
  lineHeight,
}: IndicatorProps) {
  return (
    <>
      <Text x={x} y={y} textAnchor="end" fontSize={labelFontSize} fontFamily={labelFontFamily} fill={labelColor}>
        {label}
      </Text>
      {line && <Line {...line} stroke={lineColor} strokeWidth={lineHeight} />}
    </>
  );
}

type Props = {
  look: GridLook;
  rows: { lineY: number; label: string }[];
  columns: { x: number; label: string }[];
  verticalLinesEnabled: boolean;
  width: number;
  height: number;
  gutter: number;
  /** The theme's. */
  unit: number;
};

export function Grid({ look, rows, columns, verticalLinesEnabled, width, height, gutter, unit }: Props) {
  // With `gutter` and `unit` both 16, row labels end at 44.8 and their lines start at 52.8. SVG
  // text stands on its baseline, hence the third of a font size that centres a label on its line.
  return (
    <G>
      {rows.map(({ lineY: y, label }) => (
        <Indicator
          key={`y${y}`}
          {...look}
          label={label}
          x={gutter + 1.8 * unit}
          y={y + look.labelFontSize / 3}
          line={{ x1: gutter + 2.3 * unit, x2: width - gutter + 0.2 * unit, y1: y, y2: y }}
        />
      ))}
      {columns.map(({ x, label }) => (
        <Indicator
          key={`x${x}`}
          {...look}
          label={label}
          x={x}
          y={height + unit}
          line={verticalLinesEnabled && { x1: x, x2: x, y1: height, y2: 0 }}
        />
      ))}
    </G>
  );
}
