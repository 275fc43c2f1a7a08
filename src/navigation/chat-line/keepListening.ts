import type PubNub from 'pubnub';
import { appState } from '../../device/appState';
import type { AppStore } from '../../store/createStore';
import { networkConnected, networkDisconnected } from '../../store/slices/chat/actions';
import { whenBack } from '../../store/slices/chat/whenBack';
import { wasAnswered } from './answers';

const BROKEN = ['PNConnectionErrorCategory', 'PNDisconnectedUnexpectedlyCategory'];
/** The service has answered, but doesn't let the client listen. */
const REFUSED = ['PNAccessDeniedCategory', 'PNServerErrorCategory'];
const PAUSE_AFTER_REFUSAL = 30_000;

/**
 * The client stops listening for good when the network goes. It begins again, where it stopped, when the service can be
 * reached: whoever asks for the time while the line is down says so in the store. Where an answer itself has stopped it, the
 * same would come again, and `beginAnew` has to listen from now on.
 */
export function keepListening(client: PubNub, store: AppStore, beginAnew: () => void) {
  let isBroken = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const listenAgain = () => (isBroken && wasAnswered(client) ? beginAnew() : client.reconnect());

  const listener = {
    status({ category, error }: { category: string; error?: unknown }) {
      if (category === 'PNConnectedCategory') {
        isBroken = false;
        const { connected, pubnubConnected } = store.getState().connection;
        if (!connected || !pubnubConnected) store.dispatch(networkConnected());
      }
      if (!BROKEN.includes(category)) return;
      isBroken = true;
      clearTimeout(timer);
      if (REFUSED.includes(String(error))) timer = setTimeout(listenAgain, PAUSE_AFTER_REFUSAL);
      else store.dispatch(networkDisconnected());
    },
  };
  client.addListener(listener);

  const ends = [
    () => client.removeListener(listener),
    () => clearTimeout(timer),
    whenBack(store, () => void (isBroken && listenAgain())),
    // In the background a phone cuts the line without a word.
    appState.subscribe((state) => {
      if (state !== 'active') return;
      client.disconnect();
      listenAgain();
    }),
  ];
  return () => {
    for (const end of ends) end();
  };
}
