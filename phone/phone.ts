import { readFileSync } from 'node:fs';
import type { navArgsTo } from '../src/routes/place.ts';
import { makeAnimated } from './host/animated.ts';
import type { Sent } from './host/client.ts';
import { makeExpo } from './host/expo.ts';
import { makeFabric } from './host/fabric.ts';
import { makeGestures } from './host/gestures.ts';
import { makeHand } from './host/hand.ts';
import { type Call, dimensionsOf, type Fault, makeModules, type Storage } from './host/modules.ts';
import type { OS } from './host/nodes.ts';
import { pageOf } from './host/picture.ts';
import { linkIn, type Push } from './host/pushes.ts';
import { makeReader } from './host/reader.ts';
import { type Any, makeRealm } from './host/realm.ts';
import { makeReanimated } from './host/reanimated.ts';
import { makeTime } from './host/time.ts';
import { makeWorklets } from './host/worklets.ts';
import { makeZone } from './host/zone.ts';

const SIZE = { width: 390, height: 844 };
/** What the camera and the home bar take of the screen; and the same on the phone's side, where Android's bar stays at the end. */
const STANDING = { top: 47, right: 0, bottom: 34, left: 0 };
const LYING = {
  android: { top: 0, right: 34, bottom: 0, left: 47 },
  ios: { top: 0, right: 47, bottom: 21, left: 47 },
};
const KEYBOARD = 300;
const FRAME = 16;

export type Phone = ReturnType<typeof startPhone>;

export type PhoneOptions = {
  /** What runs: the whole app in one text. */
  script: string;
  os: OS;
  /** The moment at which the app is opened. */
  now: Date;
  /** What an earlier start has left on the phone. */
  storage?: Storage;
  /** The link that opens the app. */
  link?: string;
  /** The push that opens the app, as `push` gave it before. */
  tapped?: Push;
  buildType?: 'DEBUG' | 'NIGHTLY' | 'PRODUCTION';
  /** The vendors whose keys the build has: both if left out, "" for none. */
  signInKits?: string;
  /** Who signs in by Facebook: maya@example.com if left out. */
  facebookAccount?: string;
  zone?: string;
  /** It is held sideways: an iPhone then starts the app on its side, and turns it upright when the app asks for that. */
  sideways?: boolean;
  /** Native modules that throw at each call, native views that can't be made, and keys that can't be used any more. */
  broken?: string[];
  /** What the person doesn't let the app use: "camera", "gallery". */
  refused?: string[];
  /** What the app's address for newer scripts says: that the last one was taken back. Else it has no such address. */
  update?: 'taken back';
  size?: typeof SIZE;
  /** Called whenever the screen has changed. */
  drawn?: () => void;
};

/** Opens the app on a phone that is played in Node: its real scripts, with a small native side of ours beneath them. */
export function startPhone({
  script,
  os,
  now,
  storage = new Map(),
  link,
  buildType = 'DEBUG',
  signInKits = 'google facebook',
  size = SIZE,
  ...more
}: PhoneOptions) {
  const errors: Fault[] = [];
  const calls: Call[] = [];
  const said: string[] = [];
  const requests: Sent[] = [];
  const logs: string[] = [];
  const time = makeTime();
  const clock = () => now.getTime() + Math.floor(time.now());
  const rn = makeRealm('RN', clock);
  const ui = makeRealm('UI', clock);
  const zone = makeZone(rn, more.zone);
  const held = (isLying: boolean) =>
    isLying
      ? { screen: { width: size.height, height: size.width }, insets: LYING[os] }
      : { screen: size, insets: STANDING };
  const start = held(os === 'ios' && Boolean(more.sideways));
  const screen = { ...start.screen };
  const insets = { ...start.insets };
  let isOn = true;

  /** Runs a piece of script; what it throws ends in the app's own handler of errors, as on a phone. */
  function guard<Args extends unknown[]>(run: (...args: Args) => unknown, ...args: Args) {
    if (!isOn) return;
    try {
      run(...args);
    } catch (error) {
      const handler = rn.global.ErrorUtils;
      if (handler) handler.reportFatalError(error);
      else errors.push({ kind: 'fatal', message: String(error), stack: (error as Any)?.stack });
    }
  }
  const end = (message: string) => void errors.push({ kind: 'the app ends', message });
  const later = (run: () => void) => void time.plan(() => guard(run));
  const onUI = (run: () => void) =>
    void time.plan(() => {
      try {
        if (isOn) run();
      } catch (error) {
        errors.push({ kind: 'on the UI thread', message: String(error), stack: (error as Any)?.stack });
      }
    });

  const callable = new Map<string, () => Any>();
  const call = (module: string, method: string, ...args: unknown[]) =>
    later(() =>
      callable
        .get(module)?.()
        [method](...args.map(rn.own)),
    );
  const emit = (event: string, payload?: unknown) => call('RCTDeviceEventEmitter', 'emit', event, payload);

  let hasKeys = false;
  const keys = () => (hasKeys ? { x: 0, y: screen.height - KEYBOARD, width: screen.width, height: KEYBOARD } : null);
  function keyboard(isUp: boolean) {
    hasKeys = isUp;
    const height = isUp ? KEYBOARD : 0;
    const place = { screenX: 0, screenY: screen.height - height, width: screen.width, height };
    const event = { endCoordinates: place, startCoordinates: place, duration: 250, easing: 'keyboard' };
    for (const when of os === 'ios' ? ['Will', 'Did'] : ['Did'])
      emit(`keyboard${when}${isUp ? 'Show' : 'Hide'}`, { ...event, isEventFromThisApp: true });
  }

  const fabric = makeFabric({
    realm: rn,
    os,
    screen,
    insets,
    time,
    broken: more.broken ?? [],
    later,
    end,
    keyboard,
    heard(...event) {
      animated.hear(...event);
      onUI(() => reanimated.hear(...event));
    },
    mounted() {
      animated.refresh();
      reader.listen();
      more.drawn?.();
    },
  });
  const frame = (run: () => void) => time.plan(run, FRAME);
  const reader = makeReader({ os, screen, views: fabric, said });
  const worklets = makeWorklets({ rn, ui, now: time.now, onRN: later, onUI, frame });
  const reanimated = makeReanimated({ rn, ui, fabric, now: time.now });
  const animated = makeAnimated({ time, move: fabric.move, later, emit });
  const gestures = makeGestures({ fabric, time, emit });
  const modules = makeModules({
    os,
    realm: rn,
    time,
    screen,
    insets,
    fabric,
    later,
    guard,
    emit,
    calls,
    said,
    requests,
    errors,
    storage,
    others: {
      WorkletsModule: worklets,
      ReanimatedModule: reanimated.module,
      NativeAnimatedModule: animated.module,
      NativeAnimatedTurboModule: animated.module,
      RNGestureHandlerModule: gestures.module,
    },
    link: link ?? linkIn(os, more.tapped) ?? null,
    signInKits,
    facebookAccount: more.facebookAccount,
    broken: more.broken ?? [],
    refused: more.refused ?? [],
    end,
  });

  /** At least a millisecond: what sets itself anew without end must not hold the phone's time. */
  const timer = (run: () => void, delay: number) => time.plan(run, Math.max(1, delay || 0));
  const cancel = (id: number) => time.cancel(id);
  const intervals = new Map<number, number>();
  const { manager } = fabric;
  Object.assign(rn.global, {
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: () => Any) => void callable.set(name, get),
    __turboModuleProxy: modules.get,
    nativeModuleProxy: new Proxy(rn.object(), {
      get: (_, name) => (typeof name === 'symbol' ? undefined : modules.get(name)),
    }),
    nativeFabricUIManager: rn.object(
      Object.entries(manager).map(([key, value]) => [key, typeof value === 'function' ? rn.native(value) : value]),
    ),
    nativePerformanceNow: time.now,
    nativeLoggingHook(text: string, level: number) {
      logs.push(text);
      if (level >= 3) errors.push({ kind: 'console.error', message: text });
    },
    HermesInternal: rn.object([
      ['hasPromise', () => true],
      ['getRuntimeProperties', () => rn.own({ 'OSS Release Version': 'node' })],
      ['enablePromiseRejectionTracker', () => {}],
    ]),
    setTimeout: (run: () => void, delay: number, ...args: []) => timer(() => guard(run, ...args), delay),
    clearTimeout: cancel,
    setInterval(run: () => void, delay: number, ...args: []) {
      const next = () => timer(step, delay);
      const step = () => {
        intervals.set(id, next());
        guard(run, ...args);
      };
      const id = next();
      intervals.set(id, id);
      return id;
    },
    clearInterval(id: number) {
      cancel(intervals.get(id) ?? id);
      intervals.delete(id);
    },
    requestAnimationFrame: (run: (at: number) => void) => frame(() => guard(run, time.now())),
    cancelAnimationFrame: cancel,
    RN$LegacyInterop_UIManager_getConstants: () => rn.object(),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    __nativeComponentRegistry__hasComponent: () => true,
  });
  const { android, version } = JSON.parse(readFileSync('app.json', 'utf8')).expo;
  const app = {
    buildType,
    signInKits,
    id: android.package,
    version,
    build: android.versionCode,
    zone: zone.name,
  };
  function turn(isLying: boolean) {
    const next = held(isLying);
    if (next.screen.width === screen.width) return;
    Object.assign(screen, next.screen);
    Object.assign(insets, next.insets);
    fabric.turned();
    emit('didUpdateDimensions', dimensionsOf(os, screen));
  }
  const openLink = (url: string) => emit('url', { url });
  const { broken = [], update, tapped } = more;
  const expo = makeExpo({
    os,
    realm: rn,
    time,
    app,
    requests,
    storage,
    later,
    turn,
    openLink,
    tapped,
    calls,
    broken,
    update,
  });

  guard(() => rn.evaluate(script, `${os}.js`));
  call('AppRegistry', 'runApplication', 'main', { rootTag: 1, initialProps: {}, fabric: true });

  /** The app's navigation, to which React's own record of any view leads up. */
  function navigation() {
    let fiber = fabric.drawn().at(-1)?.node.family.handle as Any;
    while (fiber && !fiber.ref?.isReady) fiber = fiber.return;
    return fiber.ref;
  }
  let home: { state: unknown; key: string } | undefined;
  const hand = makeHand({ os, fabric, keys, gestures, time });
  /** The way back that each system has: a key, or a finger from the left edge. `atOnce`, what still moves may take it. */
  async function back({ atOnce = false } = {}) {
    if (!atOnce) await hand.rest();
    if (os === 'ios') return hand.drag({ x: 10, y: screen.height / 2 }, 300, 0);
    // The key first takes the keyboard away.
    if (hasKeys) keyboard(false);
    else emit('hardwareBackPress');
    return time.settle();
  }
  /** Android hands a message with a code to the app; an iPhone offers the code to a field that wants one, and it is taken. */
  async function sms(text: string) {
    if (os === 'android') later(() => expo.emit('TovSmsReader', 'smsReceived', { text }));
    else if (fabric.focused()?.props.textContentType === 'oneTimeCode') await hand.type(text.match(/\d{4}/)?.[0] ?? '');
    return time.settle();
  }
  let isAway = false;
  const background = () => {
    isAway = true;
    expo.players.turn(false);
    emit('appStateDidChange', { app_state: 'background' });
  };
  const foreground = () => {
    isAway = false;
    expo.players.turn(true);
    emit('appStateDidChange', { app_state: 'active' });
  };
  return {
    ...hand,
    back,
    sms,
    os,
    /** Where a screen reader stops on this screen, one after the other. */
    stops: reader.stops,
    /** What it has said by itself. */
    said,
    /** Its size: a phone may lie on its side. */
    screen,
    /** Lets so many milliseconds pass. */
    pass: time.pass,
    /** The screen as a person sees it, as a page for the browser. */
    page: () => pageOf(fabric.windows(), screen, keys()),
    /** The system hands this link to the running app. */
    openLink,
    /**
     * Opens routes over the home, one above the other, past all ways to them: `navArgsTo` has what to say. False where the
     * home can't be had: the screen before asks first, or something else opened after it.
     */
    async show(...routes: ReturnType<typeof navArgsTo>[]) {
      const container = navigation();
      home ??= { state: container.getRootState(), key: container.getCurrentRoute().key };
      guard(() => container.resetRoot(home?.state));
      await time.pass(500);
      if (container.getCurrentRoute().key !== home.key) return false;
      for (const args of routes) guard(() => container.navigate(...args.map(rn.own)));
      return true;
    },
    /** The phone is in another time zone now. */
    fly: zone.fly,
    background,
    foreground,
    /** A push with this link arrives: undefined if the phone doesn't show it, else what `tap` and `open` take. */
    push: (url: string) => expo.pushes.arrive(url, !isAway),
    /** A person taps a push, whatever is on the screen. */
    async tap(push: Push) {
      if (isAway) foreground();
      expo.pushes.tap(push);
      await time.settle();
    },
    playing: expo.players.playing,
    errors,
    calls,
    requests,
    logs,
    /** What scripts asked for and this phone doesn't have. */
    missing: () => [...modules.missing, ...expo.missing],
    stop() {
      isOn = false;
      time.stop();
    },
  };
}
