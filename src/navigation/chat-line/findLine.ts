import type PubNub from 'pubnub';
import { appState } from '../../device/appState';
import type { AppStore } from '../../store/createStore';
import { networkConnected } from '../../store/slices/chat/actions';

const SECOND = 1000;
/** In seconds. */
const LONGEST_PAUSE = 60;
/** Whoever is in a chat waits for its line. */
const SHORT_PAUSE = 10;

/**
 * A lost request tells that the line is down, but nobody tells when it is back. So the messaging service is asked for the
 * time until it answers: families without a chat have that line as well. Where only something else is silent, what failed is
 * tried again at ever longer intervals.
 */
export function findLine(client: Pick<PubNub, 'time'>, store: Pick<AppStore, 'getState' | 'dispatch'>) {
  let pause = 0;
  let waited = 0;
  const beginAnew = () => {
    pause = 0;
  };
  const isLost = () => {
    const { connected, pubnubConnected } = store.getState().connection;
    return !connected || !pubnubConnected;
  };
  const isPause = () => waited < (store.getState().connection.pubnubConnected ? pause : Math.min(pause, SHORT_PAUSE));
  const found = () => {
    // Of several questions that were on their way, the first has said so.
    if (!isLost() || isPause()) return;
    pause = waited > 2 * LONGEST_PAUSE ? 1 : Math.min(2 * pause + 1, LONGEST_PAUSE);
    waited = 0;
    store.dispatch(networkConnected());
  };
  const timer = setInterval(() => {
    waited += 1;
    // In a pause only the network itself may have gone, too.
    if (!isLost() || (isPause() && waited % SHORT_PAUSE)) return;
    if (appState.current() === 'active') client.time().then(found, beginAnew);
  }, SECOND);
  const stop = appState.subscribe(beginAnew);
  return () => {
    clearInterval(timer);
    stop();
  };
}
