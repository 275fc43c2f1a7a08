import { PUBLIC_KEY } from '../constants/config';
import { rsaOaepSha256 } from '../device/encryption';

/** One block of the key holds no more: 256 bytes less what the padding takes. */
const LONGEST = 190;

/** Whether the action can be encrypted; a very long e-mail address can't. */
export const fitsPayload = (action: object): boolean =>
  new TextEncoder().encode(JSON.stringify(action)).length <= LONGEST;

/** The action as only the service can read it, for `{ encrypted_data, is_encrypted: true }`. */
export const getEncrpytedPayload = (action: object): Promise<string> =>
  rsaOaepSha256(PUBLIC_KEY, JSON.stringify(action));
