import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  type ConfigPlugin,
  withDangerousMod,
  withGradleProperties,
  withPlugins,
  withProjectBuildGradle,
  withSettingsGradle,
} from 'expo/config-plugins';

const PROPERTIES = {
  // Android's storage would refuse all writes from 6 on: chats, waiting events and the list of files share it.
  AsyncStorage_db_size_in_MB: '50',
  // The template's 2 GB are for an app with few packages: shrinking a release wants more.
  'org.gradle.jvmargs': '-Xmx4g -XX:MaxMetaspaceSize=1g',
};

const withProperties: ConfigPlugin = (config) =>
  withGradleProperties(config, (mod) => {
    const others = mod.modResults.filter((line) => line.type !== 'property' || !(line.key in PROPERTIES));
    const ours = Object.entries(PROPERTIES).map(([key, value]) => ({ type: 'property' as const, key, value }));
    mod.modResults = [...others, ...ours];
    return mod;
  });

const OLD = 'react-native-webengage';
const ITS_BUILD = `${OLD}.gradle`;

/** Gradle 9 doesn't know `jcenter()`, a host that is gone, and what the package links wants a newer Android than it names. */
function renewed(script: string) {
  const lines = script.split('\n');
  const kept = lines.filter((line) => line.trim() !== 'jcenter()');
  const text = kept.join('\n').replace(/compileSdkVersion \d+/, 'compileSdkVersion rootProject.ext.compileSdkVersion');
  if (kept.length === lines.length)
    throw new Error(`${OLD} no longer asks for jcenter(): take withRenewedPackage out of plugins/gradle.ts.`);
  return text;
}

/** Packages in node_modules stay as they are: Gradle reads a better copy of the build file, which lies in the project. */
const withRenewedPackage: ConfigPlugin = (config) => {
  const written = withDangerousMod(config, [
    'android',
    ({ modRequest, ...mod }) => {
      const script = readFileSync(join(modRequest.projectRoot, 'node_modules', OLD, 'android/build.gradle'), 'utf8');
      writeFileSync(join(modRequest.platformProjectRoot, ITS_BUILD), renewed(script));
      return { modRequest, ...mod };
    },
  ]);
  return withSettingsGradle(written, (mod) => {
    mod.modResults.contents += `\nproject(':${OLD}').buildFileName = '../../../android/${ITS_BUILD}'\n`;
    return mod;
  });
};

/** Whatever the packages ask for: a newer one would stop the build or end the app one day, without a change of ours. */
const HELD = [
  // The next ones lack what "Login with Google" is made with. 21.5.0 broke releases.
  'com.google.android.gms:play-services-auth:21.5.1',
  'com.google.android.gms:play-services-base:18.10.1',
  // Their packages take the newest there is.
  'com.facebook.android:facebook-android-sdk:18.1.3',
  'com.webengage:android-sdk:4.11.0',
];

const EVERY_PROJECT = `allprojects {
  configurations.all { resolutionStrategy.force(${HELD.map((name) => `'${name}'`).join(', ')}) }
  // A library made by a newer Kotlin brings its parts along, and none of our modules would compile beside them.
  plugins.withId('org.jetbrains.kotlin.android') {
    kotlin.compilerOptions.freeCompilerArgs.add('-Xskip-metadata-version-check')
  }
  // Off since Android's plugin 9. Not every package that writes there asks for it.
  plugins.withId('com.android.library') { android.buildFeatures.buildConfig = true }
}
`;

/** It stands before the plugins: React Native's has Gradle read the app's build file at once, and that would be too early. */
const withEveryProject: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (mod) => {
    mod.modResults.contents = mod.modResults.contents.replace(
      /^apply plugin/m,
      (first) => `${EVERY_PROJECT}\n${first}`,
    );
    return mod;
  });

export const withGradle: ConfigPlugin = (config) =>
  withPlugins(config, [withProperties, withRenewedPackage, withEveryProject]);
