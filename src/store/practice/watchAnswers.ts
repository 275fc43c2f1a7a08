import { appState } from '../../device/appState';
import type { Dispatch } from '../requests/middleware';
import { type PracticeState, waitingPracticeAnswers } from './answers';
import { bringWaiting } from './bringAnswers';

/** Where only the answers don't get through, each of them would say that the line is gone, and the next request that it's back. */
const MOST_BREAKS = 5;

type State = PracticeState & { connection: { connected: boolean } };
type Store = { dispatch: Dispatch<State>; getState: () => State; subscribe: (hear: () => void) => unknown };

/** Practice answers that wait go out at a start, when the app is back in sight, and when the line is. */
export function watchAnswers({ dispatch, getState, subscribe }: Store) {
  const read = () => ({ family: getState().auth.userId, isConnected: getState().connection.connected });
  let last = read();
  let breaks = 0;
  appState.subscribe((state) => {
    if (state !== 'active') return;
    breaks = 0;
    dispatch(bringWaiting());
  });
  subscribe(() => {
    const { family, isConnected } = last;
    last = read();
    const isNew = last.family !== family;
    const isBack = last.isConnected && !isConnected;
    if (!isNew && !isBack) return;
    breaks = isNew || !waitingPracticeAnswers(getState()).length ? 0 : breaks + 1;
    if (breaks <= MOST_BREAKS) dispatch(bringWaiting());
  });
}
