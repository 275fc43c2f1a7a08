import type { UnknownAction } from 'redux';
import { INIT_TT } from '../../../utils/chat/timeTokens';
import { ACTIONS, type TokenAction } from './actions';

/** How far a chat has come. */
export type ChatTokens = {
  /** The teacher's side has received the parent's messages up to here, */
  lastMsgDelTT: number;
  /** and read them up to here. */
  lastMsgReadTT: number;
  /** The newest message when the chat was last shown. */
  lastMsgTT: number;
};

const TEMPLATE: ChatTokens = { lastMsgDelTT: INIT_TT, lastMsgReadTT: INIT_TT, lastMsgTT: INIT_TT };

type State = { [channel: string]: ChatTokens | undefined };

/** Takes what it is told: whoever tells it compares. */
export function chatTokensReducer(state: State = { id: TEMPLATE }, action: UnknownAction): State {
  const { type, payload } = action as TokenAction;
  const moved = (change: Partial<ChatTokens>) => ({
    ...state,
    [payload.channelId]: { ...TEMPLATE, ...state[payload.channelId], ...change },
  });
  switch (type) {
    case ACTIONS.UPDATE_MSG_DEL_TT:
      return moved({ lastMsgDelTT: payload.delTT });
    case ACTIONS.UPDATE_MSG_READ_TT:
      return moved({ lastMsgReadTT: payload.readTT });
    case ACTIONS.UPDATE_LAST_MSG_TT:
      return moved({ lastMsgTT: payload.msgTT });
    default:
      return state;
  }
}
