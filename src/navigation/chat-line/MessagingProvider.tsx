import type PubNub from 'pubnub';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { idle } from '../../device/idle';
import { MessagingClient } from '../../hooks/useMessagingClient';
import { useAppSelector } from '../../store/hooks';
import { insist } from '../../utils/insist';

/** Nobody chats in the first moment: the client's code runs after the first screen is drawn. */
const fetchMaker = () => idle().then(() => import('./makeMessagingClient'));

const NOBODY = 'user-id';

/** One client for each parent who signs in; it is stopped when they leave, or they would be present twice. */
export function MessagingProvider({ children }: PropsWithChildren) {
  const userId = useAppSelector(({ auth }) => (auth.loggedIn && auth.userId ? String(auth.userId) : NOBODY));
  const [client, setClient] = useState<{ userId: string; line: PubNub }>();

  useEffect(() => {
    let gone = false;
    let made: PubNub | undefined;
    insist(fetchMaker).then(({ makeMessagingClient }) => {
      if (gone) return;
      made = makeMessagingClient(userId);
      setClient({ userId, line: made });
    });
    return () => {
      gone = true;
      setClient(undefined);
      made?.destroy();
    };
  }, [userId]);

  // In the moment of a sign-in the client is still that of whoever was there before.
  return <MessagingClient value={client?.userId === userId ? client.line : null}>{children}</MessagingClient>;
}
