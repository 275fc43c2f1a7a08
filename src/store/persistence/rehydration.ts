import type { Action, Reducer } from 'redux';
import type { Slices } from './storedForm';

const REHYDRATED = 'REHYDRATED';

export const rehydrated = (slices: Slices) => ({ type: REHYDRATED, payload: slices });

const isRehydrated = (action: Action): action is ReturnType<typeof rehydrated> => action.type === REHYDRATED;

/** A field that a stored slice lacks has its first value, so that no screen meets a state it doesn't know. */
function merged<State>(state: State, stored: Slices): State {
  const first = state as Slices;
  const slices = Object.entries(stored).map(([name, slice]) => [name, { ...first[name], ...slice }]);
  return { ...state, ...Object.fromEntries(slices) };
}

/** A root reducer that also takes the stored slices. */
export const withRehydration =
  <State, A extends Action, Preloaded>(reducer: Reducer<State, A, Preloaded>): Reducer<State, A, Preloaded> =>
  (state, action) =>
    reducer(state && isRehydrated(action) ? merged(state, action.payload) : state, action);
