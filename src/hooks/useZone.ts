import { useSyncExternalStore } from 'react';
import { appState } from '../device/appState';
import { clock } from '../device/clock';

/** The phone's time zone, also after a flight. */
export const useZone = () => useSyncExternalStore(appState.subscribe, clock.zone, clock.zone);
