import { setATTStatus } from '../analytics';
import { appState } from '../device/appState';
import { tracking } from '../device/tracking';

/** The system's question whether the app may track comes at a return to the app, once for each start. */
export function askToTrack() {
  let asked = false;
  const ask = async () => {
    if ((await tracking.status()) !== 'not-determined' || asked) return;
    // The question itself sends the app away, and its answer is another return.
    asked = true;
    unsubscribe();
    setATTStatus(await tracking.ask());
  };
  const unsubscribe = appState.subscribe((state) => {
    if (state === 'active') ask().catch(() => {});
  });
  return unsubscribe;
}
