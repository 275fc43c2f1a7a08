import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';
import { BUILD_TYPE } from './build.ts';

/** Vendors' kits set some of these too, and two different values stop the build: ours hold. */
const OURS = ['allowBackup', 'dataExtractionRules', 'fullBackupContent', 'supportsRtl', 'usesCleartextTraffic'];

export const withOurManifest: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const { $: app } = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
    // A test build talks to a service on the developer's machine.
    app['android:usesCleartextTraffic'] = BUILD_TYPE === 'PRODUCTION' ? 'false' : 'true';
    // The rules lie in modules/tovalen.
    app['android:dataExtractionRules'] = '@xml/tovalen_data_extraction_rules';
    app['android:fullBackupContent'] = '@xml/tovalen_backup_rules';
    const others = (app['tools:replace'] ?? '').split(',').filter(Boolean);
    app['tools:replace'] = [...new Set([...others, ...OURS.map((name) => `android:${name}`)])].join(',');
    mod.modResults = manifest;
    return mod;
  });
