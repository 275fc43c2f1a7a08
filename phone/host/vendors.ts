import { makeFacebook } from './facebook.ts';
import type { Storage } from './modules.ts';
import type { OS } from './nodes.ts';
import { tokenOf } from './person.ts';
import type { Any } from './realm.ts';

/** What the vendors' kits are told is written down; these have nothing to say. */
export const SILENT = [
  'RNSentry',
  'PCAppsFlyer',
  'webengageBridge',
  'NativeRNFBTurboAnalytics',
  'RNShare',
  'FBAppEventsLogger',
  'FBProfile',
  'FBGraphRequest',
  'FBAppLink',
  'FBGameRequestDialog',
  'FBMessageDialog',
  'FBShareDialog',
  'FBAuthenticationToken',
];

type Parts = {
  os: OS;
  signInKits: string;
  storage: Storage;
  facebookAccount?: string;
  answer: (told: (...values: Any[]) => void, ...values: Any[]) => void;
  emit: (event: string, payload: unknown) => void;
  calls: { call: string; args: unknown[] }[];
};

const notInitialized = () => {
  throw new Error('The SDK has not been initialized, make sure to call FacebookSdk.sdkInitialize() first.');
};

export function makeVendors({ os, signInKits, storage, facebookAccount, answer, emit, calls }: Parts) {
  const facebook = makeFacebook(os, storage, facebookAccount);
  return {
    ...Object.fromEntries(SILENT.map((name) => [name, {}])),
    RNAppsFlyer: {
      async initSdkWithPromise() {
        emit('onInstallConversionDataLoaded', '{"status":"success","data":{"is_first_launch":false}}');
      },
    },
    // As on a phone whose memory card has more room than the phone itself.
    RNViewShot: {
      async captureRef(...args: unknown[]) {
        calls.push({ call: 'RNViewShot.captureRef', args });
        return 'file:///storage/card/cache/picture.png';
      },
    },
    // A build without Firebase's settings.
    NativeRNFBTurboApp: { getConstants: () => ({ NATIVE_FIREBASE_APPS: [], FIREBASE_RAW_JSON: '{}' }) },
    RNGoogleSignin: { hasPreviousSignIn: () => false, signIn: async () => ({ idToken: tokenOf('google') }) },
    // Android's starts with the module, and only in a build with the vendor's keys.
    ...(os === 'android' && !signInKits.includes('facebook') && { FBAppEventsLogger: notInitialized }),
    FBSettings: facebook.settings,
    FBLoginManager: facebook.manager,
    FBAccessToken: { getCurrentAccessToken: (told: Any) => answer(told, facebook.token()) },
  };
}
