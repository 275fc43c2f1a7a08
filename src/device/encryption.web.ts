/**
 * Encrypts through Web Crypto: Base64 to bytes, bytes to a key that can only encrypt, and the
 * result back to Base64.
 */
const toBytes = (base64: string) => Uint8Array.from(atob(base64.replace(/\s/g, '')), (letter) => letter.charCodeAt(0));

export async function rsaOaepSha256(publicKeyBase64: string, text: string): Promise<string> {
  const kind = { name: 'RSA-OAEP', hash: 'SHA-256' };
  const key = await crypto.subtle.importKey('spki', toBytes(publicKeyBase64), kind, false, ['encrypt']);
  // With a 2048-bit key there is room for 256 - 2 * 32 - 2 = 190 bytes of UTF-8; a longer text
  // rejects.
  const sealed = await crypto.subtle.encrypt(kind, key, new TextEncoder().encode(text));
  return btoa(String.fromCharCode(...new Uint8Array(sealed)));
}
