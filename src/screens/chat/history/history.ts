import type PubNub from 'pubnub';
import { EVENT_ATTRIBUTES, trackDebug } from '../../../analytics';
import type { AppStore } from '../../../store/createStore';
import { messageHistoryFetched, networkDisconnected } from '../../../store/slices/chat/actions';
import { failureOf } from '../../../utils/chat/failure';
import { withPage } from '../../../utils/chat/messageList';
import type { ChatMessage } from '../../../utils/chat/messages';
import { compareTokens, type TimeToken, tokenAfter } from '../../../utils/chat/timeTokens';
import { pubnubEvents } from '../../../utils/chat/vocabulary';
import { fetchPage } from './pages';

/** What an open chat works with. */
export type OpenChat = {
  client: PubNub;
  store: Pick<AppStore, 'getState' | 'dispatch' | 'subscribe'>;
  channel: string;
};

const oldestOf = (messages: readonly ChatMessage[]) => messages.find(({ uuid }) => uuid !== undefined)?.timetoken;

/** Fetches what the phone lacks of a chat: one request at a time, and again what the network swallowed. */
export function makeHistory({ client, store, channel }: OpenChat) {
  const chat = () => store.getState().chats[channel];
  const due = new Set<'newer' | 'older'>();
  let isBusy = false;
  let hasOlder = true;

  /** Joins a page to the list as it is now: live messages have come meanwhile. */
  function keep(page: readonly ChatMessage[], completeTo?: string) {
    const held = chat()?.messages ?? [];
    const messages = withPage(held, page);
    if (messages !== held || (completeTo && completeTo !== chat()?.completeTo))
      store.dispatch(messageHistoryFetched(channel, messages, completeTo));
  }

  /**
   * From the newest message back to the one up to which nothing was missing. A list that has never been complete, such as
   * a single live message, is gone through as a whole.
   */
  async function fetchNewer() {
    const completeTo = chat()?.completeTo;
    const oldest = oldestOf(chat()?.messages ?? []);
    const isJoined = (token: TimeToken) => !completeTo && (!oldest || compareTokens(token, oldest) <= 0);
    let newest: string | undefined;
    let start: string | undefined;
    for (;;) {
      const page = await fetchPage(client, channel, {
        ...(start && { start }),
        ...(completeTo && { end: tokenAfter(completeTo) }),
        ...(!start && !completeTo && { includeMessageActions: true }),
      });
      newest ??= page.at(-1)?.timetoken as string | undefined;
      start = page[0]?.timetoken as string | undefined;
      const isClosed = !start || isJoined(start);
      keep(page, isClosed ? newest : undefined);
      if (isClosed) return;
    }
  }

  async function fetchOlder() {
    const oldest = oldestOf(chat()?.messages ?? []);
    if (!oldest) return;
    const page = await fetchPage(client, channel, { start: String(oldest) });
    hasOlder = page.length > 0;
    keep(page);
  }

  async function work() {
    if (isBusy) return;
    isBusy = true;
    for (const next of due) {
      due.delete(next);
      try {
        await (next === 'newer' ? fetchNewer() : fetchOlder());
      } catch (error) {
        const { isNetwork, errorData } = failureOf(error);
        trackDebug('Channel message fetch failed', {
          [EVENT_ATTRIBUTES.ERROR_MESSAGE]: errorData,
          [EVENT_ATTRIBUTES.NAME]: pubnubEvents.PUBNUB_FETCH_MSG_ERROR,
          [EVENT_ATTRIBUTES.CHANNEL_NAMES]: [channel],
        });
        if (!isNetwork) continue;
        due.add(next);
        store.dispatch(networkDisconnected());
        break;
      }
    }
    isBusy = false;
  }

  return {
    /** What has come since the phone was last up to date. */
    newer() {
      due.add('newer');
      return work();
    },
    /** The next older page, until there is none. */
    older() {
      if (hasOlder) due.add('older');
      return work();
    },
    /** What the network swallowed. */
    again: work,
  };
}
