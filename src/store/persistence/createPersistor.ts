import { rehydrated } from './rehydration';
import { type Places, storedEntry } from './storedEntry';
import { KEPT, type Slices } from './storedForm';

/** How long changes of the chats gather before they are written. The others are rare, and the app may be killed next. */
const GATHERING = 1000;
const PAUSE_AFTER_FAILURE = 5000;

type Store = {
  getState: () => object;
  dispatch: (action: { type: string; payload: unknown }) => unknown;
  subscribe: (listener: () => void) => unknown;
};

type Options = Places & {
  store: Store;
  /** What else must be in the store before anything is drawn. */
  afterReading?: () => Promise<unknown>;
};

export type Persistor = {
  /** Settles when the stored state is in the store, or when there is none to be had. Never fails. */
  rehydrated: Promise<void>;
  isRehydrated: () => boolean;
  /** Calls back when `isRehydrated` turns true. */
  subscribe: (listener: () => void) => () => void;
  /** Writes at once what has changed. */
  flush: () => Promise<void>;
};

const only = (state: object): Slices => {
  const slices = state as Partial<Slices>;
  return Object.fromEntries(KEPT.flatMap((name) => (slices[name] ? [[name, slices[name]]] : [])));
};

const differ = (one: Slices, other: Slices) => KEPT.some((name) => one[name] !== other[name]);

/** Keeps four slices of the store over restarts. Nothing is written before they have been read. */
export function createPersistor({ store, afterReading, ...places }: Options): Persistor {
  const entry = storedEntry(places);
  const listeners = new Set<() => void>();
  let isRehydrated = false;
  let seen: Slices = {};
  let saved: Slices = {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  let saving = Promise.resolve();

  async function save() {
    const slices = only(store.getState());
    if (!differ(slices, saved)) return;
    await entry.save(slices);
    saved = slices;
  }

  function flushIn(time: number) {
    timer ??= setTimeout(flush, time);
  }

  function flush() {
    clearTimeout(timer);
    timer = undefined;
    saving = saving.then(save).catch(() => flushIn(PAUSE_AFTER_FAILURE));
    return saving;
  }

  function noteChange() {
    const before = seen;
    seen = only(store.getState());
    if (seen.auth !== before.auth || seen.app !== before.app) flush();
    else if (differ(seen, before)) flushIn(GATHERING);
  }

  async function start() {
    store.dispatch(rehydrated(only(await entry.load())));
    await afterReading?.().catch(console.warn);
    isRehydrated = true;
    store.subscribe(noteChange);
    noteChange();
    for (const listener of listeners) listener();
  }

  return {
    rehydrated: start(),
    isRehydrated: () => isRehydrated,
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    flush: () => (isRehydrated ? flush() : Promise.resolve()),
  };
}
