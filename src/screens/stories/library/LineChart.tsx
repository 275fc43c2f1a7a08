/*
 * Draws LineChart in shades of white on black from fixed data, with no controls.
 */
import { FlexView, LineChart } from '../../../components';
import { COLORS } from '../../../theme/colors';
import { toRGBA } from '../../../theme/toRGBA';

/**
 * Eight points labelled '1' to '8', as many as xScaleValues below. The values must stay within
 * valueBoundaries, whose top, 1000, the seventh point reaches.
 */
const DATA = [250, 500, 750, 250, 750, 900, 1000, 500].map((value, place) => ({ value, label: String(place + 1) }));
const { WHITE } = COLORS;
/**
 * Falls back to opaque WHITE when toRGBA gives no colour.
 */
const white = (opacity: number) => toRGBA(WHITE, opacity) ?? WHITE;

export const GraphStories = () => (
  <FlexView background="BLACK">
    <LineChart
      data={DATA}
      valueBoundaries={[0, 1000]}
      gutterX={1}
      gridConfig={{
        noOfHLines: 5,
        lineColor: white(0.1),
        labelColor: white(0.6),
        lineHeight: 2,
        verticalLinesEnabled: false,
        xScaleValues: 8,
      }}
      graphConfig={{
        lineColor: WHITE,
        pointColor: WHITE,
        animatingLineColor: WHITE,
        lineHeight: 2,
        pointRadius: 6,
        shapeColor: white(0.1),
        animatingShapeColor: white(0.2),
      }}
    />
  </FlexView>
);
