/*
 * Merges the questions that are still on their way into the chat's messages, as placeholder rows.
 * Questions without photos and those that have arrived drop out, and the rest are put in one by
 * one, the earliest first. The list that comes in stays as it is, since `toSpliced` makes a new
 * one for each question.
 */
import type { WaitingHomework } from '../../../store/slices/chat/chats';
import { type ChatMessage, MSG_TYPES } from '../../../utils/chat/messages';
import { compareTokens } from '../../../utils/chat/timeTokens';

/** By the question: a row that stays the same isn't drawn again. */
const rows = new WeakMap<WaitingHomework, ChatMessage>();

function rowOf(channel: string, question: WaitingHomework): ChatMessage {
  const { hwId, timetoken = 0 } = question;
  const row = rows.get(question) ?? { channel, timetoken, message: { type: MSG_TYPES.PLACEHOLDER_HOMEWORK, hwId } };
  rows.set(question, row);
  return row;
}

/** The chat with the questions about homework that the teacher hasn't got yet, each where it was asked. */
export function withQuestions(
  channel: string,
  messages: readonly ChatMessage[],
  questions: readonly WaitingHomework[] = [],
): readonly ChatMessage[] {
  const hasArrived = ({ hwId, heldAs = hwId, isPublished }: WaitingHomework) =>
    isPublished || messages.some(({ uuid, message }) => uuid && message.hwId === heldAs);
  return questions
    .filter((question) => question.photos && !hasArrived(question))
    .sort((one, other) => Number(one.timetoken) - Number(other.timetoken))
    .reduce((list, question) => {
      const { timetoken = 0, after = timetoken } = question;
      // Placeholder rows carry no `uuid`, so only real messages count as the anchor.
      const last = list.findLastIndex((row) => row.uuid !== undefined && compareTokens(row.timetoken, after) <= 0);
      // With 1801, 1802, 1803 and two questions after 1802, the first goes to index 2; the second
      // passes it, being later, and stops at 1803. With nothing behind it, a question goes to the
      // end.
      const next = list.findIndex(
        (row, i) => i > last && (row.uuid !== undefined || compareTokens(row.timetoken, timetoken) > 0),
      );
      return list.toSpliced(next < 0 ? list.length : next, 0, rowOf(channel, question));
    }, messages);
}
