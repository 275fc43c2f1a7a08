/*
 * Draws the bubble's dashed edge on a canvas as tall as the body plus the arrow.
 */
import Svg, { Path } from 'react-native-svg';
import { ARROW_HEIGHT, getOutline, type Outline } from './bubble';

export function Border(outline: Outline) {
  // The 0.5 keeps the outer half of the stroke on the canvas. An arrow on top reaches y = -10, so
  // the path then moves down 10.5.
  const down = 0.5 + (outline.pointerPosition === 'top' ? ARROW_HEIGHT : 0);
  return (
    <Svg width={outline.width} height={outline.height + ARROW_HEIGHT}>
      <Path
        d={getOutline(outline)}
        transform={`translate(0.5 ${down})`}
        stroke="#9013FE"
        strokeWidth={1}
        strokeDasharray={[5, 5]}
        fill="#FFFFFF"
      />
    </Svg>
  );
}
