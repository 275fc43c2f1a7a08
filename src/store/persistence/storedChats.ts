import { anything, list, record, text, UNFIT } from '../../utils/accept';
import { bodyOf } from '../../utils/chat/messages';
import type { Slice } from './storedForm';

const chatOf = record({ completeTo: text, messages: list(record({ message: anything })) });

/** Without its time a message has no place, and no day to stand under. */
const isWhole = ({ message, timetoken }: { message?: unknown; timetoken?: unknown }) =>
  typeof message === 'object' && Number(timetoken) > 0;

/**
 * Earlier releases stored messages as they came; they are read as if they came today. What isn't whole is left out, and
 * the chat is fetched anew. A chat that was complete holds neither, but thousands of rows: they are only looked at.
 */
export function readChats(chats: Slice): Slice {
  const read = (stored: unknown) => {
    const chat = chatOf(stored);
    if (chat === UNFIT) return [];
    const { completeTo, messages = [], ...rest } = chat;
    if (completeTo && messages.every(isWhole)) return [chat];
    return [{ ...rest, messages: messages.filter(isWhole).map((row) => ({ ...row, message: bodyOf(row.message) })) }];
  };
  return Object.fromEntries(
    Object.entries(chats).flatMap(([channel, chat]) => read(chat).map((one) => [channel, one])),
  );
}
