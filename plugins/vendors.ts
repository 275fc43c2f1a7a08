import { type ConfigPlugin, withPlugins, withPodfile } from 'expo/config-plugins';
import { settings } from './build.ts';

const { FACEBOOK_APP_ID, FACEBOOK_CLIENT_TOKEN, FIREBASE_ANDROID, FIREBASE_IOS, SENTRY_AUTH_TOKEN, SENTRY_ORG } =
  process.env;

/** "com.googleusercontent.apps.<id>", the client's address read backwards. */
const googleScheme = (settings.GOOGLE_IOS_CLIENT_ID ?? '').split('.').reverse().join('.');

const HAS = {
  google: googleScheme.startsWith('com.googleusercontent.apps.'),
  facebook: Boolean(FACEBOOK_APP_ID && FACEBOOK_CLIENT_TOKEN),
};

/** Those that this build has the keys of. The others' kits would end the app. */
export const signInKits = (['google', 'facebook'] as const).filter((name) => HAS[name]);

/** Read before the first target. */
const PODS = [
  // Firebase's Swift packages can't be linked statically; its pods can.
  '$RNFirebaseDisableSPM = true',
  // No part that reads the phone's id for advertising. firebase.json turns off what else Google Analytics has for it.
  '$RNFirebaseAnalyticsWithoutAdIdSupport = true',
];

const withFirebasePods: ConfigPlugin = (config) =>
  withPodfile(config, (mod) => {
    mod.modResults.contents = [...PODS, mod.modResults.contents].join('\n');
    return mod;
  });

/**
 * Each release sends its source maps to where its crash reports go: `https://key@host/project`. The token lies in the
 * projects, beside the settings and for the same reason: Xcode and Android Studio don't have our environment.
 */
function crashReports(): [string, unknown][] {
  if (!(SENTRY_AUTH_TOKEN && SENTRY_ORG && settings.SENTRY_DSN)) return [];
  const { origin, pathname } = new URL(settings.SENTRY_DSN);
  const account = { url: `${origin}/`, organization: SENTRY_ORG, project: pathname.slice(1) };
  return [['@sentry/react-native', { ...account, authToken: SENTRY_AUTH_TOKEN }]];
}

/** Their settings are the vendors' own: a build without them does without the vendor. */
export const withVendors: ConfigPlugin = (config) => {
  const plugins = crashReports();
  if (HAS.google) plugins.push(['@react-native-google-signin/google-signin', { iosUrlScheme: googleScheme }]);
  if (HAS.facebook)
    plugins.push([
      'react-native-fbsdk-next',
      {
        appID: FACEBOOK_APP_ID,
        clientToken: FACEBOOK_CLIENT_TOKEN,
        displayName: config.name,
        scheme: `fb${FACEBOOK_APP_ID}`,
        iosUserTrackingPermission: false,
      },
    ]);
  // Its package's own plugin no longer finds its place in the project: modules/tovalen starts Firebase.
  if (FIREBASE_ANDROID) config.android = { ...config.android, googleServicesFile: FIREBASE_ANDROID };
  if (FIREBASE_IOS) config.ios = { ...config.ios, googleServicesFile: FIREBASE_IOS };
  return withPlugins(config, [withFirebasePods, ...(plugins as Parameters<typeof withPlugins>[1])]);
};
