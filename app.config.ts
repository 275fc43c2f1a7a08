import type { ConfigContext, ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withGradleProperties,
  withInfoPlist,
  withPlugins,
} from 'expo/config-plugins';
import production from './settings/production.json';

// app.json holds what is always so. Here is what depends on the build: `npx expo prebuild` writes it into the phones' projects.
const { BUILD_TYPE = 'DEBUG', UPDATES_URL } = process.env;
const { FACEBOOK_APP_ID, FACEBOOK_CLIENT_TOKEN, FIREBASE_ANDROID, FIREBASE_IOS } = process.env;
const settings: Record<string, string> = {
  ...production,
  ...JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}'),
};

/** Read by modules/tovalen. */
const withBuildTexts: ConfigPlugin = (config) => {
  const android = withAndroidManifest(config, (mod) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const write = (name: string, text = '') =>
      AndroidConfig.Manifest.addMetaDataItemToMainApplication(app, `com.mirelund.tovalen.${name}`, text);
    write('BUILD_TYPE', BUILD_TYPE);
    write('ENGAGEMENT_LICENSE', settings.WEBENGAGE_LICENSE);
    // A test build talks to a service on the developer's machine.
    app.$['android:usesCleartextTraffic'] = BUILD_TYPE === 'PRODUCTION' ? 'false' : 'true';
    return mod;
  });
  return withInfoPlist(android, (mod) => {
    mod.modResults.TovalenBuildType = BUILD_TYPE;
    mod.modResults.WEGLicenseCode = settings.WEBENGAGE_LICENSE;
    return mod;
  });
};

/** In megabytes. Android's storage would refuse all writes from 6 on: chats, waiting events and the list of files share it. */
const STORAGE_SIZE = { type: 'property', key: 'AsyncStorage_db_size_in_MB', value: '50' } as const;

const withRoomForTexts: ConfigPlugin = (config) =>
  withGradleProperties(config, (mod) => {
    const others = mod.modResults.filter((line) => line.type !== 'property' || line.key !== STORAGE_SIZE.key);
    mod.modResults = [...others, STORAGE_SIZE];
    return mod;
  });

/** Links below this address of our site open the app. */
const withUniversalLinks: ConfigPlugin = (config) => {
  const { host } = new URL(settings.DEEP_LINK_DOMAIN_URL ?? '');
  config.ios = { ...config.ios, associatedDomains: [`applinks:${host}`] };
  const data = [{ scheme: 'https', host, pathPrefix: '/apps/tovalen' }];
  const filter = { action: 'VIEW', autoVerify: true, data, category: ['BROWSABLE', 'DEFAULT'] };
  config.android = { ...config.android, intentFilters: [filter] };
  return config;
};

/** "com.googleusercontent.apps.<id>", the client's address read backwards. */
const googleScheme = (settings.GOOGLE_IOS_CLIENT_ID ?? '').split('.').reverse().join('.');

/** Their settings are the vendors' own: a build without them does without the vendor. */
const withVendors: ConfigPlugin = (config) => {
  const plugins: [string, unknown][] = [];
  if (googleScheme.startsWith('com.googleusercontent.apps.'))
    plugins.push(['@react-native-google-signin/google-signin', { iosUrlScheme: googleScheme }]);
  if (FACEBOOK_APP_ID && FACEBOOK_CLIENT_TOKEN)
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
  if (FIREBASE_ANDROID && FIREBASE_IOS) {
    config.android = { ...config.android, googleServicesFile: FIREBASE_ANDROID };
    config.ios = { ...config.ios, googleServicesFile: FIREBASE_IOS };
    plugins.push(['@react-native-firebase/app', undefined]);
  }
  return withPlugins(config, plugins as Parameters<typeof withPlugins>[1]);
};

/** A script fits the native code it was built with, which changes with the app's version only. */
const withScriptUpdates: ConfigPlugin = (config) =>
  UPDATES_URL
    ? {
        ...config,
        updates: { url: UPDATES_URL, checkAutomatically: 'NEVER' },
        runtimeVersion: { policy: 'appVersion' },
      }
    : config;

export default ({ config }: ConfigContext): ExpoConfig =>
  withPlugins(config as ExpoConfig, [
    withScriptUpdates,
    withUniversalLinks,
    withVendors,
    withBuildTexts,
    withRoomForTexts,
  ]);
