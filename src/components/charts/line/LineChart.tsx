/*
 * Turns a series of values into an SVG chart as wide as the theme's container. Theme defaults are
 * merged with the caller's looks, two scales map slots and values to coordinates, and grid and
 * graph are drawn from those same scales, so labels and points line up. The graph comes after the
 * grid and therefore lies on top of it.
 */
import Svg, { G } from 'react-native-svg';
import { useTheme } from '../../../theme/useTheme';
import { linearScale } from '../linearScale';
import { Graph, type GraphLook } from './Graph';
import { Grid, type GridLook } from './Grid';
import { type ChartPoint, getGridLines, getPlaces } from './points';

type Props = {
  data: readonly ChartPoint[];
  valueBoundaries: readonly [min: number, max: number];
  /** Side margin in gutters. */
  gutterX?: number;
  gridConfig?: Partial<GridLook> & {
    /** Labels of the values, each with a line. */
    noOfHLines?: number;
    verticalLinesEnabled?: boolean;
    /** More slots than points leave room on the right. */
    xScaleValues?: number;
  };
  graphConfig?: Partial<GraphLook>;
};

/** A line over a shaded area; its last segment, today's, grows when the chart is first seen. */
export function LineChart({ data, valueBoundaries, gutterX = 0, gridConfig = {}, graphConfig }: Props) {
  const { LAYOUT, TXT, CLRS } = useTheme();
  const { GUTTER, CONTAINER_WIDTH: width } = LAYOUT;
  const { length } = data;
  // These three are taken out here so that `gridLook` holds nothing but looks to lay over the
  // defaults.
  const { noOfHLines = 0, verticalLinesEnabled = false, xScaleValues = length, ...gridLook } = gridConfig;
  const grid: GridLook = {
    labelFontSize: TXT.body3.fontSize,
    labelFontFamily: TXT.body3.fontFamily,
    labelColor: CLRS.WHITE,
    lineColor: CLRS.WHITE,
    lineHeight: 1,
    ...gridLook,
  };
  const graph: GraphLook = {
    lineColor: CLRS.WHITE,
    lineHeight: 2,
    pointColor: CLRS.WHITE,
    pointRadius: 6,
    shapeColor: CLRS.WHITE,
    animatingLineColor: CLRS.WHITE,
    animatingShapeColor: CLRS.WHITE,
    ...graphConfig,
  };

  const height = 0.4 * width;
  const gutter = gutterX * GUTTER;
  const topInset = 1.5 * GUTTER;
  // The range is turned round because SVG's y grows downwards: the highest value belongs at 0.
  // Values beyond the boundaries aren't clamped.
  const yScale = linearScale(valueBoundaries, [height, 0]);
  // Slots count from 0, hence the minus one. With a width of 360 and both gutters 16, eight slots
  // run from 60.8 to 340.8, 40 apart. A single slot stands at the left end.
  const xScale = linearScale([0, xScaleValues - 1], [gutter + 2.8 * GUTTER, width - gutter - 0.2 * GUTTER]);
  const places = getPlaces(data, xScale, yScale);
  return (
    <Svg width={width} height={height + topInset + 0.75 * GUTTER + grid.labelFontSize}>
      <G y={topInset}>
        <Grid
          look={grid}
          rows={getGridLines(valueBoundaries, noOfHLines, yScale)}
          columns={data.map(({ label }, index) => ({ label, x: Math.round(xScale(index)) }))}
          verticalLinesEnabled={verticalLinesEnabled}
          width={width}
          height={height}
          gutter={gutter}
          unit={GUTTER}
        />
        <Graph look={graph} places={places} height={height} />
      </G>
    </Svg>
  );
}
