import type { LoginResponse } from '../src/constants/records.ts';

/** What lies on a phone on which somebody has signed in: the app renews the tokens at its start, and reads the family. */
export function signedIn(answer: LoginResponse, child?: string, chats?: object) {
  const { id: userId, students, parent, user_data: user = {}, refresh_token: refreshToken } = answer;
  const auth = {
    loggedIn: true,
    userId,
    firstName: user.first_name,
    lastName: user.last_name,
    email: user.email,
    phone: user.phone,
    countryCode: user.country_code,
    parent,
    students,
    activeProfileId: child,
  };
  return new Map([
    ['persist:1.2.0', JSON.stringify({ auth: JSON.stringify(auth), chats: chats && JSON.stringify(chats) })],
    ['secret:session', JSON.stringify({ userId, refreshToken })],
  ]);
}
