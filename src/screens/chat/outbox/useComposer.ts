import { useEffect, useEffectEvent } from 'react';
import { EVENT_ATTRIBUTES, EVENTS, trackEvent } from '../../../analytics';
import { uuid4 } from '../../../device/random';
import { useMessagingClient } from '../../../hooks/useMessagingClient';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../store/hooks';
import { networkDisconnected } from '../../../store/slices/chat/actions';
import { show } from '../../../store/slices/snack';
import { failureOf } from '../../../utils/chat/failure';
import { MSG_TYPES } from '../../../utils/chat/messages';
import { getPushPayload } from '../../../utils/chat/pushPayload';
import { arrived, begin, refused, type Sending, swallowed, takeSwallowed, useDraft, write } from './drafts';
import { findSent, markOf } from './findSent';

type Options = { channelName: string; parentId: string; studentName: string };

/** The text that the parent writes, and its way to the teacher: one sending for each return of the line. */
export function useComposer({ channelName, parentId, studentName }: Options) {
  const client = useMessagingClient();
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(({ connection }) => connection.pubnubConnected);
  const { text, sending } = useDraft(channelName);

  const publish = async (message: Sending) => {
    if (!client) return swallowed(channelName, message);
    const record = { ...getPushPayload(studentName, parentId), content: message.text, type: MSG_TYPES.TEXT };
    try {
      const isThere = message.isSwallowed && (await findSent(client, channelName, message.id, message.after));
      if (!isThere)
        await client.publish({
          channel: channelName,
          message: { ...record, sender: 'parent' },
          // An address has no room for a long text in Hindi.
          sendByPost: true,
          ...markOf(message.id),
        });
      arrived(channelName);
    } catch (error) {
      const { isNetwork, errorData } = failureOf(error);
      trackEvent(EVENTS.DEBUG, {
        [EVENT_ATTRIBUTES.ERROR_MESSAGE]: errorData,
        [EVENT_ATTRIBUTES.NAME]: 'CHAT_MSG_SEND_ERORR',
      });
      if (isNetwork) {
        swallowed(channelName, message);
        dispatch(networkDisconnected());
      } else {
        refused(channelName);
        dispatch(show({ type: 'error', message: 'Something went wrong' }));
      }
    }
  };

  const sendAgain = useEffectEvent(() => {
    const message = takeSwallowed(channelName);
    if (message) publish(message);
  });
  useEffect(() => {
    if (isConnected && client) sendAgain();
  }, [isConnected, client]);

  const send = () => {
    if (sending || !text.trim()) return;
    const after = store.getState().chats[channelName]?.messages.findLast(({ uuid }) => uuid)?.timetoken;
    const message = { id: uuid4(), text, after };
    begin(channelName, message);
    publish(message);
  };
  return { text, setText: (value: string) => write(channelName, value), busy: Boolean(sending), send };
}
