import { EVENT_ATTRIBUTES, trackDebug } from '../../../analytics';
import {
  addReadMessageAction,
  markAllMsgRead,
  updateDelTT,
  updatelastMsgTT,
  updateReadTT,
} from '../../../store/slices/chat/actions';
import { sidesOf } from '../../../utils/chat/channels';
import { failureOf } from '../../../utils/chat/failure';
import { getTimeTokens, getUnreadTeacherMsgTT } from '../../../utils/chat/receipts';
import { tokenNow } from '../../../utils/chat/timeTokens';
import { pubnubEvents } from '../../../utils/chat/vocabulary';
import type { OpenChat } from './history';

/** What follows from the messages that the parent looks at. */
export function makeReceipts({ client, store, channel }: OpenChat) {
  const { teacherId, parentId } = sidesOf(channel);
  const messages = () => store.getState().chats[channel]?.messages ?? [];
  let sending = '';

  /** Tells the teacher, once, that the newest message was read. */
  async function markRead() {
    const token = getUnreadTeacherMsgTT(messages(), teacherId);
    if (!token || token === sending) return;
    sending = token;
    const action = { type: 'receipt', value: 'read' };
    const failure = await client
      .addMessageAction({ channel, messageTimetoken: token, action })
      .then(() => undefined, failureOf);
    if (sending === token) sending = '';
    // Read on another phone: the service takes each mark once.
    if (!failure || failure.isKnown)
      store.dispatch(addReadMessageAction(channel, token, { actionTimetoken: tokenNow(), uuid: parentId }));
    else
      trackDebug('Channel mark message read failed', {
        [EVENT_ATTRIBUTES.ERROR_MESSAGE]: failure.errorData,
        [EVENT_ATTRIBUTES.NAME]: pubnubEvents.MARKING_MESSAGE_READ_ERR,
        [EVENT_ATTRIBUTES.CHANNEL_NAMES]: [channel],
      });
  }

  /** Moves the ticks and the start of the unread count to what the messages tell; nothing is moved back. */
  function keepTokens() {
    const told = getTimeTokens(messages(), parentId);
    const held = store.getState().chatTokens[channel];
    const isNews = (token: number, known?: number) => known === undefined || token > known;
    if (isNews(told.delTT, held?.lastMsgDelTT)) store.dispatch(updateDelTT(channel, told.delTT));
    if (isNews(told.readTT, held?.lastMsgReadTT)) store.dispatch(updateReadTT(channel, told.readTT));
    const seen = store.getState().chatTokens[channel]?.lastMsgTT ?? 0;
    if (told.lastMsgTT > seen || (!told.lastMsgTT && seen)) store.dispatch(updatelastMsgTT(channel, told.lastMsgTT));
    if (store.getState().unreadMsgCount[channel] !== 0) store.dispatch(markAllMsgRead(channel));
  }

  /** What the teacher's side did while nobody listened: pages of the history don't tell it of messages that are here. */
  async function ask() {
    const own = messages().findLast(({ uuid }) => uuid === parentId);
    if (!own || Number(own.timetoken) <= (store.getState().chatTokens[channel]?.lastMsgReadTT ?? 0)) return;
    const { data } = await client.getMessageActions({ channel, limit: 100 });
    const newest = (value: string) =>
      Math.max(
        0,
        ...data.flatMap((one) => (one.uuid !== parentId && one.value === value ? Number(one.messageTimetoken) : [])),
      );
    const held = store.getState().chatTokens[channel];
    if (newest('delivered') > (held?.lastMsgDelTT ?? 0)) store.dispatch(updateDelTT(channel, newest('delivered')));
    if (newest('read') > (held?.lastMsgReadTT ?? 0)) store.dispatch(updateReadTT(channel, newest('read')));
  }

  return { markRead, keepTokens, ask };
}
