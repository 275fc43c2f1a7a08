import { type NativeModule, requireNativeModule } from 'expo';

type EnvironmentModule = {
  readonly BUILD_TYPE: string;
  readonly APP_ID: string;
  readonly APP_VERSION: string;
  readonly APP_VERSION_NUMBER: number;
};
type RsaEncryptionModule = { encrypt(publicKeyBase64: string, text: string): Promise<string> };
type TovUpdateManagerModule = { checkUpdate(): void };
type TovUtilsModule = { getDeviceToken(): Promise<string>; hasPlayServices(): Promise<boolean> };
type TovEventEmitterModule = NativeModule<{ apnTokenGetSuccess(event: { apnToken: string }): void }>;

export const Environment = requireNativeModule<EnvironmentModule>('Environment');
export const RsaEncryption = requireNativeModule<RsaEncryptionModule>('RsaEncryption');
/** Android only, as `TovUtils`. */
export const TovUpdateManager = () => requireNativeModule<TovUpdateManagerModule>('TovUpdateManager');
export const TovUtils = () => requireNativeModule<TovUtilsModule>('TovUtils');
/** iOS only. */
export const TovEventEmitter = () => requireNativeModule<TovEventEmitterModule>('TovEventEmitter');
