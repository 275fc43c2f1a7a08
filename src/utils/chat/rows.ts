import { differenceInDays } from 'date-fns/differenceInDays';
import { format } from 'date-fns/format';
import { clock } from '../../device/clock';
import { formatTime } from '../dates';
import { type ChatMessage, MSG_TYPES, typeOf } from './messages';
import { dateOf, getDateFromTimeToken, type TimeToken, tokenAt } from './timeTokens';

/** A row of the chat, with its distance from the newer one beside it: rows of one person stand close. */
export type ChatRow = ChatMessage & { separatorX: number };

const CLOSE = 0.15;
const APART = 0.7;

/** Says nothing; and day heads are never stored: an earlier release may have taken one from somebody. */
const UNSEEN: unknown[] = [MSG_TYPES.DUMMY_NOTIFICATION, MSG_TYPES.SECTION_HEADER];

const midnightOf = (date: string) => {
  const [day = 0, month = 0, year = 0] = date.split('-').map(Number);
  return new Date(year, month - 1, day);
};

const headOf = (channel: string, date: string): ChatMessage => ({
  channel,
  message: { type: MSG_TYPES.SECTION_HEADER, content: date },
  timetoken: tokenAt(midnightOf(date)),
});

/** Rows by the message or day head that they show: one that stays the same isn't drawn again when others come. */
const rows = new WeakMap<ChatMessage, ChatRow>();
function rowOf(message: ChatMessage, separatorX: number): ChatRow {
  const known = rows.get(message);
  if (known?.separatorX === separatorX) return known;
  const row = { ...message, separatorX };
  rows.set(message, row);
  return row;
}

/** Day heads by the oldest message below them. */
const heads = new WeakMap<ChatMessage, ChatMessage>();
function headAbove(oldest: ChatMessage, channel: string, date: string): ChatMessage {
  const known = heads.get(oldest);
  if (known?.message.content === date) return known;
  const head = headOf(channel, date);
  heads.set(oldest, head);
  return head;
}

/** What the chat draws, from the newest row up: each day's messages, and above them the day. */
export function getFineData(messages: readonly ChatMessage[], channel: string): ChatRow[] {
  const days = new Map<string, ChatMessage[]>();
  for (const message of messages) {
    if (UNSEEN.includes(typeOf(message))) continue;
    const date = getDateFromTimeToken(message.timetoken);
    const day = days.get(date);
    if (day) day.push(message);
    else days.set(date, [message]);
  }
  const newestFirst = [...days].reverse().flatMap(([date, day]) => {
    const [oldest] = day;
    return oldest ? [...day.reverse(), headAbove(oldest, channel, date)] : [];
  });
  return newestFirst.map((message, i) =>
    rowOf(message, i > 0 && newestFirst[i - 1]?.uuid === message.uuid ? CLOSE : APART),
  );
}

/** "Today", "Yesterday", a weekday, then dates. Drawing code hands `now` in. */
export function getSectionTitle(date: string, now = clock.now()): string {
  if (!date) return '';
  const midnight = midnightOf(date);
  const days = differenceInDays(now, midnight);
  if (days === 0) return 'Today';
  if (days === 1) return 'Yesterday';
  if (days <= 7) return format(midnight, 'EEEE');
  return format(midnight, midnight.getFullYear() === now.getFullYear() ? 'EEE, dd MMM' : 'dd MMM yyyy');
}

/** "4:42 PM", in the phone's zone. */
export const getTimeFromTimeToken = (token: TimeToken) => formatTime(dateOf(token));
