/**
 * Computes the chart's coordinates, apart from any drawing. Points become rounded places through
 * the two scales; the places become the strings for the line and the area below it, without the
 * last segment. Grid lines are spread over the same value scale.
 */
export type ChartPoint = { value: number; label: string };
export type Place = { x: number; y: number };
type Scale = (value: number) => number;

export const getPlaces = (data: readonly ChartPoint[], xScale: Scale, yScale: Scale): Place[] =>
  data.map(({ value }, index) => ({ x: Math.round(xScale(index)), y: Math.round(yScale(value)) }));

const join = (places: readonly Place[]) => places.map(({ x, y }) => `${x},${y}`).join(' ');

/** The part that stands still: everything up to the last point but one. `base`: the plot's lower edge. */
export function getPointsDataForShapeAndLine(places: readonly Place[], base: number) {
  const still = places.slice(0, -1);
  const [first, last] = [still[0], still.at(-1)];
  // Fewer than three points leave at most one place here, and a line needs two. Comparing the
  // objects is enough, as each place is its own.
  if (!first || !last || first === last) return { shapePoints: '', linePoints: '' };
  const foot = Math.round(base);
  return {
    shapePoints: join([{ x: first.x, y: foot }, ...still, { x: last.x, y: foot }]),
    linePoints: join(still),
  };
}

/** Evenly spread values, from the lowest. */
export function getGridLines([min, max]: readonly [min: number, max: number], noOfHLines: number, yScale: Scale) {
  // Five lines have four gaps: 0 to 1000 gives steps of 250. The lower limit of 1 avoids dividing
  // by zero for a single line.
  const step = (max - min) / Math.max(noOfHLines - 1, 1);
  return Array.from({ length: noOfHLines }, (_, line) => min + line * step).map((value) => ({
    lineY: yScale(value),
    label: String(Math.round(value)),
  }));
}
