import { useSyncExternalStore } from 'react';
import { appState } from '../device/appState';
import { clock } from '../device/clock';

const MINUTE = 60_000;

/** No phone tells of another zone at once: it is asked when the app comes back, and now and then. */
function subscribe(renew: () => void) {
  const timer = setInterval(renew, MINUTE);
  const unsubscribe = appState.subscribe(renew);
  return () => {
    clearInterval(timer);
    unsubscribe();
  };
}

/** The phone's time zone, also after a flight. */
export const useZone = () => useSyncExternalStore(subscribe, clock.zone, clock.zone);
