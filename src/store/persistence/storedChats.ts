import { anything, list, record, text, UNFIT } from '../../utils/accept';
import { bodyOf } from '../../utils/chat/messages';
import type { Slice } from './storedForm';

const chatOf = record({ completeTo: text, messages: list(record({ message: anything })) });
const hasMessage = ({ message }: { message?: unknown }) => typeof message === 'object';

/**
 * Earlier releases stored messages as they came; they are read as if they came today. What has no message is left out, and
 * the chat is fetched anew. Only a chat that has never been complete can hold either: the others have thousands of rows.
 */
export function readChats(chats: Slice): Slice {
  const read = (stored: unknown) => {
    const chat = chatOf(stored);
    if (chat === UNFIT) return [];
    const { completeTo, messages = [], ...rest } = chat;
    if (completeTo && messages.every(hasMessage)) return [chat];
    return [
      { ...rest, messages: messages.filter(hasMessage).map((row) => ({ ...row, message: bodyOf(row.message) })) },
    ];
  };
  return Object.fromEntries(
    Object.entries(chats).flatMap(([channel, chat]) => read(chat).map((one) => [channel, one])),
  );
}
