/*
 * Plays the sign-in kits in a browser: `kit` builds each from a `Kit` record that holds what
 * differs. A sign-in is recorded, then `chosen` gives a text, which becomes a cancel, a failure or
 * a token.
 */
import { answers } from './browser/answers';
import { record } from './browser/calls';
import { platform } from './platform.web';
import type { SignInAnswer, SignInKit, SignInKits } from './signIn.types';

type Kit = { name: string; title: string; prefix: string; available?: () => boolean };

/**
 * An answer set beforehand serves one sign-in: it is cleared when taken, so the next one asks
 * through `chooseAccount`.
 */
async function chosen(kit: Kit): Promise<string> {
  const set = answers.signIn[kit.name];
  if (set === undefined) return (await import('./browser/chooseAccount')).chooseAccount(kit.title);
  answers.signIn[kit.name] = undefined;
  return set;
}

function kit(about: Kit): SignInKit {
  return {
    isBuiltIn: true,
    // A kit without a check of its own is available.
    available: async () => about.available?.() ?? true,
    async signIn(): Promise<SignInAnswer> {
      record(`signInKits.${about.name}.signIn`);
      const choice = await chosen(about);
      if (choice === 'cancel') return { kind: 'cancelled' };
      if (choice === 'error') return { kind: 'failed', message: `${about.title} is not available` };
      // Facebook's prefix and the choice "asha" give "fb:asha".
      return { kind: 'token', token: `${about.prefix}:${choice}` };
    },
    signOut: async () => record(`signInKits.${about.name}.signOut`),
  };
}

export const signInKits: SignInKits = {
  google: () => kit({ name: 'google', title: 'Google', prefix: 'google' }),
  facebook: () => kit({ name: 'facebook', title: 'Facebook', prefix: 'fb' }),
  apple: () => kit({ name: 'apple', title: 'Apple', prefix: 'apple', available: () => platform.os() === 'ios' }),
};
