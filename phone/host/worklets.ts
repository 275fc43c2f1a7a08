/*
 * Builds the object through which the scripts of two engines pack values, share them and hand each
 * other work. Packing leaves a plain script object with its Crossing in `behind`; unpacking calls
 * `to` with the engine that is to have the value. As both engines' proxies use the same `behind`,
 * what one packs the other can unpack. `makeWorklets` equips the ui engine at once, but rn only
 * when `installTurboModule` is called. The unpacker functions that `to` calls must already be
 * among the target engine's globals.
 */
import { type Any, natives, type Realm } from './realm.ts';

// The native half of react-native-worklets: two engines, and what can cross between them. Its Common/cpp says how.

/** What lies behind an object that scripts hold: their "native state". */
export const behind = new WeakMap<object, Any>();

/** A value on its way: it is made anew in the engine that it comes to. */
type Crossing = { to: (realm: Realm) => Any };

/**
 * Keeps one result for each engine, so unpacking twice in ui gives the same object, while rn has
 * its own. `has` is asked rather than `get`, so a result of undefined is kept too. If `make`
 * throws, nothing is kept and the next call tries again.
 */
const once = (make: (realm: Realm) => Any) => {
  const kept = new Map<Realm, Any>();
  return (realm: Realm) => {
    if (!kept.has(realm)) kept.set(realm, make(realm));
    return kept.get(realm);
  };
};

const itemsIn = (list: Iterable<object>): Crossing[] => Array.from(list, (value) => behind.get(value));
/**
 * Fields are read when the value is packed, so a key added to the object later doesn't travel.
 */
const fieldsIn = (object: Record<string, object>) =>
  Object.entries(object).map(([key, value]) => [key, behind.get(value) as Crossing] as const);

type Threads = { rn: Realm; ui: Realm; onRN: (run: () => void) => void; onUI: (run: () => void) => void };
type Parts = Threads & { now: () => number; frame: (run: () => void) => void };

/**
 * Marks a new object of the realm, or the one given, as when a function's proxy must itself stay
 * packed.
 */
const put = (realm: Realm, item: Any, object = realm.object()) => {
  object.__serializableRef = true;
  behind.set(object, item);
  return object;
};

/** What packs values: the scripts call the one that fits. */
function packing(realm: Realm, ui: Realm) {
  const scalar = (value: Any) => put(realm, { to: () => value });
  const array = (list: Iterable<object>) => {
    const items = itemsIn(list);
    return put(realm, { to: (other: Realm) => other.array(items.map((item) => item.to(other))) });
  };
  // A kept object is made once for each engine; any other is made anew at each unpacking. Native
  // state behind `source` goes over to each copy.
  const object = (value: Record<string, object>, isKept: boolean, source?: object) => {
    const fields = fieldsIn(value);
    const state = source && behind.get(source);
    const to = (other: Realm) => {
      const made = other.object(fields.map(([key, item]) => [key, item.to(other)]));
      if (state) behind.set(made, state);
      return made;
    };
    return put(realm, { to: isKept ? once(to) : to });
  };
  // Takes the constructor from the target engine's globals, so that `instanceof` holds for the
  // scripts there.
  const built = (name: string, args: (other: Realm) => unknown[]) =>
    put(realm, { to: (other: Realm) => new other.global[name](...args(other)) });

  return {
    createSerializableString: scalar,
    createSerializableNumber: scalar,
    createSerializableBoolean: scalar,
    createSerializableBigInt: scalar,
    createSerializableUndefined: () => scalar(undefined),
    createSerializableNull: () => scalar(null),
    createSerializableHostObject: scalar,
    createSerializableTurboModuleLike: (_: unknown, prototype: Any) => scalar(prototype),
    createSerializableArray: array,
    createSerializableObject: object,
    createSerializableLEGACY: (value: Record<string, object>, source?: object) => object(value, false, source),
    // Keys and values pair by index: keys a, b with the single value x give [a, x] and [b,
    // undefined].
    createSerializableMap(keys: object[], values: object[]) {
      const [from, to] = [itemsIn(keys), itemsIn(values)];
      const pairs = (other: Realm) => from.map((key, i) => other.array([key.to(other), to[i]?.to(other)]));
      return built('Map', (other) => [other.array(pairs(other))]);
    },
    createSerializableSet(values: object[]) {
      const items = itemsIn(values);
      return built('Set', (other) => [other.array(items.map((item) => item.to(other)))]);
    },
    createSerializableRegExp: (source: string, flags: string) => built('RegExp', () => [source, flags]),
    createSerializableError: (name: string, message: string, stack: string) =>
      put(realm, { to: (other: Realm) => Object.assign(new other.global.Error(message), { name, stack }) }),
    createSerializableWorklet(value: Record<string, object>) {
      const fields = fieldsIn(value);
      return put(realm, {
        to: once((other) =>
          other.global.__valueUnpacker(other.object(fields.map(([key, item]) => [key, item.to(other)]))),
        ),
      });
    },
    // At home the function comes back as itself. Elsewhere it becomes a proxy with the same item
    // behind it, so sending that proxy back yields `run` again.
    createSerializableNonWorkletFunction(run: () => unknown, name: string) {
      if (natives.has(run)) return scalar(run);
      const item: Crossing = {
        to: (other) => (other === realm ? run : put(other, item, other.global.__remoteFunctionUnpacker(name))),
      };
      return put(realm, item);
    },
    // The host lives in ui and is made there once, at its first unpacking. Any other engine gets a
    // guest that carries the same item, and so leads to that one host. Decorators may be missing,
    // hence the `?.`.
    createShareable(host: unknown, initial: object, _: unknown, decorateHost: object, decorateGuest: object) {
      const [first, hostDecorator, guestDecorator] = itemsIn([initial, decorateHost, decorateGuest]);
      const hosted = once(() => ui.global.__shareableHostUnpacker(first?.to(ui), hostDecorator?.to(ui)));
      const item: Crossing = {
        to: (other) =>
          other === ui
            ? hosted(ui)
            : other.global.__shareableGuestUnpacker(host, put(other, item), guestDecorator?.to(other)),
      };
      return put(realm, item);
    },
    createCustomSerializable(data: object, id: number) {
      const item = behind.get(data);
      return put(realm, { to: (other: Realm) => other.global.__customSerializableUnpacker(item.to(other), id) });
    },
    // Unpacks all three functions into ui, whichever engine registers them.
    registerCustomSerializable(determine: object, pack: object, unpack: object, id: number) {
      const [a, b, c] = itemsIn([determine, pack, unpack]);
      ui.global.__customSerializationRegistry[id] = { determine: a?.to(ui), pack: b?.to(ui), unpack: c?.to(ui) };
    },
  };
}

/** Values that both engines read and write at once. */
function sharing(realm: Realm) {
  const read = (ref: object) => {
    const { isFixed, value } = behind.get(ref);
    return isFixed ? value : value.to(realm);
  };
  const write = (ref: object, value: Any) => {
    const item = behind.get(ref);
    item.value = item.isFixed ? value : behind.get(value);
  };
  return {
    // `item` refers to itself: each engine's ref has this very object behind it, so a write
    // through one is what the other reads next.
    createSynchronizable(value: Any, isFixed: boolean) {
      const item = {
        isFixed,
        value: isFixed ? value : behind.get(value),
        to: (other: Realm): Any => other.global.__synchronizableUnpacker(put(other, item), isFixed),
      };
      return put(realm, item);
    },
    synchronizableGetDirty: read,
    synchronizableGetBlocking: read,
    synchronizableSetDirty: write,
    synchronizableSetBlocking: write,
    synchronizableLock() {},
    synchronizableUnlock() {},
  };
}

/** Work that one engine has for the other. */
function handing(realm: Realm, { rn, ui, onRN, onUI }: Threads) {
  // Runs the worklet in ui at once, without queueing through `onUI`. It must return a packed
  // value, as its result is looked up in `behind` and then made in the calling engine.
  const runNow = (worklet: object) => behind.get(behind.get(worklet).to(ui)()).to(realm);
  return {
    scheduleOnRN(run: object, args?: object) {
      // Looks up what is packed now, but unpacks it only in rn's turn. Without `args` the job is
      // called with no arguments.
      const [job, list] = [behind.get(run), args && behind.get(args)];
      onRN(() => job.to(rn)(...(list ? list.to(rn) : [])));
    },
    scheduleOnUI(worklets: object, args: object) {
      const [jobs, lists] = [behind.get(worklets), behind.get(args)];
      onUI(() => {
        const all = lists.to(ui);
        // Jobs and argument lists pair by index: jobs f, g with lists [1], [2, 3] run f(1), then
        // g(2, 3). Each job needs a list, even an empty one.
        jobs.to(ui).forEach((job: (...args: Any[]) => void, i: number) => void job(...all[i]));
      });
    },
    scheduleOnRuntimeWithId(_: unknown, worklet: object) {
      const job = behind.get(worklet);
      onUI(() => job.to(ui)());
    },
    runOnUISync: runNow,
    runOnRuntimeSyncWithId: (_: unknown, worklet: object) => runNow(worklet),
    handlePromise(settle: object, value: object) {
      const [job, result] = [behind.get(settle), behind.get(value)];
      onRN(() => job.to(rn)(result.to(rn)));
    },
  };
}

export function makeWorklets({ now, frame, ...threads }: Parts) {
  const { rn, ui, onUI } = threads;
  const proxyOf = (realm: Realm) =>
    realm.object(
      Object.entries({
        ...packing(realm, ui),
        ...sharing(realm),
        ...handing(realm, threads),
        getStaticFeatureFlag: () => false,
        setDynamicFeatureFlag() {},
        getCurrentThreadId: () => realm.name,
        getUIRuntimeHolder: () => realm.object(),
        getUISchedulerHolder: () => realm.object(),
        /** Each has three texts: its code, where it comes from, and its map. */
        loadUnpackersWithCode(...texts: string[]) {
          // Steps by three to take only the code of each unpacker; six texts mean the ones at 0
          // and 3 are run.
          for (let i = 0; i < texts.length; i += 3) ui.evaluate(texts[i] ?? '')();
        },
      }),
    );
  const onUIRuntime = proxyOf(ui);
  const types = ['String', 'Number', 'Boolean', 'BigInt', 'Undefined', 'Null', 'Array', 'Object', 'Worklet'];
  Object.assign(ui.global, {
    __RUNTIME_KIND: 2,
    __RUNTIME_NAME: 'UI',
    _WORKLET: true,
    __DEV__: false,
    __workletsModuleProxy: onUIRuntime,
    _toString: String,
    _log: console.log,
    _beginSection() {},
    _endSection() {},
    ...Object.fromEntries(
      [...types, 'HostObject'].map((type) => [`_createSerializable${type}`, onUIRuntime[`createSerializable${type}`]]),
    ),
    // Makes a second ref to the same item, so both go on sharing one value.
    _createSerializableSynchronizable: (value: object) => put(ui, behind.get(value)),
    performance: ui.object([['now', now]]),
    HermesInternal: ui.object([['enqueueJob', (job: () => void) => queueMicrotask(job)]]),
    __drainMicrotasks() {},
    // Reads the time when the callback runs in ui, not when the frame was asked for.
    __nativeRequestAnimationFrame: (run: (time: number) => void) => frame(() => onUI(() => run(now()))),
  });

  return {
    installTurboModule() {
      const about = { __RUNTIME_KIND: 1, __RUNTIME_NAME: 'RN', _WORKLET: false };
      Object.assign(rn.global, { __workletsModuleProxy: proxyOf(rn), ...about });
      return true;
    },
    start: () => true,
  };
}
