/*
 * Makes the same identifiers and hash from the browser's own `crypto`.
 */
import { randomUuid, timeUuid } from './uuid';

/**
 * A new array for each call, as `randomUuid` and `timeUuid` write into the one they get.
 */
const bytes = () => crypto.getRandomValues(new Uint8Array(16));

export const uuid4 = () => randomUuid(bytes());
export const uuid1 = () => timeUuid(Date.now(), bytes());

export async function sha256(text: string): Promise<string> {
  const digest = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  // Two digits for each byte, so 10 gives "0a" and the text always has 64.
  return Array.from(new Uint8Array(digest), (byte) => byte.toString(16).padStart(2, '0')).join('');
}
