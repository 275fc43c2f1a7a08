/*
 * Lets tests talk to a running service over HTTP in the shape that the app uses: sealed encrypts a
 * payload with the service's public key, and clientOf sends requests with the app's headers.
 */
import { constants, createPublicKey, publicEncrypt } from 'node:crypto';
import { publicKey } from './core/secrets.ts';

const key = createPublicKey({ key: Buffer.from(publicKey, 'base64'), format: 'der', type: 'spki' });
/**
 * OAEP with SHA-256 takes 66 bytes of the key's length, and the payload's JSON has to fit in the
 * rest.
 */
const OAEP = { key, padding: constants.RSA_PKCS1_OAEP_PADDING, oaepHash: 'sha256' };

/** A payload as the app sends codes. */
export const sealed = (payload: object) => ({
  encrypted_data: publicEncrypt(OAEP, Buffer.from(JSON.stringify(payload))).toString('base64'),
  is_encrypted: true,
});

/** Asks a service as the app would: `ask('GET /api/v1.3/students/', {token})`. */
export const clientOf =
  (url: string) =>
  async (what: string, { body, token, headers }: { body?: unknown; token?: string; headers?: object } = {}) => {
    const [method, path] = what.split(' ');
    // A form goes out as it is, without a content type from here, because fetch has to add the
    // boundary itself.
    const isForm = body instanceof FormData;
    const answer = await fetch(url + path, {
      method,
      headers: {
        'app-type': 'PENDRA',
        'user-type': 'student',
        ...(token && { 'access-token': token }),
        ...(!isForm && body !== undefined && { 'content-type': 'application/json' }),
        ...headers,
      },
      body: isForm || body === undefined ? body : JSON.stringify(body),
    });
    // The body can be read only once, so it is read as text and parsed from there; an empty answer
    // has undefined as its data.
    const text = await answer.text();
    return { status: answer.status, headers: answer.headers, text, data: dataIn(text) };
  };

// biome-ignore lint/suspicious/noExplicitAny: a test knows what it asked for
function dataIn(text: string): any {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
