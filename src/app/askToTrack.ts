import { askWhetherToTrack } from '../analytics/askWhetherToTrack';
import { appState } from '../device/appState';

/** The system's question whether the app may track comes at a return to the app, once for each start. */
export function askToTrack() {
  const unsubscribe = appState.subscribe((state) => {
    if (state !== 'active') return;
    // The question itself sends the app away, and its answer is another return.
    unsubscribe();
    askWhetherToTrack().catch(() => {});
  });
  return unsubscribe;
}
