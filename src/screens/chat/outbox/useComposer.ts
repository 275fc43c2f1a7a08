import { useEffect } from 'react';
import { uuid4 } from '../../../device/random';
import { useMessagingClient } from '../../../hooks/useMessagingClient';
import { useAppStore } from '../../../store/hooks';
import { getPushPayload } from '../../../utils/chat/pushPayload';
import { begin, keepDraft, restore, swallowed, useDraft, write } from './drafts';
import { sendText } from './texts';

type Options = { channelName: string; parentId: string; studentName: string };

/** The text that the parent writes, and its first way to the teacher; any further ones are the outbox's. */
export function useComposer({ channelName: channel, parentId, studentName }: Options) {
  const client = useMessagingClient();
  const store = useAppStore();
  const { text, sending } = useDraft(channel);
  // The outbox may open later: what is typed until then would take the place of what waits.
  useEffect(() => restore(channel, store.getState().chats[channel] ?? {}), [store, channel]);

  const send = () => {
    if (sending || !text.trim()) return;
    const after = store.getState().chats[channel]?.messages.findLast(({ uuid }) => uuid)?.timetoken;
    const message = { id: uuid4(), text, after };
    begin(channel, message);
    keepDraft(store, channel);
    if (client) sendText({ client, store, channel, pushFields: getPushPayload(studentName, parentId) }, message);
    else swallowed(channel, message);
  };
  const setText = (value: string) => {
    write(channel, value);
    keepDraft(store, channel);
  };
  return { text, setText, busy: Boolean(sending), send };
}
