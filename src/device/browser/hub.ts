import type { Unsubscribe } from '../events.types';

/** Passes what a test or a person does on to whoever listens. */
export function hub<T>() {
  const listeners = new Set<(value: T) => void>();
  return {
    subscribe(listener: (value: T) => void): Unsubscribe {
      // A function of its own per subscription, so that one listener may subscribe twice.
      const own = (value: T) => listener(value);
      listeners.add(own);
      return () => void listeners.delete(own);
    },
    emit(value: T) {
      for (const listener of [...listeners]) listener(value);
    },
  };
}
