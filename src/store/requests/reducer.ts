import type { Id } from '../../constants/records';
import type { Params } from './address';
import { type Entries, type Key, mapEntries, mapEntriesOf, readEntry, writeEntry } from './entries';
import { defaults, FLUSH_ACTIONS } from './errors';
import { MARKS, OUTDATED, type outdate, stale } from './outdate';
import { FORGET, type forget } from './readHere';
import { EMPTY_RECORD, type Failure, failed, type ResourceRecord, type Success, started, succeeded } from './records';

/** A resource's slice: items by id and query, lists by params, writes by request id. */
export type ResourceState<Item = unknown, List = unknown> = {
  readonly items: Entries<ResourceRecord<Item>>;
  readonly lists: Entries<ResourceRecord<List>>;
  readonly writes: Entries<ResourceRecord>;
};

/** Which record a request belongs to. */
export type Entry = Key & {
  readonly in: keyof ResourceState;
  /** What a write does, where its body says so. */
  readonly action?: string;
};

/** Equal for objects with the same keys and values; what an address leaves out does not count. */
export const keyOf = (params: Params = {}) =>
  Object.keys(params)
    .filter((key) => params[key] !== undefined && params[key] !== null)
    .sort()
    .map((key) => JSON.stringify([key, [params[key]].flat().map(String)]))
    .join();

export const itemEntry = (id: Id, query?: Params): Entry => ({ in: 'items', id: String(id), query: keyOf(query) });
export const listEntry = (params?: Params): Entry => ({ in: 'lists', id: keyOf(params), query: '' });
export const writeEntryOf = (requestId: string, body: { action?: string } = {}): Entry => ({
  in: 'writes',
  id: requestId,
  query: '',
  action: body.action,
});

export const find = (state: ResourceState, entry: Entry): ResourceRecord | undefined =>
  readEntry(state[entry.in], entry);

const put = (state: ResourceState, entry: Entry, record: ResourceRecord): ResourceState => ({
  ...state,
  [entry.in]: writeEntry(state[entry.in], entry, record),
});

/** Marks the item read with this query; without a query all that is known of this id. */
export function changeItemToStale<S extends ResourceState>(state: S, id: Id, query?: Params): S {
  const only = query && keyOf(query);
  const mark = (record: ResourceRecord, key: Key) =>
    only === undefined || key.query === only ? stale(record) : record;
  return { ...state, items: mapEntriesOf(state.items, String(id), mark) };
}

export const changeListToStale = <S extends ResourceState>(state: S): S => ({
  ...state,
  lists: mapEntries(state.lists, stale),
});

type ResourceAction = { readonly type: string; readonly payload?: unknown; readonly meta?: unknown };
type Step = (state: ResourceState, action: ResourceAction) => ResourceState;

const change =
  (next: (record: ResourceRecord | undefined, payload: never) => ResourceRecord): Step =>
  (state, { meta, payload }) => {
    // A login that was not asked for here (a test's, the shell's) belongs to no record.
    const entry = meta as Entry | undefined;
    return entry ? put(state, entry, next(find(state, entry), payload as never)) : state;
  };

const markItem: Step = (state, { payload }) => {
  const { id, studentId = id, query } = payload as { id: Id; studentId?: Id; query?: Params };
  return changeItemToStale(state, studentId, query);
};

const STEPS = {
  PENDING: change(started),
  SUCCESS: change((record, payload: Success) => succeeded(record, payload)),
  FAILURE: change((record, payload: Failure) => failed(record, payload)),
  INVALIDATE_ITEM: markItem,
  INVALIDATE_LIST: changeListToStale as Step,
};

function stepOf(key: string) {
  if (key === 'INVALIDATE_ITEM' || key === 'INVALIDATE_LIST') return STEPS[key];
  return key.endsWith('_SUCCESS') ? STEPS.SUCCESS : key.endsWith('_FAILURE') ? STEPS.FAILURE : STEPS.PENDING;
}

/** The slice of a resource module. It goes by the keys of `ACTIONS`, never by their texts. */
export function resourceReducer(ACTIONS: Readonly<Record<string, string>>, resource?: string) {
  const steps = new Map(Object.entries(ACTIONS).map(([key, type]) => [type, stepOf(key)]));
  steps.set(FORGET, (state, { payload }) => {
    const { key, entry } = payload as ReturnType<typeof forget>['payload'];
    return key === resource ? put(state, entry, stale(EMPTY_RECORD)) : state;
  });
  steps.set(OUTDATED, (state, { payload }) => {
    const { after, keys } = payload as ReturnType<typeof outdate>['payload'];
    if (keys && !keys.some((key) => key === resource)) return state;
    const mark = MARKS[after];
    return { ...state, items: mapEntries(state.items, mark), lists: mapEntries(state.lists, mark) };
  });
  return (state: ResourceState = defaults.defaultState, action: ResourceAction): ResourceState =>
    FLUSH_ACTIONS.includes(action.type) ? defaults.defaultState : (steps.get(action.type)?.(state, action) ?? state);
}
