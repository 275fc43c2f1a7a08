import type PubNub from 'pubnub';
import { appState } from '../../device/appState';
import { clock } from '../../device/clock';
import type { AppStore } from '../../store/createStore';
import { networkConnected, networkDisconnected } from '../../store/slices/chat/actions';
import { whenBack } from '../../store/slices/chat/whenBack';
import { forgetHeard, lastHeard } from './requests';

const BROKEN = ['PNConnectionErrorCategory', 'PNDisconnectedUnexpectedlyCategory'];
/** The service has answered, but doesn't let the client listen. */
const REFUSED = ['PNAccessDeniedCategory', 'PNServerErrorCategory'];
const PAUSE_AFTER_REFUSAL = 30_000;
/** For a little longer than this the messaging service tells a phone that comes back what it has missed. */
const REMEMBERED = 15 * 60_000;

/**
 * The client stops listening for good when the network goes. It begins again, where it stopped, when the service can be
 * reached: whoever asks for the time while the line is down says so in the store. Where it can't, `beginAnew` has to listen
 * from now on: after too long a time, and after an answer that has stopped the client, as the same would come again.
 */
export function keepListening(client: PubNub, store: AppStore, beginAnew: () => void) {
  let isBroken = false;
  /** It has connected this moment, and tells others so. */
  let isNew = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  forgetHeard(client);
  const listenAgain = () => {
    clearTimeout(timer);
    client.disconnect();
    const { isAnswered, place, at = 0 } = lastHeard(client);
    // People also set their clocks back. One that stands still while the phone sleeps would be of no use.
    const isForgotten = Math.abs(clock.now().getTime() - at) > REMEMBERED;
    if (!place || isForgotten || (isBroken && isAnswered)) beginAnew();
    // Without the place, a client that has failed to connect goes on from now.
    else client.reconnect(place);
  };

  const listener = {
    status({ category, error }: { category: string; error?: unknown }) {
      if (category === 'PNConnectedCategory') {
        isBroken = false;
        isNew = true;
        const { connected, pubnubConnected } = store.getState().connection;
        if (!connected || !pubnubConnected) store.dispatch(networkConnected());
        isNew = false;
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
    // Where a text got lost the client may listen to a dead line, and not notice for minutes.
    whenBack(store, () => void (isNew || listenAgain())),
    // In the background a phone cuts the line without a word.
    appState.subscribe((state) => void (state === 'active' && listenAgain())),
  ];
  return () => {
    for (const end of ends) end();
  };
}
