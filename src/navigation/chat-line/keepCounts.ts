import type PubNub from 'pubnub';
import { fetchCounts } from '../../components/chat-cta/fetchCounts';
import type { AppStore } from '../../store/createStore';
import { whenBack } from '../../store/slices/chat/whenBack';

/**
 * Counts what has come while nobody listened. A phone may start or wake before its network: where it didn't get the counts,
 * `beginAnew` has to listen from now on and ask again when the line is back. Who went on from where they stopped would count
 * twice what both the answer and the line tell.
 */
export function keepCounts(
  client: PubNub,
  store: AppStore,
  channels: string[],
  wasAway: boolean,
  beginAnew: () => void,
) {
  let isDue = wasAway;
  const isUnknown = (channel: string) => store.getState().unreadMsgCount[channel] === undefined;
  if (wasAway)
    fetchCounts(client, store, channels).then((isKnown) => {
      isDue = !isKnown;
    });
  return whenBack(store, () => void ((isDue || channels.some(isUnknown)) && beginAnew()));
}
