import type { ConfigContext, ExpoConfig } from 'expo/config';
import { type ConfigPlugin, withPlugins } from 'expo/config-plugins';
import { withGradle } from './plugins/gradle.ts';
import { withUniversalLinks } from './plugins/links.ts';
import { withOurManifest } from './plugins/manifest.ts';
import { withSettings } from './plugins/settings.ts';
import { withBuildTexts } from './plugins/texts.ts';
import { withVendors } from './plugins/vendors.ts';

// app.json holds what is always so. Here is what depends on the build, or what Expo has no word for: `expo prebuild` writes
// it into the phones' projects.
const { UPDATES_URL } = process.env;

/** A script fits the native code it was built with, which changes with the app's version only. */
const withScriptUpdates: ConfigPlugin = (config) =>
  UPDATES_URL
    ? {
        ...config,
        // The app looks for itself. A script that fails at each start never gets there: then the phone looks.
        updates: { url: UPDATES_URL, checkAutomatically: 'ON_ERROR_RECOVERY' },
        runtimeVersion: { policy: 'appVersion' },
      }
    : config;

export default ({ config }: ConfigContext): ExpoConfig =>
  withPlugins(config as ExpoConfig, [
    withScriptUpdates,
    withUniversalLinks,
    withVendors,
    withBuildTexts,
    withOurManifest,
    withGradle,
    withSettings,
  ]);
