/*
 * Asks the browser afresh at each call and keeps no state.
 */
import type { Clock } from './clock.types';

export const clock: Clock = {
  now: () => new Date(),
  steady: () => performance.now(),
  zone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
};
