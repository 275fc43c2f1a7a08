/*
 * Changes of the page's visibility and those played through `events` run through one hub, which
 * updates `state` and tells the listeners.
 */
import { events } from './browser/events';
import type { AppState } from './events.types';

type State = ReturnType<AppState['current']>;

const seen = (): State => (globalThis.document?.visibilityState === 'hidden' ? 'background' : 'active');
let state = seen();

// Subscribed before `appState` is exported, so its listeners already find the new `current()`.
events.appState.subscribe((next) => {
  state = next;
});
globalThis.document?.addEventListener('visibilitychange', () => {
  if (seen() !== state) events.appState.emit(seen());
});

export const appState: AppState = {
  current: () => state,
  subscribe: events.appState.subscribe,
};
