import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import type { Id } from '../constants/records';
import { useAppStore } from '../store/hooks';
import type { Params } from '../store/requests/address';
import { askedAhead } from '../store/requests/ahead';
import type { SignedInState } from '../store/requests/api';
import { EMPTY_RECORD } from '../store/requests/records';
import { type Entry, itemEntry, listEntry } from '../store/requests/reducer';
import type { Request } from '../store/requests/request';
import type { ItemKey, ItemOf, ListKey, ListOf, ParamsOf, QueryOf, ResourceKey } from '../store/requests/resourceTypes';
import { useReader, useRecord } from '../store/requests/useRecord';
import { resources } from '../store/resources';
import { useSameHandler } from './useSameHandler';

/**
 * When the record is asked for:
 * - "always": each time the screen is seen;
 * - "once": when it is first drawn, later only if it is due;
 * - "due": only if it is due: something has marked it as out of date, its last read failed, or nobody has asked for it yet;
 * - "never": when `load` is called.
 * A mark is followed at once by who is in sight. A failure is not, or it would repeat without end.
 */
type Reads = 'always' | 'once' | 'due' | 'never';

type ItemOptions<Key extends ItemKey> =
  undefined extends QueryOf<Key>
    ? [options?: { query?: QueryOf<Key>; reads?: Reads }]
    : [options: { query: QueryOf<Key>; reads?: Reads }];

/**
 * Follows one record of the service, and asks for it. `load` never changes and asks again: it is what `onRefresh` wants.
 * Without an id nothing is asked for.
 */
export function useResource<Key extends ItemKey>(key: Key, id: Id | null | undefined, ...rest: ItemOptions<Key>) {
  const { query, reads } = rest[0] ?? {};
  const { get, getTnC: read = get } = resources[key] as Readers;
  const hasId = id !== undefined && id !== null && id !== '';
  const entry = hasId ? itemEntry(id, query) : null;
  return useReading<ItemOf<Key>>(key, entry, () => read(id as Id, query), reads);
}

/** The same for a list. */
export function useResourceList<Key extends ListKey>(
  key: Key,
  params: ParamsOf<Key>,
  { reads }: { reads?: Reads } = {},
) {
  const { getAll } = resources[key] as Readers;
  return useReading<ListOf<Key>>(key, listEntry(params), () => getAll(params), reads);
}

type Sent = Request<unknown, SignedInState>;
export type Readers = {
  get: (id: Id, query?: Params) => Sent;
  getTnC?: (id: Id, query?: Params) => Sent;
  getAll: (params: Params) => Sent;
};

function useReading<T>(key: ResourceKey, entry: Entry | null, request: () => Sent, reads: Reads = 'always') {
  const store = useAppStore();
  const read = useReader(key, entry);
  const load = useSameHandler(() => {
    if (entry) store.dispatch(request());
  });
  // What was asked for in a session that has ended since is not known, and not on its way.
  const isAhead = useSameHandler(
    (ask: 'has' | 'take') => !!entry && askedAhead[ask](key, entry) && read() !== EMPTY_RECORD,
  );

  const loadDue = useCallback(() => {
    const { isProcessing, isProcessed, isStale, error } = read();
    if (!isProcessing && (!isProcessed || isStale || error) && !isAhead('has')) load();
  }, [read, load, isAhead]);

  useFocusEffect(
    useCallback(() => {
      if (reads === 'never') return;
      if (reads === 'always') load();
      else loadDue();
      return store.subscribe(() => {
        const { isStale, isProcessing } = read();
        if (isStale && !isProcessing) load();
      });
    }, [reads, read, load, loadDue, store]),
  );

  useEffect(() => {
    if (reads === 'due') loadDue();
    if (reads === 'once' && !isAhead('take') && !read().isProcessing) load();
  }, [reads, read, load, loadDue, isAhead]);

  return useRecord<T, { load: () => void }>(key, entry, { load });
}
