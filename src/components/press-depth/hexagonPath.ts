const WIDTH = 80;
const HEIGHT = 96;

/** The right half from the top corner on: lines as [x, y], rounded corners as cubic curves. */
const HALF = [
  [35.86, 1.19],
  [38.43, -0.4, 41.57, -0.4, 44.14, 1.19],
  [75.85, 20.76],
  [78.13, 22.17, 80, 25.62, 80, 28.43],
  [80, 67.57],
  [80, 70.38, 78.13, 73.83, 75.85, 75.24],
];

/** A hexagon on its point with round corners, 80 wide and 96 high, or smaller by `inset` on each side. */
export function hexagonPath(inset: number) {
  const size = (index: number) => (index % 2 === 0 ? WIDTH : HEIGHT);
  const place = (value: number, index: number) =>
    (inset + (value * (size(index) - 2 * inset)) / size(index)).toFixed(2);
  const command = (points: number[]) => `${points.length > 2 ? 'C' : 'L'}${points.map(place).join(' ')}`;
  const turned = HALF.map((points) => points.map((value, index) => size(index) - value));
  return `${[...HALF, ...turned].map(command).join('').replace('L', 'M')}Z`;
}
