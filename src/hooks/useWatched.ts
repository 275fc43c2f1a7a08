import { useSyncExternalStore } from 'react';

/** Holds a value beside React's state: when it changes, only those are drawn again whose own part of it did. */
export function makeWatched<Value>(value: Value) {
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next: Value) {
      value = next;
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export type Watched<Value> = ReturnType<typeof makeWatched<Value>>;

/** What `pick` gives has to be the same as long as nothing changed: a word, a number, or a piece of the value. */
export const useWatched = <Value, Part>({ subscribe, get }: Watched<Value>, pick: (value: Value) => Part) =>
  useSyncExternalStore(subscribe, () => pick(get()));
