/*
 * Puts `globalThis.expo` into the scripts' realm, with Expo's own classes and the native modules.
 * The modules are described in two tables, `known` and `built`; `build` makes one from them when
 * the scripts first ask for its name, and `made` keeps it. Events go the other way, from `pushes`
 * or `emit` to a module that is already made. Files, secrets and permissions rest on the `storage`
 * handed in, and what the scripts ask for in vain gathers in `missing`.
 */
import { constants, createHash, createPublicKey, publicEncrypt, randomBytes, randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { makeClient, type Sent } from './client.ts';
import { TRACKING } from './facebook.ts';
import { makeFetch } from './fetch.ts';
import { FILES, makeFiles } from './files.ts';
import { isInstalled, isOurs, viewConfig } from './installed.ts';
import { makeKeyStore } from './keyStore.ts';
import type { Call, Storage } from './modules.ts';
import type { OS } from './nodes.ts';
import { tokenOf } from './person.ts';
import { makePlayers } from './players.ts';
import { makePushes, type Push } from './pushes.ts';
import type { Any, Realm } from './realm.ts';
import type { Time } from './time.ts';

/**
 * A relative path: the process has to run in the project's root.
 */
const CORE = 'node_modules/expo-modules-core/build/polyfill/CoreModule.js';

/** Modules of which the app's scripts only want to know that they are there. */
const QUIET = [
  'ExpoAudio',
  'ExpoVideo',
  'ExpoLinearGradient',
  'ExpoNotificationPresenter',
  'ExpoNotificationScheduler',
  'ExpoPushTokenManager',
  'ExpoNotificationChannelManager',
  'ExpoNotificationChannelGroupManager',
  'ExpoNotificationCategoriesModule',
  'ExpoBadgeModule',
  'ExpoTopicSubscriptionModule',
  'ExpoBackgroundNotificationTasksModule',
  'ExpoCryptoAES',
];
/**
 * ExponentConstants gets these keys with undefined as their value. A key that is there doesn't
 * count as missing when somebody asks for it.
 */
const ONLY_IN_EXPO_GO = ['expoVersion', 'expoRuntimeVersion', 'expoConfig', 'easConfig', 'debugMode'];

/**
 * Both ways to a token give this one: the answer of `TovUtils` and the event of `TovEventEmitter`.
 */
export const PUSH_TOKEN = 'token-of-this-phone';

const granted = async () => ({ status: 'granted', granted: true, canAskAgain: true, expires: 'never' });
const NEVER_ASKED = { status: 'undetermined', granted: false };
const permissions = { getPermissionsAsync: granted, requestPermissionsAsync: granted };

/** Of the orientations that an app may ask for, those on the side; and how long the system takes to turn. */
const LYING = [5, 6, 7];
const TURN = 300;

/**
 * `zone` is a function, as the time zone is asked for anew at each `getCalendars`.
 */
export type App = { buildType: string; signInKits: string; id: string; version: string; build: number; zone(): string };

type Parts = {
  os: OS;
  realm: Realm;
  time: Time;
  app: App;
  requests: Sent[];
  storage: Storage;
  /** Does something in the scripts, when it is their turn. */
  later: (run: () => void) => void;
  turn: (isLying: boolean) => void;
  openLink: (url: string) => void;
  tapped?: Push;
  calls: Call[];
  broken: string[];
  /**
   * Only decides whether ExpoUpdates says that it is enabled. Its check and its fetch answer the
   * same either way: back to the embedded scripts.
   */
  update?: 'taken back';
};

/** `globalThis.expo`: Expo's own classes, and the native modules that the app uses. */
export function makeExpo(parts: Parts) {
  const { os, realm, time, app, requests, storage, later, turn, openLink, tapped, calls, broken, update } = parts;
  // The source is evaluated inside a function, where `export` would be a syntax error.
  const classes = readFileSync(CORE, 'utf8').replace(/^export /gm, '');
  const { EventEmitter, NativeModule, SharedObject, SharedRef } = realm.evaluate(
    `(() => { ${classes}\nreturn { EventEmitter, NativeModule, SharedObject, SharedRef }; })()`,
    'expo-modules-core',
  );
  const files = makeFiles(storage);
  const events: Any[] = [];

  const pushes = makePushes({
    os,
    time,
    openLink,
    tapped,
    // Says whether somebody will hear the event: false if the scripts never asked for the module,
    // or nobody listens. It uses `made`, which is set further down, so no push may come before
    // `makeExpo` has got there.
    emit(name, event, payload) {
      const module = made.get(name);
      if (!module?.listenerCount(event)) return false;
      later(() => module.emit(event, realm.own(payload)));
      return true;
    },
  });
  // The players have an HTTP client of their own, with its own memory of used connections, but it
  // notes its requests in the same list.
  const players = makePlayers({ os, realm, time, send: makeClient(os, time, requests), SharedObject });

  // One table serves both systems, since `build` asks `isInstalled` before it looks here. These
  // are functions and values of our side; `build` passes them through the realm before the scripts
  // get them.
  const known: Record<string, Record<string, unknown>> = {
    ...Object.fromEntries(QUIET.map((name) => [name, {}])),
    ...pushes.modules,
    // Ours: modules/tovalen.
    Environment: {
      BUILD_TYPE: app.buildType,
      SIGN_IN_KITS: app.signInKits,
      APP_ID: app.id,
      APP_VERSION: app.version,
      APP_VERSION_NUMBER: app.build,
    },
    RsaEncryption: {
      // Takes the key as Base64 of its DER form (SPKI). Only short texts fit into one RSA block:
      // with a key of 2048 bits and SHA-256, 256 - 2 * 32 - 2 = 190 bytes. A longer one rejects.
      async encrypt(key: string, text: string) {
        const publicKey = createPublicKey({ key: Buffer.from(key, 'base64'), format: 'der', type: 'spki' });
        const how = { key: publicKey, padding: constants.RSA_PKCS1_OAEP_PADDING, oaepHash: 'sha256' };
        return publicEncrypt(how, Buffer.from(text)).toString('base64');
      },
    },
    TovSmsReader: {},
    TovUpdateManager: { checkUpdate() {} },
    TovUtils: { getDeviceToken: async () => PUSH_TOKEN, isGooglePlayServicesAvailable: async () => true },
    TovEventEmitter: {},
    // Expo's.
    ExpoAppleAuthentication: {
      isAvailableAsync: async () => true,
      requestAsync: async () => ({ user: 'maya', authorizationCode: 'code', identityToken: tokenOf('apple') }),
    },
    ExponentConstants: {
      manifest: {},
      name: 'ExponentConstants',
      executionEnvironment: 'bare',
      appOwnership: null,
      statusBarHeight: 0,
      systemFonts: [],
      sessionId: '1',
      // The crash reporter asks for these, too. Phones have them in the vendor's own app only.
      ...Object.fromEntries(ONLY_IN_EXPO_GO.map((name) => [name, undefined])),
    },
    ExpoCalendar: {
      requestCalendarPermissionsAsync: async () => ({ granted: true, status: 'granted' }),
      getCalendarsAsync: async () => [{ id: '1' }],
      getEventsAsync: async () => events,
      // Android's dialog doesn't tell what became of it. As a task of its own it answers before anybody could save.
      createEventInCalendarAsync: async ({ startNewActivityTask = true, ...event }: Any) => {
        // Android's events are kept only if the caller passes `startNewActivityTask: false`; left
        // out, it counts as true and `getEventsAsync` won't find the event.
        if (os === 'ios' || !startNewActivityTask) events.push(event);
        return { action: os === 'ios' ? 'saved' : 'done' };
      },
    },
    ExpoApplication: {
      applicationId: app.id,
      applicationName: 'Tovalen',
      nativeApplicationVersion: app.version,
      nativeBuildVersion: String(app.build),
    },
    ExpoDevice: {
      isDevice: true,
      brand: os === 'ios' ? 'Apple' : 'google',
      manufacturer: os === 'ios' ? 'Apple' : 'Google',
      modelName: os === 'ios' ? 'iPhone 15' : 'Pixel 8',
      modelId: os === 'ios' ? 'iPhone15,4' : null,
      designName: os === 'ios' ? null : 'shiba',
      productName: os === 'ios' ? null : 'shiba',
      deviceYearClass: 2023,
      totalMemory: 8e9,
      osName: os === 'ios' ? 'iOS' : 'Android',
      osVersion: os === 'ios' ? '18.2' : '15',
      osBuildId: null,
      osInternalBuildId: null,
      osBuildFingerprint: null,
      platformApiLevel: os === 'ios' ? null : 35,
      deviceName: null,
      deviceType: 1,
      supportedCpuArchitectures: null,
    },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: 'en-GB', languageCode: 'en', regionCode: 'GB', textDirection: 'ltr' }],
      getCalendars: () => [{ calendar: 'gregory', timeZone: app.zone(), uses24hourClock: true, firstWeekday: 2 }],
    },
    ExpoCrypto: {
      getRandomValues: (array: Uint8Array) => array.set(randomBytes(array.length)),
      // The length counts bytes, not characters: 16 give a text of 24.
      getRandomBase64String: (length: number) => randomBytes(length).toString('base64'),
      // Node gets the name without its hyphen: "SHA-256" becomes "SHA256".
      digestStringAsync: async (algorithm: string, text: string, options?: { encoding?: 'hex' | 'base64' }) =>
        createHash(algorithm.replace('-', ''))
          .update(text)
          .digest(options?.encoding ?? 'hex'),
      randomUUID,
    },
    ExpoSecureStore: makeKeyStore(os, storage, broken),
    ExponentFileSystem: {
      documentDirectory: 'file:///documents/',
      cacheDirectory: 'file:///cache/',
      bundleDirectory: os === 'ios' ? '/bundle' : 'asset:///',
      // A directory is just one more entry among the files, which is enough for `getInfoAsync` to
      // say that it exists.
      makeDirectoryAsync: async (path: string) => void files.set(path, ''),
      // Goes out by `fetch` itself, so `requests` doesn't show it. The file is written whatever
      // the status, which the caller has to look at.
      async downloadAsync(url: string, path: string) {
        const answer = await time.outside(fetch(url));
        files.set(path, await answer.text());
        return { status: answer.status, uri: path, headers: {}, mimeType: null };
      },
      copyAsync: async ({ from, to }: { from: string; to: string }) => void files.set(to, files.get(from) ?? ''),
      getInfoAsync: async (path: string) => ({ exists: files.has(path), uri: path, isDirectory: false }),
      // Reading fails on a missing path; copying and deleting one go through.
      async readAsStringAsync(path: string) {
        if (!files.has(path)) throw new Error(`File '${path}' is missing`);
        return files.get(path);
      },
      deleteAsync: async (path: string) => void files.delete(path),
    },
    ExpoAsset: { downloadAsync: async (url: string) => url },
    ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
    NotificationsServerRegistrationModule: {
      getRegistrationInfoAsync: async () => null,
      setRegistrationInfoAsync: async () => {},
    },
    ExpoNotificationPermissionsModule: permissions,
    ExpoTrackingTransparency: {
      // Until `requestPermissionsAsync` has put its mark into `storage`, the later spread
      // overrides the granted status. After that it spreads false, which adds nothing.
      getPermissionsAsync: async () => ({ ...(await granted()), ...(!storage.has(TRACKING) && NEVER_ASKED) }),
      async requestPermissionsAsync() {
        storage.set(TRACKING, 'granted');
        return granted();
      },
    },
    ExpoScreenOrientation: {
      // The promise is settled before the screen turns, which happens 300 ms later. Any lock that
      // isn't in `LYING` turns it upright.
      lockAsync: async (lock: number) => void time.plan(() => turn(LYING.includes(lock)), TURN),
      supportsOrientationLockAsync: async () => true,
      getOrientationAsync: async () => 1,
    },
    ExpoUpdates: {
      isEnabled: Boolean(update),
      setExtraParamAsync: async () => {},
      checkForUpdateAsync: async () => ({ isAvailable: false, isRollBackToEmbedded: true }),
      async fetchUpdateAsync() {
        calls.push({ call: 'ExpoUpdates.fetchUpdateAsync', args: [] });
        return { isNew: false, isRollBackToEmbedded: true };
      },
      updateId: '',
      createdAt: null,
      commitTime: null,
      manifestString: '{}',
      shouldDeferToNativeForAPIMethodAvailabilityInDevelopment: false,
      isEmergencyLaunch: false,
      emergencyLaunchReason: null,
      launchDuration: null,
      manifest: null,
      channel: '',
      runtimeVersion: '',
      checkAutomatically: 'NEVER',
      initialContext: {},
      isEmbeddedLaunch: true,
      isUsingEmbeddedAssets: true,
      localAssets: {},
    },
    ExpoSplashScreen: {
      hide() {},
      hideAsync: async () => {},
      preventAutoHideAsync: async () => true,
      internalMaybeHideAsync: async () => {},
      internalPreventAutoHideAsync: async () => true,
      setOptions() {},
    },
    ExpoSystemUI: { setBackgroundColorAsync: async () => {} },
    ExpoStoreReview: { isAvailableAsync: async () => true, requestReview: async () => {} },
  };
  /** Their parts are classes of the scripts' own engine. */
  const built: Record<string, () => object> = {
    ExpoFetchModule: () => makeFetch({ os, realm, time, SharedObject, requests }),
    ExpoAudio: () => ({
      AudioPlayer: players.classes.AudioPlayer,
      setAudioModeAsync: realm.native(players.setAudioModeAsync),
    }),
    ExpoVideo: () => ({ VideoPlayer: players.classes.VideoPlayer }),
    // Works on the same `files` as ExponentFileSystem: what is written through one is found
    // through the other.
    FileSystem: () => realm.evaluate(FILES)(SharedObject, files, realm.global.TextEncoder),
    TovEventEmitter: () => ({
      // Expo's emitter calls this when an event gets its first listener. The token is planned
      // rather than sent from within that call. It stands here and not in `known` because what is
      // built goes onto the module as it is, without the check against the native source; `this`
      // is the module, so an arrow function wouldn't do.
      startObserving(this: Any, event: string) {
        time.plan(() => this.emit(event, { apnToken: PUSH_TOKEN }));
      },
    }),
  };
  // Holds whole modules, as "Name", and single members, as "Name.key". It is handed out at once
  // and goes on filling while the scripts run.
  const missing = new Set<string>();
  const made = new Map<string, Any>();

  // There are three outcomes. A module that this system doesn't have is undefined, as on a phone.
  // One that is installed but in neither table is undefined too, and noted in `missing`. Any other
  // becomes a native module behind a proxy. The empty object stands for modules that are only in
  // `built`.
  function build(name: string) {
    if (!isInstalled(os, name)) return undefined;
    const parts = known[name] ?? (built[name] && {});
    if (!parts) missing.add(name);
    if (!parts) return undefined;
    const module = Object.assign(new NativeModule(), built[name]?.());
    // Our own modules have what their native source has, and no more.
    const isThere = (key: string) => !isOurs(os, name) || isOurs(os, key);
    // Comes after `built`, so on a shared key the value from `known` wins. In our own modules, a
    // key that this system's native source lacks is left out.
    for (const [key, value] of Object.entries(parts).filter(([key]) => isThere(key)))
      module[key] = typeof value === 'function' ? realm.native(value as () => unknown) : realm.own(value);
    return new Proxy(module, {
      get(target, key) {
        // A promise that is resolved with a module asks it for `then`; that and the engine's
        // symbols are no gaps, so they aren't noted.
        if (key in target || typeof key === 'symbol' || key === 'then') return target[key];
        // Native classes are extended by the packages' scripts.
        if (/^[A-Z]/.test(key)) {
          // The class is kept on the module, so that each later asking gets the same one and
          // `instanceof` holds.
          target[key] = realm.evaluate('(Base) => class extends Base {}')(SharedObject);
          return target[key];
        }
        // A key that our native source doesn't have is undefined on phones as well, so only the
        // others are noted.
        if (isThere(key)) missing.add(`${name}.${key}`);
        return undefined;
      },
    });
  }
  const modules = new Proxy(realm.object(), {
    get(_, name) {
      if (typeof name === 'symbol') return undefined;
      // Asks `has` and not the value: a module that turned out undefined is remembered, too, and
      // isn't built again.
      if (!made.has(name)) made.set(name, build(name));
      return made.get(name);
    },
  });
  realm.global.expo = realm.object(
    Object.entries({
      EventEmitter,
      NativeModule,
      SharedObject,
      SharedRef,
      modules,
      uuidv4: randomUUID,
      getViewConfig: (name: string) => realm.own(viewConfig(os, name)),
      installOnUIRuntime() {},
      isRunningOnQuest: false,
    }),
  );
  /** Tells those who listen to one of our own modules, by a name that its native source has. */
  const emit = (name: string, event: string, payload: unknown) =>
    isOurs(os, event) && made.get(name)?.emit(event, realm.own(payload));
  return { missing, emit, pushes, players };
}
