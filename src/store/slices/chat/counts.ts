/*
 * Keeps two separate tallies by channel: homework requests and unread messages. In both, a fetched
 * record replaces the whole state, so channels it lacks are gone, while the other actions change
 * one channel and keep the rest. An action of another type returns the same state object.
 */
import type { UnknownAction } from 'redux';
import type * as creators from './actions';
import { ACTIONS } from './actions';

/** Homework requests sent on each channel, as the messaging service counts them. */
export type ChannelCounts = { [channel: string]: { HW: number } | undefined };

type CountAction = ReturnType<typeof creators.channelCountsFetched | typeof creators.updateChannelCount>;

export function chatCountsReducer(state: ChannelCounts = {}, action: UnknownAction): ChannelCounts {
  const { type, payload } = action as CountAction;
  if (type === ACTIONS.CHANNEL_COUNTS_FETCHED) return payload;
  if (type !== ACTIONS.UPDATE_CHANNEL_COUNT) return state;
  const { channelId, countType, count } = payload;
  // `count` is the new total, not a step: with HW at 2, an update with 3 gives 3, and repeating it
  // changes nothing.
  return { ...state, [channelId]: { ...state[channelId], [countType]: count } };
}

/** What has come on each channel since its chat was last shown. */
export type UnreadMsgCounts = { [channel: string]: number | undefined };

type UnreadAction = ReturnType<
  typeof creators.unreadMessageCountsFetched | typeof creators.incrementUnReadMsgCount | typeof creators.markAllMsgRead
>;

export function unreadMsgCountReducer(state: UnreadMsgCounts = {}, action: UnknownAction): UnreadMsgCounts {
  const { type, payload } = action as UnreadAction;
  switch (type) {
    case ACTIONS.UNREAD_MESSAGE_COUNTS_FETCHED:
      return payload;
    case ACTIONS.INCREMENT_UNREAD_MESSAGE_COUNT:
      // A channel without an entry counts as 0, so its first message makes 1.
      return { ...state, [payload.channelId]: (state[payload.channelId] ?? 0) + 1 };
    case ACTIONS.MARK_ALL_MESSAGE_READ:
      // A channel already at 0 keeps the state object, so selectors see no change; one without an
      // entry gets an explicit 0.
      return state[payload.channelId] === 0 ? state : { ...state, [payload.channelId]: 0 };
    default:
      return state;
  }
}
