import * as Apple from 'expo-apple-authentication';
import { Platform } from 'react-native';
import { Environment } from '../../modules/tovalen';
import { playServices } from './playServices';
import type { SignInAnswer, SignInKits } from './signIn.types';
import { tracking } from './tracking';

// A vendor's native side ends the app when the build lacks its keys, Facebook's as soon as its package is loaded.
const google = async () => (await import('@react-native-google-signin/google-signin')).GoogleSignin;
async function facebook() {
  const kit = await import('react-native-fbsdk-next');
  // It begins when somebody signs in with it, not with the app.
  kit.Settings.initializeSDK();
  return kit;
}
const isBuiltIn = (kit: string) => Environment.SIGN_IN_KITS.split(' ').includes(kit);

const CANCELLED: SignInAnswer = { kind: 'cancelled' };
/** A kit that ends without a token has nothing to tell either. */
const tokenOr = (token: string | null | undefined): SignInAnswer => (token ? { kind: 'token', token } : CANCELLED);

/** Apple's kit tells a cancel by throwing, the others in their answer. */
async function answer(ask: () => Promise<SignInAnswer>, cancelCode?: string): Promise<SignInAnswer> {
  try {
    return await ask();
  } catch (error) {
    const { code } = Object(error) as { code?: unknown };
    return cancelCode && code === cancelCode ? CANCELLED : { kind: 'failed', message: String(error) };
  }
}

export const signInKits: SignInKits = {
  google: (options) => ({
    isBuiltIn: isBuiltIn('google'),
    available: async () => Platform.OS === 'ios' || playServices.available(),
    signIn: () =>
      answer(async () => {
        const kit = await google();
        kit.configure(options);
        // Else it would take the last account without asking.
        if (kit.hasPreviousSignIn()) await kit.signOut();
        const result = await kit.signIn();
        return result.type === 'success' ? tokenOr(result.data.idToken) : CANCELLED;
      }),
    async signOut() {
      const kit = await google();
      // Since the app was started, nobody may have signed in.
      kit.configure(options);
      await kit.signOut();
    },
  }),
  facebook: () => ({
    isBuiltIn: isBuiltIn('facebook'),
    available: async () => true,
    signIn: () =>
      answer(async () => {
        const { AccessToken, LoginManager, Settings } = await facebook();
        await Settings.setAdvertiserTrackingEnabled((await tracking.status()) === 'authorized');
        // Else it would refuse every other account for weeks.
        LoginManager.logOut();
        const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
        return isCancelled ? CANCELLED : tokenOr((await AccessToken.getCurrentAccessToken())?.accessToken);
      }),
    signOut: async () => (await facebook()).LoginManager.logOut(),
  }),
  apple: () => ({
    isBuiltIn: true,
    available: () => Apple.isAvailableAsync(),
    signIn: () =>
      answer(async () => {
        const { EMAIL, FULL_NAME } = Apple.AppleAuthenticationScope;
        return tokenOr((await Apple.signInAsync({ requestedScopes: [EMAIL, FULL_NAME] })).identityToken);
      }, 'ERR_REQUEST_CANCELED'),
    // The system keeps no session that an app could end.
    signOut: async () => {},
  }),
};
