import type { AppStore } from '../../createStore';

/** Runs each time the chat's line is found again; the answer ends that. */
export function whenBack({ getState, subscribe }: Pick<AppStore, 'getState' | 'subscribe'>, run: () => void) {
  const isConnected = () => getState().connection.pubnubConnected;
  let wasConnected = isConnected();
  return subscribe(() => {
    const isBack = isConnected() && !wasConnected;
    wasConnected = isConnected();
    if (isBack) run();
  });
}
