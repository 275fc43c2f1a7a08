import { useEffect } from 'react';
import { useMessagingClient } from '../../hooks/useMessagingClient';
import { ChatOutbox } from '../../screens/chat/outbox/ChatOutbox';
import { useAppStore } from '../../store/hooks';
import { findLine } from './findLine';
import { PubNubListener } from './PubNubListener';

/** What the chats do while none of them is open. */
export function ChatLine() {
  const client = useMessagingClient();
  const store = useAppStore();
  useEffect(() => (client ? findLine(client, store) : undefined), [client, store]);
  return (
    <>
      <PubNubListener />
      <ChatOutbox />
    </>
  );
}
