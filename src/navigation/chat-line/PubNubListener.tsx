import { useEffect, useReducer } from 'react';
import { useEnrolledStudents } from '../../hooks/useEnrolledStudents';
import { useMessagingClient } from '../../hooks/useMessagingClient';
import { useAppSelector, useAppStore } from '../../store/hooks';
import { getChannelList } from '../../utils/chat/channels';
import { keepCounts } from './keepCounts';
import { keepListening } from './keepListening';
import { liveEvents } from './liveEvents';
import { registerPush } from './registerPush';

/** Follows the family's chats for as long as the app runs, whatever is on the screen. */
export function PubNubListener() {
  const client = useMessagingClient();
  const store = useAppStore();
  const loggedIn = useAppSelector((state) => state.auth.loggedIn);
  const enrolled = useEnrolledStudents(useAppSelector((state) => state.auth.students));
  // As a text: children who are read anew don't end a subscription.
  const names = loggedIn ? getChannelList(enrolled).join() : '';
  /** How often the app had to begin anew: what it has missed doesn't come live any more. */
  const [starts, beginAnew] = useReducer((last: number) => last + 1, 0);

  useEffect(() => {
    if (!client || !names) return;
    const listener = liveEvents(client, store);
    client.addListener(listener);
    const stop = keepListening(client, store, beginAnew);
    client.subscribe({ channels: names.split(','), withPresence: true });
    // Listening begins anew, so nothing is counted twice.
    const endCounts = keepCounts(client, store, [...new Set(names.split(','))], starts > 0, beginAnew);
    return () => {
      endCounts();
      stop();
      client.removeListener(listener);
      client.unsubscribeAll();
    };
  }, [client, store, names, starts]);

  // Also for nobody: only the logout card takes the phone off the chats, and sessions end without it.
  useEffect(() => {
    if (!client) return;
    let known: string | null | undefined;
    const register = () => {
      const { deviceToken } = store.getState().auth;
      if (deviceToken === known) return;
      known = deviceToken;
      if (deviceToken) registerPush(client, names ? names.split(',') : [], deviceToken);
    };
    register();
    return store.subscribe(register);
  }, [client, store, names]);
  return null;
}
