import { getCalendars } from 'expo-localization';
import type { Clock } from './clock.types';

const DAY = 24 * 60 * 60 * 1000;

/**
 * The engine goes on with the offsets of the zone before: nobody tells it of another. It keeps those of 32 stretches of
 * days, and asking for days that lie far apart turns all of them out. Today comes last, as it decides what is normal there.
 */
function forgetOffsets() {
  const now = Date.now();
  for (let day = 64; day >= 0; day--) new Date(now - day * 200 * DAY).getHours();
}

let last: string | undefined;

export const clock: Clock = {
  now: () => new Date(),
  steady: () => performance.now(),
  zone() {
    const zone = getCalendars()[0]?.timeZone ?? Intl.DateTimeFormat().resolvedOptions().timeZone;
    if (zone !== last) forgetOffsets();
    last = zone;
    return zone;
  },
};
