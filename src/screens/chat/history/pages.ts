import type PubNub from 'pubnub';
import { bodyOf, type ChatMessage, MSG_TYPES } from '../../../utils/chat/messages';

type Bounds = {
  /** Older than this, */
  start?: string;
  /** and not older than this. */
  end?: string;
  /** With what was done to the messages, which makes the page short. */
  includeMessageActions?: boolean;
};

const PAGE = 100;

/** The newest messages between the bounds, oldest first. */
export async function fetchPage(client: PubNub, channel: string, bounds: Bounds): Promise<ChatMessage[]> {
  const answer = await client.fetchMessages({
    channels: [channel],
    count: PAGE,
    // As a number a token would lose its last digit.
    stringifiedTimeToken: true,
    ...bounds,
  });
  return (answer.channels[channel] ?? []).map((entry) => ({
    channel,
    timetoken: String(entry.timetoken),
    uuid: entry.uuid ?? '',
    message: bodyOf(entry.message),
    ...(Number(entry.messageType) === MSG_TYPES.IMAGE && { messageType: MSG_TYPES.IMAGE }),
    ...('actions' in entry && { actions: entry.actions as ChatMessage['actions'] }),
  }));
}
