import { useEffect, useRef, useState } from 'react';
import { platform } from '../../../device/platform';
import { pushToken } from '../../../device/pushToken';
import { useMessagingClient } from '../../../hooks/useMessagingClient';
import { useSameHandler } from '../../../hooks/useSameHandler';
import { useAppSelector, useAppStore } from '../../../store/hooks';
import type { ChatMessage } from '../../../utils/chat/messages';
import type { TimeToken } from '../../../utils/chat/timeTokens';
import { openChat } from './openChat';
import { withQuestions } from './withQuestions';

const NONE: readonly ChatMessage[] = [];

/** Years of talking lie on the phone: a chat opens with its end, and goes back as far as it is scrolled. */
const SHOWN = 16;

/** What a chat shows, oldest first, for as long as it is open. `fetchMore` asks for older ones. */
export function useFetchMessages(channel: string) {
  const client = useMessagingClient();
  const store = useAppStore();
  const held = useAppSelector(({ chats }) => chats[channel]?.messages ?? NONE);
  const questions = useAppSelector(({ chats }) => chats[channel]?.homework);
  const messages = withQuestions(channel, held, questions);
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

  // By its token: new messages take nothing away at the other end, where somebody may be reading.
  const [oldest, setOldest] = useState<TimeToken>();
  const known = oldest === undefined ? -1 : messages.findIndex(({ timetoken }) => timetoken === oldest);
  const start = known < 0 ? Math.max(0, messages.length - SHOWN) : known;
  const fetchMore = useSameHandler(() => {
    const next = Math.max(0, 2 * start - messages.length);
    // A list that got new rows without need would ask again, for ever.
    if (start > 0) setOldest(messages[next]?.timetoken);
    // The next page is here before the list gets there.
    if (next === 0) chat.current?.fetchMore();
  });
  return { messages: start > 0 ? messages.slice(start) : messages, fetchMore };
}
