/*
 * Creates the app's one store as the module loads, connects it with storage and starts what
 * watches it. Whoever imports this sets all of that going.
 */
import { appState } from '../device/appState';
import { keyStore } from '../device/keyStore';
import { storage } from '../device/storage';
import { watchAbsence } from './absence';
import { createStore } from './createStore';
import { createPersistor } from './persistence';
import { watchAnswers } from './practice/watchAnswers';
import { startSignedIn } from './startSignedIn';
import { watchPhotos } from './watchPhotos';

export type { AppDispatch } from './createStore';
export { useAppDispatch, useAppSelector, useAppStore } from './hooks';
export type { RootState } from './rootReducer';

export const store = createStore();
export const persistor = createPersistor({
  store,
  storage,
  keyStore,
  afterReading: () => startSignedIn(store),
});

// The watchers are handed the store, so they need not import this module, which itself imports
// them.
watchAbsence(store);
watchAnswers(store);
watchPhotos(store);

// No timer runs in the background.
appState.subscribe((state) => {
  if (state === 'background') persistor.flush();
});
