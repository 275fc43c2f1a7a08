import { useCallback, useState, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import { EMPTY_RECORD, type ResourceRecord } from './records';
import { type Entry, find } from './reducer';
import type { ResourceKey, ResourceStates } from './resourceTypes';

type Field = keyof ResourceRecord | 'resource';

export type Followed<T> = Pick<
  ResourceRecord<T>,
  'data' | 'error' | 'isProcessing' | 'isProcessed' | 'isProcessingFailed' | 'isStale'
> & { readonly resource: ResourceRecord<T> };

/** The record beside `sender`, noting in `used` which fields were looked at. */
function watched<T, Sender>(record: ResourceRecord<T>, used: Set<Field>, sender: Sender): Followed<T> & Sender {
  const look = <F extends keyof ResourceRecord<T>>(field: F) => {
    used.add(field);
    return record[field];
  };
  const view = {
    get resource() {
      used.add('resource');
      return record;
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

/**
 * Follows one record. The component is drawn again only when something changes that it looked at: a header that shows
 * `data` stays as it is while a screen reads the same entry anew.
 */
export function useRecord<T, Sender>(key: ResourceKey, entry: Entry | null, sender: Sender): Followed<T> & Sender {
  const store = useStore<ResourceStates>();
  const [used] = useState(() => new Set<Field>());
  const place = entry?.in;
  const id = entry?.id;
  const query = entry?.in === 'items' ? entry.query : undefined;

  const read = useCallback(() => {
    const at = place && ({ in: place, id, query } as Entry);
    return ((at && find(store.getState()[key], at)) ?? EMPTY_RECORD) as ResourceRecord<T>;
  }, [store, key, place, id, query]);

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

  return watched(useSyncExternalStore(subscribe, read, read), used, sender);
}
