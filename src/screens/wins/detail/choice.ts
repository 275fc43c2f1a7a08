import { useSyncExternalStore } from 'react';
import type { Stone } from '../../../store/resources/stoneCategoryExpansion';

/** Holds the chosen stone. Each cell asks for itself, so that a choice draws two of them again and not the bank. */
export function makeChoice(chosen?: Stone) {
  const listeners = new Set<() => void>();
  return {
    get: () => chosen,
    choose(stone: Stone) {
      chosen = stone;
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export type Choice = ReturnType<typeof makeChoice>;

export const useChosen = ({ subscribe, get }: Choice) => useSyncExternalStore(subscribe, get);

export const useIsChosen = ({ subscribe, get }: Choice, name: string) =>
  useSyncExternalStore(subscribe, () => get()?.name === name);
