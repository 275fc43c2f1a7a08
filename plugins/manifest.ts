import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';
import { BUILD_TYPE } from './build.ts';

/** Vendors' kits set some of these too, and two different values stop the build: ours hold. */
const OURS = ['allowBackup', 'dataExtractionRules', 'fullBackupContent', 'supportsRtl', 'usesCleartextTraffic'];

const ADVERTISING = {
  'android:name': 'android.adservices.AD_SERVICES_CONFIG',
  'android:resource': '@xml/tovalen_ad_services_config',
  'tools:replace': 'android:resource',
};

/** Tablets with Android 16 turn the app with them unless it says so; the next Android no longer listens. */
const UPRIGHT = {
  'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
  'android:value': 'true',
};

/** Who may take photos is taken for an app that can't do without: the store would hide it from tablets without a camera. */
const OPTIONAL = ['android.hardware.camera', 'android.hardware.camera.autofocus'];

/** The files that are named here lie in modules/tovalen. */
export const withOurManifest: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
    const replaced = (app.$['tools:replace'] ?? '').split(',').filter(Boolean);
    Object.assign(app.$, {
      // A test build talks to a service on the developer's machine.
      'android:usesCleartextTraffic': BUILD_TYPE === 'PRODUCTION' ? 'false' : 'true',
      'android:dataExtractionRules': '@xml/tovalen_data_extraction_rules',
      'android:fullBackupContent': '@xml/tovalen_backup_rules',
      'tools:replace': [...new Set([...replaced, ...OURS.map((name) => `android:${name}`)])].join(','),
    });
    Object.assign(app, { property: [{ $: ADVERTISING }, { $: UPRIGHT }] });
    manifest.manifest['uses-feature'] = OPTIONAL.map((name) => ({
      $: { 'android:name': name, 'android:required': 'false' },
    }));
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      app,
      'com.webengage.sdk.android.small_icon',
      '@drawable/notification_icon',
      'resource',
    );
    return { ...mod, modResults: manifest };
  });
