/*
 * Gives the app's scripts its own native modules, with types. `Environment` and `RsaEncryption`
 * are looked up as soon as this runs, and a missing one throws there, so both systems need them.
 * What only one system has sits behind a function in `android` or `ios`, which looks the module up
 * at each call: call it on that system only.
 */
import { NativeModule, requireNativeModule } from 'expo';

type EnvironmentModule = {
  readonly BUILD_TYPE: string;
  /** Vendors whose keys this build has, with blanks between: "google facebook". */
  readonly SIGN_IN_KITS: string;
  readonly APP_ID: string;
  readonly APP_VERSION: string;
  readonly APP_VERSION_NUMBER: number;
};
/**
 * The played phone in phone/host/expo.ts reads the key as Base64 of its DER form, and answers in
 * Base64.
 */
type RsaEncryptionModule = { encrypt(publicKeyBase64: string, text: string): Promise<string> };
type TovUpdateManagerModule = { checkUpdate(): void };
type TovUtilsModule = { getDeviceToken(): Promise<string>; isGooglePlayServicesAvailable(): Promise<boolean> };
declare class TovSmsReaderModule extends NativeModule<{ smsReceived(event: { text: string }): void }> {}
declare class TovEventEmitterModule extends NativeModule<{ apnTokenGetSuccess(event: { apnToken: string }): void }> {}

export const Environment = requireNativeModule<EnvironmentModule>('Environment');
export const RsaEncryption = requireNativeModule<RsaEncryptionModule>('RsaEncryption');

/** Android's own; asked for when needed, as iOS has none of them. */
export const android = {
  smsReader: () => requireNativeModule<TovSmsReaderModule>('TovSmsReader'),
  updateManager: () => requireNativeModule<TovUpdateManagerModule>('TovUpdateManager'),
  utils: () => requireNativeModule<TovUtilsModule>('TovUtils'),
};

/** iOS's own. */
export const ios = {
  eventEmitter: () => requireNativeModule<TovEventEmitterModule>('TovEventEmitter'),
};
