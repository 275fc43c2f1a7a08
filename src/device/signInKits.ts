import { GoogleSignin, isErrorWithCode, statusCodes } from '@react-native-google-signin/google-signin';
import * as Apple from 'expo-apple-authentication';
import { Platform } from 'react-native';
import { AccessToken, LoginManager } from 'react-native-fbsdk-next';
import { playServices } from './playServices';
import type { SignInAnswer, SignInKits } from './signIn.types';

const CANCELLED: SignInAnswer = { kind: 'cancelled' };
/** A kit that ends without a token has nothing to tell either. */
const tokenOr = (token: string | null | undefined): SignInAnswer => (token ? { kind: 'token', token } : CANCELLED);

/** Kits tell a cancel in an answer or by throwing, each in its own way. */
async function answer(ask: () => Promise<SignInAnswer>, cancelCode: string): Promise<SignInAnswer> {
  try {
    return await ask();
  } catch (error) {
    if (isErrorWithCode(error) && error.code === cancelCode) return CANCELLED;
    return { kind: 'failed', message: String(error) };
  }
}

export const signInKits: SignInKits = {
  google: (options) => ({
    available: async () => Platform.OS === 'ios' || playServices.available(),
    signIn: () =>
      answer(async () => {
        GoogleSignin.configure(options);
        // Else it would take the last account without asking.
        if (GoogleSignin.hasPreviousSignIn()) await GoogleSignin.signOut();
        const result = await GoogleSignin.signIn();
        return result.type === 'success' ? tokenOr(result.data.idToken) : CANCELLED;
      }, statusCodes.SIGN_IN_CANCELLED),
    async signOut() {
      // Since the app was started, nobody may have signed in.
      GoogleSignin.configure(options);
      await GoogleSignin.signOut();
    },
  }),
  facebook: () => ({
    available: async () => true,
    signIn: () =>
      answer(async () => {
        const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
        return isCancelled ? CANCELLED : tokenOr((await AccessToken.getCurrentAccessToken())?.accessToken);
      }, ''),
    signOut: async () => LoginManager.logOut(),
  }),
  apple: () => ({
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
