import type { Action, Reducer } from 'redux';
import type { Slice, Slices } from './storedForm';

const REHYDRATED = 'REHYDRATED';

export const rehydrated = (slices: Slices) => ({ type: REHYDRATED, payload: slices });

export const isRehydrated = (action: Action): action is ReturnType<typeof rehydrated> => action.type === REHYDRATED;

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);
const fits = (value: unknown, first: unknown) =>
  value !== null && (value === undefined || first === undefined || kindOf(value) === kindOf(first));

/** A field that a stored slice lacks, or has of another kind, keeps its first value: no screen meets a state it doesn't know. */
const laidOver = (first: Slice = {}, stored: Slice): Slice => ({
  ...first,
  ...Object.fromEntries(Object.entries(stored).filter(([name, value]) => fits(value, first[name]))),
});

function merged<State>(state: State, stored: Slices): State {
  const first = state as Slices;
  const slices = Object.entries(stored).map(([name, slice]) => [name, laidOver(first[name], slice)]);
  return { ...state, ...Object.fromEntries(slices) };
}

/** A root reducer that also takes the stored slices. */
export const withRehydration =
  <State, A extends Action, Preloaded>(reducer: Reducer<State, A, Preloaded>): Reducer<State, A, Preloaded> =>
  (state, action) =>
    reducer(state && isRehydrated(action) ? merged(state, action.payload) : state, action);
