import { globSync, readFileSync } from 'node:fs';
import type { OS } from './nodes.ts';

const PLACES = ['node_modules/*', 'node_modules/@*/*', 'modules/*'];
const SOURCES: Record<OS, string> = {
  android: 'android/**/*.{kt,java}',
  ios: '{ios,apple}/**/*.{m,mm,swift}',
};
const NAME = /"([A-Za-z]\w+)"|(?:RCT_EXPORT_MODULE(?:_NO_LOAD)?\(|@implementation (?:RCT)?)(\w+)/g;

const REACT_NATIVE = 'node_modules/react-native/src/private/**/Native*.js';
const ASKED = /TurboModuleRegistry\.get(?:Enforcing)?<\w+>\(\s*'(\w+)'/g;
/** React Native's scripts name all of its modules, whichever system has them. */
const OTHERS_ONLY: Record<OS, string[]> = {
  android: ['AccessibilityManager', 'ActionSheetManager', 'AlertManager', 'KeyboardObserver', 'LinkingManager'],
  ios: ['AccessibilityInfo', 'DialogManagerAndroid', 'IntentAndroid', 'PermissionsAndroid', 'ToastAndroid'],
};

const namesIn = (paths: string[], pattern: RegExp) =>
  paths.flatMap((path) => Array.from(readFileSync(path, 'utf8').matchAll(pattern), ([, one, two]) => one ?? two));

/** Expo's workshop app, and its older interface: no app of a store has them. */
const NOT_HERE = ['ExpoGo', 'NativeModulesProxy', 'NativeUnimoduleProxy'];

const found = new Map<OS, Set<string | undefined>>();

/** Whether a real phone of this system has a native module of this name: the packages' native sources tell. */
export function isInstalled(os: OS, name: string) {
  const names = found.get(os) ?? read(os);
  found.set(os, names);
  return names.has(name) && !OTHERS_ONLY[os].includes(name) && !NOT_HERE.includes(name);
}

function read(os: OS) {
  const packages = globSync(PLACES.map((place) => `${place}/${SOURCES[os]}`));
  return new Set([...namesIn(packages, NAME), ...namesIn(globSync(REACT_NATIVE), ASKED)]);
}
