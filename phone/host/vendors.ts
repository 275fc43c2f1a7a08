import { tokenOf } from './person.ts';
import type { Any } from './realm.ts';

/** What the vendors' kits are told is written down; these have nothing to say. */
export const SILENT = [
  'RNSentry',
  'RNAppsFlyer',
  'PCAppsFlyer',
  'webengageBridge',
  'NativeRNFBTurboAnalytics',
  'RNShare',
  'RNViewShot',
  'OtpVerify',
  'FBSettings',
  'FBAppEventsLogger',
  'FBProfile',
  'FBGraphRequest',
  'FBAppLink',
  'FBGameRequestDialog',
  'FBMessageDialog',
  'FBShareDialog',
  'FBAuthenticationToken',
];

type Answer = (told: (...values: Any[]) => void, ...values: Any[]) => void;

export const makeVendors = (answer: Answer) => ({
  ...Object.fromEntries(SILENT.map((name) => [name, {}])),
  // A build without Firebase's settings.
  NativeRNFBTurboApp: { getConstants: () => ({ NATIVE_FIREBASE_APPS: [], FIREBASE_RAW_JSON: '{}' }) },
  RNGoogleSignin: { hasPreviousSignIn: () => false, signIn: async () => ({ idToken: tokenOf('google') }) },
  FBLoginManager: { logInWithPermissions: async () => ({ isCancelled: false, grantedPermissions: [] }) },
  FBAccessToken: { getCurrentAccessToken: (told: Any) => answer(told, { accessToken: tokenOf('fb') }) },
});
