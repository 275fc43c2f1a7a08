/** How a parent signed in. The texts are stored on phones and must never change. */
export const LOGIN_TYPES = {
  MOBILE: 'MOBILE',
  EMAIL: 'EMAIL',
  GOOGLE: 'GOOGLE',
  FACEBOOK: 'FACEBOOK',
  APPLE: 'APPLE',
} as const;

export type LoginType = keyof typeof LOGIN_TYPES;
