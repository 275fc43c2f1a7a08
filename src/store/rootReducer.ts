/*
 * Builds the root reducer from one generated reducer per resource and the hand-written slices,
 * then wraps the whole in `withRehydration`. At a sign-out `retryMsg` is emptied by its wrapper
 * here, while `auth` empties itself in its own reducer. The wrapper passes undefined as the state,
 * which makes a reducer start from its default.
 */
import { combineReducers, type Reducer } from 'redux';
import { withRehydration } from './persistence';
import { FLUSH_ACTIONS } from './requests/errors';
import { resourceReducer } from './requests/reducer';
import type { ResourceKey, ResourceStates } from './requests/resourceTypes';
import { resources } from './resources';
import { appReducer } from './slices/app';
import { authReducer } from './slices/auth';
import { chatsReducer } from './slices/chat/chats';
import { chatTokensReducer } from './slices/chat/chatTokens';
import { chatCountsReducer, unreadMsgCountReducer } from './slices/chat/counts';
import { retryMsgReducer } from './slices/chat/retryMsg';
import { configReducer } from './slices/config';
import { connectionReducer } from './slices/connection';
import { dataPipeReducer } from './slices/dataPipe';
import { deeplinkReducer } from './slices/deeplink';
import { snackReducer } from './slices/snack';
import { upgradeReducer } from './slices/upgrade';

/**
 * Each key of `resources` becomes a slice of the same name. `Object.fromEntries` loses the link
 * between a key and its state, so the cast restores it.
 */
const resourceReducers = Object.fromEntries(
  Object.entries(resources).map(([key, { ACTIONS }]) => [key, resourceReducer(ACTIONS, key)]),
) as { [Key in ResourceKey]: Reducer<ResourceStates[Key]> };

/** For what would otherwise go out under the next family's name. */
const emptiedAtSignOut =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    reducer(FLUSH_ACTIONS.includes(action.type) ? undefined : state, action);

/**
 * The resources are spread first: a slice below with the same key would replace the resource's
 * reducer.
 */
const slices = combineReducers({
  ...resourceReducers,
  app: appReducer,
  auth: authReducer,
  chats: chatsReducer,
  chatTokens: chatTokensReducer,
  chatCounts: chatCountsReducer,
  config: configReducer,
  connection: connectionReducer,
  dataPipe: dataPipeReducer,
  deeplink: deeplinkReducer,
  retryMsg: emptiedAtSignOut(retryMsgReducer),
  snack: snackReducer,
  unreadMsgCount: unreadMsgCountReducer,
  upgrade: upgradeReducer,
});

export type RootState = ReturnType<typeof slices>;

export const rootReducer = withRehydration(slices);
