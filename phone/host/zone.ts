import type { Realm } from './realm.ts';

/** The phones' engine remembers so many stretches of days, each of at most so many milliseconds. */
const STRETCHES = 32;
const STRETCH = 19 * 24 * 3600_000;

const HOURS = `(hear) => {
  const { getHours } = Date.prototype;
  Date.prototype.getHours = function () {
    hear(this.getTime());
    return getHours.call(this);
  };
}`;

/**
 * Where the phone is. Its engine goes on with the hours of the zone before, as nobody tells it of another, until it was
 * asked for so many other days that it has forgotten them.
 */
export function makeZone(realm: Realm, first = 'Europe/London') {
  let zone = first;
  const asked = new Set<number>();
  process.env.TZ = zone;
  realm.evaluate(HOURS)((at: number) => {
    if (process.env.TZ === zone) return;
    asked.add(Math.floor(at / STRETCH));
    if (asked.size > STRETCHES) process.env.TZ = zone;
  });
  return {
    name: () => zone,
    fly(next: string) {
      zone = next;
      asked.clear();
    },
  };
}
