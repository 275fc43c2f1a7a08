import { useEffect, useRef, useState } from 'react';
import { platform } from '../../../device/platform';
import { pushToken } from '../../../device/pushToken';
import { useMessagingClient } from '../../../hooks/useMessagingClient';
import { useSameHandler } from '../../../hooks/useSameHandler';
import { useAppSelector, useAppStore } from '../../../store/hooks';
import type { ChatMessage } from '../../../utils/chat/messages';
import { getFineData } from '../../../utils/chat/rows';
import { openChat } from './openChat';

const NONE: readonly ChatMessage[] = [];

/** Years of talking lie on the phone: a chat opens with its end, and goes back as far as it is scrolled. */
const SHOWN = 16;

/** The rows of a chat, newest first, for as long as it is open. `fetchMore` asks for older ones. */
export function useFetchMessages(channel: string) {
  const client = useMessagingClient();
  const store = useAppStore();
  const messages = useAppSelector(({ chats }) => chats[channel]?.messages ?? NONE);
  const chat = useRef<ReturnType<typeof openChat>>(undefined);

  useEffect(() => {
    if (!client) return;
    const opened = openChat({ client, store, channel });
    chat.current = opened;
    return opened.close;
  }, [client, store, channel]);

  // An iPhone is asked here, where it makes sense to the person; Android at the start.
  useEffect(() => {
    if (platform.os() === 'ios') pushToken.askToShow();
  }, []);

  const [shown, setShown] = useState(SHOWN);
  const fetchMore = useSameHandler(() => {
    // A list that got new rows without need would ask again, for ever.
    if (shown < messages.length) setShown(2 * shown);
    // The next page is here before the list gets there.
    if (2 * shown >= messages.length) chat.current?.fetchMore();
  });
  return { messages: getFineData(messages.slice(-shown), channel), fetchMore };
}
