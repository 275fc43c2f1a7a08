/*
 * Draws a line chart's area, line and points, and animates the last segment. Graph splits the
 * places: the last two go to Growing, the earlier ones become still points. Growing moves a tip
 * from the first of its places to the second through shared values, from which the line and the
 * area below it are derived, and fades in the final point once the tip has arrived.
 */
import { useEffect } from 'react';
import Animated, { Easing, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import { Circle, Path, Polygon, Polyline } from 'react-native-svg';
import { getPointsDataForShapeAndLine, type Place } from './points';

export type GraphLook = {
  lineColor: string;
  /** Of the growing segment; the line that stands still is always 2 wide. */
  lineHeight: number;
  pointColor: string;
  pointRadius: number;
  shapeColor: string;
  animatingLineColor: string;
  animatingShapeColor: string;
};

type Props = { look: GraphLook; places: Place[]; height: number };

const AnimatedPath = Animated.createAnimatedComponent(Path);
const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const EASING = Easing.inOut(Easing.quad);

export function Graph({ look, places, height }: Props) {
  const { shapePoints, linePoints } = getPointsDataForShapeAndLine(places, height);
  // With a single place `to` is undefined, so nothing grows and that place is drawn as a plain
  // point; with none, no point is drawn.
  const [from, to] = places.slice(-2);
  // The key is x, so no two places may share one.
  const point = ({ x, y }: Place) => <Circle key={x} cx={x} cy={y} r={look.pointRadius} fill={look.pointColor} />;
  return (
    <>
      <Polygon points={shapePoints} fill={look.shapeColor} />
      <Polyline points={linePoints} fill="none" stroke={look.lineColor} strokeWidth={2} />
      {places.slice(0, -2).map(point)}
      {from && to ? <Growing look={look} from={from} to={to} height={height} /> : places.map(point)}
    </>
  );
}

/** Today's segment: it grows, and its point appears at the end. */
function Growing({ look, from, to, height }: { look: GraphLook; from: Place; to: Place; height: number }) {
  const x = useSharedValue(from.x);
  const y = useSharedValue(from.y);
  const opacity = useSharedValue(0);

  // Both coordinates use the same duration and easing, which keeps the tip on the straight
  // segment: from (0, 100) to (40, 60) it is at (20, 80) after one second. A new target sets out
  // from wherever the tip is by then.
  useEffect(() => {
    const growth = { duration: 2000, easing: EASING };
    x.set(withTiming(to.x, growth));
    y.set(
      withTiming(to.y, growth, (finished) => {
        'worklet';
        // An animation that is replaced or cancelled ends with `finished` false, so the point
        // doesn't appear before the tip has reached its place.
        if (finished) opacity.set(withTiming(1, { duration: 300, easing: EASING }));
      }),
    );
  }, [to.x, to.y, x, y, opacity]);

  const start = `${from.x} ${from.y}`;
  const line = useAnimatedProps(() => ({ d: `M${start}L${x.get()} ${y.get()}` }));
  // The area runs from the base line up to the start, along to the tip and straight down again. At
  // first the tip is at the start, so it has no width.
  const shape = useAnimatedProps(() => ({
    d: `M${from.x} ${height}L${start}L${x.get()} ${y.get()}L${x.get()} ${height}z`,
  }));
  // Only the opacity of the last point is animated; it stands at its final place from the
  // beginning, unseen.
  const appearing = useAnimatedProps(() => ({ opacity: opacity.get() }));
  const dot = { r: look.pointRadius, fill: look.pointColor };
  return (
    <>
      <AnimatedPath animatedProps={line} stroke={look.animatingLineColor} strokeWidth={look.lineHeight} />
      <AnimatedPath animatedProps={shape} fill={look.animatingShapeColor} />
      <Circle cx={from.x} cy={from.y} {...dot} />
      <AnimatedCircle cx={to.x} cy={to.y} {...dot} animatedProps={appearing} />
    </>
  );
}
