/*
 * Plays the native side of React Native: scripts ask get for a module by name and receive an
 * object that answers, records or fails. makeModules gathers plain tables of functions, and build
 * wraps the chosen one in a proxy on first request; after that the same object is handed out.
 * Callbacks are handed to later instead of being run in the call that asked. What scripts do
 * gathers in collections that the caller owns, such as calls, said, errors and storage.
 */
import reactNative from 'react-native/package.json' with { type: 'json' };
import type { Sent } from './client.ts';
import { makeDom } from './dom.ts';
import type { Fabric } from './fabric.ts';
import { isInstalled } from './installed.ts';
import { makeNetworking } from './network.ts';
import type { OS } from './nodes.ts';
import { PICKED } from './person.ts';
import { makePicker } from './picker.ts';
import type { Any, Realm } from './realm.ts';
import type { Time } from './time.ts';
import { makeVendors } from './vendors.ts';

export type Call = { call: string; args: unknown[] };
export type Fault = { kind: string; message: string; stack?: string };
export type Storage = Map<string, string>;

type Table = Record<string, Record<string, Any>>;
type Told = (...values: Any[]) => void;

/** Scripts tell them things, and want no answer. */
const QUIET = [
  'DeviceEventManager',
  'PermissionsAndroid',
  'AlertManager',
  'ActionSheetManager',
  'KeyboardObserver',
  'WebSocketModule',
  'Vibration',
  'ImageLoader',
  'FrameRateLogger',
  'SoundManager',
  'RNSModule',
  'RNSVGRenderableModule',
  'RNSVGSvgViewModule',
];

/**
 * All of these names lead to the one picker below, which resolves at once with PICKED.
 */
const PICKERS = ['RNCMaterialDatePicker', 'RNCMaterialTimePicker', 'RNCDatePicker', 'RNCTimePicker'];

const picker = {
  open: async () => ({ action: 'dateSetAction', timestamp: PICKED, utcOffset: 0 }),
  dismiss: async () => true,
};

type Size = { width: number; height: number };

/** What scripts are told of the screen. */
export function dimensionsOf(os: OS, { width, height }: Size) {
  const pixels = { width, height, scale: 3, fontScale: 1, densityDpi: 480 };
  // Width and height come in points of three pixels each: 390 by 844 becomes 1170 by 2532 here,
  // with the same scale beside it for scripts to divide by.
  const physical = { ...pixels, width: width * 3, height: height * 3 };
  if (os === 'ios') return { window: pixels, screen: pixels };
  return { windowPhysicalPixels: physical, screenPhysicalPixels: physical };
}

type Parts = {
  os: OS;
  realm: Realm;
  time: Time;
  screen: Size;
  insets: object;
  fabric: Fabric;
  later: (run: () => void) => void;
  guard: (run: () => void) => void;
  emit: (event: string, payload: unknown) => void;
  calls: Call[];
  /** What a screen reader has said by itself. */
  said: string[];
  requests: Sent[];
  errors: Fault[];
  storage: Storage;
  /** Modules with files of their own. */
  others: Table;
  link: string | null;
  signInKits: string;
  facebookAccount?: string;
  /**
   * Names of modules whose functions throw when called; getConstants is spared, so reading
   * constants still works.
   */
  broken: string[];
  end: (message: string) => void;
  refused: string[];
};

/** React Native's native modules. One that real phones have and this one lacks is named in `missing`. */
export function makeModules(parts: Parts) {
  const { os, realm, time, screen, insets, fabric, later, emit, calls, said, requests, errors, storage } = parts;
  // Each value passes through realm.own before a script sees it, and does so when the callback
  // runs, not when answer is called.
  const answer = (told: Told, ...values: unknown[]) => later(() => told(...values.map(realm.own)));
  const [major, minor, patch] = reactNative.version.split('.').map(Number);
  const reactNativeVersion = { major, minor, patch, prerelease: null };
  const links = {
    getInitialURL: async () => parts.link,
    canOpenURL: async () => true,
    openURL: async (url: string) => {
      calls.push({ call: 'openURL', args: [url] });
      return true;
    },
  };

  const platforms = {
    android: {
      Version: 35,
      Release: '15',
      Model: 'Pixel',
      Brand: 'google',
      Manufacturer: 'Google',
      Serial: '',
      Fingerprint: '',
      ServerHost: '',
      uiMode: 'normal',
    },
    ios: {
      osVersion: '18.2',
      systemName: 'iOS',
      interfaceIdiom: 'phone',
      forceTouchAvailable: false,
      isMacCatalyst: false,
    },
  };

  const no = (told: Told) => answer(told, false);
  const announceForAccessibility = (text: string) => void said.push(text);
  const known: Table = {
    PlatformConstants: { getConstants: () => ({ isTesting: false, reactNativeVersion, ...platforms[os] }) },
    DeviceInfo: { getConstants: () => ({ Dimensions: dimensionsOf(os, screen), isEdgeToEdge: true }) },
    IntentAndroid: links,
    LinkingManager: links,
    DialogManagerAndroid: {
      getConstants: () => ({
        buttonClicked: 'buttonClicked',
        dismissed: 'dismissed',
        buttonPositive: -1,
        buttonNegative: -2,
        buttonNeutral: -3,
      }),
    },
    ToastAndroid: { getConstants: () => ({ SHORT: 0, LONG: 1, TOP: 0, BOTTOM: 0, CENTER: 0 }) },
    ...Object.fromEntries(PICKERS.map((name) => [name, picker])),
    ...Object.fromEntries(QUIET.map((name) => [name, {}])),
    RNCSafeAreaContext: {
      getConstants: () => ({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...screen } } }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///main.jsbundle' }) },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (told: Told) => answer(told, { app_state: 'active' }),
    },
    Appearance: { getColorScheme: () => 'light', setColorScheme() {} },
    StatusBarManager: { getConstants: () => ({ HEIGHT: 47, DEFAULT_BACKGROUND_COLOR: 0 }) },
    I18nManager: {
      getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_GB' }),
    },
    AccessibilityInfo: {
      announceForAccessibility,
      isReduceMotionEnabled: no,
      isTouchExplorationEnabled: no,
      isAccessibilityServiceEnabled: no,
    },
    AccessibilityManager: {
      announceForAccessibility,
      getCurrentReduceMotionState: no,
      getCurrentVoiceOverState: no,
      getCurrentPrefersCrossFadeTransitionsState: no,
    },
    ExceptionsManager: {
      reportException: ({ isFatal, originalMessage, message, stack }: Any) =>
        errors.push({ kind: isFatal ? 'fatal' : 'reported', message: originalMessage ?? message, stack }),
    },
    NativeMicrotasksCxx: { queueMicrotask: (run: () => void) => queueMicrotask(() => parts.guard(run)) },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (run: Told) => answer(run, { didTimeout: false, timeRemaining: () => 50 }),
      cancelIdleCallback() {},
    },
    NativePerformanceCxx: {
      now: time.now,
      timeOrigin: () => 0,
      getEntries: () => [],
      getEntriesByName: () => [],
      getEntriesByType: () => [],
      getEventCounts: () => [],
      getSupportedPerformanceEntryTypes: () => [],
      getReactNativeStartupTiming: () => ({}),
      getSimpleMemoryInfo: () => ({}),
      reportMark() {},
      reportMeasure() {},
      clearMarks() {},
      clearMeasures() {},
    },
    NativeDOMCxx: makeDom(realm, fabric),
    Networking: makeNetworking({ os, time, emit, requests }),
    BlobModule: {
      getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: null }),
      addNetworkingHandler() {},
      addWebSocketHandler() {},
    },
    RNCImageCropPicker: makePicker(parts),
    RNCWebViewModule: { shouldStartLoadWithLockIdentifier: fabric.decide },
    RNCAsyncStorage: {
      // Callbacks take the error first, so null means success. Values are read at the time of the
      // call and keep the order of keys: with only a stored, as x, asking for a and b gives [a, x]
      // and [b, null].
      multiGet: (keys: Iterable<string>, told: Told) =>
        answer(
          told,
          null,
          Array.from(keys, (key) => [key, storage.get(key) ?? null]),
        ),
      // The map changes before the answer is sent, so a read straight after this call already
      // finds the new values. Of duplicate keys the last pair wins.
      multiSet(pairs: Iterable<[string, string]>, told: Told) {
        for (const [key, text] of pairs) storage.set(key, text);
        answer(told, null);
      },
      multiRemove(keys: Iterable<string>, told: Told) {
        for (const key of keys) storage.delete(key);
        answer(told, null);
      },
      getAllKeys: (told: Told) => answer(told, null, [...storage.keys()]),
    },
  };
  // Vendor modules take the place of those with the same name above. The table is kept by itself
  // too, because unknown functions of these modules answer differently in build.
  const vendors: Table = makeVendors({ ...parts, answer });
  Object.assign(known, vendors);
  const missing = new Set<string>();
  const made = new Map<string, Any>();

  function build(name: string) {
    // Null means that the module isn't installed on this platform, which is nothing to report.
    // Undefined means that it is installed but no table answers for it, so its name goes to
    // missing. Scripts get null in both cases. Entries in others skip the isInstalled check.
    const functions = parts.others[name] ?? (isInstalled(os, name) ? known[name] : null);
    if (functions === undefined) missing.add(name);
    if (!functions) return null;
    // The native side fails while it makes the module.
    if (typeof functions === 'function') return functions();
    return new Proxy(realm.object(), {
      get(_, key) {
        // A readable then would make await and Promise.resolve take the module for a promise and
        // call it.
        if (typeof key === 'symbol' || key === 'then') return undefined;
        // This comes before the lookup, so a broken module fails even in functions it has. Reading
        // the function works; the error comes with the call.
        if (parts.broken.includes(name) && key !== 'getConstants')
          return () => {
            throw new Error(`${name}.${key} is broken`);
          };
        if (key in functions) return functions[key] && realm.native(functions[key]);
        if (key === 'getConstants') return () => realm.object();
        // Any other name yields a function that succeeds and leaves a trace in calls, as
        // Vibration.vibrate does with its empty table. Listener bookkeeping stays out of the
        // trace. Vendor modules answer with a promise of null, so that scripts can await or chain
        // it.
        return (...args: unknown[]) => {
          if (!['addListener', 'removeListeners'].includes(key)) calls.push({ call: `${name}.${key}`, args });
          return name in vendors ? realm.own(Promise.resolve(null)) : undefined;
        };
      },
    });
  }
  const get = (name: string) => {
    // Each flag that the native side doesn't know has its first value.
    if (name === 'NativeReactNativeFeatureFlagsCxx') return realm.object();
    // The test is has, not truth, so a null is remembered too and isn't built again. A module
    // whose making throws is not stored, and the next request tries once more.
    if (!made.has(name)) made.set(name, build(name));
    return made.get(name);
  };
  // The set fills as get is called, so read it after the scripts have run.
  return { get, missing };
}
