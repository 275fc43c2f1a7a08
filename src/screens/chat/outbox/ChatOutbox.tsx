/*
 * Keeps an outbox open while there is a messaging client, and closes it on unmount or before
 * opening another.
 */
import { useEffect } from 'react';
import { useMessagingClient } from '../../../hooks/useMessagingClient';
import { useAppStore } from '../../../store/hooks';
import { openOutbox } from './outbox';

export function ChatOutbox() {
  const client = useMessagingClient();
  const store = useAppStore();
  useEffect(() => (client ? openOutbox({ client, store }) : undefined), [client, store]);
  return null;
}
