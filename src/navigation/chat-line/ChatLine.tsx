/*
 * Keeps the chats going in the background: it finds the line once there is a messaging client, and
 * mounts the listener and the outbox, which stay mounted with it. It also gives `pushes` a test by
 * which a message for the open chat is not shown.
 */
import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { pushes } from '../../device/pushes';
import { useMessagingClient } from '../../hooks/useMessagingClient';
import { ChatOutbox } from '../../screens/chat/outbox/ChatOutbox';
import { useAppStore } from '../../store/hooks';
import { findLine } from './findLine';
import { isOpenChat } from './isOpenChat';
import { PubNubListener } from './PubNubListener';

/** What the chats do while none of them is open. */
export function ChatLine() {
  const client = useMessagingClient();
  const store = useAppStore();
  useEffect(() => (client ? findLine(client, store) : undefined), [client, store]);
  const container = use(NavigationContainerRefContext);
  // The store and the navigation state are read when a push is tested, not when the effect runs,
  // so neither has to be a dependency.
  useEffect(
    () => pushes.showUnless((link) => isOpenChat(link, store.getState().auth, container?.getRootState())),
    [container, store],
  );
  return (
    <>
      <PubNubListener />
      <ChatOutbox />
    </>
  );
}
