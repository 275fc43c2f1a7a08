import type { AppStore } from '../../store/createStore';
import { CATEGORIES, reset, show } from '../../store/slices/snack';

const OFFLINE = {
  type: 'error',
  message: 'Please check your internet connection',
  category: CATEGORIES.NO_INTERNET,
  manualDismissal: true,
  duration: 30_000,
} as const;

/** What got no answer may be the press a moment ago, and the next answer come at once: nobody could read why it failed. */
const READING_TIME = 3000;

/** Says that the service can't be reached, until it answers again. The slice has a new record for every answer. */
export function watchConnection({
  getState,
  dispatch,
  subscribe,
}: Pick<AppStore, 'getState' | 'dispatch' | 'subscribe'>) {
  let last = getState().connection;
  let readAt = 0;
  return subscribe(() => {
    const { connection, snack } = getState();
    if (connection === last) return;
    last = connection;
    if (!connection.connected) {
      readAt = performance.now() + READING_TIME;
      dispatch(show(OFFLINE));
    } else if (snack?.category === CATEGORIES.NO_INTERNET) {
      const leave = () => {
        if (getState().snack === snack) dispatch(reset());
      };
      const left = readAt - performance.now();
      if (left > 0) setTimeout(leave, left);
      else leave();
    }
  });
}
