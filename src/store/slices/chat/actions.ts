import type { ChatMessage, Receipt, Uploaded } from '../../../utils/chat/messages';
import type { TimeToken } from '../../../utils/chat/timeTokens';
import type { AppDispatch } from '../../createStore';
import type { WaitingHomework, WaitingText } from './chats';
import type { ChannelCounts } from './counts';
import type { RetryEntry } from './retryMsg';

export const ACTIONS = {
  UPDATE_MSG_DEL_TT: 'UPDATE_MSG_DEL_TT',
  UPDATE_MSG_READ_TT: 'UPDTAE_MSG_READ_TT',
  UPDATE_LAST_MSG_TT: 'UPDATE_LAST_MSG_TT',
  MESSAGE_RECIEVED: 'MESSAGE_RECIEVED',
  MESSAGE_HISTORY_FETCHED: 'MESSAGE_HISTORY_FETCHED',
  ADD_READ_MESSAGE_ACTION: 'ADD_READ_MESSAGE_ACTION',
  INCREMENT_UNREAD_MESSAGE_COUNT: 'INCREMENT_UNREAD_MESSAGE_COUNT',
  UNREAD_MESSAGE_COUNTS_FETCHED: 'UNREAD_MESSAGE_COUNTS_FETCHED',
  MARK_ALL_MESSAGE_READ: 'MARK_ALL_MESSAGE_READ',
  NETWORK_DISCONNECTED: 'NETWORK_DISCONNECTED',
  NETWORK_CONNECTED: 'NETWORK_CONNECTED',
  ADD_RETRY_MSG: 'ADD_RETRY_MSG',
  REMOVE_RETRY_MSG: 'REMOVE_RETRY_MSG',
  UPDATE_CHANNEL_COUNT: 'UPDATE_CHANNEL_COUNT',
  CHANNEL_COUNTS_FETCHED: 'CHANNEL_COUNTS_FETCHED',
  PHOTO_SENT: 'PHOTO_SENT',
  PHOTO_FAILED: 'PHOTO_FAILED',
  HOMEWORK_WAITS: 'HOMEWORK_WAITS',
  HOMEWORK_ARRIVED: 'HOMEWORK_ARRIVED',
  TEXT_WAITS: 'TEXT_WAITS',
} as const;

/** Makes the creator of an action with this payload. */
const creator =
  <Type extends string, Given extends unknown[], Payload>(type: Type, payloadOf: (...given: Given) => Payload) =>
  (...given: Given) => ({ type, payload: payloadOf(...given) });

const delivered = creator(ACTIONS.UPDATE_MSG_DEL_TT, (channelId: string, delTT: number) => ({ channelId, delTT }));
const read = creator(ACTIONS.UPDATE_MSG_READ_TT, (channelId: string, readTT: number) => ({ channelId, readTT }));
const seen = creator(ACTIONS.UPDATE_LAST_MSG_TT, (channelId: string, msgTT: number) => ({ channelId, msgTT }));
export type TokenAction = ReturnType<typeof delivered | typeof read | typeof seen>;

/** The teacher's side has received the parent's messages up to here. */
export const updateDelTT = (channelId: string, delTT: number) => (dispatch: AppDispatch) =>
  dispatch(delivered(channelId, delTT));
/** The teacher has read up to here. */
export const updateReadTT = (channelId: string, readTT: number) => (dispatch: AppDispatch) =>
  dispatch(read(channelId, readTT));
/** The newest message when the chat was last shown. */
export const updatelastMsgTT = (channelId: string, msgTT: number) => (dispatch: AppDispatch) =>
  dispatch(seen(channelId, msgTT));

/** A live message, or a photo on its way. */
export const messageRecieved = creator(ACTIONS.MESSAGE_RECIEVED, (channelId: string, message: ChatMessage) => ({
  channelId,
  message,
}));

/** The list in place of the one before. `completeTo` moves when nothing up to that message is missing any more. */
export const messageHistoryFetched = creator(
  ACTIONS.MESSAGE_HISTORY_FETCHED,
  (channelId: string, messages: readonly ChatMessage[], completeTo?: string) => ({ channelId, messages, completeTo }),
);

export const addReadMessageAction = creator(
  ACTIONS.ADD_READ_MESSAGE_ACTION,
  (channelId: string, msgTT: TimeToken, action: Receipt) => ({ channelId, msgTT, action }),
);

export const incrementUnReadMsgCount = creator(ACTIONS.INCREMENT_UNREAD_MESSAGE_COUNT, (channelId: string) => ({
  channelId,
}));
export const unreadMessageCountsFetched = creator(
  ACTIONS.UNREAD_MESSAGE_COUNTS_FETCHED,
  (counts: Record<string, number>) => counts,
);
export const markAllMsgRead = creator(ACTIONS.MARK_ALL_MESSAGE_READ, (channelId: string) => ({ channelId }));

export const networkDisconnected = creator(ACTIONS.NETWORK_DISCONNECTED, () => ({}));
export const networkConnected = creator(ACTIONS.NETWORK_CONNECTED, () => ({}));

/** A photo to be sent, or sent again. */
export const retryMsg = creator(ACTIONS.ADD_RETRY_MSG, (message: RetryEntry) => ({ message }));
export const removeRetryMsg = creator(ACTIONS.REMOVE_RETRY_MSG, (msgTT: TimeToken) => ({ msgTT }));

/** The sending tells which file the waiting row `msgTT` has become: of two photos with one name the right row goes. */
export const photoSent = creator(ACTIONS.PHOTO_SENT, (channelId: string, msgTT: TimeToken, fileId: string) => ({
  channelId,
  msgTT,
  fileId,
}));

/**
 * The photo of the waiting row `msgTT` didn't get through: it waits for the line or, refused, for a press. Its file may be
 * there all the same.
 */
export const photoFailed = creator(
  ACTIONS.PHOTO_FAILED,
  (channelId: string, msgTT: TimeToken, isRefused: boolean, uploaded?: Uploaded) => ({
    channelId,
    msgTT,
    isRefused,
    uploaded,
  }),
);

/** Help with homework that the teacher hasn't heard of yet, or how far it has come. */
export const homeworkWaits = creator(ACTIONS.HOMEWORK_WAITS, (channelId: string, homework: WaitingHomework) => ({
  channelId,
  homework,
}));
export const homeworkArrived = creator(ACTIONS.HOMEWORK_ARRIVED, (channelId: string, hwId: string) => ({
  channelId,
  hwId,
}));

/** The text that is on its way on a channel, none once it has arrived; and what else stands in the field. */
export const textWaits = creator(ACTIONS.TEXT_WAITS, (channelId: string, text?: WaitingText, rest?: string) => ({
  channelId,
  text,
  rest,
}));

export const updateChannelCount = creator(
  ACTIONS.UPDATE_CHANNEL_COUNT,
  (channelId: string, countType: 'HW', count: number) => ({ channelId, count, countType }),
);
export const channelCountsFetched = creator(ACTIONS.CHANNEL_COUNTS_FETCHED, (counts: ChannelCounts) => counts);
