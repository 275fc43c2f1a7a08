import type { Middleware } from 'redux';
import type { Dispatch } from './requests/middleware';
import { outdate } from './requests/outdate';
import type { Entry } from './requests/reducer';
import type { ResourceKey } from './requests/resourceTypes';
import { type Answer, isRefusal } from './requests/send';
import { ownerOf } from './resources';
import { OUTDATED_IF_REFUSED, OUTDATES, type Row } from './resources/outdates';
import type { RootState } from './rootReducer';

/** What a request ends with. `isEarlier`: the same was asked for again since. */
export type Ended = { type: string; meta?: Entry; payload?: Answer; isEarlier?: boolean };

/** A write that wasn't refused may have been done, also when its answer was lost. */
export function outdatedBy({ type, meta, payload }: Ended): readonly ResourceKey[] {
  if (meta?.in !== 'writes' || !payload) return [];
  const owner = ownerOf({ type }) as keyof typeof OUTDATES;
  if (isRefusal(payload.code)) return OUTDATED_IF_REFUSED[owner] ?? [];
  const row: Row = OUTDATES[owner];
  if ('length' in row) return row as readonly ResourceKey[];
  return row[meta.action ?? 'others'] ?? row.others ?? [];
}

/** Marks what a write has changed for others, and what has to be read again when the line is back. */
export const outdating: Middleware<object, RootState, Dispatch<RootState>> =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const { connection } = getState();
    const result = next(action);
    if (!connection.connected && getState().connection.connected) dispatch(outdate('break'));
    const keys = outdatedBy(action as Ended);
    if (keys.length) dispatch(outdate('change', keys));
    return result;
  };
