type Range = readonly [from: number, to: number];

/** Maps one range onto another, also what lies outside of it. A range without a length gives the first value. */
export function linearScale([from, to]: Range, [start, end]: Range) {
  return (value: number) => (to === from ? start : start + ((value - from) * (end - start)) / (to - from));
}
