import type { UnknownAction } from 'redux';
import { errors } from '../requests/errors';
import { answerCode } from './answerCode';
import { ACTIONS as CHAT } from './chat/actions';

export type ConnectionState = {
  /** False after a request that got no answer, until the next answer. */
  connected: boolean;
  /** The chat's line. */
  pubnubConnected: boolean;
};

export const initialState: ConnectionState = { connected: true, pubnubConnected: true };

export function connectionReducer(state = initialState, action: UnknownAction): ConnectionState {
  if (action.type === errors[0]) return { ...state, connected: false };
  const code = answerCode(action);
  if (code === undefined) {
    // Where the chat gets through there is a network: the chat asks the app's own service for nothing.
    if (action.type === CHAT.NETWORK_CONNECTED) return { connected: true, pubnubConnected: true };
    if (action.type === CHAT.NETWORK_DISCONNECTED) return { ...state, pubnubConnected: false };
    return state;
  }
  // A new record for each answer, also when nothing changed: the connection banner reacts to every one.
  return code === -1 ? state : { ...state, connected: true };
}
