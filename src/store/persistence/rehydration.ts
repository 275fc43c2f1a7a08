import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import type { Slices } from './storedForm';

const REHYDRATED = 'REHYDRATED';

export const rehydrated = (slices: Slices) => ({ type: REHYDRATED, payload: slices });

/** A field that a stored slice lacks has its first value, so that no screen meets a state it doesn't know. */
function merged<State>(state: State, stored: Slices): State {
  const first = state as Slices;
  const slices = Object.entries(stored).map(([name, slice]) => [name, { ...first[name], ...slice }]);
  return { ...state, ...Object.fromEntries(slices) };
}

/** A root reducer that also takes the stored slices. */
export const withRehydration =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action: UnknownAction) =>
    reducer(state && action.type === REHYDRATED ? merged(state, action.payload as Slices) : state, action);
