import type { ChatMessage } from './messages';

const newest = (messages: readonly ChatMessage[], fits: (message: ChatMessage) => unknown) =>
  Number(messages.findLast(fits)?.timetoken ?? 0);

/** Up to where the teacher's side has received and read, as far as the messages themselves tell; and the newest one. */
export const getTimeTokens = (messages: readonly ChatMessage[], parentId: string) => ({
  delTT: newest(messages, ({ uuid, actions }) => uuid === parentId && actions?.receipt?.delivered),
  readTT: newest(messages, ({ uuid, actions }) => uuid === parentId && actions?.receipt?.read),
  lastMsgTT: Number(messages.at(-1)?.timetoken ?? 0),
});

/** The teacher's newest message, unless it is known as read. Only that one is ever marked. */
export function getUnreadTeacherMsgTT(messages: readonly ChatMessage[], teacherId: string): string {
  const last = messages.findLast(({ uuid }) => uuid === teacherId);
  return !last || last.actions?.receipt?.read ? '' : String(last.timetoken);
}
