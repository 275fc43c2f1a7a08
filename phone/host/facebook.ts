import type { Storage } from './modules.ts';
import type { OS } from './nodes.ts';
import { tokenOf } from './person.ts';

const SIGNED_IN = 'facebook:account';
/** Where an iPhone keeps what was answered to its question about tracking. */
export const TRACKING = 'system:tracking';

/** Facebook's kit, for a person with this account. It remembers the last sign-in for weeks, also after a restart. */
export function makeFacebook(os: OS, storage: Storage, account?: string) {
  let isTold = false;
  return {
    settings: {
      async setAdvertiserTrackingEnabled(isAllowed: boolean) {
        isTold = isAllowed;
        return true;
      },
    },
    manager: {
      logOut: () => void storage.delete(SIGNED_IN),
      async logInWithPermissions() {
        // Where tracking isn't allowed, its own servers don't know the token.
        const isKnown = os === 'android' || (isTold && storage.get(TRACKING) === 'granted');
        const token = tokenOf(isKnown ? 'fb' : 'limited', account);
        if ((storage.get(SIGNED_IN) ?? token) !== token) throw new Error('User logged in as different Facebook user.');
        storage.set(SIGNED_IN, token);
        return { isCancelled: false, grantedPermissions: [] };
      },
    },
    token: () => (storage.has(SIGNED_IN) ? { accessToken: storage.get(SIGNED_IN) } : null),
  };
}
