import { RsaEncryption } from '../../modules/tovalen';

/** The text under the public key (Base64 of its SubjectPublicKeyInfo), as Base64. SHA-256 in the digest and the mask. */
export const rsaOaepSha256 = (publicKeyBase64: string, text: string): Promise<string> =>
  RsaEncryption.encrypt(publicKeyBase64.replace(/\s/g, ''), text);
