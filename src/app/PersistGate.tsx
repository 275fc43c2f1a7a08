import { type PropsWithChildren, useSyncExternalStore } from 'react';
import { persistor } from '../store';

/** Draws nothing until it is known who is signed in. */
export const PersistGate = ({ children }: PropsWithChildren) =>
  useSyncExternalStore(persistor.subscribe, persistor.isRehydrated) ? children : null;
