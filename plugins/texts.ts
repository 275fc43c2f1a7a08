/*
 * Puts the same three build values where native code can read them: meta-data in Android's
 * manifest, and keys in iOS's Info.plist.
 */
import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withInfoPlist } from 'expo/config-plugins';
import { BUILD_TYPE, settings } from './build.ts';
import { signInKits } from './vendors.ts';

/**
 * With the keys of both vendors this is "google facebook"; with none it is empty.
 */
const kits = signInKits.join(' ');

/** Read by modules/tovalen. */
export const withBuildTexts: ConfigPlugin = (config) => {
  const android = withAndroidManifest(config, (mod) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    // A setting that is undefined becomes an empty text here.
    const write = (name: string, text = '') =>
      AndroidConfig.Manifest.addMetaDataItemToMainApplication(app, `com.mirelund.tovalen.${name}`, text);
    write('BUILD_TYPE', BUILD_TYPE);
    write('SIGN_IN_KITS', kits);
    write('ENGAGEMENT_LICENSE', settings.WEBENGAGE_LICENSE);
    return mod;
  });
  return withInfoPlist(android, (mod) => {
    mod.modResults.TovalenBuildType = BUILD_TYPE;
    mod.modResults.TovalenSignInKits = kits;
    mod.modResults.WEGLicenseCode = settings.WEBENGAGE_LICENSE;
    return mod;
  });
};
