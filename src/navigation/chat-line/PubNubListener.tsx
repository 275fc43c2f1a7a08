import { useEffect } from 'react';
import { useEnrolledStudents } from '../../hooks/useEnrolledStudents';
import { useMessagingClient } from '../../hooks/useMessagingClient';
import { useAppSelector, useAppStore } from '../../store/hooks';
import { getChannelList } from '../../utils/chat/channels';
import { keepListening } from './keepListening';
import { liveEvents } from './liveEvents';
import { registerPush } from './registerPush';

/** Follows the family's chats for as long as the app runs, whatever is on the screen. */
export function PubNubListener() {
  const client = useMessagingClient();
  const store = useAppStore();
  const { loggedIn, students, deviceToken } = useAppSelector((state) => state.auth);
  const enrolled = useEnrolledStudents(students);
  // As a text: children who are read anew don't end a subscription.
  const names = loggedIn ? getChannelList(enrolled).join() : '';

  useEffect(() => {
    if (!client || !names) return;
    const listener = liveEvents(client, store);
    client.addListener(listener);
    const stop = keepListening(client, store);
    client.subscribe({ channels: names.split(','), withPresence: true });
    return () => {
      stop();
      client.removeListener(listener);
      client.unsubscribeAll();
    };
  }, [client, store, names]);

  useEffect(() => {
    if (client && names && deviceToken) registerPush(client, names.split(','), deviceToken);
  }, [client, names, deviceToken]);
  return null;
}
