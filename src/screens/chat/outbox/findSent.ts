import type PubNub from 'pubnub';
import { bodyOf, type ChatMessage } from '../../../utils/chat/messages';
import type { TimeToken } from '../../../utils/chat/timeTokens';

/** Goes with a message beside its text, so that it is known again: nobody but this phone reads it. */
export const markOf = (id: string) => ({ meta: { id } });

/**
 * A message whose answer got lost may have arrived: looks for it in the history, from the newest page back to what was
 * the newest message when it was first sent.
 */
export async function findSent(
  client: PubNub,
  channel: string,
  id: string,
  after?: TimeToken,
): Promise<ChatMessage | undefined> {
  const end = after === undefined ? {} : { end: String(after) };
  let start = {};
  for (;;) {
    const { channels } = await client.fetchMessages({
      channels: [channel],
      count: 100,
      includeMeta: true,
      ...end,
      ...start,
    });
    const page = channels[channel] ?? [];
    const uuid = client.getUserId();
    // Everybody on the channel can read a mark, and send it.
    const found = page.find((one) => one.uuid === uuid && (one.meta as { id?: string } | null)?.id === id);
    if (found) {
      const { timetoken, message, messageType } = found;
      return { channel, timetoken, uuid, message: bodyOf(message), messageType: Number(messageType ?? 0) };
    }
    const [oldest] = page;
    if (!oldest) return undefined;
    start = { start: String(oldest.timetoken) };
  }
}

/** The own message as the chat knows it. It comes live as well, but for minutes a phone may not notice a dead line. */
export const asSent = (client: PubNub, channel: string, timetoken: TimeToken, said: object): ChatMessage => ({
  channel,
  timetoken,
  uuid: client.getUserId(),
  message: bodyOf(said),
});
