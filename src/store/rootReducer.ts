import { combineReducers, type Reducer } from 'redux';
import { withRehydration } from './persistence';
import { FLUSH_ACTIONS } from './requests/errors';
import { resourceReducer } from './requests/reducer';
import type { ResourceKey, ResourceStates } from './requests/resourceTypes';
import { resources } from './resources';
import { appReducer } from './slices/app';
import { authReducer } from './slices/auth';
import { configReducer } from './slices/config';
import { connectionReducer } from './slices/connection';
import { dataPipeReducer } from './slices/dataPipe';
import { deeplinkReducer } from './slices/deeplink';
import { snackReducer } from './slices/snack';
import { upgradeReducer } from './slices/upgrade';

const resourceReducers = Object.fromEntries(
  Object.entries(resources).map(([key, { ACTIONS }]) => [key, resourceReducer(ACTIONS, key)]),
) as { [Key in ResourceKey]: Reducer<ResourceStates[Key]> };

/** A slice that nothing changes yet. */
const still =
  <State>(initial: State): Reducer<State> =>
  (state = initial) =>
    state;

/** For what would otherwise go out under the next family's name. */
const emptiedAtSignOut =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    reducer(FLUSH_ACTIONS.includes(action.type) ? undefined : state, action);

const NOTHING_SEEN = 15518041524300252;

const slices = combineReducers({
  ...resourceReducers,
  app: appReducer,
  auth: authReducer,
  chats: still({}),
  chatTokens: still({
    id: { lastMsgDelTT: NOTHING_SEEN, lastMsgReadTT: NOTHING_SEEN, lastMsgTT: NOTHING_SEEN },
  }),
  chatCounts: still({}),
  config: configReducer,
  connection: connectionReducer,
  dataPipe: dataPipeReducer,
  deeplink: deeplinkReducer,
  retryMsg: emptiedAtSignOut(still<object[]>([])),
  snack: snackReducer,
  unreadMsgCount: still({}),
  upgrade: upgradeReducer,
});

export type RootState = ReturnType<typeof slices>;

export const rootReducer = withRehydration(slices);
