import { globSync, readFileSync } from 'node:fs';
import type { OS } from './nodes.ts';

// What a real phone would find in the app. The native sources of the packages tell, and of our own modules.

const SOURCES: Record<OS, string> = {
  android: 'android/**/*.{kt,java}',
  ios: '{ios,apple}/**/*.{m,mm,swift}',
};
const NAME = /"(\w+)"|(?:RCT_EXPORT_MODULE(?:_NO_LOAD)?\(|@implementation (?:RCT)?)(\w+)/g;

const REACT_NATIVE = 'node_modules/react-native/src/private/**/Native*.js';
const ASKED = /TurboModuleRegistry\.get(?:Enforcing)?<\w+>\(\s*'(\w+)'/g;

/** React Native's scripts name all of its modules, whichever system has them; Expo's workshop app is in no store's app. */
const ELSEWHERE: Record<OS, string[]> = {
  android: ['AccessibilityManager', 'ActionSheetManager', 'AlertManager', 'KeyboardObserver', 'LinkingManager'],
  ios: ['AccessibilityInfo', 'DialogManagerAndroid', 'IntentAndroid', 'PermissionsAndroid', 'ToastAndroid'],
};
const NOWHERE = ['ExpoGo', 'NativeModulesProxy', 'NativeUnimoduleProxy'];

/** Read once in each process. */
const once = <Found>(read: (os: OS) => Found) => {
  const found: Partial<Record<OS, Found>> = {};
  return (os: OS) => {
    found[os] ??= read(os);
    return found[os];
  };
};

/** Where each name stands; the file that describes a view counts most. */
const places = once((os) => {
  const found = new Map<string, string>();
  const read = (paths: string[], pattern: RegExp) => {
    for (const path of paths) {
      const text = readFileSync(path, 'utf8');
      const isView = text.includes(' Prop(');
      for (const [, one, two = ''] of text.matchAll(pattern)) {
        const name = one ?? two;
        if (isView || !found.has(name)) found.set(name, path);
      }
    }
  };
  read(globSync(REACT_NATIVE), ASKED);
  read(globSync(['node_modules/*', 'node_modules/@*/*', 'modules/*'].map((place) => `${place}/${SOURCES[os]}`)), NAME);
  return found;
});
const ownWords = once((os) => {
  const texts = globSync(`modules/*/${SOURCES[os]}`).map((path) => readFileSync(path, 'utf8'));
  return new Set(texts.flatMap((text) => text.match(/\w+/g) ?? []));
});

/** Whether a phone of this system has a native module of this name. */
export const isInstalled = (os: OS, name: string) =>
  places(os).has(name) && !ELSEWHERE[os].includes(name) && !NOWHERE.includes(name);

/** Whether the native source of our own modules has this word: the name of a module, or of something in it. */
export const isOurs = (os: OS, word: string) => ownWords(os).has(word);

const WRITES_ONCE = 'modules/tovalen/android/src/main/java/com/mirelund/tovalen/WritesOnce.java';

/**
 * Whether our own module keeps Android's HTTP client from repeating this request: all that isn't asked for by GET, and the
 * one kind of GET that it names.
 */
export function isSentOnce(method: string, url: string) {
  if (!isOurs('android', 'addNetworkInterceptor')) return false;
  const named = readFileSync(WRITES_ONCE, 'utf8').match(/"([a-z-]+)"/)?.[1] ?? '';
  return method !== 'GET' || new URL(url).pathname.split('/').includes(named);
}

/** Which props one of Expo's native views takes, and what it tells. */
export function viewConfig(os: OS, name: string) {
  const path = places(os).get(name);
  const text = path ? readFileSync(path, 'utf8') : '';
  const props = Array.from(text.matchAll(/ Prop\(\s*"(\w+)"/g), ([, prop = '']) => [prop, true]);
  const events = (text.match(/\bon[A-Z]\w+/g) ?? []).map((event) => [
    event.replace('on', 'top'),
    { registrationName: event },
  ]);
  return { validAttributes: Object.fromEntries(props), directEventTypes: Object.fromEntries(events) };
}
