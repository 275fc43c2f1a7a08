import { sidesOf } from './channels';
import type { ChatMessage } from './messages';

const newest = (messages: readonly ChatMessage[], fits: (message: ChatMessage) => unknown) =>
  Number(messages.findLast(fits)?.timetoken ?? 0);

const hasTold = ({ channel, actions }: ChatMessage, what: 'delivered' | 'read') =>
  actions?.receipt?.[what]?.some(({ uuid }) => uuid === sidesOf(channel).teacherId);

/** Up to where the teacher's side has received and read, as far as the messages themselves tell; and the newest one. */
export const getTimeTokens = (messages: readonly ChatMessage[], parentId: string) => ({
  delTT: newest(messages, (message) => message.uuid === parentId && hasTold(message, 'delivered')),
  readTT: newest(messages, (message) => message.uuid === parentId && hasTold(message, 'read')),
  // A photo on its way has its time from the phone's clock: one that is fast would hide what the teacher writes next.
  lastMsgTT: newest(messages, ({ uuid }) => uuid !== undefined),
});

/** The teacher's newest message, unless it is known as read. Only that one is ever marked. */
export function getUnreadTeacherMsgTT(messages: readonly ChatMessage[], teacherId: string): string {
  const last = messages.findLast(({ uuid }) => uuid === teacherId);
  return !last || last.actions?.receipt?.read ? '' : String(last.timetoken);
}
