import { getCalendars } from 'expo-localization';
import type { Clock } from './clock.types';

export const clock: Clock = {
  now: () => new Date(),
  steady: () => performance.now(),
  zone: () => getCalendars()[0]?.timeZone ?? Intl.DateTimeFormat().resolvedOptions().timeZone,
};
