import type PubNub from 'pubnub';
import { EVENT_ATTRIBUTES, trackDebug } from '../../analytics';
import type { AppStore } from '../../store/createStore';
import { channelCountsFetched, unreadMessageCountsFetched } from '../../store/slices/chat/actions';
import type { ChannelCounts } from '../../store/slices/chat/counts';
import { sidesOf } from '../../utils/chat/channels';
import { failureOf } from '../../utils/chat/failure';
import { INIT_TT } from '../../utils/chat/timeTokens';
import { pubnubEvents } from '../../utils/chat/vocabulary';

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

const report = (message: string, name: string, channels: string[]) => (error: unknown) => {
  trackDebug(message, {
    [EVENT_ATTRIBUTES.NAME]: name,
    [EVENT_ATTRIBUTES.ERROR_MESSAGE]: failureOf(error).errorData,
    [EVENT_ATTRIBUTES.CHANNEL_NAMES]: channels,
  });
  return true;
};

/** What has come since each chat was last shown. */
async function fetchUnread(client: PubNub, { dispatch, getState }: Store, channels: string[]) {
  const seen = (channel: string) => getState().chatTokens[channel]?.lastMsgTT || INIT_TT;
  const since = channels.map(seen);
  // The kept token is rounded by one at most: the message itself would be counted as new.
  const answer = await client.messageCounts({ channels, channelTimetokens: since.map((token) => String(token + 2)) });
  const { unreadMsgCount } = getState();
  // A chat that was read meanwhile has nothing new.
  const read = channels.filter((channel, i) => seen(channel) !== since[i]);
  const counts = Object.fromEntries(read.map((channel) => [channel, unreadMsgCount[channel] ?? 0]));
  dispatch(unreadMessageCountsFetched({ ...answer.channels, ...counts }));
}

/** How many homework requests were sent, also to former teachers. */
async function fetchHomework(client: PubNub, { dispatch }: Store, channels: string[]) {
  const { parentId } = sidesOf(channels[0] ?? '');
  const { data } = await client.objects.getAllChannelMetadata({
    filter: `id like "*_${parentId}"`,
    include: { customFields: true },
  });
  const counts: ChannelCounts = Object.fromEntries(channels.map((channel) => [channel, { HW: 0 }]));
  for (const { id, custom } of data) counts[id] = { HW: Number(custom?.hwCount ?? 0) };
  dispatch(channelCountsFetched(counts));
}

/** Asks the messaging service for both, and tells whether they are known. What fails stays as it was. */
export async function fetchCounts(client: PubNub, store: Store, channels: string[]) {
  const { PUBNUB_UNREAD_COUNT_ERROR, PUBNUB_CHANNELMETADATA_FETCH_ERROR } = pubnubEvents;
  const failures = await Promise.all([
    fetchUnread(client, store, channels).catch(
      report('Unread msg count fetch failed ', PUBNUB_UNREAD_COUNT_ERROR, channels),
    ),
    fetchHomework(client, store, channels).catch(
      report('Channel metadata fetch failed ', PUBNUB_CHANNELMETADATA_FETCH_ERROR, channels),
    ),
  ]);
  return !failures.some(Boolean);
}
