/*
 * Sends one chat text and settles its draft by the outcome. The text is published, or found in the
 * channel if an earlier try may have got through. What was sent goes into the store and the draft
 * counts as arrived. A network failure marks it as swallowed, while any other failure, or a text
 * taken back in the meantime, ends as refused.
 */
import { EVENT_ATTRIBUTES, EVENTS, trackEvent } from '../../../analytics';
import { messageRecieved, networkDisconnected } from '../../../store/slices/chat/actions';
import { show } from '../../../store/slices/snack';
import { failureOf } from '../../../utils/chat/failure';
import { MSG_TYPES } from '../../../utils/chat/messages';
import type { ChatPushPayload } from '../../../utils/chat/pushPayload';
import { arrived, keepDraft, refused, type Sending, swallowed, wasTakenBack } from './drafts';
import { asSent, findSent, markOf } from './findSent';
import type { Line } from './outbox';

type Options = Pick<Line, 'client' | 'store'> & { channel: string; pushFields: ChatPushPayload };

/** Brings a text to the teacher. What the network swallows waits for the line, whether the chat is open or not. */
export async function sendText({ client, store, channel, pushFields }: Options, message: Sending) {
  const { id, text, after, isSwallowed } = message;
  const said = { content: text, type: MSG_TYPES.TEXT, sender: 'parent' };
  const publish = async () => {
    const { timetoken } = await client.publish({
      channel,
      message: { ...pushFields, ...said },
      // An address has no room for a long text in Hindi.
      sendByPost: true,
      ...markOf(id),
    });
    return asSent(client, channel, timetoken, said);
  };
  // The search comes before the check for a text taken back: one that already reached the channel
  // counts as sent, and only an unsent one can still be held back. Gives undefined for the latter.
  const bring = async (mayBeThere = false) => {
    const found = mayBeThere && (await findSent(client, channel, id, after));
    if (found) return found;
    return wasTakenBack(channel) ? undefined : publish();
  };
  try {
    // A service fault leaves open whether the text got through, so the second try searches before
    // it publishes again. Other errors, and any from the second try, go to the outer catch.
    const sent = await bring(isSwallowed).catch((error) => {
      if (!failureOf(error).isServiceFault) throw error;
      return bring(true);
    });
    if (!sent) return refused(channel);
    store.dispatch(messageRecieved(channel, sent));
    arrived(channel);
  } catch (error) {
    const { isNetwork, errorData } = failureOf(error);
    trackEvent(EVENTS.DEBUG, {
      [EVENT_ATTRIBUTES.ERROR_MESSAGE]: errorData,
      [EVENT_ATTRIBUTES.NAME]: 'CHAT_MSG_SEND_ERORR',
    });
    if (isNetwork) {
      swallowed(channel, message);
      store.dispatch(networkDisconnected());
      return;
    }
    refused(channel);
    store.dispatch(show({ type: 'error', message: 'Something went wrong' }));
  }
  keepDraft(store, channel);
}
