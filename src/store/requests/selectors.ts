/*
 * Looks records up in a slice handed in by the caller, and passes on the functions that mark
 * records as stale. Keys are built by the reducer's own entry functions, so params with the same
 * values in another order find the same record.
 */
import type { Id } from '../../constants/records';
import { uuid1 } from '../../device/random';
import type { Params } from './address';
import { EMPTY_RECORD, type ResourceRecord } from './records';
import {
  changeItemToStale,
  changeListToStale,
  find,
  itemEntry,
  listEntry,
  type ResourceState,
  writeEntryOf,
} from './reducer';

const getError = (record?: ResourceRecord) => record?.error;

/**
 * Without a state it only makes a new request id; with a state and that id it looks up the write,
 * and `resolved` stays undefined while there is no record.
 */
function patch(): { id: string };
function patch(state: ResourceState, requestId: string): { id: string; resolved?: ReturnType<typeof resolved> };
function patch(state?: ResourceState, requestId = uuid1()) {
  const record = state && find(state, writeEntryOf(requestId));
  return state ? { id: requestId, resolved: record && resolved(record) } : { id: requestId };
}

const resolved = (record: ResourceRecord) => ({
  isPatched: record.isProcessed,
  isPatchingFailed: record.isProcessingFailed,
  data: record.data,
  error: getError(record),
});

/** Reads records where no hook can; what was never asked for is an empty record. */
export const store = {
  get: <T>(state: ResourceState<T>, id: Id, query?: Params) =>
    (find(state, itemEntry(id, query)) ?? EMPTY_RECORD) as ResourceRecord<T>,
  getAll: <T>(state: ResourceState<unknown, T>, params?: Params) =>
    (find(state, listEntry(params)) ?? EMPTY_RECORD) as ResourceRecord<T>,
  getError,
  patch,
};

export const utils = { changeItemToStale, changeListToStale };
