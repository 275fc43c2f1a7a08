import type { LoginResponse } from '../src/constants/records.ts';

/** What lies on a phone on which somebody has signed in: the app renews the tokens at its start, and reads the family. */
export function signedIn({ id: userId, students, refresh_token: refreshToken }: LoginResponse, child?: string) {
  const auth = { loggedIn: true, userId, students, activeProfileId: child };
  return new Map([
    ['persist:1.2.0', JSON.stringify({ auth: JSON.stringify(auth) })],
    ['secret:session', JSON.stringify({ userId, refreshToken })],
  ]);
}
