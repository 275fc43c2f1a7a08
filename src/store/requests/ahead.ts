import { clock } from '../../device/clock';
import type { Entry } from './reducer';
import type { ResourceKey } from './resourceTypes';

const A_MOMENT = 30_000;
const asked = new Map<string, number>();
const nameOf = (key: ResourceKey, { id, query }: Entry) => `${key} ${id} ${query}`;

/** What was asked for before its screen was there. That screen then doesn't ask a second time; later ones do. */
export const askedAhead = {
  add: (key: ResourceKey, entry: Entry) => void asked.set(nameOf(key, entry), clock.now().getTime()),
  has: (key: ResourceKey, entry: Entry) => clock.now().getTime() - (asked.get(nameOf(key, entry)) ?? 0) < A_MOMENT,
  take(key: ResourceKey, entry: Entry) {
    const isAhead = askedAhead.has(key, entry);
    asked.delete(nameOf(key, entry));
    return isAhead;
  },
};
