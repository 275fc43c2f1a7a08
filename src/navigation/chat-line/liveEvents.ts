import type PubNub from 'pubnub';
import { EVENT_ATTRIBUTES, EVENTS, trackEvent } from '../../analytics';
import type { AppStore } from '../../store/createStore';
import {
  incrementUnReadMsgCount,
  messageRecieved,
  updateChannelCount,
  updateDelTT,
  updatelastMsgTT,
  updateReadTT,
} from '../../store/slices/chat/actions';
import { sidesOf } from '../../utils/chat/channels';
import { failureOf } from '../../utils/chat/failure';
import { bodyOf, type ChatBody, MSG_TYPES } from '../../utils/chat/messages';

type Store = Pick<AppStore, 'dispatch' | 'getState'>;
/** The family's other phones are there, too, and for a moment under nobody's name. */
const isTeacher = (channel: string, uuid?: string) => uuid === sidesOf(channel).teacherId;

type Written = { channel: string; timetoken: string; publisher?: string };

/** Puts into the store what happens on the parent's chats, and tells the teachers' side what has arrived. */
export function liveEvents(client: PubNub, { dispatch, getState }: Store): PubNub.Listener {
  const parentId = client.getUserId();

  const tellArrival = ({ channel, timetoken }: Written) =>
    client
      .addMessageAction({ channel, messageTimetoken: timetoken, action: { type: 'receipt', value: 'delivered' } })
      .catch((error) => {
        const { isKnown, errorData } = failureOf(error);
        if (isKnown) return;
        trackEvent(EVENTS.DEBUG, {
          [EVENT_ATTRIBUTES.NAME]: 'MARKING_MESSAGE_DELIVERED_ERR',
          [EVENT_ATTRIBUTES.ERROR_MESSAGE]: errorData,
        });
      });

  function take(event: Written, message: ChatBody) {
    const { channel, timetoken, publisher = '' } = event;
    const isOwn = publisher === parentId;
    if (!isOwn) tellArrival(event);
    if (message.type === MSG_TYPES.DUMMY_NOTIFICATION) return;
    const { chats, unreadMsgCount } = getState();
    dispatch(messageRecieved(channel, { channel, message, timetoken, uuid: publisher }));
    // Who sends and leaves at once would find the own message counted as new at the next start.
    if (isOwn && unreadMsgCount[channel] === 0) dispatch(updatelastMsgTT(channel, Number(timetoken)));
    // After a break the open chat may have fetched it already.
    if (!isOwn && getState().chats[channel] !== chats[channel]) dispatch(incrementUnReadMsgCount(channel));
  }

  return {
    message: (event) => take(event, bodyOf(event.message)),
    file: (event) => take(event, bodyOf({ file: event.file, message: event.message })),
    messageAction({ channel, publisher, data }) {
      if (!isTeacher(channel, publisher)) return;
      const token = Number(data.messageTimetoken);
      if (data.value === 'delivered') dispatch(updateDelTT(channel, token));
      if (data.value === 'read') dispatch(updateReadTT(channel, token));
    },
    /**
     * A teacher who comes has everything that was sent before. Anybody can tell of it, in any form: with an error here the
     * client would drop what came along.
     */
    presence(event) {
      const { channel, timetoken } = event;
      if (typeof channel !== 'string' || typeof timetoken !== 'string') return;
      if (event.action === 'join' && isTeacher(channel, event.uuid)) dispatch(updateDelTT(channel, Number(timetoken)));
    },
    objects({ channel, message }) {
      const { custom } = message.data as { custom?: { hwCount?: unknown } | null };
      const count = Number(custom?.hwCount ?? 0);
      if (count) dispatch(updateChannelCount(channel, 'HW', count));
    },
  };
}
