import { PUBLIC_KEY } from '../constants/config';
import { rsaOaepSha256 } from '../device/encryption';

/** One block of the key holds no more: 256 bytes less what the padding takes. */
const LONGEST = 190;

/** Whether the action can be encrypted; a very long e-mail address can't. */
export const fitsPayload = (action: object): boolean =>
  new TextEncoder().encode(JSON.stringify(action)).length <= LONGEST;

/** The action as only the service can read it. */
export const getEncrpytedPayload = (action: object): Promise<string> =>
  rsaOaepSha256(PUBLIC_KEY, JSON.stringify(action));

/** Makes the body of a request from it. */
export const encrypted = (action: object) => async () => ({
  encrypted_data: await getEncrpytedPayload(action),
  is_encrypted: true,
});
