import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type ConfigPlugin, withDangerousMod, withPlugins } from 'expo/config-plugins';
import { settingsText } from './build.ts';

/**
 * Xcode and Android Studio bundle the scripts anew, without the environment of `npm run phone`: metro.config.ts finds the
 * settings here. They hold the collector's password, and these folders are never in git.
 */
const keepFor =
  (platform: 'android' | 'ios'): ConfigPlugin =>
  (config) =>
    withDangerousMod(config, [
      platform,
      (mod) => {
        if (settingsText) writeFileSync(join(mod.modRequest.platformProjectRoot, 'settings.json'), settingsText);
        return mod;
      },
    ]);

export const withSettings: ConfigPlugin = (config) => withPlugins(config, [keepFor('android'), keepFor('ios')]);
