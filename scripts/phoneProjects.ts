/*
 * Generates the native projects of each build type in a temporary folder and searches their text
 * for lines that the app depends on. Two checks that don't depend on the build type come first:
 * the names in firebase.json and the modules linked for iPhones. Then the build types take turns
 * in the one folder, which links to the sources here; for each, the settings that a later bundling
 * would find are compared with those the projects were written with. Faults are gathered as texts,
 * and the first stage or build type that has some ends the check with an error.
 */
import { copyFileSync, globSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { QUIET } from './builds.ts';
import { PlainError } from './plain.ts';
import { BUILDS, type Build, settingsText } from './settings.ts';
import { tool } from './tool.ts';

/**
 * Linked into the temporary folder, not copied; the names are resolved against the working
 * directory, which has to be the root of the repository.
 */
const SOURCES = ['app.json', 'app.config.ts', 'plugins', 'settings', 'src', 'modules', 'node_modules'];

const MANIFEST = 'android/app/src/main/AndroidManifest.xml';

/** What must stand in the projects of every build, and what happens without it. */
const LINES: [file: string, line: RegExp, otherwise: string][] = [
  ['ios/Podfile', /^\$RNFirebaseDisableSPM = true\n/, 'Firebase stops the installation of the pods'],
  [
    'ios/Podfile',
    /^\$RNFirebaseAnalyticsWithoutAdIdSupport = true\n/m,
    'Google Analytics reads the id for advertising',
  ],
  ['ios/*/Info.plist', /NSPhotoLibraryAddUsageDescription/, '"Save Image" ends the app'],
  [
    'android/build.gradle',
    /force\('com\.google\.android\.gms:play-services-auth:21\./,
    '"Login with Google" ends the app',
  ],
  ['android/build.gradle', /-Xskip-metadata-version-check/, "a vendor's newer Kotlin stops every module"],
  ['android/settings.gradle', /':react-native-webengage'\)\.buildFileName/, 'Gradle stops at jcenter()'],
  [
    MANIFEST,
    /tools:replace="[^"]*android:dataExtractionRules,android:fullBackupContent/,
    "Gradle stops at a vendor's rules for backups",
  ],
  [MANIFEST, /gms\.permission\.AD_ID" tools:node="remove"/, "the store for children's apps refuses the app"],
  [
    MANIFEST,
    /_ATTRIBUTION" tools:node="remove".*\s*.*_CUSTOM_AUDIENCE" tools:node="remove".*\s*.*_TOPICS" tools:node="remove"/,
    'the app asks for a right for advertising',
  ],
  [
    'android/build.gradle',
    /com\.android\.library'\) \{ android\.buildFeatures\.buildConfig = true/,
    'a package stops Gradle',
  ],
  [
    MANIFEST,
    /hardware\.camera" android:required="false".*\s*.*camera\.autofocus" android:required="false"/,
    'Google Play hides the app from tablets without a camera',
  ],
  [MANIFEST, /ALLOW_RESTRICTED_RESIZABILITY" android:value="true"/, 'the app lies down on tablets'],
  [MANIFEST, /webengage\.sdk\.android\.small_icon" android:resource=/, "the engagement kit's messages have no icon"],
];

/** Keys as in a release's environment: only production's projects are written with them. Any file does for Firebase. */
const KEYS = {
  SENTRY_AUTH_TOKEN: 'token',
  SENTRY_ORG: 'us',
  FIREBASE_ANDROID: 'app.json',
  UPDATES_URL: 'https://updates.invalid',
};
/**
 * The organisation and the token are those in `KEYS`, so a change there has to be made here too.
 * The lines must follow each other in this order, with at most one comment line before the token.
 */
const ACCOUNT = /url=https:.*\ndefaults\.org=us\ndefaults\.project=1\n(#.*\n)?auth\.token=token/;
const UNREADABLE = 'crash reports of a release name no line of ours';
const LOCKED_OUT = 'a newer script that always fails locks everybody out until the next release';
/**
 * Looked for in production's projects only, because the others are written without `KEYS`.
 */
const WITH_KEYS: typeof LINES = [
  [MANIFEST, /EXPO_UPDATES_CHECK_ON_LAUNCH" android:value="ERROR_RECOVERY_ONLY"/, LOCKED_OUT],
  ['ios/*/Supporting/Expo.plist', /<key>EXUpdatesCheckOnLaunch<\/key>\s*<string>ERROR_RECOVERY_ONLY</, LOCKED_OUT],
  ['android/app/build.gradle', /sentry\.gradle/, UNREADABLE],
  ['ios/*/project.pbxproj', /sentry-xcode\.sh/, UNREADABLE],
  ['android/sentry.properties', ACCOUNT, UNREADABLE],
  ['ios/sentry.properties', ACCOUNT, UNREADABLE],
  ['android/app/build.gradle', /com\.google\.gms\.google-services/, 'Android phones get no push messages'],
];

/** What Firebase's packages look for in firebase.json, beside the projects, whoever builds them. */
const READERS = ['app/ios_config.sh', 'analytics/android/build.gradle'];

/** They pass over a name that they don't know, and keep to their defaults. */
function unreadNames() {
  const names = Object.keys(JSON.parse(readFileSync('firebase.json', 'utf8'))['react-native']);
  const readers = READERS.map((file) => readFileSync(`node_modules/@react-native-firebase/${file}`, 'utf8')).join();
  // The quotes on both sides keep a name from being found inside a longer one: `some_key` doesn't
  // match "some_key_more". It's enough that one of the two readers has the name.
  return names.filter((name) => !new RegExp(`["']${name}["']`).test(readers));
}

/** Facebook's package starts its kit with each iPhone's app, unless only its module for the sign-in is linked. */
async function linkFaults() {
  // Only the output is looked at, not whether the command succeeded.
  const linked = async (...how: string[]) => (await tool(['expo-modules-autolinking', ...how, '--json'])).said;
  const faults = [];
  // This name in what is resolved for Apple means that the package's own start code is linked.
  if (/FacebookAppDelegate/.test(await linked('resolve', '-p', 'apple')))
    faults.push('Facebook’s kit starts with the app, and calls its servers for every family.');
  // The opposite case: the module for the sign-in has to be there, so its absence is the fault.
  if (!/"react-native-fbsdk-next"/.test(await linked('react-native-config', '-p', 'ios')))
    faults.push('iPhones have no sign-in with Facebook: its module isn’t linked.');
  return faults;
}

/** What Xcode and Android Studio bundle the scripts with, when nothing of `npm run phone` is around any more. */
async function laterSettings(folder: string, phone: string) {
  // Runs in a Node process of its own, so that the configuration is loaded afresh and what it does
  // to the environment stays there. The settings go in empty: what is printed has to come from the
  // configuration. The phone's name after the script reaches it in `process.argv`.
  const script = `await import('${folder}/metro.config.ts'); console.log(process.env.EXPO_PUBLIC_SETTINGS);`;
  return (await tool(['node', '--input-type=module', '-e', script, phone], { EXPO_PUBLIC_SETTINGS: '' })).said;
}

async function faultsOf(build: Build, folder: string) {
  // The token is a fixed one, passed instead of `process.env`, and both the projects and the later
  // comparison use this same text.
  const settings = settingsText(build, { SETTING_AUTH_TOKEN: 'Basic eA==' });
  const isRelease = build === 'production';
  const env = {
    ...QUIET,
    ...(isRelease && KEYS),
    BUILD_TYPE: JSON.parse(settings).BUILD_TYPE,
    EXPO_PUBLIC_SETTINGS: settings,
  };
  const { ok, said } = await tool(['expo', 'prebuild', folder, '--no-install'], env);
  // Without projects there is nothing to search, so the tool's own output is the only fault.
  if (!ok) return [said];
  // A pattern with `*` may match several files, which are searched as one text. Where none matches
  // the text is empty, so a missing file is reported as a missing line.
  const read = (pattern: string) =>
    globSync(join(folder, pattern))
      .map((file) => readFileSync(file, 'utf8'))
      .join();
  // The expressions have no `g` flag, so `test` keeps no position from one build to the next. An
  // expression with `^` but no `m`, such as the first for the Podfile, demands that the line opens
  // the file.
  const missing = [...LINES, ...(isRelease ? WITH_KEYS : [])].filter(([file, line]) => !line.test(read(file)));
  // For example: "android/app/build.gradle has no /sentry\.gradle/: crash reports of a release
  // name no line of ours."
  const faults = missing.map(([file, line, otherwise]) => `${file} has no ${line}: ${otherwise}.`);
  for (const phone of ['android', 'ios']) {
    const said = await laterSettings(folder, phone);
    // The texts have to be equal to the letter, so even another order of the same settings counts
    // as a fault.
    if (said !== settings) faults.push(`A later build for ${phone} would have other settings:\n${said}`);
  }
  return faults;
}

/** Writes both phones' projects as each build does, and reads in them what else only a build for a phone would show. */
export async function checkPhoneProjects() {
  const unread = unreadNames();
  if (unread.length)
    throw new PlainError(`Firebase reads nothing of that name in firebase.json: ${unread.join(', ')}.`);
  const wronglyLinked = await linkFaults();
  if (wronglyLinked.length) throw new PlainError(wronglyLinked.join('\n'));
  // `android/` and `ios/` may be in use.
  const folder = mkdtempSync(join(tmpdir(), 'tovalen-projects-'));
  try {
    for (const name of SOURCES) symlinkSync(resolve(name), join(folder, name));
    // These two are real copies. `expo prebuild` may edit package.json, and through a link it
    // would change ours. Node follows a link to the file's true place, so a linked metro.config.ts
    // would run as the one in the repository.
    for (const name of ['package.json', 'metro.config.ts']) copyFileSync(name, join(folder, name));
    // One after the other, since each build writes to the same `android` and `ios` folders. All
    // faults of one build are reported together, but the builds after it aren't tried.
    for (const build of BUILDS) {
      const faults = await faultsOf(build, folder);
      if (faults.length) throw new PlainError(`The phones' projects for ${build}:\n${faults.join('\n')}`);
    }
    return '';
  } finally {
    // Removes the links themselves and leaves alone what they point to, also when a build has
    // failed.
    rmSync(folder, { recursive: true, force: true });
  }
}
