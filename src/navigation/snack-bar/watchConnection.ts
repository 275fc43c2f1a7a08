import type { AppStore } from '../../store/createStore';
import { CATEGORIES, reset, show } from '../../store/slices/snack';

const OFFLINE = {
  type: 'error',
  message: 'Please check your internet connection',
  category: CATEGORIES.NO_INTERNET,
  manualDismissal: true,
  duration: 30_000,
} as const;

/** Says that the service can't be reached, until it answers again. The slice has a new record for every answer. */
export function watchConnection({
  getState,
  dispatch,
  subscribe,
}: Pick<AppStore, 'getState' | 'dispatch' | 'subscribe'>) {
  let last = getState().connection;
  return subscribe(() => {
    const { connection, snack } = getState();
    if (connection === last) return;
    last = connection;
    if (!connection.connected) dispatch(show(OFFLINE));
    else if (snack?.category === CATEGORIES.NO_INTERNET) dispatch(reset());
  });
}
