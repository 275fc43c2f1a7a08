import type PubNub from 'pubnub';
import { fetchCounts } from '../../components/chat-cta/fetchCounts';
import type { AppStore } from '../../store/createStore';
import { whenBack } from '../../store/slices/chat/whenBack';

/**
 * Counts what has come while nobody listened. A phone may start or wake before its network: the counts that it didn't get are
 * asked for again when the line is back. The answer ends that.
 */
export function keepCounts(client: PubNub, store: AppStore, channels: string[], wasAway: boolean) {
  let isDue = wasAway;
  const ask = async () => {
    if (await fetchCounts(client, store, channels)) isDue = false;
  };
  const isUnknown = (channel: string) => store.getState().unreadMsgCount[channel] === undefined;
  if (isDue) ask();
  return whenBack(store, () => void ((isDue || channels.some(isUnknown)) && ask()));
}
