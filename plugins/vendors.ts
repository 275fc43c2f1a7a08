import { type ConfigPlugin, withPlugins, withPodfile } from 'expo/config-plugins';
import { settings } from './build.ts';

const { FACEBOOK_APP_ID, FACEBOOK_CLIENT_TOKEN, FIREBASE_ANDROID, FIREBASE_IOS } = process.env;

/** "com.googleusercontent.apps.<id>", the client's address read backwards. */
const googleScheme = (settings.GOOGLE_IOS_CLIENT_ID ?? '').split('.').reverse().join('.');

const HAS = {
  google: googleScheme.startsWith('com.googleusercontent.apps.'),
  facebook: Boolean(FACEBOOK_APP_ID && FACEBOOK_CLIENT_TOKEN),
};

/** Those that this build has the keys of. The others' kits would end the app. */
export const signInKits = (['google', 'facebook'] as const).filter((name) => HAS[name]);

/** Firebase's Swift packages can't be linked statically; its pods can. Read before the first target. */
const PODS_ONLY = '$RNFirebaseDisableSPM = true\n';

const withFirebasePods: ConfigPlugin = (config) =>
  withPodfile(config, (mod) => {
    mod.modResults.contents = PODS_ONLY + mod.modResults.contents;
    return mod;
  });

/** Their settings are the vendors' own: a build without them does without the vendor. */
export const withVendors: ConfigPlugin = (config) => {
  const plugins: [string, unknown][] = [];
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
  if (FIREBASE_ANDROID && FIREBASE_IOS) {
    config.android = { ...config.android, googleServicesFile: FIREBASE_ANDROID };
    config.ios = { ...config.ios, googleServicesFile: FIREBASE_IOS };
  }
  return withPlugins(config, [withFirebasePods, ...(plugins as Parameters<typeof withPlugins>[1])]);
};
