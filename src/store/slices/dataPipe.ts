/*
 * Keeps values of unchecked type by id until they are deleted, so the reader must know what type
 * to expect; setting an id again replaces its value.
 */
import type { UnknownAction } from 'redux';

export const ACTIONS = { SET_DATA: 'SET_DATA', DELETE_DATA: 'DELETE_DATA' } as const;

export const setData = (id: string, value: unknown) => ({ type: ACTIONS.SET_DATA, payload: { id, value } });
export const deleteData = (id: string) => ({ type: ACTIONS.DELETE_DATA, payload: { id } });

/** Values that a screen and the sheet it opened hand to each other, by pipe id. */
export type DataPipeState = Record<string, unknown>;

type PipeAction = ReturnType<typeof setData | typeof deleteData>;

export function dataPipeReducer(state: DataPipeState = {}, action: UnknownAction): DataPipeState {
  const { type, payload } = action as PipeAction;
  if (type === ACTIONS.SET_DATA) return { ...state, [payload.id]: payload.value };
  // Tests for the key, not the value, so an entry holding undefined is still removed; deleting an
  // unknown id returns the same state.
  if (type !== ACTIONS.DELETE_DATA || !(payload.id in state)) return state;
  const { [payload.id]: _, ...others } = state;
  return others;
}
