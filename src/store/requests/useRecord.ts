import { use, useCallback, useState, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import { ReadHere } from './readHere';
import { EMPTY_RECORD, type ResourceRecord } from './records';
import { type Entry, find } from './reducer';
import type { ResourceKey, ResourceStates } from './resourceTypes';

type Field = keyof ResourceRecord | 'resource';

export type Followed<T> = Pick<
  ResourceRecord<T>,
  'data' | 'error' | 'isProcessing' | 'isProcessed' | 'isProcessingFailed' | 'isStale'
> & { readonly resource: ResourceRecord<T> };

/** The record beside `sender`. Notes in `used` what is looked at; a handler that looks later sees the latest. */
function watched<T, Sender>(read: () => ResourceRecord<T>, used: Set<Field>, sender: Sender): Followed<T> & Sender {
  const look = <F extends keyof ResourceRecord<T>>(field: F) => {
    used.add(field);
    return read()[field];
  };
  const view = {
    get resource() {
      used.add('resource');
      return read();
    },
    get data() {
      return look('data');
    },
    get error() {
      return look('error');
    },
    get isProcessing() {
      return look('isProcessing');
    },
    get isProcessed() {
      return look('isProcessed');
    },
    get isProcessingFailed() {
      return look('isProcessingFailed');
    },
    get isStale() {
      return look('isStale');
    },
  };
  return Object.assign(view, sender);
}

const differ = (a: ResourceRecord, b: ResourceRecord, used: Set<Field>) =>
  a !== b && [...used].some((field) => field === 'resource' || a[field] !== b[field]);

/** Reads the record as it is at that moment; another function for another record. */
export function useReader<T>(key: ResourceKey, entry: Entry | null) {
  const store = useStore<ResourceStates>();
  const place = entry?.in;
  const id = entry?.id;
  const query = entry?.query;
  return useCallback(() => {
    const at = place && ({ in: place, id, query } as Entry);
    return ((at && find(store.getState()[key], at)) ?? EMPTY_RECORD) as ResourceRecord<T>;
  }, [store, key, place, id, query]);
}

/**
 * Follows one record. The component is drawn again only when something changes that it looked at: a header that shows
 * `data` stays as it is while a screen reads the same entry anew.
 */
export function useRecord<T, Sender>(key: ResourceKey, entry: Entry | null, sender: Sender): Followed<T> & Sender {
  // The compiler would hand out the first view for ever: it can't see that its getters read the store.
  'use no memo';
  const store = useStore<ResourceStates>();
  const [used] = useState(() => new Set<Field>());
  // While drawing: what breaks at its first draw never comes to its effects.
  const readHere = use(ReadHere);
  if (entry) readHere?.set([key, entry.in, entry.id, entry.query].join(' '), { key, entry });
  const read = useReader<T>(key, entry);

  const subscribe = useCallback(
    (notify: () => void) => {
      let last = read();
      return store.subscribe(() => {
        const next = read();
        if (differ(last, next, used)) notify();
        last = next;
      });
    },
    [store, read, used],
  );

  useSyncExternalStore(subscribe, read, read);
  return watched(read, used, sender);
}
