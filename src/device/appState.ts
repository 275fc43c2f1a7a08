import { AppState as Native } from 'react-native';
import type { AppState } from './events.types';

const isKnown = (state: string) => state === 'active' || state === 'background';

export const appState: AppState = {
  current: () => (Native.currentState === 'background' ? 'background' : 'active'),
  subscribe(listener) {
    const subscription = Native.addEventListener('change', (state) => {
      // iOS says "inactive" under a call or one of its own dialogs.
      if (isKnown(state)) listener(state as 'active' | 'background');
    });
    return () => subscription.remove();
  },
};
