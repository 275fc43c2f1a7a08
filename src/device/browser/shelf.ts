/** Things by name that outlive the page: in the browser's database, or in memory where there is none. */
export type Shelf<T> = {
  get(name: string): Promise<T | undefined>;
  set(name: string, thing: T): Promise<void>;
  remove(name: string): Promise<void>;
  entries(): Promise<[string, T][]>;
};

const STORE = 'things';

/**
 * The handlers go on in the same task that made the request. Its events come in a later one, so
 * none can be missed.
 */
const settled = <R>(request: IDBRequest<R>) =>
  new Promise<R>((done, fail) => {
    request.onsuccess = () => done(request.result);
    request.onerror = () => fail(request.error);
  });

function inMemory<T>(): Shelf<T> {
  const things = new Map<string, T>();
  return {
    get: async (name) => things.get(name),
    set: async (name, thing) => void things.set(name, thing),
    remove: async (name) => void things.delete(name),
    entries: async () => [...things],
  };
}

function inDatabase<T>(title: string): Shelf<T> {
  // One connection shared by all calls. It is opened by the first of them, not when the shelf is
  // made.
  let opened: Promise<IDBDatabase> | undefined;
  const open = () => {
    const request = indexedDB.open(title);
    // Without a version number this runs only when the database is new, and ends before the
    // request succeeds, so the store is there for every transaction.
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    return settled(request);
  };
  const store = async (mode: IDBTransactionMode) => {
    opened ??= open();
    // A transaction closes by itself once it has no requests left, so each operation takes a new
    // one.
    return (await opened).transaction(STORE, mode).objectStore(STORE);
  };
  return {
    get: async (name) => settled<T | undefined>((await store('readonly')).get(name)),
    set: async (name, thing) => void (await settled((await store('readwrite')).put(thing, name))),
    remove: async (name) => settled((await store('readwrite')).delete(name)),
    async entries() {
      const all = await store('readonly');
      // Both requests are made before anything is awaited, while the transaction is still active.
      // Both answer in key order, which is why names and things can be paired by index.
      const [names, things] = await Promise.all([settled(all.getAllKeys()), settled<T[]>(all.getAll())]);
      return names.map((name, i) => [String(name), things[i] as T]);
    },
  };
}

export const openShelf = <T>(title: string): Shelf<T> =>
  typeof indexedDB === 'undefined' ? inMemory<T>() : inDatabase<T>(title);
