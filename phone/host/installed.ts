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

const wordsIn = (paths: string[], pattern: RegExp) =>
  paths.flatMap((path) => Array.from(readFileSync(path, 'utf8').matchAll(pattern), ([all, a, b]) => a ?? b ?? all));

/** Read once in each process. */
const lookUp = (read: (os: OS) => string[]) => {
  const found: Partial<Record<OS, Set<string>>> = {};
  return (os: OS, word: string) => {
    found[os] ??= new Set(read(os));
    return found[os].has(word);
  };
};
const isNamed = lookUp((os) => {
  const sources = globSync(
    ['node_modules/*', 'node_modules/@*/*', 'modules/*'].map((place) => `${place}/${SOURCES[os]}`),
  );
  return [...wordsIn(sources, NAME), ...wordsIn(globSync(REACT_NATIVE), ASKED)];
});

/** Whether a phone of this system has a native module of this name. */
export const isInstalled = (os: OS, name: string) =>
  isNamed(os, name) && !ELSEWHERE[os].includes(name) && !NOWHERE.includes(name);

/** Whether the native source of our own modules has this word: the name of a module, or of something in it. */
export const isOurs = lookUp((os) => wordsIn(globSync(`modules/*/${SOURCES[os]}`), /\w+/g));
