export type Cycle = {
  /** How long an item stands still, and how long the next one takes to come. */
  delay: number;
  transition: number;
  items: number;
};

const getSlot = ({ delay, transition }: Cycle) => {
  'worklet';
  return delay + transition;
};
export const getTotalDuration = (cycle: Cycle) => getSlot(cycle) * cycle.items;

/** Which row stands in the box; between two while they change places. `progress` runs from 0 to 1 in one cycle. */
export function getPosition(progress: number, { delay, transition, items }: Cycle) {
  'worklet';
  const slots = Math.max(progress, 0) * items;
  const standing = Math.floor(slots);
  const moving = (slots - standing) * (delay + transition) - delay;
  return standing + (moving > 0 ? moving / transition : 0);
}

/** After a change the ticker goes on at the beginning of the slot that it had reached. `former`: its total duration. */
export function getStart(progress: number, former: number, cycle: Cycle) {
  'worklet';
  const reached = (former * progress) / getSlot(cycle) - (former > 0 ? cycle.transition / former : 0);
  return Math.floor(reached) / cycle.items;
}
