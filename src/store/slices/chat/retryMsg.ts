import type { UnknownAction } from 'redux';
import type { PickedFile } from '../../../utils/chat/homeworkForm';
import type { TimeToken } from '../../../utils/chat/timeTokens';
import type * as creators from './actions';
import { ACTIONS } from './actions';

/** A photo on its way, or to be sent again: with the chat and the token of its waiting row. */
export type RetryEntry = PickedFile & { channel: string; timetoken: TimeToken };

type RetryAction = ReturnType<typeof creators.retryMsg | typeof creators.removeRetryMsg>;

export function retryMsgReducer(state: RetryEntry[] = [], action: UnknownAction): RetryEntry[] {
  const { type, payload } = action as RetryAction;
  if (type === ACTIONS.ADD_RETRY_MSG) return [...state, payload.message];
  if (type !== ACTIONS.REMOVE_RETRY_MSG) return state;
  const at = state.findIndex(({ timetoken }) => timetoken === payload.msgTT);
  return at < 0 ? state : state.filter((_, i) => i !== at);
}
