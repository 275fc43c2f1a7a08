import { useState } from 'react';
import { useStore } from 'react-redux';
import type { Id } from '../../constants/records';
import { uuid1 } from '../../device/random';
import type { Params } from './address';
import type { SignedInState } from './api';
import type { Dispatch } from './middleware';
import { type Entry, itemEntry, listEntry, writeEntryOf } from './reducer';
import type { Request } from './request';
import type { ItemOf, ListOf, PatchedOf, PostedOf, ResourceKey } from './resourceTypes';
import { useRecord } from './useRecord';

type Sent<T> = Request<T, SignedInState>;
type Send = (entry: Entry, request: Sent<unknown>) => void;

/** The functions made here never change, so effects may depend on them. An entry is followed as soon as it is asked for. */
function useSender<Sender>(make: (send: Send) => Sender) {
  const { dispatch } = useStore() as unknown as { dispatch: Dispatch<SignedInState> };
  const [followed, follow] = useState<Entry | null>(null);
  const [sender] = useState(() =>
    make((entry, request) => {
      follow(entry);
      dispatch(request);
    }),
  );
  return { followed, sender };
}

const getter = <T>(send: Send) => ({
  dispatchGet<Args extends [id: Id, query?: Params]>(get: (...args: Args) => Sent<T>, ...args: Args): void {
    const [id, query] = args;
    send(itemEntry(id, query), get(...args));
  },
});

const listGetter = <T>(send: Send) => ({
  dispatchGetAll<Query extends Params>(getAll: (params: Query) => Sent<T>, params: Query): void {
    send(listEntry(params), getAll(params));
  },
});

const poster = (send: Send) => ({
  dispatchPost<Args extends unknown[]>(post: (requestId: string, ...args: Args) => Sent<unknown>, ...args: Args): void {
    const requestId = uuid1();
    send(writeEntryOf(requestId), post(requestId, ...args));
  },
});

const patcher = (send: Send) => ({
  dispatchPatch<Args extends unknown[]>(
    patch: (requestId: string, ...args: Args) => Sent<unknown>,
    ...args: Args
  ): void {
    const requestId = uuid1();
    send(writeEntryOf(requestId), patch(requestId, ...args));
  },
});

/**
 * Follows the item of this id and query, whoever asks for it. An empty id follows nothing, so that one child's data never
 * shows for another. Without the argument it is the item that this hook asked for last.
 */
export function useRRRGet<Key extends ResourceKey>(key: Key, ...of: [id?: Id | null, query?: Params]) {
  const { followed, sender } = useSender(getter<ItemOf<Key>>);
  const [id, query] = of;
  const named = id === undefined || id === null || id === '' ? null : itemEntry(id, query);
  return useRecord<ItemOf<Key>, typeof sender>(key, of.length ? named : followed, sender);
}

/** The same for the list of these params. */
export function useRRRGetAll<Key extends ResourceKey>(key: Key, ...of: [params?: Params | null]) {
  const { followed, sender } = useSender(listGetter<ListOf<Key>>);
  const named = of[0] ? listEntry(of[0]) : null;
  return useRecord<ListOf<Key>, typeof sender>(key, of.length ? named : followed, sender);
}

/** Follows this hook's own last write, never anybody else's. */
export function useRRRPost<Key extends ResourceKey>(key: Key) {
  const { followed, sender } = useSender(poster);
  return useRecord<PostedOf<Key>, typeof sender>(key, followed, sender);
}

/** The same for changes. */
export function useRRRPatch<Key extends ResourceKey>(key: Key) {
  const { followed, sender } = useSender(patcher);
  return useRecord<PatchedOf<Key>, typeof sender>(key, followed, sender);
}
