import { constants, createPrivateKey, createPublicKey, privateDecrypt } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { Refusal } from './answers.ts';
import type { Fields } from './endpoint.ts';

// Its public half is PUBLIC_KEY in settings/local.json. It protects nothing but made-up families.
const key = createPrivateKey(readFileSync(new URL('../key.pem', import.meta.url)));

export const publicKey = createPublicKey(key).export({ type: 'spki', format: 'der' }).toString('base64');

const OAEP = { key, padding: constants.RSA_PKCS1_OAEP_PADDING, oaepHash: 'sha256' };

/** The body itself, or what was encrypted into it. */
export function decrypted(body: Fields): Fields {
  if (body.is_encrypted !== true) return body;
  try {
    return JSON.parse(privateDecrypt(OAEP, Buffer.from(String(body.encrypted_data), 'base64')).toString());
  } catch {
    throw new Refusal(400, 'The encrypted data can not be read');
  }
}
