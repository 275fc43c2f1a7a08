import type { Action, Middleware } from 'redux';
import { isRehydrated } from './persistence/rehydration';
import type { Dispatch } from './requests/middleware';
import { outdate } from './requests/outdate';
import { type Entry, find } from './requests/reducer';
import type { ResourceKey } from './requests/resourceTypes';
import { type Answer, isFailure, isRefusal } from './requests/send';
import { ownerOf } from './resources';
import { OUTDATES, type Row } from './resources/outdates';
import { getAll, ACTIONS as studentActions } from './resources/students';
import type { RootState } from './rootReducer';
import { setUnsure } from './slices/authFlags';

type Ended = { type: string; meta?: Entry; payload?: Answer };

/** A write that wasn't refused may have been done, also when its answer was lost. */
function outdatedBy({ type, meta, payload }: Ended) {
  if (meta?.in !== 'writes' || !payload || isRefusal(payload.code)) return [];
  const row: Row = OUTDATES[ownerOf({ type }) as keyof typeof OUTDATES];
  if ('length' in row) return row as readonly ResourceKey[];
  return row[meta.action ?? 'others'] ?? row.others ?? [];
}

/** Marks what a write has changed for others, and what has to be read again when the line is back. */
export const outdating: Middleware<object, RootState, Dispatch<RootState>> =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const { connection, students } = getState();
    const { type, meta } = action as Ended;
    // Whatever changed while this list was read may not be in it yet.
    const isOutdated = type === studentActions.GET_ALL_SUCCESS && !!meta && find(students, meta)?.isStale === true;
    const result = next(isOutdated ? { ...(action as Action), isOutdated } : action);
    const isBack = !connection.connected && getState().connection.connected;
    if (isBack) dispatch(outdate('break'));

    const keys = outdatedBy(action as Ended);
    if (keys.length) dispatch(outdate('change', keys));
    // The signed-in family is kept beside the records, and changes by answers alone.
    const { payload } = action as Ended;
    const isLost = keys.includes('students') && !!payload && isFailure(payload);
    if (isLost) dispatch(setUnsure());
    const { isUnsure, userId = '' } = getState().auth;
    const canRead = isBack || isOutdated || isRehydrated(action as Action) || (isLost && payload.code !== -1);
    if (isUnsure && canRead) dispatch(getAll({ parent_id: userId, with_products: true }));
    return result;
  };
